#include "json.h"

#include <QJsonArray>
#include <QJsonDocument>
#include <QJsonObject>

/// With null in place of what is nested deeper than anything that the program reads.
static QByteArray withoutDepths(const QByteArray &text)
{
    constexpr int tooDeep = 100;
    QByteArray kept;
    int depth = 0;
    bool quoted = false, escaped = false;
    for (const char letter : text) {
        if (!quoted && (letter == '[' || letter == '{') && ++depth == tooDeep)
            kept += "null";
        if (depth < tooDeep)
            kept += letter;
        if (!quoted && (letter == ']' || letter == '}'))
            --depth;
        if (letter == '"' && !escaped)
            quoted = !quoted;
        escaped = letter == '\\' && !escaped;
    }
    return kept;
}

std::optional<QJsonValue> parseJson(const QByteArray &text)
{
    if (text.trimmed().isEmpty())
        return QJsonValue();
    // QJsonDocument reads only lists and objects.
    QJsonParseError error;
    QJsonArray wrapped = QJsonDocument::fromJson('[' + text + ']', &error).array();
    if (error.error == QJsonParseError::DeepNesting) // one person's text may not hide what all others wrote
        wrapped = QJsonDocument::fromJson(withoutDepths('[' + text + ']')).array();
    if (wrapped.size() != 1)
        return {};
    return wrapped.first();
}

QByteArray writeJson(const QJsonValue &value)
{
    const QByteArray wrapped = QJsonDocument(QJsonArray{value}).toJson(QJsonDocument::Compact);
    return wrapped.mid(1, wrapped.size() - 2);
}
