add_feature(player/launch
    SOURCES
        courseplayer.cpp courseplayer.h
        playercourse.cpp playercourse.h
        playeroutline.cpp playeroutline.h
        playerpage.cpp playerpage.h
    QML
        CoursePlayerHost.qml
)
