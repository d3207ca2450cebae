#pragma once

#include "userroles.h"

#include <QDateTime>
#include <QQmlEngine>

/// The signed-in person's account as its page shows it. Missing texts are empty.
struct OwnProfile {
    Q_GADGET
    QML_VALUE_TYPE(ownProfile)
    Q_PROPERTY(QString fullName MEMBER fullName)
    Q_PROPERTY(QString email MEMBER email)
    Q_PROPERTY(QString phone MEMBER phone)
    Q_PROPERTY(QString avatarUrl MEMBER avatarUrl)
    Q_PROPERTY(QString administeredName MEMBER administeredName)
    Q_PROPERTY(QString planCode MEMBER planCode)
    Q_PROPERTY(bool platformOperator MEMBER platformOperator)
    Q_PROPERTY(bool registeredInstructor MEMBER registeredInstructor)

public:
    QString fullName;
    QString email;
    QString phone;
    QString avatarUrl;
    QDateTime memberSince;
    QString administeredName; ///< of the first institution that the person administers
    QString planCode; ///< that institution's
    bool platformOperator = false;
    bool registeredInstructor = false;
    RoleRecords roles;

    bool operator==(const OwnProfile &) const = default;
};

/// Throws when any of it can't be read.
Task<OwnProfile> readOwnProfile();

/// "Marzo 2024".
QString formatMemberSince(const QDateTime &time, const QString &language);

/// What stands for somebody who has no photo.
QString avatarInitials(const QString &name, const QString &email);
