#pragma once

#include "screenstate.h"

#include <QQmlEngine>

/// Takes a new account to what the person came for.
class OnboardingChoicePageState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool busy MEMBER m_busy NOTIFY changed)

public:
    /// With "student", "instructor" or "org_admin".
    Q_INVOKABLE void goOn(const QString &role) { runDetached(begin(role)); }

private:
    Task<> begin(QString role);

    bool m_busy = false;
};
