add_feature(commerce/plan
    SOURCES
        plandecisions.cpp plandecisions.h
        platformplanscreen.cpp platformplanscreen.h
    QML
        PlanCard.qml
        PlanDetailDialog.qml
        PlanPaymentDialog.qml
        PlatformPlanScreen.qml
)
