/*
 * Gathers what the student's home page shows: the course to go on with, short lists of courses and
 * products, hours of video and counts of handed-in work. reload() starts separate readings, each
 * of which fills its own members. follow() derives the lists from m_learning whenever that
 * changes, while next() computes its answer from the visits and the current access each time it is
 * asked.
 */
#include "studenthome.h"

#include "applocalecontroller.h"
#include "backendclient.h"
#include "fields.h"
#include "ownaccess.h"

LearningItem courseToContinue(const QList<LearningItem> &courses, const QStringList &visits)
{
    QList<LearningItem> open;
    std::ranges::copy_if(courses, std::back_inserter(open),
        [](const LearningItem &course) { return course.access.isOpen() && course.progressPercent < 100; });
    // Visited courses come first in the order of the visits; the others share the last rank and
    // keep their order, as the sort is stable. With visits b, a and courses a, b, c the ranks are
    // 1, 0, 2, so b is chosen.
    std::ranges::stable_sort(open, {}, [&](const LearningItem &course) {
        const qsizetype visit = visits.indexOf(course.productId);
        return visit < 0 ? visits.size() : visit;
    });
    // Gives an empty item when no course is open and unfinished.
    return open.value(0);
}

/// "2,5", from ten hours on whole ones.
static QString studyHours(qint64 seconds)
{
    // A tenth of an hour is 360 seconds, and adding 180 rounds to the nearest: 9000 seconds give
    // 9180 / 360 = 25 tenths, shown as 2,5.
    const qint64 tenths = (seconds + 180) / 360;
    // The decimal is left out when it would be 0, and from 100 tenths on: 20 tenths give 2, and
    // 106 give 11.
    const QString text = QString::number(double(tenths) / 10, 'f', tenths < 100 && tenths % 10 ? 1 : 0);
    return shared<AppLocaleController>().language() == "en" ? text : QString(text).replace('.', ',');
}

/// A course of a program, career or bundle is no enrolment of its own: it is known by having been visited.
static Task<StudentVisits> loadVisits(QString userId)
{
    auto access = shared<OwnAccess>().get();
    const QJsonArray rows = co_await backend()
                                .from("step_progress")
                                .select("course_id, last_accessed_at")
                                .eq("user_id", userId)
                                .notNull("last_accessed_at")
                                .order("last_accessed_at", TableQuery::Descending)
                                .limit(200)
                                .rows();
    StudentVisits visits;
    for (const QJsonValue &row : rows)
        visits.courseIds.append(textOf(row["course_id"]));
    // Keeps the first of each id. The rows come newest first, so the order is that of the last
    // visits.
    visits.courseIds.removeDuplicates();
    // Only the five courses visited last are loaded, while the full list of ids still serves to
    // sort.
    visits.open = co_await loadOpenCourses(visits.courseIds.mid(0, 5));
    // next() asks OwnAccess without waiting, so the visits are handed over only when this has
    // ended.
    co_await std::move(access);
    co_return std::move(visits);
}

StudentHomeState::StudentHomeState()
{
    // Connected before reload(), so that no change is missed.
    connect(&m_learning, &FlowOwner::changed, this, &StudentHomeState::follow);
    connect(&m_learning, &StudentLearning::accessChanged, this, &StudentHomeState::readVisits);
    reload();
}

void StudentHomeState::readVisits()
{
    read(m_visitsReading, loadVisits(backend().currentUserId()), [this](const StudentVisits &visits) { m_visits = visits; });
}

void StudentHomeState::reload()
{
    m_learning.reload();
    const QString user = backend().currentUserId();
    readVisits();
    read(m_hoursReading, backend().call("my_video_seconds"),
        [this](const QJsonValue &seconds) { m_seconds = qint64(seconds.toDouble()); });
    read(m_workReading,
        backend().from("assignment_submissions").select("assignment_id, attempt_number, status").eq("user_id", user).rows(),
        [this](const QJsonArray &rows) {
            // Maps each assignment to the number and status of its newest attempt, whatever the
            // order of the rows. Attempts 1 needs_correction and 2 approved count once, as
            // approved.
            QHash<QString, std::pair<int, QString>> newest;
            for (const QJsonValue &row : rows) {
                auto &attempt = newest[textOf(row["assignment_id"])];
                if (row["attempt_number"].toInt() > attempt.first)
                    attempt = {row["attempt_number"].toInt(), textOf(row["status"])};
            }
            const auto count = [&newest](const QStringList &statuses) {
                // Going through a QHash gives its values, here the pairs, whose second part is the
                // status.
                return int(std::ranges::count_if(newest, [&](const auto &attempt) { return statuses.contains(attempt.second); }));
            };
            m_approved = count({"approved"});
            m_inReview = count({"submitted", "in_review"});
        });
    // Shows what m_learning holds already, without waiting for the readings.
    follow();
}

void StudentHomeState::follow()
{
    QList<LearningItem> courses;
    QList<LearningItem> products;
    for (const LearningItem &item : m_learning.allCourses()) {
        if (item.access.state != ProductAccess::Ended)
            courses.append(item);
    }
    for (const LearningItem &item : m_learning.allProducts()) {
        if (item.access.state != ProductAccess::Ended)
            products.append(item);
    }
    constexpr int shown = 5;
    // Counted before the list is cut: with seven courses the count is 7 and the model gets five
    // rows.
    m_courseCount = int(courses.size());
    m_courses.set(courses.mid(0, shown));
    m_productCount = int(products.size());
    m_products.set(products.mid(0, shown));
    Q_EMIT changed();
}

LearningItem StudentHomeState::next() const
{
    QList<LearningItem> courses = m_visits.open;
    // Access may have changed since the visits were read, so it is taken anew for each answer.
    for (LearningItem &course : courses)
        course.access = shared<OwnAccess>().toCourse(course.productId);
    for (const LearningItem &course : m_learning.allCourses()) {
        // A course that is both visited and enrolled in is taken only once, from the visits.
        if (std::ranges::find(courses, course.productId, &LearningItem::productId) == courses.end())
            courses.append(course);
    }
    return courseToContinue(courses, m_visits.courseIds);
}

QString StudentHomeState::hours() const
{
    return studyHours(m_seconds);
}

#include "moc_studenthome.cpp"
