#include "json.h"

#include <QJsonArray>
#include <QJsonDocument>
#include <QJsonObject>

std::optional<QJsonValue> parseJson(const QByteArray &text)
{
    if (text.trimmed().isEmpty())
        return QJsonValue();
    // QJsonDocument reads only lists and objects.
    const QJsonArray wrapped = QJsonDocument::fromJson('[' + text + ']').array();
    if (wrapped.size() != 1)
        return {};
    return wrapped.first();
}

QByteArray writeJson(const QJsonValue &value)
{
    const QByteArray wrapped = QJsonDocument(QJsonArray{value}).toJson(QJsonDocument::Compact);
    return wrapped.mid(1, wrapped.size() - 2);
}
