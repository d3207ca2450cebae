#pragma once

#include "backendclient.h"
#include "reading.h"

/// Does something that the service stores, and tells truly how it ended although answers get lost. `send` does it, `isDone`
/// asks the service whether it is done: when `send` gets no answer, and, when `isDone` got none either, before the next try at
/// the same `what` sends anything. Throws the failure when it isn't done.
///
/// What uses a screen in either waits with whileShown(), since the screen may be gone by then.
Task<> once(QString what, std::function<Task<>()> send, std::function<Task<bool>()> isDone);

/// The same for what somebody else may decide as well: `isDone` is also asked when the service refuses, and throws a Refusal
/// where they decided otherwise. Gives false when they had done just that.
Task<bool> decideOnce(QString what, std::function<Task<>()> send, std::function<Task<bool>()> isDone);

// The same for one row of a table, which they give with the columns that the query selects. Without rights to it nothing is
// done, and they say so as requireAffectedRows() does.

Task<QJsonObject> changeRow(TableQuery row, QJsonObject values, QString action);
Task<> removeRow(TableQuery row, QString action);
/// When an attempt before has made the row with this id, it is brought to what is wanted now.
Task<QJsonObject> makeRow(TableQuery table, QJsonObject row, QString action);
/// The id of a row that is yet to be made: the same one at each try at the same `what`, until makeRow() has made it.
QString idOfNew(const QString &what);
