import QtQuick
import Tavello.Instructor

Column {
    id: form

    required property StepEditor step

    width: parent?.width ?? 0
    spacing: 20

    StepFiles {
        courseId: form.step.builder.courseId
        courseName: form.step.builder.document.course.name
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
