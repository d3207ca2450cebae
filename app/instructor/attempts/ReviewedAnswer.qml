pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// A question of a quiz with what a student answered.
Column {
    id: answer

    required property reviewedQuestion row

    function toneOf(verdict: int): color {
        switch (verdict) {
        case QuizReviewState.Right: return Theme.successTextColor;
        case QuizReviewState.Wrong: return Theme.errorTextColor;
        case QuizReviewState.Ungraded: return Theme.accentTextColor;
        }
        return Theme.mutedTextColor;
    }

    width: parent?.width ?? 0
    spacing: 8
    Accessible.role: Accessible.Grouping
    Accessible.name: question.text + ", " + verdict.text

    Divider {
        width: parent.width
    }
    Item {
        width: parent.width
        height: question.height + 4

        Label {
            id: question
            y: 4
            width: parent.width - verdict.width - 16
            text: answer.row.id + ". " + answer.row.text
            size: 13
            weight: Font.DemiBold
            wrapMode: Text.Wrap
        }
        Label {
            id: verdict
            anchors.right: parent.right
            anchors.baseline: question.baseline
            text: {
                switch (answer.row.verdict) {
                case QuizReviewState.Right: return qsTr("Correcta");
                case QuizReviewState.Wrong: return qsTr("Incorrecta");
                }
                return qsTr("No se corrige");
            }
            size: 12
            weight: Font.Bold
            color: answer.row.verdict === QuizReviewState.Ungraded ? Theme.mutedTextColor : answer.toneOf(answer.row.verdict)
        }
    }
    Repeater {
        model: answer.row.choices

        Item {
            id: line

            required property reviewedChoice modelData

            readonly property color tone: answer.toneOf(modelData.verdict)

            width: parent?.width ?? 0
            height: choice.height
            Accessible.role: Accessible.ListItem
            Accessible.name: [modelData.text, note.text].filter(text => text).join(", ")

            Rectangle {
                y: (Theme.textSize(13) * 1.25 - height) / 2
                width: 16
                height: 16
                radius: 8
                color: "transparent"
                border.width: 1.5
                border.color: line.modelData.marked ? line.tone : Theme.outlineColor

                Rectangle {
                    anchors.centerIn: parent
                    visible: line.modelData.marked
                    width: 8
                    height: 8
                    radius: 4
                    color: line.tone
                }
            }
            Label {
                id: choice
                x: 26
                width: parent.width - x - (note.text ? note.width + 16 : 0)
                text: line.modelData.text
                size: 13
                weight: line.modelData.marked ? Font.DemiBold : Font.Normal
                color: line.modelData.marked ? Theme.textColor : Theme.mutedTextColor
                wrapMode: Text.Wrap
                Accessible.ignored: true
            }
            Label {
                id: note
                anchors.right: parent.right
                anchors.baseline: choice.baseline
                text: line.modelData.marked ? qsTr("Marcó") : line.modelData.verdict === QuizReviewState.Right ? qsTr("Correcta") : ""
                size: 12
                color: line.tone
                Accessible.ignored: true
            }
        }
    }
    Label {
        width: parent.width
        visible: answer.row.choices.length === 0
        text: answer.row.typed || qsTr("Sin respuesta")
        size: 12.5
        color: answer.row.typed ? Theme.textColor : Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
}
