/*
 * Keeps each living store in one list, so that all of them can be reached without knowing their
 * types, and gives stores shared ways to stop and to wait.
 */
#include "userstore.h"

#include <QCoroTimer>
#include <QDeadlineTimer>

using namespace std::chrono_literals;

constexpr auto longestGoodbye = 3s;

static QList<UserStore *> stores;

UserStore::UserStore()
{
    stores.append(this);
}

UserStore::~UserStore()
{
    stores.removeOne(this);
}

void UserStore::stop()
{
    // Emptied first and announced last, so whoever reads the store on changed() finds nothing of
    // the old user.
    clear();
    for (LookUp *lookUp : findChildren<LookUp *>())
        lookUp->stop();
    Q_EMIT changed();
}

Task<> UserStore::waitShortly(std::function<bool()> isDone)
{
    const QDeadlineTimer deadline(longestGoodbye);
    while (!isDone() && !deadline.hasExpired())
        co_await whileShown(QCoro::sleepFor(50ms));
}

Task<> UserStore::finished(Task<> flow)
{
    try {
        co_await flow;
    } catch (const FlowEnded &) {
    }
}

const QList<UserStore *> &UserStore::all()
{
    return stores;
}

#include "moc_userstore.cpp"
