pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Player

/// How far the student is in a course, and the button that goes on.
Card {
    id: card

    required property CourseScreenState course
    property bool opening: false

    readonly property bool done: course.stepCount > 0 && course.next.name === ""
    readonly property shownState result: States.of("result", course.grade)
    readonly property color tone: Theme.readable(Theme.stateColors[result.tone])

    signal play

    padding: 24
    spacing: 20

    Item {
        width: parent?.width ?? 0
        height: Math.max(percent.height, facts.height)

        Label {
            id: percent
            anchors.verticalCenter: parent.verticalCenter
            text: bar.text
            size: 42
            weight: Font.Bold
            font.letterSpacing: -1.5
            color: Theme.accentTextColor
            Accessible.name: qsTr("Avance del curso: %1").arg(text)
        }
        Column {
            id: facts
            x: percent.width + 24
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width - x
            spacing: 10

            Label {
                width: parent.width
                visible: card.course.stepCount > 0
                text: card.course.progressText
                weight: Font.DemiBold
                wrapMode: Text.Wrap
            }
            ProgressBar {
                id: bar
                width: parent.width
                thickness: 8
                value: card.course.progress
                Accessible.ignored: true
            }
            Flow {
                width: parent.width
                spacing: 8

                MetaItem {
                    iconName: "layout-list"
                    text: card.course.chapterCount > 0 ? qsTr("%n capítulos", "", card.course.chapterCount) : ""
                }
                Repeater {
                    model: ContentLabels.of(card.course.contents)

                    MetaItem {
                        required property var modelData
                        iconName: modelData.icon
                        text: modelData.text
                    }
                }
            }
        }
    }
    CourseNextStep {
        width: parent?.width ?? 0
        visible: card.course.stepCount > 0
        course: card.course
        done: card.done
        opening: card.opening
        onPlay: card.play()
    }
    Item {
        width: parent?.width ?? 0
        height: standing.height
        visible: card.course.gradeKnown

        SvgIcon {
            y: Math.max(0, (Theme.textSize(14) * 1.2 - height) / 2)
            size: 18
            name: card.result.iconName || "help-circle"
            color: card.tone
        }
        Column {
            id: standing
            x: 28
            width: parent.width - x
            spacing: 2

            Label {
                width: parent.width
                text: card.course.gradeTitle || qsTr("Todavía no hay un estado para este curso")
                weight: Font.DemiBold
                color: card.tone
                wrapMode: Text.Wrap
            }
            Label {
                width: parent.width
                visible: text !== ""
                text: card.course.grade === "" ? qsTr("Va a aparecer cuando empieces a avanzar.") : card.course.gradeDetail
                size: 13
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
            Button {
                x: -horizontalPadding
                visible: card.course.owesAssignments && !card.done
                kind: Button.Text
                size: 12
                text: qsTr("Ver trabajos prácticos")
                onClicked: HomeShell.open("my_assignments", {productId: "course:" + card.course.courseId})
            }
        }
    }
}
