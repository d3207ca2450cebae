import QtQuick
import Tavello

/// What a page of the sign-up asks for.
Column {
    id: title

    required property string text
    property string subtitle
    property real size: 26

    width: parent?.width ?? 0
    spacing: 8

    Label {
        width: parent.width
        text: title.text
        size: title.size
        weight: Font.Bold
        font.letterSpacing: -0.6
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
        Accessible.role: Accessible.Heading
    }
    Label {
        width: parent.width
        visible: text !== ""
        text: title.subtitle
        color: Theme.mutedTextColor
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
    }
}
