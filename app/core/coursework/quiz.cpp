#include "quiz.h"

#include "backendclient.h"
#include "shared.h"

#include <QScopeGuard>

static Task<QJsonObject> callForObject(QString procedure, QJsonObject parameters)
{
    const QJsonValue answer = co_await backend().call(procedure, parameters);
    if (!answer.isObject())
        throw BackendError(BackendError::Kind::Connection, {}, procedure + " gave no object");
    co_return answer.toObject();
}

Task<QJsonObject> fetchQuiz(QString stepId)
{
    return callForObject("get_quiz_for_student", {{"p_step_id", stepId}});
}

Task<QJsonObject> sendQuizAnswers(QString stepId, QJsonObject answers)
{
    const auto told = qScopeGuard([stepId] { Q_EMIT shared<QuizAttempts>().sent(stepId); });
    try {
        co_return co_await callForObject("submit_quiz_attempt", {{"p_step_id", stepId}, {"p_answers", answers}});
    } catch (const BackendError &error) {
        if (!error.message.contains("step_not_reached"))
            throw;
        throw BackendError(BackendError::Kind::State, "quiz_not_reached",
            QCoreApplication::translate("Quiz",
                "Todavía no llegaste a este cuestionario en el curso. Completá los pasos anteriores para poder enviarlo."));
    }
}

#include "moc_quiz.cpp"
