/*
 * Tests how a password is replaced, from the rules and error texts to the two forms that save one:
 * the recovery wizard and the screen for temporary passwords. A recovery runs through requestCode,
 * the captcha, verifyCode and savePassword; mailedCode, enterCode and save take a form through
 * these steps. The slots do the page's part by setting properties and emitting the signals that
 * answer the form. Each slot has its own server, and mailed codes are read from its database.
 */
#include "anaandbeto.h"
#include "authfactors.h"
#include "backend/secrets.h"
#include "mailedcode.h"
#include "passwordrecoverywizard.h"
#include "temporarypasswordchangescreen.h"

#include <QSignalSpy>

class NewPasswordTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init() { m_server = std::make_unique<BackendOfAnaAndBeto>(); }

    void cleanup() { m_server.reset(); }

    void knowsTheRules_data()
    {
        QTest::addColumn<QString>("password");
        QTest::addColumn<bool>("acceptable");
        // Ten characters with a letter and a digit are enough; the next row has nine and fails on
        // length alone.
        QTest::newRow("shortest") << "abcdefghi1" << true;
        QTest::newRow("too short") << "abcdefgh1" << false;
        QTest::newRow("no digit") << "abcdefghij" << false;
        QTest::newRow("no letter") << "1234567890" << false;
        // This one has its digit, so it is the letters that fail: ñ does not meet the rule for a
        // letter.
        QTest::newRow("letters of other scripts") << "ñññññññññ1" << false;
    }

    void knowsTheRules()
    {
        QFETCH(QString, password);
        QTEST(isAcceptablePassword(password), "acceptable");
    }

    void explainsRefusals_data()
    {
        QTest::addColumn<QString>("code");
        QTest::addColumn<QString>("message");
        QTest::addColumn<QString>("text");
        QTest::newRow("same") << "same_password" << "" << "La contraseña nueva tiene que ser distinta de la temporal.";
        // Recognised by the message alone, in any case of letters, since the code is empty. The
        // row above is recognised by its code alone.
        QTest::newRow("leaked") << "" << "Found in LEAKED data"
                                << "Esa contraseña es débil o apareció en filtraciones conocidas. Elegí otra.";
        QTest::newRow("too long ago") << "reauthentication_needed" << ""
                                      << "Por seguridad, cerrá sesión y volvé a entrar para elegir tu contraseña.";
        QTest::newRow("anything") << "x" << "y" << "No se pudo guardar la contraseña. Probá de nuevo.";
    }

    void explainsRefusals()
    {
        QFETCH(QString, code);
        QFETCH(QString, message);
        // The status is the same for all rows, so the text can depend only on code and message.
        QTEST(passwordChangeErrorText(BackendError(BackendError::Kind::Auth, code, message, 422)), "text");
    }

    void explainsMailedCodes_data()
    {
        QTest::addColumn<int>("status");
        QTest::addColumn<QString>("text");
        QTest::newRow("refused") << 403 << "El código no es válido o expiró.";
        QTest::newRow("too often") << 429 << "Demasiados intentos. Esperá unos minutos antes de reintentar.";
        QTest::newRow("server error") << 500 << "El servidor tiene un problema. Probá de nuevo en unos minutos.";
    }

    void explainsMailedCodes()
    {
        QFETCH(int, status);
        // Code and message are fixed here, so the status alone picks the text.
        QTEST(mailedCodeErrorText(BackendError(BackendError::Kind::Auth, "x", "y", status)), "text");
    }

    void recoversAnAccount()
    {
        PasswordRecoveryWizardState wizard;
        QSignalSpy finished(&wizard, &PasswordRecoveryWizardState::finished);
        enterCode(wizard, mailedCode(wizard));
        QCOMPARE(int(wizard.step()), int(PasswordRecoveryWizardState::PasswordStep));

        save(wizard, "Nueva-2027", "Nueva-2028");
        QCOMPARE(errorText(wizard), "Las contraseñas no coinciden");
        // The server stores the password but its answer is lost, so the form reports a missing
        // connection. Saving the same password again must then count as success, not as a refusal
        // for being unchanged.
        m_server->disturb({{"call", "auth/user"}, {"lose", true}, {"times", 1}});
        save(wizard, "Nueva-2027", "Nueva-2027");
        QTRY_VERIFY(errorText(wizard).startsWith("No hay conexión"));
        save(wizard, "Nueva-2027", "Nueva-2027"); // which is stored by now
        QTRY_COMPARE(finished.count(), 1);
        QCOMPARE(finished[0][0].toString(), "ana@example.com");
        // A finished recovery ends the session that the code opened; the user signs in with the
        // new password, which the next line proves to work.
        QVERIFY(!backend().auth().session());
        wait(backend().auth().signInWithPassword("ana@example.com", "Nueva-2027", "captcha"));
    }

    void leavesNobodySignedIn()
    {
        auto wizard = std::make_unique<PasswordRecoveryWizardState>();
        enterCode(*wizard, mailedCode(*wizard));
        QVERIFY(backend().auth().session());
        // An accepted code has signed the user in already, so a wizard abandoned at the password
        // step must end that session when it is destroyed.
        wizard.reset();
        QVERIFY(!backend().auth().session());

        // The page is closed before the code is accepted.
        wizard = std::make_unique<PasswordRecoveryWizardState>();
        wizard->setProperty("code", mailedCode(*wizard));
        // Created after the code was mailed, so that it counts only what verifyCode() sets off.
        QSignalSpy signedIn(&backend().auth(), &AuthClient::stateChanged);
        m_server->disturb({{"call", "auth/verify"}, {"hold", true}});
        wizard->verifyCode();
        m_server->waitUntilDisturbed();
        wizard.reset();
        m_server->calmDown();
        // Two changes are expected, the late sign-in and the sign-out that follows. Checking the
        // session alone would prove little, as there is none before the answer arrives either.
        QTRY_COMPARE(signedIn.count(), 2);
        QVERIFY(!backend().auth().session());
    }

    void saysThatALostCodeIsUsed()
    {
        wait(backend().auth().requestRecovery("ana@example.com", "captcha"));
        const QString code = m_server->database().value("select code from mails order by id desc").toString();
        const auto enter = [&code] { return failureOf(signInWithMailedCode("ana@example.com", code, "recovery")).message; };
        // The code is used up on the server while the client sees only a failure. The second
        // attempt must therefore point to sending a new code.
        m_server->disturb({{"call", "auth/verify"}, {"times", 1}, {"lose", true}});
        enter();
        QVERIFY2(enter().contains("Reenviar"), qPrintable(enter()));
    }

    void hidesWhoHasAnAccount_data()
    {
        QTest::addColumn<QJsonObject>("fault");
        QTest::addColumn<QString>("text");
        // An unknown address shows no error and leads to the code step, just as a known one would,
        // so the form does not reveal who has an account.
        QTest::newRow("refused") << refusal(422, "user_not_found") << "";
        QTest::newRow("captcha") << refusal(400, "captcha_failed")
                                 << "No se pudo completar la verificación de seguridad. Intentá de nuevo.";
        QTest::newRow("too often") << refusal(429, "over_email_send_rate_limit")
                                   << "No se pudo enviar el código. Probá de nuevo en unos minutos.";
        QTest::newRow("server error") << refusal(500, "unexpected_failure")
                                      << "No se pudo enviar el código. Probá de nuevo en unos minutos.";
        QTest::newRow("no connection") << QJsonObject{{"drop", true}}
                                       << "No se pudo enviar el código. Probá de nuevo en unos minutos.";
    }

    void hidesWhoHasAnAccount()
    {
        QFETCH(QJsonObject, fault);
        QFETCH(QString, text);
        // The rows describe only the fault; the call it applies to is the same for all and is
        // added here.
        fault["call"] = "auth/recover";
        m_server->disturb(fault);
        PasswordRecoveryWizardState wizard;
        wizard.setProperty("email", "nadie@example.com");
        wizard.requestCode();
        Q_EMIT wizard.captchaFinished("captcha");
        // Waits for either outcome, as success leaves no text. If the text is still empty
        // afterwards, the wizard has reached the code step.
        QTRY_VERIFY(!errorText(wizard).isEmpty() || int(wizard.step()) == PasswordRecoveryWizardState::CodeStep);
        QCOMPARE(errorText(wizard), text);
    }

    void asksForTheCodeOfTheApp()
    {
        signIn("ana@example.com");
        const TotpEnrolment app = wait(enrolTotpFactor());
        // A code is valid for a step of 30 seconds, counted by the server's clock: second 59 gives
        // step 1 and second 60 gives step 2. Being a lambda, it computes a fresh code at each use.
        const auto code = [&] { return server::totpCode(app.secret, m_server->database().clock().seconds() / 30); };
        // Confirms the enrolment. Signing out and in again then gives a session with the password
        // only, which is what makes the server ask for the app's code.
        wait(challengeAndVerifyFactor(code(), app.factorId));
        wait(backend().auth().signOut());
        signIn("ana@example.com");

        TemporaryPasswordChangeScreenState screen;
        QSignalSpy asked(&screen, &NewPasswordState::stepUpNeeded);
        QSignalSpy changed(&screen, &TemporaryPasswordChangeScreenState::passwordChanged);
        save(screen, "Nueva-2027", "Nueva-2027");
        QTRY_COMPARE(asked.count(), 1);
        // Stands for a user who gives up: the form must end with an explanation and allow another
        // try.
        Q_EMIT screen.stepUpFinished(false);
        QTRY_COMPARE(errorText(screen), "Para cambiar la contraseña necesitás el código de tu app de autenticación.");

        save(screen, "Nueva-2027", "Nueva-2027");
        QTRY_COMPARE(asked.count(), 2);
        // The factor is verified before the form hears of it, because the form carries on with the
        // pending save as soon as the signal arrives. No second call to save is needed.
        wait(challengeAndVerifyFactor(code(), app.factorId));
        Q_EMIT screen.stepUpFinished(true);
        QTRY_COMPARE(changed.count(), 1);
    }

private:
    // Builds the part of a fault that makes the server refuse, with a status and an error code.
    // The message is always the same, so a text cannot depend on it.
    static QJsonObject refusal(int status, const QString &code)
    {
        return {{"fail", QJsonObject{{"status", status}, {"body", QJsonObject{{"code", code}, {"message", "No"}}}}}};
    }

    static QString errorText(const NewPasswordState &form) { return form.action().failure(); }

    // Starts saving and returns without waiting; callers poll for the error or the signal they
    // expect.
    static void save(NewPasswordState &form, const QString &password, const QString &repeated)
    {
        form.setProperty("password", password);
        form.setProperty("repeated", repeated);
        form.savePassword();
    }

    /// Goes on to the code step and gives the code that was mailed.
    QString mailedCode(PasswordRecoveryWizardState &wizard)
    {
        // The spaces are deliberate: recoversAnAccount expects the address back without them.
        wizard.setProperty("email", " ana@example.com ");
        QSignalSpy captcha(&wizard, &PasswordRecoveryWizardState::captchaNeeded);
        wizard.requestCode();
        // A second request while the captcha is open must not ask for another, so the count stays
        // at 1.
        wizard.requestCode();
        // On failure QCOMPARE executes a plain return, which does not compile in a function that
        // returns a QString; the lambda gives it a void function to leave.
        [&] { QCOMPARE(captcha.count(), 1); }();
        Q_EMIT wizard.captchaFinished("captcha");
        [&] { QTRY_COMPARE(int(wizard.step()), int(PasswordRecoveryWizardState::CodeStep)); }();
        // Sorted by descending id, so the newest mail comes first.
        return m_server->database().value("select code from mails order by id desc").toString();
    }

    // Waits until the check is over, whether the code was accepted or not; the caller has to look
    // at the step or the session.
    static void enterCode(PasswordRecoveryWizardState &wizard, const QString &code)
    {
        wizard.setProperty("code", code);
        wizard.verifyCode();
        QTRY_VERIFY(!wizard.action().busy);
    }

    std::unique_ptr<BackendOfAnaAndBeto> m_server;
};

QTEST_GUILESS_MAIN(NewPasswordTest)
#include "newpassword_test.moc"
