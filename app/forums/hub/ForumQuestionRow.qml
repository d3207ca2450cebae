import QtQuick
import Tavello
import Tavello.Forums

/// A question as a student lists it.
Clickable {
    id: item

    required property forumQuestionSummary row
    /// See ForumQuestionsState.statesOf().
    required property var states
    property bool selected: false
    property bool deletable: false
    /// It opens in place of the list.
    property bool opensPage: false

    signal deletionRequested

    implicitHeight: column.height + 24
    text: body.text
    Accessible.description: (badges.itemAt(badges.count - 1) as Badge)?.text + ", " + row.courseName

    background: ClickSurface {
        radius: 12
        ringGap: -2
        color: item.selected ? Theme.withAlpha(Theme.accentColor, 0.08) : Theme.surfaceColor
        border.width: 1
        border.color: item.selected ? Theme.withAlpha(Theme.accentTextColor, 0.55) : Theme.edgeColor

        Behavior on color {
            ColorAnimation { duration: 180 }
        }
    }
    contentItem: Item {
        Column {
            id: column
            x: 14
            y: 12
            width: parent.width - 28 - (item.opensPage ? 24 : 0)
            spacing: 6

            Item {
                width: parent.width
                height: Math.max(course.height, time.height)

                Label {
                    id: course
                    width: parent.width - time.width - 8 - (item.deletable ? 28 : 0)
                    text: item.row.courseName
                    size: 12
                    weight: Font.DemiBold
                    color: Theme.mutedTextColor
                    elide: Text.ElideRight
                }
                Label {
                    id: time
                    anchors.right: parent.right
                    anchors.rightMargin: item.deletable ? 28 : 0
                    text: PastTime.ago(isNaN(item.row.lastActivity) ? item.row.createdAt : item.row.lastActivity)
                    size: 12
                    color: Theme.mutedTextColor
                }
                IconButton {
                    anchors.right: parent.right
                    anchors.verticalCenter: parent.verticalCenter
                    visible: item.deletable
                    size: 24
                    icon.name: "more-horizontal"
                    text: qsTr("Más opciones")
                    onClicked: menu.open()

                    Menu {
                        id: menu
                        x: parent.width - width

                        MenuItem {
                            danger: true
                            icon.name: "trash-2"
                            text: qsTr("Eliminar consulta")
                            onTriggered: item.deletionRequested()
                        }
                    }
                }
            }
            ForumQuestionText {
                id: body
                width: parent.width
                question: item.row
                weight: item.selected ? Font.DemiBold : Font.Medium
            }
            Row {
                width: parent.width
                spacing: 10

                Repeater {
                    id: badges
                    model: item.states

                    Badge {
                        required property string modelData

                        kind: "question"
                        code: modelData
                    }
                }
                ForumReplyCount {
                    anchors.verticalCenter: parent.verticalCenter
                    count: item.row.replyCount
                }
                Label {
                    anchors.verticalCenter: parent.verticalCenter
                    width: Math.min(implicitWidth, parent.width - x)
                    visible: !item.row.isMine
                    text: item.row.author.name
                    size: 12
                    color: Theme.mutedTextColor
                    elide: Text.ElideRight
                }
            }
        }
        SvgIcon {
            anchors.right: parent.right
            anchors.rightMargin: 12
            anchors.verticalCenter: parent.verticalCenter
            visible: item.opensPage
            size: 16
            name: "chevron-right"
            color: Theme.mutedTextColor
        }
    }
}
