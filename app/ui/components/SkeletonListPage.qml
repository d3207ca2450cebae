import QtQuick

/// A page with a list that is still loading.
Item {
    id: page

    property bool header: true
    property int count: 7
    property real margins: 24

    clip: true

    Column {
        x: page.margins
        y: page.margins
        width: page.width - 2 * page.margins

        SkeletonShimmer {
            visible: page.header
            height: 73

            Column {
                spacing: 10

                SkeletonLine { width: 220; height: 24 }
                SkeletonLine { width: 320; height: 11 }
            }
        }
        SkeletonListRows {
            count: page.count
            leadingSize: 44
            trailing: true
        }
    }
}
