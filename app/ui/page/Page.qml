import QtQuick
import Tavello

/// A section's page, which scrolls as a whole. What is written into it stands one below the other and takes
/// `width: parent.width`. With a `reading` it shows a skeleton first, and says above all else when that failed.
ScrollView {
    id: page

    property alias title: header.title
    property alias spokenTitle: header.spokenTitle
    property alias subtitle: header.subtitle
    property alias badge: header.badge
    property alias picture: header.picture
    /// The way back to where the page was opened from.
    property alias backText: header.backText
    /// Takes the keyboard once there is nothing left to do here.
    readonly property alias backLink: header.backLink
    /// At the right of the title.
    property alias actions: header.actions
    /// Between the heading and the rest, while that loads as well.
    property alias above: top.data
    property reading reading
    property string failureTitle
    property Component skeleton: SkeletonListRows {}
    default property alias body: column.data
    property alias bodySpacing: column.spacing

    signal backRequested
    signal retryRequested

    // Reading pages take 1080, forms 720.
    maximumWidth: 1600
    alignment: Qt.AlignLeft
    padding: 24
    spacing: 16

    Column {
        id: top
        width: parent.width
        spacing: page.spacing

        Item {
            width: parent.width
            height: header.height > 1 ? header.height + 8 : 0 // without a heading the page begins with its content

            PageHeader {
                id: header
                onBackRequested: page.backRequested()
            }
        }
        LoadFailureNotice {
            title: page.failureTitle
            reading: page.reading
            onRetryRequested: page.retryRequested()
        }
    }
    LoadingArea {
        reading: page.reading
        skeleton: page.skeleton
        contentHeight: column.height

        Column {
            id: column
            width: parent.width
            spacing: 16
        }
    }
}
