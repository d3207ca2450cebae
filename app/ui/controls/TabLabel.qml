import QtQuick
import QtQuick.Templates as T
import Tavello

/// What stands in a tab.
Row {
    id: content

    required property T.TabButton control
    required property int count

    spacing: control.spacing

    SvgIcon {
        anchors.verticalCenter: parent.verticalCenter
        visible: name !== ""
        size: content.control.icon.width
        name: content.control.icon.name
        color: title.color
    }
    Label {
        id: title
        anchors.verticalCenter: parent.verticalCenter
        text: content.control.text
        font: content.control.font
        color: content.control.checked ? Theme.accentTextColor : content.control.hovered ? Theme.textColor : Theme.mutedTextColor
        Accessible.ignored: true

        Behavior on color {
            ColorAnimation { duration: Theme.quick }
        }
    }
    CountBadge {
        anchors.verticalCenter: parent.verticalCenter
        visible: content.count >= 0
        count: content.count
        color: Theme.subtleOverlayColor
        textColor: title.color
    }
}
