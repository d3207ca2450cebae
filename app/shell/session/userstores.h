#pragma once

#include "task.h"

#include <QStringList>

// What the program follows for a user who has signed in: what everybody has, and what only those have who teach or run an
// institution.
void startOwnStores(const QString &userId);
void startTeachingStores(const QString &userId);

/// The sign-out calls this: nothing of one user may be seen by the next.
void stopUserStores();

/// Comes before a sign-out and the program's end: what the user did last may still be on its way to the backend.
Task<> finishWritingUserStores();

/// The names of what could not be saved yet.
QStringList unsavedOfUserStores();
/// Of those what would be lost with the program's end, since it isn't on this computer either.
QStringList unkeptOfUserStores();
