add_feature(ui/phone
    SOURCES
        phonenumber.cpp phonenumber.h
    QML
        PhoneNumberField.qml
)
