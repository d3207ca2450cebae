add_feature(student/statistics
    SOURCES
        studentstatistics.cpp studentstatistics.h
        studytime.cpp studytime.h
    QML
        StudentStatisticsScreen.qml
)
