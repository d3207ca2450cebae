pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Says whether a product's content is fixed or keeps growing. The full form explains it.
Item {
    id: badge

    property string contentModel
    property bool compact: false
    readonly property string text: pill.text
    readonly property bool evolving: contentModel === "evolving"

    implicitWidth: compact ? pill.implicitWidth : 420
    implicitHeight: compact ? pill.implicitHeight : explanation.height

    Badge {
        id: pill
        visible: badge.compact
        iconName: badge.evolving ? "trending-up" : "lock"
        text: badge.evolving ? qsTr("Evolutivo") : qsTr("Fijo")
        tone: Theme.mutedTextColor
    }
    Column {
        id: explanation
        width: parent.width

        Repeater { // long lists have many of the compact ones
            model: badge.compact ? 0 : 1

            Notice {
                width: parent?.width ?? 0
                iconName: pill.iconName
                tone: pill.tone
                title: badge.evolving ? qsTr("Contenido evolutivo") : qsTr("Contenido fijo")
                text: badge.evolving ? qsTr("Se actualiza con el tiempo: vas a ver lo nuevo mientras tengas acceso.")
                    : qsTr("Queda como está publicado: lo que ves al inscribirte es lo que vas a cursar.")
            }
        }
    }
}
