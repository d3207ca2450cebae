import QtQuick
import Tavello

/// A date of birth in three lists. What isn't chosen yet is 0.
FocusScope {
    id: date

    property int day: 0
    property int month: 0
    property int year: 0
    readonly property int thisYear: new Date().getFullYear()

    signal edited(day: int, month: int, year: int)

    width: parent?.width ?? 0
    implicitHeight: lists.height

    Row {
        id: lists
        spacing: 8

        ComboBox {
            width: (date.width - 16) * 0.27
            focus: true
            placeholderText: qsTr("Día")
            model: Array.from({length: 31}, (_, i) => i + 1)
            currentIndex: date.day - 1
            onActivated: index => date.edited(index + 1, date.month, date.year)
        }
        ComboBox {
            width: (date.width - 16) * 0.42
            placeholderText: qsTr("Mes")
            model: [qsTr("Enero"), qsTr("Febrero"), qsTr("Marzo"), qsTr("Abril"), qsTr("Mayo"), qsTr("Junio"), qsTr("Julio"),
                qsTr("Agosto"), qsTr("Septiembre"), qsTr("Octubre"), qsTr("Noviembre"), qsTr("Diciembre")]
            currentIndex: date.month - 1
            onActivated: index => date.edited(date.day, index + 1, date.year)
        }
        ComboBox {
            width: (date.width - 16) * 0.31
            placeholderText: qsTr("Año")
            model: Array.from({length: 101}, (_, i) => date.thisYear - i)
            currentIndex: date.year === 0 ? -1 : date.thisYear - date.year
            onActivated: index => date.edited(date.day, date.month, date.thisYear - index)
        }
    }
}
