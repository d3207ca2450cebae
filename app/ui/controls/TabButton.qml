import QtQuick
import QtQuick.Templates as T
import Tavello

T.TabButton {
    id: control

    property real size: 14
    /// Shown beside the text, unless it is below 0.
    property int count: -1

    width: implicitWidth
    implicitWidth: implicitContentWidth + leftPadding + rightPadding
    implicitHeight: Math.max(implicitContentHeight + topPadding + bottomPadding, 44)
    horizontalPadding: 12
    verticalPadding: 8
    spacing: 8
    icon.width: 18
    icon.height: 18
    font.family: Theme.fontFamily
    font.pixelSize: Theme.textSize(size)
    font.weight: Font.DemiBold
    opacity: enabled ? 1 : 0.45
    Accessible.name: count >= 0 ? text + ", " + count : text

    contentItem: TabLabel {
        control: control
        count: control.count
    }

    background: Item {
        Rectangle {
            anchors.bottom: parent.bottom
            x: control.leftPadding
            width: control.availableWidth
            height: 2
            radius: 1
            color: Theme.accentTextColor
            scale: control.checked ? 1 : 0

            Behavior on scale {
                NumberAnimation { duration: Theme.calm; easing.type: Easing.OutCubic }
            }
        }
        FocusRing {
            control: control
            gap: -4
            radius: Theme.radiusSmall
        }
    }

    ClickHandler {}
}
