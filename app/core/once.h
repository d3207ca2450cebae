#pragma once

#include "backendclient.h"
#include "reading.h"
#include "task.h"

/// Does something that the service stores, though the answer may get lost. After a failure, and before another try at a
/// `what` that nobody knows the end of, `isDone` asks what is stored. It throws a Refusal when somebody decided otherwise.
///
/// Gives false when somebody else had done just that before. Throws the failure when it isn't done.
Task<bool> once(QString what, std::function<Task<>()> send, std::function<Task<bool>()> isDone);

/// The same for what makes something new: `isMade` finds just that. When the service refuses, what is there already is
/// somebody else's, so the refusal stands.
Task<> makeOnce(QString what, std::function<Task<>()> send, std::function<Task<bool>()> isMade);

/// Changes one row, and gives of it what the query selects: the written columns at least. Without rights to it nothing is
/// changed, which is said as by requireAffectedRows().
Task<QJsonObject> changeRow(TableQuery row, QJsonObject values, QString action);
