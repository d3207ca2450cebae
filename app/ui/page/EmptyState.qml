import QtQuick
import Tavello

/// Stands where there is nothing yet, or nothing that the filters let through, and says what to do about it.
Item {
    id: empty

    property string iconName
    property string title
    property string text
    /// Of the one button; without it there is none.
    property string actionText
    property string actionIcon

    signal actionRequested

    implicitWidth: parent?.width ?? 0
    implicitHeight: column.height + 2 * 56
    Accessible.role: Accessible.StaticText
    Accessible.name: [title.replace(/\.$/, ""), text].filter(part => part).join(". ")

    Spoken {}
    Column {
        id: column
        y: 56
        anchors.horizontalCenter: parent.horizontalCenter
        width: Math.min(parent.width - 48, 460)
        spacing: 8

        SvgIcon {
            anchors.horizontalCenter: parent.horizontalCenter
            visible: name !== ""
            size: 40
            name: empty.iconName
            color: Theme.mutedTextColor
        }
        Label {
            width: parent.width
            topPadding: 8
            horizontalAlignment: Text.AlignHCenter
            text: empty.title
            size: 16
            weight: Font.DemiBold
            wrapMode: Text.Wrap
            Accessible.ignored: true
        }
        Label {
            width: parent.width
            visible: text !== ""
            horizontalAlignment: Text.AlignHCenter
            text: empty.text
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
            Accessible.ignored: true
        }
        Item {
            width: 1
            height: 4
        }
        Button {
            anchors.horizontalCenter: parent.horizontalCenter
            visible: text !== ""
            kind: Button.Tonal
            text: empty.actionText
            icon.name: empty.actionIcon
            onClicked: empty.actionRequested()
        }
    }
}
