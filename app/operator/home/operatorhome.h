/*
 * Holds what the operator's home page shows: a count of institutions, the user counts and a short
 * list of recent institutions. Creating the state starts the reads, and load can be called again
 * to refresh them.
 */
#pragma once

#include "institutionsscreen.h"
#include "operatoruser.h"
#include "rows.h"

/// How the platform stands.
class OperatorHomeState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Reading institutions READ institutions NOTIFY changed)
    Q_PROPERTY(int institutionCount MEMBER m_institutionCount NOTIFY changed)
    Q_PROPERTY(Reading users READ users NOTIFY changed)
    Q_PROPERTY(UsersPage userCounts READ userCounts NOTIFY changed)
    Q_PROPERTY(Reading recentReading READ recentReading NOTIFY changed)
    /// Those that joined lately.
    Q_PROPERTY(QAbstractItemModel *recent READ recent CONSTANT)
    Q_PROPERTY(int recentCount READ recentCount NOTIFY changed)

public:
    OperatorHomeState() { load(); }

    Q_INVOKABLE void load();

    const Reading &institutions() const { return m_institutions; }
    const Reading &users() const { return m_users; }
    const UsersPage &userCounts() const { return m_userCounts; }
    const Reading &recentReading() const { return m_recentReading; }
    // The model stays the same object for the life of this state; load replaces only its rows.
    QAbstractItemModel *recent() { return &m_recent; }
    int recentCount() const { return int(m_recent.all().size()); }

private:
    // One for each request in load, so they must not be shared.
    Reading m_institutions, m_users, m_recentReading;
    int m_institutionCount = 0;
    UsersPage m_userCounts;
    Rows<ListedInstitution> m_recent;
};
