#pragma once

#include <QString>

/// Starts what the program follows for a user who has signed in.
void startUserStores(const QString &userId);

/// The sign-out calls this: nothing of one user may be seen by the next.
void stopUserStores();
