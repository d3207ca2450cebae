/*
 * Checks when a session is written to the desktop's secret storage and when it is removed. The
 * test puts an object of its own on the session bus under the name and path of KWallet, so the
 * storage code talks to it over D-Bus as it would to the real service, while the tests look
 * straight into its map. Writing and removing happen some time after the call that causes them, so
 * the tests wait for the map to change.
 */
#include "anaandbeto.h"
#include "preferences.h"
#include "sessionstorage.h"

#include <QDBusConnection>

/// The secret storage of a desktop that has nothing else in it.
class Wallet : public QObject {
    Q_OBJECT
    Q_CLASSINFO("D-Bus Interface", "org.kde.KWallet")

public:
    QMap<QString, QString> secrets;

public Q_SLOTS:
    QString networkWallet() { return "wallet"; }
    int open(const QString &, qlonglong, const QString &) { return 1; }
    // KWallet's numbers for the kind of an entry: 1 is a password, 0 an unknown one.
    int entryType(int, const QString &, const QString &key, const QString &) { return secrets.contains(key) ? 1 : 0; }
    QString readPassword(int, const QString &, const QString &key, const QString &) { return secrets.value(key); }
    // A secret for a folder with another ending is dropped, yet answered with 0 for success, so
    // that the other program carries on undisturbed.
    int writePassword(int, const QString &folder, const QString &key, const QString &secret, const QString &)
    {
        if (folder.endsWith(qEnvironmentVariable("TAVELLO_DATA"))) // other tests run beside this one
            secrets[key] = secret;
        return 0;
    }
    int removeEntry(int, const QString &, const QString &key, const QString &) { return secrets.remove(key) ? 0 : -1; }
};

class SessionStorageTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // The desktop's variables are set before any test makes the shared objects. The object is
    // registered before the service name, so whoever finds the name finds the object behind it
    // too.
    void initTestCase()
    {
        qputenv("XDG_CURRENT_DESKTOP", "KDE");
        qputenv("KDE_SESSION_VERSION", "5");
        QDBusConnection bus = QDBusConnection::sessionBus();
        QVERIFY(bus.registerObject("/modules/kwalletd5", &m_wallet, QDBusConnection::ExportAllSlots));
        QVERIFY(bus.registerService("org.kde.kwalletd5"));
    }
    void init()
    {
        m_wallet.secrets.clear();
        m_server = std::make_unique<BackendOfAnaAndBeto>();
    }
    void cleanup() { m_server.reset(); }

    void aSessionOutlivesTheProgramButNoSignOut()
    {
        signIn("ana@example.com");
        QTRY_VERIFY(keeps(ana));
        // Stands for the end of the program: what was in memory is gone, and the session can only
        // come back from the wallet. Waiting for the secret first matters, as it might not be
        // written yet.
        deleteSharedObjects();
        wait(backend().auth().restoreSession());
        QCOMPARE(backend().currentUserId(), ana);

        wait(backend().auth().signOut());
        QTRY_VERIFY(m_wallet.secrets.isEmpty());
        signIn("beto@example.com");
        QTRY_VERIFY(keeps(beto));
    }

    void nothingIsKeptOfWhoDoesNotWantIt()
    {
        signIn("ana@example.com");
        QTRY_VERIFY(keeps(ana));
        shared<SessionStorage>().setRemembered(false);
        QTRY_VERIFY(m_wallet.secrets.isEmpty());
        signIn("beto@example.com");
        staysEmpty();
    }

    void aCodeForANewPasswordSignsNobodyInForLong()
    {
        wait(backend().auth().requestRecovery("ana@example.com", "captcha"));
        const QString code = m_server->database().value("select code from mails").toString();
        wait(backend().auth().verifyCode("ana@example.com", code, "recovery"));
        QCOMPARE(backend().currentUserId(), ana);
        // A renewal brings a new session, which is another occasion to store it; one begun with a
        // recovery code must stay out of the wallet even then.
        wait(backend().auth().refreshSession());
        staysEmpty();
    }

private:
    // Exactly one secret may be there, and it must name the user. The size is compared first
    // because first() must not be called on an empty map.
    bool keeps(const QString &userId) const { return m_wallet.secrets.size() == 1 && m_wallet.secrets.first().contains(userId); }
    // An empty map proves nothing while a write may still be under way, so a read of the storage
    // and the server's settling come before the look.
    void staysEmpty()
    {
        wait(shared<SessionStorage>().read());
        m_server->settle();
        QVERIFY(m_wallet.secrets.isEmpty());
    }

    Wallet m_wallet;
    std::unique_ptr<BackendOfAnaAndBeto> m_server;
};

QTEST_GUILESS_MAIN(SessionStorageTest)
#include "sessionstorage_test.moc"
