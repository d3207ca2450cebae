#pragma once

#include "userstore.h"

#include <QQmlEngine>

/// Something of the current institution. It is read anew when another institution is selected.
class OrganisationStore : public UserStore {
    Q_OBJECT
    QML_ANONYMOUS

public:
    /// Reads it again. A failure is only logged.
    Task<> reload() { return finished(load()); }

protected:
    /// The constructors call this last.
    void follow();
    const QString &organizationId() const { return m_organizationId; }
    virtual Task<> load() = 0;
    void clear() override { m_organizationId.clear(); }

private:
    void organisationChanged();

    QString m_organizationId;
};
