/*
 * Decides which screen somebody sees right after signing in. A pending second factor comes first
 * and holds back the lookup; otherwise decide() runs decideHomeRoute(), startScreen() turns its
 * answer into a file name and show() publishes that. A password that must be changed outranks the
 * onboarding, and the onboarding outranks the home screen.
 */
#include "postloginrouter.h"

#include "applog.h"
#include "authclient.h"
#include "authfactors.h"
#include "backendclient.h"
#include "navigator.h"

bool isMadeByInstitution()
{
    // Without a session the answer is no. Only a JSON true counts: a missing entry or the text
    // "true" doesn't.
    const auto &session = backend().auth().session();
    return session && session->appMetadata["created_by_admin"] == QJsonValue(true);
}

static Task<bool> isPasswordChangeRequired()
{
    if (!isMadeByInstitution())
        co_return false;
    try {
        co_return co_await backend().call("my_password_change_required") == QJsonValue(true);
    } catch (const BackendError &error) {
        // An outage goes on to the caller, so that the lookup fails and can be run again. Other
        // backend errors are logged and count as no change being due.
        if (error.isOutage())
            throw;
        debugLog("PASSWORD", QString("my_password_change_required falló: ") + error.what());
        co_return false;
    }
}

Task<HomeRouteDecision> decideHomeRoute()
{
    // Read before the first wait, so the profile asked for is that of whoever was signed in at the
    // start.
    const QString userId = backend().currentUserId();
    if (co_await isPasswordChangeRequired()) {
        writeAppLog("onboarding: contraseña temporal");
        co_return HomeRouteDecision{.temporaryPassword = true};
    }
    writeAppLog("onboarding: consulta");
    const QJsonArray profiles =
        co_await backend().from("profiles").select("onboarding_completed,intended_role").eq("id", userId).rows();
    // With no row, the constant array yields an undefined value, which reads as false and, below,
    // as an empty role: that leads to OnboardingChoicePage.qml.
    HomeRouteDecision decision{.onboardingCompleted = profiles[0]["onboarding_completed"].toBool()};
    writeAppLog(QString("onboarding: completo=") + (decision.onboardingCompleted ? "true" : "false"));
    if (!decision.onboardingCompleted)
        decision.intendedRole = profiles[0]["intended_role"].toString();
    co_return decision;
}

QString startScreen(const HomeRouteDecision &decision)
{
    if (decision.temporaryPassword)
        return "TemporaryPasswordChangeScreen.qml";
    if (decision.onboardingCompleted)
        return "HomeShellScreen.qml";
    if (decision.intendedRole == "org_admin")
        return "InstitutionSetupForm.qml";
    return decision.intendedRole == "instructor" ? "InstructorOnboardingScreen.qml" : "OnboardingChoicePage.qml";
}

PostLoginRouterState::PostLoginRouterState()
    : m_lookUp(this, decideHomeRoute, [this](const HomeRouteDecision &decision) { show(startScreen(decision)); })
{
    // Nothing is looked up while the code is pending; decide() has to be called once it has been
    // accepted.
    if (isStepUpRequired()) {
        writeAppLog("mfa: código pendiente");
        show("TwoStepSignInScreen.qml");
    } else {
        decide();
    }
}

void PostLoginRouterState::show(const QString &screen)
{
    // Emptied first, or nobody would notice that the same screen is to begin anew.
    const QUrl before = std::exchange(m_screen, {});
    Q_EMIT changed();
    m_screen = screenUrl(screen);
    // Properties of the previous screen must not reach the next one. Deciding twice for
    // HomeShellScreen.qml sets "again" the second time only; the institution's form gets
    // "onboarding" instead, even when repeated.
    m_properties.clear();
    if (screen == "InstitutionSetupForm.qml")
        m_properties["onboarding"] = true;
    else if (m_screen == before)
        m_properties["again"] = true;
    Q_EMIT changed();
}

#include "moc_postloginrouter.cpp"
