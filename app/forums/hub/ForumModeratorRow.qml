import QtQuick
import Tavello
import Tavello.Forums

/// Somebody who moderates a forum or could, with the button that changes it.
Item {
    id: entry

    required property forumPerson row
    required property string changingId
    property string note
    property alias action: button.text
    property alias kind: button.kind

    signal clicked

    implicitHeight: 52

    ForumAvatar {
        anchors.verticalCenter: parent.verticalCenter
        x: 2
        diameter: 32
        person: entry.row
    }
    Column {
        x: 46
        anchors.verticalCenter: parent.verticalCenter
        width: button.x - x - 12
        spacing: 2

        Label {
            width: parent.width
            text: entry.row.name
            weight: Font.DemiBold
            elide: Text.ElideRight
        }
        Label {
            width: parent.width
            visible: text !== ""
            text: entry.note
            size: 12
            color: Theme.mutedTextColor
            elide: Text.ElideRight
        }
    }
    Button {
        id: button
        anchors.right: parent.right
        anchors.rightMargin: 16 // a scroll bar
        anchors.verticalCenter: parent.verticalCenter
        enabled: entry.changingId === ""
        busy: entry.changingId === entry.row.id
        size: 12.5
        Accessible.name: text + ": " + entry.row.name
        onClicked: entry.clicked()
    }
    Divider {
        anchors.bottom: parent.bottom
        width: parent.width
    }
}
