#pragma once

#include "assignablestaff.h"
#include "reviewedcourse.h"
#include "screenstate.h"
#include "shownrows.h"

/// The courses that belong to the current institution: made by it, or ceded to it.
class OwnContentScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ShownList *courses READ courses CONSTANT)
    /// Who can be in charge of a course.
    Q_PROPERTY(QList<StaffOption> staff MEMBER m_staff NOTIFY changed)
    Q_PROPERTY(Reading staffReading READ staffReading NOTIFY changed)
    Q_PROPERTY(Action creating READ creating NOTIFY changed)
    /// The row of the course that was opened last, or -1.
    Q_PROPERTY(int openedRow READ openedRow NOTIFY changed)

public:
    OwnContentScreenState();

    ShownList *courses() { return &m_courses; }
    const Reading &staffReading() const { return m_staffReading; }
    Q_INVOKABLE void reloadStaff();

    int openedRow() const;
    Q_INVOKABLE void open(const QString &courseId);

    const Action &creating() const { return m_creating; }
    /// The id is the caller's, and the same for another attempt.
    Q_INVOKABLE void create(const QString &id, const QString &name, const QString &description, const QString &instructorId,
        const QString &contentModel);
    Q_INVOKABLE static QString newId();

Q_SIGNALS:
    void created(const QString &courseId);
    /// The institution's plan allows no more courses.
    void refusedByPlan();

private:
    void show();
    Task<> insert(QJsonObject course);

    ShownRows<ReviewedCourse> m_courses;
    QList<StaffOption> m_staff;
    Reading m_staffReading;
    Action m_creating;
};
