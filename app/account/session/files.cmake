add_feature(account/session
    SOURCES
        authenticatorcode.cpp authenticatorcode.h
        authfactors.cpp authfactors.h
        installdescription.cpp installdescription.h
        loginsession.cpp loginsession.h
        qrcode.cpp qrcode.h
        twostepverificationsection.cpp twostepverificationsection.h
    QML
        AuthenticatorCodeField.qml
        ErrorLine.qml
        SessionEndedOverlay.qml
        SignOutButton.qml
        StepCard.qml
        StepUpDialog.qml
        TotpEnrolmentDialog.qml
        TwoStepSignInScreen.qml
        TwoStepVerificationSection.qml
)
