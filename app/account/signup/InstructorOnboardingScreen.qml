import Tavello
import Tavello.Account

/// The first steps of somebody who signed up to teach.
InstructorRegistrationWizard {
    onboarding: true
    onFinished: Navigator.replaceAll("HomeShellScreen.qml")
}
