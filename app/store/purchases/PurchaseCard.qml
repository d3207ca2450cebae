import QtQuick
import Tavello
import Tavello.Store

/// An order with how it stands, and what can be done with it.
Rectangle {
    id: card

    required property purchase row
    /// Its payment is about to open.
    property bool opening: false
    readonly property order order: row.order
    readonly property string name: order.productName || order.kindText

    signal paymentRequested
    signal receiptRequested
    signal cancelRequested
    signal hideRequested

    implicitWidth: parent?.width ?? 0
    implicitHeight: Math.max(picture.height, texts.height) + 32
    radius: Theme.radiusLarge
    color: Theme.surfaceColor
    border.color: Theme.borderColor

    RoundedThumbnail {
        id: picture
        x: 16
        y: 16
        size: 64
        source: card.order.productIconUrl
        icon: ({program: "layers", bundle: "gift"})[card.order.productKind] ?? "book-open"
    }
    Column {
        id: texts
        x: picture.x + picture.width + 16
        y: 16
        width: buttons.x - x - 20
        spacing: 6

        Label {
            width: parent.width
            text: card.name
            size: 16
            weight: Font.Bold
            wrapMode: Text.Wrap
            maximumLineCount: 2
            elide: Text.ElideRight
            Accessible.role: Accessible.Heading
        }
        Flow {
            width: parent.width
            spacing: 8

            Badge { text: card.order.statusText; tone: card.order.statusColor }
            Badge { visible: card.order.productName !== ""; text: card.order.kindText; tone: Theme.mutedTextColor }
            Badge { visible: text !== ""; text: card.row.withdrawalText; iconName: "undo-2"; tone: Theme.mutedTextColor }
        }
        Flow {
            width: parent.width
            spacing: 8

            Label { rightPadding: 8; text: card.order.amountText; size: 13; weight: Font.DemiBold }
            MetaItem { iconName: "calendar"; text: card.order.createdDay }
            MetaItem {
                iconName: "timer"
                text: card.order.status === "pending" && card.order.expiresText ? qsTr("Vence el %1").arg(card.order.expiresText) : ""
            }
            MetaItem { iconName: "hash"; text: card.order.paymentReference ? qsTr("Referencia %1").arg(card.order.paymentReference) : "" }
        }
        Label {
            width: parent.width
            visible: text !== ""
            text: card.row.withdrawalNote
            size: 12.5
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        Button {
            id: contents

            property bool open: false

            x: -horizontalPadding
            visible: card.row.contents.length > 0
            kind: Button.Text
            size: 12
            icon.name: open ? "chevron-up" : "chevron-down"
            text: open ? qsTr("Ocultar los cursos") : qsTr("Incluye %n cursos", "", card.row.contents.length)
            onClicked: open = !open
        }
        Label {
            width: parent.width
            visible: contents.open
            text: card.row.contents.map(name => "· " + name).join("\n")
            size: 13
            lineHeight: 1.4
            wrapMode: Text.Wrap
        }
    }
    Row {
        id: buttons
        anchors.right: parent.right
        anchors.rightMargin: 16
        y: 16 + (picture.height - height) / 2
        spacing: 8

        Button {
            visible: card.row.canHide
            kind: Button.Outlined
            icon.name: "eye-off"
            text: qsTr("Ocultar")
            Accessible.description: card.name
            onClicked: card.hideRequested()
        }
        Button {
            visible: card.row.canCancel
            kind: Button.Outlined
            text: qsTr("Cancelar orden")
            Accessible.description: card.name
            onClicked: card.cancelRequested()
        }
        Button {
            visible: card.order.awaitsPayment
            kind: card.order.status === "pending" ? Button.Filled : Button.Outlined
            busy: card.opening
            icon.name: card.order.status === "pending" ? "credit-card" : "clock"
            text: card.order.status === "pending" ? qsTr("Pagar") : qsTr("Ver el pago")
            Accessible.description: card.name
            onClicked: card.paymentRequested()
        }
        Button {
            visible: card.order.status === "paid"
            kind: Button.Outlined
            icon.name: "receipt"
            text: qsTr("Comprobante")
            Accessible.description: card.name
            onClicked: card.receiptRequested()
        }
    }
}
