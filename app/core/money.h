#pragma once

#include "numbers.h"

/// "US$" for USD; a currency without a symbol of its own keeps its code.
QString currencySymbolFor(const QString &currency);

/// "1,23 GB", "123 GB" or "12,3 TB", by thousands.
QString formatStorageGigabytes(qint64 bytes);

/// What is included, in whole gigabytes: "999 GB", "1,5 TB" or "2 TB".
QString formatStorageGb(int gigabytes);

/// "US$ 1.250,50", or the amount alone without a currency.
QString formatMoneyAmount(const QString &currency, double amount, bool alwaysDecimals = false);

/// A typed amount. It has two decimals at most, so that "1.500" can only be 1500. Nothing for what could mean two things.
std::optional<double> parseAmount(const QString &text);
/// What is wrong with a typed amount; empty when nothing is.
QString problemOfAmount(const QString &text);
/// As it stands in its field: "1.500" or "12,50".
QString typedAmount(double amount);
