pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// A time of the day: `TimeField { label: qsTr("Hora"); time: state.time; onEdited: time => state.time = time }`.
PickerField {
    id: field

    property alias time: typed.time
    property alias optional: typed.optional
    /// Where the list opens while there is no time.
    property string suggestion: "09:00"

    signal edited(time: date)

    implicitWidth: Math.max(120, Theme.textSize(112))
    placeholderText: "HH:MM"
    pickerIcon: "clock"
    pickerText: qsTr("Elegir una hora")
    ownError: typed.problem === TypedValue.None ? "" : typed.problem === TypedValue.Missing ? qsTr("Elegí una hora.") : qsTr("No es una hora como 18:30.")
    value: TypedTime {
        id: typed
        onEdited: field.edited(time)
    }
    picker: DropDown {
        id: popup
        width: field.width
        implicitHeight: 260
        focus: true
        onClosed: destroy()

        contentItem: ListView {
            id: times
            focus: true
            model: Array.from({length: 48}, (_, half) => String(Math.floor(half / 2)).padStart(2, "0") + (half % 2 ? ":30" : ":00"))
            highlightMoveDuration: 0
            Component.onCompleted: {
                currentIndex = Math.max(0, model.filter(time => time <= (Qt.formatTime(typed.time, "HH:mm") || field.suggestion)).length - 1);
                positionViewAtIndex(currentIndex, ListView.Center);
            }
            delegate: ItemDelegate {
                required property string modelData

                width: times.width
                text: modelData
                highlighted: modelData === typed.text
                onClicked: {
                    typed.choose(modelData);
                    popup.close();
                }
            }
        }
    }
}
