import QtQuick
import Tavello
import Tavello.Instructor

/// When a live class takes place, and what it is about.
Column {
    id: form

    required property StepEditor step

    readonly property var settings: step.settings
    readonly property string start: settings.scheduled_at ?? ""

    width: parent?.width ?? 0
    spacing: 20

    StepField {
        width: parent.width
        editable: form.step.editable
        label: qsTr("Título de la clase")
        text: form.settings.title ?? ""
        onTextEdited: form.step.set({title: text})
    }
    Flow {
        width: parent.width
        spacing: 16

        DateField {
            id: day
            enabled: form.step.editable
            label: qsTr("Día")
            date: StepTimes.dayOf(form.start)
            onEdited: day => form.step.set({scheduled_at: StepTimes.atDay(form.start, day)})
        }
        TimeField {
            enabled: form.step.editable && form.start !== ""
            label: qsTr("Hora")
            time: StepTimes.timeOf(form.start)
            onEdited: time => form.step.set({scheduled_at: StepTimes.atTime(form.start, time)})
        }
        StepField {
            width: 160
            editable: form.step.editable
            label: qsTr("Duración en minutos")
            text: form.settings.duration_minutes ?? 120
            inputMethodHints: Qt.ImhDigitsOnly
            ownError: /^\d+$/.test(text) && Number(text) >= 15 && Number(text) <= 480 ? "" : qsTr("Entre 15 y 480 minutos.")
            onTextEdited: {
                if (ownError === "")
                    form.step.set({duration_minutes: Number(text)});
            }
        }
    }
    SwitchRow {
        title: qsTr("Se puede grabar")
        possible: form.step.editable
        checked: form.settings.recording_allowed === true
        onToggled: on => form.step.set({recording_allowed: on})
    }
    StepText {
        step: form.step
        label: qsTr("Descripción")
        placeholderText: qsTr("Qué van a ver / resolver en la clase…")
    }
}
