#pragma once

#include <QJsonObject>

// What parsers read from a backend row.

/// A value of any kind in text form; empty for null.
QString textOf(const QJsonValue &value);

/// The texts of a list, trimmed and without the empty ones; none when the value is no list.
QStringList textsOf(const QJsonValue &value);

/// The column's value, or `missing` when it is absent or null. A value of another type than `missing` is an error.
QJsonValue typed(const QJsonObject &row, const QString &column, const QJsonValue &missing);

/// A text that the row must have.
QString required(const QJsonObject &row, const QString &column);
