#pragma once

#include "institutionservices.h"
#include "screenstate.h"

/// One institution, for the operator's page about it.
class InstitutionScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString institutionId MEMBER m_institutionId REQUIRED)
    Q_PROPERTY(InstitutionDetail detail MEMBER m_detail NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)

public:
    /// What is shown stays until the new detail is there, also when that fails.
    Q_INVOKABLE void reload();

    const InstitutionDetail &detail() const { return m_detail; }
    const Reading &reading() const { return m_reading; }

private:
    QString m_institutionId;
    InstitutionDetail m_detail;
    Reading m_reading;
};
