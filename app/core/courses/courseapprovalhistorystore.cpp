/*
 * Reads rows of course_approval_history, has UserList keep them sorted by createdAt, and picks the
 * events of a single course out of that list.
 */
#include "courseapprovalhistorystore.h"

#include "dates.h"

CourseApprovalEvent parseCourseApprovalEvent(const QJsonObject &row)
{
    return {
        .id = row["id"].toString(),
        .courseId = row["course_id"].toString(),
        .action = row["action"].toString(),
        .feedback = row["feedback"].toString(),
        .performedBy = row["performed_by"].toString(),
        .createdAt = parseTimestamp(row["created_at"]),
    };
}

CourseApprovalHistoryStore::CourseApprovalHistoryStore()
    : UserList({
          .tag = "[APH]",
          .table = "course_approval_history",
          .parse = parseCourseApprovalEvent,
          .before = newestFirst(&CourseApprovalEvent::createdAt),
      })
{
}

QList<CourseApprovalEvent> CourseApprovalHistoryStore::ofCourse(const QString &courseId) const
{
    QList<CourseApprovalEvent> events;
    // Copying keeps the list's order, so the result needs no sorting. The calls of all() have to
    // refer to the same list, or the iterators wouldn't belong together.
    std::copy_if(all().begin(), all().end(), std::back_inserter(events),
        [&](auto &event) { return event.courseId == courseId; });
    return events;
}

#include "moc_courseapprovalhistorystore.cpp"
