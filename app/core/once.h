#pragma once

#include "backendclient.h"
#include "reading.h"

/// Does something that the service stores, though the answer may get lost: then `isDone` asks what is stored, and so it does
/// before another try at a `what` that nobody knows the end of. Throws the failure when it isn't done.
///
/// What uses a screen in either waits with whileShown(), since the screen may be gone by then.
Task<> once(QString what, std::function<Task<>()> send, std::function<Task<bool>()> isDone);

/// The same for what somebody else may decide as well: `isDone` is also asked when the service refuses, and throws a Refusal
/// where they decided otherwise. Gives false when they had done just that.
Task<bool> decideOnce(QString what, std::function<Task<>()> send, std::function<Task<bool>()> isDone);

/// Changes one row, and gives of it what the query selects: the written columns at least. Without rights to it nothing is
/// changed, which is said as by requireAffectedRows().
Task<QJsonObject> changeRow(TableQuery row, QJsonObject values, QString action);
