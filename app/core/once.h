#pragma once

#include "backendclient.h"
#include "reading.h"

namespace detached {
/// Does something that the service stores, and tells truly how it ended although answers get lost or come late. `send` does it,
/// `isDone` asks the service whether it is done: when `send` gets no answer, and then before each further try at the same
/// `what`, since what got no answer may still arrive. Throws the failure when it isn't done.
///
/// A screen or store has functions of the same names (screenstate.h), which end with it. These go on when it is gone.
Task<> once(QString what, std::function<Task<>()> send, std::function<Task<bool>()> isDone);

/// The same for what can look like something older. `look` asks the service how things stand, `isDone` compares that with how
/// they stood before the first try; who knows that already says it as `known`.
Task<> onceSince(QString what, std::function<Task<QJsonValue>()> look, std::function<Task<>()> send,
    std::function<bool(const QJsonValue &before, const QJsonValue &now)> isDone, std::optional<QJsonValue> known = {});

/// The same for what somebody else may decide as well: `isDone` is also asked when the service refuses, and throws a Refusal
/// where they decided otherwise. Gives false when they had done just that.
Task<bool> decideOnce(QString what, std::function<Task<>()> send, std::function<Task<bool>()> isDone);

/// Makes something that the service gives an id, and gives it. `alike` asks for the ids of all that hold what `what` says: it is
/// the one that wasn't there before the first try.
Task<QString> makeOnce(QString what, std::function<Task<QString>()> make, std::function<Task<QStringList>()> alike);

/// What a makeOnce() before has made although its answer got lost; empty when there is none, or not yet.
Task<QString> findMade(QString what, std::function<Task<QStringList>()> alike);
}

// The same for one row of a table, which they give with the columns that the query selects. Without rights to it nothing is
// done, and they say so as requireAffectedRows() does.

Task<QJsonObject> changeRow(TableQuery row, QJsonObject values, QString action);
Task<> removeRow(TableQuery row, QString action);
/// When an attempt before has made the row with this id, it is brought to what is wanted now. Once somebody has changed it since,
/// it is a thing of its own, and another row is made.
Task<QJsonObject> makeRow(TableQuery table, QJsonObject row, QString action);
/// The id of a row that is yet to be made: the same one at each try at the same `what`, until makeRow() has made it.
QString idOfNew(const QString &what);
