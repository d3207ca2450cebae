/*
 * Reads rows of course_agreements and gives UserList the table, the parser and the order that it
 * needs to keep them. findPending searches the resulting list.
 */
#include "courseagreementsstore.h"

#include "dates.h"

CourseAgreement parseCourseAgreement(const QJsonObject &row)
{
    // A missing or null max_students becomes 0, which means no limit.
    return {
        .id = row["id"].toString(),
        .courseId = row["course_id"].toString(),
        .institutionId = row["organization_id"].toString(),
        .instructorId = row["instructor_id"].toString(),
        .agreementType = row["agreement_type"].toString(),
        .status = row["status"].toString(),
        .maxStudents = row["max_students"].toInt(),
        .notes = row["notes"].toString(),
        .initiatedAt = parseTimestampOrNow(row["initiated_at"]),
        .expiresAt = parseTimestamp(row["expires_at"]),
    };
}

CourseAgreementsStore::CourseAgreementsStore()
    : UserList({
          .tag = "[AGR]",
          .table = "course_agreements",
          .parse = parseCourseAgreement,
          .before = newestFirst(&CourseAgreement::initiatedAt),
      })
{
}

// Where a course has several pending agreements, the first in the list's order is returned: the
// one initiated last. The result is a copy, so it doesn't follow later changes of the list.
std::optional<CourseAgreement> CourseAgreementsStore::findPending(const QString &courseId) const
{
    for (const CourseAgreement &agreement : all()) {
        if (agreement.courseId == courseId && agreement.status == "pending")
            return agreement;
    }
    return {};
}

#include "moc_courseagreementsstore.cpp"
