#pragma once

#include <QString>

/// What an avatar shows without a picture: the first letters of the first and last name, or "?".
QString nameInitials(const QString &name);
