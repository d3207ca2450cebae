/*
 * Reads a step's quiz, judges how the student stands in it and hands in their answers. Sending
 * compares the questions first, then submits; if the answer is lost, the quiz is read again and
 * set against the standing from before, to tell whether the attempt was counted.
 */
#include "quiz.h"

#include "applog.h"
#include "backendclient.h"
#include "fields.h"
#include "once.h"
#include "refusedanswer.h"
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

Task<bool> hasAttemptsLeft(QString stepId)
{
    try {
        const QJsonObject quiz = co_await fetchQuiz(stepId);
        const int most = qRound(quiz["max_attempts"].toDouble());
        // A missing limit reads as 0, which means none. With a limit of 3, two used attempts leave
        // one and three leave none.
        co_return most <= 0 || parseSeenQuiz(quiz).attempts < most;
    } catch (const std::exception &error) {
        debugLog("QUIZ", "get_quiz_for_student step=" + stepId + ": " + error.what());
        co_return true;
    }
}

// A missing best_percent becomes -1, which keeps "no grade yet" apart from a grade of 0.
SeenQuiz parseSeenQuiz(const QJsonObject &quiz)
{
    return {.title = textOf(quiz["title"]).trimmed(),
        .attempts = qRound(quiz["attempts_used"].toDouble()),
        .best = qRound(quiz["best_percent"].toDouble(-1)),
        .passed = quiz["passed"] == true,
        .questions = quiz["questions"].toArray()};
}

// The best grade never falls and a pass is never taken back, however the new attempt went.
void SeenQuiz::add(const QJsonObject &attempt)
{
    attempts = attempt["attempts_used"].toInt(attempts + 1);
    best = std::max(best, attempt["percent"].toInt(-1));
    passed |= attempt["passed"] == true;
}

std::optional<QJsonObject> attemptSince(const SeenQuiz &before, const QJsonObject &quiz)
{
    const SeenQuiz now = parseSeenQuiz(quiz);
    if (now.attempts <= before.attempts)
        return std::nullopt;
    const bool rose = now.best > before.best;
    // If the quiz was passed before and the best grade didn't rise, the pass belongs to an earlier
    // attempt and isn't credited to this one. From 60 to 80 the attempt gets 80 per cent; if the
    // best stays at 60, it gets no percentage.
    QJsonObject attempt{{"attempts_used", now.attempts}, {"passed", now.passed && (rose || !before.passed)}};
    if (rose)
        attempt["percent"] = now.best;
    if (quiz["passing_grade"].isDouble())
        attempt["passing_grade"] = quiz["passing_grade"];
    if (const int most = qRound(quiz["max_attempts"].toDouble()); most > 0)
        attempt["attempts_left"] = std::max(0, most - now.attempts);
    return attempt;
}

/// What is asked, in whatever order.
static QJsonObject askedIn(const QJsonArray &questions)
{
    // Keyed by id, so shuffled questions or choices compare as equal. The recursion ends at the
    // choices, which have none of their own.
    QJsonObject asked;
    for (const QJsonValue &question : questions) {
        const QJsonValue choices = question["choices"];
        asked[textOf(question["id"])] = QJsonArray{question["type"], question["text"], askedIn(choices.toArray())};
    }
    return asked;
}

static Task<> requireSameQuestions(QString stepId, QJsonArray seen)
{
    // Without seen questions there is nothing to compare, and the quiz isn't fetched.
    if (seen.isEmpty() || askedIn((co_await fetchQuiz(stepId))["questions"].toArray()) == askedIn(seen))
        co_return;
    throw BackendError(BackendError::Kind::State, quizChanged,
        QCoreApplication::translate("Quiz",
            "El cuestionario cambió mientras lo respondías. Revisá las preguntas y volvé a enviar: no gastaste ningún intento."));
}

static const RefusalTexts refusals{"Quiz",
    {{"step_not_reached",
        QT_TRANSLATE_NOOP(
            "Quiz", "Todavía no llegaste a este cuestionario en el curso. Completá los pasos anteriores para poder enviarlo.")}}};

Task<QJsonObject> sendQuizAnswers(QString stepId, SeenQuiz before, QJsonObject answers)
{
    // Runs however the sending ends, also by an exception, since the attempt may have been counted
    // even then.
    const auto told = qScopeGuard([stepId] { Q_EMIT shared<QuizAttempts>().sent(stepId); });
    QJsonObject attempt;
    const auto send = [&]() -> Task<> {
        co_await requireSameQuestions(stepId, before.questions);
        attempt =
            co_await refusals.explain(callForObject("submit_quiz_attempt", {{"p_step_id", stepId}, {"p_answers", answers}}));
    };
    // Fills in the attempt from the fresh standing when the submission's own answer is missing; it
    // is left empty if nothing was counted.
    const auto isCounted = [&]() -> Task<bool> {
        const auto lost = attemptSince(before, co_await fetchQuiz(stepId));
        attempt = lost.value_or(QJsonObject());
        co_return lost.has_value();
    };
    // Whoever has seen it counted goes on with the next one.
    co_await detached::once("attempt " + QString::number(before.attempts + 1) + " at " + stepId, send, isCounted);
    co_return std::move(attempt);
}

QString attemptOutcome(int percent, bool passed)
{
    if (percent < 0)
        return QCoreApplication::translate("Quiz", "Tu intento quedó registrado");
    return passed ? QCoreApplication::translate("Quiz", "¡Aprobaste!") : QCoreApplication::translate("Quiz", "No aprobaste");
}

#include "moc_quiz.cpp"
