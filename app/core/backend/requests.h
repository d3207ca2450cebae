#pragma once

#include "httpclient.h"
#include "task.h"

#include <QJsonValue>

/// A request to the backend, with a path like "/rest/v1/orders". Without a token it comes from nobody.
QNetworkRequest backendRequest(const QString &path, const QString &token);

// What the parts of the backend answered, decoded, or the BackendError that it means.
QJsonValue databaseAnswer(const HttpAnswer &answer);
/// The same, still to be decoded.
QByteArray databaseText(const HttpAnswer &answer);
/// The same for thousands of rows, without holding the window up.
Task<QJsonValue> readDatabaseAnswer(HttpAnswer answer);
QJsonValue functionAnswer(const HttpAnswer &answer);
QJsonValue authAnswer(const HttpAnswer &answer);
