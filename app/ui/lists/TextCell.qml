import QtQuick
import Tavello

/// One or two lines of text, behind what is written into it.
Item {
    id: cell

    property string text
    property string note
    property color noteColor: Theme.mutedTextColor
    property string iconName
    property bool strong: false
    property int alignment: Qt.AlignLeft
    property int elide: Text.ElideRight
    default property alias leading: start.data

    implicitHeight: Math.max(start.height, lines.height)

    Row {
        id: start
        anchors.verticalCenter: parent.verticalCenter
        rightPadding: width > 0 ? 10 : 0

        SvgIcon {
            visible: name !== ""
            size: 16
            name: cell.iconName
            color: Theme.mutedTextColor
        }
    }
    Column {
        id: lines
        x: start.width
        anchors.verticalCenter: parent.verticalCenter
        width: parent.width - x
        spacing: 1

        ToolTip {
            text: [main.truncated ? cell.text : "", below.truncated ? cell.note : ""].filter(part => part).join("\n")
        }
        Label {
            id: main
            width: parent.width
            horizontalAlignment: cell.alignment
            text: cell.text
            size: 13
            weight: cell.strong ? Font.Medium : Font.Normal
            color: cell.strong ? Theme.textColor : Theme.mutedTextColor
            elide: cell.elide
            Accessible.ignored: true
        }
        Label {
            id: below
            width: parent.width
            visible: text !== ""
            text: cell.note
            size: 12
            color: cell.noteColor
            elide: Text.ElideRight
            Accessible.ignored: true
        }
    }
}
