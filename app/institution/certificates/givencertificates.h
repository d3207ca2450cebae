/*
 * Holds the list of given certificates for QML, together with the progress of reading it and of
 * revoking one. Reading starts in the constructor and is repeated after a revocation, whether it
 * succeeds or fails.
 */
#pragma once

#include "certificate.h"
#include "screenstate.h"
#include "shownrows.h"

/// Every certificate that the institution has given.
class GivenCertificatesState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString institutionId READ institutionId CONSTANT)
    /// Without those that were revoked, unless the filter "revoked" is taken off.
    Q_PROPERTY(ShownList *certificates READ certificates CONSTANT)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action revoking READ revoking NOTIFY changed)

public:
    GivenCertificatesState();

    Q_INVOKABLE void reload();
    Q_INVOKABLE void revoke(const Certificate &certificate, const QString &reason);

    const QString &institutionId() const { return m_institutionId; }
    // Points into this object, so it is valid only while the state lives.
    ShownList *certificates() { return &m_certificates; }
    const Reading &reading() const { return m_reading; }
    const Action &revoking() const { return m_revoking; }

private:
    Task<> takeBack(Certificate certificate, QString reason);

    // Taken once, at construction. While it is empty, reload() reads nothing.
    QString m_institutionId;
    ShownRows<Certificate> m_certificates;
    Reading m_reading;
    Action m_revoking;
};
