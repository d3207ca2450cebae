import QtQuick
import Tavello

/// One notification in the list.
ItemDelegate {
    id: item

    required property int index
    required property notification row
    readonly property color tone: NotificationInbox.colorOf(row)
    readonly property string title: NotificationInbox.titleOf(row)
    readonly property string body: NotificationInbox.bodyOf(row)
    readonly property bool active: hovered || activeFocus || bin.hovered || bin.activeFocus

    implicitHeight: texts.height + 24
    padding: 0
    horizontalPadding: 0
    verticalPadding: 0
    text: title
    Accessible.name: row.unread ? qsTr("Sin leer: %1").arg(title) : title
    Accessible.description: body
    Keys.onDeletePressed: event => {
        if (!event.isAutoRepeat) // held down, it would take one after the other
            NotificationInbox.remove(row.id);
    }

    contentItem: Item {
        SvgIcon {
            x: 16
            y: 14
            size: 18
            name: NotificationInbox.iconOf(item.row)
            color: Theme.readable(item.tone)
        }
        Rectangle {
            x: 42
            y: 20
            width: 6
            height: 6
            radius: 3
            visible: item.row.unread
            color: Theme.readable(item.tone)
        }
        Column {
            id: texts
            x: 56
            y: 12
            width: parent.width - x - 44
            spacing: 3

            Label {
                width: parent.width
                text: item.title
                size: 13
                weight: item.row.unread ? Font.Bold : Font.Medium
                wrapMode: Text.Wrap
                Accessible.ignored: true
            }
            Label {
                width: parent.width
                visible: text !== ""
                text: item.body
                size: 13
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
                maximumLineCount: 4
                elide: Text.ElideRight
                Accessible.ignored: true
            }
            Label {
                text: PastTime.ago(item.row.createdAt)
                size: 11
                color: Theme.mutedTextColor
                Accessible.ignored: true
            }
        }
        IconButton {
            id: bin
            anchors.right: parent.right
            anchors.rightMargin: 8
            y: 8
            size: 28
            opacity: item.active ? 1 : 0
            text: qsTr("Eliminar")
            icon.name: "x"
            onClicked: NotificationInbox.remove(item.row.id)
        }
    }

    background: ClickSurface {
        radius: 0
        color: item.row.unread ? Theme.withAlpha(item.tone, 0.07) : "transparent"
        ringGap: -2

        Divider {
            anchors.bottom: parent.bottom
            visible: item.index < (item.ListView.view?.count ?? 0) - 1
        }
    }
}
