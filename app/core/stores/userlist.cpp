/*
 * Keeps a user's rows of one table up to date by joining a full reading with a realtime channel.
 * start() subscribes and runs the look-up, which waits briefly for the joining before it reads.
 * Changes go through take(), which applies them, or holds them in m_changesWhileLoading until the
 * reading is over. InFlight marks a key as being worked on for as long as it lives.
 */
#include "userlist.h"

#include "allrows.h"
#include "institutioncontextstore.h"
#include "nextsignal.h"

using namespace std::chrono_literals;

constexpr auto longestJoin = 500ms;

UserListStore::UserListStore(const QString &tag, const QString &table, const QString &owner)
    : m_tag(tag), m_table(table), m_owner(owner),
      m_lookUp(this, [this] { return readOnceFollowed(); }, [this](const QJsonArray &rows) { replace(rows); })
{
    // The answer may be older than these.
    connect(this, &UserListStore::changed, this, [this] {
        // exchange() empties the list first, so a further changed signal during take() doesn't
        // apply the same changes twice.
        if (!reading().busy)
            take(std::exchange(m_changesWhileLoading, {}));
    });
    if (m_owner.isEmpty()) { // their institutions decide what the user gets to read
        connect(&shared<InstitutionContextStore>(), &InstitutionContextStore::institutionsChanged, this, [this] {
            if (ready())
                reload();
        });
    }
}

void UserListStore::start(const QString &userId)
{
    if (userId == m_userId)
        return;
    stop();
    if (userId.isEmpty())
        return;
    m_userId = userId;
    m_channel = backend().realtime().channel(m_table + ':' + userId, this);
    // An owner column user_id gives the filter "user_id=eq." followed by the id. Without an owner
    // column the filter is empty.
    m_channel->onChange("*", m_table, m_owner.isEmpty() ? QString() : m_owner + "=eq." + userId,
        [this](const RowChange &change) { take({change}); });
    connect(m_channel, &RealtimeChannel::subscribed, this, [this] {
        // The first joining is awaited by readOnceFollowed(). A later one means that changes may
        // have been missed, so everything is read again.
        if (!m_isJoining)
            reload();
    });
    m_channel->subscribe();
    // Set before reload(), because readOnceFollowed() waits for the channel only while this is
    // true.
    m_isJoining = true;
    reload();
}

void UserListStore::clear()
{
    delete m_channel;
    m_userId.clear();
    m_changesWhileLoading.clear();
    m_inFlight.clear();
}

void UserListStore::take(const QList<RowChange> &changes)
{
    if (reading().busy) {
        m_changesWhileLoading += changes;
        return;
    }
    if (changes.isEmpty())
        return;
    try {
        apply(changes);
    } catch (const std::exception &error) {
        qWarning().noquote() << m_tag << "cambio ilegible:" << error.what();
    }
}

Task<> UserListStore::refresh(QString id)
{
    const QString userId = m_userId;
    try {
        const auto row = co_await whileShown(backend().from(m_table).select("*").eq("id", id).maybeRow());
        // Another user may have been started during the wait, and the row must not get into their
        // list. As an UPDATE through take() it is also held back while a reading is under way.
        if (row && userId == m_userId)
            take({{"UPDATE", m_table, *row, {}}});
    } catch (const std::exception &error) {
        qWarning().noquote() << m_tag << "refreshOne(" + id + "):" << error.what();
    }
}

/// What changes between the answer and the joining would be missed.
Task<QJsonArray> UserListStore::readOnceFollowed()
{
    if (m_isJoining) {
        const QPointer channel = m_channel;
        // The wait is bounded, so a slow channel doesn't hold up the list for long. If it joins
        // only afterwards, m_isJoining is already false and the signal brings a second reading.
        co_await nextSignal(channel.get(), &RealtimeChannel::subscribed, longestJoin);
        // clear() deletes the channel, so an attempt for the former user ends here.
        if (!channel)
            throw FlowEnded{};
        m_isJoining = false;
    }
    // What was held back until now came before the reading that starts here, whose answer includes
    // it.
    m_changesWhileLoading.clear();
    co_return co_await read();
}

Task<QJsonArray> UserListStore::read()
{
    return readAll();
}

Task<QJsonArray> UserListStore::readAll(QString conditions, QString columns)
{
    TableQuery query = backend().from(m_table).select(columns);
    if (!m_owner.isEmpty())
        query.eq(m_owner, m_userId);
    if (!conditions.isEmpty())
        query.anyOf(conditions);
    return allRows(query);
}

InFlight UserListStore::begin(const QString &key)
{
    return InFlight(this, key);
}

InFlight::InFlight(UserListStore *store, const QString &key) : m_store(store)
{
    // The first holder keeps the mark: m_key stays unset here, so this one's destructor doesn't
    // take it away.
    if (store->m_inFlight.contains(key))
        return;
    store->m_inFlight.insert(key);
    m_key = key;
    Q_EMIT store->changed();
}

InFlight::~InFlight()
{
    // After clear() the key is gone already, and no signal is sent.
    if (m_store && m_store->m_inFlight.remove(m_key))
        Q_EMIT m_store->changed();
}

#include "moc_userlist.cpp"
