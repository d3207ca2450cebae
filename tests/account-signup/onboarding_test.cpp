/*
 * Follows new accounts from the sign-up to their first screen, as student, instructor or
 * institution, against a test server with a real database. A person arrives by signing up and
 * typing the mailed code; the form for the role then saves, marks onboarding as completed and
 * moves on. The shared Navigator shows where someone ended up, and SQL shows what was saved. Many
 * tests drop a request or lose its answer halfway and try again, because a second attempt must
 * neither lose nor double anything.
 */
#include "account-signin/frontscreen.h"
#include "clock.h"
#include "emailverificationscreen.h"
#include "homeshell.h"
#include "institutioncontextstore.h"
#include "institutionsetupform.h"
#include "instructorregistrationwizard.h"
#include "onboardingchoicepage.h"
#include "onboardingsteps.h"
#include "postloginrouter.h"
#include "rolecontext.h"
#include "snackbars.h"
#include "testbackend.h"

#include <QSignalSpy>

using namespace std::chrono_literals;

// The one account that the SQL helpers ask about: value binds it to the placeholder of its
// statement.
static const QString newcomer = "nadia@ejemplo.test";

class OnboardingTest : public QObject {
    Q_OBJECT

private:
    std::unique_ptr<TestBackend> m_backend;

    // Also used below to run inserts and updates, because it binds the address for them too.
    QJsonValue value(const QByteArray &sql) { return m_backend->database().value(sql, {newcomer}); }
    QJsonValue profile(const QByteArray &column) { return value("select " + column + " from profiles where email = ?"); }

    /// Signs up and types the code from the mail.
    void arrive(const QString &intendedRole)
    {
        const QJsonObject data{{"first_name", "Nadia"}, {"last_name", "Soler"}, {"intended_role", intendedRole}};
        // Signing up answers false here, as nobody is signed in until the mailed code has been
        // typed.
        QVERIFY(!wait(backend().auth().signUp(newcomer, "Aprender2027", data, "captcha")));
        EmailVerificationScreenState screen;
        screen.setProperty("email", newcomer);
        // Takes the newest mail, since an account can have been sent several codes.
        screen.setProperty("code", value("select code from mails where recipient = ? order by id desc limit 1").toString());
        screen.verify();
        // Waits for any other screen, which works because init puts the verification screen in
        // front. Callers then check which one it was.
        QTRY_VERIFY(!frontScreen().startsWith("EmailVerification"));
    }

    // Fills each step with the least that is accepted, 50 and 100 characters, and moves on. It
    // ends on the last step with both boxes ticked, so the caller's next goOn sends everything.
    static void fillWizard(InstructorRegistrationWizardState &wizard)
    {
        wizard.setProperty("bio", QString(50, 'b'));
        wizard.setProperty("experience", QString(100, 'e'));
        wizard.goOn();
        wizard.toggleCategory(6);
        wizard.toggleCategory(1);
        wizard.goOn();
        wizard.setProperty("authorshipDeclared", true);
        wizard.setProperty("termsAccepted", true);
    }

    static void fillForm(InstitutionSetupFormState &form, const QString &name)
    {
        // Gives one value to every field before Website, which itself stays empty, and then
        // replaces the name. It relies on the enumerators starting at 0 and on Website coming
        // after the required ones.
        for (int field = 0; field < InstitutionSetupFormState::Website; ++field)
            form.write(InstitutionSetupFormState::Field(field), "x@y.test");
        form.write(InstitutionSetupFormState::Name, name);
        form.setProperty("termsAccepted", true);
    }

private Q_SLOTS:
    void init()
    {
        m_backend = std::make_unique<TestBackend>();
        shared<Navigator>().replaceAll("EmailVerificationScreen.qml");
    }
    void cleanup() { m_backend.reset(); }

    void firstScreens_data()
    {
        QTest::addColumn<bool>("completed");
        QTest::addColumn<QString>("role");
        QTest::addColumn<QString>("screen");
        QTest::newRow("institution") << false << "org_admin" << "InstitutionSetupForm.qml";
        QTest::newRow("instructor") << false << "instructor" << "InstructorOnboardingScreen.qml";
        QTest::newRow("student") << false << "student" << "HomeShellScreen.qml";
        // With no role given, the first screen after signing up is home, whereas
        // PostLoginRouterState leads to the choice page in that case.
        QTest::newRow("nothing said") << false << "" << "HomeShellScreen.qml";
        // Once onboarding is completed the role no longer matters, and the router decides.
        QTest::newRow("been here") << true << "org_admin" << "PostLoginRouter.qml";
    }
    void firstScreens()
    {
        QFETCH(bool, completed);
        QFETCH(QString, role);
        QTEST(screenAfterSignUp(completed, role), "screen");
    }

    void aStudentArrives()
    {
        arrive("student");
        QCOMPARE(frontScreen(), "HomeShellScreen.qml");
        // A student has no form to fill in, so arriving alone must mark the onboarding as
        // completed.
        QCOMPARE(profile("onboarding_completed").toVariant().toBool(), true);
    }

    // The three rows are the ways in which an administrator gets to know someone's password: two
    // make a new account, one resets that of an existing person.
    void aPasswordThatTwoKnowIsReplaced_data()
    {
        const QJsonObject institution{{"organizationId", "b0000000-0000-4000-8000-000000000001"}};
        QJsonObject person = institution;
        person.insert("email", newcomer);
        person.insert("firstName", "Nadia");
        person.insert("lastName", "Soler");
        person.insert("phone", "+5493624123456");
        // Takes the object by value, so adding a key leaves person and institution as they were
        // for the other rows.
        const auto with = [](QJsonObject body, const QString &key, const QString &value) {
            body.insert(key, value);
            return body;
        };
        QTest::addColumn<QString>("function");
        QTest::addColumn<QJsonObject>("body");
        QTest::newRow("student") << "create-student-account" << person;
        QTest::newRow("instructor") << "create-instructor-account" << with(person, "role", "instructor");
        QTest::newRow("reset") << "regenerate-user-password"
                               << with(institution, "userId", "a0000000-0000-4000-8000-000000000006");
    }
    void aPasswordThatTwoKnowIsReplaced()
    {
        QFETCH(QString, function);
        QFETCH(QJsonObject, body);
        signIn("administracion@demo.test");
        const QString password = wait(backend().invoke(function, body))["password"].toString();
        // Only the reset row has a userId. For the others nothing is found, the value is no
        // string, and the test takes the path of a new account.
        const QJsonValue known = m_backend->database().value("select email from profiles where id = ?", {body["userId"]});
        if (known.isString()) {
            wait(backend().auth().signInWithPassword(known.toString(), password, "captcha"));
        } else {
            // A new account has to confirm its address first, and confirming signs the person in
            // without the password.
            EmailVerificationScreenState screen;
            screen.setProperty("email", newcomer);
            screen.setProperty("code", value("select code from mails where recipient = ? order by id desc limit 1").toString());
            screen.verify();
            QTRY_COMPARE(frontScreen(), "PostLoginRouter.qml");
        }
        // Whichever way the person came in, the password still counts as temporary until
        // updatePassword has replaced it.
        QVERIFY(wait(decideHomeRoute()).temporaryPassword);
        wait(backend().auth().updatePassword("Solo-mia-2027"));
        // Compares the whole decision: onboarding is completed and all else has its default, so no
        // temporary password is left.
        QCOMPARE(wait(decideHomeRoute()), HomeRouteDecision{.onboardingCompleted = true});
    }

    void anUnreadableProfileIsAskedAgain()
    {
        // Ten dropped calls outlast the program's own attempts at reading the profile. It must
        // then go to the router, which can ask again, and leave the onboarding unmarked.
        m_backend->disturb({{"call", "rest/profiles"}, {"drop", true}, {"times", 10}});
        arrive("org_admin");
        QCOMPARE(frontScreen(), "PostLoginRouter.qml");
        QVERIFY(profile("onboarding_completed").isNull());
    }

    void codes()
    {
        StoppedClock clock;
        wait(backend().auth().signUp(newcomer, "Aprender2027", {}, "captcha"));
        EmailVerificationScreenState screen;
        screen.setProperty("email", newcomer);
        // Seven digits are refused on the spot, as the comparison below does not wait for an
        // answer.
        screen.setProperty("code", "1234567");
        screen.verify();
        QCOMPARE(screen.action().failure(), "El código no es válido o expiró.");

        const QString expired = value("select code from mails where recipient = ?").toString();
        // Moves the server 25 hours ahead (90000 s), which makes the mailed code too old.
        m_backend->disturb({{"clock_offset_s", 90000}});
        screen.setProperty("code", expired);
        screen.verify();
        // A new attempt clears the old error at once. Without this check the wait below could pass
        // on the message of the first attempt, which has the same words.
        QVERIFY(screen.action().failure().isEmpty());
        QTRY_COMPARE(screen.action().failure(), "El código no es válido o expiró.");

        // The status is 200 but the body says ok: false, and that has to count as a failure.
        m_backend->disturb({{"call", "functions/resend-activation-code"},
            {"fail", QJsonObject{{"status", 200}, {"body", QJsonObject{{"ok", false}}}}}});
        screen.resend();
        QTRY_COMPARE(screen.action().failure(), "No se pudo enviar el código. Probá de nuevo en unos minutos.");
        screen.resend();
        QTRY_COMPARE(int(screen.secondsToWait()), 60);
        // One mail came from signing up and one from the second resend; the failed one sent
        // nothing and started no waiting time.
        QCOMPARE(value("select count(*) from mails where recipient = ?").toInt(), 2);
        // During the 60 seconds a further request is ignored, so the form does not even become
        // busy.
        screen.resend();
        QVERIFY(!screen.action().busy);
    }

    void aCodeWorksThoughItsAnswerIsLost()
    {
        wait(backend().auth().signUp(newcomer, "Aprender2027", {}, "captcha"));
        EmailVerificationScreenState screen;
        screen.setProperty("email", newcomer);
        screen.setProperty("code", value("select code from mails where recipient = ?").toString());
        // The server accepts the code, but the program does not hear of it and reports a lost
        // connection.
        m_backend->disturb({{"call", "auth/verify"}, {"lose", true}, {"times", 1}});
        screen.verify();
        QTRY_VERIFY(screen.action().failure().startsWith("No hay conexión"));
        screen.verify();
        // The code is used up by now. Calling it merely invalid would leave the person stuck, so
        // the text points to the password instead.
        QTRY_VERIFY(screen.action().failure().contains("entrá con tu contraseña"));
    }

    void wizardRules_data()
    {
        QTest::addColumn<int>("bio");
        QTest::addColumn<int>("experience");
        QTest::addColumn<bool>("complete");
        QTest::newRow("shortest") << 50 << 100 << true;
        QTest::newRow("longest") << 500 << 1500 << true;
        QTest::newRow("short bio") << 49 << 100 << false;
        QTest::newRow("short experience") << 50 << 99 << false;
        QTest::newRow("long experience") << 50 << 1501 << false;
    }
    void wizardRules()
    {
        QFETCH(int, bio);
        QFETCH(int, experience);
        InstructorRegistrationWizardState wizard;
        // Space around the text does not count: 49 letters make 52 characters here and are still
        // too short, while 500 letters make 503 and still fit.
        wizard.setProperty("bio", "  " + QString(bio, 'b') + '\n');
        wizard.setProperty("experience", QString(experience, 'e'));
        QTEST(wizard.isStepComplete(), "complete");
    }

    void subareas()
    {
        InstructorRegistrationWizardState wizard;
        QVERIFY(wizard.addSubarea(" React "));
        // The first entry was stored without its spaces, so this one is a duplicate. Blank text is
        // refused as well.
        QVERIFY(!wizard.addSubarea("React"));
        QVERIFY(!wizard.addSubarea("  "));
        // React is the first entry, so counting from 1 to mostSubareas - 1 fills the list exactly
        // and the next one must be refused.
        for (int i = 1; i < wizard.mostSubareas; ++i)
            QVERIFY(wizard.addSubarea(QString::number(i)));
        QVERIFY(!wizard.addSubarea("one too many"));
    }

    void anInstructorArrives()
    {
        arrive("instructor");
        QCOMPARE(frontScreen(), "InstructorOnboardingScreen.qml");
        InstructorRegistrationWizardState wizard;
        QSignalSpy registered(&wizard, &InstructorRegistrationWizardState::registered);
        wizard.setProperty("onboarding", true);
        fillWizard(wizard);

        // The consent cannot be recorded on the first try, so the wizard must neither report
        // success nor mark the onboarding as completed.
        m_backend->disturb({{"call", "rpc/legal_record_consent"}, {"drop", true}});
        wizard.goOn();
        wizard.goOn(); // a double click
        QTRY_VERIFY(!wizard.action().busy);
        QCOMPARE(registered.count(), 0);
        QVERIFY(profile("onboarding_completed").isNull());

        // The text changes between the two attempts, so the second must save the new one and not
        // rely on what the first may have stored.
        wizard.setProperty("bio", QString(60, 'n'));
        wizard.goOn();
        QTRY_COMPARE(registered.count(), 1);
        const QByteArray own = " where user_id = (select id from profiles where email = ?)";
        QCOMPARE(value("select bio from instructor_profiles" + own), QString(60, 'n'));
        QCOMPARE(value("select expertise_categories from instructor_profiles" + own), R"(["Derecho","Tecnología"])");
        // Each of the two documents is listed once, although the wizard was sent twice.
        QCOMPARE(
            value("select group_concat(document_type) from legal_acceptances" + own), "instructor_authorship,instructor_terms");
        QCOMPARE(profile("default_role"), "instructor");
        QCOMPARE(profile("onboarding_completed").toVariant().toBool(), true);
    }

    void tellsTrulyHowTheInvitationWasAnswered()
    {
        arrive("instructor");
        // Puts a pending invitation from the institution in place, as if it had been sent before
        // the registration.
        value(
            "insert into organization_membership_requests (organization_id, user_id, role, initiated_by, status) "
            "select 'b0000000-0000-4000-8000-000000000001', id, 'instructor', 'institution', 'pending' from profiles where email = ?");
        const QByteArray request = " from organization_membership_requests order by rowid desc limit 1";
        InstructorRegistrationWizardState wizard;
        wizard.setProperty("requestId", value("select id" + request).toString());
        QSignalSpy registered(&wizard, &InstructorRegistrationWizardState::registered);
        fillWizard(wizard);
        // The service accepts the invitation, but its answer is lost. The wizard must find out
        // that it went through and show no warning.
        m_backend->disturb({{"call", "rpc/accept_invitation_after_registration"}, {"lose", true}});
        wizard.goOn();
        QTRY_COMPARE(registered.count(), 1);
        QCOMPARE(value("select status" + request), "approved");
        QVERIFY(!snackBars().showing());

        // Withdraws the invitation behind the wizard's back. Registering again still succeeds, but
        // the message now has to say that the request was gone.
        value(
            "update organization_membership_requests set status = 'cancelled' where user_id = (select id from profiles where email = ?)");
        wizard.goOn();
        QTRY_COMPARE(registered.count(), 2);
        QCOMPARE(snackBars().current().text, "La solicitud ya había sido retirada.");
    }

    void anInstitutionArrives()
    {
        arrive("org_admin");
        QCOMPARE(frontScreen(), "InstitutionSetupForm.qml");
        auto form = std::make_unique<InstitutionSetupFormState>();
        // Minus one stands for no signal, or for one sent while the form was still busy.
        int incomplete = -1;
        connect(form.get(), &InstitutionSetupFormState::incomplete, this, [&](InstitutionSetupFormState::Field field) {
            incomplete = form->action().busy ? -1 : field; // a busy form's fields don't take the keyboard
        });
        form->setProperty("onboarding", true);
        form->submit();
        QCOMPARE(incomplete, int(InstitutionSetupFormState::Name));
        fillForm(*form, "Escuela Sur");
        // All fields are filled now, so the missing consent alone holds the form back, and nothing
        // may have been created yet.
        form->setProperty("termsAccepted", false);
        form->submit();
        QTRY_VERIFY(form->action().failure().contains("Términos de uso"));
        QVERIFY(!form->isCreated());
        form->setProperty("termsAccepted", true);

        // The institution gets made, but the profile cannot be reached afterwards. The form stays
        // in front with an error and knows that the creation itself is done.
        m_backend->disturb({{"call", "rest/profiles"}, {"drop", true}});
        form->submit();
        QTRY_VERIFY(!form->action().failure().isEmpty());
        QVERIFY(form->isCreated());
        QCOMPARE(frontScreen(), "InstitutionSetupForm.qml");

        // The program is closed and started again: the same form comes, and finds the institution.
        form = std::make_unique<InstitutionSetupFormState>();
        form->setProperty("onboarding", true);
        // The name in small letters must match the Escuela Sur of the first run; otherwise a
        // second institution would come into being.
        fillForm(*form, "escuela sur");
        form->submit();
        QTRY_COMPARE(frontScreen(), "InstitutionCreatedScreen.qml");
        const QByteArray count =
            "select count(*) from organization_members where role = 'org_admin' and user_id = (select id from profiles where email = ?)";
        // A single membership as administrator shows that the institution was found again, and the
        // current name below keeps its first spelling.
        QCOMPARE(value(count).toInt(), 1);
        QCOMPARE(shared<InstitutionContextStore>().current().name, "Escuela Sur");
        QCOMPARE(profile("onboarding_completed").toVariant().toBool(), true);
    }

    void aFurtherInstitutionBecomesTheSelectedOne()
    {
        signIn("administracion@demo.test");
        wait(shared<InstitutionContextStore>().start(backend().currentUserId()));
        const QString before = shared<InstitutionContextStore>().current().name;
        InstitutionSetupFormState form;
        fillForm(form, before);
        form.submit();
        // Somebody who already administers an institution of that name is told so, instead of
        // being taken to it as in the repeated onboarding above.
        QTRY_COMPARE(form.action().failure(), "Ya administrás una institución con ese nombre.");
        // It is made without an answer, and its name is corrected before anybody knows.
        form.write(InstitutionSetupFormState::Name, "Escuela Nrte");
        // The order of these three decides which call is hit. The harmless zero delay uses up the
        // first look at the memberships, so the drop falls on the next one, with which the form
        // would find out whether the lost creation worked.
        m_backend->disturb({{"call", "rpc/create_self_service_org"}, {"times", 1}, {"lose", true}});
        m_backend->disturb({{"call", "rest/organization_members"}, {"delay_ms", 0}}); // the look before is answered
        m_backend->disturb({{"call", "rest/organization_members"}, {"drop", true}});
        form.submit();
        QTRY_VERIFY(!form.action().busy && !form.action().failure().isEmpty());
        form.write(InstitutionSetupFormState::Name, "Escuela Norte");
        form.submit();
        QTRY_COMPARE(frontScreen(), "InstitutionCreatedScreen.qml");
        // The retry must end with the corrected name selected, not with Escuela Nrte and not with
        // the institution selected before.
        QCOMPARE(shared<InstitutionContextStore>().current().name, "Escuela Norte");
    }

    void choices_data()
    {
        QTest::addColumn<QString>("choice");
        QTest::addColumn<QString>("screen");
        QTest::addColumn<bool>("answered");
        QTest::newRow("student") << "student" << "HomeShellScreen.qml" << true;
        // For an instructor the question stays open at this point, because the wizard completes
        // the onboarding after it has saved.
        QTest::newRow("instructor") << "instructor" << "InstructorOnboardingScreen.qml" << false;
        QTest::newRow("institution") << "org_admin" << "InstitutionSetupForm.qml" << true;
    }
    void choices()
    {
        QFETCH(QString, choice);
        // Adds the account directly, without a sign-up or an intended role, so the page's choice
        // alone decides.
        m_backend->addAccount("5f0c1a52-0000-4000-8000-000000000002", newcomer);
        signIn(newcomer);
        OnboardingChoicePageState page;
        page.goOn(choice);
        QTRY_VERIFY(frontScreen() != "EmailVerificationScreen.qml");
        QTEST(frontScreen(), "screen");
        // Read without waiting, so the page must have saved the answer before it leads on.
        QTEST(profile("onboarding_completed").toVariant().toBool(), "answered");
    }
};

QTEST_GUILESS_MAIN(OnboardingTest)

#include "onboarding_test.moc"
