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

bool isRefusal(const std::exception &error)
{
    const auto *known = dynamic_cast<const BackendError *>(&error);
    return known ? !known->isOutage() : dynamic_cast<const Refusal *>(&error) != nullptr;
}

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
}

Task<bool> once(QString what, std::function<Task<>()> send, std::function<Task<bool>()> isDone)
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
    } catch (const std::exception &error) {
        failure = std::current_exception();
        isRefused = isRefusal(error);
    }
    if (!failure || isRefused)
        shared<Unanswered>().acts.remove(act);
    if (!failure)
        co_return true;
    user.check();
    try {
        if (co_await ask(act, isDone))
            co_return !isRefused;
    } catch (const BackendError &) { // it stays unknown
    }
    std::rethrow_exception(failure);
}

#include "once.moc"
