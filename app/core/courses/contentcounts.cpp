/*
 * Decides which steps of a course count for a student and derives the tallies and the progress
 * from them. findSteps flattens the chapters in their order and keeps the steps that isVisible
 * accepts, or the others. countContents and progressPercent both start there, which keeps them
 * agreed on what a student sees.
 */
#include "contentcounts.h"

#include <QJsonObject>

static bool isVisible(const QJsonValue &step)
{
    static const QSet<QString> types{"video", "article", "live", "live_class", "assignment", "quiz", "download"};
    const QString type = step["type"].toString();
    return types.contains(type) && (type != "assignment" || !step["config"]["assignment_title"].toString().trimmed().isEmpty());
}

static QList<QJsonValue> findSteps(const QJsonArray &chapters, bool visible)
{
    QList<QJsonValue> steps;
    for (const QJsonValue &chapter : chapters) {
        for (const QJsonValue &step : chapter["steps"].toArray()) {
            if (isVisible(step) == visible)
                steps.append(step);
        }
    }
    return steps;
}

// The types here have to match those in isVisible: one added only there would be shown but counted
// nowhere.
void ContentCounts::add(const QString &stepType)
{
    if (stepType == "video" || stepType == "article")
        ++lessons;
    else if (stepType == "assignment")
        ++assignments;
    else if (stepType == "live" || stepType == "live_class")
        ++liveClasses;
    else if (stepType == "quiz")
        ++evaluations;
    else if (stepType == "download")
        ++materials;
}

ContentCounts &ContentCounts::operator+=(const ContentCounts &other)
{
    lessons += other.lessons;
    assignments += other.assignments;
    liveClasses += other.liveClasses;
    evaluations += other.evaluations;
    materials += other.materials;
    return *this;
}

// A quiz without questions still counts among the evaluations, though progressPercent leaves it
// out.
ContentCounts countContents(const QJsonArray &chapters)
{
    ContentCounts counts;
    for (const QJsonValue &step : findSteps(chapters, true))
        counts.add(step["type"].toString());
    return counts;
}

bool isEmptyQuiz(const QJsonValue &step)
{
    // Without its settings nobody knows.
    return step["type"] == "quiz" && step["config"].isObject() && step["config"]["questions"].toArray().isEmpty();
}

// 199 completed of 200 steps round to 100 but are held at 99. Ids that match no step stay in the
// count, so there can be more of them than steps; that gives 100.
int progressPercent(const QJsonArray &chapters, QSet<QString> completed)
{
    QList<QJsonValue> steps = findSteps(chapters, true);
    // Moves the empty quizzes to the end, with the others in their order. The result refers into
    // steps, so steps mustn't change before the erase below.
    const auto empty = std::ranges::stable_partition(steps, std::not_fn(isEmptyQuiz));
    // The backend may know a step by another id than its chapter does, so only those known as not counted are left out.
    for (const QJsonValue &step : findSteps(chapters, false) + QList<QJsonValue>(empty.begin(), empty.end()))
        completed.remove(step["id"].toString());
    steps.erase(empty.begin(), empty.end());
    // A course with nothing to do is at 0, not done, and the division below never meets a zero.
    if (steps.isEmpty())
        return 0;
    // 100 says that the course is done.
    return completed.size() < steps.size() ? std::min(99, qRound(100.0 * double(completed.size()) / double(steps.size()))) : 100;
}

#include "moc_contentcounts.cpp"
