import QtQuick
import Tavello
import Tavello.Review

/// Asks what a new course of the institution is called, and who is in charge of it. It stays open until the course exists.
Dialog {
    id: dialog

    required property OwnContentScreenState own
    readonly property string courseId: own.newId()
    property bool tried: false
    readonly property var staff: [{text: qsTr("Sin asignar"), value: ""}].concat(Array.from(own.staff).map(person => ({text: person.label, value: person.id})))

    maximumWidth: 560
    title: qsTr("Crear curso propio")
    acceptText: qsTr("Crear y configurar")
    closeOnAccept: false
    busy: own.creating.busy
    onAccepted: {
        tried = true;
        own.create(courseId, name.text, description.text, staff[instructor.currentIndex].value, model.contentModel);
    }

    Connections {
        target: dialog.own
        function onCreated() {
            dialog.close();
        }
        function onRefusedByPlan() {
            dialog.close();
        }
    }
    TextField {
        id: name
        width: parent.width
        label: qsTr("Título del curso")
        mandatory: true
        refusal: dialog.tried ? dialog.own.creating.problemOf("name") : ""
        onAccepted: dialog.tryAccept()
    }
    TextArea {
        id: description
        width: parent.width
        label: qsTr("Descripción (opcional)")
        minimumLines: 2
    }
    ComboBox {
        id: instructor
        width: parent.width
        enabled: dialog.own.staffReading.loaded
        label: qsTr("Instructor asignado (opcional)")
        helpText: dialog.own.staffReading.loaded ? "" : dialog.own.staffReading.failure ? qsTr("No se pudieron cargar los instructores. Podés asignarlo después.") : qsTr("Cargando…")
        model: dialog.staff
        textRole: "text"
        currentIndex: 0
    }
    ContentModelSelector {
        id: model
        onChosen: value => contentModel = value
    }
    Notice {
        visible: text !== ""
        kind: Notice.Error
        text: dialog.tried ? dialog.own.creating.failure : ""
    }
}
