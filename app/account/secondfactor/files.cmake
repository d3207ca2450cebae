add_feature(account/secondfactor
    SOURCES
        qrcode.cpp qrcode.h
        twostepverificationsection.cpp twostepverificationsection.h
    QML
        TotpEnrolmentDialog.qml
        TwoStepSignInScreen.qml
        TwoStepVerificationSection.qml
)
