#pragma once

#include <QString>
#include <optional>

// Numbers as people type them, read alike in every field and language: "1.500,50" and "1,500.50" are the same. Three digits
// behind a single sign are thousands.

/// With at most so many decimals.
std::optional<double> parseNumber(const QString &text, int decimals = 10);
/// A whole number within these limits.
std::optional<int> parseWhole(const QString &text, int least, int most);

/// As it stands in its field, where it is read as the same number again.
QString typedNumber(double value);

/// "1.500" (in English "1,500").
QString formatWhole(qint64 value);
/// "1,5" (in English "1.5").
QString formatOneDecimal(double value);
