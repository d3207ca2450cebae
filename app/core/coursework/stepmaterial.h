#pragma once

#include "storedfile.h"

/// The ids of a step's linked files ("file_id") or folders ("folder_id"), as the course's chapters name them.
QStringList linkedIds(const QJsonValue &list, const char *key);

/// The files that an instructor gives along with a step. One that lies in a folder has the way to it in its name.
Task<QList<StoredFile>> loadStepMaterial(QString courseId, QString stepId);
