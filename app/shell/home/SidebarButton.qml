import QtQuick
import Tavello

/// A line of the sidebar. Without room for its text that is its tooltip.
Clickable {
    id: control

    property bool collapsed: false
    /// Inside a group: smaller, with a dot in place of the icon.
    property bool inner: false
    property bool quiet: false
    property bool locked: false
    property string lockReason
    property int badge: 0
    /// Of a group: "chevron-up" while it is open.
    property string arrow

    readonly property color tone: checked ? Theme.accentTextColor : locked ? Theme.scaleColorOpacity(Theme.mutedTextColor, 0.75) : quiet ? Theme.mutedTextColor : Theme.textColor

    implicitHeight: Math.max(inner ? 34 : 40, label.implicitHeight + 12)
    topInset: 1
    bottomInset: 1
    icon.width: 20
    size: inner ? 13 : 14
    font.weight: checked ? Font.ExtraBold : Font.Normal
    Accessible.description: locked ? lockReason : [unfolded.text, badge > 0 ? badge : ""].filter(part => part !== "").join(", ")

    contentItem: Item {
        SvgIcon {
            x: 16
            anchors.verticalCenter: parent.verticalCenter
            visible: !control.inner
            size: 20
            name: control.icon.name
            color: control.checked || control.locked ? control.tone : Theme.mutedTextColor

            Behavior on color {
                ColorAnimation { duration: Theme.calm }
            }
        }
        Rectangle {
            x: 36
            anchors.verticalCenter: parent.verticalCenter
            visible: control.inner
            width: 4
            height: 4
            radius: 2
            color: control.tone
        }
        Label {
            id: label
            x: control.inner ? 50 : 48
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width - x - (end.width > 0 ? end.width + 8 : 0) - 12
            opacity: control.collapsed ? 0 : 1
            visible: opacity > 0
            text: control.text
            font: control.font
            color: control.tone
            wrapMode: control.collapsed ? Text.NoWrap : Text.Wrap
            lineHeight: 1
            maximumLineCount: 2
            elide: Text.ElideRight
            Accessible.ignored: true

            Behavior on opacity {
                NumberAnimation { duration: Theme.quick }
            }
            Behavior on color {
                ColorAnimation { duration: Theme.calm }
            }
        }
        Row {
            id: end
            anchors.right: parent.right
            anchors.rightMargin: 12
            anchors.verticalCenter: parent.verticalCenter
            visible: !control.collapsed
            spacing: 6

            CountBadge {
                anchors.verticalCenter: parent.verticalCenter
                visible: control.badge > 0 && !control.locked
                count: control.badge
            }
            SvgIcon {
                anchors.verticalCenter: parent.verticalCenter
                visible: control.locked || control.arrow !== ""
                size: control.locked ? (control.inner ? 13 : 15) : 18
                name: control.locked ? "lock" : control.arrow
                color: Theme.mutedTextColor
            }
        }
    }

    background: ClickSurface {
        ringGap: -2
        color: control.checked && !control.inner ? Theme.withAlpha(Theme.accentColor, 0.15) : "transparent"

        Behavior on color {
            ColorAnimation { duration: Theme.calm }
        }
    }

    Spoken {
        id: unfolded
        due: control.activeFocus
        delay: 50
        text: control.arrow === "chevron-up" ? qsTr("Abierto") : control.arrow ? qsTr("Cerrado") : ""
    }
    ToolTip {
        text: control.locked ? control.text + "\n" + control.lockReason : control.collapsed ? control.text : ""
        pressed: control.pressed
        focused: control.visualFocus
    }
}
