#pragma once

#include "operatoruser.h"
#include "rows.h"
#include "screenstate.h"

/// An institution that joined the platform lately.
struct RecentInstitution {
    Q_GADGET
    QML_VALUE_TYPE(recentInstitution)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString about READ about)

public:
    QString id;
    QString publicId; ///< such as ORG-12, or empty
    QString name;
    QString planCode; ///< empty without a plan
    QDateTime createdAt;

    /// "ORG-12 · Profesional · 5 mar 2027"
    QString about() const;
    bool operator==(const RecentInstitution &) const = default;
};

/// How the platform stands.
class OperatorHomeState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Reading institutions READ institutions NOTIFY changed)
    Q_PROPERTY(int institutionCount MEMBER m_institutionCount NOTIFY changed)
    Q_PROPERTY(Reading users READ users NOTIFY changed)
    Q_PROPERTY(UsersPage userCounts READ userCounts NOTIFY changed)
    Q_PROPERTY(Reading recentReading READ recentReading NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *recent READ recent CONSTANT)
    Q_PROPERTY(int recentCount READ recentCount NOTIFY changed)

public:
    OperatorHomeState() { load(); }

    Q_INVOKABLE void load();

    const Reading &institutions() const { return m_institutions; }
    const Reading &users() const { return m_users; }
    const UsersPage &userCounts() const { return m_userCounts; }
    const Reading &recentReading() const { return m_recentReading; }
    QAbstractItemModel *recent() { return &m_recent; }
    int recentCount() const { return int(m_recent.all().size()); }

private:
    Reading m_institutions, m_users, m_recentReading;
    int m_institutionCount = 0;
    UsersPage m_userCounts;
    Rows<RecentInstitution> m_recent;
};
