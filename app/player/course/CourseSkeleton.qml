import QtQuick
import Tavello

/// A course that is still loading.
Item {
    clip: true

    Column {
        x: 24
        y: 24
        width: Math.min(parent.width - 48, 1080)
        spacing: 16

        SkeletonHero { bannerHeight: Math.max(260, Math.min(400, parent.parent.height * 0.4, width / 2.4)) }
        SkeletonShimmer {
            width: parent.width
            height: 284

            SkeletonBlock { height: 284 }
        }
        SkeletonListRows {
            count: 4
            leadingSize: 40
            rowHeight: 84
        }
    }
}
