add_feature(operator/person
    SOURCES
        userdetail.cpp userdetail.h
        userdetailstate.cpp userdetailstate.h
    QML
        UserDetailDialog.qml
        UserFacts.qml
        UserSummary.qml
)
