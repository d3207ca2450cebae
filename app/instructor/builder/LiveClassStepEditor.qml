import QtQuick
import Tavello
import Tavello.Instructor

/// What a live class is about, and when it takes place.
Column {
    id: form

    required property StepEditor step

    readonly property var settings: step.settings

    width: parent?.width ?? 0
    spacing: 20

    Notice {
        text: qsTr("A esta clase todavía no se entra desde Tavello: contales a tus alumnos cómo participar. Si la das en Zoom, Meet o Teams, usá una videoconferencia: su enlace queda en el curso.")
    }
    StepField {
        width: parent.width
        editable: form.step.editable
        label: qsTr("Título de la clase")
        value: form.settings.title ?? ""
        placeholderText: qsTr("Ej: Repaso de la unidad 3")
        onTextEdited: form.step.set({title: text})
    }
    StepText {
        step: form.step
        label: qsTr("Descripción / agenda (opcional)")
        placeholderText: qsTr("Qué van a ver / resolver en la clase…")
    }
    StepStart {
        editable: form.step.editable
        start: form.settings.scheduled_at ?? ""
        hour: 18
        earliest: StepTimes.daysFromNow(-1)
        suggestion: StepTimes.daysFromNow(1)
        onPicked: start => form.step.set({scheduled_at: start || null})

        StepNumber {
            editable: form.step.editable
            label: qsTr("Duración en minutos")
            value: form.settings.duration_minutes || 120
            least: 15
            most: 480
            wrongText: qsTr("Entre 15 y 480 minutos.")
            onEdited: minutes => form.step.set({duration_minutes: minutes})
        }
    }
    StepSwitch {
        title: qsTr("Permitir grabación de la clase")
        editable: form.step.editable
        checked: form.settings.recording_allowed === true
        onToggled: on => form.step.set({recording_allowed: on})
    }
}
