#include "postloginrouter.h"
#include "testbackend.h"

class PostLoginRouterTest : public QObject
{
    Q_OBJECT

private Q_SLOTS:
    void startScreens_data()
    {
        QTest::addColumn<QString>("profile");
        QTest::addColumn<QString>("metadata");
        QTest::addColumn<QString>("screen");
        const QString done = "onboarding_completed = true, password_change_required = true";
        QTest::newRow("at home") << done << "{}" << "HomeShellScreen.qml";
        QTest::newRow("institution") << "onboarding_completed = false, intended_role = 'org_admin'" << "{}" << "OrganisationSetupForm.qml";
        QTest::newRow("instructor") << "onboarding_completed = null, intended_role = 'instructor'" << "{}" << "InstructorOnboardingScreen.qml";
        QTest::newRow("student") << "onboarding_completed = false, intended_role = 'student'" << "{}" << "OnboardingChoicePage.qml";
        QTest::newRow("nothing said") << "onboarding_completed = false, intended_role = null" << "{}" << "OnboardingChoicePage.qml";
        QTest::newRow("temporary password") << done << R"({"created_by_admin":true})" << "TemporaryPasswordChangeScreen.qml";
        QTest::newRow("not quite true") << done << R"({"created_by_admin":"true"})" << "HomeShellScreen.qml";
    }
    void startScreens()
    {
        QFETCH(QString, profile);
        QFETCH(QString, metadata);
        TestBackend service;
        service.database().run("update profiles set " + profile.toUtf8() + " where email = 'estudiante@demo.test'");
        service.database().run("update auth_users set app_metadata = ? where email = 'estudiante@demo.test'", {metadata});
        signIn("estudiante@demo.test");
        PostLoginRouterState router;
        QTRY_VERIFY(!router.property("screen").toUrl().isEmpty());
        QTEST(router.property("screen").toUrl().fileName(), "screen");
    }

    void aProfileThatCannotBeReadIsNoNewOne()
    {
        TestBackend service;
        signIn("estudiante@demo.test");
        service.disturb({{"call", "rest/profiles"}, {"drop", true}});
        PostLoginRouterState router;
        QTRY_VERIFY(!router.property("failure").toString().isEmpty());
        QVERIFY(router.property("screen").toUrl().isEmpty());

        router.decide();
        QTRY_COMPARE(router.property("screen").toUrl().fileName(), "HomeShellScreen.qml");
        QVERIFY(router.property("failure").toString().isEmpty());
    }

    void aSecondFactorComesFirst()
    {
        TestBackend service;
        service.database().run("insert into auth_factors (user_id, friendly_name, secret, status)"
                               " select id, 'App', 'GEZDGNBVGY3TQOJQ', 'verified' from auth_users where email = 'estudiante@demo.test'");
        signIn("estudiante@demo.test");
        PostLoginRouterState router;
        QCOMPARE(router.property("screen").toUrl().fileName(), "TwoStepSignInScreen.qml");
    }
};

QTEST_GUILESS_MAIN(PostLoginRouterTest)

#include "postloginrouter_test.moc"
