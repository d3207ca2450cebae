import QtQuick
import Tavello

/// The title of a page, what it is for, and its actions at the right. It has the keyboard until a control takes it, so
/// that a screen reader says which page has opened and the keys scroll it.
Item {
    id: header

    property string title
    property string subtitle
    default property alias actions: row.data

    implicitWidth: parent?.width ?? 0
    implicitHeight: Math.max(texts.height, row.height)
    focus: true
    Accessible.role: Accessible.Heading
    Accessible.name: title
    Accessible.focusable: true

    Column {
        id: texts
        anchors.verticalCenter: parent.verticalCenter
        width: parent.width - (row.width > 0 ? row.width + 24 : 0)
        spacing: 4

        Label {
            width: parent.width
            text: header.title
            size: 24
            weight: Font.Bold
            font.letterSpacing: -0.4
            wrapMode: Text.Wrap
            Accessible.ignored: true
        }
        Label {
            width: parent.width
            visible: text !== ""
            text: header.subtitle
            size: 14
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
    }
    Row {
        id: row
        anchors.right: parent.right
        anchors.verticalCenter: parent.verticalCenter
        spacing: 8
    }
}
