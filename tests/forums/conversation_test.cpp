/*
 * Follows a message of a forum thread from the composer to a test server that can be told to fail,
 * delay or drop calls. What stands in the outbox's draft leaves it with reply(), shows in the list
 * as outgoing and ends as a stored post; if sending fails, it returns to an empty composer or
 * waits in the list. Drafts and unsent messages outlive the thread's state, which is why tests may
 * drop and reopen it halfway. Sending goes on in the background, so results are waited for.
 */
#include "backend/tests/client.h"
#include "begunwork.h"
#include "forumposteditor.h"
#include "forumthreadview.h"
#include "snackbars.h"
#include "testbackend.h"
#include "userstores.h"

static const QString question = "f7000000-0000-4000-8000-000000000004"; // Lucía's, with a picture
static const QString picture = "f1000000-0000-4000-8000-000000000021";

// The document of a plain text: one insert that ends in a newline, so "Segundo" becomes
// [{"insert": "Segundo\n"}]. Drafts are compared with it exactly, newline included.
static QJsonArray text(const QString &text)
{
    return {QJsonObject{{"insert", text + '\n'}}};
}

class ConversationTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // Waits until a reply is possible, as reply() takes the course's id from the thread that was
    // read.
    void init()
    {
        m_server.emplace();
        signIn("estudiante@demo.test");
        open();
        QTRY_VERIFY(m_state->canReply());
    }

    void cleanup()
    {
        m_state.reset();
        m_server.reset();
    }

    void aMessageStandsInTheListAtOnce()
    {
        const int before = int(messages().size());
        write("Ya lo encontré.");
        reply();
        // A copy, taken while the message is still outgoing; its id is compared below with the row
        // that stands there once it is stored.
        const ThreadMessage sent = messages().last();
        QVERIFY(sent.isOutgoing);
        QCOMPARE(sent.post.document, text("Ya lo encontré."));

        // The next one is written while the first is on its way.
        QVERIFY(m_state->outbox()->draft()->isEmpty());
        write("Era el nivel.");
        reply();
        QTRY_VERIFY(!m_state->outbox()->isSending() && !m_state->reading().busy);
        QCOMPARE(texts().mid(before), QStringList({"Ya lo encontré.", "Era el nivel."}));
        QCOMPARE(messages()[before].id, sent.id); // it stayed where it was
        QVERIFY(!messages()[before].isOutgoing);
    }

    void aMessageWithFilesIsShownOnceWhileTheyFollow()
    {
        const int before = int(messages().size());
        // Holding the upload for a second and a half opens a gap in which the post is stored but
        // its file is not. A reading in that gap brings the post while the outbox still has the
        // message, and the two must make one row.
        m_server->disturb({{"call", "functions/org-storage-upload"}, {"times", 1}, {"delay_ms", 1500}});
        write("Va el plano.");
        QCOMPARE(m_state->outbox()->draft()->addFiles({file("plano.pdf")}), "");
        reply();
        QTRY_COMPARE(m_server->database().value("select count(*) from forum_posts where body = 'Va el plano.'").toInt(), 1);
        m_state->reload();
        QTRY_VERIFY(!m_state->reading().busy);
        QCOMPARE(messages().size(), before + 1);
        QVERIFY(messages().last().isOutgoing);
        QTRY_COMPARE(messages().last().post.files.size(), 1);
        QCOMPARE(messages().size(), before + 1);
    }

    void aMessageThatIsTooLongIsNeverSent()
    {
        const QString long20001(20'001, 'x');
        write(long20001);
        reply();
        QTRY_COMPARE(m_state->outbox()->draft()->document(), text(long20001));
        QCOMPARE(m_server->database().value("select count(*) from forum_posts where length(body) > 20000").toInt(), 0);
    }

    void whatCouldNotBeSentIsNotLost()
    {
        // Two posts are dropped: the first reply() and the second fail, the third gets through.
        m_server->disturb({{"call", "rest/forum_posts"}, {"method", "POST"}, {"times", 2}, {"drop", true}});
        write("Primero");
        reply();
        QVERIFY(m_state->outbox()->draft()->isEmpty());
        QTRY_COMPARE(m_state->outbox()->draft()->document(), text("Primero")); // back in the composer

        // With something else in the composer it waits in the list.
        reply();
        // Written before the event loop runs again, so the composer is taken when the failure
        // comes in and "Primero" can't return to it.
        write("Segundo");
        QTRY_VERIFY(!m_state->outbox()->failure().isEmpty());
        QCOMPARE(m_state->outbox()->draft()->document(), text("Segundo"));
        QVERIFY(messages().last().isOutgoing);

        reply();
        QTRY_VERIFY(!m_state->outbox()->isSending() && !m_state->reading().busy);
        QCOMPARE(texts().last(2), QStringList({"Primero", "Segundo"}));
    }

    void whatIsRefusedComesBackAndTheOthersGoOn()
    {
        // The server refuses the first two of three. "Primero" finds the composer empty and
        // returns to it, "Segundo" finds it taken and waits at the end of the list, and "Tercero"
        // is sent, which puts it last but one.
        m_server->disturb(
            {{"call", "rest/forum_posts"}, {"method", "POST"}, {"times", 2}, {"fail", QJsonObject{{"status", 500}}}});
        for (const char *message : {"Primero", "Segundo", "Tercero"}) {
            write(message);
            reply();
        }
        QTRY_COMPARE(m_state->outbox()->draft()->document(), text("Primero"));
        QTRY_COMPARE(texts().at(texts().size() - 2), "Tercero");
        QVERIFY(!m_state->outbox()->failure().isEmpty()); // the second one waits

        reply();
        QTRY_VERIFY(!m_state->outbox()->isSending() && !m_state->reading().busy);
        QCOMPARE(texts().last(2), QStringList({"Segundo", "Primero"}));
    }

    void whatWasSentIsNotKeptWhileTheNextIsUnderWay()
    {
        QList<qsizetype> kept;
        // Looks at the saved work at the moment a message is reported as sent. After "Primero"
        // only "Segundo" may be left, after that nothing, hence 1 and 0; a sent message still kept
        // there could be offered again at the next start.
        connect(m_state->outbox(), &ForumOutbox::sent, this,
            [&kept] { kept.append(shared<BegunWork>().at("forum:topic:" + question)["outgoing"].toArray().size()); });
        write("Primero");
        reply();
        write("Segundo");
        reply();
        QTRY_COMPARE(kept, QList<qsizetype>({1, 0}));
    }

    void saysWhatIsWrongWithAFile()
    {
        const QString plan = file("plano.pdf");
        write("Va el plano.");
        QCOMPARE(m_state->outbox()->draft()->addFiles({plan}), "");
        // Emptied only after addFiles() has accepted it with its four bytes, so the fault comes to
        // light while sending.
        QVERIFY(QFile::resize(plan, 0));
        reply();
        QTRY_VERIFY2(
            snackBars().current().text.endsWith("plano.pdf: El archivo está vacío."), qPrintable(snackBars().current().text));
    }

    void aVoiceNoteIsDeletedOnceItIsSent()
    {
        QFile note(QDir::temp().filePath(QString("tavello-rec-%1.m4a").arg(QCoreApplication::applicationPid())));
        QVERIFY(note.open(QFile::WriteOnly) && note.write("Algo") == 4);
        note.close();
        // The lost upload puts the note back into the draft, and it must still be on the disk for
        // the second reply(). Only when that one is through may it go.
        m_server->disturb({{"call", "functions/org-storage-upload"}, {"times", 1}, {"drop", true}});
        QCOMPARE(m_state->outbox()->draft()->addFiles({note.fileName()}), "");
        reply();
        QTRY_VERIFY(!m_state->outbox()->isSending());
        QCOMPARE(m_state->outbox()->draft()->fileNames(), QStringList(QFileInfo(note).fileName()));
        QVERIFY(note.exists());

        reply();
        QTRY_VERIFY(!m_state->outbox()->isSending() && !note.exists());
        QTRY_COMPARE(messages().last().post.files.size(), 1);
    }

    void theScreenClosesDuringASend()
    {
        m_server->disturb({{"call", "rest/forum_posts"}, {"times", 1}, {"drop", true}});
        write("Con archivo");
        QCOMPARE(m_state->outbox()->draft()->addFiles({file("apunte.pdf")}), "");
        reply();
        // The state goes before the event loop has run again, so the send fails with no screen
        // there, and the reopened one has to find the file in the draft.
        m_state.reset();
        open();
        QTRY_COMPARE(m_state->outbox()->draft()->fileNames(), QStringList("apunte.pdf"));

        reply();
        m_state.reset();
        const QByteArray stored = "select count(*) from org_storage_files where original_name = 'apunte.pdf'";
        QTRY_COMPARE(m_server->database().value(stored).toInt(), 1);
    }

    void whatIsBegunOutlivesTheProgramForItsAuthor()
    {
        QFile note(QDir::temp().filePath(QString("tavello-rec-%1.m4a").arg(QCoreApplication::applicationPid())));
        QVERIFY(note.open(QFile::WriteOnly) && note.write("Algo") == 4);
        note.close();
        m_server->disturb({{"call", "rest/forum_posts"}, {"drop", true}});
        write("No salió");
        reply();
        ForumDraft *draft = m_state->outbox()->draft();
        QCOMPARE(draft->addImage("/tmp/casa.png"), 0);
        write("¿Y así?");
        QTRY_VERIFY(!m_state->outbox()->failure().isEmpty());
        QCOMPARE(draft->addFiles({file("plano.pdf"), note.fileName()}), "");

        // Stands for an end and a new start of the program. The stores are written out before the
        // shared objects are deleted, or the new ones could read less than was begun; signing in
        // and opening then build on what was saved.
        const auto startAgainAs = [this](const QString &email) {
            m_state.reset();
            wait(finishWritingUserStores());
            deleteSharedObjects();
            signIn(email);
            open();
        };
        startAgainAs("instructor@demo.test");
        QVERIFY(m_state->outbox()->draft()->isEmpty() && m_state->outbox()->outgoing().isEmpty());
        // The note is gone from its place while somebody else is signed in, and is back there once
        // its author returns.
        QVERIFY(!note.exists());
        startAgainAs("estudiante@demo.test");
        // Fetched again, because deleteSharedObjects() took the outbox of the earlier draft with
        // it.
        draft = m_state->outbox()->draft();
        QCOMPARE(draft->document(), text("¿Y así?"));
        QCOMPARE(draft->fileNames(), QStringList({"plano.pdf", QFileInfo(note).fileName()}));
        QCOMPARE(draft->imageUrl(0), QUrl("file:///tmp/casa.png"));
        QVERIFY(note.exists());

        QTRY_VERIFY(m_state->canReply());
        m_state->outbox()->sendAgain();
        QTRY_COMPARE(texts().last(), "No salió");
        draft->clear();
        startAgainAs("estudiante@demo.test");
        QVERIFY(m_state->outbox()->unsent().isEmpty());
    }

    void whatStandsInTheForumIsNotOfferedAgain()
    {
        QFile note(QDir::temp().filePath(QString("tavello-rec-%1.m4a").arg(QCoreApplication::applicationPid())));
        QVERIFY(note.open(QFile::WriteOnly) && note.write("Algo") == 4);
        note.close();
        // Delayed so long that the text stands in the forum while its files are still outstanding.
        m_server->disturb({{"call", "functions/org-storage-upload"}, {"delay_ms", 20'000}});
        const int slot = m_state->outbox()->draft()->addImage(file("casa.png"));
        const QJsonObject image{{"forum_local_image", QJsonObject{{"slot", slot}}}};
        m_state->outbox()->draft()->setDocument(text("Va el plano.") + QJsonObject{{"insert", image}});
        QCOMPARE(m_state->outbox()->draft()->addFiles({file("plano.pdf"), note.fileName()}), "");
        reply();
        QTRY_COMPARE(m_server->database().value("select count(*) from forum_posts where body like 'Va el plano.%'").toInt(), 1);
        m_server->settle();
        QCOMPARE(unkeptOfUserStores().size(), 1); // the program's end asks

        // Two starts, because the first could change what is kept and the second would show it.
        // Both offer the files without the text, and the picture, which was placed in the text by
        // its slot, has become a third file.
        for (int start = 0; start < 2; ++start) {
            m_state.reset();
            deleteSharedObjects();
            signIn("estudiante@demo.test");
            open();
            QVERIFY(m_state->outbox()->outgoing().isEmpty());
            QCOMPARE(m_state->outbox()->draft()->document(), QJsonArray());
            QCOMPARE(m_state->outbox()->draft()->fileNames(), QStringList({"plano.pdf", QFileInfo(note).fileName(), "casa.png"}));
        }
        m_state->outbox()->discard();
    }

    void whatOthersSayArrivesAfterALostConnection()
    {
        m_server->settle();
        m_state.reset();
        stopUserStores();
        m_server->disturb({{"call", "rest/forums"}, {"drop", true}});
        open();
        m_server->waitUntilDisturbed();
        QTRY_VERIFY(m_state->canReply());
        Client teacher(*m_server);
        teacher.signIn("instructor@demo.test", "Aprender2027");
        const QJsonObject post{
            {"topic_id", question}, {"author_id", "a0000000-0000-4000-8000-000000000002"}, {"body", "Probá con 1:20."}};
        // Sent by a client of its own, and nothing reloads the thread afterwards: the message has
        // to arrive by itself.
        QCOMPARE(teacher.post("/rest/v1/forum_posts", post).status, 201);
        QTRY_COMPARE(texts().last(), "Probá con 1:20.");
    }

    void anUnreadableTextKeepsItsPictures()
    {
        const QString post = m_server->database().value("select id from forum_posts where topic_id = ?", {question}).toString();
        // An object where text() builds an array, with the picture's id further inside. The draft
        // must not pass for empty, and saving another text over it must leave the picture's file
        // stored.
        const QJsonObject newer{
            {"picture", QJsonObject{{"insert", QJsonObject{{"tvlo_image", QJsonObject{{"file_id", picture}}}}}}}};
        m_server->database().run("update forum_posts set created_at = now(), body_delta = ? where id = ?",
            {QString::fromUtf8(QJsonDocument(newer).toJson()), post});
        m_state->reload();
        QTRY_VERIFY(!m_state->reading().busy);
        ForumPostEditorState editor;
        editor.start(m_state->thread().question.post, m_state->thread().courseId);
        QVERIFY(!editor.draft()->isEmpty());
        editor.draft()->setDocument(text("¿Está mal la unión?"));
        QSignalSpy saved(&editor, &ForumPostEditorState::saved);
        editor.save();
        QTRY_COMPARE(saved.size(), 1);
        QCOMPARE(m_server->database().value("select count(*) from org_storage_files where id = ?", {picture}).toInt(), 1);
    }

    void aMessageThatWasOnlyReadIsNotSaved()
    {
        ForumPostEditorState editor;
        editor.start(m_state->thread().question.post, m_state->thread().courseId);
        QSignalSpy saved(&editor, &ForumPostEditorState::saved);
        // In SQLite total_changes() counts the rows changed on a connection since it was opened,
        // so even a write that alters no value would show.
        const auto changes = [this] { return m_server->database().value("select total_changes()").toInt(); };
        const int before = changes();
        editor.save();
        QTRY_COMPARE(saved.size(), 1);
        m_server->settle();
        QCOMPARE(changes(), before);
    }

private:
    void open()
    {
        // An assignment makes the new state before it destroys the old one, so tests that want the
        // old one gone first call reset() themselves.
        m_state = std::make_unique<ForumThreadState>();
        m_state->setTopicId(question);
    }

    void reply() { m_state->outbox()->reply(question, m_state->thread().courseId); }
    void write(const QString &what) { m_state->outbox()->draft()->setDocument(text(what)); }

    QString file(const QString &name)
    {
        QFile file(m_folder.filePath(name));
        if (!file.open(QFile::WriteOnly) || file.write("Algo") != 4)
            qFatal("No file");
        return file.fileName();
    }

    QList<ThreadMessage> messages() { return static_cast<Rows<ThreadMessage> *>(m_state->messages())->all(); }

    QStringList texts()
    {
        QStringList texts;
        for (const ThreadMessage &message : messages())
            texts.append(message.post.body.trimmed());
        return texts;
    }

    const QTemporaryDir m_folder;
    std::optional<TestBackend> m_server;
    std::unique_ptr<ForumThreadState> m_state;
};

QTEST_MAIN(ConversationTest)
#include "conversation_test.moc"
