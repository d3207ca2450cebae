import QtQuick
import Tavello

/// A pricing plan: how one learns under it, for how long and for how much.
Card {
    id: card

    required property pricingPlan row

    readonly property var modalityColors: ({live: "#EF4444", elearning: "#3B82F6", hybrid: "#8B5CF6", presencial: "#F59E0B", online: "#10B981"})

    signal editRequested
    signal removalRequested(plan: pricingPlan)

    padding: 16

    Item {
        width: parent.width
        height: Math.max(texts.height, end.height)

        Column {
            id: texts
            anchors.verticalCenter: parent.verticalCenter
            width: end.x - 16
            spacing: 6

            Label {
                width: parent.width
                text: card.row.name
                size: 15
                weight: Font.DemiBold
                wrapMode: Text.Wrap
            }
            Flow {
                width: parent.width
                spacing: 6

                Badge {
                    text: card.row.modalityText
                    tone: card.modalityColors[card.row.modality] ?? Theme.accentColor
                }
                Badge {
                    text: card.row.durationText
                    iconName: "clock"
                    tone: Theme.mutedTextColor
                }
                Badge {
                    visible: card.row.extensionEnabled
                    text: qsTr("Extensión de acceso")
                    iconName: "calendar"
                    tone: Theme.mutedTextColor
                }
                Badge {
                    visible: text !== ""
                    text: card.row.obstacle.slice(0, 1).toUpperCase() + card.row.obstacle.slice(1)
                    iconName: "alert-triangle"
                    tone: Theme.warningColor
                }
            }
            Label {
                width: parent.width
                visible: text !== ""
                text: card.row.description.trim()
                size: 12.5
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
                maximumLineCount: 4
                elide: Text.ElideRight
            }
        }
        Row {
            id: end
            anchors.right: parent.right
            anchors.verticalCenter: parent.verticalCenter
            spacing: 4

            Label {
                anchors.verticalCenter: parent.verticalCenter
                rightPadding: 12
                text: Theme.evenDigits(card.row.priceText)
                weight: Font.DemiBold
                Accessible.name: card.row.priceText
            }
            IconButton {
                size: 32
                icon.name: "pencil"
                text: qsTr("Editar")
                Accessible.name: text + ": " + card.row.name
                onClicked: card.editRequested()
            }
            IconButton {
                size: 32
                icon.name: "trash-2"
                color: Theme.errorTextColor
                text: qsTr("Eliminar")
                Accessible.name: text + ": " + card.row.name
                onClicked: card.removalRequested(card.row)
            }
        }
    }
}
