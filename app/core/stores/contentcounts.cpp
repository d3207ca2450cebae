/*
 * Takes stock of a course's chapters: how many steps of each kind they hold, and what share of
 * them is done. Both figures go through the same filter, so a step that isn't counted doesn't
 * weigh on the percentage either.
 */
#include "contentcounts.h"

#include <QJsonObject>

static QList<QJsonValue> visibleSteps(const QJsonArray &chapters)
{
    static const QSet<QString> types{"video", "article", "live_class", "assignment", "quiz", "download"};
    QList<QJsonValue> steps;
    for (const QJsonValue &chapter : chapters) {
        for (const QJsonValue &step : chapter["steps"].toArray()) {
            const QString type = step["type"].toString();
            // An assignment counts only once its title holds more than blanks; the other kinds
            // need no title.
            const bool defined =
                type != "assignment" || !step["config"]["assignment_title"].toString().trimmed().isEmpty();
            if (types.contains(type) && defined)
                steps.append(step);
        }
    }
    return steps;
}

void ContentCounts::add(const QString &stepType)
{
    if (stepType == "video" || stepType == "article")
        ++lessons;
    else if (stepType == "assignment")
        ++assignments;
    else if (stepType == "live_class")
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

ContentCounts countContents(const QJsonArray &chapters)
{
    ContentCounts counts;
    for (const QJsonValue &step : visibleSteps(chapters))
        counts.add(step["type"].toString());
    return counts;
}

// Completed ids that match no visible step change nothing, as the steps are counted and not the
// ids. Two of three steps done give qRound(66.67), which is 67.
int progressPercent(const QJsonArray &chapters, const QSet<QString> &completed)
{
    const QList<QJsonValue> steps = visibleSteps(chapters);
    const auto done = std::ranges::count_if(
        steps, [&completed](const QJsonValue &step) { return completed.contains(step["id"].toString()); });
    // Without steps the division would be 0 by 0.
    return steps.isEmpty() ? 0 : qRound(100.0 * double(done) / double(steps.size()));
}
