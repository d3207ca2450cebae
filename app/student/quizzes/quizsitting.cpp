/*
 * Keeps a student's work at a quiz apart from the screens that show it. Each change to the answers
 * is stored as begun work, sending runs as a detached task, and its outcome is merged into the
 * quiz. QuizSittings holds one sitting per step and hands the same one to each screen. open() and
 * close() have to come in pairs: their count decides when stored answers are loaded, how messages
 * are worded and when an ended sitting is deleted.
 */
#include "quizsitting.h"

#include "applog.h"
#include "begunwork.h"
#include "coursework.h"
#include "quiz.h"
#include "unfinishedact.h"
#include "userstores.h"

using QuizRow = std::pair<StudentQuiz, QJsonObject>;

static Task<QuizRow> loadQuiz(QString stepId)
{
    const QJsonObject row = co_await fetchQuiz(stepId);
    co_return QuizRow(parseStudentQuiz(row), row);
}

QuizSitting::QuizSitting(const QString &stepId, const QString &courseId, QObject *parent)
    : FlowOwner(parent), m_stepId(stepId), m_courseId(courseId)
{
}

void QuizSitting::open()
{
    // Only the first screen loads stored answers. While a sending runs or its fate is unknown,
    // those in memory stay.
    if (m_screens++ == 0 && !m_sending && !m_unsure)
        m_answers = shared<BegunWork>().at(quizPlace(m_stepId)); // also what was answered in the player meanwhile
    reload();
}

void QuizSitting::close()
{
    --m_screens;
    if (m_ended && m_screens == 0)
        QTimer::singleShot(0, this, &QObject::deleteLater); // behind the screen, which is deleted later itself
    else if (m_result) // which was seen
        startAgain();
}

/// Nothing more is sent or read. Its screen may still be there for a moment.
void QuizSitting::end()
{
    ++m_flow;
    m_reading.forget();
    // From here on keep() stores nothing, so a screen that lingers can't write answers back after
    // the sign-out. With a screen left, close() does the deleting.
    m_ended = true;
    if (m_screens == 0)
        deleteLater();
}

// A result goes before all else, so an attempt that was the last one still shows its outcome until
// startAgain() drops it.
QuizSitting::View QuizSitting::view() const
{
    if (m_result)
        return Result;
    if (!m_quiz.canStart())
        return m_quiz.passed && m_quiz.attemptsUsed > 0 ? PassedAndClosed : NoAttempts;
    return m_quiz.questions.isEmpty() ? NoQuestions : Questions;
}

void QuizSitting::reload()
{
    // What comes of the sending says how the quiz stands now.
    if (!m_sending)
        runDetached(read(m_reading, loadQuiz(m_stepId), [this](const QuizRow &row) { take(row.first, row.second); }));
}

void QuizSitting::take(const StudentQuiz &quiz, const QJsonObject &row)
{
    // Has to come before m_quiz and m_seen are replaced, because standing() is built from them and
    // must tell how the quiz stood before the uncertain sending.
    const std::optional<QJsonObject> lost = m_unsure ? attemptSince(standing(), row) : std::nullopt;
    const QList<QuizQuestion> before = std::exchange(m_quiz, quiz).questions;
    m_seen = row["questions"].toArray();
    // The fields that somebody is writing in stay as long as their questions do.
    if (before != m_quiz.questions) {
        Q_EMIT questionsChanged();
        Q_EMIT answered();
    }
    Q_EMIT changed();
    // finish() reads the quiz once more, but clears m_unsure first, so that reading doesn't search
    // for a lost attempt again.
    if (lost)
        finish(parseQuizAttempt(*lost));
}

void QuizSitting::setAnswer(const QString &questionId, const QJsonValue &answer)
{
    m_answers[questionId] = answer;
    keep();
    Q_EMIT answered();
}

void QuizSitting::keep() const
{
    if (!m_ended)
        shared<BegunWork>().keep(quizPlace(m_stepId), m_answers);
}

void QuizSitting::startAgain()
{
    // Of an attempt without a result nobody knows whether it was this one or one in another window.
    if (m_result && m_result->percent >= 0) {
        m_answers = {};
        keep();
        Q_EMIT answered();
    }
    m_result.reset();
    Q_EMIT changed();
}

void QuizSitting::send(bool mayLackAnswers)
{
    // A second click while sending, or one while a result is shown, starts no further attempt.
    if (m_sending || !m_reading.loaded || view() != Questions)
        return;
    if (!mayLackAnswers && !m_unsure && !unanswered().isEmpty())
        return void(Q_EMIT lacksAnswers());
    m_sending = true;
    Q_EMIT changed();
    runDetached(sendAnswers());
}

Task<> QuizSitting::sendAnswers()
{
    QString failure;
    try {
        // A linear course takes them only after the steps before.
        co_await whileNewest(m_flow, finishWritingUserStores());
        const UnfinishedAct act(m_quiz.title);
        const QJsonObject given = givenAnswers(m_quiz.questions, m_answers);
        const QJsonObject result = co_await whileNewest(m_flow, sendQuizAnswers(m_stepId, standing(), given));
        finish(parseQuizAttempt(result));
        co_return;
    } catch (const std::exception &error) {
        debugLog("QUIZ", "submit_quiz_attempt step=" + m_stepId + " falló: " + error.what());
        const auto *refusal = dynamic_cast<const BackendError *>(&error);
        // When the attempt may have been counted, the next reload looks for it in take().
        // Otherwise the failure is told and the quiz read anew.
        m_unsure = mayBeDone(error);
        // Stays empty for errors that aren't a BackendError; they get the general text below.
        failure = !refusal                               ? QString()
            : says(error, "No te quedan intentos")       ? tr("No te quedan intentos para este cuestionario.")
            : refusal->kind == BackendError::Kind::State ? refusal->message
                                                         : backendErrorUserText(error);
    }
    // Has to be cleared before reload(), which does nothing during a sending.
    m_sending = false;
    Q_EMIT changed();
    if (m_unsure) { // as the screen says
        if (m_screens == 0)
            tell(tr("Se cortó la conexión mientras enviábamos tus respuestas"), SnackBars::Error);
        co_return;
    }
    tell(failure.isEmpty() ? tr("No se pudieron enviar tus respuestas. Probá de nuevo.") : failure, SnackBars::Error);
    reload();
}

void QuizSitting::tell(const QString &text, SnackBars::Look look) const
{
    snackBars().show(m_screens > 0 ? text : m_quiz.title + ": " + text, look);
}

/// An attempt that was counted shows its result, whatever fails afterwards.
void QuizSitting::finish(const QuizAttempt &result)
{
    m_result = result;
    // At -1 the attempt counted but its result is unknown, so the stored answers stay.
    if (result.percent >= 0)
        shared<BegunWork>().keep(quizPlace(m_stepId), {});
    m_sending = false;
    m_unsure = false;
    // A count of 0 means unknown, so one is added: 1 used becomes 2. The reload below then brings
    // the backend's numbers.
    m_quiz.attemptsUsed = result.attemptsUsed > 0 ? result.attemptsUsed : m_quiz.attemptsUsed + 1;
    m_quiz.bestPercent = std::max(m_quiz.bestPercent, result.percent);
    m_quiz.passed |= result.passed;
    Q_EMIT changed();
    if (m_screens == 0)
        tell(attemptOutcome(result.percent, result.passed), result.passed ? SnackBars::Success : SnackBars::Neutral);
    if (result.passed)
        Q_EMIT shared<CompletedSteps>().changed(m_courseId);
    reload();
}

QuizSittings::QuizSittings()
{
    connect(&shared<QuizAttempts>(), &QuizAttempts::sent, this, [this](const QString &stepId) {
        if (QuizSitting *sitting = m_sittings.value(stepId))
            sitting->reload();
    });
}

QuizSitting *QuizSittings::open(const QString &stepId, const QString &courseId)
{
    // This is a reference into the hash, so assigning to it also stores the new sitting.
    QuizSitting *&sitting = m_sittings[stepId];
    if (!sitting)
        sitting = new QuizSitting(stepId, courseId, this);
    sitting->open();
    return sitting;
}

void QuizSittings::clear()
{
    // end() lets each sitting delete itself once no screen has it; clearing the hash only drops
    // the pointers.
    for (QuizSitting *sitting : std::as_const(m_sittings))
        sitting->end();
    m_sittings.clear();
}

#include "moc_quizsitting.cpp"
