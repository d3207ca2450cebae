#pragma once

#include "institutionentry.h"
#include "rows.h"
#include "screenstate.h"

/// Finds institutions by a part of their name.
class InstitutionSearchState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *found READ found CONSTANT)
    /// There are more than those that were found.
    Q_PROPERTY(bool more MEMBER m_more NOTIFY changed)

public:
    const Reading &reading() const { return m_reading; }
    QAbstractItemModel *found() { return &m_found; }

    /// Less than two letters find nothing.
    Q_INVOKABLE void search(const QString &text);
    Q_INVOKABLE void again() { search(m_text); }

private:
    Reading m_reading;
    QString m_text;
    Rows<InstitutionEntry> m_found;
    bool m_more = false;
};
