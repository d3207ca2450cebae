add_feature(operator/users
    SOURCES
        operatoruser.cpp operatoruser.h
        operatorusers.cpp operatorusers.h
    QML
        OnlineUsersScreen.qml
        OperatorUsersScreen.qml
        UserSearch.qml
        UsersTable.qml
)
