import QtQuick
import Tavello

/// A course or another product by its poster and name. Written into it: its price, progress or whatever else is said of
/// it, line by line. It stands in a ProductShelf or a ProductGrid, which bring the keyboard to it.
Clickable {
    id: card

    property string productId
    property string posterUrl
    property string iconName: "book-open"
    /// The name stands below the poster; otherwise it is to be on it, as a PosterTitle.
    property bool named: true
    /// Lies over the poster.
    property alias overlay: overlay.data
    default property alias details: details.data

    implicitWidth: 168
    implicitHeight: details.y + details.height
    focusPolicy: Qt.ClickFocus
    background: null
    onPressed: {
        const view = ListView.view ?? GridView.view;
        if (view)
            view.currentIndex = view.indexAt(x, y);
    }

    CoverImageOrGradient {
        id: poster
        width: parent.width
        height: Math.round(width * 1.5)
        radius: Theme.radiusLarge
        source: card.posterUrl
        seed: card.productId
        icon: card.iconName
        scale: card.hovered ? 1.012 : 1

        SoftShadow {
            z: -1
            anchors.fill: parent
            radius: poster.radius
            blur: 12
            drop: 4
            strength: Theme.light ? 0.12 : 0.3
            opacity: card.hovered ? 1 : 0.5

            Behavior on opacity {
                NumberAnimation { duration: Theme.calm }
            }
        }
        Item {
            id: overlay
            width: parent.width
            height: parent.height
        }
        Rectangle {
            anchors.fill: parent
            radius: poster.radius
            color: "transparent"
            border.color: Theme.edgeColor
        }
        FocusRing {
            control: card
        }
        Behavior on scale {
            NumberAnimation { duration: Theme.calm; easing.type: Easing.OutQuad }
        }
    }
    Label {
        id: name
        y: poster.height + 10
        width: parent.width
        height: card.named ? twoLines.implicitHeight : 0
        visible: card.named
        text: card.named ? card.text : ""
        size: 14
        weight: Font.DemiBold
        wrapMode: Text.Wrap
        maximumLineCount: 2
        elide: Text.ElideRight
        Accessible.ignored: true
    }
    Label {
        id: twoLines
        visible: false
        text: card.named ? "\n" : ""
        size: name.size
        weight: name.weight
        wrapMode: name.wrapMode
    }
    Column {
        id: details
        y: card.named ? name.y + name.height + 6 : poster.height + 8
        width: parent.width
        spacing: 2
    }
}
