add_feature(student/home
    SOURCES
        studenthome.cpp studenthome.h
    QML
        ContinueCard.qml
        StudentHomeScreen.qml
)
