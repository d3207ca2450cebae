/*
 * Plays the forum of the course player against a test server and checks what comes back. Some
 * tests hand messages straight to a PlayerBridge and wait for its answers by name. Others open the
 * real page, click and type in it by script, and read its elements. One drives PlayerForum itself.
 * What should go wrong on the server is arranged with disturb() before the action that runs into
 * it, and the database is read or changed directly to check or prepare a state.
 */
#include "backend/tests/client.h"
#include "begunwork.h"
#include "clock.h"
#include "courseplayer.h"
#include "fakeoutside.h"
#include "json.h"
#include "playertest.h"
#include "snackbars.h"
#include "userstores.h"

#include <QImage>
#include <QTemporaryDir>

static const QString question = "f7000000-0000-4000-8000-000000000004"; // the student's own
static const QString forum = "f5000000-0000-4000-8000-000000000001";

// Qt Test runs the private slots as tests, in the order in which they are declared. The helpers
// above them are no slots and so aren't run by themselves.
class ForumTest : public PlayerTest {
    Q_OBJECT

    static void say(PlayerBridge &bridge, const QString &action, const QString &id, const QJsonValue &more = {})
    {
        // A string goes in just as it is, so a caller can send "7,8,9" or an already encoded
        // "%20". Anything else is written as JSON and percent-encoded, which leaves only ASCII, so
        // fromLatin1 loses nothing.
        const QString second = more.isString() ? more.toString() : QString::fromLatin1(writeJson(more).toPercentEncoding());
        // The two keys are the same for each action, whatever they carry: course_id may hold a
        // course, a question, a forum or the number of a slot, and course_name the second value.
        bridge.receive({{"action", action}, {"course_id", id}, {"course_name", second}});
    }

    /// Opens the course and its forum.
    void openForum()
    {
        // The page has to start first, hence 20 seconds for the tab to appear. Afterwards a topic
        // and the editor must both be there, as the callers use them at once.
        shared<CoursePlayer>().prepareCoursePlayer(course, "Modelado");
        QTRY_VERIFY_WITH_TIMEOUT(isTrue("!!document.getElementById('tab-forum')"), 20000);
        inPage("document.getElementById('tab-forum').click()");
        QTRY_VERIFY(isTrue("!!document.querySelector('.topic') && !!document.querySelector('#pane-forum .ql-editor')"));
    }
    // The condition is a JavaScript expression. Write it so that it gives a boolean, with !!
    // before an element that may be absent.
    bool isTrue(const QString &condition) { return inPage(condition).toBool(); }
    // Backticks surround the selector because some contain single quotes, such as
    // [data-keep='reply-…'].
    void press(const QString &selector) { inPage("document.querySelector(`" + selector + "`).click()"); }
    /// Types where the keyboard is.
    void type(const QString &text) { inPage("document.execCommand('insertText', false, '" + text + "')"); }
    // An element that isn't there gives an empty string, the same as an empty one. Where the
    // difference matters the tests ask for the element with isTrue().
    QString textOf(const QString &selector)
    {
        return inPage("document.querySelector(`" + selector + "`)?.textContent").toString().trimmed();
    }

private Q_SLOTS:
    // Qt Test calls init() before each test function and cleanup() after it, also when the test
    // has failed.
    void init() { begin(); }
    void cleanup() { end(); }

    void aQuestionWithAPictureAndFiles()
    {
        QTemporaryDir folder;
        FakeOutside outside;
        PlayerBridge bridge;
        // This is a real picture. The files made below have only a name and a size, filled with
        // zeros: 1 << 10 is 1,024 bytes and 26 << 20 is 26 MiB. So rota.png is called a picture
        // but contains none.
        QImage(20, 10, QImage::Format_RGB32).save(folder.filePath("corte.png"));
        for (const auto &[name, size] :
            {std::pair("plano.pdf", 1 << 10), {"notas.txt", 1 << 10}, {"rota.png", 1 << 10}, {"enorme.pdf", 26 << 20}}) {
            QFile file(folder.filePath(name));
            QVERIFY(file.open(QFile::WriteOnly) && file.resize(size));
        }

        // What is set here is what the next pick gets as the chosen files, so it must be set
        // before the message is sent.
        outside.answers = {folder.filePath("notas.txt")};
        say(bridge, "forum_image_pick", "", "ask");
        QCOMPARE(answer("forum_image_error")["message"], "Elegí una imagen PNG, JPG o WEBP.");
        outside.answers = {folder.filePath("corte.png")};
        say(bridge, "forum_image_pick", "", "ask");
        const QJsonObject picture = answer("forum_image_added");
        QVERIFY(picture["src"].toString().startsWith("data:image/png;base64,iVBOR"));
        outside.answers = {folder.filePath("plano.pdf"), folder.filePath("rota.png"), folder.filePath("enorme.pdf"),
            folder.filePath("notas.txt")};
        say(bridge, "forum_attach_pick", "7,8,9", "ask"); // there are three already
        const QJsonObject picked = answer("forum_attach_list");
        // Of the four files two are taken, plano.pdf and then notas.txt, as the names read back at
        // the end show. The message names enorme.pdf, and the good files are kept although others
        // were refused.
        QCOMPARE(picked["files"].toArray().size(), 2);
        QVERIFY(picked["message"].toString().startsWith("enorme.pdf es demasiado grande"));

        // One file goes with the question, the other one still waits for its message.
        const QJsonArray document{QJsonObject{{"insert", "¿Está bien?\n"}},
            QJsonObject{{"insert", QJsonObject{{"forum_local_image", QJsonObject{{"slot", picture["slot"]}}}}}}};
        // The picture stands in the text by its slot, and the file is named by its slot too, so no
        // path is sent. The key comes back in forum_done, which tells the page which of its
        // messages is done.
        say(bridge, "forum_ask2", course,
            QJsonObject{{"key", 5}, {"ops", document}, {"files", QJsonArray{picked["files"][0]["slot"]}}});
        const QJsonObject done = answer("forum_done");
        QCOMPARE(done["key"], 5);
        QVERIFY(!done.contains("notice"));
        say(bridge, "forum_reply2", question,
            QJsonObject{{"body", "Van las notas"}, {"files", QJsonArray{picked["files"][1]["slot"]}}});
        QVERIFY(!answer("forum_done").contains("notice"));

        // The number in load comes back with the feed, so an answer can be matched to its request.
        say(bridge, "forum_feed", course, QJsonObject{{"load", 3}, {"un", "true"}});
        const QJsonObject feed = answer("forum_feed");
        QCOMPARE(feed["load"], 3);
        const QJsonArray questions = feed["data"]["questions"].toArray();
        QCOMPARE(questions.last()["q"]["files"][0]["name"], "plano.pdf");
        QVERIFY(questions.last()["q"]["html"].toString().contains("class=\"tvlo-img\""));
        // The older question is looked for by its id, since its place in the feed may change. The
        // new one is expected to be the last.
        const QJsonValue own = *std::ranges::find_if(questions, [](const QJsonValue &each) { return each["id"] == question; });
        QCOMPARE(own["replies"][0]["files"][0]["name"], "notas.txt");
    }

    void theSmallThings()
    {
        // A post by somebody else, so that the student has no claim to it as its author.
        const QString reply =
            m_server->database().value("select id from forum_posts where author_id <> ? limit 1", {student}).toString();
        PlayerBridge bridge;
        say(bridge, "forum_moderate", reply, "1");
        QCOMPARE(answer("forum_error")["message"], "No tenés permisos para hacer esto.");
        // The same bridge goes on with another account: the request refused to the student must
        // now pass.
        signIn("instructor@demo.test");
        say(bridge, "forum_moderate", reply, "1");
        QCOMPARE(answer("forum_done")["what"], "mod");
        // The call that gives the question its category is lost once. The first try therefore ends
        // in forum_error with the stage "cat", and the second is the same request again.
        m_server->disturb({{"call", "rpc/forum_set_question_category"}, {"drop", true}});
        const QJsonObject category{{"forum_id", forum}, {"name", "Uniones"}};
        say(bridge, "forum_new_cat", question, category);
        QCOMPARE(answer("forum_error")["stage"], "cat");
        say(bridge, "forum_new_cat", question, category);
        QCOMPARE(answer("forum_done")["what"], "cat");
        // Two tries, one row: the repeat must not leave a second category of the same name.
        QCOMPARE(count("forum_categories where name = 'Uniones'"), 1);
        say(bridge, "forum_resolve", question, "1");
        QCOMPARE(answer("forum_done")["what"], "resolve");
        // One query covers both steps: the question must have the new category and be resolved.
        QCOMPARE(count("forum_topics t join forum_categories c on c.id = t.category_id where c.name = 'Uniones' and "
                       "t.is_resolved"),
            1);
    }

    void anEditEndsByTheClockOfThePage()
    {
        PlayerBridge bridge;
        say(bridge, "forum_reply2", question, QJsonObject{{"body", "Ya lo vi"}});
        answer("forum_done");
        // The clock is moved an hour ahead only after the reply has been sent, and stays so to the
        // end of the test. The end of the edit must still lie after the moved time, so it can't
        // simply be counted from the hour at which the reply was written.
        const StoppedClock ahead(Clock::now().addSecs(3600));
        say(bridge, "forum_feed", course, QJsonObject{{"mine", true}});
        QDateTime end;
        for (const QJsonValue &topic : answer("forum_feed")["data"]["questions"].toArray()) {
            // Keeps the time of the one reply that was just written. If it isn't found, end stays
            // invalid, which Qt orders before each valid time, and the check below fails.
            for (const QJsonValue &reply : topic["replies"].toArray())
                end = reply["body"] == "Ya lo vi" ? QDateTime::fromString(reply["edit_until"].toString(), Qt::ISODate) : end;
        }
        QVERIFY(end > Clock::now());
    }

    void whatStandsInTheForumIsNotOfferedAgain()
    {
        PlayerForum writer;
        writer.openDrafts(course);
        wait(writer.load(course, {}));
        // Only this later call is held. By then the question itself has been sent, but ask() has
        // not finished.
        m_server->disturb({{"call", "rpc/set_forum_post_delta"}, {"hold", true}});
        const QJsonArray text{QJsonObject{{"insert", "Ya está"}, {"attributes", QJsonObject{{"bold", true}}}}};
        // The task is kept and not waited for, as the drafts have to be forgotten while it is
        // still under way.
        const auto sending = writer.ask(course, writeJson(QJsonObject{{"ops", text}}).toPercentEncoding());
        m_server->waitUntilDisturbed();
        writer.forgetDrafts(); // as when the program ends
        // Opened anew, the drafts must be empty although the held call has no answer yet.
        // Otherwise the student would be offered a question that is already in the forum and might
        // send it twice.
        QVERIFY(writer.openDrafts(course).isEmpty());
        m_server->calmDown();
    }

    void questionByQuestion()
    {
        QTemporaryDir folder;
        FakeOutside outside;
        PlayerBridge bridge;
        QFile file(folder.filePath("plano.pdf"));
        QVERIFY(file.open(QFile::WriteOnly) && file.resize(1 << 10));
        say(bridge, "forum_load", course, "patio");
        QCOMPARE(answer("forum_data")["data"]["topics"][0]["id"], question);
        // The string isn't encoded again, so this is a reply of a single space, and it is refused.
        // The error names the question it belongs to.
        say(bridge, "forum_reply", question, "%20");
        QCOMPARE(answer("forum_error")["topic_id"], question);
        // 20,001 characters are already too many.
        say(bridge, "forum_reply", question, QString(20'001, 'x'));
        QCOMPARE(answer("forum_error")["message"], "La respuesta es demasiado larga.");

        // The same file chosen twice gives two entries with slots of their own. The "x" is no slot
        // and must do no harm. Then the second entry is removed by its number, which leaves one
        // file for the reply.
        outside.answers = {file.fileName(), file.fileName()};
        say(bridge, "forum_attach_pick", "");
        say(bridge, "forum_attach_remove", "x");
        say(bridge, "forum_attach_remove", QString::number(answer("forum_attach_list")["files"][1]["slot"].toInt()));
        const QJsonArray bold{
            QJsonObject{{"insert", "Es la escala"}, {"attributes", QJsonObject{{"bold", true}}}}, QJsonObject{{"insert", "\n"}}};
        say(bridge, "forum_reply_rich", question, QJsonObject{{"ops", bold}});
        const QJsonObject posts = answer("forum_posts");
        QCOMPARE(posts["replied"], true);
        QCOMPARE(posts["state"]["can_resolve"], true);
        // The first post is the question, so the reply is at 1. The closing "\n" only ends the
        // paragraph and adds no empty one.
        QCOMPARE(posts["posts"][1]["html"], "<p><strong>Es la escala</strong></p>");
        QCOMPARE(posts["posts"][1]["files"].toArray().size(), 1);

        outside.answers = {file.fileName()};
        say(bridge, "forum_attach_pick", "");
        // Waits until the file is attached, so that there is something to clear. The question
        // asked next must then have no files.
        answer("forum_attach_list");
        say(bridge, "forum_attach_clear", "");
        // This message takes the id of the forum, while forum_ask2 takes that of the course.
        say(bridge, "forum_ask", forum, QJsonObject{{"title", "Techo"}, {"body", "¿Cómo se hace?"}});
        const QString asked = answer("forum_asked")["topic_id"].toString();
        say(bridge, "forum_posts", asked);
        const QJsonObject post = answer("forum_posts")["posts"][0].toObject();
        QCOMPARE(post["body"], "¿Cómo se hace?");
        QCOMPARE(post["files"].toArray().size(), 0);
    }

    void aForumThatIsSwitchedOn()
    {
        m_server->database().run("update forums set is_active = false where id = ?", {forum});
        PlayerBridge bridge;
        say(bridge, "forum_feed", course, QJsonObject{{"load", 1}});
        QCOMPARE(answer("forum_feed")["data"]["reason"], "disabled");
        // A client with a session of its own: the player stays signed in as the student while the
        // teacher acts.
        Client teacher(*m_server);
        teacher.signIn("instructor@demo.test", "Aprender2027");
        QCOMPARE(teacher.post("/rest/v1/rpc/forum_set_active", {{"p_course_id", course}, {"p_active", true}}).status, 200);
        // Nothing was asked of the bridge since the feed: the change has to be reported by itself.
        QCOMPARE(answer("forum_changed")["type"], "forum_changed");
    }

    void theConnectionIsLostDuringTheSend()
    {
        openForum();
        // The delay of half a second leaves time to see the message on its way and to write on
        // before the connection drops.
        m_server->disturb({{"call", "rpc/forum_ask"}, {"drop", true}, {"delay_ms", 500}});
        inPage("document.querySelector('#pane-forum > .composer .ql-editor').focus()");
        type("¿Y el techo?");
        // A real key press sent to the window, because a key event made by script doesn't move the
        // focus. Tab must leave the editor and not be written into it.
        QTest::keyClick(visibleWindow(), Qt::Key_Tab);
        QTRY_VERIFY(isTrue("document.activeElement !== document.querySelector('#pane-forum > .composer .ql-editor')"));
        inPage("document.querySelector('#pane-forum > .composer .ql-editor').focus()");
        press("#pane-forum > .composer .filled");
        QTRY_COMPARE(textOf(".is-outgoing .said"), "¿Y el techo?");
        // A click made by script doesn't take the focus, so the keyboard is still in the editor.
        type("Otra cosa"); // while it is on its way
        const QString editor = "#pane-forum > .composer .ql-editor";
        // The lost text comes back before what was written since. They are two paragraphs, which
        // textContent joins without a break. Once sent, the same text reads "¿Y el techo?\nOtra
        // cosa".
        QTRY_COMPARE(textOf(editor), "¿Y el techo?Otra cosa");
        QVERIFY(!textOf("#pane-forum > .composer .message").isEmpty());
        QVERIFY(isTrue("!document.querySelector('.is-outgoing')"));

        press("#pane-forum > .composer .filled");
        QTRY_VERIFY(isTrue("!document.querySelector('.is-outgoing')"));
        QTRY_COMPARE(textOf(".topic:last-child .said"), "¿Y el techo?\nOtra cosa");
        // The lost try and the repeat together make one post.
        QCOMPARE(count("forum_posts where body like '%techo%'"), 1);

        // An answer's place to write has gone by then, and somebody writes elsewhere.
        m_server->disturb({{"call", "rest/forum_posts"}, {"method", "POST"}, {"drop", true}, {"delay_ms", 300}});
        press("[data-keep='reply-" + question + "']");
        QTRY_VERIFY(isTrue("document.activeElement === document.querySelector('.topic .composer .ql-editor')"));
        type("Es la escala");
        press(".topic .composer .filled");
        // The focus moves to the other editor within the 300 ms before the reply is lost.
        inPage("document.querySelector('" + editor + "').focus()");
        QTRY_VERIFY(!textOf(".topic .composer .message").isEmpty());
        QCOMPARE(textOf(".topic .composer .ql-editor"), "Es la escala");
        // The reply that came back must not pull the keyboard away from where somebody is writing
        // now.
        QVERIFY(isTrue("document.activeElement === document.querySelector('" + editor + "')"));
        press(".topic .composer .filled");
        // The selector list finds either element, so both the place to write and the message on
        // its way must be gone.
        QTRY_VERIFY(isTrue("!document.querySelector('.topic .composer, .is-outgoing')"));
        QVERIFY(isTrue("!document.querySelector('#pane-forum > [role=alert]')")); // or they would send it again
    }

    void theWindowClosesDuringTheSend()
    {
        QTemporaryDir folder;
        FakeOutside outside;
        QFile file(folder.filePath("plano.pdf"));
        QVERIFY(file.open(QFile::WriteOnly) && file.resize(1 << 10));
        outside.answers = {file.fileName()};
        openForum();
        press("#pane-forum > .composer .icon-button");
        QTRY_VERIFY(isTrue("!!document.querySelector('.attached .tag')"));
        inPage("document.querySelector('#pane-forum > .composer .ql-editor').focus()");
        type("Va el plano");
        m_server->disturb({{"call", "functions/org-storage-upload"}, {"hold", true}});
        press("#pane-forum > .composer .filled");
        // The window may close only when the upload has reached the server, or the test would not
        // catch the send in the middle.
        m_server->waitUntilDisturbed();
        shared<PlayerWindowChannel>().closePlayerWindow();
        m_server->calmDown();
        // The file is found by the id of its post, so the row proves that both arrived and belong
        // together, though the page that sent them was gone.
        QTRY_COMPARE(count("org_storage_files f join forum_posts p on p.id = f.assignment_key where p.body = 'Va el plano'"), 1);
        // What arrived in the end needs no message.
        QVERIFY(!snackBars().showing());

        // The next page hears nothing of the last one, but who is left with a message that didn't arrive is told.
        openForum();
        QVERIFY(isTrue("!document.querySelector('.attached .tag')"));
        m_server->disturb({{"call", "rpc/forum_ask"}, {"drop", true}, {"delay_ms", 300}});
        inPage("document.querySelector('#pane-forum > .composer .ql-editor').focus()");
        type("No llega");
        press("#pane-forum > .composer .filled");
        // Makes sure that the send has begun. The window then closes within the delay, before the
        // loss is known.
        QTRY_VERIFY(isTrue("!!document.querySelector('.is-outgoing')"));
        shared<PlayerWindowChannel>().closePlayerWindow();
        QTRY_VERIFY(snackBars().current().text.startsWith("Tu mensaje en el foro: "));
        openForum();
        // The text is offered again in the new page, where it can be sent once more.
        QCOMPARE(textOf("#pane-forum > .composer .ql-editor"), "No llega");
    }

    void theSessionEndsDuringTheSend()
    {
        shared<BegunWork>(); // as when something else was begun before
        openForum();
        m_server->disturb({{"call", "rpc/forum_ask"}, {"drop", true}, {"delay_ms", 300}});
        inPage("document.querySelector('#pane-forum > .composer .ql-editor').focus()");
        type("Hasta acá");
        press("#pane-forum > .composer .filled");
        QTRY_VERIFY(isTrue("!!document.querySelector('.is-outgoing')"));
        // Signing out falls into the 300 ms before the call drops, and must close the window too.
        wait(backend().auth().signOut());
        QTRY_VERIFY(QGuiApplication::topLevelWindows().isEmpty());
        signIn("estudiante@demo.test");
        openForum();
        QTRY_COMPARE(textOf("#pane-forum > .composer .ql-editor"), "Hasta acá");
    }

    void whatIsBeingWrittenOutlivesTheWindow()
    {
        const QString asking = "#pane-forum > .composer .ql-editor", replying = ".topic .composer .ql-editor";
        QString kept; // when the window closes, the page may have no time left
        const auto watching = connect(
            &shared<PlayerWindowChannel>(), &PlayerWindowChannel::playerWindowMessage, this, [&kept](const QJsonObject &message) {
                if (message["action"] == "forum_drafts")
                    kept = QByteArray::fromPercentEncoding(message["course_name"].toString().toUtf8());
            });
        // The connection belongs to the test object, which outlives this function, but writes into
        // the local kept. The guard is destroyed before kept is, also when a check returns early,
        // so no late message reaches a variable that is gone.
        const auto release = qScopeGuard([&watching] { disconnect(watching); });
        openForum();
        inPage("document.querySelector('" + asking + "').focus()");
        type("Una duda");
        press("[data-keep='reply-" + question + "']");
        QTRY_VERIFY(isTrue("document.activeElement === document.querySelector('" + replying + "')"));
        type("Un dato");
        // Closes the window only when both texts have reached the program in the latest message,
        // not just one of them.
        QTRY_VERIFY(kept.contains("Una duda") && kept.contains("Un dato"));
        shared<PlayerWindowChannel>().closePlayerWindow();
        openForum();
        QTRY_COMPARE(textOf(asking), "Una duda");
        QTRY_COMPARE(textOf(replying), "Un dato");

        stopUserStores(); // after which the same person comes back
        QTRY_VERIFY(QGuiApplication::topLevelWindows().isEmpty());
        openForum();
        QTRY_COMPARE(textOf(asking), "Una duda");
    }

    void twoPeopleAtOnce()
    {
        openForum();
        press("[data-keep='reply-" + question + "']");
        const QString editor = ".topic .composer .ql-editor";
        QTRY_VERIFY(isTrue("document.activeElement === document.querySelector('" + editor + "')"));
        // The word is left half written, and the rest is typed without focusing again. If the
        // teacher's answer replaced the editor or took its focus, "biendo" would be lost.
        type("Estoy escri");

        Client teacher(*m_server);
        teacher.signIn("instructor@demo.test", "Aprender2027");
        const QJsonObject post{
            {"topic_id", question}, {"author_id", "a0000000-0000-4000-8000-000000000002"}, {"body", "Es la <b>escala</b>"}};
        QCOMPARE(teacher.post("/rest/v1/forum_posts", post).status, 201);
        // The tags have to appear as text. Had the page taken them as HTML, textContent would be
        // "Es la escala".
        QTRY_COMPARE(textOf(".by-teacher .said"), "Es la <b>escala</b>");
        type("biendo");
        QCOMPARE(textOf(editor), "Estoy escribiendo");
        press(".topic .composer .filled");
        QTRY_COMPARE(count("forum_posts where body = 'Estoy escribiendo' and topic_id = '" + question.toLatin1() + "'"), 1);

        // The question is closed while somebody writes, who can go on when it is open again.
        press("[data-keep='reply-" + question + "']");
        QTRY_VERIFY(isTrue("document.activeElement === document.querySelector('" + editor + "')"));
        type("Tarde");
        const auto settle = [&](bool isResolved) {
            return teacher.post("/rest/v1/rpc/set_forum_topic_resolved", {{"p_topic", question}, {"p_resolved", isResolved}});
        };
        QCOMPARE(settle(true).status, 200);
        QTRY_VERIFY(textOf(".topic .composer .message").startsWith("La consulta se cerró mientras escribías"));
        QCOMPARE(settle(false).status, 200);
        // Open again, the question drops the notice by itself, without any action in the page.
        QTRY_COMPARE(textOf(".topic .composer .message"), "");

        // It is deleted.
        m_server->database().run(
            "update forum_posts set is_deleted = true, deleted_by = author_id where topic_id = ?", {question});
        // Looks in .topics and not in .topic, as the deleted question may no longer be there to
        // hold the editor. What was written stays.
        QTRY_VERIFY(textOf(".topics .composer .message").startsWith("La consulta se cerró mientras escribías"));
        QCOMPARE(textOf(".topics .composer .ql-editor"), "Tarde");
    }
};

int main(int argc, char *argv[])
{
    return runWithPages<ForumTest>(argc, argv);
}

#include "forum_test.moc"
