#include "onboardingchoicepage.h"

#include "navigator.h"
#include "onboardingsteps.h"

Task<> OnboardingChoicePageState::begin(QString role)
{
    // Only the registration makes an instructor. It notes by itself that the question is answered.
    if (role == "instructor")
        co_return beginWith("InstructorOnboardingScreen.qml");
    co_await whileShown(tryMarkOnboardingCompleted());
    if (role == "org_admin") {
        // The question has just been noted as answered, so this form doesn't come again by itself.
        shared<Navigator>().replaceAll("InstitutionSetupForm.qml", {{"onboarding", true}, {"comesAgain", false}});
        co_return;
    }
    beginWith("HomeShellScreen.qml");
}

#include "moc_onboardingchoicepage.cpp"
