#pragma once

#include "institutionservices.h"
#include "screenstate.h"

/// Looks for the person with exactly this e-mail address.
class AccountSearchState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString email MEMBER m_email WRITE setEmail NOTIFY changed)
    Q_PROPERTY(Reading searching READ searching NOTIFY changed)
    /// Who has the address, or without an id nobody.
    Q_PROPERTY(ProfileMatch found MEMBER m_found NOTIFY changed)

public:
    void setEmail(const QString &email);
    Q_INVOKABLE void search();

    const ProfileMatch &found() const { return m_found; }
    const Reading &searching() const { return m_searching; }

private:
    QString m_email;
    Reading m_searching;
    ProfileMatch m_found;
};
