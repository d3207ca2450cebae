/*
 * Turns the backend's JSON for quizzes and attempts into value types, and decides which answers
 * count as given. givenAnswers() is the one measure for that: unansweredQuestions() builds on it,
 * so a choice or number that would be left out of the sending is also reported as open.
 */
#include "studentquiz.h"

#include "fields.h"
#include "forumtext.h"
#include "json.h"

// Rounds fractions to the nearest whole number, so 66.6 becomes 67.
static int wholeNumber(const QJsonObject &row, const QString &column, int missing)
{
    return qRound(typed(row, column, missing).toDouble());
}

static QuizChoice parseChoice(const QJsonObject &choice)
{
    return {.id = textOf(choice["id"]), .text = textOf(choice["text"])};
}

static QuizQuestion parseQuestion(const QJsonObject &row)
{
    QuizQuestion question{.id = textOf(row["id"]),
        .text = textOf(row["text"]),
        .formattedText = textOf(row["text_delta"]),
        .choices = parseEach(row, "choices", parseChoice)};
    if (const QString type = textOf(row["type"]); !type.isEmpty())
        question.type = type;
    // Anything but a filled JSON array leaves the document empty; the formatted text is then
    // dropped and the plain one stands alone. Where only the delta says something, the plain text
    // is made from it.
    const QJsonArray document = parseJson(question.formattedText.toUtf8()).value_or(QJsonValue()).toArray();
    if (document.isEmpty())
        question.formattedText.clear();
    else if (question.text.trimmed().isEmpty())
        question.text = deltaToPlainText(document);
    return question;
}

std::optional<int> StudentQuiz::attemptsLeft() const
{
    // With 3 allowed and 4 used this gives 0, not -1.
    return maxAttempts > 0 ? std::optional(std::max(0, maxAttempts - attemptsUsed)) : std::nullopt;
}

StudentQuiz parseStudentQuiz(const QJsonObject &quiz)
{
    return {
        .title = textOf(quiz["title"]).trimmed(),
        .passingGrade = wholeNumber(quiz, "passing_grade", 70),
        .maxAttempts = wholeNumber(quiz, "max_attempts", 0),
        .attemptsUsed = wholeNumber(quiz, "attempts_used", 0),
        .bestPercent = wholeNumber(quiz, "best_percent", -1),
        .passed = quiz["passed"] == true,
        .questions = parseEach(quiz, "questions", parseQuestion),
    };
}

QuizAttempt parseQuizAttempt(const QJsonObject &result)
{
    QuizAttempt attempt{
        .score = wholeNumber(result, "score", 0),
        .total = wholeNumber(result, "total", -1),
        .percent = wholeNumber(result, "percent", -1),
        .passed = result["passed"] == true,
        .passingGrade = wholeNumber(result, "passing_grade", 70),
        .attemptsLeft = wholeNumber(result, "attempts_left", -1),
        .attemptsUsed = wholeNumber(result, "attempts_used", 0),
    };
    for (const QJsonValue &question : result["detail"].toArray()) {
        if (question.isObject())
            attempt.correct[textOf(question["id"])] = question["correct"] == true;
    }
    return attempt;
}

// A decimal comma is accepted: "2,5" is a number, "1.234,5" is not, as it ends up with two points.
// Only a copy is changed, so the answer is sent as it was typed.
static bool isNumber(QString text)
{
    bool isOne = false;
    text.replace(',', '.').toDouble(&isOne);
    return isOne;
}

QJsonObject givenAnswers(const QList<QuizQuestion> &questions, const QJsonObject &answers)
{
    QJsonObject given;
    for (const QuizQuestion &question : questions) {
        const QJsonValue answer = answers[question.id];
        QJsonArray chosen; // what an option meant that is gone, nobody knows
        for (const QuizChoice &choice : question.choices) {
            if (answer.toArray().contains(choice.id))
                chosen.append(choice.id);
        }
        const QString text = answer.toString().trimmed();
        if (question.hasChoices()) {
            // A single choice needs exactly one option that still exists, a multiple one at least
            // one. If the only option picked is gone, the question counts as unanswered.
            if (chosen.size() == 1 || (question.type == "multiple" && !chosen.isEmpty()))
                given[question.id] = chosen;
        } else if (!text.isEmpty() && (question.type != "numeric" || isNumber(text))) {
            given[question.id] = text;
        }
    }
    return given;
}

QList<int> unansweredQuestions(const QList<QuizQuestion> &questions, const QJsonObject &answers)
{
    const QJsonObject given = givenAnswers(questions, answers);
    QList<int> open;
    for (int i = 0; i < questions.size(); ++i) {
        // A numeric question answered with "abc" is missing from given and so is listed here, by
        // its index from 0.
        if ((questions[i].hasChoices() || questions[i].type == "numeric") && !given.contains(questions[i].id))
            open.append(i);
    }
    return open;
}

#include "moc_studentquiz.cpp"
