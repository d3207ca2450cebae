/*
 * Joins the active courses of the current institution with the drafts that await review, so that
 * one value carries both states of a course.
 */
#include "reviewedcourse.h"

#include "coursedraftsstore.h"
#include "coursesstore.h"
#include "institutioncontextstore.h"

QList<ReviewedCourse> reviewedCourses(const QStringList &origins)
{
    QSet<QString> pending;
    for (const CourseDraft &draft : shared<CourseDraftsStore>().all()) {
        if (draft.status == CourseDraft::PendingReview)
            pending.insert(draft.courseId);
    }
    const QString institution = shared<InstitutionContextStore>().current().id;
    QList<ReviewedCourse> courses;
    for (const Course &course : shared<CoursesStore>().all()) {
        // An empty institution id would match courses that have none either; with it the list
        // stays empty.
        if (!institution.isEmpty() && course.institutionId == institution && course.lifecycleState == "active" &&
            origins.contains(course.origin))
            courses.append({course.id, course, pending.contains(course.id)});
    }
    return courses;
}

#include "moc_reviewedcourse.cpp"
