#include "userstore.h"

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
    ++m_load;
    clear();
    Q_EMIT changed();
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
