pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// The title of a page, what it is for, and its actions at the right. It has the keyboard until a control takes it, so
/// that a screen reader says which page has opened and the keys scroll it.
Item {
    id: header

    property string title
    /// What a screen reader calls the page, where its content shows the title.
    property string spokenTitle: title
    property string subtitle
    /// The state of what the page is about: `badge: Badge { text: qsTr("Pagada") }`.
    property alias badge: badge.data
    /// Of what the page is about, in front of the title.
    property alias picture: picture.data
    /// Where a link above the title leads back to.
    property string backText
    readonly property Item backLink: back
    /// The names of all pages that led here, where there are several: a link to each of them.
    property var trail: []
    default property alias actions: row.data

    /// A title that doesn't fit beside the actions stands below them, where it has the whole width.
    readonly property bool stacked: backText !== "" && row.width > 0 && heading.implicitWidth + badge.room > width - row.width - 24

    signal backRequested
    signal trailChosen(index: int)

    implicitWidth: parent?.width ?? 0
    implicitHeight: Math.max(1, texts.height, row.height) // screen readers pass over what has none
    focus: true
    Accessible.role: Accessible.Heading
    Accessible.name: spokenTitle
    Accessible.focusable: true

    Column {
        id: texts
        width: parent.width - (row.width > 0 && !header.stacked ? row.width + 24 : 0)
        spacing: 4

        Button {
            id: back
            x: -horizontalPadding
            visible: text !== ""
            kind: Button.Text
            size: 12
            text: header.backText
            icon.name: "arrow-left"
            onClicked: header.backRequested()
        }
        Flow {
            x: -12
            width: parent.width + 12
            visible: header.trail.length > 0

            Repeater {
                model: header.trail

                Row {
                    id: step

                    required property string modelData
                    required property int index

                    Button {
                        kind: Button.Text
                        size: 12
                        text: step.modelData
                        icon.name: step.index === 0 ? "arrow-left" : ""
                        onClicked: header.trailChosen(step.index)
                    }
                    SvgIcon {
                        anchors.verticalCenter: parent.verticalCenter
                        visible: step.index < header.trail.length - 1
                        size: 14
                        name: "chevron-right"
                        color: Theme.mutedTextColor
                    }
                }
            }
        }
        Item {
            visible: header.stacked
            width: 1
            height: Math.max(1, row.height - back.height - parent.spacing)
        }
        Item {
            id: main
            width: parent.width
            height: Math.max(picture.height, about.height)

            Row {
                id: picture
                anchors.verticalCenter: parent.verticalCenter
            }
            Column {
                id: about
                x: picture.width > 0 ? picture.width + 16 : 0
                anchors.verticalCenter: parent.verticalCenter
                width: parent.width - x

                // As high as the buttons beside it, so that both stand at one place on every page.
                Row {
                    width: parent.width
                    height: Math.max(Theme.controlHeight, heading.height)
                    visible: header.title !== ""
                    spacing: 12

                    Label {
                        id: heading
                        anchors.verticalCenter: parent.verticalCenter
                        width: Math.min(implicitWidth, parent.width - badge.room)
                        text: header.title
                        size: 24
                        weight: Font.Bold
                        font.letterSpacing: -0.4
                        wrapMode: Text.Wrap
                        maximumLineCount: 3
                        elide: Text.ElideRight
                        Accessible.ignored: true
                    }
                    Row {
                        id: badge

                        readonly property real room: width > 0 ? width + parent.spacing : 0

                        anchors.verticalCenter: parent.verticalCenter
                        spacing: 8
                    }
                }
                Label {
                    width: parent.width
                    visible: text !== ""
                    text: header.subtitle
                    size: 14
                    color: Theme.mutedTextColor
                    wrapMode: Text.Wrap
                }
            }
        }
    }
    Row {
        id: row
        y: header.stacked ? 0 : main.y + about.y + (Theme.controlHeight - height) / 2
        anchors.right: parent.right
        spacing: 8
        onChildrenChanged: Array.from(children).forEach(child => child.anchors.verticalCenter = verticalCenter)
    }
}
