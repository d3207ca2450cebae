/*
 * Shows an instructor how a student answered a quiz, attempt by attempt. load() fetches and parses
 * the review, show() keeps it and picks the newest attempt, and choose() works out the questions
 * as that attempt answered them. Whether an answer was right is taken from the review and not
 * judged again here; this code only decides how much of it each choice may reveal.
 */
#include "quizreview.h"

#include "backendclient.h"
#include "dates.h"
#include "fields.h"

// Rounds to the nearest whole number, so 66.6 becomes 67.
static int wholeNumber(const QJsonObject &row, const QString &column, int missing)
{
    return qRound(typed(row, column, missing).toDouble());
}

// Lets parseEach() keep the questions as raw JSON, because reviewAttempt() reads their fields
// itself.
static QJsonObject asItIs(const QJsonObject &row)
{
    return row;
}

static ReviewedAttempt parseAttempt(const QJsonObject &row)
{
    return {
        .number = row["number"].toInt(),
        .submittedAt = parseTimestamp(row["at"]),
        .score = wholeNumber(row, "score", 0),
        .total = wholeNumber(row, "total", 0),
        .percent = wholeNumber(row, "percent", 0),
        .passed = row["passed"] == true,
        .right = row["ok"].toObject(),
        .answers = row["answers"].toObject(),
    };
}

QuizReview parseQuizReview(const QJsonObject &review)
{
    return {
        .title = textOf(review["title"]),
        .passingGrade = wholeNumber(review, "passing_grade", 70),
        .maxAttempts = wholeNumber(review, "max_attempts", 0),
        .showsKeys = review["shows_keys"] == true,
        .questions = parseEach(review, "questions", asItIs),
        .attempts = parseEach(review, "attempts", parseAttempt),
    };
}

QString ReviewedAttempt::submittedText() const
{
    return submittedAt.isValid() ? formatLocalDateTime(submittedAt) : QString();
}

QList<ReviewedQuestion> reviewAttempt(const QuizReview &review, const ReviewedAttempt &attempt)
{
    using State = QuizReviewState;
    QList<ReviewedQuestion> questions;
    for (const QJsonObject &question : review.questions) {
        const QString id = textOf(question["id"]);
        const bool isGraded = question["graded"] == true;
        const bool showsKeys = review.showsKeys && isGraded;
        const bool isRight = attempt.right[id] == true;
        const QStringList given = textsOf(attempt.answers[id]);
        const QStringList keys = textsOf(question["correct"]);
        ReviewedQuestion reviewed{.id = QString::number(questions.size() + 1),
            .text = textOf(question["text"]),
            .verdict = !isGraded ? State::Ungraded
                : isRight        ? State::Right
                                 : State::Wrong};
        for (const QJsonValue &choice : question["choices"].toArray()) {
            const QString choiceId = textOf(choice["id"]);
            const bool isKey = keys.contains(choiceId);
            ReviewedChoice shown{.text = textOf(choice["text"]), .marked = given.contains(choiceId)};
            // With keys shown, each marked choice is judged by itself; otherwise it takes the
            // verdict of the whole question, so that the colours don't give a key away. With keys
            // A and B and the answer A and C, the first way shows A right, C wrong and the
            // unmarked B right; the second shows A and C wrong and says nothing about B.
            if (shown.marked)
                shown.verdict = !isGraded ? State::Ungraded : (showsKeys ? isKey : isRight) ? State::Right : State::Wrong;
            else if (showsKeys && isKey)
                shown.verdict = State::Right;
            reviewed.choices.append(shown);
        }
        // Without choices, the answer is the text itself and not a list of ids.
        if (reviewed.choices.isEmpty())
            reviewed.typed = textOf(attempt.answers[id]).trimmed();
        questions.append(reviewed);
    }
    return questions;
}

void QuizReviewState::load()
{
    // The ids are parameters and not captures: they live in the coroutine, while captures would go
    // away with the lambda.
    const auto fetch = [](QString userId, QString stepId) -> Task<QuizReview> {
        co_return parseQuizReview(
            requireObject(co_await backend().call("get_instructor_quiz_attempts", {{"p_user", userId}, {"p_step", stepId}})));
    };
    runDetached(read(m_reading, fetch(m_userId, m_stepId), [this](const QuizReview &review) { show(review); }));
}

void QuizReviewState::show(const QuizReview &review)
{
    m_review = review;
    // Without attempts this is -1, which empties the list.
    choose(int(review.attempts.size()) - 1);
}

void QuizReviewState::choose(int attempt)
{
    // Has to come before attempt(), which looks the attempt up by this place.
    m_chosen = attempt;
    m_questions.set(attempt < 0 ? QList<ReviewedQuestion>() : reviewAttempt(m_review, this->attempt()));
    Q_EMIT changed();
}

#include "moc_quizreview.cpp"
