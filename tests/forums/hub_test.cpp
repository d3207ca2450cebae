/*
 * Tests the hub of forums at three depths: functions that word or sort what they are given, state
 * objects that read from a test server, and QML screens in a real window that take keys. The hub's
 * state knows the courses, the tab, the search and the opened question; the feed's state lists the
 * questions of one kind and remembers the selected one. disturb() is set before the call that it
 * concerns, so that lost or late answers come in a known order, and calmDown() ends it. Each test
 * gets its own server with the instructor signed in.
 */
#include "backend/tests/client.h"
#include "courseforumscreen.h"
#include "finditem.h"
#include "forummoderators.h"
#include "forumoutbox.h"
#include "forumquestions.h"
#include "forumsscreen.h"
#include "forumstore.h"
#include "networkimage.h"
#include "rolecontext.h"
#include "snackbars.h"
#include "testbackend.h"
#include "viewinginstitutionstore.h"

#include <QQmlComponent>
#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickWindow>

static const QString course = "c0000000-0000-4000-8000-000000000001"; // the instructor's, which the student takes
static const QString question = "f7000000-0000-4000-8000-000000000004"; // the student's, with a picture

// Gives the model's own list by reference, so whoever wants to compare before and after has to
// copy it. The cast isn't checked: Record must be the type the model was made with.
template <class Record> const QList<Record> &rowsOf(QAbstractItemModel *model)
{
    return static_cast<Rows<Record> *>(model)->all();
}

class HubTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_server.emplace();
        signIn("instructor@demo.test");
    }
    void cleanup() { m_server.reset(); }

    void saysHowLongAgo()
    {
        QQmlEngine engine;
        engine.addImportPath("qrc:/qt/qml");
        QQmlComponent component(&engine);
        // Counts back from PastTime.now itself and not from the clock, so the seconds that reach
        // the function are exact, however slowly the test runs.
        component.setData("import QtQml\nimport Tavello\n"
                          "QtObject { function ago(s: real): string { return PastTime.ago(new "
                          "Date(PastTime.now.getTime() - s * 1000)) } }",
            QUrl());
        const std::unique_ptr<QObject> clock(component.create());
        QVERIFY2(clock, qPrintable(component.errorString()));
        // Values on both sides of each step: 59.9 s is still "Recién" and 60 s a minute; 3599 s
        // are 59.98 minutes, rounded down to 59; 172800 s are two full days. A time to come counts
        // as just now, and NaN, which makes an invalid date, gives no text.
        const QList<std::pair<double, QString>> times = {
            {-3600, "Recién"},
            {59.9, "Recién"},
            {60, "Hace 1 min"},
            {3599, "Hace 59 min"},
            {3600, "Hace 1 h"},
            {86399, "Hace 23 h"},
            {86400, "Ayer"},
            {172799, "Ayer"},
            {172800, "Hace 2 días"},
            {qQNaN(), ""},
        };
        for (const auto &[seconds, text] : times) {
            QString said;
            QMetaObject::invokeMethod(clock.get(), "ago", Q_RETURN_ARG(QString, said), Q_ARG(double, seconds));
            QCOMPARE(said, text);
        }
    }

    void saysHowAQuestionStands()
    {
        const auto states = [](bool resolved, bool closed, bool answered, bool amongOpen, int replies = 0) {
            ForumQuestionSummary question;
            question.replyCount = replies;
            question.isResolved = resolved;
            question.isClosed = closed;
            question.isAnswered = answered;
            return questionStates(question, amongOpen).join(' ');
        };
        // The first that applies wins: resolved before closed, closed before answered. For a
        // question that is neither resolved nor closed, "open" comes in front among the open ones,
        // and a missing answer is "urgent" there but "unanswered" elsewhere.
        QCOMPARE(states(true, true, true, false), "resolved");
        QCOMPARE(states(false, true, true, true), "closed");
        QCOMPARE(states(false, false, true, true), "open answered");
        QCOMPARE(states(false, false, false, true), "open urgent");
        QCOMPARE(states(false, false, true, false), "answered");
        QCOMPARE(states(false, false, false, false), "unanswered");
        QCOMPARE(states(false, false, false, true, 1), "open urgent"); // who asked has added something
        QCOMPARE(questionStates({.author = {.isTeacher = true}}, true), QStringList("open")); // an announcement
    }

    void listsCoursesByProgram()
    {
        const ForumCourse planos{.id = "planos"}, obra{.id = "obra"}, cocina{.id = "cocina"};
        QStringList shown;
        // The program without courses disappears, "obra" stands under both programs it belongs to,
        // and only the first course of a group begins it. The last group has no name and still
        // gets its beginning, hence "[] cocina".
        for (const ForumCourseEntry &entry : listForumCourses(
                 {{"1", "Arquitectura", {planos, obra}}, {"2", "Vacío", {}}, {"3", "Obra", {obra}}, {"", "", {cocina}}}))
            shown.append((entry.beginsGroup ? '[' + entry.program + "] " : QString()) + entry.course.id);
        QCOMPARE(shown, QStringList({"[Arquitectura] planos", "obra", "[Obra] obra", "[] cocina"}));
    }

    void goesBackToWhereItCameFrom()
    {
        ForumsScreenState hub;
        hub.start("teacher");
        const auto now = [&hub] { return QStringList{hub.tab(), hub.search(), hub.isOpened() ? hub.topicId() : "-"}.join('|'); };
        const auto open = [&hub](const QString &id) {
            ForumQuestionSummary question;
            question.id = id;
            question.courseId = course;
            hub.openQuestion(question);
        };
        QCOMPARE(now(), "open||-");
        hub.showTab("resolved");
        hub.find("  ");
        QCOMPARE(now(), "resolved||-");
        // The second search replaces the first without adding a step back: emptying it later leads
        // to "resolved", where the searching began.
        hub.find(" muro ");
        hub.find("nivel");
        open("a");
        QCOMPARE(now(), "courses|nivel|a");
        // Goes back to the list that the question was opened from; the question itself stays
        // opened, so the "a" remains.
        hub.back();
        QCOMPARE(now(), "search|nivel|a");
        hub.find("");
        QCOMPARE(now(), "resolved||a");
        open("b");
        // Chosen by hand, the tab cancels the way back to "resolved", so back() closes the
        // question instead.
        hub.showTab("courses");
        hub.back(); // a narrow screen shows the courses again
        QCOMPARE(now(), "courses||-");
    }

    void keysLeadToAQuestionAndBack()
    {
        QQmlEngine engine;
        QQuickWindow window;
        const auto screen = show(engine, window, "ForumsScreen { scope: 'teacher'; width: 1000; height: 700; focus: true }");
        QVERIFY(screen);
        const auto question = [&window] {
            const QQuickItem *item = window.activeFocusItem();
            return item ? item->property("row").value<ForumQuestionSummary>().id : QString();
        };
        const auto press = [&window](Qt::Key key) { QTest::keyClick(&window, key); };

        // The rows may not be there yet, so the keys are pressed again at each try. Home comes
        // last, so the first row has the focus however many tries it took.
        QTRY_VERIFY((press(Qt::Key_Down), press(Qt::Key_Home), !question().isEmpty()));
        const QString first = question();
        press(Qt::Key_Down);
        const QString second = question();
        QVERIFY(!second.isEmpty() && second != first);
        press(Qt::Key_Return);
        QTRY_VERIFY(question().isEmpty());
        QTRY_VERIFY(window.activeFocusItem() && window.activeFocusItem()->property("text") == "Responder");
        press(Qt::Key_Escape);
        QTRY_COMPARE(question(), second);
    }

    void theNewestStaysInSight()
    {
        QQmlEngine engine;
        QQuickWindow window;
        const auto screen = show(engine, window, "CourseForumScreen { width: 640; height: 500 }");
        QVERIFY(screen);
        screen->forceActiveFocus();
        screen->setProperty("courseId", course);
        QQuickItem *list = findItem(screen.get(), [](const auto *item) { return item->property("replyingTo").isValid(); });
        QVERIFY(list);
        // Pixels of the list below the lower edge of the view: its end, originY + contentHeight,
        // less the end of what is seen, contentY + height. With 0 + 900 and 400 + 500 that is 0,
        // and scrolling up by 40 makes it 40. originY counts because the content needn't begin at
        // 0.
        const auto below = [list] {
            const auto number = [list](const char *name) { return list->property(name).toReal(); };
            return qRound(number("originY") + number("contentHeight") - number("contentY") - number("height"));
        };
        auto *forum = list->property("page").value<CourseForumState *>();
        QTRY_VERIFY(forum->reading().loaded && !forum->reading().busy);
        QTRY_VERIFY(hasItsPictures(list)); // with them the list grows
        QTRY_COMPARE(below(), 0);

        // The buttons of a reply come into sight with it, and once it is sent it is there too.
        list->setProperty("contentY", list->property("contentY").toReal() - 40);
        QCOMPARE(below(), 40);
        QCoreApplication::processEvents(); // nobody answers before the rows are there
        list->setProperty("replyingTo", question);
        forum->startReply(question);
        QTRY_COMPARE(below(), 0);
        QTest::keyClick(&window, Qt::Key_A);
        const int rows = forum->rows()->rowCount();
        QTest::keyClick(&window, Qt::Key_Return, Qt::ControlModifier);
        QTRY_COMPARE(forum->rows()->rowCount(), rows + 1);
        QTRY_VERIFY(!shared<ForumOutboxes>().at("topic:" + question)->isSending() && !forum->reading().busy);
        QTRY_COMPARE(below(), 0);

        // When one that was begun comes back into sight, the keyboard stays where it is by then.
        forum->startReply(question);
        QTest::keyClick(&window, Qt::Key_A);
        QQuickItem elsewhere(window.contentItem());
        elsewhere.forceActiveFocus();
        for (const char *filter : {"unanswered", ""}) {
            forum->setFilter(filter);
            QTRY_VERIFY(!forum->isOutdated());
        }
        QTRY_VERIFY(forum->rowOf(question) >= 0);
        // That the focus doesn't move can't be waited for, so a late grab gets 50 ms to happen.
        QTest::qWait(50);
        QVERIFY(elsewhere.hasActiveFocus());
    }

    void whoeverComesBackWritesOnAtTheEnd()
    {
        const auto begun = [](const char *text) { return QJsonArray{QJsonObject{{"insert", text}}}; };
        ForumDraft &draft = *shared<ForumOutboxes>().at("topic:" + question)->draft();
        // Begun before the view exists. The S must land after the last letter and before the
        // closing newline; with the cursor at the start it would read "sGracia".
        draft.setDocument(begun("Gracia\n"));
        QQmlEngine engine;
        QQuickWindow window;
        const auto view =
            show(engine, window, "ForumThreadView { width: 640; height: 500; topicId: '" + question.toLatin1() + "' }");
        QVERIFY(view);
        view->forceActiveFocus();
        QTest::keyClick(&window, Qt::Key_S);
        QCOMPARE(draft.document(), begun("Gracias\n"));
    }

    void opensTheForumThatItWasGiven()
    {
        ForumsScreenState hub;
        hub.start("teacher");
        // Called before the courses have been read, with one that isn't among them. The reading
        // may not put the first course in its place, as it does for the hub below, which was given
        // none.
        hub.openForum("elsewhere", "Otro curso", question);
        QTRY_VERIFY(hub.reading().loaded);
        QCOMPARE(hub.courseName(), "Otro curso");

        ForumsScreenState other;
        other.start("teacher");
        QTRY_VERIFY(other.reading().loaded);
        QCOMPARE(other.courseId(), rowsOf<ForumCourseEntry>(other.courses()).first().course.id);
        QVERIFY(!other.isOpened());
    }

    void leavesTheForumOfALostCourse()
    {
        ForumsScreenState hub;
        hub.start("teacher");
        QTRY_VERIFY(hub.reading().loaded);
        hub.openForum(course, "Planos", question);
        // Unlike the forum that was given above, this course was in the list that was read, so its
        // disappearance counts and the hub moves on.
        m_server->database().run("update courses set lifecycle_state = 'trashed' where id = ?", {course});
        hub.refresh();
        QTRY_VERIFY(hub.courseId() != course);
        QCOMPARE(hub.courseId(), rowsOf<ForumCourseEntry>(hub.courses()).value(0).course.id);
        QCOMPARE(hub.topicId(), "");
    }

    void aNewQuestionAppears()
    {
        const QSignalSpy changed(&shared<ForumStore>(), &ForumStore::forumsChanged);
        ForumsScreenState hub;
        hub.start("teacher");
        ForumQuestionsState feed;
        ask(feed, "open");
        QTRY_VERIFY(hub.reading().loaded && feed.reading().loaded);
        const int total = int(rowsOf<ForumQuestionSummary>(feed.questions()).size());
        const int waiting = unanswered(hub);
        // Selected by id, so it has to stay selected when the new question comes in above it.
        feed.select(question);

        Client student(*m_server);
        student.signIn("estudiante@demo.test", "Aprender2027");
        QTRY_VERIFY(!changed.isEmpty()); // it listens
        QCOMPARE(student.post("/rest/v1/rpc/forum_ask", {{"p_course_id", course}, {"p_body", "¿Y el techo?"}}).status, 200);
        QTRY_COMPARE(rowsOf<ForumQuestionSummary>(feed.questions()).size(), total + 1);
        QCOMPARE(rowsOf<ForumQuestionSummary>(feed.questions()).first().body, "¿Y el techo?");
        QCOMPARE(feed.selected().id, question);
        QTRY_COMPARE(unanswered(hub), waiting + 1);
    }

    void anAnsweredQuestionLeadsToTheNext()
    {
        ForumQuestionsState feed;
        ask(feed, "open");
        QTRY_VERIFY(feed.isCurrent());
        const auto questions = rowsOf<ForumQuestionSummary>(feed.questions());
        QVERIFY(!questions[0].isAnswered && !questions[1].isAnswered && questions[2].isAnswered);
        // The first argument is the question just looked at, the second its place in the list.
        // While it is unanswered there is no next one; from the third the search wraps to 0; an id
        // that has left the list makes place 1 the next question's own, so 1 is right.
        QCOMPARE(feed.nextUnanswered(questions[1].id, 1), -1); // nobody answered it
        QCOMPARE(feed.nextUnanswered(questions[2].id, 2), 0); // from the beginning again
        QCOMPARE(feed.nextUnanswered("resolved", 1), 1); // the next one has moved up
    }

    void nothingIsReadWhileNobodyLooks()
    {
        ForumQuestionsState feed;
        // Set before the scope and kind, or these would start a reading. settle() lets requests
        // come to an end, so "not loaded" means that none was made.
        feed.setProperty("watched", false);
        ask(feed, "open");
        m_server->settle();
        QVERIFY(!feed.reading().loaded);
        feed.setProperty("watched", true);
        QTRY_VERIFY(feed.reading().loaded);
    }

    void aFailedReadingKeepsWhatStands()
    {
        ForumsScreenState hub;
        hub.start("teacher");
        ForumQuestionsState feed;
        ask(feed, "open");
        QTRY_VERIFY(hub.reading().loaded && feed.reading().loaded);
        const auto courses = rowsOf<ForumCourseEntry>(hub.courses());
        const auto questions = rowsOf<ForumQuestionSummary>(feed.questions());

        m_server->disturb({{"call", "*"}, {"times", 9}, {"drop", true}});
        // The feed isn't called here, yet its reading fails and recovers along with the hub's.
        hub.refresh();
        QTRY_VERIFY(!hub.reading().failure().isEmpty() && !feed.reading().failure().isEmpty());
        QCOMPARE(rowsOf<ForumCourseEntry>(hub.courses()), courses);
        QCOMPARE(rowsOf<ForumQuestionSummary>(feed.questions()), questions);

        m_server->calmDown();
        hub.refresh();
        QTRY_VERIFY(hub.reading().failure().isEmpty() && feed.reading().failure().isEmpty());
    }

    void readsOnWhileOthersWrite()
    {
        // Seventy questions, "Duda 1" from 1001 hours ago to "Duda 70" from 1070 hours ago, so the
        // last is the oldest. Each gets a first post with its title as body, from the same time
        // and author.
        m_server->database().run(
            "insert into forum_topics (category_id, author_id, title, created_at) "
            "with recursive n(i) as (select 1 union all select i + 1 from n where i < 70) "
            "select (select id from forum_categories where is_general and forum_id = "
            "'f5000000-0000-4000-8000-000000000001'), "
            "'a0000000-0000-4000-8000-000000000001', 'Duda ' || i, now('-' || (1000 + i) || ' hours') from n");
        m_server->database().run("insert into forum_posts (topic_id, author_id, body, created_at) "
                                 "select id, author_id, title, created_at from forum_topics where title like 'Duda %'");
        ForumQuestionsState feed;
        ask(feed, "open");
        QTRY_VERIFY(feed.reading().loaded);
        const auto shown = [&feed] { return rowsOf<ForumQuestionSummary>(feed.questions()).size(); };
        QCOMPARE(shown(), 30);

        // The first reading's answer comes after that of the next ones, and must not take them away.
        m_server->disturb({{"call", "rpc/forum_feed"}, {"times", 1}, {"hold", true}});
        // This reading covers the first 30 and is held; loadMore() brings the next 30, which makes
        // 60. Taken as it is, the late answer would cut the list back to 30.
        feed.reload();
        m_server->waitUntilDisturbed();
        feed.loadMore();
        QTRY_COMPARE(shown(), 60);
        m_server->calmDown();
        QTRY_VERIFY(!feed.reading().busy);
        QCOMPARE(shown(), 60);

        // Whoever reads the last one stays there when another one comes before it.
        const QString last = rowsOf<ForumQuestionSummary>(feed.questions()).last().id;
        feed.select(last);
        // The new post moves "Duda 70" from the old end to the top, which pushes the selected
        // question out of the 60 that were shown.
        m_server->database().run("insert into forum_posts (topic_id, author_id, body) "
                                 "select id, author_id, 'Sigo igual' from forum_topics where title = 'Duda 70'");
        feed.refresh();
        QTRY_COMPARE(rowsOf<ForumQuestionSummary>(feed.questions()).first().body, "Duda 70");
        QCOMPARE(feed.selected().id, last);

        // One that went while nobody looked is left.
        feed.setProperty("watched", false);
        // A locked question is no longer among the open ones. Nobody watches when it goes, so the
        // selection isn't held for it and moves to the first row, "Duda 70".
        m_server->database().run("update forum_topics set is_locked = true where id = ?", {last});
        feed.refresh();
        feed.setProperty("watched", true);
        QTRY_VERIFY(feed.isCurrent());
        QCOMPARE(feed.selected().body, "Duda 70");
    }

    void anotherInstitutionIsChosen()
    {
        shared<RoleContext>().setActiveRole(Roles::Instructor);
        ForumsScreenState hub;
        hub.start("teacher");
        QTRY_VERIFY(hub.reading().loaded);
        hub.openForum(course, "Planos", question);

        // What is still being read of all of them comes too late.
        m_server->disturb({{"call", "rpc/get_my_forum_courses"}, {"times", 1}, {"hold", true}});
        hub.reload();
        m_server->waitUntilDisturbed();
        // Answers in the server's place, with status 200: "fail" can also make a call succeed with
        // a made-up body.
        m_server->disturb({{"call", "rpc/set_my_view_org"}, {"times", 1}, {"fail", QJsonObject{{"status", 200}, {"body", 1}}}});
        shared<ViewingInstitutionStore>().select("b0000000-0000-4000-8000-000000000002");
        QCOMPARE(hub.courseId(), "");
        m_server->waitUntilDisturbed();
        QTRY_VERIFY(hub.reading().loaded);
        // Lets the held answer for the earlier choice go. The list that was read since must stay
        // empty.
        m_server->calmDown();
        QVERIFY(rowsOf<ForumCourseEntry>(hub.courses()).isEmpty());
        QVERIFY(!hub.isOpened());
    }

    void somebodyElseSignsIn()
    {
        const auto courses = [](const QString &scope) {
            ForumsScreenState hub;
            hub.start(scope);
            // The QTRY_ macros leave with a bare return, which a function with a result can't
            // have.
            if (!waitUntil([&] { return hub.reading().loaded; }, 5000))
                qFatal("Not read");
            QSet<QString> ids;
            for (const ForumCourseEntry &entry : rowsOf<ForumCourseEntry>(hub.courses()))
                ids.insert(entry.course.id);
            return ids;
        };
        QVERIFY(courses("teacher").contains(course));
        QVERIFY(courses("student").isEmpty());
        signIn("estudiante@demo.test");
        QVERIFY(courses("student").contains(course));
        QVERIFY(courses("teacher").isEmpty());
    }

    void changesModerators()
    {
        ForumModeratorsState people;
        people.start(course);
        const auto names = [](QAbstractItemModel *model) {
            QStringList names;
            for (const ForumPerson &person : rowsOf<ForumPerson>(model))
                names.append(person.name);
            return names;
        };
        QTRY_VERIFY(people.reading().loaded);
        QCOMPARE(names(people.moderators()), QStringList("Joaquín Medina"));
        people.search("valen");
        QTRY_COMPARE(names(people.candidates()), QStringList("Valentina Sosa"));

        const ForumPerson valentina = rowsOf<ForumPerson>(people.candidates()).first();
        people.add(valentina);
        // Has no effect while the addition is under way: changingId() stays with Valentina, and 1
        // + 1 moderators remain, where a removal would have left one.
        people.remove(rowsOf<ForumPerson>(people.moderators()).first()); // one after the other
        QCOMPARE(people.changingId(), valentina.id);
        QTRY_COMPARE(names(people.moderators()).size(), 2);
        QTRY_VERIFY(!people.reading().busy);
        QCOMPARE(names(people.moderators()).size(), 2);

        // Somebody who may no longer do it learns so, and the list stays.
        m_server->disturb({{"call", "rpc/forum_remove_moderator"}, {"times", 1},
            {"fail", QJsonObject{{"status", 403}, {"body", QJsonObject{{"message", "forbidden"}}}}}});
        people.remove(valentina);
        QTRY_VERIFY(people.changingId().isEmpty());
        QCOMPARE(snackBars().current().text, "No tenés permisos para hacer esto.");
        QVERIFY(names(people.moderators()).contains("Valentina Sosa"));
    }

private:
    // Looks through the whole tree of items. Only a picture that is still loading counts against
    // it, so one that failed doesn't keep the test waiting.
    static bool hasItsPictures(const QQuickItem *item)
    {
        const auto *picture = qobject_cast<const NetworkImage *>(item);
        return (!picture || picture->status() != NetworkImage::Loading) &&
            std::ranges::all_of(item->childItems(), hasItsPictures);
    }

    // Gives null if the window doesn't become active or the QML doesn't load, so callers check it.
    // Keys need an active window, hence the wait before the item is made. setParentItem() only
    // places the item in the window; the returned pointer owns it, and it has to go before the
    // engine and the window.
    static std::unique_ptr<QQuickItem> show(QQmlEngine &engine, QQuickWindow &window, const QByteArray &view)
    {
        engine.addImportPath("qrc:/qt/qml");
        window.resize(1000, 700);
        window.show();
        if (!QTest::qWaitForWindowActive(&window))
            return nullptr;
        QQmlComponent component(&engine);
        component.setData("import Tavello.Forums\n" + view, QUrl());
        std::unique_ptr<QQuickItem> item(qobject_cast<QQuickItem *>(component.create()));
        if (item)
            item->setParentItem(window.contentItem());
        else
            qWarning() << component.errorString();
        return item;
    }
    static void ask(ForumQuestionsState &feed, const QString &kind)
    {
        feed.setProperty("scope", "teacher");
        feed.setProperty("kind", kind);
    }

    static int unanswered(ForumsScreenState &hub)
    {
        for (const ForumCourseEntry &entry : rowsOf<ForumCourseEntry>(hub.courses())) {
            if (entry.course.id == course)
                return entry.course.unansweredCount;
        }
        // Tells a course that isn't listed from one with nothing unanswered, which gives 0.
        return -1;
    }

    std::optional<TestBackend> m_server;
};

QTEST_MAIN(HubTest)
#include "hub_test.moc"
