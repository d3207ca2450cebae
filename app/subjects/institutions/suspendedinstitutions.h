#pragma once

#include "lookup.h"
#include "suspendedinstitution.h"

#include <QTimer>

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
    void show(const QList<SuspendedInstitution> &found);

    LookUp m_lookUp;
    QTimer m_check; ///< while there are any
    QString m_institutionId;
    QList<SuspendedInstitution> m_institutions;
};
