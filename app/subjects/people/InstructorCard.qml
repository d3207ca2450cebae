import QtQuick
import Tavello

/// An instructor beside what they teach. It leads to their profile, and takes no room while there is none.
Clickable {
    id: card

    property alias userId: instructor.userId
    /// Their first one, the only one that stands on a course's page.
    property bool withBadge: false
    readonly property instructorPublicProfile profile: instructor.profile

    visible: instructor.found
    implicitWidth: 360
    implicitHeight: visible ? Math.max(100, texts.height + 16) : 0
    text: profile.name
    Accessible.description: [instructor.summary, qsTr("Ver perfil")].join(", ")
    onClicked: sheet.open()

    InstructorProfile {
        id: instructor
    }
    InstructorSheet {
        id: sheet
        instructor: instructor
    }
    contentItem: Item {
        UserAvatar {
            x: 8
            anchors.verticalCenter: parent.verticalCenter
            diameter: 84
            source: card.profile.avatarUrl
            name: card.profile.name
        }
        Column {
            id: texts
            anchors.verticalCenter: parent.verticalCenter
            x: 108
            width: parent.width - x - 8
            spacing: 3

            Row {
                width: parent.width
                spacing: 5

                Label {
                    width: Math.min(implicitWidth, parent.width - (mark.visible ? 19 : 0))
                    text: card.profile.name
                    size: 15
                    weight: Font.Bold
                    elide: Text.ElideRight
                    Accessible.ignored: true
                }
                VerifiedTitleSeal {
                    id: mark
                    anchors.verticalCenter: parent.verticalCenter
                    visible: card.profile.windowTitleVerified
                }
            }
            Muted { text: instructor.summary; weight: card.profile.handle ? Font.DemiBold : Font.Normal }
            Muted { text: card.profile.instructorTitle || card.profile.degreeTitle; maximumLineCount: 2; wrapMode: Text.Wrap }
            Repeater {
                model: card.withBadge ? card.profile.badges.slice(0, 1) : []

                ProfileBadgeTile {
                    required property profileBadge modelData

                    width: parent?.width ?? 0
                    wide: true
                    badge: modelData
                }
            }
            Label { text: qsTr("Ver perfil"); size: 12.5; weight: Font.DemiBold; color: Theme.accentTextColor; Accessible.ignored: true }
        }
    }

    component Muted: Label {
        width: parent.width
        visible: text !== ""
        size: 12.5
        color: Theme.mutedTextColor
        elide: Text.ElideRight
        Accessible.ignored: true
    }
}
