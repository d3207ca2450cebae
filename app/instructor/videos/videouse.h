#pragma once

#include "course.h"
#include "coursedraftsstore.h"
#include "task.h"

#include <QSet>

/// Why a video can't be deleted: people learn with it.
struct VideoLock {
    Q_GADGET
    QML_VALUE_TYPE(videoLock)
    Q_PROPERTY(QString courseName MEMBER courseName)
    Q_PROPERTY(QString reason READ reason)
    Q_PROPERTY(QString where READ where)
    Q_PROPERTY(bool ofInstitution READ ofInstitution)

public:
    enum Cause { None, Published, InProgram, InCareer, Institution };

    Cause cause = None;
    QString courseName;
    QString institution;

    explicit operator bool() const { return cause != None; }
    QString reason() const; ///< such as "en programa publicado"
    bool ofInstitution() const { return cause == Institution; }
    QString where() const; ///< «Excel» (publicado)

    bool operator==(const VideoLock &) const = default;
};

/// Where the library's videos are used, as the backend says.
struct VideoUse {
    QHash<QString, QSet<QString>> courses; ///< by video
    QHash<QString, VideoLock::Cause> soldIn; ///< courses in a published program or career

    bool operator==(const VideoUse &) const = default;
};

/// Fails when any of it can't be read.
Task<VideoUse> loadVideoUse(QStringList videoIds);

/// Of courses that the person sees, only what their contents name counts: steps, texts, trailers. The backend also lists
/// videos that were taken out since.
void readContents(VideoUse &use, const QList<Course> &courses, const QList<CourseDraft> &drafts, const QSet<QString> &videoIds);

/// The steps of a course that show a video, such as "Excel › Primeros pasos › Bienvenida"; the course alone when none does.
QStringList placesOf(const QString &videoId, const Course &course);

/// Only videos that may not be deleted have one. `courses` are those that the person sees; the service answers for the others.
QHash<QString, VideoLock> videoLocks(const VideoUse &use, const QList<Course> &courses);
