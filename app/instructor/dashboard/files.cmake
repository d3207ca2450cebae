add_feature(instructor/dashboard
    SOURCES
        instructordashboard.cpp instructordashboard.h
    QML
        InstructorDashboardScreen.qml
)
