import QtQuick
import Tavello

/// A small choice or filter. With `removable` it ends in a cross that asks for its removal.
Clickable {
    id: control

    property color accent: Theme.accentColor
    property bool selected: false
    property bool removable: false

    signal removed

    readonly property color contentColor: selected ? Theme.readable(accent) : Theme.textColor

    checkable: !removable
    checked: selected
    size: 13
    implicitHeight: Math.max(implicitContentHeight + topPadding + bottomPadding, 32)
    horizontalPadding: 14
    rightPadding: removable ? 30 : 14
    verticalPadding: 5
    spacing: 6
    icon.width: 16
    icon.height: 16
    font.weight: selected ? Font.DemiBold : Font.Medium
    Keys.onDeletePressed: {
        if (removable)
            removed();
    }

    contentItem: ButtonContent {
        control: control
        color: control.contentColor
    }

    background: ClickSurface {
        radius: height / 2
        color: control.selected ? Theme.withAlpha(control.accent, 0.16) : Theme.fieldFillColor
        border.width: 1
        border.color: control.selected ? control.contentColor : Theme.outlineColor
    }

    IconButton {
        anchors.right: parent.right
        anchors.rightMargin: 4
        anchors.verticalCenter: parent.verticalCenter
        visible: control.removable
        focusPolicy: Qt.NoFocus
        size: 24
        icon.width: 14
        icon.name: "x"
        text: qsTr("Quitar")
        Accessible.name: text + ": " + control.text
        onClicked: control.removed()
    }
}
