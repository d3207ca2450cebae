import QtQuick
import Tavello

/// A number to write in, or what stands there when it can't be edited.
FocusScope {
    id: field

    property bool editable: true
    property alias label: input.label
    property alias value: input.value
    property alias least: input.least
    property alias most: input.most
    property alias decimals: input.decimals
    property alias optional: input.optional
    property alias placeholderText: input.placeholderText
    property alias wrongText: input.wrongText
    property alias errorText: input.errorText
    readonly property bool valid: input.valid
    readonly property bool empty: input.empty

    /// As that of NumberField.
    signal edited(value: var)

    implicitWidth: 200
    implicitHeight: editable ? input.implicitHeight : fact.height

    NumberField {
        id: input
        width: parent.width
        visible: field.editable
        focus: true
        onEdited: value => field.edited(value)
    }
    StepField {
        id: fact
        width: parent.width
        visible: !field.editable
        editable: false
        label: input.label
        value: input.text
        emptyText: input.placeholderText || "—"
    }
}
