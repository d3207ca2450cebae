import QtQuick
import Tavello
import Tavello.Instructor

/// When the meeting of a step starts. What is written into it stands beside.
Flow {
    id: fields

    property bool editable: false
    property string start
    /// Which hour a day gets that is picked first.
    property int hour: 9
    property alias earliest: day.minimum
    property alias suggestion: day.suggestion

    /// Empty when it isn't one any more.
    signal picked(start: string)

    width: parent?.width ?? 0
    spacing: 16

    DateField {
        id: day
        visible: fields.editable
        label: qsTr("Fecha")
        maximum: new Date(2100, 0, 1)
        date: StepTimes.dayOf(fields.start)
        onEdited: day => fields.picked(StepTimes.atDay(fields.start, day, fields.hour))
    }
    TimeField {
        id: clock
        visible: fields.editable
        label: qsTr("Hora")
        suggestion: String(fields.hour).padStart(2, "0") + ":00"
        time: StepTimes.timeOf(fields.start)
        onEdited: time => fields.picked(StepTimes.atTime(fields.start, time))
    }
    StepField {
        width: 120
        visible: !fields.editable
        editable: false
        label: day.label
        value: Qt.formatDate(StepTimes.dayOf(fields.start), "dd/MM/yyyy")
    }
    StepField {
        width: 120
        visible: !fields.editable
        editable: false
        label: clock.label
        value: Qt.formatTime(StepTimes.timeOf(fields.start), "HH:mm")
    }
}
