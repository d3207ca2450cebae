#include "coursecompletion.h"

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
    if (const QString state = textOf(row["state"]); !state.isEmpty())
        completion.state = state;
    const int unknown = completion.state == "en_revision" ? 0 : completion.assignmentsLeft();
    const int toHandIn = int(row["required_tp_pending"].toDouble(unknown));
    completion.assignmentsToHandIn = std::clamp(toHandIn, 0, std::max(completion.assignments, 0));
    return completion;
}

Task<std::optional<CourseCompletion>> loadCourseCompletion(QString courseId)
{
    const QString userId = backend().currentUserId();
    if (userId.isEmpty())
        co_return {};
    co_return parseCourseCompletion(
        co_await backend().call("get_course_completion_state", {{"p_user", userId}, {"p_course", courseId}}));
}

Task<QList<OwedAssignment>> loadOwedAssignments(QStringList courseIds)
{
    QList<OwedAssignment> owed;
    if (courseIds.isEmpty())
        co_return owed;
    auto required = backend().call("my_required_assignment_ids");
    auto attempts = backend()
                        .from("assignment_submissions")
                        .select("assignment_id, status")
                        .eq("user_id", backend().currentUserId())
                        .order("attempt_number")
                        .rows();
    const QJsonArray assignments =
        co_await backend().from("assignments").select("id, course_id, step_id").in("course_id", courseIds).rows();
    QHash<QString, QString> newest;
    for (const QJsonValue &attempt : co_await attempts)
        newest[textOf(attempt["assignment_id"])] = textOf(attempt["status"]);
    const QStringList ids = textsOf(co_await required);
    for (const QJsonValue &row : assignments) {
        const QString status = newest.value(textOf(row["id"]));
        if (ids.contains(textOf(row["id"])) && status != "approved")
            owed.append({textOf(row["course_id"]), textOf(row["step_id"]), status});
    }
    co_return owed;
}

#include "moc_coursecompletion.cpp"
