#include "onboardingchoicepage.h"

#include "navigator.h"
#include "onboardingsteps.h"
#include "rolecontext.h"

Task<> OnboardingChoicePageState::begin(QString role)
{
    if (std::exchange(m_busy, true))
        co_return;
    Q_EMIT changed();
    co_await whileShown(tryMarkOnboardingCompleted());
    if (role == "org_admin") {
        // The question has just been noted as answered, so this form doesn't come again by itself.
        shared<Navigator>().replaceAll("OrganisationSetupForm.qml", {{"onboarding", true}, {"comesAgain", false}});
        co_return;
    }
    if (role == "instructor")
        shared<RoleContext>().beginAs(Roles::Instructor);
    beginWith("HomeShellScreen.qml");
}
