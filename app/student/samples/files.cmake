add_feature(student/samples
    SOURCES
        studentsamples.cpp studentsamples.h
    QML
        BlogScreen.qml
        CommunityScreen.qml
        SampleNotice.qml
)
