import QtQuick
import Tavello

/// A small fact with its icon: `MetaItem { iconName: "timer"; text: "1h 15min" }`.
Row {
    id: item

    property string iconName
    property string text
    property color color: Theme.mutedTextColor

    visible: text !== ""
    spacing: 5

    SvgIcon {
        anchors.verticalCenter: parent.verticalCenter
        size: 14
        name: item.iconName
        color: item.color
    }
    Label {
        text: item.text
        size: 12
        color: item.color
    }
}
