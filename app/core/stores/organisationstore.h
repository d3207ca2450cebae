#pragma once

#include "userstore.h"

#include <QQmlEngine>

/// Something of the current institution. It is read anew when another institution is selected.
class OrganisationStore : public UserStore {
    Q_OBJECT
    QML_ANONYMOUS

public:
    /// Reads it again, and ends with that attempt.
    Task<> reload() { return m_lookUp.run(); }

protected:
    /// As of a LookUp.
    template <class Begin, class Show> OrganisationStore(Begin begin, Show show) : m_lookUp(this, begin, show) { }

    /// The constructors call this last.
    void follow();
    const QString &organizationId() const { return m_organizationId; }
    void clear() override { m_organizationId.clear(); }

private:
    void organisationChanged();

    LookUp m_lookUp;
    QString m_organizationId;
};
