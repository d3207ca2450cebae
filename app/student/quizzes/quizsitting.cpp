#include "quizsitting.h"

#include "applog.h"
#include "begunwork.h"
#include "coursework.h"
#include "quiz.h"
#include "snackbars.h"
#include "userstores.h"

static Task<StudentQuiz> loadQuiz(QString stepId)
{
    co_return parseStudentQuiz(co_await fetchQuiz(stepId));
}

QuizSitting::QuizSitting(const QString &stepId, const QString &courseId, QObject *parent)
    : FlowOwner(parent), m_stepId(stepId), m_courseId(courseId)
{
}

void QuizSitting::open()
{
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
    m_ended = true;
    if (m_screens == 0)
        deleteLater();
}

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
    if (m_sending)
        return;
    if (m_unsure)
        send();
    else
        runDetached(read(m_reading, loadQuiz(m_stepId), [this](const StudentQuiz &quiz) { take(quiz); }));
}

void QuizSitting::take(const StudentQuiz &quiz)
{
    const QList<QuizQuestion> before = std::exchange(m_quiz, quiz).questions;
    // The fields that somebody is writing in stay as long as their questions do.
    if (before != m_quiz.questions) {
        Q_EMIT questionsChanged();
        Q_EMIT answered();
    }
    Q_EMIT changed();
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

void QuizSitting::send()
{
    if (m_sending || !m_reading.loaded || view() != Questions)
        return;
    m_sending = true;
    if (!m_unsure)
        m_before = m_quiz;
    Q_EMIT changed();
    runDetached(m_unsure ? findOut() : sendAnswers());
}

Task<> QuizSitting::sendAnswers()
{
    QString failure;
    try {
        // A linear course takes them only after the steps before.
        co_await whileNewest(m_flow, finishWritingUserStores());
        m_writing = true;
        const QuizAttempt result =
            parseQuizAttempt(co_await whileNewest(m_flow, sendQuizAnswers(m_stepId, givenAnswers(m_quiz.questions, m_answers))));
        finish(result);
        co_return;
    } catch (const BackendError &error) {
        debugLog("QUIZ", "submit_quiz_attempt step=" + m_stepId + " falló: " + error.what());
        m_unsure = error.isOutage();
        failure = error.message.contains("No te quedan intentos") ? tr("No te quedan intentos para este cuestionario.")
            : error.kind == BackendError::Kind::State             ? error.message
                                                                  : backendErrorUserText(error);
    } catch (const std::exception &error) {
        debugLog("QUIZ", "submit_quiz_attempt step=" + m_stepId + " no se entiende: " + error.what());
        m_unsure = true;
    }
    m_writing = false;
    if (m_unsure) {
        co_await findOut();
        co_return;
    }
    m_sending = false;
    snackBars().show(failure.isEmpty() ? tr("No se pudieron enviar tus respuestas. Probá de nuevo.") : failure, SnackBars::Error);
    Q_EMIT changed();
    reload();
}

/// Whether an attempt was counted whose answer got lost. Not by once(): it would send the answers again by itself, and attempts
/// are few.
Task<> QuizSitting::findOut()
{
    try {
        take(co_await whileNewest(m_flow, loadQuiz(m_stepId)));
        m_unsure = false;
    } catch (const std::exception &error) {
        debugLog("QUIZ", "get_quiz_for_student step=" + m_stepId + " falló: " + error.what());
    }
    if (!m_unsure && m_quiz.attemptsUsed > m_before.attemptsUsed) {
        // The best grade is this attempt's own only where it rose.
        const bool rose = m_quiz.bestPercent > m_before.bestPercent;
        finish({.total = -1,
            .percent = rose ? m_quiz.bestPercent : -1,
            .passed = m_quiz.passed && (rose || !m_before.passed),
            .passingGrade = m_quiz.passingGrade,
            .attemptsLeft = m_quiz.attemptsLeft().value_or(-1),
            .attemptsUsed = m_quiz.attemptsUsed});
        co_return;
    }
    m_sending = false;
    if (!m_unsure)
        snackBars().show(tr("El intento no se registró. Volvé a enviar tus respuestas."), SnackBars::Error);
    Q_EMIT changed();
}

/// An attempt that was counted shows its result, whatever fails afterwards.
void QuizSitting::finish(const QuizAttempt &result)
{
    m_result = result;
    if (result.percent >= 0)
        shared<BegunWork>().keep(quizPlace(m_stepId), {});
    m_writing = false;
    m_sending = false;
    m_quiz.attemptsUsed = result.attemptsUsed > 0 ? result.attemptsUsed : m_quiz.attemptsUsed + 1;
    m_quiz.bestPercent = std::max(m_quiz.bestPercent, result.percent);
    m_quiz.passed |= result.passed;
    Q_EMIT changed();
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
    QuizSitting *&sitting = m_sittings[stepId];
    if (!sitting)
        sitting = new QuizSitting(stepId, courseId, this);
    sitting->open();
    return sitting;
}

Task<> QuizSittings::finishWriting()
{
    return waitShortly([this] { return std::ranges::none_of(m_sittings, &QuizSitting::isWriting); });
}

void QuizSittings::clear()
{
    for (QuizSitting *sitting : std::as_const(m_sittings))
        sitting->end();
    m_sittings.clear();
}

#include "moc_quizsitting.cpp"
