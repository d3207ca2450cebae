/*
 * Shows a course's forum to a student while a teacher's client changes the same server from
 * outside. The state hears of that through the store's forumsChanged signal, reads again and fits
 * the new rows into the list, where half-written texts have to survive. Those texts live in shared
 * outboxes, one for each place: "topic:" and a question's id for an answer, "course:" and the
 * course's id for a new question.
 */
#include "backend/tests/client.h"
#include "courseforumscreen.h"
#include "snackbars.h"
#include "testbackend.h"
#include "userstores.h"

static const QString course = "c0000000-0000-4000-8000-000000000001";
static const QString question = "f7000000-0000-4000-8000-000000000004"; // Lucía's, without an answer
static const QString walls = "f6000000-0000-4000-8000-000000000001"; // a category with two questions

static QJsonArray text(const QString &text)
{
    return {QJsonObject{{"insert", text + '\n'}}};
}

/// A student looks at the forum of a course, and somebody who teaches there does as well.
class CourseForumTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_server.emplace();
        signIn("estudiante@demo.test");
        m_teacher = std::make_unique<Client>(*m_server);
        m_teacher->signIn("instructor@demo.test", "Aprender2027");
        // Listens before open(), so that the signal which comes with joining the channel isn't
        // missed.
        m_heard = std::make_unique<QSignalSpy>(&shared<ForumStore>(), &ForumStore::forumsChanged);
        open();
    }

    void cleanup()
    {
        m_state.reset();
        m_teacher.reset();
        m_server.reset();
    }

    void openingReadsOnce()
    {
        QSignalSpy changed(m_state.get(), &CourseForumState::changed);
        QTRY_VERIFY(!m_heard->isEmpty()); // the channel was joined
        // Joining brings the same signal as a change, but what open() has just read must not
        // change for it.
        QCOMPARE(changed.size(), 0);
        Q_EMIT shared<ForumStore>().forumsChanged(); // the person asks for it
        QVERIFY(m_state->reading().busy);

        // Nor is it asked for twice while the answer is long in coming, but what is said meanwhile isn't missed.
        m_state.reset();
        // Cleared, so that the wait below needs a new signal and isn't met by the earlier one.
        m_heard->clear();
        m_server->disturb({{"call", "rpc/get_course_forum"}, {"times", 2}, {"hold", true}});
        m_state = std::make_unique<CourseForumState>();
        m_state->setCourseId(course);
        QTRY_VERIFY(!m_heard->isEmpty());
        m_server->settle();
        QVERIFY(m_server->control().isWaiting()); // for the second time
        // Posted while a reading is held back, so it has to show up even if that reading began
        // without it.
        answer("Es la escala.");
        m_server->calmDown();
        QTRY_VERIFY(texts().contains("Es la escala."));
    }

    void anAnswerArrivesWhileSomebodyWrites()
    {
        m_state->startReply(question);
        write("topic:" + question, "Probé con otra escala y");
        // The answer has to come in as an insertion: removing rows could take away the one that is
        // being written in.
        QSignalSpy removed(m_state->rows(), &QAbstractItemModel::rowsRemoved);
        answer("Es la escala.");
        QTRY_VERIFY(texts().contains("Es la escala."));
        QCOMPARE(removed.size(), 0);
        QVERIFY(endOf(question).isReplying);
        QCOMPARE(at("topic:" + question)->draft()->document(), text("Probé con otra escala y"));

        // Somebody settles the question: whoever was answering keeps what they wrote in sight.
        QCOMPARE(
            m_teacher->post("/rest/v1/rpc/set_forum_topic_resolved", {{"p_topic", question}, {"p_resolved", true}}).status, 200);
        QTRY_VERIFY(endOf(question).question.isClosed);
        QVERIFY(endOf(question).isReplying);
        QCOMPARE(at("topic:" + question)->draft()->document(), text("Probé con otra escala y"));
    }

    void whatIsBeingAnsweredStaysInItsFilter()
    {
        m_state->setFilter("unanswered");
        QTRY_VERIFY(!m_state->isOutdated());
        m_state->startReply(question);
        answer("Es la escala.");
        QTRY_VERIFY(texts().contains("Es la escala.")); // or they would say the same
        QVERIFY(endOf(question).isReplying);
        // Only the open reply kept the answered question under "unanswered"; without it the
        // question leaves and rowOf() gives -1.
        m_state->cancelReply(question);
        QTRY_COMPARE(m_state->rowOf(question), -1);
    }

    void oneThatIsSwitchedOnAgainIsThere()
    {
        for (const bool active : {false, true}) {
            QCOMPARE(
                m_teacher->post("/rest/v1/rpc/forum_set_active", {{"p_course_id", course}, {"p_active", active}}).status, 200);
            QTRY_COMPARE(!m_state->forum().id.isEmpty(), active);
        }
    }

    void whatTeachersAnnounceAwaitsNobody()
    {
        const CourseForum before = m_state->forum();
        QCOMPARE(
            m_teacher->post("/rest/v1/rpc/forum_ask", {{"p_course_id", course}, {"p_body", "Mañana no hay clase."}}).status, 200);
        // The higher count tells that the announcement has been read, so the unanswered count
        // below already takes it into account.
        QTRY_COMPARE(m_state->forum().questionCount, before.questionCount + 1);
        QCOMPARE(m_state->forum().unansweredCount, before.unansweredCount);
    }

    void aQuestionStandsInTheListAtOnce()
    {
        m_state->setFilter(walls);
        QTRY_VERIFY(!m_state->isOutdated());
        const auto of = [this](const QString &part) { return std::ranges::count(rows(), part, &CourseForumRow::part); };
        QCOMPARE(of("question"), 2);

        write("course:" + course, "¿Y en planta baja?");
        const int picture = at("course:" + course)->draft()->addImage("plano.png");
        at("course:" + course)->ask(course);
        QVERIFY(at("course:" + course)->draft()->addImage("otro.png") != picture); // which can still be pasted
        // Read without waiting: the question stands in the second row although the server has not
        // answered yet.
        const CourseForumRow asked = rows()[1];
        QVERIFY(asked.message.isOutgoing);
        // No category was chosen for it, so the filter by category has to go or the question would
        // be out of sight.
        QCOMPARE(m_state->filter(), "");
        QTRY_VERIFY(!rows()[1].topicId.isEmpty() && !m_state->reading().busy);
        QCOMPARE(rows()[1].id, asked.id); // it stayed where it was
        // The five of the whole forum and the new one; under the filter there were two.
        QCOMPARE(of("question"), 6);
    }

    void aCategoryIsDeletedWhileSomebodyAsksInIt()
    {
        ForumOutbox *outbox = at("course:" + course);
        write("course:" + course, "¿Cuál es la altura?");
        // The outbox keeps this id while the category is deleted on the server. The first ask() is
        // refused, gives the text back and clears the id, so the second one goes through without a
        // category.
        outbox->setCategoryId(walls);
        m_state->setFilter(walls);
        QTRY_VERIFY(!m_state->isOutdated());
        QCOMPARE(m_teacher->post("/rest/v1/rpc/forum_delete_category", {{"p_category_id", walls}}).status, 200);
        outbox->ask(course);
        QTRY_COMPARE(outbox->draft()->document(), text("¿Cuál es la altura?")); // refused, and back in the composer
        QTRY_COMPARE(outbox->property("categoryId").toString(), "");
        outbox->ask(course);
        QTRY_VERIFY(texts().contains("¿Cuál es la altura?") && !m_state->reading().busy);
        QCOMPARE(m_state->filter(), "");
    }

    void aFailureIsNotShownAsAnAnswer()
    {
        // One drop is for reload(), the other for the change of filter. Under the same filter old
        // rows may stay after a failure; under "mine" they would pass for its answer, so the list
        // has to be empty.
        m_server->disturb({{"call", "rpc/get_course_forum"}, {"times", 2}, {"drop", true}});
        m_state->reload();
        QTRY_VERIFY(!m_state->reading().failure().isEmpty());
        QVERIFY(!rows().isEmpty()); // what was there stays

        m_state->setFilter("mine");
        QTRY_VERIFY(!m_state->reading().busy);
        QVERIFY(rows().isEmpty() && !m_state->reading().loaded);
        m_state->reload();
        QTRY_VERIFY(m_state->reading().loaded);
        QCOMPARE(m_state->reading().failure(), "");
        QCOMPARE(std::ranges::count(rows(), "question", &CourseForumRow::part), 2);
    }

    void somebodyElseSignsIn()
    {
        write("topic:" + question, "Lo mío");
        write("course:" + course, "También lo mío");
        m_state.reset();
        // The first student's stores end before the next person signs in; at() then gives that
        // person's outboxes, without the texts above.
        stopUserStores();
        signIn("valentina.sosa@demo.test");
        open();
        QVERIFY(!endOf(question).isReplying);
        QVERIFY(at("course:" + course)->draft()->isEmpty());
    }

private:
    void open()
    {
        m_state = std::make_unique<CourseForumState>();
        m_state->setCourseId(course);
        QTRY_VERIFY(m_state->reading().loaded && !m_state->reading().busy);
    }

    void answer(const QString &body)
    {
        const QJsonObject post{{"topic_id", question}, {"author_id", "a0000000-0000-4000-8000-000000000002"}, {"body", body}};
        QCOMPARE(m_teacher->post("/rest/v1/forum_posts", post).status, 201);
    }

    // Asks for the shared outboxes at each call, as they may be others after a sign-in.
    static ForumOutbox *at(const QString &place) { return shared<ForumOutboxes>().at(place); }
    static void write(const QString &place, const QString &what) { at(place)->draft()->setDocument(text(what)); }

    QList<CourseForumRow> rows() { return static_cast<Rows<CourseForumRow> *>(m_state->rows())->all(); }

    QStringList texts()
    {
        QStringList texts;
        for (const CourseForumRow &row : rows())
            texts.append(row.message.post.body);
        return texts;
    }

    // The "end" row of a question tells whether a reply to it is open and how the question stands.
    // A topic that isn't in the list gives an empty row.
    CourseForumRow endOf(const QString &topic)
    {
        for (const CourseForumRow &row : rows()) {
            if (row.topicId == topic && row.part == "end")
                return row;
        }
        return {};
    }

    std::optional<TestBackend> m_server;
    std::unique_ptr<Client> m_teacher;
    std::unique_ptr<CourseForumState> m_state;
    std::unique_ptr<QSignalSpy> m_heard;
};

QTEST_MAIN(CourseForumTest)
#include "courseforum_test.moc"
