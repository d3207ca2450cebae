#pragma once

#include "task.h"

#include <QDateTime>
#include <QHash>
#include <QQmlEngine>

/// Somebody who administers or administered an institution.
struct InstitutionAdmin {
    Q_GADGET
    QML_VALUE_TYPE(institutionAdmin)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString email MEMBER email)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QDateTime joinedAt MEMBER joinedAt)
    Q_PROPERTY(QString joinedDay READ joinedDay)
    Q_PROPERTY(bool active MEMBER active)

public:
    QString id; ///< of the person
    QString email;
    QString name; ///< empty when nobody gave it
    QDateTime joinedAt;
    bool active = true;

    QString joinedDay() const;
    bool operator==(const InstitutionAdmin &) const = default;
};

/// An institution as the operator sees it.
struct InstitutionDetail {
    Q_GADGET
    QML_VALUE_TYPE(institutionDetail)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString publicId MEMBER publicId)
    Q_PROPERTY(QString name READ title)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QString website MEMBER website)
    Q_PROPERTY(QString email MEMBER email)
    Q_PROPERTY(QString phone MEMBER phone)
    Q_PROPERTY(QString address MEMBER address)
    Q_PROPERTY(QString planCode MEMBER planCode)
    Q_PROPERTY(bool active MEMBER active)
    Q_PROPERTY(bool runsPlatform READ runsPlatform)
    Q_PROPERTY(int activeAdmins READ activeAdmins)
    Q_PROPERTY(QList<InstitutionAdmin> admins MEMBER admins)

public:
    QString id;
    QString publicId; ///< such as ORG-12, or empty
    QString name;
    QString description;
    QString website;
    QString email;
    QString phone;
    QString address;
    QString planCode; ///< empty without a plan
    bool active = true;
    QList<InstitutionAdmin> admins; ///< also former ones, the first to join first

    /// What texts call it; the form edits the name itself.
    QString title() const;
    /// It is the operator's own.
    bool runsPlatform() const;
    int activeAdmins() const;
    /// Without this person nobody would administer it.
    Q_INVOKABLE bool isLastAdmin(const QString &userId) const;
    bool operator==(const InstitutionDetail &) const = default;
};

/// Somebody with an account.
struct ProfileMatch {
    Q_GADGET
    QML_VALUE_TYPE(profileMatch)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString email MEMBER email)
    Q_PROPERTY(QString name MEMBER name)

public:
    QString id; ///< empty for nobody
    QString email;
    QString name;

    bool operator==(const ProfileMatch &) const = default;
};

// All of these are for the operator alone and refuse everybody else.

Task<InstitutionDetail> loadInstitutionDetail(QString institutionId);

/// Writes only the given texts: name, description, website_url, email, phone, address.
Task<> updateInstitution(QString institutionId, QHash<QString, QString> texts);

/// Gives the institution another plan, or none with an empty code. False when it doesn't have the plan of before any more:
/// then it keeps what it has.
Task<bool> changeInstitutionPlan(QString institutionId, QString before, QString planCode);
/// Refuses a plan that the platform doesn't have.
Task<> requirePlatformPlan(QString planCode);

/// The person has an account. A former administrator becomes one again.
Task<> assignInstitutionAdmin(QString institutionId, QString userId);
/// Refuses to leave the institution without an administrator, unless it is to lose even the last one. The operator's own
/// always keeps one.
Task<> deactivateInstitutionAdmin(QString institutionId, QString userId, bool evenTheLast);

/// Who has exactly this address, in capitals or not; without an id when nobody has.
Task<ProfileMatch> findProfileByEmail(QString email);
