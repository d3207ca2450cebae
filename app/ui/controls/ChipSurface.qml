import QtQuick
import Tavello

/// What a chip lies on, whether it is one of several or stands alone.
ClickSurface {
    required property color accent
    required property bool selected
    readonly property color contentColor: selected ? Theme.readable(accent) : Theme.mutedTextColor

    radius: 8
    color: selected ? Theme.withAlpha(accent, 0.1) : "transparent"
    border.width: 1
    border.color: selected ? contentColor : Theme.outlineColor
}
