#pragma once

#include <QString>

/// The bank that an Argentine account number begins with; empty when none is known.
QString bankNameFromCbu(const QString &number);

/// Whether it belongs to a wallet, not to a bank.
bool isCvuNumber(const QString &number);
