/*
 * Drives SignUpScreenState, the object behind the sign-up form, against a test backend, and reads
 * the outcome from the form, the front screen's file name and the database. A test fills the form,
 * submits it and emits captchaFinished itself, in place of a real captcha. Answers from the
 * backend arrive later through the event loop, so checks that depend on them wait with the QTRY
 * macros. The backend is new for each data row, while one stopped clock serves the whole class and
 * only moves forward.
 */
#include "account-signin/frontscreen.h"
#include "appstart.h"
#include "clock.h"
#include "fakeoutside.h"
#include "signupscreen.h"
#include "testbackend.h"

#include <QSignalSpy>
#include <QUrlQuery>

using namespace std::chrono_literals;

/// A form that lacks nothing.
static void fill(SignUpScreenState &form, const QString &email = "nadia@ejemplo.test")
{
    // The spaces around the first name and before the email are deliberate: later checks expect
    // "Nadia Soler Paz" and find the profile by the bare address. Day 9, month 3 and year 1991
    // must be stored as 1991-03-09.
    const QVariantMap texts{{"firstName", " Nadia "}, {"lastName", "Soler Paz"}, {"email", ' ' + email},
        {"password", "Aprender2027"}, {"repeated", "Aprender2027"}, {"birthDay", 9}, {"birthMonth", 3}, {"birthYear", 1991},
        {"termsAccepted", true}, {"privacyRead", true}};
    // The map is sorted by key, so birthDay is set first, not firstName. Keys must match the
    // property names exactly, because setProperty turns an unknown name into a new dynamic
    // property.
    for (auto text = texts.begin(); text != texts.end(); ++text)
        form.setProperty(qPrintable(text.key()), text.value());
}

class SignUpTest : public QObject {
    Q_OBJECT

private:
    // The starting date decides the age rule: someone born on 9 March 2010 is 17 here, and stays
    // so over the hours that init() adds.
    StoppedClock m_clock{QDateTime(QDate(2027, 3, 9), QTime(10, 0))};
    std::unique_ptr<TestBackend> m_backend;

    // The column is pasted into the statement because SQL cannot bind a column name; the email is
    // bound.
    QJsonValue profile(const QByteArray &column, const QString &email)
    {
        return m_backend->database().value("select " + column + " from profiles where email = ?", {email});
    }

private Q_SLOTS:
    void init()
    {
        // Qt Test calls init() before each data row too, so the clock gains an hour per row, not
        // per test function.
        m_clock.advance(1h); // past every limit
        m_backend = std::make_unique<TestBackend>();
        // Without this, a screen left by the row before could satisfy a wait for the same screen
        // too early.
        shared<Navigator>().replaceAll("SignUpScreen.qml");
    }
    // Runs after the test function's own forms are gone. Without it, init() would build the next
    // backend while the old one still lived.
    void cleanup() { m_backend.reset(); }

    // Each row lists what differs from the complete form and the message expected; an empty
    // message means that the form is accepted.
    void formRules_data()
    {
        QTest::addColumn<QVariantMap>("changes");
        QTest::addColumn<QString>("error");
        const QString legal = "Para crear la cuenta tenés que aceptar los Términos de uso y leer la Política de privacidad.";
        QTest::newRow("complete") << QVariantMap{} << "";
        QTest::newRow("blank name") << QVariantMap{{"lastName", "  "}} << "Completá todos los campos";
        // Both fields change together, so only the length of nine characters is at issue and not a
        // mismatch as well.
        QTest::newRow("short password, also repeated")
            << QVariantMap{{"password", "Corta2027"}, {"repeated", "Corta2027"}} << "La contraseña no cumple con los requisitos.";
        QTest::newRow("other password") << QVariantMap{{"repeated", "Aprender2028"}} << "Las contraseñas no coinciden";
        QTest::newRow("too young") << QVariantMap{{"birthYear", 2010}} << "Tenés que ser mayor de 18 años.";
        // Both consents share one message but have a row each, so neither can drop out of the
        // check unnoticed.
        QTest::newRow("terms not accepted") << QVariantMap{{"termsAccepted", false}} << legal;
        QTest::newRow("policy not read") << QVariantMap{{"privacyRead", false}} << legal;
    }
    void formRules()
    {
        QFETCH(QVariantMap, changes);
        QFETCH(QString, error);
        SignUpScreenState form;
        // A spy counts only what is emitted after it is made, so it has to exist before submit().
        QSignalSpy asked(&form, &SignUpScreenState::captchaNeeded);
        fill(form);
        for (auto change = changes.begin(); change != changes.end(); ++change)
            form.setProperty(qPrintable(change.key()), change.value());
        form.submit();
        form.submit(); // a double click
        QCOMPARE(form.action().failure(), error);
        // After two submits a good form must have asked for the captcha once, and a bad one not at
        // all.
        QCOMPARE(asked.count(), error.isEmpty() ? 1 : 0);
        // The day was 9, so this is a real change, and it must clear the message.
        form.setProperty("birthDay", 10);
        QCOMPARE(form.errorText(), ""); // it was about the form before
    }

    // One form goes through three attempts: captcha called off, connection dropped, success. It is
    // filled only once, so the last attempt proves that the input survived the first two.
    void aFailedRequestLosesNothing()
    {
        SignUpScreenState form;
        fill(form);
        form.setProperty("intendedRole", "instructor");
        form.submit();
        Q_EMIT form.captchaFinished({}); // called off, which is no error
        QTRY_VERIFY(!form.action().busy);
        QCOMPARE(form.errorText(), "");
        // Nothing lifts this disturbance before the last attempt succeeds, so the test relies on
        // it hitting a single call.
        m_backend->disturb({{"call", "auth/signup"}, {"drop", true}});
        form.submit();
        Q_EMIT form.captchaFinished("captcha");
        QTRY_COMPARE(form.errorText(), "No hay conexión con el servidor. Revisá tu internet y probá de nuevo.");
        QCOMPARE(form.lastName(), "Soler Paz");
        QCOMPARE(frontScreen(), "SignUpScreen.qml");

        form.submit();
        Q_EMIT form.captchaFinished("captcha");
        QTRY_COMPARE(frontScreen(), "EmailVerificationScreen.qml");
        QCOMPARE(profile("full_name", "nadia@ejemplo.test"), "Nadia Soler Paz");
        QCOMPARE(profile("birth_date", "nadia@ejemplo.test"), "1991-03-09");
        QCOMPARE(profile("intended_role", "nadia@ejemplo.test"), "instructor");
    }

    // The form itself has nothing to object to here. The refusal comes after the captcha and
    // belongs to the email field, and the form must be free again for a correction.
    void aTakenAddressIsRefused()
    {
        SignUpScreenState form;
        fill(form, "estudiante@demo.test");
        form.submit();
        Q_EMIT form.captchaFinished("captcha");
        QTRY_COMPARE(form.action().problemOf("email"), "Ya hay una cuenta con este email: iniciá sesión.");
        QVERIFY(!form.action().busy);
    }

    void followsAnInvitationToTheForm()
    {
        // Starts elsewhere than init() does, or the last check would hold even if the invitation
        // link did nothing.
        shared<Navigator>().replaceAll("SignInScreen.qml");
        openLink("tavello://open/i/course/c0000000-0000-4000-8000-000000000001");
        QCOMPARE(frontScreen(), "SignInScreen.qml");
        openLink("tavello://invite?token=abc");
        QCOMPARE(frontScreen(), "SignUpScreen.qml");
    }

    void invitations_data()
    {
        QTest::addColumn<QString>("contact");
        QTest::addColumn<QString>("typedName");
        QTest::addColumn<int>("status");
        QTest::addColumn<QStringList>("fields");
        // This text is pasted into the update's list of assignments, so it must be valid SQL
        // there. An invitation without an expiry date counts as open.
        const QString waiting = "invite_expires_at = null";
        QTest::newRow("fills the form") << waiting << "" << int(SignUpScreenState::Invited)
                                        << QStringList{"Ana", "María Ruiz", "ana@ejemplo.test"};
        // A typed first name keeps the invitation's whole name out, so the last name stays empty
        // rather than mixing two people; the email is still filled in.
        QTest::newRow("keeps a typed name") << waiting << "Anita" << int(SignUpScreenState::Invited)
                                            << QStringList{"Anita", "", "ana@ejemplo.test"};
        QTest::newRow("expired") << "invite_expires_at = '2000-01-01'" << "" << int(SignUpScreenState::InvalidInvitation)
                                 << QStringList{"", "", ""};
    }
    void invitations()
    {
        QFETCH(QString, contact);
        QFETCH(QString, typedName);
        // The contact "Ana  María" "Ruiz" is expected in the form as "Ana" and "María Ruiz", with
        // the double space gone.
        m_backend->database().run("update contacts set first_name = 'Ana  María', last_name = 'Ruiz', email = 'ana@ejemplo.test',"
                                  " status = 'invitado', invite_token = '5f0c1a52-0000-4000-8000-000000000001', " +
            contact.toUtf8() + " where id = (select min(id) from contacts)");
        SignUpScreenState form;
        // Typed before the search starts, so that the answer meets a field already in use. The
        // spaces around the token below must not matter.
        form.setProperty("firstName", typedName);
        form.findInvitation(" 5f0c1a52-0000-4000-8000-000000000001 ");
        QTRY_VERIFY(int(form.invitationStatus()) != SignUpScreenState::Searching);
        QTEST(int(form.invitationStatus()), "status");
        const QStringList fields{form.firstName(), form.lastName(), form.email()};
        QTEST(fields, "fields");
    }

    // A 503 says nothing about the token, so the form must keep treating the person as invited
    // instead of calling the invitation invalid.
    void aFailedQuestionIsNoInvalidInvitation()
    {
        m_backend->database().run(
            "update contacts set status = 'invitado', invite_token = '5f0c1a52-0000-4000-8000-000000000001',"
            " invite_expires_at = null where id = (select min(id) from contacts)");
        m_backend->disturb({{"call", "rpc/resolve_invite_token"}, {"fail", QJsonObject{{"status", 503}}}});
        SignUpScreenState form;
        form.findInvitation("5f0c1a52-0000-4000-8000-000000000001");
        QTRY_VERIFY(int(form.invitationStatus()) != SignUpScreenState::Searching);
        QCOMPARE(int(form.invitationStatus()), int(SignUpScreenState::Invited));
    }

    // `before` is the start of a statement that gets " where id = ?" appended, so it must end
    // where that clause fits. When empty, there is no earlier account.
    void accountsFromAProvider_data()
    {
        QTest::addColumn<QString>("before");
        QTest::addColumn<QString>("screen");
        QTest::addColumn<QString>("role");
        QTest::newRow("new") << "" << "InstructorOnboardingScreen.qml" << "instructor";
        QTest::newRow("long at home") << "update profiles set onboarding_completed = true, intended_role = 'student'"
                                      << "PostLoginRouter.qml" << "student";
        QTest::newRow("not yet decided") << "update profiles set intended_role = 'org_admin'"
                                         << "InstructorOnboardingScreen.qml" << "instructor";
        // The insert selects from profiles so that the appended condition picks the one user. The
        // role stays empty: the form's "instructor" must not be stored here.
        QTest::newRow("with a second factor")
            << "insert into auth_factors (user_id, friendly_name, secret, status) select id, 'App', 'GEZDGNBVGY3TQOJQ', 'verified' from profiles"
            << "PostLoginRouter.qml" << "";
    }
    void accountsFromAProvider()
    {
        QFETCH(QString, before);
        QNetworkAccessManager network;
        // Plays the person who agrees in the browser, by requesting the last opened address with
        // the decision added. That address must already have a query, since the addition begins
        // with "&".
        const auto allow = [&network](const FakeOutside &browser) {
            network.get(QNetworkRequest(QUrl(browser.opened.last().toString(QUrl::FullyEncoded) + "&decision=allow")));
        };
        FakeOutside browser;
        SignUpScreenState form;
        form.setProperty("intendedRole", "instructor");
        form.signUpWith("google");
        QVERIFY(browser.opened.isEmpty()); // nothing is accepted yet
        form.setProperty("termsAccepted", true);
        form.setProperty("privacyRead", true);

        QString id;
        // Makes the existing account by a real first sign-up, then puts it into the row's state.
        // Signing out at the end matters: otherwise the wait for a session below would end at once
        // on the old one.
        if (!before.isEmpty()) {
            SignUpScreenState earlier;
            earlier.setProperty("termsAccepted", true);
            earlier.setProperty("privacyRead", true);
            earlier.signUpWith("google");
            allow(browser);
            QTRY_COMPARE(frontScreen(), "HomeShellScreen.qml");
            id = backend().currentUserId();
            m_backend->database().run("update profiles set onboarding_completed = null where id = ?", {id});
            m_backend->database().run(before.toUtf8() + " where id = ?", {id});
            wait(backend().auth().signOut());
        }
        form.signUpWith("google");
        allow(browser);
        QTRY_VERIFY(backend().auth().session());
        // The front screen may still be the sign-up form or, after the earlier account, the home
        // shell. Leaving both shows that the new sign-in has led somewhere.
        QTRY_VERIFY(frontScreen() != "SignUpScreen.qml" && frontScreen() != "HomeShellScreen.qml");
        QTEST(frontScreen(), "screen");
        id = backend().currentUserId();
        QTEST(m_backend->database().value("select intended_role from profiles where id = ?", {id}).toString(), "role");
    }
};

QTEST_GUILESS_MAIN(SignUpTest)

#include "signup_test.moc"
