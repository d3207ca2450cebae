add_feature(account/signin
    SOURCES
        browsersignin.cpp browsersignin.h
        captchacheck.cpp captchacheck.h
        passwordsignindialog.cpp passwordsignindialog.h
        signinscreen.cpp signinscreen.h
    QML
        CaptchaCheck.qml
        CaptchaPage.qml
        CaptchaDialog.qml
        PasswordSignInDialog.qml
        ProviderButton.qml
        SignInScreen.qml
        SunPath.qml
    LIBRARIES
        Qt6::HttpServer
)
