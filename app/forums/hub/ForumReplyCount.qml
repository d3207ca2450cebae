import QtQuick
import Tavello

/// How many messages follow a question; nothing when there are none. They may all be of its author, and no reply.
Row {
    id: replies

    required property int count
    property bool worded: false

    visible: count > 0
    spacing: 4

    SvgIcon {
        anchors.verticalCenter: parent.verticalCenter
        size: 13
        name: "message-circle"
        color: Theme.mutedTextColor
    }
    Label {
        text: replies.worded ? qsTr("%n mensajes más", "", replies.count) : replies.count
        size: 12
        color: Theme.mutedTextColor
        Accessible.name: qsTr("%n mensajes más", "", replies.count)
    }
}
