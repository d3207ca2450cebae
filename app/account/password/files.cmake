add_feature(account/password
    SOURCES
        mailedcode.cpp mailedcode.h
        newpassword.cpp newpassword.h
        passwordrecoverywizard.cpp passwordrecoverywizard.h
        temporarypasswordchangescreen.h
    QML
        MailedCodeField.qml
        NewPasswordFields.qml
        PasswordRecoveryWizard.qml
        PasswordStepUpDialog.qml
        TemporaryPasswordChangeScreen.qml
)
