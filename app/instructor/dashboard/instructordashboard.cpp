/*
 * Gathers an instructor's figures from three sources that are kept apart: their courses from the
 * shared stores, the students' enrolments, and the open forum questions of the selected
 * institution. Store changes run followCourses(), which works out the course figures without a
 * request of its own. Students and questions are each read into their own Reading. The lists show
 * the newest three entries, while the counts cover everything.
 */
#include "instructordashboard.h"

#include "backendclient.h"
#include "backenderror.h"
#include "clock.h"
#include "courseagreementsstore.h"
#include "dates.h"
#include "fields.h"
#include "forumstore.h"
#include "homeshell.h"
#include "studentlearning.h"
#include "studentstree.h"
#include "viewinginstitutionstore.h"

namespace {
struct Inbox {
    QList<OpenQuestion> questions;
    QStringList forumIds;
};

Task<Inbox> loadInbox(QString institution)
{
    // Without a selected institution the argument is left out altogether, not sent as an empty
    // text.
    QJsonObject arguments;
    if (!institution.isEmpty())
        arguments["p_org"] = institution;
    const QJsonObject answer = requireObject(co_await backend().call("get_instructor_forum_inbox", arguments));
    Inbox inbox{.questions = parseEach(answer, "inbox", parseOpenQuestion)};
    for (const QJsonValue &forum : answer["forums"].toArray())
        inbox.forumIds.append(textOf(forum["forum_id"]));
    // Newest first, which reloadQuestions() relies on when it keeps only the first three.
    std::ranges::sort(inbox.questions, std::greater(), &OpenQuestion::time);
    co_return inbox;
}
}

QString CourseActivity::timeText() const
{
    return formatLocalDateTime(time);
}

CourseActivity activityOf(const Course &course, const QList<CourseDraft> &drafts)
{
    // Finds the newest open draft of this course. One without a valid time is passed over, so a
    // live course with no other draft still counts as "published".
    const CourseDraft *draft = nullptr;
    for (const CourseDraft &one : drafts) {
        if (one.courseId == course.id && one.isOpen() && one.updatedAt.isValid() && (!draft || one.updatedAt > draft->updatedAt))
            draft = &one;
    }
    // The later of the two times counts: a course changed on 1 May with a draft of 5 May gets 5
    // May.
    CourseActivity activity{
        .id = course.id,
        .name = course.name,
        .institutionName = course.institutionName,
        .time = draft && draft->updatedAt > course.updatedAt ? draft->updatedAt : course.updatedAt,
    };
    // A draft affects the stage only of a live course. One that isn't live shows its approval
    // status as it is, even when it has an open draft.
    const bool live = course.isPublished || (course.approvalStatus == "approved" && course.lifecycleState == "active");
    if (live && draft)
        activity.stage = draft->status == CourseDraft::PendingReview ? "changes_in_review"
            : draft->status == CourseDraft::ChangesRequested         ? "changes_requested"
                                                                     : "changes_unsent";
    else
        activity.stage = live ? "published" : course.approvalStatus;
    return activity;
}

/// The service cuts titles off after some letters. Where it gives more of the question, that is said instead.
static QString questionText(const QString &title, const QString &preview)
{
    constexpr int longestPreview = 200;
    const QString start = title.simplified();
    const QString more = preview.simplified();
    if (more.size() <= start.size() || !more.startsWith(start))
        return start;
    // The length is taken from the preview as it came, since evening out the spaces could bring a
    // cut one below 200.
    return preview.size() < longestPreview ? more : more + u'…';
}

// Both ids are required because open() needs them to find the course and the topic; the other
// fields are only shown.
OpenQuestion parseOpenQuestion(const QJsonObject &row)
{
    return {
        .id = required(row, "topic_id"),
        .forumId = required(row, "forum_id"),
        .title = questionText(textOf(row["topic_title"]), textOf(row["preview"])),
        .courseName = textOf(row["target_name"]),
        .authorName = textOf(row["last_author_name"]).trimmed(),
        .time = parseTimestamp(row["last_post_at"]),
    };
}

InstructorDashboardState::InstructorDashboardState()
{
    connect(&m_store, &FlowOwner::changed, this, &InstructorDashboardState::followCourses);
    connect(&shared<CourseDraftsStore>(), &FlowOwner::changed, this, &InstructorDashboardState::followCourses);
    connect(&shared<CourseAgreementsStore>(), &FlowOwner::changed, this, &InstructorDashboardState::followCourses);
    connect(&shared<VideoLibraryStore>(), &FlowOwner::changed, this, &FlowOwner::changed);
    connect(&shared<ForumStore>(), &ForumStore::forumsChanged, this, &InstructorDashboardState::reloadQuestions);
    connect(&shared<StudentLearning>(), &StudentLearning::accessChanged, this, &InstructorDashboardState::reload);
    // Set before reload(), so that the first inbox is already that of the selected institution.
    m_institution = shared<ViewingInstitutionStore>().selectedId();
    connect(&shared<ViewingInstitutionStore>(), &FlowOwner::changed, this, &InstructorDashboardState::followInstitution);
    followCourses();
    reload();
}

void InstructorDashboardState::reload()
{
    // The courses are read again only after a failure; otherwise the store's own changes keep them
    // up to date.
    if (!m_store.failure().isEmpty())
        m_store.reload();
    read(m_studentsReading, loadStudentsTree(),
        [this](const QList<StudentEnrolment> &enrolments) { m_activeStudents = countActiveStudents(enrolments, Clock::now()); });
    reloadQuestions();
}

void InstructorDashboardState::reloadQuestions()
{
    read(m_questionsReading, loadInbox(m_institution), [this](const Inbox &inbox) {
        // The count is of all questions, the rows of three at most: seven questions give 7 and
        // three rows. The minimum matters because first() must not be asked for more than there
        // are.
        m_questionCount = int(inbox.questions.size());
        m_questions.set(inbox.questions.first(std::min<qsizetype>(3, inbox.questions.size())));
        shared<ForumStore>().watch(this, inbox.forumIds);
    });
}

void InstructorDashboardState::open(const OpenQuestion &question)
{
    act(m_opening, [this, question]() -> Task<> {
        // Stays empty when the forum has no row or can't be read; the topic and the course's name
        // are passed on regardless.
        QString courseId;
        try {
            const auto forum =
                co_await whileShown(backend().from("forums").select("course_id").eq("id", question.forumId).maybeRow());
            courseId = textOf(forum.value_or(QJsonObject())["course_id"]);
        } catch (const std::exception &error) {
            // The list of forums opens all the same.
            qWarning().noquote() << "[DASHBOARD] curso del foro:" << error.what();
        }
        shared<HomeShell>().open(
            "instructor_forums", {{"courseId", courseId}, {"courseName", question.courseName}, {"topicId", question.id}});
    });
}

// Stricter than the live test in activityOf(): isPublished alone isn't enough, and an approved
// course that is archived doesn't count.
int InstructorDashboardState::published() const
{
    return int(std::ranges::count_if(m_courses,
        [](const Course &course) { return course.lifecycleState == "active" && course.approvalStatus == "approved"; }));
}

// Looks at the course's own approval status, so changes to a published course that are in review
// aren't included.
int InstructorDashboardState::inReview() const
{
    return int(std::ranges::count(m_courses, "pending_review", &Course::approvalStatus));
}

// Keeps the courses that the current user created, then works out activity for all of them before
// sorting and cutting, since a recent draft can lift an old course into the first three.
void InstructorDashboardState::followCourses()
{
    m_courses = m_store.all();
    m_courses.removeIf([user = backend().currentUserId()](const Course &course) { return course.createdBy != user; });
    QList<CourseActivity> activity;
    for (const Course &course : std::as_const(m_courses)) {
        activity.append(activityOf(course, shared<CourseDraftsStore>().all()));
        // A pending offer takes precedence over whatever stage activityOf() found.
        if (shared<CourseAgreementsStore>().findPending(course.id))
            activity.last().stage = "offered";
    }
    std::ranges::sort(activity, std::greater(), &CourseActivity::time);
    m_activity.set(activity.first(std::min<qsizetype>(3, activity.size())));
    Q_EMIT changed();
}

void InstructorDashboardState::followInstitution()
{
    // The store may report other changes too, so the questions are read again only if the selected
    // id differs.
    const QString selected = shared<ViewingInstitutionStore>().selectedId();
    if (selected == m_institution)
        return;
    // Must come before reloadQuestions(), which asks for the inbox of m_institution.
    m_institution = selected;
    m_questionsReading.forget();
    reloadQuestions();
}

#include "moc_instructordashboard.cpp"
