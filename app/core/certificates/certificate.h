#pragma once

#include "allrows.h"
#include "refusedanswer.h"

#include <QDateTime>
#include <QJsonObject>
#include <QQmlEngine>

/// Proof of what somebody has completed.
struct Certificate {
    Q_GADGET
    QML_VALUE_TYPE(certificate)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString kind MEMBER kind)
    Q_PROPERTY(QString code MEMBER code)
    Q_PROPERTY(QString scopeText READ scopeText)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString studentName MEMBER studentName)
    Q_PROPERTY(QString studentEmail MEMBER studentEmail)
    Q_PROPERTY(QString issuerName MEMBER issuerName)
    Q_PROPERTY(QDateTime issuedAt MEMBER issuedAt)
    Q_PROPERTY(QString issuedDay READ issuedDay)
    Q_PROPERTY(QString issuedDate READ issuedDate)
    Q_PROPERTY(QString note MEMBER note)
    Q_PROPERTY(bool revoked MEMBER isRevoked)
    Q_PROPERTY(QString revokeReason MEMBER revokeReason)
    Q_PROPERTY(bool canOpen READ canOpen)

public:
    QString id;
    QString kind = "issued"; ///< issued: drawn by the program; uploaded: a stored file; external_link
    QString code; ///< by which others can check it
    QString scope = "course"; ///< course, program, career, bundle or another
    QString title;
    QString studentName;
    QString studentEmail;
    QString issuerName;
    QString templateUrl; ///< a picture of the institution's; empty for the plain design
    QString fileId;
    QString externalUrl;
    QString note;
    QDateTime issuedAt; ///< invalid when nobody can say
    bool isRevoked = false;
    QString revokeReason;

    QString scopeText() const;
    QString issuedDay() const;
    QString issuedDate() const; ///< in figures
    bool canOpen() const;

    bool operator==(const Certificate &) const = default;
};

Certificate parseCertificate(const QJsonObject &row);

/// What an institution has given to a student, or to everybody; each is read with parseCertificate().
Pages loadGivenCertificates(const QString &institutionId, const QString &userId = {});

/// Why an institution can't give a certificate or take it back.
extern const RefusalTexts certificateRefusals;
