pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// What an institution and a person have asked each other. The buttons to answer are written into it.
Rectangle {
    id: card

    property string iconName: "building-2"
    property string title
    /// Lines below the title; empty ones are left out.
    property var details: []
    /// A state of a "membership".
    property string status
    property bool answerable: true
    default property alias buttons: row.data
    /// The buttons stand beside the text, where there is room.
    readonly property bool oneLine: answerable && !badge.visible && width >= 640

    implicitHeight: (oneLine ? Math.max(40, column.height, row.height) : column.height + (answerable ? row.height + 12 : 0)) + 32
    radius: 12
    color: Theme.surfaceColor
    border.width: 1
    border.color: Theme.borderColor

    Rectangle {
        x: 16
        y: 16
        width: 40
        height: 40
        radius: 8
        color: Theme.subtleOverlayColor

        SvgIcon {
            anchors.centerIn: parent
            size: 20
            name: card.iconName
            color: Theme.mutedTextColor
        }
    }
    Badge {
        id: badge
        anchors.right: parent.right
        anchors.rightMargin: 16
        y: 16
        visible: text !== ""
        kind: "membership"
        code: card.status
    }
    Column {
        id: column
        x: 68
        y: 16
        width: parent.width - x - 16 - (card.oneLine ? row.width + 16 : 0)
        spacing: 4

        Label {
            width: parent.width - (badge.visible ? badge.width + 12 : 0)
            text: card.title
            weight: Font.Bold
            wrapMode: Text.Wrap
        }
        Repeater {
            model: card.details.filter(line => line)

            Label {
                required property string modelData

                width: column.width
                text: modelData
                size: 12
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
        }
    }
    Row {
        id: row
        anchors.right: parent.right
        anchors.rightMargin: 16
        y: card.oneLine ? Math.round((card.height - height) / 2) : card.height - height - 16
        visible: card.answerable
        spacing: 8
    }
}
