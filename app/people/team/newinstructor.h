#pragma once

#include "screenstate.h"

#include <QQmlEngine>

/// The form of an account for somebody who is to join the team.
class NewInstructorState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Action creating READ creating NOTIFY changed)

public:
    const Action &creating() const { return m_creating; }

    Q_INVOKABLE void create(
        const QString &email, const QString &firstName, const QString &lastName, const QString &phone, const QString &role);

Q_SIGNALS:
    /// Nobody can see the password again. Who had an account has none.
    void created(const QString &email, const QString &password, const QString &note);

private:
    Action m_creating;
};
