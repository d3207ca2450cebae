import QtQuick

/// A banner that is still loading.
SkeletonShimmer {
    id: hero

    property real bannerHeight: 200

    implicitWidth: parent?.width ?? 0
    implicitHeight: bannerHeight

    SkeletonBlock {
        width: hero.width
        height: hero.height
        radius: 16
    }
    Column {
        x: 32
        anchors.bottom: parent?.bottom
        anchors.bottomMargin: 32

        SkeletonLine { width: 260; height: 28 }
        Item { width: 1; height: 14 }
        SkeletonLine { width: 380; height: 12 }
        Item { width: 1; height: 8 }
        SkeletonLine { width: 300; height: 12 }
        Item { width: 1; height: 18 }
        SkeletonBlock { width: 150; height: 40; radius: 20 }
    }
}
