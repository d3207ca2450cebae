#pragma once

#include <QString>

// Whether what identifies an account can be right. Each gives what is wrong with a text, or nothing. Spaces don't matter.

QString validateRequired(const QString &text);
/// The 22 digits of an Argentine account.
QString validateCbuCvu(const QString &text);
/// An Argentine tax number, which may be missing.
QString validateCuitCuil(const QString &text);
QString validateIban(const QString &text);
QString validateOptionalIban(const QString &text);
QString validateBicSwift(const QString &text, bool required = true);
