#pragma once

#include "task.h"

#include <QDateTime>
#include <QJsonObject>
#include <QQmlEngine>

/// What somebody is at an institution, or was.
struct UserMembership {
    QString organizationId;
    QString organizationName;
    QString role;
    bool active = false;

    bool operator==(const UserMembership &) const = default;
};

/// Somebody with an account on the platform, as its operator sees them.
struct OperatorUserRow {
    Q_GADGET
    QML_VALUE_TYPE(operatorUserRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString email MEMBER email)
    Q_PROPERTY(QString name READ name)
    Q_PROPERTY(QString avatarUrl MEMBER avatarUrl)
    Q_PROPERTY(QString role READ role)
    Q_PROPERTY(QString roleText READ roleText)
    Q_PROPERTY(int furtherRoles READ furtherRoles)
    Q_PROPERTY(QStringList institutions READ institutions)
    Q_PROPERTY(QString standing READ standing)
    Q_PROPERTY(bool teaches READ teaches)
    Q_PROPERTY(bool hasLibrary MEMBER hasLibrary)
    Q_PROPERTY(bool libraryWorks READ libraryWorks)
    Q_PROPERTY(bool needsRepair READ needsRepair)
    Q_PROPERTY(bool online MEMBER online)
    Q_PROPERTY(QDateTime lastSeen MEMBER lastSeen)
    Q_PROPERTY(QString sessionText READ sessionText)
    Q_PROPERTY(QString appVersion MEMBER appVersion)
    Q_PROPERTY(QString device READ device)
    Q_PROPERTY(QString place READ place)

public:
    QString id;
    QString email;
    QString fullName;
    QString avatarUrl; ///< empty, or an address of the platform's own
    bool isOperator = false;
    bool isSuspended = false;
    QList<UserMembership> memberships;
    bool isRegisteredInstructor = false;
    bool hasEnrolment = false;
    bool hasLibrary = false; ///< for videos
    bool hasLibraryKey = false;
    bool hasLibraryReferrer = false;
    bool online = false; ///< the program is open
    QDateTime lastSeen;
    int sessionMinutes = -1; ///< of the last session; below 0 nobody knows
    QString appVersion;
    QString osVersion;
    QString screen;
    QString country;
    QString city;

    /// What the person is called, or how their address begins.
    QString name() const;
    /// Whether they have a role at some institution now.
    bool hasRole(const QString &role) const;
    /// The code of what they can do most as: master, org_admin, coordinator, instructor, student or guest.
    QString role() const;
    QString roleText() const;
    /// How many more roles they can act in.
    int furtherRoles() const;
    /// Those where they have a role now.
    QStringList institutions() const;
    bool isActive() const;
    /// active, inactive, or suspended for somebody who would be active
    QString standing() const;
    bool teaches() const;
    bool needsRepair() const { return hasLibrary && !libraryWorks(); }
    bool libraryWorks() const { return hasLibraryKey && hasLibraryReferrer; }
    /// "Windows 11 · 1920x1080"
    QString device() const;
    QString place() const;
    /// "1 h 15 min", how long the last session was; empty when nobody knows.
    QString sessionText() const;

    bool operator==(const OperatorUserRow &) const = default;
};

/// "45 min", "1 h 15 min"; empty below 0.
QString formatMinutes(double minutes);
/// Some systems say their name in quotes within a longer text.
QString systemName(const QString &reported);

/// All roles that people are told apart by, the one that may do most first.
const QStringList &userRoleCodes();

OperatorUserRow parseOperatorUserRow(const QJsonObject &row);

/// Whom the operator wants to see.
struct UsersQuestion {
    Q_GADGET
    QML_VALUE_TYPE(usersQuestion)
    Q_PROPERTY(QString search MEMBER search)
    Q_PROPERTY(QString institutionId MEMBER institutionId)
    Q_PROPERTY(QStringList roles MEMBER roles)
    Q_PROPERTY(QString status MEMBER status)
    Q_PROPERTY(bool onlineOnly MEMBER onlineOnly)
    Q_PROPERTY(int before MEMBER before)

public:
    QString search;
    QString institutionId; ///< empty for all
    QStringList roles = userRoleCodes();
    QString status = "all"; ///< or active, or inactive
    bool onlineOnly = false;
    int before = 0; ///< how many rows stand before the page
    int limit = 50;

    bool operator==(const UsersQuestion &) const = default;
};

struct UsersPage {
    Q_GADGET
    QML_VALUE_TYPE(usersPage)
    Q_PROPERTY(int before MEMBER before)
    Q_PROPERTY(int count READ count)
    Q_PROPERTY(int total MEMBER total)
    Q_PROPERTY(bool withLibraries READ hasLibraries)
    Q_PROPERTY(bool repairable READ isRepairable)
    Q_PROPERTY(int users MEMBER users)
    Q_PROPERTY(int staff MEMBER staff)
    Q_PROPERTY(int students MEMBER students)
    Q_PROPERTY(int guests MEMBER guests)
    Q_PROPERTY(int online MEMBER online)

public:
    QList<OperatorUserRow> rows;
    int before = 0;
    int total = 0; ///< on all pages

    // On the whole platform, whatever was asked for.
    int users = 0;
    int staff = 0;
    int students = 0;
    int guests = 0;
    int online = 0;

    int count() const { return int(rows.size()); }
    /// Some of them have a video library.
    bool hasLibraries() const;
    /// Some have one that doesn't work.
    bool isRepairable() const;
};

Task<UsersPage> loadOperatorUsersPage(UsersQuestion question);
