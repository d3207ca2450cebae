/*
 * Follows a conversation from one institution to the platform and back, while a second institution
 * looks on. Each MessageThreadsState stands for one viewer, and what one of them writes is read
 * through another at once, without waiting.
 */
#include "messagethreads.h"
#include "testbackend.h"

class MessageThreadsTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void reachTheOtherSideAndNobodyElse()
    {
        TestBackend server;
        MessageThreadsState institution, other, platform;
        institution.setInstitutionId("inst_001");
        other.setInstitutionId("inst_002");
        platform.setProperty("operatorView", true);
        // Counted first, so that rows already listed don't matter: only the thread written to
        // inst_002 may add one.
        const int before = other.threads()->rowCount();

        institution.write("inst_001", "Factura", "¿Cuándo llega?");
        const InboxThread thread = institution.selected();
        QVERIFY(thread.unreadByOperator && !thread.unreadByInstitution);
        platform.select(thread.id);
        QVERIFY(!platform.selected().unreadByOperator);
        platform.reply(" Mañana. ");
        QCOMPARE(institution.selected().messages.last().body, "Mañana.");
        QVERIFY(institution.selected().unreadByInstitution);
        QCOMPARE(platform.threads()->data(platform.threads()->index(0, 0), Qt::UserRole).value<InboxThread>().id, thread.id);

        platform.write("inst_001", "FACTURA", "Ya salió."); // the same subject is the same conversation
        QCOMPARE(platform.selected().id, thread.id);
        platform.write("inst_002", "Factura", "Otra cosa.");
        QVERIFY(platform.selected().id != thread.id);
        // The question, the trimmed reply and the line sent under "FACTURA" make 3; the text for
        // inst_002 must not be among them.
        QCOMPARE(institution.selected().messages.size(), 3);
        QCOMPARE(other.threads()->rowCount(), before + 1);
    }

    void areOnlySamples()
    {
        // Dropped before the variable is set, so that the next shared<MessageThreads>() is created
        // under it.
        deleteSharedObjects();
        qputenv("TAVELLO_BACKEND", "https://service.example");
        QVERIFY(!shared<MessageThreads>().isPossible());
        QVERIFY(shared<MessageThreads>().of({}).isEmpty());
        deleteSharedObjects();
        qunsetenv("TAVELLO_BACKEND");
    }
};

QTEST_MAIN(MessageThreadsTest)
#include "messagethreads_test.moc"
