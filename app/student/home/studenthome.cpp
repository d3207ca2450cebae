#include "studenthome.h"

#include "applocalecontroller.h"
#include "backendclient.h"
#include "fields.h"

LearningItem courseToContinue(const QList<LearningItem> &courses, const QStringList &visits)
{
    QList<LearningItem> open;
    std::ranges::copy_if(courses, std::back_inserter(open), [](const LearningItem &course) { return course.access() == "open"; });
    const auto isFinished = [](const LearningItem &course) { return course.progressPercent == 100 && !course.owesAssignments; };
    std::ranges::stable_sort(open, {}, [&](const LearningItem &course) {
        const qsizetype visit = visits.indexOf(course.productId);
        return std::tuple(isFinished(course), visit < 0 ? visits.size() : visit);
    });
    return open.value(0);
}

QString studyHours(qint64 seconds)
{
    const double hours = double(seconds) / 3600;
    const QString text = QString::number(hours, 'f', hours < 10 ? 1 : 0);
    return shared<AppLocaleController>().language() == "en" ? text : QString(text).replace('.', ',');
}

StudentHomeState::StudentHomeState()
{
    connect(&m_learning, &FlowOwner::changed, this, &StudentHomeState::follow);
    reload();
}

void StudentHomeState::reload()
{
    m_learning.reload();
    const QString user = backend().currentUserId();
    read(m_visitsReading,
        backend().from("step_progress").select("course_id, last_accessed_at").eq("user_id", user).notNull("last_accessed_at")
            .order("last_accessed_at", TableQuery::Descending).limit(200).rows(),
        [this](const QJsonArray &rows) {
            m_visits.clear();
            for (const QJsonValue &row : rows)
                m_visits.append(textOf(row["course_id"]));
            m_visits.removeDuplicates();
        });
    read(m_hoursReading, backend().call("my_video_seconds"), [this](const QJsonValue &seconds) { m_seconds = seconds.toInteger(); });
    read(m_workReading, backend().from("assignment_submissions").select("assignment_id, attempt_number, status").eq("user_id", user).rows(),
        [this](const QJsonArray &rows) {
            QHash<QString, std::pair<int, QString>> newest;
            for (const QJsonValue &row : rows) {
                auto &attempt = newest[textOf(row["assignment_id"])];
                if (row["attempt_number"].toInt() > attempt.first)
                    attempt = {row["attempt_number"].toInt(), textOf(row["status"])};
            }
            const auto count = [&newest](const QStringList &statuses) {
                return int(std::ranges::count_if(newest, [&](const auto &attempt) { return statuses.contains(attempt.second); }));
            };
            m_approved = count({"approved"});
            m_inReview = count({"submitted", "in_review"});
        });
    follow();
}

void StudentHomeState::follow()
{
    QList<LearningItem> courses;
    QList<LearningItem> products;
    for (const LearningItem &item : m_learning.allCourses()) {
        if (item.access() != "ended")
            courses.append(item);
    }
    for (const LearningItem &item : m_learning.allProducts()) {
        if (item.access() != "ended")
            products.append(item);
    }
    m_courses.set(courses);
    m_products.set(products);
    Q_EMIT changed();
}

LearningItem StudentHomeState::next() const
{
    return courseToContinue(m_courses.all(), m_visits);
}

QString StudentHomeState::hours() const
{
    return studyHours(m_seconds);
}
