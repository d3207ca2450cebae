#pragma once

#include "accreditation.h"

#include <QQmlEngine>

/// What the operator has confirmed of an institution's recognitions.
class VerifiedAccreditations : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString institutionId MEMBER m_institutionId WRITE setInstitutionId)
    /// As {kind, company, code, title, lightLogoUrl, darkLogoUrl, verifyUrl, host}.
    Q_PROPERTY(QVariantList entries READ entries NOTIFY changed)

public:
    void setInstitutionId(const QString &id);
    QVariantList entries() const;

private:
    Task<> load();

    QString m_institutionId;
    QList<Accreditation> m_verified;
    Newest m_newest = 0;
};
