/*
 * Drives the forum store against a test server with a database of its own, and checks rights, live
 * changes, lost connections, uploads and mails. init starts a new server and signs a student in
 * before a test or row; cleanup ends it. A fault is set up with disturb before the call that it
 * should hit, then the task is awaited and the outcome read back through loadForumThread or
 * straight from the database. With "lose" the server does the work but its answer is gone, while
 * with "drop" the work isn't done. Changing the user or the server's clock in the middle of a test
 * is part of several cases.
 */
#include "backend/tests/client.h"
#include "clock.h"
#include "forumdraft.h"
#include "forumfeed.h"
#include "pictures.h"
#include "testbackend.h"
#include "userstores.h"

#include <QUuid>

// The tests count on these ids being in the database of a new server; nothing here creates them.
static const QString course = "c0000000-0000-4000-8000-000000000001";
static const QString question = "f7000000-0000-4000-8000-000000000004"; // Lucía's, with a picture
// anEditKeepsWhatItDoesNotKnow writes this id out once more inside a delta, so the two have to
// change together.
static const QString picture = "f1000000-0000-4000-8000-000000000021";

static QJsonArray list(const char *json)
{
    return QJsonDocument::fromJson(json).array();
}

// Builds a message of one insert without attachments. The newline closes the line, as a delta
// requires.
static ForumMessage text(const QString &text)
{
    return {QJsonArray{QJsonObject{{"insert", text + '\n'}}}};
}

/// The code that a forum refuses with.
template <class T> QString refusalOf(Task<T> task)
{
    const BackendError error = failureOf(std::move(task));
    // An empty string means that the task succeeded. A refusal by the forum's state gives its
    // code, and other failures, such as a lost connection, give their message, so they can't pass
    // for a success either.
    return error.code == "none" ? QString() : error.kind == BackendError::Kind::State ? error.code : error.message;
}

class ForumsTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // Runs before a row of a table as well, so what one row hides or deletes doesn't reach the
    // next.
    void init()
    {
        m_server.emplace();
        signIn("estudiante@demo.test");
    }

    void cleanup() { m_server.reset(); }

    // The last four columns hold the expected refusal, and an empty one means that the action is
    // allowed.
    void rights_data()
    {
        QTest::addColumn<QString>("who");
        QTest::addColumn<int>("minutes");
        QTest::addColumn<QString>("edit");
        QTest::addColumn<QString>("hide");
        QTest::addColumn<QString>("settle");
        QTest::addColumn<QString>("remove");

        const QString no = "not_authorized";
        QTest::newRow("author") << "estudiante" << 1 << "" << no << "" << "";
        // The offset is 16 minutes. Only editing depends on the time; the author can still settle
        // and remove the question.
        QTest::newRow("author, later") << "estudiante" << 16 << "edit_window_closed" << no << "" << "";
        QTest::newRow("classmate") << "valentina.sosa" << 1 << no << no << no << no;
        QTest::newRow("moderator") << "joaquin.medina" << 1 << no << "" << "" << no;
        QTest::newRow("teacher") << "instructor" << 1 << no << "" << "" << no;
        QTest::newRow("coordinator") << "coordinacion" << 1 << no << "" << "" << no;
        // Whoever isn't in the course is told that nothing was found, not that it is forbidden, so
        // the answer doesn't give away that the question exists.
        QTest::newRow("stranger") << "renata.vidal" << 1 << "post_not_found"
                                  << "post_not_found"
                                  << "not_found"
                                  << "not_found";
    }

    void rights()
    {
        QFETCH(QString, who);
        QFETCH(int, minutes);
        QFETCH(QString, edit);
        QFETCH(QString, hide);
        QFETCH(QString, settle);
        QFETCH(QString, remove);
        const QString topic = wait(forums().ask(course, {}, text("¿Se puede?"))).id;
        // Asking returns the id of the topic, while editing and hiding need the id of its post.
        const QString post = m_server->database().value("select id from forum_posts where topic_id = ?", {topic}).toString();
        // The offset moves the server's clock after the question was stored: 16 minutes make 960
        // seconds, and the post is that much older.
        m_server->disturb({{"clock_offset_s", 60 * minutes}});
        signIn(who + "@demo.test");

        // What screens offer is what the backend allows.
        const ForumThread thread = wait(loadForumThread(topic));
        QCOMPARE(thread.question.post.isEditable(), edit.isEmpty());
        // Moderators count as teachers here, since the flag has to match the right to hide.
        QCOMPARE(thread.isTeacher, hide.isEmpty());
        QCOMPARE(thread.question.canResolve, settle.isEmpty());
        QCOMPARE(thread.question.canDelete, remove.isEmpty());

        QCOMPARE(refusalOf(forums().edit(post, course, text("Otra cosa"), false)), edit);
        QCOMPARE(refusalOf(forums().setHidden(post, true)), hide);
        // Shows the post again, so that the following steps act on a visible question.
        if (hide.isEmpty())
            wait(forums().setHidden(post, false));
        QCOMPARE(refusalOf(forums().setCategory(topic, {})), settle);
        QCOMPARE(refusalOf(forums().setResolved(topic, true)), settle);
        // The deletion happens but its answer is lost, and the author must still be told that it
        // worked.
        if (remove.isEmpty())
            m_server->disturb({{"call", "rpc/delete_my_forum_question"}, {"lose", true}});
        QCOMPARE(refusalOf(forums().deleteQuestion(topic)), remove);
        if (remove.isEmpty()) {
            signIn("instructor@demo.test");
            // A question that its author deleted can't be brought back by a teacher, although the
            // teacher may show hidden posts.
            QCOMPARE(refusalOf(forums().setHidden(post, false)), "deleted_by_author");
        }
    }

    void anAnswerArrivesWhileSomebodyWrites()
    {
        // A second client with its own session, so the answers reach the store only through the
        // live connection and not through its own calls.
        Client teacher(*m_server);
        teacher.signIn("instructor@demo.test", "Aprender2027");
        const auto answer = [&](const QString &body) {
            const QJsonObject post{{"topic_id", question}, {"author_id", "a0000000-0000-4000-8000-000000000002"}, {"body", body}};
            return teacher.post("/rest/v1/forum_posts", post).status;
        };
        QObject list, screen;
        // Ninety forums that don't exist are watched next to the real one, whose changes must
        // arrive all the same.
        QStringList tooMany;
        for (int i = 0; i < 90; ++i)
            tooMany.append(QUuid::createUuid().toString(QUuid::WithoutBraces));
        forums().watch(&list, tooMany);
        forums().watch(&screen, {wait(forums().findForum(course))});
        QSignalSpy changed(&forums(), &ForumStore::forumsChanged);
        QTRY_VERIFY(!changed.isEmpty()); // it listens

        // Forgets the signal that came when listening began, or the next check would pass without
        // any answer.
        changed.clear();
        QCOMPARE(answer("Es la escala de la vista."), 201);
        QCOMPARE(answer("Probá con 1:20."), 201);
        QTRY_VERIFY(!changed.isEmpty());
        // Two answers in a row are told together: once the signal has come, no other follows
        // within half a second.
        QVERIFY(!changed.wait(500));
        QCOMPARE(wait(loadForumThread(question)).replyCount, 2);

        // Meanwhile the question is closed, and what was being written stays with its author.
        changed.clear();
        // The other client closes the question, so this store has no reason of its own to expect
        // the refusal.
        QCOMPARE(
            teacher.post("/rest/v1/rpc/set_forum_topic_resolved", {{"p_topic", question}, {"p_resolved", true}}).status, 200);
        try {
            wait(forums().reply(question, course, text("¿Y la unión?")));
            QFAIL("Nobody replies to a closed question");
        } catch (const BackendError &error) {
            QCOMPARE(forumErrorText(error), "Esta consulta está cerrada.");
        }

        QTRY_VERIFY(!changed.isEmpty());
        // What was said while the connection was away isn't told again.
        changed.clear();
        // Nothing changes in the database here, so the signal has to come from the connection's
        // return. Without it a screen would keep showing what it had before the gap.
        m_server->disturb({{"close_sockets", true}});
        QTRY_VERIFY(!changed.isEmpty());
    }

    void whoTeachesIsToldTrulyWhatWasDone()
    {
        signIn("instructor@demo.test");
        const QString topic = wait(forums().ask(course, {}, text("Archivo"))).id;
        // The second question never gets stored, but an equal one by the same person is already
        // there. Finding that one must not turn the failure into a success.
        m_server->disturb({{"call", "rpc/forum_ask"}, {"drop", true}});
        QVERIFY(!refusalOf(forums().ask(course, {}, text("Archivo"))).isEmpty()); // the older one isn't this one
        m_server->disturb({{"call", "rpc/delete_my_forum_question"}, {"lose", true}});
        QCOMPARE(refusalOf(forums().deleteQuestion(topic)), "");

        const QString person = wait(loadForumModerators(course)).candidates.first().id;
        // The order matters: the person has to be made a moderator before being removed.
        for (const char *call : {"rpc/forum_add_moderator", "rpc/forum_remove_moderator"}) {
            m_server->disturb({{"call", call}, {"lose", true}});
            // Comparing with a QLatin1String compares the characters; two plain char pointers
            // would be compared by address.
            QCOMPARE(refusalOf(forums().setModerator(course, person, call == QLatin1String("rpc/forum_add_moderator"))), "");
        }
    }

    // One of four uploads fails, and the message has to be published with the rest.
    void theConnectionDropsDuringASend()
    {
        const QTemporaryDir folder;
        QStringList paths;
        for (const char *name : {"uno.png", "dos.png", "tres.pdf", "cuatro.pdf"}) {
            paths.append(folder.filePath(name));
            QFile file(paths.last());
            // The file closes at the end of the round, which puts its four bytes on disk before
            // the draft reads it.
            QVERIFY(file.open(QFile::WriteOnly) && file.write("Algo") == 4);
        }
        ForumDraft draft;
        // addImage returns the slot by which the document below refers to the picture.
        QCOMPARE(draft.addImage(paths[0]), 0);
        QCOMPARE(draft.addImage(paths[1]), 1);
        draft.setDocument(list(
            R"([{"insert": {"forum_local_image": {"slot": 0}}}, {"insert": {"forum_local_image": {"slot": 1, "width": 50}}}])"));
        QCOMPARE(draft.addFiles({paths[2], paths[3]}), "");

        // Only the first upload is dropped. The pictures go first, so it hits uno.png.
        m_server->disturb({{"call", "functions/org-storage-upload"}, {"times", 1}, {"drop", true}});
        const SentToForum sent = wait(forums().reply(question, course, draft.message()));
        QCOMPARE(sent.notice, "Tu mensaje se publicó, pero: uno.png: no se pudo subir.");
        const ForumPost reply = wait(loadForumThread(question)).question.replies.last();
        QCOMPARE(reply.id, sent.id);
        // The plain body still mentions both pictures. The document has two entries as well, but
        // they are dos.png and the closing newline.
        QCOMPARE(reply.body, "[imagen][imagen]");
        QCOMPARE(reply.document.size(), 2);
        QCOMPARE(reply.document[0]["insert"]["tvlo_image"]["name"], "dos.png");
        QCOMPARE(reply.files.size(), 2); // besides the picture in the text

        // When the answer doesn't name the question's post, it is looked up.
        const QString asked = wait(forums().ask(course, {}, text("¿Y estas?"))).id;
        // This made-up answer carries the topic without its post, and serves for two asks. No new
        // question is stored by them, so the files go to the one asked above.
        const QJsonObject answer{{"status", 200}, {"body", QJsonObject{{"topic_id", asked}}}};
        m_server->disturb({{"call", "rpc/forum_ask"}, {"times", 2}, {"fail", answer}});
        QCOMPARE(wait(forums().ask(course, {}, draft.message())).notice, "");
        QCOMPARE(wait(loadForumThread(asked)).question.post.files.size(), 2);
        // By now the question counts as published, so losing this call gives a notice and not an
        // error. An error would invite the author to send it again.
        m_server->disturb({{"call", "rest/forum_posts"}, {"times", 1}, {"drop", true}});
        QVERIFY(wait(forums().ask(course, {}, draft.message())).notice.startsWith("Tu mensaje se publicó como texto simple"));
    }

    void whatWasPublishedIsNotSaidTwice()
    {
        // True when the sending ended without an error, that is, when the store says that the
        // message was published.
        const auto isThere = [](Task<SentToForum> sending) { return failureOf(std::move(sending)).code == "none"; };
        for (const QString fault : {"lose", "drop"}) {
            // Somebody has just said the same in another course.
            wait(forums().ask("c0000000-0000-4000-8000-000000000003", {}, text(fault)));
            m_server->disturb({{"call", "rpc/forum_ask"}, {fault, true}});
            // With "lose" the store has to find out that the question was stored, and with "drop"
            // that it wasn't. The equal text in the other course must not count as proof.
            QCOMPARE(isThere(forums().ask(course, {}, text(fault))), fault == "lose");
            m_server->disturb({{"call", "rpc/open_forum_question"}, {fault, true}});
            const QString forum = wait(forums().findForum(course));
            // The question mark makes this text differ from the question just asked in the same
            // course, which could otherwise be taken for it.
            QCOMPARE(isThere(forums().askInForum(forum, "Dudas", {}, text(fault + '?'))), fault == "lose");
            m_server->disturb({{"call", "rest/forum_posts"}, {fault, true}});
            QCOMPARE(isThere(forums().reply(question, course, text(fault))), fault == "lose");
        }

        // The same said twice is two messages.
        wait(forums().reply(question, course, text("Gracias")));
        m_server->disturb({{"call", "rest/forum_posts"}, {"times", 1}, {"drop", true}});
        // An equal reply is already stored, but it is the earlier one. This request was dropped,
        // so the store must report a failure.
        QVERIFY(!isThere(forums().reply(question, course, text("Gracias"))));
    }

    void theDeadlinePassesWhileEditing()
    {
        // 14 minutes are within the time for editing. The 120 seconds added below make 16, which
        // are not.
        m_server->database().run("update forum_posts set created_at = now('-14 minutes') where topic_id = ?", {question});
        const ForumPost post = wait(loadForumThread(question)).question.post;
        QVERIFY(post.isEditable());
        ForumDraft draft;
        draft.load(post);
        // Only the server's clock moves, so this side still offers the edit and the refusal has to
        // come from the server.
        m_server->disturb({{"clock_offset_s", 120}});
        QCOMPARE(refusalOf(forums().edit(post.id, course, text("Sin la foto"), false)), "edit_window_closed");
        // Now this side's clock moves too. The post isn't loaded again, so isEditable must compare
        // with the current time when it is called.
        StoppedClock later(QDateTime::currentDateTime().addSecs(120));
        QVERIFY(!post.isEditable());
        // The refused edit left the document whole, with its picture.
        QCOMPARE(wait(loadForumThread(question)).question.post.document, post.document);
    }

    void anEditKeepsWhatItDoesNotKnow()
    {
        // Looks for the file's row in the database, since the thread alone wouldn't tell whether
        // the file was deleted or merely no longer shown.
        const auto isStored = [this] {
            return m_server->database().value("select count(*) from org_storage_files where id = ?", {picture}).toInt() == 1;
        };
        // A text that nobody can read is shown without formats, with its pictures below.
        m_server->database().run(
            "update forum_posts set created_at = now(), body_delta = json_quote(body_delta) where topic_id = ?", {question});
        ForumPost post = wait(loadForumThread(question)).question.post;
        QVERIFY(post.isUnreadable);
        ForumDraft draft;
        draft.load(post);
        // The last argument says that the writer saw an unreadable post. A picture missing from
        // the new text then doesn't mean that it was removed, so it is kept as a file below the
        // text.
        QCOMPARE(wait(forums().edit(post.id, course, draft.message(), post.isUnreadable)), "");
        post = wait(loadForumThread(question)).question.post;
        QVERIFY(isStored() && !post.isUnreadable);
        QCOMPARE(post.files.size(), 1);

        // One that leaves a picture out lets it go.
        const ForumMessage shown{list(R"([{"insert": {"tvlo_image": {"file_id": "f1000000-0000-4000-8000-000000000021"}}}])")};
        // The picture is named in the new document, so it stays. The next edit doesn't name it and
        // has seen the post as it is, so the file is deleted.
        wait(forums().edit(post.id, course, shown, false));
        QVERIFY(isStored());
        wait(forums().edit(post.id, course, text("Sin la foto"), false));
        QVERIFY(!isStored());
    }

    void somebodyElseSignsIn_data()
    {
        QTest::addColumn<QString>("during");
        QTest::addColumn<int>("files"); // that still went up
        QTest::newRow("as the post is stored") << "rest/forum_posts" << 0;
        QTest::newRow("between two files") << "functions/org-storage-upload" << 1;
    }

    // Signs somebody else in while a message with two files is being sent. What hasn't begun must
    // not go on under the new user.
    void somebodyElseSignsIn()
    {
        QFETCH(QString, during);
        QFETCH(int, files);
        QTemporaryFile file;
        // The upload opens the file by its name, so the bytes have to be on disk and not in this
        // object's buffer.
        QVERIFY(file.open() && file.write("Algo") == 4 && file.flush());
        QObject screen;
        forums().watch(&screen, {"f5000000-0000-4000-8000-000000000001"});
        // The delay keeps the chosen call open for a second, long enough to change the user in the
        // middle of it.
        m_server->disturb({{"call", during}, {"times", 1}, {"delay_ms", 1000}});
        ForumMessage message = text("Van dos");
        message.attachments = {file.fileName(), file.fileName()};
        bool ended = false;
        // A coroutine made from a lambda reads its captures from the lambda object. That is why
        // send is a named variable, which outlives the task.
        const auto send = [&]() -> Task<> {
            try {
                co_await forums().reply(question, course, message);
            } catch (const FlowEnded &) {
                ended = true;
            }
        };
        const Task<> sending = send();
        const auto count = [this](const char *rows) {
            return m_server->database().value(QByteArray("select count(*) from ") + rows).toInt();
        };
        // To stop between two files the first upload must have reached the server. In the other
        // row the sending is stopped right away.
        if (files)
            m_server->waitUntilDisturbed();
        // Has to come before the new sign-in, because it ends what still runs for the former user.
        stopUserStores();
        signIn("instructor@demo.test");
        // The flow ends with FlowEnded, which send catches. Another error would leave ended false
        // and the test would time out here.
        QTRY_VERIFY(ended);
        // Looks only at files of the last minute. The upload under way may finish, but the second
        // one is not begun.
        QCOMPARE(count("org_storage_files where created_at > now('-1 minutes')"), files);

        // Lets late news of the sending pass before the spy is set up, so that it sees only the
        // change made below.
        QTest::qWait(400);
        QSignalSpy changed(&forums(), &ForumStore::forumsChanged);
        m_server->database().run("update forum_posts set body = 'Van tres' where body = 'Van dos'");
        // The screen was watching for the former user, and that watch must not live on after the
        // change.
        QVERIFY(!changed.wait(600));
    }

    void whatHappensComesByMailToWhoeverWantsThat()
    {
        // Reads the mails and then deletes them, so a check sees only what came since the one
        // before.
        const auto takeMails = [this] {
            const QString mails =
                m_server->database().value("select group_concat(recipient || ': ' || subject, '; ') from mails").toString();
            m_server->database().run("delete from mails");
            return mails;
        };
        const QString topic = wait(forums().ask(course, {}, text("¿Se puede?"))).id;
        // Only the teacher is written to; the student who asked gets no mail about it.
        QCOMPARE(takeMails(), "instructor@demo.test: Consulta nueva en el foro: Modelado de edificios desde cero");

        signIn("instructor@demo.test");
        wait(forums().reply(topic, course, text("Sí.")));
        QCOMPARE(takeMails(), "estudiante@demo.test: Respondieron tu consulta: Modelado de edificios desde cero");

        // The student wants no mail, and the teacher wants it at another address.
        m_server->database().run("insert into forum_notice_prefs (user_id, notice_email, email_opt_out) values "
                                 "('a0000000-0000-4000-8000-000000000001', null, true), "
                                 "('a0000000-0000-4000-8000-000000000002', 'avisos@demo.test', false)");
        signIn("valentina.sosa@demo.test");
        wait(forums().reply(topic, course, text("¡Gracias!")));
        // Of the three people in this topic one wrote the message and one opted out, which leaves
        // a single mail, to the address that the teacher chose.
        QCOMPARE(takeMails(), "avisos@demo.test: Mensaje nuevo en el foro: Modelado de edificios desde cero");
    }

    // A file is shrunk while it is being uploaded in parts, and what arrives has to be the file as
    // it is now.
    void aFileThatChangesIsUploadedAnew()
    {
        const QTemporaryDir folder;
        QFile file(folder.filePath("obra.pdf"));
        // 21 << 20 is 21 MB, enough for the upload to go in parts, as the wait for a stored part
        // below requires.
        QVERIFY(file.open(QFile::WriteOnly) && file.resize(21 << 20));
        ForumMessage message = text("Los planos");
        message.attachments = {file.fileName()};
        // The delay holds the last step back, which leaves time to change the file after its parts
        // began to arrive.
        m_server->disturb({{"call", "functions/org-storage-complete-upload"}, {"times", 1}, {"delay_ms", 200}});
        // The task isn't awaited here, because the file has to change while it runs.
        const Task<SentToForum> sending = forums().reply(question, course, message);
        const auto parts = [this] { return m_server->database().value("select count(*) from org_storage_parts").toInt(); };
        QTRY_VERIFY(parts() > 0);
        QVERIFY(file.resize(2 << 20));
        QTRY_VERIFY_WITH_TIMEOUT(sending.isReady(), 10000);
        // Gives the size only if the latest reply has exactly one file. With -1 a leftover of the
        // first attempt would show up as a failure.
        const auto arrived = [] {
            const QList<StoredFile> files = wait(loadForumThread(question)).question.replies.last().files;
            return files.size() == 1 ? files.first().size : -1;
        };
        QCOMPARE(arrived(), 2 << 20);

        // The storage may want a small file in parts as well.
        m_server->disturb({{"call", "functions/org-storage-upload"},
            {"fail", QJsonObject{{"status", 409}, {"body", QJsonObject{{"error", "use_multipart"}}}}}});
        QCOMPARE(wait(forums().reply(question, course, message)).notice, "");
        QCOMPARE(arrived(), 2 << 20);
    }

    void storedPicturesHaveALinkOfTheirOwn()
    {
        const QUrl source = "stored-file:" + picture;
        std::shared_ptr<Picture> shown = shared<Pictures>().at(source);
        QTRY_COMPARE(shown->status, Picture::Ready);
        signIn("renata.vidal@demo.test");
        // The same address is asked for again after the change of user. This user is a stranger to
        // the course, so the picture loaded before must not be handed over.
        shown = shared<Pictures>().at(source);
        QTRY_COMPARE(shown->status, Picture::Failed);
    }

private:
    static ForumStore &forums() { return shared<ForumStore>(); }

    // Optional, so that init can start a server for a test and cleanup can end it before the next.
    std::optional<TestBackend> m_server;
};

QTEST_GUILESS_MAIN(ForumsTest)
#include "forums_test.moc"
