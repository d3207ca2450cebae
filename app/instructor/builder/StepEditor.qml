import QtQuick
import Tavello
import Tavello.Instructor

/// What there is to say of a step: its name, and what belongs to its type. Everything typed here goes to the step that it was
/// opened for, also when another one is open by then.
Column {
    id: editor

    required property CourseBuilderScreenState builder
    required property string itemId
    required property var item

    readonly property bool editable: builder.document.editable
    readonly property var settings: item.config ?? {}
    readonly property string type: item.type ?? ""
    readonly property var look: StepTypes.look(type)
    readonly property var forms: ({
        video: "VideoStepEditor.qml",
        article: "ArticleStepEditor.qml",
        assignment: "AssignmentStepEditor.qml",
        quiz: "QuizStepEditor.qml",
        download: "DownloadStepEditor.qml",
        live_class: "LiveClassStepEditor.qml",
        live: "MeetingStepEditor.qml"
    })

    signal removeRequested

    /// Null removes a key.
    function set(changes: var) {
        builder.setSettings(itemId, changes);
    }

    width: parent?.width ?? 0
    topPadding: 16
    bottomPadding: 32
    spacing: 20

    Connections {
        target: editor.builder
        function onOutlineChanged() {
            if (editor.builder.selected === editor.itemId)
                editor.item = editor.builder.item;
        }
    }
    Item {
        width: parent.width
        height: Math.max(kind.height, removal.height)

        Badge {
            id: kind
            anchors.verticalCenter: parent.verticalCenter
            text: editor.look.text
            iconName: editor.look.icon
            tone: editor.look.color
        }
        IconButton {
            id: removal
            anchors.right: parent.right
            visible: editor.editable && !editor.builder.structureFixed
            icon.name: "trash-2"
            text: qsTr("Eliminar paso")
            onClicked: editor.removeRequested()
        }
    }
    StepField {
        width: parent.width
        editable: editor.editable
        label: qsTr("Nombre del paso")
        value: editor.item.title ?? ""
        placeholderText: qsTr("Cómo lo ven los alumnos en la lista")
        onTextEdited: {
            // What students see as its title follows, until it is given one of its own.
            const key = {assignment: "assignment_title", live_class: "title"}[editor.type];
            const follows = key && (editor.settings[key] ?? "") === (editor.item.title ?? "");
            editor.builder.setFields(editor.itemId, {title: text});
            if (follows)
                editor.set({[key]: text});
        }
        Component.onCompleted: {
            if (text === "" && editable)
                forceActiveFocus();
        }
    }
    Loader {
        width: parent.width
        active: editor.type in editor.forms
        Component.onCompleted: {
            if (active)
                setSource(Navigator.urlOf(editor.forms[editor.type]), {step: editor});
        }
    }
    Notice {
        visible: !(editor.type in editor.forms)
        text: qsTr("Este tipo de paso ya no se edita. Podés moverlo o eliminarlo.")
    }
    StepSwitch {
        title: qsTr("Prerequisito")
        description: editor.type === "assignment" ? qsTr("Si el curso se hace en orden, los alumnos tienen que entregarlo para seguir.")
                                                  : qsTr("Los alumnos tienen que completarlo para terminar el curso.")
        editable: editor.editable
        checked: editor.item.prerequisite ?? editor.settings.is_required ?? true
        onToggled: on => editor.builder.setFields(editor.itemId, {prerequisite: on})
    }
}
