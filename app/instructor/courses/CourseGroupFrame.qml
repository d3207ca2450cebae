pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// Courses that stand together in a frame, below the heading that opens and closes them.
Rectangle {
    id: frame

    required property courseGroup row
    required property string heading
    property string iconName
    property alias tools: tools.data
    default property alias content: body.data

    signal toggled

    width: parent?.width ?? 0
    implicitHeight: column.height
    radius: Theme.radius
    color: Theme.surfaceColor
    border.color: Theme.borderColor

    Column {
        id: column
        width: parent.width

        Clickable {
            id: head
            width: parent.width
            height: visible ? 48 : 0
            visible: frame.heading !== ""
            text: frame.heading
            Accessible.description: count.text
            Accessible.checkable: true
            Accessible.checked: frame.row.open
            onClicked: frame.toggled()
            Keys.onRightPressed: event => event.accepted = !frame.row.open && (frame.toggled(), true)
            Keys.onLeftPressed: event => event.accepted = frame.row.open && (frame.toggled(), true)

            background: ClickSurface {
                radius: Theme.radius
                ringGap: -2
            }

            SvgIcon {
                x: 14
                anchors.verticalCenter: parent.verticalCenter
                size: 16
                name: "chevron-right"
                color: Theme.mutedTextColor
                rotation: frame.row.open ? 90 : 0

                Behavior on rotation {
                    NumberAnimation { duration: Theme.calm; easing.type: Easing.OutCubic }
                }
            }
            RoundedThumbnail {
                x: 40
                anchors.verticalCenter: parent.verticalCenter
                size: 28
                source: frame.row.iconUrl
                icon: frame.iconName
            }
            Row {
                x: 80
                anchors.verticalCenter: parent.verticalCenter
                spacing: 10

                Label {
                    width: Math.min(implicitWidth, tools.x - parent.x - count.width - (outside.visible ? outside.width + 10 : 0) - 24)
                    text: frame.heading
                    weight: Font.DemiBold
                    elide: Text.ElideRight
                    Accessible.ignored: true
                }
                Label {
                    id: count
                    anchors.verticalCenter: parent.verticalCenter
                    text: qsTr("%n cursos", "", frame.row.count)
                    size: 12
                    color: Theme.mutedTextColor
                    Accessible.ignored: true
                }
                Badge {
                    id: outside
                    anchors.verticalCenter: parent.verticalCenter
                    visible: !frame.row.inStore
                    text: qsTr("Fuera del Store")
                    tone: Theme.warningColor
                }
            }
            Row {
                id: tools
                anchors.right: parent.right
                anchors.rightMargin: 8
                anchors.verticalCenter: parent.verticalCenter
            }
        }
        Divider {
            visible: head.visible && frame.row.open
        }
        Column {
            id: body
            width: parent.width
            visible: frame.row.open
        }
    }
}
