#pragma once

#include "task.h"

#include <QDateTime>
#include <QQmlEngine>

/// Somebody who teaches or coordinates at an institution.
struct StaffMember {
    Q_GADGET
    QML_VALUE_TYPE(staffMember)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name READ shownName)
    Q_PROPERTY(QString fullName MEMBER fullName)
    Q_PROPERTY(QString email MEMBER email)
    Q_PROPERTY(QString roleText READ roleText)
    Q_PROPERTY(QDateTime joinedAt MEMBER joinedAt)
    Q_PROPERTY(QString joinedDay READ joinedDay)
    Q_PROPERTY(bool administrator READ isAdministrator)
    Q_PROPERTY(bool me MEMBER isMe)
    Q_PROPERTY(QString passwordHint READ passwordHint)
    Q_PROPERTY(QString unlinkHint READ unlinkHint)

public:
    QString id; ///< of the user
    QString fullName;
    QString email;
    QStringList roles; ///< all that the person works as there
    QDateTime joinedAt;
    bool isMe = false;
    bool isOnlyAdministrator = false;
    bool isAboveMe = false; ///< only an administrator changes anything of them

    QString shownName() const { return fullName.isEmpty() ? email : fullName; }
    QString roleText() const;
    QString joinedDay() const;
    bool isAdministrator() const { return roles.contains("org_admin"); }

    // Why the institution can't do it; empty when it can.
    QString passwordHint() const;
    QString unlinkHint() const;

    bool operator==(const StaffMember &) const = default;
};

/// What somebody is at an institution, and what they go on teaching there when that ends.
struct StaffWork {
    Q_GADGET
    QML_VALUE_TYPE(staffWork)
    Q_PROPERTY(bool student READ isStudent)
    Q_PROPERTY(QStringList courses MEMBER courses)
    Q_PROPERTY(QStringList ownCourses MEMBER ownCourses)

public:
    QStringList roles;
    QStringList courses; ///< which the institution can give to somebody else
    QStringList ownCourses; ///< which they lent or ceded to it

    bool isStudent() const { return roles.contains("student"); }
    bool operator==(const StaffWork &) const = default;
};

Task<StaffWork> loadStaffWork(QString institutionId, QString userId);

/// One entry a person, those who came first before the others.
Task<QList<StaffMember>> loadStaff(QString institutionId);
