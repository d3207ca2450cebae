add_feature(commerce/plan
    SOURCES
        offeredplan.cpp offeredplan.h
        plandecisions.cpp plandecisions.h
        planpaymentwait.cpp planpaymentwait.h
        platformplanscreen.cpp platformplanscreen.h
    QML
        PlanCard.qml
        PlanDetailDialog.qml
        PlanPaymentDialog.qml
        PlatformPlanScreen.qml
)
