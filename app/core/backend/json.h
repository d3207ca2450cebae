#pragma once

#include <QJsonValue>
#include <optional>

/// Any JSON value, also a bare text or number; nothing when it isn't JSON. No bytes are null.
std::optional<QJsonValue> parseJson(const QByteArray &text);
QByteArray writeJson(const QJsonValue &value);
