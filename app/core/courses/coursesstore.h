#pragma once

#include "course.h"
#include "shared.h"
#include "userlist.h"

#include <QSet>

/// The courses that the signed-in user works on: as their author, their instructor or staff of their institution. Those that
/// others write come without their chapters and presentation, or an institution's thousands would fill the memory.
class CoursesStore : public USER_LIST(Course) {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    static CoursesStore *create(QQmlEngine *, QJSEngine *) { return &shared<CoursesStore>(); }

    /// All but these.
    static const QString columns;

    /// Shows a written row at once, before its change comes back.
    void showWritten(const QJsonObject &row);

    /// Whether the signed-in user works on it as its author or its teacher. What an institution made is its own: who wrote it goes on
    /// only while they work there, or are in charge of it. The service may still let others in.
    static bool isMine(const Course &course);

    /// An institution's approved and active courses that are in its catalogue.
    QList<Course> catalogOf(const QString &institutionId) const;

protected:
    Task<QJsonArray> read() override;
    void clear() override;
    bool wants(const QJsonObject &row) const override;

private:
    Course courseOf(const QJsonObject &row);

    QHash<QString, QString> m_institutionNames; ///< of those that the user doesn't belong to

    friend CoursesStore &shared<CoursesStore>();
    CoursesStore();
};

/// The ids of what the user once wrote and isn't theirs any more, for lists that the service makes of people's courses.
Task<QSet<QString>> loadFormerCourses();
