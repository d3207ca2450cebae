add_feature(shell/plan
    SOURCES
        plandialogs.cpp plandialogs.h
    QML
        PermissionGatedAction.qml
        PlanDialogHost.qml
        PlanLimitedAction.qml
)
