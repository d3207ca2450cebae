#pragma once

#include "coursedraftsstore.h"

namespace EditModes {
Q_NAMESPACE
QML_NAMED_ELEMENT(EditMode)

/// Where the content of a course is edited by now.
enum EditMode {
    Direct, ///< in the course itself
    CourseUnderReview,
    NeedsDraft, ///< nowhere, before there is a draft
    Draft,
    UnderReview,
};
Q_ENUM_NS(EditMode)
}
using EditModes::EditMode;

/// `draft` is the state of the course's open draft, if it has one.
EditMode editModeOf(const QString &origin, const QString &approvalStatus, std::optional<CourseDraft::Status> draft);
