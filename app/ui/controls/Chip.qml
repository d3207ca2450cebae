import QtQuick
import QtQuick.Templates as T
import Tavello

/// A small choice or filter. With `removable` it ends in a cross that asks for its removal.
T.Button {
    id: control

    property real size: 13
    property color accent: Theme.accentColor
    property bool selected: checked
    property bool removable: false

    signal removed

    readonly property color contentColor: selected ? Theme.readable(accent) : Theme.textColor

    implicitWidth: implicitContentWidth + leftPadding + rightPadding
    implicitHeight: Math.max(implicitContentHeight + topPadding + bottomPadding, 32)
    horizontalPadding: 14
    rightPadding: removable ? 30 : 14
    verticalPadding: 5
    spacing: 6
    icon.width: 16
    icon.height: 16
    font.family: Theme.fontFamily
    font.pixelSize: Theme.textSize(size)
    font.weight: selected ? Font.DemiBold : Font.Medium
    opacity: enabled ? 1 : 0.45
    Accessible.checkable: true
    Accessible.checked: selected
    Keys.onReturnPressed: control.clicked()
    Keys.onEnterPressed: control.clicked()
    Accessible.onPressAction: if (control.enabled) control.clicked()
    Keys.onDeletePressed: {
        if (removable)
            removed();
    }

    contentItem: ButtonContent {
        control: control
        color: control.contentColor
    }

    background: Rectangle {
        radius: height / 2
        color: control.selected ? Theme.withAlpha(control.accent, 0.16) : Theme.fieldFillColor
        border.width: 1
        border.color: control.selected ? Theme.withAlpha(control.accent, 0.6) : Theme.dividerColor

        StateLayer {
            control: control
            radius: parent.radius
        }
        FocusRing {
            control: control
            radius: height / 2
        }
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
        onClicked: control.removed()
    }
    HoverHandler {
        cursorShape: Qt.PointingHandCursor
    }
}
