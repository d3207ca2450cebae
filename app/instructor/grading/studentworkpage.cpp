/*
 * Keeps the students' work on one assignment, together with its statement and grading scale.
 * Students and brief are separate readings, so either can be reloaded without the other. m_all
 * holds every student and m_students those who pass the filter; show() derives the second from the
 * first and has to run after each change to m_all or m_filter. A decision arrives through take(),
 * which remembers the student for takeNext().
 */
#include "studentworkpage.h"

#include "backendclient.h"
#include "correction.h"
#include "fields.h"
#include "studentlearning.h"

#include <QJsonDocument>

namespace {
struct Brief {
    QString instructions;
    GradingScale scale;
};

// Takes the ids by value, since references could dangle once the coroutine is suspended.
Task<Brief> loadBrief(QString courseId, QString assignmentId)
{
    auto scale = loadGradingScale(courseId);
    const auto assignment = co_await backend().from("assignments").select("instructions").eq("id", assignmentId).maybeRow();
    const QString instructions = textOf(assignment.value_or(QJsonObject())["instructions"]);
    co_return Brief{instructions, co_await std::move(scale)};
}
}

StudentWorkPageState::StudentWorkPageState()
{
    connect(&shared<Corrections>(), &Corrections::decided, this, &StudentWorkPageState::take);
    connect(&shared<Corrections>(), &Corrections::handedIn, this, &StudentWorkPageState::reload);
    connect(&shared<StudentLearning>(), &StudentLearning::accessChanged, this, [this] {
        if (m_assignment.id.isEmpty())
            return;
        // Looked up first, because reload() begins a new reading on m_reading.
        const bool hadFailed = !m_reading.failure().isEmpty();
        reload(); // somebody else may teach the course by now
        if (hadFailed) // its institution may be back
            reloadBrief();
    });
    connect(&shared<Corrections>(), &Corrections::scaleChanged, this, [this](const QString &courseId, const GradingScale &scale) {
        // The signal is shared by all courses, so changes to the others are passed over.
        if (courseId != m_course.id)
            return;
        m_scale = scale;
        Q_EMIT changed();
    });
}

void StudentWorkPageState::open(const InboxCourse &course, const InboxAssignment &assignment)
{
    // Both are set before the readings start, which take their ids from them.
    m_course = course;
    m_assignment = assignment;
    reload();
    reloadBrief();
}

void StudentWorkPageState::reload()
{
    read(m_reading, loadStudentWork(m_assignment), [this](const QList<StudentWork> &students) {
        m_all = students;
        show();
    });
}

void StudentWorkPageState::reloadBrief()
{
    read(m_briefReading, loadBrief(m_course.id, m_assignment.id), [this](const Brief &brief) {
        m_scale = brief.scale;
        // Instructions that hold a JSON array become the statement. Ordinary text doesn't parse,
        // leaves the array empty and is kept as the plain statement instead.
        m_statement = QJsonDocument::fromJson(brief.instructions.toUtf8()).array();
        m_plainStatement = m_statement.isEmpty() ? brief.instructions.trimmed() : QString();
    });
}

void StudentWorkPageState::setFilter(int filter)
{
    m_filter = StudentWork::Filter(filter);
    show();
    Q_EMIT changed();
}

QList<int> StudentWorkPageState::counts() const
{
    // Counted over m_all, so the numbers don't depend on the filter in use. Their order is that of
    // the enum, which makes a filter's value the index of its count.
    QList<int> counts;
    for (const auto filter : {StudentWork::All, StudentWork::Waiting, StudentWork::NotHandedIn, StudentWork::Resolved})
        counts.append(int(std::ranges::count_if(m_all, [filter](const StudentWork &work) { return work.passes(filter); })));
    return counts;
}

// Puts the decided submission into the list at once, so that the page needn't wait for the reload
// that follows.
void StudentWorkPageState::take(const Submission &submission)
{
    for (StudentWork &work : m_all) {
        if (work.submission.id == submission.id) {
            work.submission = submission;
            m_decidedId = work.id;
        }
    }
    show();
    Q_EMIT changed();
    reload();
}

int StudentWorkPageState::takeNext()
{
    // A copy, as the rotation must not disturb the order on screen. With students A, B, C, D and a
    // decision on C it becomes C, D, A, B, so D is tried before A and B.
    QList<StudentWork> others = m_all;
    // The id is cleared as it is read, so one decision leads on only once.
    const auto decided = std::ranges::find(others, std::exchange(m_decidedId, {}), &StudentWork::id);
    if (decided == others.end())
        return -1;
    // Those below come first, then the list begins anew.
    std::ranges::rotate(others, decided);
    const auto next =
        std::ranges::find_if(others, [this](const StudentWork &work) { return work.isWaiting() && work.passes(m_filter); });
    // The row counts within the filtered list, not within m_all, which is why the filter is part
    // of the search above.
    return next == others.end() ? -1 : int(m_students.all().indexOf(*next));
}

void StudentWorkPageState::show()
{
    QList<StudentWork> shown = m_all;
    shown.removeIf([this](const StudentWork &work) { return !work.passes(m_filter); });
    m_students.set(shown);
}

#include "moc_studentworkpage.cpp"
