import QtQuick
import Tavello

/// A small choice or filter. With `removable` it ends in a cross that asks for its removal.
Clickable {
    id: control

    property color accent: Theme.accentColor
    property bool selected: false
    property bool removable: false

    signal removed

    checkable: !removable
    checked: selected
    size: 13
    implicitHeight: Math.max(implicitContentHeight + topPadding + bottomPadding, 36)
    horizontalPadding: 16
    rightPadding: removable ? 32 : 16
    verticalPadding: 5
    spacing: 6
    icon.width: 16
    icon.height: 16
    font.weight: selected ? Font.Bold : Font.Normal
    Keys.onDeletePressed: event => {
        if (removable && !event.isAutoRepeat)
            removed();
    }

    contentItem: ButtonContent {
        control: control
        color: surface.contentColor
    }

    background: ChipSurface {
        id: surface
        accent: control.accent
        selected: control.selected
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
