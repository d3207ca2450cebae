/*
 * Reads the student's quizzes and products, then fills the quiz list and the choice by product.
 * Failing products are logged and replaced by an empty list, while a failure of the quizzes fails
 * the whole reading. The state loads when it is built and again whenever access to learning
 * changes.
 */
#include "quizzesscreen.h"

#include "applog.h"
#include "backendclient.h"
#include "fields.h"
#include "quiz.h"
#include "studentlearning.h"

/// How many quizzes each course has, and how many of them are passed, in the order in which the courses first come.
static QList<CourseWork> countQuizzes(const QList<QuizOverview> &quizzes)
{
    QList<CourseWork> courses;
    for (const QuizOverview &quiz : quizzes) {
        auto course = std::ranges::find(courses, quiz.courseId, &CourseWork::courseId);
        // insert() returns the new element's place, so the counts below reach it in either case.
        // Two quizzes of one course, one of them passed, give total 2 and done 1.
        if (course == courses.end())
            course = courses.insert(courses.end(), {.courseId = quiz.courseId, .courseName = quiz.courseName});
        ++course->total;
        course->done += quiz.passed;
    }
    return courses;
}

/// The overview doesn't say how many there may be.
static Task<bool> canStart(QString stepId, int attempts)
{
    // Without an attempt so far no request is needed, since nothing of a limit is used up.
    co_return attempts == 0 || co_await hasAttemptsLeft(stepId);
}

static Task<QList<QuizOverview>> loadQuizzes()
{
    const QJsonValue rows = co_await backend().call("my_quiz_overview");
    QList<QuizOverview> quizzes;
    for (const QJsonValue &row : rows.toArray()) {
        if (const QuizOverview quiz = parseQuizOverview(requireObject(row)); !quiz.courseId.isEmpty())
            quizzes.append(quiz);
    }
    std::vector<Task<bool>> answers; // all at once
    for (const QuizOverview &quiz : std::as_const(quizzes))
        answers.push_back(canStart(quiz.id, quiz.attempts));
    // The answers were pushed in the order of the quizzes, so one index fits both lists.
    for (qsizetype at = 0; at < quizzes.size(); ++at)
        quizzes[at].canStart = co_await std::move(answers[at]);
    co_return std::move(quizzes);
}

/// Without them each course stands for itself.
static Task<QList<LearningProduct>> loadProducts()
{
    try {
        co_return co_await loadMyLearningProducts();
    } catch (const std::exception &error) {
        debugLog("QUIZ", QString("my_learning_products: ") + error.what());
    }
    co_return {};
}

QuizzesScreenState::QuizzesScreenState()
{
    connect(&shared<StudentLearning>(), &StudentLearning::accessChanged, this, &QuizzesScreenState::reload);
    reload();
}

void QuizzesScreenState::reload()
{
    struct Found {
        QList<QuizOverview> quizzes;
        QList<LearningProduct> products;
    };
    const auto load = []() -> Task<Found> {
        // Called before the quizzes are awaited, so that neither request has to wait for the
        // other.
        auto products = loadProducts();
        Found found{.quizzes = co_await loadQuizzes()};
        found.products = co_await std::move(products);
        co_return std::move(found);
    };
    runDetached(read(m_reading, load(), [this](const Found &found) {
        m_quizzes = found.quizzes;
        m_choice.set(countQuizzes(m_quizzes), found.products);
    }));
}

#include "moc_quizzesscreen.cpp"
