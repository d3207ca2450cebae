add_feature(review/own
    SOURCES
        owncontentscreen.cpp owncontentscreen.h
    QML
        CreateOwnCourseDialog.qml
        OwnContentScreen.qml
)
