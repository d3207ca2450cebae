#pragma once

#include <QDateTime>
#include <QJsonObject>
#include <QQmlEngine>

/// One time that somebody had the program open.
struct UserSession {
    Q_GADGET
    QML_VALUE_TYPE(userSession)
    Q_PROPERTY(QString startedText READ startedText)
    Q_PROPERTY(QString lastSeenText READ lastSeenText)
    Q_PROPERTY(QString durationText READ durationText)
    Q_PROPERTY(bool online MEMBER online)
    Q_PROPERTY(QString status READ status)
    Q_PROPERTY(QString device MEMBER device)
    Q_PROPERTY(QString system MEMBER system)
    Q_PROPERTY(QString screen MEMBER screen)
    Q_PROPERTY(QString appVersion MEMBER appVersion)
    Q_PROPERTY(QString place MEMBER place)
    Q_PROPERTY(QString ip MEMBER ip)

public:
    QString id; ///< its place in the list
    QDateTime startedAt;
    QDateTime lastSeen;
    double minutes = -1; ///< below 0 nobody knows
    bool online = false;
    bool displaced = false; ///< the account was opened on another device
    QString device;
    QString system; ///< "Windows 11"
    QString screen;
    QString appVersion; ///< "v1.4.2"
    QString place; ///< "Rosario, Argentina"
    QString ip;

    QString startedText() const;
    QString lastSeenText() const;
    QString durationText() const;
    QString status() const { return online ? "online" : displaced ? "displaced" : "closed"; }
    bool operator==(const UserSession &) const = default;
};

/// What somebody is or was at an institution.
struct UserRole {
    Q_GADGET
    QML_VALUE_TYPE(userRole)
    Q_PROPERTY(QString institution MEMBER institution)
    Q_PROPERTY(QString text READ text)
    Q_PROPERTY(bool active MEMBER active)

public:
    QString institution;
    QString code;
    bool active = false;

    QString text() const;
    bool operator==(const UserRole &) const = default;
};

/// What the operator reads about somebody, without the state of their account.
struct UserDetail {
    Q_GADGET
    QML_VALUE_TYPE(userDetail)
    Q_PROPERTY(UserSession latest READ latest)
    Q_PROPERTY(int sessionCount READ sessionCount)
    Q_PROPERTY(int monthlySessions MEMBER monthlySessions)
    Q_PROPERTY(QString monthlyTime READ monthlyTime)
    Q_PROPERTY(int products MEMBER products)
    Q_PROPERTY(int activeProducts MEMBER activeProducts)
    Q_PROPERTY(QList<UserRole> roles MEMBER roles)
    Q_PROPERTY(QString joinedText READ joinedText)

public:
    QList<UserSession> sessions; ///< of the last 90 days, the latest first
    int monthlySessions = 0;
    double monthlyMinutes = -1;
    int products = 0; ///< that they have or had access to
    int activeProducts = 0;
    QList<UserRole> roles;
    QDateTime joinedAt;

    UserSession latest() const { return sessions.value(0); }
    int sessionCount() const { return int(sessions.size()); }
    QString monthlyTime() const;
    QString joinedText() const;
    bool operator==(const UserDetail &) const = default;
};

UserDetail parseUserDetail(const QJsonObject &answer);

/// Whether somebody may use the platform, and who decided that.
struct AccountStanding {
    Q_GADGET
    QML_VALUE_TYPE(accountStanding)
    Q_PROPERTY(bool suspended MEMBER suspended)
    Q_PROPERTY(QString sinceText READ sinceText)
    Q_PROPERTY(QString untilText READ untilText)
    Q_PROPERTY(bool changeable READ isChangeable)
    Q_PROPERTY(QString lastActionText READ lastActionText)
    Q_PROPERTY(QString reason MEMBER reason)

public:
    bool suspended = false;
    QDateTime since;
    QDateTime until; ///< invalid without an end
    bool isSelf = false;
    bool isOperator = false;
    QString lastAction; ///< block or unblock, or empty
    QDateTime lastActionAt;
    QString lastActor;
    QString reason; ///< of the last action

    QString sinceText() const;
    QString untilText() const;
    /// Operators suspend neither themselves nor each other.
    bool isChangeable() const { return suspended || (!isSelf && !isOperator); }
    /// "Suspensión · 07/03/2026 09:05 · operador@demo.test", empty when there was none.
    QString lastActionText() const;
    bool operator==(const AccountStanding &) const = default;
};

AccountStanding parseAccountStanding(const QJsonObject &answer);
