import QtQuick
import QtQuick.Templates as T
import Tavello

T.MenuItem {
    id: control

    /// For what can't be undone.
    property bool danger: false
    /// Says why it is disabled, or what it does.
    property string toolTip

    hoverEnabled: (menu as Menu)?.pointed ?? true
    activeFocusOnTab: visible // or the arrow keys would stop at it
    implicitWidth: visible ? implicitContentWidth + leftPadding + rightPadding : 0
    implicitHeight: visible ? Math.max(implicitContentHeight + topPadding + bottomPadding, 38) : 0
    leftPadding: 12
    rightPadding: checkable || subMenu ? 36 : 16
    verticalPadding: 6
    spacing: 12
    icon.width: 18
    icon.height: 18
    font.family: Theme.fontFamily
    font.pixelSize: Theme.textSize(14)
    font.weight: checkable && checked ? Font.DemiBold : Font.Normal
    opacity: enabled ? 1 : 0.45
    Accessible.description: toolTip
    onDoubleClicked: {} // counts once, also while the menu fades

    contentItem: RowContent {
        control: control
        color: control.danger ? Theme.errorTextColor : Theme.textColor
    }

    indicator: SvgIcon {
        x: control.width - width - 12
        anchors.verticalCenter: parent?.verticalCenter
        visible: control.checkable && control.checked
        size: 16
        name: "check"
        color: Theme.accentTextColor
    }

    arrow: SvgIcon {
        x: control.width - width - 10
        anchors.verticalCenter: parent?.verticalCenter
        visible: control.subMenu !== null
        size: 16
        name: "chevron-right"
        color: Theme.mutedTextColor
    }

    background: ClickSurface {
        radius: Theme.radius - 2
        veilColor: control.danger ? Theme.errorTextColor : Theme.textColor
        ringGap: -2
        lit: control.highlighted
    }

    ClickHandler {}
    ToolTip {
        text: control.toolTip
    }
}
