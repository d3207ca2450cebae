/*
 * Decides where a person goes after signing up and notes in the profile that the first questions
 * are answered. decideScreenAfterSignUp() reads the profile, lets screenAfterSignUp() choose, and
 * falls back on the router when it can't decide; beginWith() then opens the screen.
 */
#include "onboardingsteps.h"

#include "applog.h"
#include "authfactors.h"
#include "backendclient.h"
#include "navigator.h"
#include "once.h"
#include "postloginrouter.h"

#include <QCoreApplication>

QString screenAfterSignUp(bool onboardingCompleted, const QString &intendedRole)
{
    if (onboardingCompleted)
        return "PostLoginRouter.qml";
    const QString screen = startScreen({.intendedRole = intendedRole});
    return screen == "OnboardingChoicePage.qml" ? "HomeShellScreen.qml" : screen; // the sign-up has asked that
}

Task<QString> decideScreenAfterSignUp(QString chosenRole)
{
    if (isStepUpRequired())
        co_return "PostLoginRouter.qml";
    QJsonObject profile;
    try {
        auto query = backend().from("profiles").select("onboarding_completed,intended_role");
        profile = co_await query.eq("id", backend().currentUserId()).row();
    } catch (const std::exception &error) {
        debugLog("ONBOARDING", QString("no se pudo leer el perfil: ") + error.what());
        co_return "PostLoginRouter.qml"; // which asks again
    }
    // The chosen role steps in only when the profile holds no string; an empty string there counts
    // as the answer.
    const QString role = profile.value("intended_role").toString(chosenRole);
    const QString screen = screenAfterSignUp(profile.value("onboarding_completed").toBool(), role);
    // Only the home screen has nothing left to ask. The registration forms note it themselves when
    // they are through.
    if (screen == "HomeShellScreen.qml")
        co_await tryMarkOnboardingCompleted();
    // Who made the account knows its password: the router asks for another first.
    co_return isMadeByInstitution() ? "PostLoginRouter.qml" : screen;
}

void beginWith(const QString &screen)
{
    QVariantMap properties;
    // Makes the form look for an institution left by an earlier attempt before it creates one.
    if (screen == "InstitutionSetupForm.qml")
        properties["onboarding"] = true;
    shared<Navigator>().replaceAll(screen, properties);
}

Task<> markOnboardingCompleted()
{
    auto profile = backend().from("profiles").select("id").eq("id", backend().currentUserId());
    co_await changeRow(profile, {{"onboarding_completed", true}}, QCoreApplication::translate("Onboarding", "guardar tu perfil"));
}

Task<> tryMarkOnboardingCompleted()
{
    try {
        co_await markOnboardingCompleted();
    } catch (const std::exception &error) {
        debugLog("ONBOARDING", QString("no se pudo completar: ") + error.what());
    }
}
