import QtQuick
import Tavello.Instructor

Column {
    id: form

    required property StepEditor step

    width: parent?.width ?? 0
    spacing: 20

    StepFiles {
        builder: form.step.builder
        stepId: form.step.itemId
        folders: true
        settings: form.step.settings
        editable: form.step.editable
        onEdited: changes => form.step.set(changes)
        title: qsTr("Archivos")
    }
    StepText {
        step: form.step
        label: qsTr("Descripción")
        placeholderText: qsTr("Qué contienen los archivos y para qué sirven…")
    }
}
