add_feature(support/messages
    SOURCES
        messagethreads.cpp messagethreads.h
    QML
        MessageThreadsScreen.qml
        NewThreadDialog.qml
)
