import QtQuick
import QtQuick.Templates as T
import Tavello

/// A row of a list or menu: an icon, a text, and what the screen puts at its end.
T.ItemDelegate {
    id: control

    property real size: 14
    property string subtitle
    property color color: highlighted ? Theme.accentTextColor : Theme.textColor
    default property alias trailing: end.data

    implicitWidth: implicitContentWidth + leftPadding + rightPadding
    implicitHeight: Math.max(implicitContentHeight + topPadding + bottomPadding, Theme.controlHeight)
    focusPolicy: Qt.StrongFocus
    horizontalPadding: 12
    verticalPadding: 8
    spacing: 12
    icon.width: 18
    icon.height: 18
    font.family: Theme.fontFamily
    font.pixelSize: Theme.textSize(size)
    font.weight: highlighted ? Font.DemiBold : Font.Normal
    opacity: enabled ? 1 : 0.45
    Accessible.name: text
    Accessible.description: subtitle
    Keys.onReturnPressed: control.clicked()
    Keys.onEnterPressed: control.clicked()
    Accessible.onPressAction: if (control.enabled) control.clicked()

    contentItem: RowContent {
        control: control
        subtitle: control.subtitle
        color: control.color
        rightSpace: end.width > 0 ? end.width + control.spacing : 0
    }

    background: Rectangle {
        radius: Theme.radius
        color: control.highlighted ? Theme.withAlpha(Theme.accentColor, 0.14) : "transparent"

        StateLayer {
            control: control
            radius: parent.radius
        }
        FocusRing {
            control: control
            gap: -2
            radius: parent.radius
        }
    }

    Row {
        id: end
        anchors.right: parent.right
        anchors.rightMargin: control.rightPadding
        anchors.verticalCenter: parent.verticalCenter
        spacing: 8
    }
    HoverHandler {
        cursorShape: Qt.PointingHandCursor
    }
}
