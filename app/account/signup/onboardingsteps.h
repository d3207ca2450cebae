#pragma once

#include "task.h"

#include <QString>

/// The screen that somebody goes on with who has just made an account, or come back to one.
QString screenAfterSignUp(bool onboardingCompleted, const QString &intendedRole);

/// Decides that for whoever is signed in. Who only came to look around or learn has no more to answer: that is noted.
/// `chosenRole` counts where the profile names none.
Task<QString> decideScreenAfterSignUp(QString chosenRole = {});

/// Replaces all screens by one of those that follow a sign-up.
void beginWith(const QString &screen);

/// Notes that the person has been through the questions that follow the first sign-in. They come again until then.
Task<> markOnboardingCompleted();
/// The same, where the person may go on anyway: a failure is only logged.
Task<> tryMarkOnboardingCompleted();
