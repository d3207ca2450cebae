pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Student

/// A student takes the quiz of a step.
Page {
    id: screen

    required property string stepId
    property string courseId

    readonly property QuizSitting sitting: QuizSittings.open(stepId, courseId)
    readonly property studentQuiz quiz: sitting.quiz
    readonly property int view: sitting.view

    function askAboutGaps() {
        const open = sitting.unanswered;
        const question = Dialogs.ask(screen, {
            title: qsTr("¿Enviar tus respuestas?"),
            text: qsTr("Te quedan %n preguntas sin responder.", "", open.length),
            acceptText: qsTr("Enviar"),
            rejectText: qsTr("Volver"),
            careful: true
        }, () => sitting.send(true));
        question.closed.connect(() => {
            if (screen.sitting?.sending === false)
                (questions.itemAt(open[0]) as QuizQuestionCard)?.takeFocus();
        });
    }

    maximumWidth: 820
    above: SuspendedInstitutionNotices {}
    title: quiz.title || qsTr("Cuestionario")
    subtitle: {
        if (!sitting.reading.loaded)
            return "";
        const facts = [qsTr("Se aprueba con %1 %").arg(quiz.passingGrade)];
        facts.push(quiz.maxAttempts > 0 ? qsTr("Intentos: %1 de %2").arg(quiz.attemptsUsed).arg(quiz.maxAttempts) : qsTr("Intentos sin límite"));
        if (quiz.bestPercent >= 0)
            facts.push(qsTr("Mejor resultado: %1 %").arg(quiz.bestPercent));
        return facts.join(" · ");
    }
    backText: qsTr("Volver")
    reading: sitting.reading
    failureTitle: qsTr("No se pudo cargar el cuestionario")
    onBackRequested: HomeShell.back()
    onRetryRequested: sitting.reload()
    onViewChanged: contentY = 0
    Component.onDestruction: sitting.close()

    Connections {
        target: screen.sitting
        function onLacksAnswers() { screen.askAboutGaps() }
    }

    Notice {
        visible: text !== ""
        kind: screen.view === QuizSitting.NoAttempts ? Notice.Error : screen.quiz.passed ? Notice.Success : Notice.Info
        text: {
            switch (screen.view) {
            case QuizSitting.NoQuestions: return qsTr("Este cuestionario todavía no tiene preguntas.");
            case QuizSitting.PassedAndClosed: return qsTr("Aprobaste este cuestionario y ya usaste todos los intentos.");
            case QuizSitting.NoAttempts: return qsTr("No te quedan intentos para este cuestionario.");
            case QuizSitting.Questions: return screen.quiz.passed ? qsTr("Ya aprobaste este cuestionario con %1 %. Si enviás otras respuestas, usás un intento más.").arg(Math.max(0, screen.quiz.bestPercent)) : "";
            }
            return "";
        }
    }
    Notice {
        visible: screen.view === QuizSitting.Questions && screen.quiz.maxAttempts > 0 && screen.quiz.attemptsUsed === screen.quiz.maxAttempts - 1
        kind: Notice.Warning
        text: qsTr("Este es tu último intento.")
    }
    QuizResult {
        width: parent.width
        visible: screen.view === QuizSitting.Result
        quiz: screen.quiz
        result: screen.sitting.result
        questions: visible ? screen.sitting.questions : []
        onRetryRequested: {
            screen.sitting.startAgain();
            (questions.itemAt(0) as QuizQuestionCard)?.takeFocus();
        }
        onLeaveRequested: HomeShell.back()
        onVisibleChanged: {
            if (visible)
                takeFocus();
        }
    }
    Repeater {
        id: questions
        model: screen.view === QuizSitting.Questions ? screen.sitting.questions : []

        QuizQuestionCard {
            sitting: screen.sitting
            // Of a long exam only what is near is drawn. The heading above lies within a screen's height.
            opacity: y + height > screen.contentY - 2 * screen.height && y < screen.contentY + 2 * screen.height ? 1 : 0
        }
    }
    Notice {
        visible: screen.view === QuizSitting.Questions && screen.sitting.unsure
        kind: Notice.Warning
        title: qsTr("Se cortó la conexión mientras enviábamos tus respuestas")
        text: qsTr("Tus respuestas siguen acá. Si el intento ya se registró, al volver a enviarlas ves su resultado y no gastás otro.")
    }
    Row {
        visible: screen.view === QuizSitting.Questions
        topPadding: 8
        spacing: 16

        Button {
            id: button
            busy: screen.sitting.sending
            text: qsTr("Enviar respuestas")
            onClicked: screen.sitting.send()
        }
        Label {
            anchors.verticalCenter: button.verticalCenter
            visible: screen.sitting.unanswered.length > 0 && !screen.sitting.unsure
            text: qsTr("%n preguntas sin responder", "", screen.sitting.unanswered.length)
            size: 13
            color: Theme.mutedTextColor
        }
    }
}
