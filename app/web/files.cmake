add_feature(web
    SOURCES
        playerwindowchannel.cpp playerwindowchannel.h
        webpages.cpp webpages.h
    QML
        PlayerWindow.qml
        WebPage.qml
)
