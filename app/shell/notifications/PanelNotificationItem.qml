import QtQuick
import Tavello

/// A notice. A click marks it as read, or as unread again.
ItemDelegate {
    id: item

    required property platformNotice row

    implicitHeight: texts.height + 28
    text: row.title
    Accessible.name: row.read ? row.title : qsTr("Sin leer: %1").arg(row.title)
    Accessible.description: row.message

    contentItem: Item {
        NoticeIcon {
            id: icon
            x: 16
            y: 14
            type: item.row.type
        }
        Column {
            id: texts
            x: 68
            y: 14
            width: parent.width - x - 16
            spacing: 4

            Row {
                width: parent.width
                spacing: 8

                Label {
                    width: Math.min(implicitWidth, parent.width - 14)
                    text: item.row.title
                    weight: item.row.read ? Font.Medium : Font.Bold
                    wrapMode: Text.Wrap
                    maximumLineCount: 2
                    elide: Text.ElideRight
                    Accessible.ignored: true
                }
                Rectangle {
                    anchors.verticalCenter: parent.verticalCenter
                    visible: !item.row.read
                    width: 6
                    height: 6
                    radius: 3
                    color: Theme.readable(icon.tone)
                }
            }
            Label {
                width: parent.width
                text: item.row.message
                size: 13
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
                maximumLineCount: 6
                elide: Text.ElideRight
                Accessible.ignored: true
            }
            Item {
                width: parent.width
                height: mark.height

                Label {
                    anchors.verticalCenter: parent.verticalCenter
                    text: item.row.createdAt
                    size: 11
                    color: Theme.mutedTextColor
                    Accessible.ignored: true
                }
                Label {
                    id: mark
                    anchors.right: parent.right
                    text: item.row.read ? qsTr("Marcar como no leída") : qsTr("Marcar como leída")
                    size: 12
                    weight: Font.DemiBold
                    color: Theme.accentTextColor
                    Accessible.ignored: true
                }
            }
        }
    }

    background: ClickSurface {
        radius: Theme.radiusLarge - 1
        color: item.row.read ? "transparent" : Theme.withAlpha(icon.tone, 0.05)
        ringGap: -2

        Divider {
            anchors.bottom: parent.bottom
        }
    }
}
