add_feature(web
    SOURCES
        pageprofile.cpp pageprofile.h
        playerwindowchannel.cpp playerwindowchannel.h
    QML
        PlayerWindow.qml
        WebPage.qml
)
