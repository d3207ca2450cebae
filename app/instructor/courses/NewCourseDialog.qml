import QtQuick
import Tavello
import Tavello.Instructor

/// Asks what a new course is called. It stays open until the course exists.
Dialog {
    id: dialog

    required property InstructorCoursesScreenState courses
    readonly property string courseId: courses.newId()
    /// Only for reference: no course keeps it.
    readonly property string code: name.text.toUpperCase().replace(/[^A-Z0-9]+/g, "-").replace(/^-|-$/g, "")
    property bool tried: false

    maximumWidth: 560
    title: qsTr("Nuevo curso")
    text: qsTr("Este curso nacerá como borrador personal, con vos como instructor principal. Podrás transferirlo a una institución después, desde la lista de tus cursos.")
    acceptText: qsTr("Crear curso")
    closeOnAccept: false
    busy: courses.creating.busy
    onAccepted: {
        tried = true;
        courses.create(courseId, name.text, description.text, model.contentModel);
    }

    Connections {
        target: dialog.courses
        function onCreated() {
            dialog.close();
        }
    }
    TextField {
        id: name
        width: parent.width
        label: qsTr("Nombre del curso *")
        mandatory: true
        helpText: dialog.code === "" ? "" : qsTr("Código del curso: %1").arg(dialog.code)
        onAccepted: dialog.tryAccept()
    }
    TextArea {
        id: description
        width: parent.width
        label: qsTr("Descripción")
        minimumLines: 2
    }
    ContentModelSelector {
        id: model
        onChosen: value => contentModel = value
    }
    Notice {
        visible: text !== ""
        kind: Notice.Error
        text: dialog.tried ? dialog.courses.creating.failure : ""
    }
}
