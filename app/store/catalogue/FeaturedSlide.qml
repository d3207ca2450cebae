import QtQuick
import Tavello

/// A product on the front page's carousel.
Clickable {
    id: slide

    property storeProduct product

    text: product.name
    Accessible.description: [product.kindText, product.institutionName, own.visible ? qsTr("Ya lo tenés") : "", price.text].filter(text => text).join(", ")
    onClicked: HomeShell.open("store_detail", {kind: product.kind, productId: product.id})

    background: Rectangle {
        radius: 16
        color: slide.product.color
        gradient: Gradient {
            orientation: Gradient.Horizontal
            GradientStop { position: 0; color: slide.product.color }
            GradientStop { position: 1; color: slide.product.darkColor }
        }

        SvgIcon {
            anchors.right: parent.right
            anchors.bottom: parent.bottom
            anchors.margins: -20
            size: 280
            name: slide.product.iconName
            color: "#1AFFFFFF"
            visible: slide.product.thumbnailUrl === ""
        }
        SizedNetworkImage {
            anchors.fill: parent
            radius: 16
            source: slide.product.thumbnailUrl
        }
        Rectangle {
            anchors.fill: parent
            radius: 16
            gradient: Gradient {
                orientation: Gradient.Horizontal
                GradientStop { position: 0; color: "#B3000000" }
                GradientStop { position: 0.75; color: "#1A000000" }
            }
        }
        Rectangle {
            anchors.fill: parent
            radius: 16
            gradient: Gradient {
                GradientStop { position: 0.5; color: "transparent" }
                GradientStop { position: 1; color: "#80000000" }
            }
        }
    }
    OfferedProduct {
        id: offered
        product: slide.product
    }
    contentItem: Item {
        Column {
            x: 64
            anchors.verticalCenter: parent.verticalCenter
            width: Math.min(parent.width - 2 * x, 560)
            spacing: 10

            ProductKindBadge { product: slide.product }
            SizedNetworkImage {
                id: logo
                width: Math.min(parent.width, 520)
                height: 76
                visible: slide.product.titleLogoUrl !== "" && !failed
                fit: NetworkImage.Contain
                source: slide.product.titleLogoUrl
            }
            Label {
                width: parent.width
                visible: !logo.visible
                text: slide.product.name
                size: 26
                weight: Font.Bold
                color: "white"
                wrapMode: Text.Wrap
                maximumLineCount: 2
                elide: Text.ElideRight
                Accessible.ignored: true
            }
            Row {
                width: parent.width
                spacing: 6

                Label {
                    width: Math.min(implicitWidth, parent.width - 21)
                    text: slide.product.institutionName
                    size: 13
                    color: "#D9FFFFFF"
                    elide: Text.ElideRight
                    Accessible.ignored: true
                }
                AccreditationSeal {
                    anchors.verticalCenter: parent.verticalCenter
                    size: 15
                    institutionId: slide.product.institutionId
                    institutionName: slide.product.institutionName
                }
            }
            Label {
                id: price
                width: parent.width
                visible: text !== ""
                text: own.visible ? offered.offer.priceLine : offered.offer.badge || offered.offer.priceLine
                size: 18
                weight: Font.DemiBold
                color: "white"
                elide: Text.ElideRight
                Accessible.ignored: true
            }
            OwnProductButton {
                id: own
                focusPolicy: Qt.NoFocus
                product: slide.product
                access: offered.access
            }
        }
    }
}
