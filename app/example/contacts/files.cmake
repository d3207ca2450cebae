add_feature(example/contacts
    SOURCES
        contactsscreen.cpp contactsscreen.h
    QML
        ContactsScreen.qml
)
