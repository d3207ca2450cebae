#pragma once

#include "accreditation.h"
#include "instructorpublicprofile.h"
#include "task.h"

#include <QJsonArray>
#include <optional>

/// What the player shows of a course.
struct PlayerCourse {
    QString id;
    QString name;
    QJsonArray outline; ///< see playeroutline.h
    QJsonObject facts; ///< what else its page is told, by the page's own keys
    QStringList fileIds; ///< the files of the course as a whole
    QString instructorId; ///< empty without a public profile
    bool isPreview = false;
};

/// Reads a course for the player. Fails when its steps or its order can't be read; the rest may be missing.
/// Without access to it there are no steps.
Task<PlayerCourse> loadPlayerCourse(QString courseId, QString courseName);

/// Its files and links as a whole, by the keys `course_files` and `course_links`.
void takeMaterial(PlayerCourse &course, const QJsonObject &content);

// The parts of PlayerCourse::facts.
QJsonObject playerProgression(const QJsonObject &course);
QJsonArray playerAccreditations(const QList<Accreditation> &accreditations, bool dark);
QJsonObject playerInstructor(const QString &name, const std::optional<InstructorPublicProfile> &profile);
QJsonArray buildPlayerLinkList(const QJsonArray &links);
