add_feature(shell/session
    SOURCES
        authenticatorcode.cpp authenticatorcode.h
        authfactors.cpp authfactors.h
        installdescription.cpp installdescription.h
        loginsession.cpp loginsession.h
        userstores.cpp userstores.h
    QML
        AuthenticatorCodeField.qml
        SessionEndedOverlay.qml
        SignOutButton.qml
        StepCard.qml
        StepUpDialog.qml
)
