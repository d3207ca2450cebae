/*
 * Asks the backend where a student stands in a course and which assignments still need somebody's
 * work. The standing comes from a single call and is checked by parseCourseCompletion. The lists
 * of assignments share loadNewestStatuses, which reduces the user's attempts to one status for
 * each assignment, and join it by id with the rows of assignments.
 */
#include "coursecompletion.h"

#include "allrows.h"
#include "backendclient.h"
#include "fields.h"

std::optional<CourseCompletion> parseCourseCompletion(const QJsonValue &answer)
{
    if (!answer.isObject())
        return {};
    const QJsonObject row = answer.toObject();
    const auto number = [&row](const char *key) { return int(typed(row, key, 0).toDouble()); };

    CourseCompletion completion{
        .assignments = number("required_tp_total"),
        .assignmentsApproved = number("required_tp_approved"),
        .steps = number("required_steps_total"),
        .stepsDone = number("required_steps_done"),
    };
    // Without a state in the answer the default, en_curso, stays. This has to come before the next
    // step, which depends on the state.
    if (const QString state = textOf(row["state"]); !state.isEmpty())
        completion.state = state;
    // Stands in when the backend doesn't say how many are to be handed in. With 5 required and 2
    // approved, 3 are left: in en_revision none of them is to be handed in, so all 3 count as in
    // review; in any other state all 3 are.
    const int unknown = completion.state == "en_revision" ? 0 : completion.assignmentsLeft();
    const int toHandIn = int(row["required_tp_pending"].toDouble(unknown));
    // The upper bound is kept from going below zero because std::clamp is undefined when its
    // bounds are reversed.
    completion.assignmentsToHandIn = std::clamp(toHandIn, 0, std::max(completion.assignments, 0));
    return completion;
}

Task<std::optional<CourseCompletion>> loadCourseCompletion(QString courseId, QString userId)
{
    if (userId.isEmpty())
        userId = backend().currentUserId();
    if (userId.isEmpty())
        co_return {};
    co_return parseCourseCompletion(
        co_await backend().call("get_course_completion_state", {{"p_user", userId}, {"p_course", courseId}}));
}

/// The status of the signed-in user's newest attempt, by assignment.
static Task<QHash<QString, QString>> loadNewestStatuses()
{
    // The order matters: each attempt overwrites the one before, so the highest attempt_number
    // must come last. After needs_correction for attempt 1 and submitted for attempt 2, submitted
    // remains.
    const QJsonArray attempts = co_await backend()
                                    .from("assignment_submissions")
                                    .select("assignment_id, status")
                                    .eq("user_id", backend().currentUserId())
                                    .order("attempt_number")
                                    .rows();
    QHash<QString, QString> newest;
    for (const QJsonValue &attempt : attempts)
        newest[textOf(attempt["assignment_id"])] = textOf(attempt["status"]);
    co_return newest;
}

Task<QList<OwedAssignment>> loadOwedAssignments(QStringList courseIds)
{
    QList<OwedAssignment> owed;
    if (courseIds.isEmpty())
        co_return owed;
    auto required = backend().call("my_required_assignment_ids");
    auto statuses = loadNewestStatuses();
    const QJsonArray assignments =
        co_await backend().from("assignments").select("id, course_id, step_id").in("course_id", courseIds).rows();
    const QHash<QString, QString> newest = co_await statuses;
    const QStringList ids = textsOf(co_await required);
    for (const QJsonValue &row : assignments) {
        // Empty when there is no attempt, and such an assignment is owed too. One that waits for
        // its grade also stays in the list; only approved takes it out.
        const QString status = newest.value(textOf(row["id"]));
        if (ids.contains(textOf(row["id"])) && status != "approved")
            owed.append({textOf(row["course_id"]), textOf(row["step_id"]), status});
    }
    co_return owed;
}

Task<QStringList> loadReturnedSteps(QString courseId)
{
    auto statuses = loadNewestStatuses();
    const QJsonArray assignments = co_await backend().from("assignments").select("id, step_id").eq("course_id", courseId).rows();
    const QHash<QString, QString> newest = co_await statuses;
    QStringList steps;
    for (const QJsonValue &row : assignments) {
        const QString status = newest.value(textOf(row["id"]));
        // Only the newest attempt counts, so a step leaves the list once its work is handed in
        // again.
        if (status == "needs_correction" || status == "not_accepted")
            steps.append(textOf(row["step_id"]));
    }
    co_return steps;
}

Task<QList<WaitingAssignment>> loadWaitingAssignments()
{
    const QHash<QString, QString> newest = co_await loadNewestStatuses();
    // An assignment has a single status in the hash, so the two lists of keys can't overlap.
    const QStringList ids = newest.keys("submitted") + newest.keys("in_review");
    QList<WaitingAssignment> waiting;
    for (const QJsonValue &row : co_await allRowsWith(backend().from("assignments").select("id, course_id, title"), "id", ids))
        waiting.append({textOf(row["course_id"]), textOf(row["title"])});
    co_return std::move(waiting);
}
