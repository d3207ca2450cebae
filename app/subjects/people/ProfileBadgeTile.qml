import QtQuick
import Tavello

/// A recognition on an instructor's card: its picture above its description, or beside it with `wide`.
Item {
    id: tile

    required property profileBadge badge
    property bool wide: false
    property color color: Theme.textColor
    readonly property real side: wide ? 52 : 64

    implicitWidth: wide ? 280 : 104
    implicitHeight: wide ? Math.max(side, words.height) : side + (words.visible ? 6 + words.height : 0)

    SizedNetworkImage {
        x: tile.wide ? 0 : (tile.width - width) / 2
        size: tile.side
        source: !Theme.light && tile.badge.darkUrl !== "" ? tile.badge.darkUrl : tile.badge.url
        fit: NetworkImage.Contain

        SvgIcon {
            anchors.centerIn: parent
            size: tile.side * 0.6
            name: "image"
            color: tile.color
        }
    }
    Label {
        id: words
        x: tile.wide ? tile.side + 10 : 0
        y: tile.wide ? (tile.height - height) / 2 : tile.side + 6
        width: tile.width - x
        visible: text !== ""
        horizontalAlignment: tile.wide ? Text.AlignLeft : Text.AlignHCenter
        text: tile.badge.description
        size: tile.wide ? 12 : 10
        color: tile.color
        wrapMode: Text.Wrap
        maximumLineCount: 2
        elide: Text.ElideRight
        lineHeight: tile.wide ? 1.3 : 1.2
    }
}
