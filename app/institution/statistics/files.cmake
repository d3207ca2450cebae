add_feature(institution/statistics
    SOURCES
        statistics.cpp statistics.h
        statisticsdata.cpp statisticsdata.h
        statisticsfigures.cpp statisticsfigures.h
    QML
        StatisticsScreen.qml
)
