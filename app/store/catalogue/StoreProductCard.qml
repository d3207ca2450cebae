import QtQuick
import Tavello
import Tavello.Store

/// A product by its poster, with what it costs and from when on.
ProductCard {
    id: card

    required property storeProduct row
    readonly property string price: release.info.isPending ? release.info.priceText : row.priceText

    productId: row.id
    posterUrl: row.posterUrl
    iconName: row.iconName
    text: row.name
    named: false
    Accessible.description: [row.kindText, opens.text, own.visible ? qsTr("Ya lo tenés") : price, lasts.text].filter(text => text).join(", ")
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

    ProductRelease {
        id: release
        kind: card.row.kind
        productId: card.row.id
    }
    Label {
        id: opens
        width: parent.width
        visible: text !== ""
        text: release.info.isPending && !own.visible ? qsTr("Disponible el %1").arg(release.info.shortDayText) : ""
        size: 11.5
        weight: Font.DemiBold
        color: Theme.accentTextColor
        fontSizeMode: Text.HorizontalFit // with large text the year would be cut off
        minimumPixelSize: 10
        elide: Text.ElideRight
        Accessible.ignored: true
    }
    Label {
        width: parent.width
        visible: text !== ""
        text: own.visible ? "" : card.price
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
        visible: text !== ""
        text: own.visible || release.info.isPending || card.row.price === 0 ? "" : card.row.accessText
        size: 11.5
        color: Theme.mutedTextColor
        elide: Text.ElideRight
        Accessible.ignored: true
    }
    OwnProductButton {
        id: own
        kind: Button.Tonal
        size: 12
        focusPolicy: Qt.NoFocus
        product: card.row
    }
}
