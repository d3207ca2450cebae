/*
 * Loads a quiz and hands in its answers through backend procedures that must return an object.
 * Both calls go through callForObject(), and failures reach the caller as BackendError.
 */
#include "studentquiz.h"

#include "backendclient.h"
#include "courseprogress.h"
#include "deltahtml.h"

static Task<QJsonObject> callForObject(QString procedure, QJsonObject parameters)
{
    const QJsonValue answer = co_await backend().call(procedure, parameters);
    // Counts as a connection failure, because it leaves open whether the call took effect;
    // QuizAttemptState then drops the quiz before reading it again.
    if (!answer.isObject())
        throw BackendError(BackendError::Kind::Connection, {}, procedure + " gave no object");
    co_return answer.toObject();
}

Task<QJsonObject> loadStudentQuiz(QString stepId)
{
    QJsonObject quiz = co_await callForObject("get_quiz_for_student", {{"p_step_id", stepId}});
    if (quiz["questions"].isArray())
        quiz["questions"] = replaceTextDeltasWithHtml(quiz["questions"].toArray());
    co_return QJsonObject(quiz);
}

Task<QJsonObject> submitQuizAttempt(QString stepId, QJsonObject answers)
{
    // The backend refuses a quiz whose earlier steps it doesn't know to be completed, so pending
    // progress is written first.
    co_await shared<CourseProgress>().finishWriting();
    try {
        co_return co_await callForObject("submit_quiz_attempt", {{"p_step_id", stepId}, {"p_answers", answers}});
    } catch (const BackendError &error) {
        if (!error.message.contains("step_not_reached"))
            throw;
        // Kind State makes QuizAttemptState show this message word for word.
        throw BackendError(BackendError::Kind::State, "quiz_not_reached",
            QCoreApplication::translate("StudentQuiz",
                "Todavía no llegaste a este cuestionario en el curso. Completá los pasos anteriores para poder enviarlo."));
    }
}
