/*
 * Holds a student's answers to a quiz, hands them in and shows the result. setAnswer() stores raw
 * answers; givenAnswers() filters them, both for counting the open questions and for sending.
 * submit() sets m_submitting and starts send(), which reads the quiz again after success and
 * failure alike.
 */
#include "quizattempt.h"

#include "applog.h"
#include "backenderror.h"
#include "courseplayer.h"
#include "snackbars.h"
#include "studentquiz.h"

static bool isChoice(const QJsonValue &question)
{
    // A question without a type counts as single choice.
    const QString type = question["type"].toString("single");
    return type == "single" || type == "multiple";
}

QJsonObject givenAnswers(const QJsonObject &quiz, const QJsonObject &answers)
{
    QJsonObject given;
    for (const QJsonValue &question : quiz["questions"].toArray()) {
        const QString id = question["id"].toString();
        const QJsonValue answer = answers[id];
        // Choices must come as a non-empty array and other answers as text: " 42 " is sent as
        // "42", while blanks, or a JSON number instead of a string, are left out.
        if (isChoice(question) && !answer.toArray().isEmpty())
            given[id] = answer.toArray();
        else if (const QString text = answer.toString().trimmed(); !isChoice(question) && !text.isEmpty())
            given[id] = text;
    }
    return given;
}

int countUnansweredQuestions(const QJsonObject &quiz, const QJsonObject &answers)
{
    const QJsonObject given = givenAnswers(quiz, answers);
    return int(std::ranges::count_if(quiz["questions"].toArray(), [&given](const QJsonValue &question) {
        // Questions of other types may stay empty without being counted.
        return (isChoice(question) || question["type"] == "numeric") && !given.contains(question["id"].toString());
    }));
}

int QuizAttemptState::unanswered() const
{
    return countUnansweredQuestions(m_quiz, m_answers);
}

void QuizAttemptState::setAnswer(const QString &questionId, const QJsonValue &answer)
{
    m_answers[questionId] = answer;
    Q_EMIT changed();
}

Task<> QuizAttemptState::read()
{
    try {
        m_quiz = co_await whileShown(loadStudentQuiz(m_stepId));
        m_errorText.clear();
    } catch (const BackendError &error) {
        debugLog("QUIZ", "get_quiz_for_student step=" + m_stepId + " falló: " + error.what());
        // When a reload fails, the quiz already on the screen stays, without an error text.
        if (m_quiz.isEmpty())
            m_errorText = errorUserText(error);
    }
    Q_EMIT changed();
}

void QuizAttemptState::submit()
{
    if (m_submitting || m_quiz.isEmpty())
        return;
    m_submitting = true;
    Q_EMIT changed();
    runDetached(send());
}

Task<> QuizAttemptState::send()
{
    try {
        m_result = co_await whileShown(submitQuizAttempt(m_stepId, givenAnswers(m_quiz, m_answers)));
        if (m_result["passed"] == true)
            runDetached(shared<CoursePlayer>().syncCompletedSteps(m_courseId));
    } catch (const BackendError &error) {
        debugLog("QUIZ", "submit_quiz_attempt step=" + m_stepId + " falló: " + error.what());
        // A State error carries a message for people; others get a fixed text.
        snackBars().show(error.kind == BackendError::Kind::State ? error.message
                : error.message.contains("No te quedan intentos") ? tr("No te quedan intentos para este cuestionario.")
                : tr("No se pudieron enviar tus respuestas. Probá de nuevo."),
            SnackBars::Error);
        // It may have been counted: nothing is sent a second time before the quiz is read again.
        if (error.kind == BackendError::Kind::Connection)
            m_quiz = {};
    }
    // After a lost connection it is the emptied quiz that keeps submit() closed until read()
    // succeeds.
    m_submitting = false;
    Q_EMIT changed();
    co_await read();
}
