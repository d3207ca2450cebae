pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// The platform's notices to its operator or to an institution, and which kinds are wanted.
ListPage {
    id: screen

    required property string scope
    property bool preferencesShown: false

    title: qsTr("Notificaciones")
    subtitle: qsTr("%1 sin leer de %2").arg(state.unread).arg(state.total)
    maximumWidth: 960
    actions: [
        Button {
            visible: state.total > 0
            enabled: state.unread > 0
            kind: Button.Outlined
            text: qsTr("Marcar todas como leídas")
            icon.name: "check-check"
            onClicked: PlatformNotices.markRead(screen.scope)
        },
        Button {
            text: screen.preferencesShown ? qsTr("Ocultar") : qsTr("Preferencias")
            icon.name: screen.preferencesShown ? "x" : "settings"
            onClicked: screen.preferencesShown = !screen.preferencesShown
        }
    ]
    above: NoticePreferences {
        visible: screen.preferencesShown
    }
    reading: state.reading
    empty: state.total === 0
    emptyView: EmptyState {
        iconName: "bell"
        title: qsTr("No hay notificaciones.")
    }

    NotificationsPanelState {
        id: state
        scope: screen.scope
    }
    ListView {
        anchors.fill: parent
        model: state.notices
        delegate: PanelNotificationItem {
            width: ListView.view.width
            onClicked: PlatformNotices.toggleRead(row.id)
        }
    }
}
