#pragma once

#include "backendclient.h"

/// Every row of a query, in the order of a unique column. The service answers only so many at once.
Task<QJsonArray> allRows(TableQuery query, QString key = "id");
