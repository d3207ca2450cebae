#pragma once

#include "institutionroster.h"
#include "rows.h"
#include "screenstate.h"

/// The registered people of an institution, narrowed down by what somebody types.
class StudentPickerDialogState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString institutionId MEMBER m_institutionId WRITE load REQUIRED)
    Q_PROPERTY(QString query MEMBER m_query WRITE search NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *matches READ matches CONSTANT)

public:
    void load(const QString &institutionId);
    void search(const QString &query);
    const Reading &reading() const { return m_reading; }
    QAbstractItemModel *matches() { return &m_matches; }

private:
    QString m_institutionId;
    QString m_query;
    Reading m_reading;
    QList<RosterEntry> m_roster;
    Rows<RosterEntry> m_matches;
};

/// The first 50 whose name or e-mail address contains the text.
QList<RosterEntry> findInRoster(const QList<RosterEntry> &roster, const QString &text);
