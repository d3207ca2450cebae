import QtQuick
import Tavello

/// An account or wallet in the institution's list.
Card {
    id: card

    required property paymentDestination row
    property bool busy: false

    signal editRequested
    signal toggleRequested
    signal removalRequested(destination: paymentDestination)

    padding: 16

    Item {
        width: parent.width
        height: Math.max(texts.height, more.height)

        SvgIcon {
            id: sign
            anchors.verticalCenter: parent.verticalCenter
            size: 22
            name: card.row.type === "wallet" ? "credit-card" : "landmark"
            color: Theme.mutedTextColor
        }
        Column {
            id: texts
            x: sign.width + 16
            anchors.verticalCenter: parent.verticalCenter
            width: more.x - x - 12
            spacing: 4

            Flow {
                width: parent.width
                spacing: 8

                Label {
                    width: Math.min(implicitWidth, parent.width)
                    text: card.row.alias ? card.row.name + " (" + card.row.alias + ")" : card.row.name
                    size: 15
                    weight: Font.DemiBold
                    color: card.row.isActive ? Theme.textColor : Theme.mutedTextColor
                    wrapMode: Text.Wrap
                }
                Badge {
                    visible: card.row.isPrimary
                    kind: "destination"
                    code: "primary"
                }
                Badge {
                    visible: !card.row.isActive
                    kind: "destination"
                    code: "inactive"
                }
            }
            Label {
                width: parent.width
                text: [card.row.accountHolder, card.row.maskedNumber].filter(part => part).join(" · ")
                size: 13
                wrapMode: Text.Wrap
            }
            Label {
                width: parent.width
                text: [card.row.currency, card.row.accountType].filter(part => part).join(" · ")
                size: 12.5
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
        }
        IconButton {
            id: more
            anchors.right: parent.right
            anchors.verticalCenter: parent.verticalCenter
            size: 32
            icon.name: "more-vertical"
            text: qsTr("Acciones")
            Accessible.name: text + ": " + card.row.name
            onClicked: menu.openAtEnd()

            Menu {
                id: menu

                MenuItem {
                    text: qsTr("Editar")
                    icon.name: "pencil"
                    onTriggered: card.editRequested()
                }
                MenuItem {
                    text: card.row.isActive ? qsTr("Desactivar") : qsTr("Activar")
                    icon.name: card.row.isActive ? "eye-off" : "eye"
                    enabled: !card.busy
                    onTriggered: card.toggleRequested()
                }
                MenuSeparator {}
                MenuItem {
                    text: qsTr("Eliminar")
                    icon.name: "trash-2"
                    danger: true
                    onTriggered: card.removalRequested(card.row)
                }
            }
        }
    }
}
