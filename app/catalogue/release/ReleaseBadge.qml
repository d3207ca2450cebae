import QtQuick
import Tavello

/// Says from when on a product in the store is open; nothing when it is, or without a product.
Badge {
    property alias kind: release.kind
    property alias productId: release.productId

    visible: release.info.isPending
    iconName: "calendar"
    tone: Theme.warningColor
    text: release.info.canReserve ? qsTr("Preventa · %1").arg(release.info.shortDayText) : release.info.shortDayText

    ProductRelease {
        id: release
    }
}
