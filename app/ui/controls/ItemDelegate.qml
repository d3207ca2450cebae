import QtQuick
import Tavello

/// A row of a list or menu: an icon, a text, and what the screen puts at its end.
Clickable {
    id: control

    property string subtitle
    /// It is the one that is chosen.
    property bool highlighted: false
    /// The keys are on it. The keyboard itself may be elsewhere, as in a drop-down.
    property bool underKeys: activeFocus
    property color color: highlighted ? Theme.accentTextColor : Theme.textColor
    default property alias trailing: end.data

    implicitHeight: Math.max(implicitContentHeight + topPadding + bottomPadding, Theme.controlHeight)
    horizontalPadding: 12
    verticalPadding: 8
    spacing: 12
    icon.width: 18
    icon.height: 18
    font.weight: highlighted ? Font.DemiBold : Font.Normal
    Accessible.role: Accessible.ListItem
    Accessible.description: subtitle

    contentItem: RowContent {
        control: control
        subtitle: control.subtitle
        color: control.color
        rightSpace: end.width > 0 ? end.width + control.spacing : 0
    }

    background: ClickSurface {
        color: control.highlighted ? Theme.withAlpha(Theme.accentColor, 0.14) : "transparent"
        ringGap: -2
        ringed: control.underKeys
    }

    Row {
        id: end
        anchors.right: parent.right
        anchors.rightMargin: control.rightPadding
        anchors.verticalCenter: parent.verticalCenter
        spacing: 8
    }
}
