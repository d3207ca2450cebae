import QtQuick
import Tavello.Instructor

/// What there is to say of a chapter.
Column {
    id: editor

    required property CourseBuilderScreenState builder
    required property string itemId
    required property var item

    width: parent?.width ?? 0
    topPadding: 16
    bottomPadding: 24
    spacing: 16

    StepField {
        width: parent.width
        editable: editor.builder.document.editable
        label: qsTr("Nombre del capítulo")
        text: editor.item.title ?? ""
        placeholderText: qsTr("Por ejemplo, Primeros pasos")
        onTextEdited: editor.builder.setFields(editor.itemId, {title: text})
        Component.onCompleted: {
            if (text === "" && editable)
                forceActiveFocus();
        }
    }
}
