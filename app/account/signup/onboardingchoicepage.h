#pragma once

#include "screenstate.h"

#include <QQmlEngine>

/// Takes a new account to what the person came for.
class OnboardingChoicePageState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Action action READ action NOTIFY changed)

public:
    const Action &action() const { return m_action; }

    /// With "student", "instructor" or "org_admin".
    Q_INVOKABLE void goOn(const QString &role)
    {
        act(m_action, [this, role] { return begin(role); });
    }

private:
    Task<> begin(QString role);

    Action m_action;
};
