/*
 * Ends a login on the server while the person is typing, and checks that the overlay which then
 * appears keeps the typed text and is not dismissed by keys struck without looking.
 */
#include "loginsession.h"
#include "testbackend.h"
#include "tests/components/windowtest.h"

/// What covers every screen once the person's session has ended.
class SessionEndedTest : public WindowTest {
    Q_OBJECT

private Q_SLOTS:
    void whoeverGoesOnTypingLosesNothing()
    {
        QTest::failOnWarning(QRegularExpression("Binding loop"));
        TestBackend service;
        signIn("estudiante@demo.test");
        LoginSession &login = shared<LoginSession>();
        wait(login.ensure());
        make("Item { TextField { focus: true; Component.onCompleted: forceActiveFocus() } SessionEndedOverlay {} }");
        m_window->requestActivate();
        QVERIFY(QTest::qWaitForWindowActive(m_window.data()));
        QTest::keyClick(m_window.data(), 'a');

        service.database().run("update login_sessions set closed_at = now()");
        wait(login.check());
        QVERIFY(login.revoked());
        QTest::qWait(300);
        // Space would lengthen the text if it reached the field, and either key could press a
        // button of the overlay.
        for (const Qt::Key key : {Qt::Key_Space, Qt::Key_Return})
            QTest::keyClick(m_window.data(), key);
        QTest::qWait(100);
        QVERIFY(login.revoked());
        QCOMPARE(login.unsent(), "a");

        // These members outlive the function, so the window and then its engine are dropped while
        // service still exists.
        m_window.reset();
        m_engine.reset();
    }
};

QTEST_MAIN(SessionEndedTest)
#include "sessionended_test.moc"
