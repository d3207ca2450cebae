#pragma once

#include <QString>
#include <optional>

/// "US$" for USD; a currency without a symbol of its own keeps its code.
QString currencySymbolFor(const QString &currency);

/// "1.250,50" (in English "1,250.50"). Whole amounts, and those of currencies without cents, have no decimals.
QString formatAmountDigits(const QString &currency, double amount, bool alwaysDecimals = false);

/// "1,5" (in English "1.5").
QString formatOneDecimal(double value);

/// "1,23 GB", "123 GB" or "12,3 TB", by thousands.
QString formatStorageGigabytes(qint64 bytes);

/// What is included, in whole gigabytes: "999 GB", "1,5 TB" or "2 TB".
QString formatStorageGb(int gigabytes);

/// "US$ 1.250,50", or the amount alone without a currency.
QString formatMoneyAmount(const QString &currency, double amount, bool alwaysDecimals = false);

/// A typed amount, whatever the language: "1.250,50" and "1,250.50" are the same, "1.500" is 1500 and "12.50" is 12.5.
std::optional<double> parseAmount(const QString &text);

/// A price with a decimal point or comma. Nothing for "1.000", which could be one or a thousand.
std::optional<double> parsePrice(const QString &text);
/// With two decimals, as it can be typed.
QString typedPrice(double price);
/// A whole number within these limits.
std::optional<int> parseWithin(const QString &text, int least, int most);
