#pragma once

#include "lookup.h"

#include <QQmlEngine>

/// Counts something of a course for the card or question that it is written into, and once for all that this shows:
/// `CourseCount { id: students; courseId: row.id }`
class CourseCount : public FlowOwner {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString courseId MEMBER m_courseId WRITE setCourseId REQUIRED)
    Q_PROPERTY(Counted counted MEMBER m_counted)
    /// Negative until it is known.
    Q_PROPERTY(int number MEMBER m_number NOTIFY changed)
    /// It could not be read so far.
    Q_PROPERTY(bool failed READ isFailed NOTIFY changed)

public:
    enum Counted {
        Students, ///< who may study it, also through a program, career or bundle
        SyncedFolders, ///< whose files students get as they are by then
    };
    Q_ENUM(Counted)

    CourseCount();

    void setCourseId(const QString &courseId);
    Q_INVOKABLE void retry() { m_counting.run(); }
    bool isFailed() const { return m_number < 0 && !m_counting.failure().isEmpty(); }

private:
    QString m_courseId;
    Counted m_counted = Students;
    int m_number = -1;
    LookUp m_counting;
};

Task<int> countCourseStudents(QString courseId);
Task<int> countSyncedFolders(QString courseId);
