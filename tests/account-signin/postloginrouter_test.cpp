/*
 * Checks which screen follows a sign-in, given the profile, the account's metadata and the second
 * factor in the database. Each test prepares the server's rows first, then signs in and creates
 * the router, which decides on its own when constructed. Failed reads and a password that stays
 * temporary are brought about by disturbing single calls. One test loads the real QML, because
 * there the router has to replace a form that it already shows.
 */
#include "navigator.h"
#include "postloginrouter.h"
#include "temporarypasswordchangescreen.h"
#include "testbackend.h"

#include <QQmlComponent>
#include <QQmlEngine>

class PostLoginRouterTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void startScreens_data()
    {
        QTest::addColumn<QString>("profile");
        QTest::addColumn<QString>("metadata");
        QTest::addColumn<QString>("screen");
        // Password_change_required is true in this profile, yet the first row goes home: the
        // change is asked for only if an administrator made the account as well.
        const QString done = "onboarding_completed = true, password_change_required = true";
        QTest::newRow("at home") << done << "{}" << "HomeShellScreen.qml";
        QTest::newRow("institution") << "onboarding_completed = false, intended_role = 'org_admin'" << "{}"
                                     << "InstitutionSetupForm.qml";
        // Null counts as not completed, just like false.
        QTest::newRow("instructor") << "onboarding_completed = null, intended_role = 'instructor'" << "{}"
                                    << "InstructorOnboardingScreen.qml";
        QTest::newRow("student") << "onboarding_completed = false, intended_role = 'student'" << "{}"
                                 << "OnboardingChoicePage.qml";
        QTest::newRow("nothing said") << "onboarding_completed = false, intended_role = null" << "{}"
                                      << "OnboardingChoicePage.qml";
        QTest::newRow("temporary password") << done << R"({"created_by_admin":true})" << "TemporaryPasswordChangeScreen.qml";
        // Only the JSON value true counts; the string "true" does not mark the account as made by
        // an administrator.
        QTest::newRow("not quite true") << done << R"({"created_by_admin":"true"})" << "HomeShellScreen.qml";
    }
    void startScreens()
    {
        QFETCH(QString, profile);
        QFETCH(QString, metadata);
        TestBackend service;
        // The rows are changed before signing in, so that whatever the sign-in reads is already
        // the new state.
        service.database().run("update profiles set " + profile.toUtf8() + " where email = 'estudiante@demo.test'");
        service.database().run("update auth_users set app_metadata = ? where email = 'estudiante@demo.test'", {metadata});
        signIn("estudiante@demo.test");
        PostLoginRouterState router;
        QTRY_VERIFY(!router.screen().isEmpty());
        QTEST(router.screen().fileName(), "screen");
    }

    void aProfileThatCannotBeReadIsNoNewOne()
    {
        TestBackend service;
        signIn("estudiante@demo.test");
        service.disturb({{"call", "rest/profiles"}, {"drop", true}});
        PostLoginRouterState router;
        // A dropped request must show a failure and no screen. Taken for an empty profile, it
        // would send a long-standing member through onboarding again.
        QTRY_VERIFY(!router.failure().isEmpty());
        QVERIFY(router.screen().isEmpty());

        router.decide();
        QTRY_COMPARE(router.screen().fileName(), "HomeShellScreen.qml");
        QVERIFY(router.failure().isEmpty());
    }

    void aPasswordThatStaysTemporaryIsAskedForAnew()
    {
        TestBackend service;
        service.database().run(
            R"(update auth_users set app_metadata = '{"created_by_admin":true}' where email = 'estudiante@demo.test')");
        // Says true for two calls, so the password still counts as temporary after it was saved
        // and the router has to ask once more.
        service.disturb(
            {{"call", "rpc/my_password_change_required"}, {"times", 2}, {"fail", QJsonObject{{"status", 200}, {"body", true}}}});
        signIn("estudiante@demo.test");
        QQmlEngine engine;
        engine.addImportPath("qrc:/qt/qml");
        QQmlComponent component(&engine, screenUrl("PostLoginRouter.qml"));
        const std::unique_ptr<QObject> router(component.create());
        QVERIFY2(router, qPrintable(component.errorString()));
        // Searches anew at each call, because the router replaces the form during the test.
        const auto form = [&router] { return router->findChild<TemporaryPasswordChangeScreenState *>(); };
        QTRY_VERIFY(form());

        // The guarded pointer turns null when the form is destroyed. The wait below therefore
        // passes only once the old form is gone and a new one stands in its place.
        const QPointer<TemporaryPasswordChangeScreenState> first = form();
        first->setProperty("password", "Nueva-2027");
        first->setProperty("repeated", "Nueva-2027");
        first->savePassword();
        QTRY_VERIFY(!first && form());
        // A form that was merely kept would still be busy with the first saving and take no input.
        QVERIFY(!form()->action().busy);
    }

    void aSecondFactorComesFirst()
    {
        TestBackend service;
        service.database().run(
            "insert into auth_factors (user_id, friendly_name, secret, status)"
            " select id, 'App', 'GEZDGNBVGY3TQOJQ', 'verified' from auth_users where email = 'estudiante@demo.test'");
        signIn("estudiante@demo.test");
        PostLoginRouterState router;
        // Compared without waiting: the router must know this from the session alone, before it
        // has asked for the profile.
        QCOMPARE(router.screen().fileName(), "TwoStepSignInScreen.qml");
    }
};

QTEST_MAIN(PostLoginRouterTest)

#include "postloginrouter_test.moc"
