#pragma once

#include "lookup.h"
#include "suspendedinstitution.h"

/// Where the student learns or the instructor teaches, those that are suspended. Until they could be read there are none.
class SuspendedInstitutionsState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// Leaves out the others, unless it is empty.
    Q_PROPERTY(QString institutionId MEMBER m_institutionId NOTIFY changed)
    Q_PROPERTY(QList<SuspendedInstitution> institutions READ institutions NOTIFY changed)

public:
    SuspendedInstitutionsState();

    QList<SuspendedInstitution> institutions() const;

private:
    LookUp m_lookUp;
    QString m_institutionId;
    QList<SuspendedInstitution> m_institutions;
};
