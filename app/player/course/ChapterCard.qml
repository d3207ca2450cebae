pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// A chapter with its progress and its sections. The round button plays it.
Rectangle {
    id: card

    required property courseChapter row
    property bool opening: false

    readonly property bool completed: row.status === "completed"
    readonly property bool begun: row.status === "in_progress"
    readonly property color tone: completed ? Theme.successTextColor : begun ? Theme.accentTextColor : Theme.mutedTextColor

    signal play

    implicitHeight: texts.height + 32
    radius: Theme.radiusLarge
    color: Theme.surfaceColor
    border.color: Theme.borderColor

    Rectangle {
        x: 16
        y: (summary.height + 32 - height) / 2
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
        y: 16
        width: parent.width - x - 72
        spacing: 12

        Column {
            id: summary
            width: parent.width
            spacing: 6

            Label {
                width: parent.width
                text: card.row.name
                size: 15
                weight: Font.Bold
                elide: Text.ElideRight
                Accessible.role: Accessible.Heading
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
                    visible: card.row.progress > 0
                    rightPadding: 8
                    text: bar.text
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
                id: bar
                width: parent.width
                visible: card.begun
                thickness: 4
                value: card.row.progress
                Accessible.ignored: true
            }
        }
        Column {
            width: parent.width
            visible: card.row.namedSections.length > 0
            spacing: 6

            Repeater {
                model: card.row.namedSections

                MetaItem {
                    required property courseSection modelData
                    iconName: "chevron-right"
                    text: qsTr("%1 · %n pasos", "", modelData.stepCount).arg(modelData.name)
                }
            }
        }
    }
    IconButton {
        anchors.right: parent.right
        anchors.rightMargin: 16
        y: (summary.height + 32 - height) / 2
        size: 40
        icon.name: "play"
        color: Theme.accentTextColor
        enabled: !card.opening
        text: card.opening ? qsTr("Abriendo…") : qsTr("Abrir el capítulo")
        Accessible.name: text + ": " + card.row.name
        onClicked: card.play()
    }
}
