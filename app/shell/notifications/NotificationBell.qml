// qmllint disable unqualified
import QtQuick
import QtQuick.Templates as T
import Tavello

/// Says how much news there is, and opens it.
IconButton {
    id: bell

    size: 40
    text: qsTr("Notificaciones")
    icon.name: "bell"
    Accessible.description: NotificationsStore.unreadCount > 0 ? qsTr("%n sin leer", "", NotificationsStore.unreadCount) : ""
    onClicked: popup.open()

    CountBadge {
        x: parent.width / 2 + 2
        y: 2
        visible: NotificationsStore.unreadCount > 0
        implicitHeight: 18
        count: NotificationsStore.unreadCount
        border.width: 1.5
        border.color: Theme.opaqueColor(Theme.backgroundColor)
        Accessible.ignored: true
    }
    T.Popup {
        id: popup

        readonly property OpenedPopup opening: OpenedPopup {
            popup: popup
        }

        modal: true
        x: bell.width - width
        y: bell.height + 6
        width: 400
        margins: 8
        focus: true
        contentItem: Loader {
            active: popup.visible
            focus: true
            sourceComponent: NotificationsInboxPanel {
                onChosen: popup.close()
            }
        }
        enter: Transition {
            NumberAnimation { property: "opacity"; from: 0; to: 1; duration: Theme.quick }
            NumberAnimation { property: "scale"; from: 0.97; to: 1; duration: Theme.quick; easing.type: Easing.OutCubic }
        }
        exit: Transition {
            NumberAnimation { property: "opacity"; to: 0; duration: Theme.quick }
        }
        transformOrigin: Item.TopRight
    }
}
