#pragma once

#include "coursecontent.h"

#include <optional>

// Two people change a course that both had as `base`. What only one of them changed is taken, and what both changed is looked
// into: a step's settings, the questions of a quiz, the paragraphs of a text. Where both made something else of the same, the
// result has two versions, `mine` and `theirs`, and somebody has to choose.

/// All that is written in a course.
struct CourseVersion {
    CourseContent content;
    QJsonObject material; ///< of the course as a whole: `course_files` and `course_links`

    bool operator==(const CourseVersion &) const = default;
};

/// What belongs to the course as a whole is brought together like a step of this id.
inline const QString materialId = "material";

/// What a version says of a chapter, of a step or of the whole; nothing when it doesn't have it.
std::optional<QJsonObject> fieldsOf(const CourseVersion &version, const QString &id);
/// The same course with another version of one thing in it.
CourseVersion with(CourseVersion version, const ContentItem &item);

struct MergedFields {
    QJsonObject mine;
    QJsonObject theirs;
};
MergedFields mergeFields(const QJsonObject &base, const QJsonObject &mine, const QJsonObject &theirs);

struct MergedCourse {
    CourseVersion version; ///< mine where something is contested
    QList<ContentItem> contested; ///< the same in their version
};
MergedCourse merge(const CourseVersion &base, const CourseVersion &mine, const CourseVersion &theirs);

/// Takes a change back. What was written since stays.
CourseVersion takenBack(const CourseVersion &before, const CourseVersion &after, const CourseVersion &now);

/// Stored chapters have no ids: here they get those that they had in `known`, or in what was `sent` since.
CourseContent recognised(CourseContent content, const CourseContent &known, const CourseContent &sent = {});
/// The base after something was sent and no answer came: what is stored as it was sent has arrived. Somebody else may have
/// changed the rest since.
CourseVersion withArrived(CourseVersion base, const CourseVersion &sent, const CourseVersion &stored);
