#pragma once

#include <QString>

/// What an avatar shows without a picture: the first letters of the first and last name, or "?".
QString nameInitials(const QString &name);

/// Without capitals and accents, to compare with what somebody searches for.
QString plainLetters(const QString &text);
