import QtQuick
import Tavello

/// The profile page while it loads.
Item {
    id: skeleton

    clip: true

    SkeletonShimmer {
        x: Math.round((skeleton.width - width) / 2)
        y: Theme.spaceLarge
        width: Math.min(skeleton.width - 48, 1120)
        height: 900

        SkeletonBlock { width: 280; height: 460 }
        Column {
            x: 304
            width: parent.width - x
            spacing: 20

            SkeletonBlock { width: parent.width; height: 136 }
            SkeletonBlock { width: parent.width; height: 124 }
            SkeletonBlock { width: parent.width; height: 116 }
            SkeletonBlock { width: parent.width; height: 380 }
        }
    }
}
