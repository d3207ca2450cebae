import QtQuick
import QtQuick.Templates as T
import Tavello

/// One of several filters in a row, of which one is selected.
T.Button {
    id: control

    property bool selected: false
    property color accent: Theme.accentColor

    implicitWidth: implicitContentWidth + leftPadding + rightPadding
    implicitHeight: implicitContentHeight + topPadding + bottomPadding
    horizontalPadding: 16
    verticalPadding: 8
    font.family: Theme.fontFamily
    font.pixelSize: Theme.textSize(13)
    font.weight: selected ? Font.Bold : Font.Normal
    Accessible.role: Accessible.PageTab
    Accessible.selected: selected
    Keys.onReturnPressed: control.clicked()
    Keys.onEnterPressed: control.clicked()
    Accessible.onPressAction: if (control.enabled) control.clicked()

    contentItem: ButtonContent {
        control: control
        color: control.selected ? Theme.readable(control.accent) : Theme.mutedTextColor
    }

    background: Rectangle {
        radius: 8
        color: control.selected ? Theme.withAlpha(control.accent, 0.1) : "transparent"
        border.width: 1
        border.color: control.selected ? control.accent : Theme.borderColor

        StateLayer {
            control: control
            radius: parent.radius
        }
        FocusRing {
            control: control
            radius: parent.radius + gap + border.width
        }
    }

    HoverHandler {
        cursorShape: Qt.PointingHandCursor
    }
}
