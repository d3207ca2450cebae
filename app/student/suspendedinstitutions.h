#pragma once

#include "lookup.h"

#include <QDateTime>
#include <QQmlEngine>

/// An institution whose service is suspended, and what that means for its students.
struct SuspendedInstitution {
    Q_GADGET
    QML_VALUE_TYPE(suspendedInstitution)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString lastDay READ lastDay)
    Q_PROPERTY(bool blocked MEMBER blocked)

public:
    QString name;
    QDateTime accessUntil; ///< invalid when no end is set
    bool blocked = false; ///< the access has ended

    /// The last day with access, as the user reads it; empty when no end is set.
    QString lastDay() const;

    bool operator==(const SuspendedInstitution &) const = default;
};

SuspendedInstitution parseSuspendedInstitution(const QJsonObject &row);

/// The student's suspended institutions. Until they could be read there are none.
class SuspendedInstitutionsState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QList<SuspendedInstitution> institutions MEMBER m_institutions NOTIFY changed)

public:
    SuspendedInstitutionsState();

private:
    LookUp m_lookUp;
    QList<SuspendedInstitution> m_institutions;
};
