import QtQuick
import Tavello
import Tavello.Instructor

/// What there is to say of a chapter.
Column {
    id: editor

    required property CourseBuilderScreenState builder
    required property string itemId
    required property var item

    signal removeRequested

    width: parent?.width ?? 0
    topPadding: 16
    bottomPadding: 24
    spacing: 20

    Connections {
        target: editor.builder
        function onOutlineChanged() {
            if (editor.builder.selected === editor.itemId)
                editor.item = editor.builder.item;
        }
    }
    ChapterPictureState {
        id: picture
        courseId: editor.builder.courseId
        chapterId: editor.itemId
    }
    Item {
        width: parent.width
        height: Math.max(kind.height, removal.height)

        Badge {
            id: kind
            anchors.verticalCenter: parent.verticalCenter
            text: qsTr("Capítulo")
            iconName: "layers"
        }
        IconButton {
            id: removal
            anchors.right: parent.right
            visible: editor.builder.document.editable && !editor.builder.structureFixed
            icon.name: "trash-2"
            text: qsTr("Eliminar capítulo")
            onClicked: editor.removeRequested()
        }
    }
    StepField {
        width: parent.width
        editable: editor.builder.document.editable
        label: qsTr("Nombre del capítulo")
        value: editor.item.title ?? ""
        placeholderText: qsTr("Por ejemplo, Primeros pasos")
        onTextEdited: editor.builder.setFields(editor.itemId, {title: text})
        Component.onCompleted: {
            if (text === "" && editable)
                forceActiveFocus();
        }
    }
    CoverImageSlot {
        visible: editable || address !== ""
        title: qsTr("Imagen del capítulo")
        hint: editable ? qsTr("En el Store se ve detrás de sus pasos. PNG, JPG o WEBP, hasta 3 MB.") : ""
        ratio: 1.4
        pictureHeight: 160
        address: editor.item.image_url ?? ""
        failure: picture.changing.failure
        busy: picture.changing.busy
        editable: editor.builder.document.editable
        courseId: editor.builder.courseId
        courseName: editor.builder.document.course.name
        onUploadRequested: picture.choose()
        onFileChosen: file => picture.useStoredFile(file)
        onRemoveRequested: editor.builder.takeOut(qsTr("Imagen quitada"), () => editor.builder.setFields(editor.itemId, {image_url: null}))
    }
}
