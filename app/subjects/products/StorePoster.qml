import QtQuick
import Tavello

/// A product's poster by itself, as the store's cards show it.
CoverImageOrGradient {
    property alias name: title.name
    property alias presentation: title.presentation
    property alias titleLogoUrl: title.titleLogoUrl

    implicitWidth: 180
    implicitHeight: width * 1.5
    radius: Theme.radiusLarge

    PosterTitle {
        id: title
    }
}
