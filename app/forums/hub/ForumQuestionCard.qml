import QtQuick
import Tavello
import Tavello.Forums

/// A question as those list it who answer: who asks comes first.
Clickable {
    id: card

    required property forumQuestionSummary row
    /// See ForumQuestionsState.statesOf().
    required property var states

    implicitHeight: column.height + 24
    text: body.text
    Accessible.description: (badges.itemAt(badges.count - 1) as Badge)?.text + ", " + author.text + ", " + row.courseName

    background: ClickSurface {
        radius: 12
        ringGap: -2
        color: Theme.surfaceColor
        border.width: 1
        border.color: Theme.edgeColor
    }
    contentItem: Item {
        ForumAvatar {
            x: 14
            y: 14
            diameter: 36
            person: card.row.author
        }
        Column {
            id: column
            x: 64
            y: 12
            width: parent.width - x - 44
            spacing: 4

            Flow {
                width: parent.width
                spacing: 8

                Label {
                    id: author
                    width: Math.min(implicitWidth, parent.width)
                    text: card.row.isMine ? qsTr("Vos") : card.row.author.name
                    weight: Font.Bold
                    elide: Text.ElideRight
                }
                Label {
                    height: author.height
                    verticalAlignment: Text.AlignVCenter
                    text: PastTime.ago(isNaN(card.row.lastActivity) ? card.row.createdAt : card.row.lastActivity)
                    size: 12
                    color: Theme.mutedTextColor
                }
                Repeater {
                    id: badges
                    model: card.states

                    Badge {
                        required property string modelData

                        kind: "question"
                        code: modelData
                    }
                }
            }
            ForumQuestionText {
                id: body
                width: parent.width
                question: card.row
                lineHeight: 1.2
            }
            Item {
                width: parent.width
                height: course.height

                SvgIcon {
                    anchors.verticalCenter: parent.verticalCenter
                    size: 13
                    name: "book-open"
                    color: Theme.mutedTextColor
                }
                Label {
                    id: course
                    x: 18
                    width: Math.min(implicitWidth, parent.width - x - (replies.visible ? replies.width + 16 : 0))
                    text: card.row.courseName
                    size: 12
                    color: Theme.mutedTextColor
                    elide: Text.ElideRight
                }
                ForumReplyCount {
                    id: replies
                    x: course.x + course.width + 16
                    anchors.verticalCenter: parent.verticalCenter
                    count: card.row.replyCount
                    worded: true
                }
            }
        }
        SvgIcon {
            anchors.right: parent.right
            anchors.rightMargin: 14
            anchors.verticalCenter: parent.verticalCenter
            size: 16
            name: "chevron-right"
            color: Theme.mutedTextColor
        }
    }
}
