#pragma once

#include "httpclient.h"

#include <QJsonObject>

// The files that institutions keep. A refusal is a BackendError whose `code` is the function's and whose `message` is
// for the user.

/// Calls one of the storage's edge functions; anything but status 200 is a refusal.
Task<QJsonObject> callInstitutionStorageFunction(const QString &function, const QJsonObject &body);
/// The same with a file.
Task<QJsonObject> uploadToInstitutionStorage(const QString &function, const HttpForm &form, const Transfer &transfer = {});

/// The answer's own text, else the fixed one of the code.
QString institutionStorageErrorText(const QString &code, const QJsonObject &answer = {});

/// A link for a short while.
Task<QUrl> getInstitutionFileDownloadUrl(const QString &fileId);

/// One that is gone already is no failure.
Task<> deleteInstitutionFile(QString fileId);

/// Saves a stored file and gives its path.
Task<QString> downloadInstitutionFile(QString fileId, QString fileName, QString folder);
