import QtQuick
import Tavello
import Tavello.Support

/// How a student reaches one of their institutions.
Card {
    id: card

    required property supportContact contact

    signal newRequested

    width: parent?.width ?? 0
    padding: 16

    Row {
        width: parent.width
        spacing: 16

        SizedNetworkImage {
            id: logo
            width: 56
            height: 56
            fit: NetworkImage.Contain
            source: Theme.light ? card.contact.lightLogoUrl || card.contact.darkLogoUrl : card.contact.darkLogoUrl || card.contact.lightLogoUrl

            SvgIcon {
                anchors.centerIn: parent
                size: 26
                name: "building-2"
                color: Theme.mutedTextColor
            }
        }
        Column {
            width: parent.width - logo.width - (write.visible ? write.width + 16 : 0) - 16
            spacing: 6

            Label { width: parent.width; text: card.contact.name; size: 15; weight: Font.Bold; wrapMode: Text.Wrap; Accessible.role: Accessible.Heading }
            Label {
                width: parent.width
                visible: !card.contact.email && !card.contact.whatsapp && !card.contact.address
                text: qsTr("La institución no publicó sus datos de contacto.")
                size: 13
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
            Way { iconName: "mail"; text: card.contact.email; link: "mailto:" + card.contact.email }
            Way { iconName: "message-circle"; text: card.contact.whatsapp ? "WhatsApp +" + card.contact.whatsapp : ""; link: SupportLinks.chat(card.contact.whatsapp) }
            Way { iconName: "map-pin"; text: card.contact.address; link: SupportLinks.map(card.contact.address) }
            MetaItem { iconName: "clock"; text: card.contact.hours }
        }
        Column {
            id: write
            visible: card.contact.takesTickets || card.contact.takesWithdrawals
            spacing: 6

            Button {
                kind: Button.Tonal
                icon.name: card.contact.takesTickets ? "plus" : "undo-2"
                text: card.contact.takesTickets ? qsTr("Nuevo ticket") : qsTr("Arrepentirme de una compra")
                Accessible.description: card.contact.name
                onClicked: card.newRequested()
            }
            Label {
                anchors.horizontalCenter: parent.horizontalCenter
                visible: card.contact.openTickets > 0
                text: qsTr("%n tickets abiertos", "", card.contact.openTickets)
                size: 12
                color: Theme.mutedTextColor
            }
        }
    }

    component Way: Row {
        id: way

        property string iconName
        property string text
        property url link

        visible: text !== ""
        spacing: 6

        SvgIcon { anchors.verticalCenter: parent.verticalCenter; size: 14; name: way.iconName; color: Theme.mutedTextColor }
        Link { text: way.text; size: 13; weight: Font.Normal; onClicked: OutsideLinks.open(way.link) }
    }
}
