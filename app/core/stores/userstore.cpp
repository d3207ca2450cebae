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
    for (LookUp *lookUp : findChildren<LookUp *>())
        lookUp->stop();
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
