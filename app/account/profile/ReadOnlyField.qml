import QtQuick
import Tavello

/// A value that is changed elsewhere.
Column {
    id: field

    property string label
    property string value

    spacing: 6

    Label {
        width: parent.width
        text: field.label
        size: 12
        weight: Font.Medium
        color: Theme.mutedTextColor
        elide: Text.ElideRight
    }
    Rectangle {
        width: parent.width
        height: Math.max(Theme.controlHeight, shown.height + 18)
        radius: Theme.radius
        color: Theme.accentFillColor
        border.width: 1
        border.color: Theme.borderColor

        Label {
            id: shown
            x: 12
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width - 24
            text: field.value.trim() || qsTr("Sin completar")
            font.italic: field.value.trim() === ""
            color: font.italic ? Theme.mutedTextColor : Theme.textColor
            wrapMode: Text.Wrap
        }
    }
}
