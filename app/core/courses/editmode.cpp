/*
 * Decides where a course's content is edited. A draft settles it alone; origin and approval status
 * count just without one.
 */
#include "editmode.h"

EditMode editModeOf(const QString &origin, const QString &approvalStatus, std::optional<CourseDraft::Status> draft)
{
    // Every state but PendingReview gives Draft, so callers must not pass an approved or discarded
    // one.
    if (draft)
        return *draft == CourseDraft::PendingReview ? EditModes::UnderReview : EditModes::Draft;
    if (origin == "personal_draft" || approvalStatus == "draft" || approvalStatus == "changes_requested")
        return EditModes::Direct;
    return approvalStatus == "pending_review" ? EditModes::CourseUnderReview : EditModes::NeedsDraft;
}

#include "moc_editmode.cpp"
