#pragma once

#include "task.h"

#include <QJsonArray>

/// Puts approved courses into their institution's catalogue and gives the rows that are there now. One that can't be there,
/// such as a course that was archived meanwhile, is missing.
Task<QJsonArray> addToCatalogue(QStringList courseIds);

/// Takes a course out again, and with that from sale. Its plan and its link end there. Gives its row.
Task<QJsonObject> removeFromCatalogue(QString courseId);
