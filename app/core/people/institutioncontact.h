#pragma once

#include "task.h"

#include <QJsonObject>
#include <QQmlEngine>

/// What an institution itself knows of a person, whether or not they have an account.
struct InstitutionContact {
    Q_GADGET
    QML_VALUE_TYPE(institutionContact)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString firstName MEMBER firstName)
    Q_PROPERTY(QString lastName MEMBER lastName)
    Q_PROPERTY(QString email MEMBER email)
    Q_PROPERTY(QString phone MEMBER phone)
    Q_PROPERTY(QString whatsappPhone MEMBER whatsappPhone)
    Q_PROPERTY(QString address MEMBER address)
    Q_PROPERTY(QString city MEMBER city)
    Q_PROPERTY(QString province MEMBER province)
    Q_PROPERTY(QString postalCode MEMBER postalCode)
    Q_PROPERTY(QString identificationType MEMBER identificationType)
    Q_PROPERTY(QString identificationNumber MEMBER identificationNumber)

public:
    QString id; ///< empty as long as the institution knows nothing
    QString firstName;
    QString lastName;
    QString email;
    QString phone;
    QString whatsappPhone;
    QString address;
    QString city;
    QString province;
    QString postalCode;
    QString identificationType;
    QString identificationNumber;

    bool operator==(const InstitutionContact &) const = default;
};

InstitutionContact parseInstitutionContact(const QJsonObject &row);

/// What the institution knows of one of its people: of the account rather than of its e-mail address.
Task<InstitutionContact> loadStudentContactRecord(QString userId, QString institutionId, QString email);

/// Somebody of its list, as they stand there now.
Task<InstitutionContact> loadInstitutionContact(QString id);

/// Puts somebody into the institution's list, without an account. Gives the contact's id, if the backend says it.
Task<QString> createInstitutionContact(QString institutionId, InstitutionContact contact);
/// As long as the person hasn't registered. Another e-mail address makes a sent invitation void.
Task<> updateInstitutionContact(InstitutionContact contact);
Task<> deleteInstitutionContact(QString contactId);

/// Why one of these was refused.
QString contactErrorText(const std::exception &error);
