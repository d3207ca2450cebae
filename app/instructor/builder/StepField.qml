import QtQuick
import Tavello

/// A line to write in, or what stands there when it can't be edited.
FocusScope {
    id: field

    property bool editable: true
    property alias label: input.label
    /// What stands there, as the course has it.
    property alias value: shared.value
    /// What is typed.
    readonly property alias text: input.text
    property alias placeholderText: input.placeholderText
    property alias helpText: input.helpText
    property alias ownError: input.ownError
    /// Stands there when nothing was written.
    property string emptyText: "—"

    signal textEdited

    implicitWidth: 240
    implicitHeight: editable ? input.implicitHeight : fact.height

    readonly property SharedText shared: SharedText {
        id: shared
        field: input
    }
    TextField {
        id: input
        width: parent.width
        visible: field.editable
        focus: true
        onTextEdited: field.textEdited()
    }
    Column {
        id: fact
        width: parent.width
        visible: !field.editable
        spacing: 4

        Label {
            text: input.label
            size: 13
            weight: Font.Medium
        }
        Label {
            width: parent.width
            text: input.text || field.emptyText
            wrapMode: Text.Wrap
        }
    }
}
