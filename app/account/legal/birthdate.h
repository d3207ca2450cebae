#pragma once

#include <QDate>

/// How old somebody has to be.
constexpr int minimumAge = 18;

/// Why somebody can't use the program with this date of birth, empty when they can. A part that isn't chosen is 0.
QString validateBirthDate(int day, int month, int year);
