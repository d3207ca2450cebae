import QtQuick
import Tavello
import Tavello.Forums

/// A question in a list over many forums.
Clickable {
    id: item

    required property forumQuestionSummary row
    property bool selected: false
    property bool deletable: false
    /// It opens in place of the list.
    property bool opensPage: false

    signal deletionRequested

    readonly property string stateText: row.isResolved ? qsTr("Resuelta") : row.isClosed ? qsTr("Cerrada") : row.isAnswered ? qsTr("Respondida") : qsTr("Sin respuesta")

    implicitHeight: column.height + 24
    text: row.body
    Accessible.description: stateText + ", " + row.courseName

    background: ClickSurface {
        radius: 12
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
                    text: ForumClock.ago(isNaN(item.row.lastActivity) ? item.row.createdAt : item.row.lastActivity)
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

                        MenuItem {
                            danger: true
                            icon.name: "trash-2"
                            text: qsTr("Eliminar pregunta")
                            onTriggered: item.deletionRequested()
                        }
                    }
                }
            }
            Label {
                width: parent.width
                text: item.row.isHidden ? qsTr("Este mensaje está oculto.") : item.row.body.replace(/\s+/g, " ").trim()
                font.italic: item.row.isHidden
                size: 13.5
                weight: item.selected ? Font.DemiBold : Font.Medium
                wrapMode: Text.Wrap
                maximumLineCount: 3
                elide: Text.ElideRight
            }
            Row {
                spacing: 10

                Badge {
                    text: item.stateText
                    tone: item.row.isResolved ? Theme.successColor : item.row.isClosed ? Theme.mutedTextColor : item.row.isAnswered ? Theme.accentColor : Theme.warningColor
                }
                Row {
                    anchors.verticalCenter: parent.verticalCenter
                    visible: item.row.replyCount > 0
                    spacing: 4

                    SvgIcon {
                        anchors.verticalCenter: parent.verticalCenter
                        size: 13
                        name: "message-circle"
                        color: Theme.mutedTextColor
                    }
                    Label {
                        text: item.row.replyCount
                        size: 12
                        color: Theme.mutedTextColor
                        Accessible.name: qsTr("%n respuestas", "", item.row.replyCount)
                    }
                }
                Label {
                    anchors.verticalCenter: parent.verticalCenter
                    visible: !item.row.isMine
                    text: item.row.author.name
                    size: 12
                    color: Theme.mutedTextColor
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
