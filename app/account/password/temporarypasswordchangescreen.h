#pragma once

#include "newpassword.h"

/// The person replaces the password that an institution gave them.
class TemporaryPasswordChangeScreenState : public NewPasswordState
{
    Q_OBJECT
    QML_ELEMENT

Q_SIGNALS:
    void passwordChanged();

protected:
    QString refusalText(const BackendError &error) const override { return passwordChangeErrorText(error); }
    void passwordSaved() override { Q_EMIT passwordChanged(); }
};
