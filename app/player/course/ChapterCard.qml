pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Player

/// A chapter with its progress. A click shows its steps, the round button plays it.
Rectangle {
    id: card

    required property chapterRow row
    required property var steps
    property bool opening: false

    readonly property bool completed: row.status === "completed"
    readonly property bool begun: row.status === "in_progress"
    readonly property string percent: row.progress > 0 ? qsTr("%1 %").arg(Math.round(row.progress * 100)) : ""
    readonly property color tone: completed ? Theme.successTextColor : begun ? Theme.accentTextColor : Theme.mutedTextColor

    signal toggled
    signal play(stepId: string)

    implicitHeight: header.height + list.height
    radius: Theme.radiusLarge
    color: Theme.surfaceColor
    border.color: Theme.borderColor

    Clickable {
        id: header
        width: parent.width
        height: texts.height + 32
        text: card.row.name
        Accessible.description: [card.row.open ? qsTr("Abierto") : qsTr("Cerrado"), card.percent, ContentLabels.summary(card.row.contents),
            card.row.duration].filter(Boolean).join(" · ")
        onClicked: card.toggled()

        background: ClickSurface {
            radius: card.radius
            ringGap: -2
        }

        Rectangle {
            x: 16
            anchors.verticalCenter: parent.verticalCenter
            width: 40
            height: 40
            radius: 20
            color: Theme.withAlpha(card.tone, 0.12)

            SvgIcon {
                anchors.centerIn: parent
                size: 20
                name: card.completed ? "check-circle-2" : card.begun ? "play-circle" : "circle-dashed"
                color: card.tone
            }
        }
        Column {
            id: texts
            x: 72
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width - x - 108
            spacing: 6

            Label {
                width: parent.width
                text: card.row.name
                Accessible.ignored: true
                size: 15
                weight: Font.Bold
                elide: Text.ElideRight
            }
            Label {
                width: parent.width
                visible: text !== ""
                text: card.row.description
                size: 13
                color: Theme.mutedTextColor
                elide: Text.ElideRight
            }
            Flow {
                width: parent.width
                spacing: 6

                Label {
                    visible: text !== ""
                    rightPadding: 8
                    text: card.percent
                    size: 12
                    weight: Font.Bold
                    color: card.tone
                }
                Repeater {
                    model: ContentLabels.of(card.row.contents)

                    MetaItem {
                        required property var modelData
                        iconName: modelData.icon
                        text: modelData.text
                    }
                }
                MetaItem {
                    iconName: "timer"
                    text: card.row.duration
                }
            }
            ProgressBar {
                width: parent.width
                visible: card.begun
                thickness: 4
                value: card.row.progress
                Accessible.ignored: true
            }
        }
        SvgIcon {
            x: parent.width - 96
            anchors.verticalCenter: parent.verticalCenter
            size: 18
            name: "chevron-down"
            color: Theme.mutedTextColor
            rotation: card.row.open ? 180 : 0

            Behavior on rotation {
                NumberAnimation { duration: Theme.calm; easing.type: Easing.OutCubic }
            }
        }
    }
    IconButton {
        anchors.right: parent.right
        anchors.rightMargin: 16
        y: (header.height - height) / 2
        size: 40
        icon.name: "play"
        color: Theme.accentTextColor
        enabled: !card.opening
        text: card.opening ? qsTr("Abriendo…") : qsTr("Abrir el capítulo")
        Accessible.name: text + ": " + card.row.name
        onClicked: card.play("")
    }
    Item {
        id: list
        y: header.height
        width: parent.width
        height: card.row.open ? column.height + 12 : 0
        visible: height > 0
        clip: true

        Behavior on height {
            NumberAnimation { duration: Theme.calm; easing.type: Easing.OutCubic }
        }

        Column {
            id: column
            x: 60
            width: parent.width - x - 16

            Repeater {
                model: card.row.open || list.visible ? card.steps : null

                ChapterStep {
                    width: parent?.width ?? 0
                    onClicked: card.play(row.id)
                }
            }
        }
    }
}
