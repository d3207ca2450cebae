#pragma once

#include "backenderror.h"
#include "task.h"

/// Signs in with a code from a mail, within limits. `type` is "signup" or "recovery".
Task<> signInWithMailedCode(QString email, QString code, QString type);

/// Why that failed: only a refusal says something about the code.
QString mailedCodeErrorText(const BackendError &error);
