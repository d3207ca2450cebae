/*
 * Tests how the client registers, checks and ends its login session, against a test backend whose
 * database the slots read and change directly. Most of the work starts with startAs, which signs
 * in and waits for a session id. To make an answer arrive late, a slot holds a call with disturb,
 * starts it, waits in waitUntilDisturbed, changes the situation and lets the call go with
 * calmDown; that order must be kept.
 */
#include "anaandbeto.h"
#include "installdescription.h"
#include "loginsession.h"
#include "navigator.h"
#include "userstore.h"

// Shows what a sign-out does to a user's data: text reveals whether clear() ran, and unsaved is
// what unsavedNames() reports. clear() leaves unsaved as it is.
class Notes : public UserStore {
    Q_OBJECT

public:
    QString text;
    QStringList unsaved;

    QStringList unsavedNames() const override { return unsaved; }

protected:
    void clear() override { text.clear(); }
};

class LoginSessionTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // Qt Test calls this before each slot and each data row, so closed sessions and pending faults
    // do not carry over to the next one.
    void init() { m_server = std::make_unique<BackendOfAnaAndBeto>(); }

    void cleanup() { m_server.reset(); }

    void describesSystems_data()
    {
        QTest::addColumn<QString>("reported");
        QTest::addColumn<QString>("text");
        QTest::newRow("11 under its old name") << " Windows 10 Pro (Build 22621) " << "Windows 11 Pro (Build 22621)";
        // The build decides, not the name: 22000 is the first that counts as 11, and 21999 remains
        // 10. Without a build the text is left alone.
        QTest::newRow("the first 11") << "Windows 10 (Build 22000)" << "Windows 11 (Build 22000)";
        QTest::newRow("the last 10") << "Windows 10 (Build 21999)" << "Windows 10 (Build 21999)";
        QTest::newRow("without a build") << "Windows 10 Pro" << "Windows 10 Pro";
    }

    void describesSystems()
    {
        QFETCH(QString, reported);
        QTEST(describeOsVersion(reported), "text");
    }

    void describesScreens()
    {
        QCOMPARE(describeScreens({}), "");
        // Sizes are rounded to whole pixels, 1919.6 to 1920 and 1080.4 to 1080. Of several screens
        // only the first is spelt out and the others are counted.
        QCOMPARE(describeScreens({QSizeF(1919.6, 1080.4)}), "1920x1080");
        QCOMPARE(describeScreens({QSizeF(2560, 1440), QSizeF(1920, 1080), QSizeF(800, 600)}), "2560x1440 +2");
    }

    void beginsWithASessionThatIsThere()
    {
        signIn("ana@example.com");
        QTRY_VERIFY(!login().id().isEmpty());
        QTRY_VERIFY(!value("select install_id from login_sessions where closed_at is null").isNull());
        QCOMPARE(value("select id from login_sessions where user_id = ?", {ana}), login().id());
    }

    void noticesThatItWasEnded()
    {
        startAs("ana@example.com");
        wait(login().check());
        // Shows that an open session is not reported as ended, so the later result must come from
        // the update.
        QVERIFY(!revoked());
        m_server->database().run("update login_sessions set closed_at = now()");
        wait(login().check());
        QVERIFY(revoked());

        login().signOut();
        QTRY_COMPARE(frontScreen(), "SignInScreen.qml");
        QVERIFY(!revoked());
        QVERIFY(!backend().auth().session());
    }

    void tellsASuspensionFromAnotherDevice()
    {
        startAs("ana@example.com");
        m_server->database().run("update login_sessions set closed_at = now()");
        // The service may take the sign-in's token until it expires: the heartbeat tells first.
        m_server->disturb({{"call", "rpc/session_heartbeat"}, {"hold", true}});
        // Kept, not waited for: the heartbeat is held until calmDown(), so waiting here could not
        // finish.
        const Task<> check = login().check();
        m_server->waitUntilDisturbed();
        m_server->database().run("insert into suspended_accounts (user_id) values (?)", {ana});
        m_server->calmDown();
        QTRY_VERIFY(check.isReady());
        QVERIFY(revoked());
        QVERIFY(login().suspended());

        // Unsent text outlives the end of the session, but not the sign-in of a different user.
        login().keepUnsent("forum", "De Ana");
        QCOMPARE(login().unsent(), "De Ana");
        startAs("beto@example.com");
        QCOMPARE(login().unsent(), "");
    }

    void noticesThatTheSignInWasEnded()
    {
        startAs("ana@example.com");
        // Ends the sign-in itself, not the row in login_sessions. The refused refresh has to mark
        // the session as revoked without a heartbeat.
        m_server->database().run("delete from auth_sessions");
        QCOMPARE(failureOf(backend().auth().refreshSession()).kind, BackendError::Kind::Auth);
        QVERIFY(revoked());
    }

    void triesAgainAfterAFailure()
    {
        const QJsonObject fault{{"call", "rpc/session_register"}, {"fail", QJsonObject{{"status", 500}}}};
        m_server->disturb(fault);
        signIn("ana@example.com");
        wait(login().ensure());
        QCOMPARE(login().id(), "");
        // The first attempt has left the id empty; a second ensure() must register anew and not
        // repeat the failed result.
        wait(login().ensure()); // at once, for a video
        QVERIFY(!login().id().isEmpty());

        m_server->disturb(fault);
        signIn("ana@example.com");
        QCOMPARE(login().id(), "");
        // Nothing calls ensure() this time, so the id can only come from a retry that the session
        // starts itself.
        QTRY_VERIFY(!login().id().isEmpty());
    }

    void dropsLateAnswers()
    {
        // The registration answers after the sign-out.
        m_server->disturb({{"call", "rpc/session_register"}, {"hold", true}});
        // Creates the session object before the sign-in, so that it is there to react to it.
        login();
        signIn("ana@example.com");
        m_server->waitUntilDisturbed();
        login().signOut();
        QTRY_VERIFY(!backend().auth().session());
        m_server->calmDown();
        QCOMPARE(login().id(), "");

        // A heartbeat of the session before says that it has ended.
        startAs("ana@example.com");
        m_server->disturb({{"call", "rpc/session_heartbeat"}, {"hold", true}});
        const Task<> late = login().check();
        m_server->waitUntilDisturbed();
        // Replaces the session while the old heartbeat is under way; its answer must not revoke
        // the new one.
        startAs("ana@example.com");
        m_server->calmDown();
        QTRY_VERIFY(late.isReady());
        QVERIFY(!revoked());
    }

    void signsOutWithoutAnAnswer_data()
    {
        QTest::addColumn<QJsonObject>("fault");
        QTest::newRow("no connection") << QJsonObject{{"call", "*"}, {"times", 9}, {"drop", true}};
        // The delay of 60 seconds far exceeds the 5 seconds that QTRY macros wait by default, so
        // the sign-out has to finish without the answer.
        QTest::newRow("no end") << QJsonObject{{"call", "*"}, {"times", 9}, {"delay_ms", 60'000}};
    }

    void signsOutWithoutAnAnswer()
    {
        startAs("ana@example.com");
        QFETCH(QJsonObject, fault);
        m_server->disturb(fault);
        login().signOut();
        QTRY_COMPARE(frontScreen(), "SignInScreen.qml");
        QVERIFY(!backend().auth().session());
        QCOMPARE(login().id(), "");
    }

    void leavesNothingToTheNextUser()
    {
        startAs("ana@example.com");
        // Remembered now, because the id is needed to find the closed row after the sign-out.
        const QString first = login().id();
        shared<Notes>().text = "De Ana";
        login().signOut();
        QTRY_VERIFY(!backend().auth().session());
        QCOMPARE(shared<Notes>().text, "");
        QVERIFY(!value("select closed_at from login_sessions where id = ?", {first}).isNull());

        startAs("beto@example.com");
        QCOMPARE(value("select user_id from login_sessions where id = ?", {login().id()}), beto);
    }

    void asksBeforeItLeavesWhatIsNotSaved()
    {
        startAs("ana@example.com");
        shared<Notes>().unsaved = {"Un curso"};
        QSignalSpy asked(&login(), &LoginSession::unsavedFound);
        login().signOut();
        QTRY_COMPARE(asked.size(), 1);
        QVERIFY(backend().auth().session());
        // The question alone must change nothing: the check shows that the session is still open
        // on the server too.
        wait(login().check());
        QVERIFY(!revoked());

        // Passing true skips the question. The work is still unsaved, yet the signal count stays
        // at 1.
        login().signOut(true);
        QTRY_VERIFY(!backend().auth().session());
        QCOMPARE(asked.size(), 1);
    }

private:
    static LoginSession &login() { return shared<LoginSession>(); }
    static bool revoked() { return login().revoked(); }

    // Creates the session object first, signs in, then waits for the registration. A failing
    // QVERIFY leaves only this helper, so the calling slot goes on.
    static void startAs(const QString &email)
    {
        login();
        signIn(email);
        wait(login().ensure());
        QVERIFY(!login().id().isEmpty());
    }

    // The last route is the one in front. With no routes the index is invalid and the name empty,
    // so a QTRY comparison simply keeps polling.
    static QString frontScreen()
    {
        const QAbstractItemModel *routes = shared<Navigator>().routes();
        const QModelIndex front = routes->index(routes->rowCount() - 1, 0);
        return front.isValid() ? front.data(Qt::UserRole).value<Route>().screen.fileName() : QString();
    }

    QJsonValue value(const QByteArray &sql, const QList<QJsonValue> &values = {})
    {
        return m_server->database().value(sql, values);
    }

    std::unique_ptr<BackendOfAnaAndBeto> m_server;
};

QTEST_GUILESS_MAIN(LoginSessionTest)
#include "loginsession_test.moc"
