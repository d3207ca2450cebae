#pragma once

#include "realtimeclient.h"
#include "rows.h"
#include "userstore.h"

#include <QJsonArray>
#include <QPointer>
#include <QQmlEngine>
#include <functional>

class InFlight;

/// What UserList does without knowing its records.
class UserListStore : public UserStore {
    Q_OBJECT
    QML_ANONYMOUS
    Q_PROPERTY(QAbstractItemModel *rows READ rows CONSTANT)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(bool ready READ ready NOTIFY changed)
    Q_PROPERTY(QString failure READ failure NOTIFY changed)

public:
    /// For the same user again it does nothing.
    void start(const QString &userId);
    const QString &userId() const { return m_userId; }

    virtual QAbstractItemModel *rows() = 0;
    const Reading &reading() const { return m_lookUp.reading(); }
    /// The first load has ended, whether it brought the list or failed.
    bool ready() const { return m_lookUp.isAnswered(); }
    /// Why the newest load failed, for the user. The list is then the one from before.
    QString failure() const { return reading().failure(); }

    Q_INVOKABLE void reload() { m_lookUp.run(); }
    /// Ends with the load; what went wrong is in failure().
    Task<> load() { return m_lookUp.run(); }
    /// Reads one row again.
    Task<> refresh(QString id);

    /// Marks an operation as under way: `if (const InFlight publishing = courses.begin("publish:" + id))`.
    InFlight begin(const QString &key);
    bool isInFlight(const QString &key) const { return m_inFlight.contains(key); }

protected:
    /// `owner` is the column that holds the user; without one the row rules alone decide what belongs to the list.
    UserListStore(const QString &tag, const QString &table, const QString &owner);

    virtual Task<QJsonArray> read();
    virtual void replace(const QJsonArray &rows) = 0;
    virtual void apply(const QList<RowChange> &changes) = 0;
    void clear() override;

    /// All rows of the table that also meet the conditions, in the REST layer's words.
    Task<QJsonArray> readAll(QString conditions = {}, QString columns = "*");

private:
    friend class InFlight;
    Task<QJsonArray> readOnceFollowed();
    void take(const QList<RowChange> &changes);

    const QString m_tag;
    const QString m_table;
    const QString m_owner;
    LookUp m_lookUp;
    QString m_userId;
    QPointer<RealtimeChannel> m_channel;
    bool m_isJoining = false; ///< for the first time
    QList<RowChange> m_changesWhileLoading;
    QSet<QString> m_inFlight;
};

/// Holds its key until the operation ends, however it ends. False when the same operation was already under way.
class InFlight {
public:
    InFlight(UserListStore *store, const QString &key);
    ~InFlight();
    Q_DISABLE_COPY_MOVE(InFlight)

    explicit operator bool() const { return !m_key.isEmpty(); }

private:
    QPointer<UserListStore> m_store;
    QString m_key;
};

// The QML tools don't look through a template, so they see its base.
#ifdef Q_MOC_RUN
#define USER_LIST(Record) UserListStore
#else
#define USER_LIST(Record) UserList<Record>
#endif

/// An app-wide list of the signed-in user, kept current while it changes elsewhere. Its stores derive from
/// USER_LIST(Record).
template <class Record> class UserList : public UserListStore {
public:
    QAbstractItemModel *rows() override { return &m_rows; }
    const QList<Record> &all() const { return m_rows.all(); }

    std::optional<Record> find(const QString &id) const
    {
        for (const Record &record : all()) {
            if (record.id == id)
                return record;
        }
        return {};
    }

    /// Shows a written record at once, before its change comes back.
    void upsert(const Record &record)
    {
        if (find(record.id) == record)
            return;
        QList<Record> records = without(record.id);
        records.insert(std::upper_bound(records.cbegin(), records.cend(), record, m_source.before), record);
        show(records);
    }

    void remove(const QString &id) { show(without(id)); }

protected:
    struct Source {
        QString tag; ///< of its log lines
        QString table;
        QString owner = {};
        std::function<Record(const QJsonObject &row)> parse;
        std::function<bool(const Record &one, const Record &other)> before;
    };

    explicit UserList(const Source &source) : UserListStore(source.tag, source.table, source.owner), m_source(source) {}

    /// Whether a row that changed elsewhere belongs to the list.
    virtual bool wants(const QJsonObject &) const { return true; }

    void replace(const QJsonArray &rows) override
    {
        QList<Record> records;
        for (const QJsonValue &row : rows)
            records.append(m_source.parse(row.toObject()));
        std::sort(records.begin(), records.end(), m_source.before);
        show(records);
    }

    void apply(const QList<RowChange> &changes) override
    {
        for (const RowChange &change : changes) {
            if (change.eventType == "DELETE")
                remove(change.oldRow["id"].toString());
            else if (wants(change.newRow))
                upsert(m_source.parse(change.newRow));
            else
                remove(change.newRow["id"].toString());
        }
    }

    void clear() override
    {
        UserListStore::clear();
        m_rows.set({});
    }

private:
    QList<Record> without(const QString &id) const
    {
        QList<Record> records = all();
        records.removeIf([&id](const Record &record) { return record.id == id; });
        return records;
    }

    void show(const QList<Record> &records)
    {
        if (records == all())
            return;
        m_rows.set(records);
        Q_EMIT changed();
    }

    const Source m_source;
    Rows<Record> m_rows;
};

/// An order for UserList, the id deciding between equal times.
template <class Record> auto newestFirst(QDateTime Record::*time)
{
    return [time](const Record &one, const Record &other) {
        return one.*time == other.*time ? one.id < other.id : one.*time > other.*time;
    };
}
