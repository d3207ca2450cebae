pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Which kinds of the platform's notices are wanted.
Card {
    id: card

    readonly property var kinds: [
        {type: "new_institution", label: qsTr("Instituciones nuevas")},
        {type: "plan_expiring", label: qsTr("Planes por vencer")},
        {type: "plan_expired", label: qsTr("Planes vencidos")},
        {type: "new_message", label: qsTr("Mensajes nuevos")},
        {type: "admin_login", label: qsTr("Ingresos de administradores")}
    ]

    width: parent?.width ?? 0
    title: qsTr("Qué querés recibir")
    subtitle: qsTr("Elegí los tipos de aviso que te interesan.")

    Repeater {
        model: card.kinds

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
