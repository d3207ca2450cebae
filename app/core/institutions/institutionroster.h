#pragma once

#include "allrows.h"
#include "dates.h"

#include <QQmlEngine>

/// A product that somebody takes or took at an institution.
struct RosterProduct {
    QString id;
    QString kind = "course"; ///< or program, career, bundle
    QString name;
    bool current = false;

    bool operator==(const RosterProduct &) const = default;
};

/// Somebody whom an institution knows: with an account, invited, or only in its list.
struct RosterRow {
    Q_GADGET
    QML_VALUE_TYPE(rosterRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString userId MEMBER userId)
    Q_PROPERTY(QString contactId MEMBER contactId)
    Q_PROPERTY(QString email MEMBER email)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString phone MEMBER phone)
    Q_PROPERTY(bool registered MEMBER registered)
    Q_PROPERTY(QString status MEMBER status)
    Q_PROPERTY(QString standing READ standing)
    Q_PROPERTY(int activeCount MEMBER activeCount)
    Q_PROPERTY(int expiredCount MEMBER expiredCount)
    Q_PROPERTY(QDateTime firstSeen MEMBER firstSeen)
    Q_PROPERTY(QDateTime nextExpiry MEMBER nextExpiry)
    Q_PROPERTY(QStringList names READ names)
    Q_PROPERTY(QString content READ content)
    Q_PROPERTY(QString pastContent READ pastContent)
    Q_PROPERTY(QString learning READ learning)
    Q_PROPERTY(QString sinceDay READ sinceDay)
    Q_PROPERTY(QString expiryDay READ expiryDay)

public:
    QString id; ///< of the contact, or of a person whom the institution keeps no contact of
    QString userId; ///< empty without an account
    QString contactId; ///< empty when the institution keeps no contact of its own
    QString email;
    QString name; ///< or the e-mail address
    QString phone;
    bool registered = false;
    QString contactStatus; ///< registrado, invitado or expirado
    QString status; ///< active, inactive, or empty for somebody who never took anything
    int activeCount = 0;
    int expiredCount = 0;
    int totalEnrolments = 0;
    QDateTime firstSeen;
    QDateTime nextExpiry;
    QString contactFirstName;
    QString contactLastName;
    bool canManage = false; ///< the institution may change or delete the contact
    QList<RosterProduct> products;

    /// First and last name.
    QStringList names() const;
    /// What the person may study now, by name.
    QString content() const;
    /// The same for what has ended.
    QString pastContent() const;
    QString sinceDay() const { return formatLocalDate(firstSeen); }
    QString expiryDay() const { return formatLastDay(nextExpiry); }
    /// current for who takes something now, or former
    QString learning() const { return activeCount > 0 ? "current" : "former"; }
    /// The code of how the person stands, one of the states of a "member".
    QString standing() const;
    bool operator==(const RosterRow &) const = default;
};

RosterRow parseRosterRow(const QJsonObject &row);

/// Everybody whom an institution knows, to be read with parseRosterRow().
Pages loadInstitutionRoster(const QString &institutionId, Pages::Wanted wanted = {});
