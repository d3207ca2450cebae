pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// The news of the institution being viewed, the newest first.
FocusScope {
    id: panel

    /// The person goes to what a notification is about.
    signal chosen

    focus: true
    implicitWidth: 400
    implicitHeight: surface.height

    PopupSurface {
        id: surface
        width: parent.width
        height: column.height
        radius: 12
        color: Theme.backgroundColor
        border.color: Theme.panelBorderColor

        Column {
            id: column
            width: parent.width

            Item {
                width: parent.width
                height: 52

                SvgIcon {
                    x: 16
                    anchors.verticalCenter: parent.verticalCenter
                    size: 18
                    name: "bell"
                }
                Label {
                    x: 44
                    anchors.verticalCenter: parent.verticalCenter
                    text: qsTr("Notificaciones")
                    weight: Font.Bold
                    Accessible.role: Accessible.Heading
                }
                Button {
                    anchors.right: parent.right
                    anchors.rightMargin: 8
                    anchors.verticalCenter: parent.verticalCenter
                    visible: NotificationsStore.unreadCount > 0
                    kind: Button.Text
                    size: 12
                    text: qsTr("Marcar todas como leídas")
                    onClicked: NotificationInbox.markAllRead()
                }
            }
            Divider {}
            ListView {
                id: list
                width: parent.width
                height: Math.min(contentHeight + bottomMargin, 420)
                bottomMargin: 8
                visible: count > 0
                focus: true
                model: NotificationsStore.shown
                reuseItems: false
                delegate: NotificationInboxItem {
                    width: ListView.view?.width ?? 0
                    onClicked: {
                        panel.chosen();
                        NotificationInbox.open(row);
                    }
                }
            }
            Column {
                width: parent.width
                visible: list.count === 0
                topPadding: 44
                bottomPadding: 48
                spacing: 14

                BusyIndicator {
                    anchors.horizontalCenter: parent.horizontalCenter
                    visible: !NotificationsStore.ready
                    running: visible
                }
                SvgIcon {
                    anchors.horizontalCenter: parent.horizontalCenter
                    visible: NotificationsStore.ready
                    size: 36
                    name: "bell"
                    color: Theme.scaleColorOpacity(Theme.mutedTextColor, 0.6)
                }
                Label {
                    x: 32
                    width: parent.width - 64
                    visible: NotificationsStore.ready
                    horizontalAlignment: Text.AlignHCenter
                    text: NotificationsStore.failure || qsTr("No hay novedades. Lo nuevo va a aparecer acá.")
                    color: Theme.mutedTextColor
                    wrapMode: Text.Wrap
                }
                Button {
                    anchors.horizontalCenter: parent.horizontalCenter
                    visible: NotificationsStore.failure !== ""
                    kind: Button.Tonal
                    size: 12
                    text: qsTr("Reintentar")
                    onClicked: NotificationsStore.reload()
                }
            }
            Divider {
                visible: NotificationsStore.hasMore
            }
            Label {
                width: parent.width
                visible: NotificationsStore.hasMore
                horizontalAlignment: Text.AlignHCenter
                topPadding: 10
                bottomPadding: 10
                text: qsTr("Se muestran las 50 más recientes.")
                size: 11
                color: Theme.mutedTextColor
            }
        }
    }
}
