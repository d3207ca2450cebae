import QtQuick
import Tavello

/// A page with one long list, which scrolls below the heading and the filters. The list is written into it with
/// `anchors.fill: parent`.
FocusScope {
    id: page

    property alias title: header.title
    property alias subtitle: header.subtitle
    property alias badge: header.badge
    /// The way back to where the page was opened from.
    property alias backText: header.backText
    property alias trail: header.trail
    property alias actions: header.actions
    /// Between the heading and the list, such as a FilterBar.
    property alias above: top.data
    /// Below the list, such as a Pager.
    property alias footer: footer.data

    property reading reading
    property string failureTitle
    /// The list has no rows.
    property bool empty: false
    property Component emptyView
    property Component skeleton: SkeletonListRows { count: 12; rowHeight: 44 }
    property real maximumWidth: 1600
    /// How far a list of cards goes beyond them with its right edge, for its scroll bar to stand beside them.
    readonly property real gutter: 11
    default property alias list: area.content

    signal backRequested
    signal retryRequested
    signal trailChosen(index: int)

    Column {
        id: top
        x: 24
        y: 24
        width: Math.min(page.width - 48, page.maximumWidth)
        spacing: 16

        Item {
            width: parent.width
            height: header.height + 8

            PageHeader {
                id: header
                onBackRequested: page.backRequested()
                onTrailChosen: index => page.trailChosen(index)
            }
        }
        LoadFailureNotice {
            title: page.failureTitle
            reading: page.reading
            onRetryRequested: page.retryRequested()
        }
    }
    Item {
        y: top.y + top.height + 16
        width: page.width
        height: footer.y - y
        clip: true

        LoadingArea {
            id: area
            x: top.x
            width: top.width
            height: parent.height
            reading: page.reading
            empty: page.empty
            emptyView: page.emptyView
            skeleton: page.skeleton
        }
    }
    Column {
        id: footer
        x: top.x
        anchors.bottom: parent.bottom
        width: top.width
        visible: !page.empty
    }
}
