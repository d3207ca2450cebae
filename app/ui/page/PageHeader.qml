pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// The title of a page, what it is for, and its actions at the right. It has the keyboard until a control takes it, so
/// that a screen reader says which page has opened and the keys scroll it.
Item {
    id: header

    property string title
    property string subtitle
    /// The state of what the page is about: `badge: Badge { text: qsTr("Pagada") }`.
    property alias badge: badge.data
    /// Where a link above the title leads back to.
    property string backText
    /// The names of all pages that led here, where there are several: a link to each of them.
    property var trail: []
    default property alias actions: row.data

    signal backRequested
    signal trailChosen(index: int)

    implicitWidth: parent?.width ?? 0
    implicitHeight: Math.max(texts.height, row.height)
    focus: true
    Accessible.role: Accessible.Heading
    Accessible.name: title
    Accessible.focusable: true

    Column {
        id: texts
        anchors.verticalCenter: parent.verticalCenter
        width: parent.width - (row.width > 0 ? row.width + 24 : 0)
        spacing: 4

        Button {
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
        Row {
            width: parent.width
            spacing: 12

            Label {
                width: Math.min(implicitWidth, parent.width - (badge.width > 0 ? badge.width + parent.spacing : 0))
                text: header.title
                size: 24
                weight: Font.Bold
                font.letterSpacing: -0.4
                wrapMode: Text.Wrap
                Accessible.ignored: true
            }
            Row {
                id: badge
                anchors.verticalCenter: parent.verticalCenter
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
    Row {
        id: row
        anchors.right: parent.right
        anchors.verticalCenter: parent.verticalCenter
        spacing: 8
    }
}
