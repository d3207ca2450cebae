add_feature(account/signup
    SOURCES
        emailverificationscreen.cpp emailverificationscreen.h
        instructorregistrationwizard.cpp instructorregistrationwizard.h
        onboardingchoicepage.cpp onboardingchoicepage.h
        onboardingsteps.cpp onboardingsteps.h
        institutionsetupform.cpp institutionsetupform.h
        signupscreen.cpp signupscreen.h
    QML
        AccountBar.qml
        AccountPage.qml
        ChoiceCard.qml
        ConsentLine.qml
        CountedTextArea.qml
        EmailVerificationScreen.qml
        InstructorAboutStep.qml
        InstructorExpertiseStep.qml
        InstructorOnboardingScreen.qml
        InstructorRegistrationPage.qml
        InstructorRegistrationWizard.qml
        InstructorSummaryStep.qml
        InstructorWelcomePage.qml
        InvitationNotice.qml
        LabelledDivider.qml
        OnboardingChoicePage.qml
        InstitutionCreatedScreen.qml
        InstitutionSetupForm.qml
        PageTitle.qml
        ResultPage.qml
        RoleChoice.qml
        RoleChoicePage.qml
        SignInLink.qml
        SignUpScreen.qml
)
