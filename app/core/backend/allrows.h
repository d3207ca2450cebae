#pragma once

#include "backendclient.h"

/// Every row of a query, in the order of columns that are unique together and among those selected. The service answers
/// only so many at once.
Task<QJsonArray> allRows(TableQuery query, QStringList key = {"id"});
