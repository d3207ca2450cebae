import QtQuick
import Tavello

/// What a store poster says on its picture: the product's name, or the title and lines that its presentation has of its
/// own. It covers the poster.
Item {
    id: title

    property string name
    property url titleLogoUrl
    property coursePresentation presentation
    readonly property string storeTitle: presentation.customPosterTitle ? presentation.storeTitle : ""

    function sized(share: real, least: real, most: real): real {
        return Math.max(least, Math.min(most, width * share));
    }

    // Not by anchors, which would have every text laid out for no width first.
    width: parent?.width ?? 0
    height: parent?.height ?? 0

    Rectangle {
        anchors.fill: parent
        radius: Theme.radiusLarge
        gradient: Gradient {
            GradientStop { position: 0.4; color: "transparent" }
            GradientStop { position: 1; color: "#C7000000" }
        }
    }
    Column {
        anchors.bottom: parent.bottom
        anchors.bottomMargin: parent.height * 0.08
        x: title.sized(0.08, 8, 20)
        width: parent.width - 2 * x
        spacing: 4

        SizedNetworkImage {
            anchors.horizontalCenter: parent.horizontalCenter
            width: title.width * 0.8
            height: title.height * 0.22
            visible: source.toString() !== "" && !failed
            fit: NetworkImage.Contain
            source: title.presentation.customPosterTitle && title.storeTitle === "" ? title.titleLogoUrl : ""
            id: logo
        }
        Line {
            visible: !logo.visible
            text: title.storeTitle || title.name
            size: title.sized(0.088, 10, 21)
            weight: Font.Bold
            lineHeight: 1.12
            wrapMode: Text.Wrap
            maximumLineCount: 3
        }
        Line {
            text: title.presentation.posterLine2
            size: title.sized(0.058, 8, 13.5)
            weight: Font.Medium
            color: "#EBFFFFFF"
        }
        Line {
            text: title.presentation.posterLine1
            size: title.sized(0.047, 7, 11.5)
            color: "#B8FFFFFF"
        }
    }

    component Line: Label {
        width: parent.width
        visible: text !== ""
        horizontalAlignment: Text.AlignHCenter
        color: "white"
        elide: Text.ElideRight
        Accessible.ignored: true
    }
}
