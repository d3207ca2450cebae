pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// The platform's notices to its operator or to an institution, and which kinds are wanted.
ScrollView {
    id: screen

    required property string scope
    property bool preferencesShown: false

    readonly property var kinds: [
        {type: "new_institution", label: qsTr("Instituciones nuevas")},
        {type: "plan_expiring", label: qsTr("Planes por vencer")},
        {type: "plan_expired", label: qsTr("Planes vencidos")},
        {type: "new_message", label: qsTr("Mensajes nuevos")},
        {type: "admin_login", label: qsTr("Ingresos de administradores")}
    ]

    padding: 32
    spacing: 24
    maximumWidth: 960

    NotificationsPanelState {
        id: state
        scope: screen.scope
    }
    PageHeader {
        title: qsTr("Notificaciones")
        subtitle: qsTr("%1 sin leer de %2").arg(state.unread).arg(state.total)

        Button {
            visible: state.total > 0
            enabled: state.unread > 0
            kind: Button.Outlined
            text: qsTr("Marcar todas como leídas")
            icon.name: "check-check"
            onClicked: PlatformNotices.markRead(screen.scope)
        }
        Button {
            text: screen.preferencesShown ? qsTr("Ocultar") : qsTr("Preferencias")
            icon.name: screen.preferencesShown ? "x" : "settings"
            onClicked: screen.preferencesShown = !screen.preferencesShown
        }
    }
    Card {
        width: parent?.width ?? 0
        visible: screen.preferencesShown
        title: qsTr("Qué querés recibir")
        subtitle: qsTr("Elegí los tipos de aviso que te interesan.")

        Repeater {
            model: screen.kinds

            Item {
                id: kind

                required property var modelData

                width: parent?.width ?? 0
                height: 44

                NoticeIcon {
                    anchors.verticalCenter: parent.verticalCenter
                    type: kind.modelData.type
                }
                Label {
                    x: 52
                    width: parent.width - x - 64
                    anchors.verticalCenter: parent.verticalCenter
                    text: kind.modelData.label
                    elide: Text.ElideRight
                }
                Switch {
                    anchors.right: parent.right
                    anchors.verticalCenter: parent.verticalCenter
                    Accessible.name: kind.modelData.label
                    checked: PlatformNotices.wants(kind.modelData.type)
                    onToggled: PlatformNotices.setWanted(kind.modelData.type, checked)
                }
            }
        }
    }
    Card {
        width: parent?.width ?? 0
        visible: state.total > 0
        padding: 1
        spacing: 0

        Repeater {
            model: state.notices

            PanelNotificationItem {
                width: parent?.width ?? 0
                onClicked: PlatformNotices.toggleRead(row.id)
            }
        }
    }
    Column {
        width: parent?.width ?? 0
        visible: state.total === 0
        topPadding: 72
        spacing: 16

        SvgIcon {
            anchors.horizontalCenter: parent.horizontalCenter
            size: 44
            name: "bell"
            color: Theme.scaleColorOpacity(Theme.mutedTextColor, 0.6)
        }
        Label {
            width: parent.width
            horizontalAlignment: Text.AlignHCenter
            text: qsTr("No hay notificaciones.")
            color: Theme.mutedTextColor
        }
    }
}
