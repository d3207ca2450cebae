#include "once.h"

#include "flowuser.h"
#include "shared.h"

#include <QSet>

namespace {
/// What was sent and may have been done or not.
class Unanswered : public QObject {
    Q_OBJECT

public:
    QSet<QStringList> acts;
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
    if (shared<Unanswered>().acts.contains(act) && co_await ask(act, isDone))
        co_return true;

    shared<Unanswered>().acts.insert(act);
    std::exception_ptr failure;
    bool isRefused = false;
    try {
        co_await send();
    } catch (const BackendError &error) {
        failure = std::current_exception();
        isRefused = !error.isOutage();
    } catch (const Refusal &) {
        failure = std::current_exception();
        isRefused = true;
    } catch (const std::exception &) { // an answer that can't be read
        failure = std::current_exception();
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

Task<QJsonObject> changeRow(TableQuery row, QJsonObject values, QString action)
{
    QJsonObject stored;
    const auto send = [&]() -> Task<> { stored = requireAffectedRows(co_await row.update(values), action)[0].toObject(); };
    const auto isDone = [&]() -> Task<bool> {
        stored = (co_await row.maybeRow()).value_or(QJsonObject());
        co_return std::ranges::all_of(
            values.keys(), [&](const QString &column) { return stored.value(column) == values[column]; });
    };
    co_await decideOnce(action, send, isDone);
    co_return std::move(stored);
}

#include "once.moc"
