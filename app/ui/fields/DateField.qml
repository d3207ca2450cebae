pragma ComponentBehavior: Bound

import Tavello

/// A day: `DateField { label: qsTr("Acceso desde"); date: state.from; onEdited: day => state.from = day }`.
/// Its dates are QDates: a QDateTime's evening can belong to the next day.
PickerField {
    id: field

    property alias date: typed.date
    property alias minimum: typed.minimum
    property alias maximum: typed.maximum
    property alias optional: typed.optional
    /// edited() waits until the day has been typed to its end.
    property alias patient: typed.patient
    /// Where the calendar opens while there is no date.
    property date suggestion

    signal edited(day: date)

    implicitWidth: Math.max(160, Theme.textSize(150))
    placeholderText: qsTr("DD/MM/AAAA")
    pickerIcon: "calendar"
    pickerText: qsTr("Abrir el calendario")
    ownError: {
        switch (typed.problem) {
        case TypedValue.Missing:
            return qsTr("Elegí una fecha.");
        case TypedValue.Unreadable:
            return qsTr("No es una fecha como %1.").arg(typed.example);
        case TypedValue.TooEarly:
            return qsTr("Tiene que ser desde el %1.").arg(typed.example);
        case TypedValue.TooLate:
            return qsTr("Tiene que ser hasta el %1.").arg(typed.example);
        default:
            return "";
        }
    }
    value: TypedDate {
        id: typed
        onEdited: field.edited(date)
    }
    picker: Calendar {
        date: typed.date
        minimum: typed.minimum
        maximum: typed.maximum
        suggestion: field.suggestion
        removable: typed.optional
        onPicked: day => typed.choose(day)
    }
}
