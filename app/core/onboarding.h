#pragma once

#include "task.h"

/// Whether a person has been through the questions that follow the first sign-in. False also when nothing tells.
Task<bool> fetchOnboardingCompleted(QString userId);

/// What the person signed up to be, such as "instructor". Empty also when nothing tells.
Task<QString> fetchIntendedRole(QString userId);
