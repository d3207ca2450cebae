#pragma once

#include "task.h"

#include <QString>

/// Stores a picture of the signed-in person's profile and gives its address. `kind` is "avatar" or "badge".
/// A failure's message is for the user.
Task<QString> uploadProfileImage(QString kind, QString path);

/// Removes the photo, or the badge picture at an address.
Task<> removeProfileImage(QString kind, QString url = {});
