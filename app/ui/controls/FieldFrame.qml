import QtQuick
import Tavello

/// The box of a field: its background, with the label above it and what is wrong below it.
Rectangle {
    id: frame

    required property Item control
    property string label
    property string errorText
    property string helpText
    property bool active: control.activeFocus
    property bool hovered: false

    /// The room that the control keeps free above and below the box.
    readonly property real above: label === "" ? 0 : Math.ceil(caption.implicitHeight) + 6
    readonly property real below: note.text === "" ? 0 : Math.ceil(note.implicitHeight) + 6

    radius: Theme.radius
    color: Theme.fieldFillColor
    border.width: active || errorText !== "" ? 2 : 1
    border.color: errorText !== "" ? Theme.errorTextColor : active ? Theme.accentTextColor : hovered && control.enabled ? Theme.mutedTextColor : Theme.outlineColor

    // Whoever comes to the field hears it with its name.
    onErrorTextChanged: problem.text = control.activeFocus ? errorText : ""

    Spoken {
        id: problem
        text: ""
    }
    Behavior on border.color {
        ColorAnimation { duration: Theme.quick }
    }
    Label {
        id: caption
        anchors.bottom: parent.top
        anchors.bottomMargin: 6
        width: parent.width
        visible: text !== ""
        text: frame.label
        size: 13
        weight: Font.Medium
        font.letterSpacing: 0 // not the field's own
        elide: Text.ElideRight
        Accessible.ignored: true
    }
    Rectangle {
        anchors.fill: parent
        anchors.margins: -3
        visible: frame.active
        radius: frame.radius + 3
        color: "transparent"
        border.width: 3
        border.color: Theme.withAlpha(Theme.accentTextColor, 0.3)
    }
    SvgIcon {
        id: sign
        y: note.y + (Theme.textSize(12) * 1.2 - height) / 2
        visible: frame.errorText !== ""
        size: 14
        name: "alert-circle"
        color: note.color
    }
    Label {
        id: note
        x: sign.visible ? sign.width + 6 : 0
        anchors.top: parent.bottom
        anchors.topMargin: 6
        width: parent.width - x
        visible: text !== ""
        text: frame.errorText || frame.helpText
        size: 12
        font.letterSpacing: 0
        color: frame.errorText === "" ? Theme.mutedTextColor : Theme.errorTextColor
        wrapMode: Text.Wrap
        Accessible.ignored: true
    }
}
