pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Operator

/// An instructor's title with what stands behind it, and the decision.
Column {
    id: item

    required property reviewedTitle row
    readonly property string name: row.name || qsTr("Instructor")

    signal decided(status: string)

    /// The keyboard goes on here.
    function begin() {
        answer.begin();
    }

    bottomPadding: 4 // for the ring around what the keyboard is on
    spacing: 12

    Divider {}
    Item {
        width: parent.width
        height: Math.max(44, facts.height)

        UserAvatar {
            diameter: 44
            source: item.row.avatarUrl
            name: item.name
        }
        Column {
            id: facts
            x: 56
            width: parent.width - x - (badges.width > 0 ? badges.width + 12 : 0)
            spacing: 3

            Row {
                width: parent.width
                spacing: 8

                Label {
                    width: Math.min(implicitWidth, parent.width - chip.width - 8)
                    anchors.verticalCenter: parent.verticalCenter
                    text: item.name
                    weight: Font.Bold
                    elide: Text.ElideRight
                }
                Badge {
                    id: chip
                    kind: "title"
                    code: item.row.status
                }
            }
            Label {
                width: parent.width
                text: item.row.email
                size: 12
                color: Theme.mutedTextColor
                elide: Text.ElideRight
            }
            Label {
                width: parent.width
                text: "“" + item.row.title + "”"
                weight: Font.DemiBold
                wrapMode: Text.Wrap
            }
            Label {
                width: parent.width
                visible: text !== ""
                text: item.row.credentials
                size: 12
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
        }
        Row {
            id: badges
            anchors.right: parent.right
            spacing: 6

            Repeater {
                model: item.row.badges.slice(0, 5)

                SizedNetworkImage {
                    id: badge

                    required property profileBadge modelData

                    size: 40
                    source: !Theme.light && modelData.darkUrl !== "" ? modelData.darkUrl : modelData.url
                    fit: NetworkImage.Contain
                    Accessible.ignored: false
                    Accessible.role: Accessible.Graphic
                    Accessible.name: modelData.description

                    SvgIcon {
                        anchors.centerIn: parent
                        size: 16
                        name: "image"
                        color: Theme.mutedTextColor
                    }
                    ToolTip {
                        text: badge.modelData.description
                    }
                }
            }
        }
    }
    ReviewAnswer {
        id: answer
        subject: item.name
        status: item.row.status
        noteLabel: qsTr("Nota para el instructor (opcional, la ve en su perfil si queda no verificado)")
        note: TitleReviews.noteFor(item.row)
        saving: TitleReviews.busy.includes(item.row.id)
        onNoteEdited: note => TitleReviews.keepNote(item.row.id, note)
        onDecided: status => item.decided(status)
    }
}
