/*
 * Turns rows of course_drafts into CourseDraft values and keeps them in a list, the latest
 * submitted first. Counting the drafts that wait for an institution joins this list with
 * CoursesStore, because a draft names its course but not the institution.
 */
#include "coursedraftsstore.h"

#include "coursesstore.h"
#include "dates.h"

CourseDraft parseCourseDraft(const QJsonObject &row)
{
    // In the order of CourseDraft::Status, since the index is cast to it: "changes_requested" is
    // at 2, which is ChangesRequested. A new state has to go to the same place in both.
    static const QStringList states = {"draft", "pending_review", "changes_requested", "approved", "discarded"};
    const QString status = row["status"].toString();
    if (!states.contains(status))
        throw std::runtime_error("Unknown CourseDraftStatus value: " + status.toStdString());
    QJsonArray chapters;
    for (const QJsonValue &chapter : row["chapters"].toArray()) {
        if (chapter.isObject())
            chapters.append(chapter);
    }
    return {
        .id = row["id"].toString(),
        .courseId = row["course_id"].toString(),
        .status = CourseDraft::Status(states.indexOf(status)),
        .createdBy = row["created_by"].toString(),
        .feedback = row["feedback"].toString(),
        .name = row["name"].toString(),
        .description = row["description"].toString(),
        .modality = row["modality"].toString(),
        .chapters = chapters,
        .submittedAt = parseTimestamp(row["submitted_at"]),
        .updatedAt = parseTimestamp(row["updated_at"]),
    };
}

CourseDraftsStore::CourseDraftsStore()
    : UserList({
          .tag = "[DRF]",
          .table = "course_drafts",
          .parse = parseCourseDraft,
          .before = newestFirst(&CourseDraft::submittedAt),
      })
{
}

int CourseDraftsStore::pendingReviewCount(const QString &institutionId) const
{
    const QList<Course> &courses = shared<CoursesStore>().all();
    return int(std::ranges::count_if(all(), [&](const CourseDraft &draft) {
        // A draft whose course isn't in CoursesStore doesn't count, as its institution can't be
        // told from here.
        const auto course = std::ranges::find(courses, draft.courseId, &Course::id);
        return draft.status == CourseDraft::PendingReview && course != courses.end() && course->institutionId == institutionId;
    }));
}

#include "moc_coursedraftsstore.cpp"
