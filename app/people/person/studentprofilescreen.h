/*
 * Holds the state behind a student's page: what was loaded, and two row models derived from it.
 * The page sets the user and calls reload(); from then on the models are refilled from the stored
 * enrolments after loads, changes and new days. The institution is the one that was current at
 * construction.
 */
#pragma once

#include "productaccess.h"
#include "rows.h"
#include "screenstate.h"
#include "studentprofile.h"

/// A student and what the current institution has given them.
class StudentProfileScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString userId MEMBER m_userId REQUIRED)
    Q_PROPERTY(StudentProfile profile MEMBER m_profile NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *current READ current CONSTANT)
    Q_PROPERTY(QAbstractItemModel *ended READ ended CONSTANT)
    Q_PROPERTY(int currentCount READ currentCount NOTIFY changed)
    Q_PROPERTY(int endedCount READ endedCount NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action changing READ changing NOTIFY changed)

public:
    StudentProfileScreenState();

    // Needs the user id, so the constructor can't call it.
    Q_INVOKABLE void reload();
    /// The action is remove, suspend or resume.
    Q_INVOKABLE void changeAccess(const AssignedProduct &product, const QString &action, const QString &reason = {});

    // The model object stays the same and just its rows change, which is why the property can be
    // CONSTANT.
    QAbstractItemModel *current() { return &m_current; }
    QAbstractItemModel *ended() { return &m_ended; }
    /// Through what else they may enter, if anything.
    Q_INVOKABLE QString otherWayTo(const AssignedProduct &product) const;

    const QList<AssignedProduct> &allCurrent() const { return m_current.all(); }
    int currentCount() const { return int(m_current.all().size()); }
    int endedCount() const { return int(m_ended.all().size()); }
    const Reading &reading() const { return m_reading; }
    const Action &changing() const { return m_changing; }

private:
    // What one load gathers before the page shows it. The defaults let load() start with the
    // profile alone.
    struct Answer {
        StudentProfile profile;
        QList<Enrolment> enrolments = {};
        AccessFacts access = {};
    };
    Task<Answer> load();
    void show();
    Task<> change(Enrolment enrolment, QString action, QString reason);

    QString m_institutionId;
    QString m_userId;
    StudentProfile m_profile;
    // As the service gave them, with those that belong in neither model.
    QList<Enrolment> m_enrolments;
    // otherWayTo() works on a copy, whose enrolments it swaps one by one.
    AccessFacts m_access;
    Rows<AssignedProduct> m_current;
    Rows<AssignedProduct> m_ended;
    Reading m_reading;
    Action m_changing;
};
