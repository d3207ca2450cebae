import QtQuick
import QtQuick.Templates as T
import Tavello

/// A row of a list or menu: an icon, a text, and what the screen puts at its end.
T.ItemDelegate {
    id: control

    property real size: 14
    property string subtitle
    /// The keys are on it. The keyboard itself may be elsewhere, as in a drop-down.
    property bool underKeys: activeFocus
    property color color: highlighted ? Theme.accentTextColor : Theme.textColor
    default property alias trailing: end.data

    implicitWidth: implicitContentWidth + leftPadding + rightPadding
    implicitHeight: Math.max(implicitContentHeight + topPadding + bottomPadding, Theme.controlHeight)
    horizontalPadding: 12
    verticalPadding: 8
    spacing: 12
    icon.width: 18
    icon.height: 18
    focusPolicy: Qt.StrongFocus
    font.family: Theme.fontFamily
    font.pixelSize: Theme.textSize(size)
    font.weight: highlighted ? Font.DemiBold : Font.Normal
    opacity: enabled ? 1 : 0.45
    Accessible.name: text
    Accessible.description: subtitle
    onDoubleClicked: {} // counts once, as on a Clickable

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
    ClickHandler {}
}
