#pragma once

#include "coursemerge.h"

/// What somebody has changed in a course and could not save yet. It stays on this computer, for that person alone, until it
/// is saved. Read again, steps that were not changed are empty: the backend has them.
struct UnsavedCourse {
    CourseVersion now;
    CourseVersion saved; ///< what they changed it from
    QList<ContentItem> contested;
};

/// False when this computer can't, as with a full disk.
bool keepUnsavedCourse(const QString &userId, const QString &courseId, const UnsavedCourse &course);
std::optional<UnsavedCourse> readUnsavedCourse(const QString &userId, const QString &courseId);
void forgetUnsavedCourse(const QString &userId, const QString &courseId);
/// Their ids.
QStringList unsavedCoursesOf(const QString &userId);
