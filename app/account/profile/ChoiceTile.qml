import QtQuick
import QtQuick.Templates as T
import Tavello

/// One of a few choices that show what they do. The content is drawn over `backdrop`.
T.AbstractButton {
    id: tile

    property bool chosen: false
    property color color: chosen ? Theme.accentTextColor : Theme.textColor
    property Item backdrop

    implicitHeight: 76
    Accessible.role: Accessible.RadioButton
    Accessible.name: text
    Accessible.checkable: true
    Accessible.checked: chosen
    Keys.onReturnPressed: tile.clicked()
    Keys.onEnterPressed: tile.clicked()
    Accessible.onPressAction: if (tile.enabled) tile.clicked()

    background: Rectangle {
        radius: Theme.radius
        color: tile.chosen ? Theme.withAlpha(Theme.accentColor, 0.08) : "transparent"
        border.width: tile.chosen ? 2 : 1
        border.color: tile.chosen ? Theme.accentTextColor : Theme.outlineColor

        StateLayer {
            control: tile
            radius: parent.radius
        }
        FocusRing {
            control: tile
            radius: parent.radius + gap + border.width
        }
    }
    HoverHandler {
        cursorShape: Qt.PointingHandCursor
    }
}
