#pragma once

#include <QJsonArray>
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

/// An answer that must be an object.
QJsonObject requireObject(const QJsonValue &answer);
/// An answer that must be a list; null is an empty one.
QJsonArray requireList(const QJsonValue &answer);

/// The records of what a table or procedure answered.
template <class Record> QList<Record> parseRows(const QJsonArray &rows, Record (*parse)(const QJsonObject &))
{
    QList<Record> records;
    for (const QJsonValue &row : rows)
        records.append(parse(row.toObject()));
    return records;
}

/// The records of a list, which may be absent; what in it is no object is passed over.
template <class Record>
QList<Record> parseEach(const QJsonObject &row, const QString &column, Record (*parse)(const QJsonObject &))
{
    QList<Record> records;
    for (const QJsonValue &item : typed(row, column, QJsonArray()).toArray()) {
        if (item.isObject())
            records.append(parse(item.toObject()));
    }
    return records;
}

/// Whether a text could be the id of a stored row.
bool isRowId(const QString &text);

/// What a procedure is given for a text that may be missing: null for an empty one.
QJsonValue orNull(const QString &text);
