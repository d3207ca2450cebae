/*
 * Drives the sign-in screen and its password dialog without a window: the screen checks the
 * address and asks for the password, the dialog asks for the captcha and sends both. Success shows
 * in the front screen of the shared Navigator, refusal in the dialog's error text. The clock is
 * stopped and moved by hand, because the limit on attempts depends on it. That limit outlives the
 * server of a single test, so init moves an hour on before making the next one.
 */
#include "clock.h"
#include "frontscreen.h"
#include "passwordsignindialog.h"
#include "preferences.h"
#include "signinscreen.h"
#include "testbackend.h"

#include <QSignalSpy>

using namespace std::chrono_literals;

class SignInTest : public QObject {
    Q_OBJECT

private:
    StoppedClock m_clock;
    std::unique_ptr<TestBackend> m_backend;

    /// Types a password and lets the captcha pass.
    static void submit(PasswordSignInDialogState &dialog, const QString &password)
    {
        // The order matters: submit opens the captcha for the password set before, and signIn
        // hands over its token and sends the request.
        dialog.setProperty("password", password);
        dialog.submit();
        dialog.signIn("captcha");
    }
    // The captcha stays shown while the request runs, so its going away marks the moment when the
    // error can be read.
    static QString errorAfter(PasswordSignInDialogState &dialog, const QString &password)
    {
        submit(dialog, password);
        [&] { QTRY_VERIFY(!dialog.captchaShown()); }();
        return dialog.reading().failure();
    }

private Q_SLOTS:
    void init()
    {
        m_clock.advance(1h); // past every limit
        m_backend = std::make_unique<TestBackend>();
        shared<Navigator>().replaceAll("SignInScreen.qml");
    }
    void cleanup() { m_backend.reset(); }

    void addresses_data()
    {
        QTest::addColumn<QString>("typed");
        QTest::addColumn<QString>("accepted");
        // An empty second column means that the address is refused.
        QTest::newRow("plain") << "ana@ejemplo.test" << "ana@ejemplo.test";
        QTest::newRow("spaces around it") << "  ana@ejemplo.test " << "ana@ejemplo.test";
        QTest::newRow("empty") << " " << "";
        QTest::newRow("no dot behind the @") << "ana@ejemplo" << "";
        QTest::newRow("space inside") << "ana maria@ejemplo.test" << "";
        QTest::newRow("two @") << "ana@@ejemplo.test" << "";
        QTest::newRow("line break") << "ana@ejemplo.test\nx" << "";
    }
    void addresses()
    {
        QFETCH(QString, typed);
        QFETCH(QString, accepted);
        SignInScreenState screen;
        QSignalSpy asked(&screen, &SignInScreenState::passwordNeeded);
        screen.setProperty("email", typed);
        screen.continueWithEmail();
        // If the signal was not sent, both value calls fall back to defaults and give an empty
        // string, which is what the refused rows expect.
        QCOMPARE(asked.value(0).value(0).toString(), accepted);
        QCOMPARE(screen.action().failure().isEmpty(), !accepted.isEmpty());
        // The spaces are cut only from what is passed on; the text in the field stays as typed.
        QCOMPARE(screen.email(), typed);
    }

    void refusals_data()
    {
        QTest::addColumn<int>("kind");
        QTest::addColumn<QString>("code");
        QTest::addColumn<QString>("message");
        QTest::addColumn<QString>("text");
        const int auth = int(BackendError::Kind::Auth);
        QTest::newRow("wrong password") << auth << "invalid_credentials" << "No" << "Email o contraseña incorrectos.";
        // Without a code the message has to be recognized instead, and gives the same text as the
        // row above.
        QTest::newRow("wrong password, older service")
            << auth << "" << "Invalid login credentials" << "Email o contraseña incorrectos.";
        QTest::newRow("captcha") << auth << "captcha_failed" << "request disallowed"
                                 << "No se pudo completar la verificación de seguridad. Intentá de nuevo.";
        QTest::newRow("suspended") << auth << "user_banned" << "User is banned"
                                   << "Tu cuenta está suspendida: no podés entrar hasta que Tavello la reactive.";
        // An unknown code lets the service's own message through unchanged.
        QTest::newRow("anything else") << auth << "signups_off" << "Try by mail" << "Try by mail";
        QTest::newRow("no connection") << int(BackendError::Kind::Connection) << "" << "Connection refused"
                                       << "No hay conexión con el servidor. Revisá tu internet y probá de nuevo.";
    }
    void refusals()
    {
        QFETCH(int, kind);
        QFETCH(QString, code);
        QFETCH(QString, message);
        QTEST(passwordSignInErrorText(BackendError(BackendError::Kind(kind), code, message, 400)), "text");
    }

    void asksAgainForApple()
    {
        // The first look at the settings fails with status 500. Apple must still be offered in the
        // end, so the screen has to ask a second time.
        m_backend->disturb(
            {{"call", "auth/settings"}, {"fail", QJsonObject{{"status", 500}, {"body", QJsonObject{{"msg", "No"}}}}}});
        SignInScreenState screen;
        QTRY_COMPARE(int(screen.apple()), int(SignInScreenState::Offered));
    }

    void aPasswordLeadsIntoTheProgram()
    {
        SignInScreenState screen;
        PasswordSignInDialogState dialog;
        dialog.start("estudiante@demo.test");
        dialog.setProperty("remember", false);
        QCOMPARE(errorAfter(dialog, "otra"), "Email o contraseña incorrectos.");
        QCOMPARE(frontScreen(), "SignInScreen.qml");
        submit(dialog, "Aprender2027");
        QTRY_COMPARE(frontScreen(), "PostLoginRouter.qml");
        // Reads with true as the fallback, so false can only come from a stored choice.
        QVERIFY(!preferences().get("remember_session", true));
    }

    void attemptsAreLimited()
    {
        PasswordSignInDialogState dialog;
        dialog.start("estudiante@demo.test");
        // Five wrong passwords get the ordinary answer. The sixth try is refused even though its
        // password is right, so the limit comes before the check.
        for (int i = 0; i < 5; ++i)
            QCOMPARE(errorAfter(dialog, "otra"), "Email o contraseña incorrectos.");
        const QString refusal = "Demasiados intentos. Esperá unos minutos antes de reintentar.";
        QCOMPARE(errorAfter(dialog, "Aprender2027"), refusal);
        // Setting the calendar a day ahead must not lift the limit; only time that has really
        // passed does.
        m_clock.setTime(QDateTime::currentDateTime().addDays(1));
        QCOMPARE(errorAfter(dialog, "Aprender2027"), refusal);
        // One millisecond past five minutes, the password is looked at again and the ordinary
        // answer returns.
        m_clock.advance(5min + 1ms);
        QCOMPARE(errorAfter(dialog, "otra"), "Email o contraseña incorrectos.");
    }

    void anUnconfirmedAddressIsForgottenWithItsDialog()
    {
        m_backend->database().run("update auth_users set email_confirmed_at = null where email = 'estudiante@demo.test'");
        PasswordSignInDialogState dialog;
        QSignalSpy unconfirmed(&dialog, &PasswordSignInDialogState::confirmationNeeded);
        dialog.start("estudiante@demo.test");
        submit(dialog, "Aprender2027");
        // The first attempt is still running when the dialog closes and opens for someone else.
        // Its answer must not ask that other person to confirm an address.
        dialog.stop();
        dialog.start("instructor@demo.test");
        QCOMPARE(errorAfter(dialog, "otra"), "Email o contraseña incorrectos.");
        QCOMPARE(unconfirmed.count(), 0);

        dialog.start("estudiante@demo.test");
        submit(dialog, "Aprender2027");
        // The same attempt in a dialog left open does send the signal, which shows that the zero
        // above is due to stop.
        QTRY_COMPARE(unconfirmed.count(), 1);
    }

    void aClosedDialogStillSignsIn()
    {
        SignInScreenState screen;
        PasswordSignInDialogState dialog;
        dialog.start("estudiante@demo.test");
        submit(dialog, "Aprender2027");
        // Closing the dialog does not call the request off: the person still gets in.
        dialog.stop();
        QTRY_COMPARE(frontScreen(), "PostLoginRouter.qml");
    }

    void aCancelledCaptchaCountsForNothing()
    {
        PasswordSignInDialogState dialog;
        dialog.start("estudiante@demo.test");
        dialog.submit();
        dialog.cancelCaptcha();
        // A token that arrives after the cancelling must neither start a request nor bring the
        // captcha back.
        dialog.signIn("late");
        QVERIFY(!dialog.captchaShown() && !dialog.reading().busy);
    }

    void recoveryLeadsOnByItself()
    {
        SignInScreenState screen;
        screen.recoverPassword("estudiante@demo.test");
        QCOMPARE(frontScreen(), "PasswordRecoveryWizard.qml");
        signIn("estudiante@demo.test");
        // Recovery signs the person in on the way, before its last step. The screen must not lead
        // into the program then, or the wizard would vanish.
        QCOMPARE(frontScreen(), "PasswordRecoveryWizard.qml");
        // The wizard hands back the address with pop, and the sign-in screen takes it into its
        // field.
        shared<Navigator>().pop("otra@demo.test");
        QTRY_COMPARE(screen.email(), "otra@demo.test");
    }
};

QTEST_GUILESS_MAIN(SignInTest)

#include "signin_test.moc"
