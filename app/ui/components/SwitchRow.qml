import QtQuick
import Tavello

/// Something to turn on, with what it means. `checked` stays what its owner says: `toggled` only asks for the change.
Item {
    id: row

    property string title
    /// Beside the title.
    property string badge
    property string description
    property bool checked: false
    property bool possible: true
    /// The change is on its way.
    property bool saving: false
    /// Why it can't be turned on.
    property string hint

    signal toggled(bool on)

    width: parent?.width ?? 0
    height: Math.max(texts.height, control.height)

    Column {
        id: texts
        anchors.verticalCenter: parent.verticalCenter
        width: control.x - 48
        spacing: 2

        Row {
            width: parent.width
            spacing: 8

            Label {
                width: Math.min(implicitWidth, parent.width - (badge.visible ? badge.width + 8 : 0))
                text: row.title
                weight: Font.Medium
                wrapMode: Text.Wrap
            }
            Badge {
                id: badge
                anchors.verticalCenter: parent.verticalCenter
                visible: text !== ""
                text: row.badge
                tone: Theme.mutedTextColor
            }
        }
        Label {
            width: parent.width
            visible: text !== ""
            text: row.description
            size: 12
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
    }
    BusyIndicator {
        anchors.right: control.left
        anchors.rightMargin: 10
        anchors.verticalCenter: parent.verticalCenter
        visible: row.saving
        size: 16
    }
    Switch {
        id: control
        anchors.right: parent.right
        anchors.verticalCenter: parent.verticalCenter
        enabled: row.possible
        waiting: row.saving
        checked: row.checked
        Accessible.name: row.title
        Accessible.description: row.hint || row.description
        onToggled: {
            row.toggled(checked);
            checked = Qt.binding(() => row.checked);
        }
    }
    ToolTip {
        text: row.hint
    }
}
