import QtQuick
import Tavello

/// Who wrote something, with a ring for those who teach.
UserAvatar {
    id: avatar

    required property forumPerson person

    diameter: 30
    name: person.name
    source: person.avatarUrl

    Rectangle {
        anchors.fill: parent
        anchors.margins: -2
        visible: avatar.person.isTeacher
        radius: width / 2
        color: "transparent"
        border.width: 1.5
        border.color: Theme.accentTextColor
    }
}
