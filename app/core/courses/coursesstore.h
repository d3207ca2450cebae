#pragma once

#include "course.h"
#include "shared.h"
#include "userlist.h"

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

    /// An institution's approved and active courses that are in its catalogue.
    QList<Course> catalogOf(const QString &institutionId) const;

protected:
    Task<QJsonArray> read() override;
    bool wants(const QJsonObject &row) const override;

private:
    bool isMine(const QJsonObject &row) const;
    Course courseOf(const QJsonObject &row) const;

    friend CoursesStore &shared<CoursesStore>();
    CoursesStore();
};
