import QtQuick
import Tavello

/// One of the things that a product holds, on its picture.
Clickable {
    id: card

    required property productItem row
    property string seed
    /// Whether a click does something.
    property bool opens: false

    implicitWidth: 250
    implicitHeight: 178
    text: row.title
    Accessible.description: [row.caption, row.text].filter(text => text).join(", ")

    background: CoverImageOrGradient {
        radius: 12
        source: card.row.imageUrl
        seed: card.seed || card.row.id
        iconSize: 0

        Rectangle {
            anchors.fill: parent
            radius: 12
            gradient: Gradient {
                GradientStop { position: 0; color: "#59000000" }
                GradientStop { position: 1; color: "#D9000000" }
            }
        }
        FocusRing { control: card }
    }
    contentItem: Item {
        SvgIcon {
            x: 14
            y: 14
            size: 20
            name: card.row.iconName
            color: "white"
        }
        SvgIcon {
            anchors.right: parent.right
            anchors.margins: 14
            anchors.bottom: parent.bottom
            visible: card.opens
            size: 18
            name: "chevron-right"
            color: "white"
        }
        HoverHandler {
            enabled: !card.opens
            cursorShape: Qt.ArrowCursor
        }
        Badge {
            anchors.right: parent.right
            anchors.margins: 12
            anchors.top: parent.top
            visible: card.row.inReview
            solid: true
            size: 10
            kind: "course"
            code: "pending_review"
        }
        Column {
            x: 14
            anchors.bottom: parent.bottom
            anchors.bottomMargin: 14
            width: parent.width - (card.opens ? 48 : 28)
            spacing: 3

            Line { text: card.row.caption; size: 11; weight: Font.DemiBold; color: "#D9FFFFFF"; maximumLineCount: 2 }
            Line { text: card.row.title; size: 14; weight: Font.Bold; maximumLineCount: 3 }
            Line { text: card.row.text; size: 11.5; color: "#BFFFFFFF"; maximumLineCount: 2 }
        }
    }

    component Line: Label {
        width: parent.width
        visible: text !== ""
        color: "white"
        wrapMode: Text.Wrap
        elide: Text.ElideRight
        Accessible.ignored: true
    }
}
