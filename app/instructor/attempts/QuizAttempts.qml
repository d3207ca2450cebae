pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Instructor

/// The attempts of a student at a quiz to choose from, with the questions and answers of the chosen one.
Column {
    id: attempts

    required property QuizReviewState reviewState

    readonly property quizReview review: reviewState.review
    readonly property reviewedAttempt attempt: reviewState.attempt

    spacing: 16

    Flow {
        width: parent.width
        spacing: 8

        TabStop {}
        Repeater {
            model: attempts.review.attempts

            FilterTabChip {
                required property reviewedAttempt modelData
                required property int index

                selected: index === attempts.reviewState.chosen
                text: qsTr("Intento %1 · %2 %").arg(modelData.number).arg(modelData.percent)
                icon.name: modelData.passed ? "check" : "x"
                icon.width: 16
                spacing: 6
                accent: modelData.passed ? Theme.successColor : Theme.errorColor
                Accessible.description: modelData.passed ? qsTr("Aprobada") : qsTr("No aprobada")
                onClicked: attempts.reviewState.chosen = index
            }
        }
    }
    Label {
        width: parent.width
        text: [
            attempts.attempt.submittedText,
            qsTr("%1 de %2 correctas").arg(attempts.attempt.score).arg(attempts.attempt.total),
            qsTr("%1 %").arg(attempts.attempt.percent),
            attempts.attempt.passed ? qsTr("Aprobada") : qsTr("No aprobada")
        ].filter(text => text).join(" · ")
        size: 12.5
        weight: Font.Bold
        color: attempts.attempt.passed ? Theme.successTextColor : Theme.errorTextColor
        wrapMode: Text.Wrap
    }
    Repeater {
        model: attempts.reviewState.questions

        ReviewedAnswer {}
    }
    Label {
        width: parent.width
        visible: !attempts.review.showsKeys
        text: qsTr("La respuesta correcta solo la ve quien edita el curso.")
        size: 11.5
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
}
