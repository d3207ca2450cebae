#include "once.h"

#include "flowuser.h"
#include "shared.h"

#include <QSet>
#include <QUuid>

namespace {
/// What was sent and may have been done or not.
class Unanswered : public QObject {
    Q_OBJECT

public:
    QSet<QStringList> acts;
    QHash<QStringList, QString> ids; ///< of what is to be made
};

/// What is stored settles it.
Task<bool> ask(QStringList act, std::function<Task<bool>()> isDone)
{
    try {
        const bool done = co_await isDone();
        shared<Unanswered>().acts.remove(act);
        co_return done;
    } catch (const Refusal &) {
        shared<Unanswered>().acts.remove(act);
        throw;
    }
}

Task<bool> attempt(QString what, std::function<Task<>()> send, std::function<Task<bool>()> isDone, bool asksWhenRefused)
{
    const FlowUser user;
    const QStringList act{user.id, what};
    if (shared<Unanswered>().acts.contains(act)) {
        if (co_await ask(act, isDone))
            co_return true;
        user.check();
    }

    shared<Unanswered>().acts.insert(act);
    std::exception_ptr failure;
    bool isRefused = false;
    try {
        co_await send();
    } catch (const std::exception &error) {
        failure = std::current_exception();
        isRefused = !mayBeDone(error);
    }
    if (!failure || isRefused)
        shared<Unanswered>().acts.remove(act);
    if (!failure)
        co_return true;
    if (isRefused && !asksWhenRefused)
        std::rethrow_exception(failure);
    user.check();
    try {
        if (co_await ask(act, isDone))
            co_return !isRefused;
    } catch (const Refusal &) {
        throw;
    } catch (const std::exception &) { // it stays unknown
    }
    std::rethrow_exception(failure);
}
}

Task<> once(QString what, std::function<Task<>()> send, std::function<Task<bool>()> isDone)
{
    co_await attempt(what, std::move(send), std::move(isDone), false);
}

Task<bool> decideOnce(QString what, std::function<Task<>()> send, std::function<Task<bool>()> isDone)
{
    return attempt(what, std::move(send), std::move(isDone), true);
}

/// The row, if these values stand in it.
static Task<std::optional<QJsonObject>> find(TableQuery row, QJsonObject values)
{
    constexpr qsizetype longest = 500; // it stands in the address
    QJsonObject large;
    for (const QString &column : values.keys()) {
        const QJsonValue value = values[column];
        if (value.isNull())
            row.isNull(column);
        else if (value.isArray() || value.isObject() || value.toString().size() > longest)
            large[column] = value;
        else if (!column.endsWith("_at")) // the service writes times in its own way
            row.eq(column, value);
    }
    std::optional<QJsonObject> stored = co_await row.maybeRow();
    if (stored && !large.isEmpty() && co_await row.select(large.keys().join(',')).maybeRow() != large)
        stored.reset();
    co_return stored;
}

Task<QJsonObject> changeRow(TableQuery row, QJsonObject values, QString action)
{
    std::optional<QJsonObject> stored;
    const auto send = [&]() -> Task<> { stored = requireAffectedRows(co_await row.update(values), action)[0].toObject(); };
    const auto isDone = [&]() -> Task<bool> {
        stored = co_await find(row, values);
        co_return stored.has_value();
    };
    co_await decideOnce(action, send, isDone);
    co_return *std::move(stored);
}

Task<> removeRow(TableQuery row, QString action)
{
    const auto send = [&]() -> Task<> { requireAffectedRows(co_await row.remove(), action); };
    const auto isGone = [&]() -> Task<bool> { co_return !co_await row.maybeRow(); };
    co_await decideOnce(action, send, isGone);
}

Task<QJsonObject> makeRow(TableQuery table, QJsonObject row, QString action)
{
    if (!row.contains("id"))
        row["id"] = QUuid::createUuid().toString(QUuid::WithoutBraces);
    const QString id = row["id"].toString();
    TableQuery known = table;
    known.eq("id", id);
    std::optional<QJsonObject> stored;
    const auto send = [&]() -> Task<> {
        const QJsonArray made = co_await table.insertMissing(row, "id");
        stored = made.isEmpty() ? co_await changeRow(known, row, action) : made[0].toObject();
    };
    const auto isMade = [&]() -> Task<bool> {
        stored = co_await find(known, row);
        co_return stored.has_value();
    };
    const auto forgetId = [&id] { shared<Unanswered>().ids.removeIf([&id](const auto &entry) { return entry.value() == id; }); };
    try {
        co_await once(id, send, isMade);
    } catch (const std::exception &error) {
        if (!mayBeDone(error)) // such as a request that was made and has been cancelled since
            forgetId();
        throw;
    }
    forgetId();
    co_return *std::move(stored);
}

QString idOfNew(const QString &what)
{
    QString &id = shared<Unanswered>().ids[{backend().currentUserId(), what}];
    if (id.isEmpty())
        id = QUuid::createUuid().toString(QUuid::WithoutBraces);
    return id;
}

#include "once.moc"
