#pragma once

#include "newpassword.h"

/// The person replaces the password that an institution gave them.
class TemporaryPasswordChangeScreenState : public NewPasswordState {
    Q_OBJECT
    QML_ELEMENT
    /// The screen has done its part, and waits for the next one.
    Q_PROPERTY(bool done MEMBER m_done NOTIFY changed)

public:
    TemporaryPasswordChangeScreenState() : NewPasswordState(passwordChangeErrorText) {}

Q_SIGNALS:
    void passwordChanged();

protected:
    void passwordSaved() override
    {
        m_done = true;
        Q_EMIT passwordChanged();
    }

private:
    bool m_done = false;
};
