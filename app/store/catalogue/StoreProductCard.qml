import QtQuick
import Tavello
import Tavello.Store

/// A product by its poster, with what it costs and from when on.
ProductCard {
    id: card

    required property storeProduct row

    productId: row.id
    posterUrl: row.posterUrl
    iconName: row.iconName
    text: row.name
    named: false
    Accessible.description: [row.kindText, opens.text, own.visible ? qsTr("Ya lo tenés") : "", price.text, lasts.text].filter(text => text).join(", ")
    onClicked: HomeShell.open("store_detail", {kind: row.kind, productId: row.id})

    overlay: [
        PosterTitle {
            name: card.row.name
            presentation: card.row.presentation
            titleLogoUrl: card.row.titleLogoUrl
        },
        ProductKindBadge {
            anchors.top: parent.top
            anchors.right: parent.right
            anchors.margins: 10
            visible: card.row.kind === "program" || card.row.kind === "bundle"
            product: card.row
        }
    ]

    OfferedProduct {
        id: offered
        product: card.row
    }
    Label {
        id: opens
        width: parent.width
        visible: text !== ""
        text: {
            if (offered.offer.action === "shut")
                return States.text("access", offered.access.state);
            return !offered.opensOn ? "" : (offered.offer.action === "reserved" ? qsTr("Reservado · %1") : qsTr("Disponible el %1")).arg(offered.opensOn);
        }
        size: 11.5
        weight: Font.DemiBold
        color: Theme.accentTextColor
        fontSizeMode: Text.HorizontalFit // with large text the year would be cut off
        minimumPixelSize: 10
        elide: Text.ElideRight
        Accessible.ignored: true
    }
    Label {
        id: price
        width: parent.width
        visible: text !== ""
        text: offered.offer.price
        size: 12.5
        weight: Font.Medium
        wrapMode: Text.Wrap
        maximumLineCount: opens.visible ? 3 : 1
        elide: Text.ElideRight
        Accessible.ignored: true
    }
    Label {
        id: lasts
        width: parent.width
        visible: text !== "" && !own.visible // a row has no room for both
        text: offered.offer.period && !offered.offer.isFree ? card.row.accessText : ""
        size: 11.5
        color: Theme.mutedTextColor
        elide: Text.ElideRight
        Accessible.ignored: true
    }
    Item {
        visible: own.visible && price.visible
        width: 1
        height: 4
    }
    OwnProductButton {
        id: own
        kind: Button.Tonal
        size: 12
        focusPolicy: Qt.NoFocus
        product: card.row
        access: offered.access
    }
}
