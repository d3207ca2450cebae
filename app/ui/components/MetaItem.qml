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
    rightPadding: 8 // the rows of a wrapping line stand closer than its facts

    SvgIcon {
        anchors.verticalCenter: parent.verticalCenter
        size: 14
        name: item.iconName
        color: item.color
    }
    Label {
        width: Math.min(implicitWidth, (item.parent?.width ?? implicitWidth) - x - item.rightPadding)
        text: item.text
        size: 12
        color: item.color
        elide: Text.ElideRight
    }
}
