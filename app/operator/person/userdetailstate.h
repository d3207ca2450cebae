#pragma once

#include "rows.h"
#include "screenstate.h"
#include "userdetail.h"

/// What the operator sees of one person, and the suspension of their account.
class UserDetailState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString userId MEMBER m_userId REQUIRED)
    Q_PROPERTY(UserDetail detail READ detail NOTIFY changed)
    Q_PROPERTY(SteadyList *sessions READ sessions CONSTANT)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(AccountStanding account READ account NOTIFY changed)
    /// It is read by itself: without it the rest can still be seen.
    Q_PROPERTY(Reading accountReading READ accountReading NOTIFY changed)
    Q_PROPERTY(Action changing READ changing NOTIFY changed)

public:
    Q_INVOKABLE void reload();
    /// `suspensionChanged` says that it is done.
    Q_INVOKABLE void setSuspended(bool suspend, const QString &reason);

    const UserDetail &detail() const { return m_detail; }
    const AccountStanding &account() const { return m_account; }
    SteadyList *sessions() { return &m_sessions; }
    const Reading &reading() const { return m_reading; }
    const Reading &accountReading() const { return m_accountReading; }
    const Action &changing() const { return m_changing; }

Q_SIGNALS:
    void suspensionChanged();

private:
    Task<> change(bool suspend, QString reason);

    QString m_userId;
    UserDetail m_detail;
    Rows<UserSession> m_sessions;
    Reading m_reading;
    AccountStanding m_account;
    Reading m_accountReading;
    Action m_changing;
};
