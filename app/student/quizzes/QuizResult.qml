pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Student

/// What came of an attempt at a quiz.
Card {
    id: card

    required property studentQuiz quiz
    required property quizAttempt result
    /// Of `quizQuestion`.
    required property var questions

    /// It was counted, but nobody knows how it went.
    readonly property bool unknown: result.percent < 0
    readonly property color tone: unknown ? Theme.accentTextColor : result.passed ? Theme.successTextColor : Theme.errorTextColor

    signal retryRequested
    signal leaveRequested

    /// A screen reader says how it went, and a key still pressed starts nothing anew.
    function takeFocus() {
        title.forceActiveFocus(Qt.OtherFocusReason);
    }

    padding: 24

    Row {
        id: title
        width: parent.width
        spacing: 12
        Accessible.role: Accessible.Heading
        Accessible.name: heading.text + ". " + score.text
        Accessible.focusable: true
        // From what is no stop itself, Tab would begin at the top of the page.
        Keys.onTabPressed: nextItemInFocusChain().forceActiveFocus(Qt.TabFocusReason)

        SvgIcon {
            anchors.verticalCenter: parent.verticalCenter
            size: 28
            name: card.unknown ? "info" : card.result.passed ? "check-circle-2" : "x-circle"
            color: card.tone
        }
        Label {
            id: heading
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width - 40
            text: card.unknown ? qsTr("Tu intento quedó registrado") : card.result.passed ? qsTr("¡Aprobaste!") : qsTr("No aprobaste")
            size: 20
            weight: Font.Bold
            color: card.tone
            lineHeight: 1
            wrapMode: Text.Wrap
            Accessible.ignored: true
        }
    }
    Label {
        id: score
        width: parent.width
        text: {
            if (card.unknown)
                return qsTr("Se cortó la conexión antes de que llegara el resultado. Tu mejor resultado hasta ahora es %1 %.").arg(card.quiz.bestPercent);
            if (card.result.total === 0)
                return qsTr("Estas preguntas no llevan puntaje.");
            return [
                qsTr("Obtuviste %1 %").arg(card.result.percent),
                card.result.total > 0 ? qsTr("%1 de %2 respuestas correctas").arg(card.result.score).arg(card.result.total) : "",
                qsTr("Se aprueba con %1 %").arg(card.result.passingGrade)
            ].filter(text => text).join(" · ");
        }
        wrapMode: Text.Wrap
    }
    Label {
        width: parent.width
        visible: text !== ""
        text: card.result.attemptsLeft === 0 ? qsTr("No te quedan intentos.") : card.result.attemptsLeft > 0 ? qsTr("Te quedan %n intentos.", "", card.result.attemptsLeft) : ""
        size: 13
        color: Theme.mutedTextColor
    }
    Label {
        width: parent.width
        visible: card.result.passed
        text: qsTr("El paso ya figura como completado en tu curso.")
        size: 13
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    Column {
        width: parent.width
        topPadding: 4
        spacing: 10
        visible: Object.keys(card.result.correct).length > 0

        Repeater {
            model: card.questions

            Row {
                id: row

                required property quizQuestion modelData
                required property int index

                readonly property var correct: card.result.correct[modelData.id]

                width: parent?.width ?? 0
                spacing: 10
                visible: correct !== undefined
                Accessible.role: Accessible.ListItem
                Accessible.name: text.text + ": " + (correct ? qsTr("correcta") : qsTr("incorrecta"))

                SvgIcon {
                    size: 18
                    name: row.correct ? "check" : "x"
                    color: row.correct ? Theme.successTextColor : Theme.errorTextColor
                }
                Label {
                    id: text
                    width: parent.width - 28
                    text: (row.index + 1) + ". " + row.modelData.text
                    size: 13
                    color: Theme.mutedTextColor
                    wrapMode: Text.Wrap
                    maximumLineCount: 2
                    elide: Text.ElideRight
                    Accessible.ignored: true
                }
            }
        }
    }
    Row {
        topPadding: 8
        spacing: 8

        Button {
            visible: !card.result.passed && card.result.attemptsLeft !== 0
            text: qsTr("Volver a intentar")
            icon.name: "rotate-ccw"
            onClicked: card.retryRequested()
        }
        Button {
            kind: Button.Outlined
            text: qsTr("Volver")
            onClicked: card.leaveRequested()
        }
    }
}
