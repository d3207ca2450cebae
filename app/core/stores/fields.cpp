/*
 * Turns loosely typed JSON into what parsers need. The lenient readers give an empty result for
 * what doesn't fit, and the strict ones throw std::runtime_error.
 */
#include "fields.h"

#include <QRegularExpression>
#include <stdexcept>

QString textOf(const QJsonValue &value)
{
    // QJsonValue::toString() would give an empty text for a number or a boolean; by way of
    // QVariant, 12 becomes "12".
    return value.toVariant().toString();
}

QStringList textsOf(const QJsonValue &value)
{
    QStringList texts;
    for (const QJsonValue &element : value.toArray()) {
        if (const QString text = textOf(element).trimmed(); !text.isEmpty())
            texts.append(text);
    }
    return texts;
}

// `missing` is both the default and the sample of the type: with an empty QJsonArray, null gives
// the empty list and a text throws.
QJsonValue typed(const QJsonObject &row, const QString &column, const QJsonValue &missing)
{
    const QJsonValue value = row[column];
    if (value.isUndefined() || value.isNull())
        return missing;
    if (value.type() != missing.type())
        throw std::runtime_error("Unexpected type of " + column.toStdString());
    return value;
}

QString required(const QJsonObject &row, const QString &column)
{
    if (!row[column].isString())
        throw std::runtime_error("No text in " + column.toStdString());
    return row[column].toString();
}

QJsonObject requireObject(const QJsonValue &answer)
{
    if (!answer.isObject())
        throw std::runtime_error("The answer is no object");
    return answer.toObject();
}

QJsonArray requireList(const QJsonValue &answer)
{
    if (!answer.isArray() && !answer.isNull() && !answer.isUndefined())
        throw std::runtime_error("The answer is no list");
    return answer.toArray();
}

bool isRowId(const QString &text)
{
    // Matches lower-case digits only, so an id in capitals is refused.
    static const QRegularExpression uuid("^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$");
    return uuid.match(text).hasMatch();
}

QJsonValue orNull(const QString &text)
{
    return text.isEmpty() ? QJsonValue() : QJsonValue(text);
}
