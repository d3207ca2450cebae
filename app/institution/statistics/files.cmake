add_feature(institution/statistics
    SOURCES
        statistics.cpp statistics.h
        statisticsdata.cpp statisticsdata.h
    QML
        StatisticsScreen.qml
)
