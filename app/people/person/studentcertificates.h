/*
 * Declares the state behind a list of a student's certificates, which reload() fills for the user
 * and the institution.
 */
#pragma once

#include "certificate.h"
#include "rows.h"
#include "screenstate.h"

/// What a student has been certified at the current institution. What was revoked isn't among it.
class StudentCertificatesState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString userId MEMBER m_userId REQUIRED)
    Q_PROPERTY(QString institutionId READ institutionId CONSTANT)
    Q_PROPERTY(QAbstractItemModel *certificates READ certificates CONSTANT)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)

public:
    StudentCertificatesState();

    Q_INVOKABLE void reload();

    const QString &institutionId() const { return m_institutionId; }
    QAbstractItemModel *certificates() { return &m_certificates; }
    const Reading &reading() const { return m_reading; }

private:
    // Taken in the constructor and not changed after, which is why the property can be CONSTANT.
    QString m_institutionId;
    QString m_userId;
    // Owned here and handed out by address: reload() replaces its rows, not the model.
    Rows<Certificate> m_certificates;
    Reading m_reading;
};
