import QtQuick
import Tavello

/// How many replies a question has; nothing when there are none.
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
        text: replies.worded ? qsTr("%n respuestas", "", replies.count) : replies.count
        size: 12
        color: Theme.mutedTextColor
        Accessible.name: qsTr("%n respuestas", "", replies.count)
    }
}
