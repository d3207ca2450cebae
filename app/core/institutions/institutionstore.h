#pragma once

#include "userstore.h"

#include <QQmlEngine>

/// Something of the current institution. It is read anew when another institution is selected.
class InstitutionStore : public UserStore {
    Q_OBJECT
    QML_ANONYMOUS

public:
    /// Reads it again, and ends with that attempt.
    Task<> reload() { return m_lookUp.run(); }
    Q_INVOKABLE void retry() { reload(); }
    const Reading &reading() const { return m_lookUp.reading(); }

protected:
    /// As of a LookUp.
    template <class Begin, class Show> InstitutionStore(Begin begin, Show show) : m_lookUp(this, begin, show) {}

    /// The constructors call this last.
    void follow();
    const QString &institutionId() const { return m_institutionId; }
    void clear() override { m_institutionId.clear(); }

private:
    void institutionChanged();

    LookUp m_lookUp;
    QString m_institutionId;
};
