add_feature(ui/fields
    SOURCES
        calendarpage.cpp calendarpage.h
        typedvalue.cpp typedvalue.h
    QML
        Calendar.qml
        DateField.qml
        NumberField.qml
        PeriodField.qml
        PickerField.qml
        TimeField.qml
)
