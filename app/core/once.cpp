/*
 * Sends changes to the service and finds out how they ended when the answer gets lost. At the
 * centre is attempt(): it notes an act in Unanswered before sending and strikes it out once it is
 * settled. An act still noted is asked about first at the next try, so that what has arrived
 * meanwhile isn't sent again. changeRow(), removeRow() and makeRow() build on this for single
 * rows, and FlowOwner's functions pass the detached ones through whileShown() and whileHere().
 */
#include "once.h"

#include "flowuser.h"
#include "screenstate.h"
#include "shared.h"

#include <QUuid>

namespace {
// What is still open, shared by all tasks. It outlives the screen that began an act, so a later
// try can pick it up. Acts and ids have the user in their key, which keeps accounts on one device
// apart.
class Unanswered : public QObject {
    Q_OBJECT

public:
    QHash<QStringList, QJsonValue> acts; ///< that may be done, or be done yet, with how things stood before
    QHash<QStringList, QString> ids; ///< of what is to be made
    QHash<QString, QJsonObject> rows; ///< that may have been made, by their ids
};

QString newId()
{
    return QUuid::createUuid().toString(QUuid::WithoutBraces);
}

/// Only that it is done, or that somebody decided otherwise, settles it: "not yet" may be true for a moment only.
Task<bool> ask(QStringList act, std::function<Task<bool>()> isDone)
{
    try {
        const bool done = co_await isDone();
        if (done)
            shared<Unanswered>().acts.remove(act);
        co_return done;
    } catch (const Refusal &) {
        shared<Unanswered>().acts.remove(act);
        throw;
    }
}

// Gives true when this act did it, be it by an earlier try. Gives false when a first try was
// refused and isDone still says yes: then somebody else did it.
Task<bool> attempt(
    QString what, std::function<Task<>()> send, std::function<Task<bool>()> isDone, bool asksWhenRefused, QJsonValue before = {})
{
    const FlowUser user;
    const QStringList act{user.id, what};
    const bool isRepeated = shared<Unanswered>().acts.contains(act);
    if (isRepeated) {
        if (co_await ask(act, isDone))
            co_return true;
        user.check();
    }

    // Noted before sending, so that the act stays known if no answer comes.
    shared<Unanswered>().acts.insert(act, before);
    // A catch block can't contain co_await, so the failure is kept here and the service is asked
    // after the block.
    std::exception_ptr failure;
    bool isRefused = false;
    try {
        co_await send();
    } catch (const std::exception &error) {
        failure = std::current_exception();
        isRefused = !mayBeDone(error);
    }
    // A refusal settles only a first try. At a repeated one the earlier request may have arrived
    // and be the very reason for it, so the act stays open until isDone tells.
    if (!failure || (isRefused && !isRepeated))
        shared<Unanswered>().acts.remove(act);
    if (!failure)
        co_return true;
    if (isRefused && !asksWhenRefused && !isRepeated)
        std::rethrow_exception(failure);
    user.check();
    try {
        if (co_await ask(act, isDone))
            co_return !isRefused || isRepeated; // refused because the try before has arrived
    } catch (const Refusal &) {
        throw;
    } catch (const std::exception &) { // it stays unknown
    }
    // Reached when it isn't done or the question failed as well. The caller gets the failure of
    // send, not that of the question.
    std::rethrow_exception(failure);
}
}

Task<> detached::once(QString what, std::function<Task<>()> send, std::function<Task<bool>()> isDone)
{
    co_await attempt(what, std::move(send), std::move(isDone), false);
}

Task<> detached::onceSince(QString what, std::function<Task<QJsonValue>()> look, std::function<Task<>()> send,
    std::function<bool(const QJsonValue &before, const QJsonValue &now)> isDone, std::optional<QJsonValue> known)
{
    const FlowUser user;
    const QHash<QStringList, QJsonValue> &acts = shared<Unanswered>().acts;
    // How things stood before the first unanswered try wins over what the caller knows and over a
    // new look, in which the thing may already be there and would pass for old.
    if (const auto tried = acts.constFind({user.id, what}); tried != acts.constEnd())
        known = *tried;
    const QJsonValue before = known ? *known : co_await look();
    user.check();
    co_await attempt(what, std::move(send), [&]() -> Task<bool> { co_return isDone(before, co_await look()); }, false, before);
}

// With ["a"] before and ["a", "b"] now this gives "b". It is empty when nothing is new, and the
// last one when several are.
static QString newIn(const QJsonValue &now, const QJsonValue &before)
{
    QString id;
    for (const QJsonValue &one : now.toArray()) {
        if (!before.toArray().contains(one))
            id = one.toString();
    }
    return id;
}

Task<QString> detached::makeOnce(QString what, std::function<Task<QString>()> make, std::function<Task<QStringList>()> alike)
{
    QString id;
    const auto look = [&]() -> Task<QJsonValue> { co_return QJsonArray::fromStringList(co_await alike()); };
    // The id comes from here when the answer arrives, otherwise from isMade, which finds it in the
    // list.
    const auto send = [&]() -> Task<> { id = co_await make(); };
    const auto isMade = [&](const QJsonValue &before, const QJsonValue &now) {
        id = newIn(now, before);
        return !id.isEmpty();
    };
    co_await detached::onceSince(what, look, send, isMade);
    co_return std::move(id);
}

Task<QString> detached::findMade(QString what, std::function<Task<QStringList>()> alike)
{
    const QHash<QStringList, QJsonValue> &acts = shared<Unanswered>().acts;
    const auto tried = acts.constFind({backend().currentUserId(), what});
    if (tried == acts.constEnd())
        co_return {};
    // Copied before the wait, during which other tasks may change the hash and leave the iterator
    // invalid.
    const QJsonValue before = *tried;
    co_return newIn(QJsonArray::fromStringList(co_await alike()), before);
}

Task<bool> detached::decideOnce(QString what, std::function<Task<>()> send, std::function<Task<bool>()> isDone)
{
    return attempt(what, std::move(send), std::move(isDone), true);
}

/// The row, if these values stand in it.
static Task<std::optional<QJsonObject>> find(TableQuery row, QJsonObject values)
{
    constexpr qsizetype longest = 500; // it stands in the address
    // Long texts, arrays and objects aren't put into the filter. They are gathered here and
    // compared once the row is found.
    QJsonObject large;
    for (const QString &column : values.keys()) {
        const QJsonValue value = values.value(column);
        if (value.isNull())
            row.isNull(column);
        else if (value.isArray() || value.isObject() || value.toString().size() > longest)
            large[column] = value;
        else if (column.endsWith("_at")) // the service writes times in its own way
            row.notNull(column);
        else
            row.eq(column, value);
    }
    std::optional<QJsonObject> stored = co_await row.maybeRow();
    // A second read fetches only the large columns. If one differs, or the row is gone by now, it
    // doesn't count as found.
    if (stored && !large.isEmpty() && co_await row.select(large.keys().join(',')).maybeRow() != large)
        stored.reset();
    co_return stored;
}

// Whether somebody else wrote the same values makes no difference here, so the result of
// decideOnce() is dropped. The row is set whenever that returns, either from the answer to the
// update or by find().
Task<QJsonObject> changeRow(TableQuery row, QJsonObject values, QString action)
{
    std::optional<QJsonObject> stored;
    const auto send = [&]() -> Task<> { stored = requireAffectedRows(co_await row.update(values), action)[0].toObject(); };
    const auto isDone = [&]() -> Task<bool> {
        stored = co_await find(row, values);
        co_return stored.has_value();
    };
    co_await detached::decideOnce(action, send, isDone);
    co_return *std::move(stored);
}

Task<> removeRow(TableQuery row, QString action)
{
    const auto send = [&]() -> Task<> { requireAffectedRows(co_await row.remove(), action); };
    // A row that can't be found counts as removed, even after a refusal.
    const auto isGone = [&]() -> Task<bool> { co_return !co_await row.maybeRow(); };
    co_await detached::decideOnce(action, send, isGone);
}

// Say a first try sent the name "A" without an answer, and now "B" is wanted under the same id. If
// the row still holds "A", it is changed to "B". If it holds "C", somebody has changed it, and "B"
// becomes a new row with another id.
Task<QJsonObject> makeRow(TableQuery table, QJsonObject row, QString action)
{
    if (!row.contains("id"))
        row["id"] = newId();
    const QString id = row.value("id").toString();
    TableQuery known = table;
    known.eq("id", id);
    // Taken before send() overwrites the entry: it is what the last try sent, or the present row
    // when there was none.
    const QJsonObject before = shared<Unanswered>().rows.value(id, row);
    std::optional<QJsonObject> stored;
    bool isAnother = false;
    const auto send = [&]() -> Task<> {
        shared<Unanswered>().rows[id] = row;
        const QJsonArray made = co_await table.insertMissing(row, "id");
        // Nothing inserted means that the id exists already. The row is still ours only if it
        // holds what was sent before.
        isAnother = made.isEmpty() && !co_await find(known, before);
        if (!isAnother)
            stored = made.isEmpty() ? co_await changeRow(known, row, action) : made[0].toObject();
    };
    const auto isMade = [&]() -> Task<bool> {
        stored = co_await find(known, row);
        co_return stored.has_value();
    };
    const auto forgetId = [&id] {
        shared<Unanswered>().rows.remove(id);
        shared<Unanswered>().ids.removeIf([&id](const auto &entry) { return entry.value() == id; });
    };
    try {
        co_await detached::once(id, send, isMade);
    } catch (const std::exception &error) {
        // When the end is unclear the id is kept, so that the next try meets the same row instead
        // of making a second one.
        if (!mayBeDone(error)) // such as a request that was made and has been cancelled since
            forgetId();
        throw;
    }
    if (isAnother) {
        const QString next = newId(); // for each further try as well
        // Whoever asks idOfNew() for the same thing must get the new id from now on, or a further
        // try would run into the other person's row again.
        for (QString &wanted : shared<Unanswered>().ids) {
            if (wanted == id)
                wanted = next;
        }
        row["id"] = next;
        stored = co_await makeRow(table, row, action);
    }
    forgetId();
    co_return *std::move(stored);
}

QString idOfNew(const QString &what)
{
    QString &id = shared<Unanswered>().ids[{backend().currentUserId(), what}];
    if (id.isEmpty())
        id = newId();
    return id;
}

Task<> FlowOwner::once(QString what, std::function<Task<>()> send, std::function<Task<bool>()> isDone)
{
    return whileShown(detached::once(what, whileHere(std::move(send)), whileHere(std::move(isDone))));
}

// Only look and send are wrapped in whileHere(), since isDone is a plain comparison that doesn't
// wait.
Task<> FlowOwner::onceSince(QString what, std::function<Task<QJsonValue>()> look, std::function<Task<>()> send,
    std::function<bool(const QJsonValue &before, const QJsonValue &now)> isDone, std::optional<QJsonValue> known)
{
    return whileShown(
        detached::onceSince(what, whileHere(std::move(look)), whileHere(std::move(send)), std::move(isDone), known));
}

Task<bool> FlowOwner::decideOnce(QString what, std::function<Task<>()> send, std::function<Task<bool>()> isDone)
{
    return whileShown(detached::decideOnce(what, whileHere(std::move(send)), whileHere(std::move(isDone))));
}

Task<QString> FlowOwner::makeOnce(QString what, std::function<Task<QString>()> make, std::function<Task<QStringList>()> alike)
{
    return whileShown(detached::makeOnce(what, whileHere(std::move(make)), whileHere(std::move(alike))));
}

Task<QString> FlowOwner::findMade(QString what, std::function<Task<QStringList>()> alike)
{
    return whileShown(detached::findMade(what, whileHere(std::move(alike))));
}

#include "once.moc"
