#pragma once

#include "steadylist.h"

#include <QCollator>
#include <QSet>
#include <functional>

/// The ids of the rows that a person has ticked.
struct Ticks {
    Q_GADGET
    QML_VALUE_TYPE(ticks)
    Q_PROPERTY(int length READ length)

public:
    QSet<QString> ids;

    int length() const { return int(ids.size()); }
    Q_INVOKABLE bool includes(const QString &id) const { return ids.contains(id); }
    bool operator==(const Ticks &) const = default;
};

/// What QML sees of ShownRows: the model of a DataTable, ListView or GridView, and what the person wants to see of it.
class ShownList : public SteadyList {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A screen's state has it.")
    Q_PROPERTY(int count READ count NOTIFY changed)
    Q_PROPERTY(int total READ total NOTIFY changed)
    /// All rows have been read. Until then nobody knows what there isn't.
    Q_PROPERTY(bool complete READ isComplete NOTIFY changed)
    Q_PROPERTY(bool empty READ isEmpty NOTIFY changed)
    Q_PROPERTY(QString search READ search WRITE setSearch NOTIFY changed)
    Q_PROPERTY(QVariantMap filters READ filters WRITE setFilters NOTIFY changed)
    /// A search or a filter is on.
    Q_PROPERTY(bool narrowed READ isNarrowed NOTIFY changed)
    Q_PROPERTY(QString sortedBy READ sortedBy NOTIFY changed)
    Q_PROPERTY(bool descending READ isDescending NOTIFY changed)
    /// The person is choosing rows.
    Q_PROPERTY(bool ticking READ isTicking WRITE setTicking NOTIFY changed)
    Q_PROPERTY(Ticks ticked READ ticked NOTIFY changed)

public:
    int count() const { return int(m_shown.size()); }
    int total() const { return int(m_known.size()); }
    bool isComplete() const { return m_complete; }
    bool isEmpty() const { return m_complete && m_shown.isEmpty(); }

    /// Rows with all these words, in any order and whatever their capitals and accents.
    const QString &search() const { return m_search; }
    void setSearch(const QString &text);
    const QVariantMap &filters() const { return m_filters; }
    void setFilters(const QVariantMap &filters);
    /// An empty text, null or undefined takes the filter off.
    Q_INVOKABLE void filter(const QString &key, const QVariant &value);
    bool isNarrowed() const { return !m_search.isEmpty() || !m_filters.isEmpty(); }
    Q_INVOKABLE void showAll();

    const QString &sortedBy() const { return m_sortedBy; }
    bool isDescending() const { return m_descending; }
    /// By a property of the records. Without one they stand as they were read.
    Q_INVOKABLE void sortBy(const QString &key, bool descending = false);

    /// Brings what was just added into view, now or once it is read, whatever the person had searched.
    Q_INVOKABLE void reveal(const QVariantMap &properties);
    /// Where a record is shown, or -1.
    Q_INVOKABLE int rowOf(const QString &id) const;

    bool isTicking() const { return m_ticking; }
    void setTicking(bool ticking);
    const Ticks &ticked() const { return m_ticked; }
    Q_INVOKABLE virtual bool canTick(const QVariant &row) const = 0;
    Q_INVOKABLE void tick(const QString &id);
    /// Ticks all rows that are shown, or none of them when they are.
    Q_INVOKABLE void tickShown();
    void untickAll();

Q_SIGNALS:
    void changed();
    /// The person wants to see other rows, or another order: views go to their beginning.
    void turned();
    /// What was to be revealed is there.
    void revealed(int row, const QVariant &record);

protected:
    using Test = std::function<bool(int record)>;
    using Field = std::function<QVariant(int record)>;

    virtual QString textOf(int record) const = 0;
    virtual QString idOf(int record) const = 0;
    virtual bool isTickable(int record) const = 0;
    virtual bool staysFirst(int record) const = 0;
    virtual Field field(const QString &key) const = 0;
    virtual Test test(const QString &key, const QVariant &value) const = 0;

    /// The records have become others.
    void follow(const Successors &found, int count, bool complete);
    /// There are more records at the end.
    void grow(int count, bool complete);
    void refreshRecord(int record);
    /// The record that stands in a row; ~ of an earlier one while views are told that it leaves.
    int recordAt(int row) const;
    const QList<int> &shownRecords() const { return m_shown; }

private:
    struct SortKey {
        enum Group { First, Sorted, Missing } group = Sorted;
        double number = 0;
        std::optional<QCollatorSortKey> name = {};
    };
    struct Known {
        QString letters; ///< what is searched
        std::optional<SortKey> key = {};
    };

    static SortKey sortKey(const QVariant &value);
    void learn();
    void sortFrom(qsizetype first);
    void show(const std::optional<QList<int>> &successors = {});
    void seek();

    QList<Known> m_known; ///< of each record
    QList<int> m_order; ///< all records as the person wants them
    QList<int> m_shown; ///< those of them that are wanted
    QList<int> m_before; ///< the same while views are told of the new ones
    bool m_complete = true;
    QString m_search;
    QVariantMap m_filters;
    QString m_sortedBy;
    bool m_descending = false;
    QVariantMap m_sought;
    bool m_ticking = false;
    Ticks m_ticked;
};

/// Stands between a long list and its view: searches, filters, sorts and ticks.
///
///     ShownRows<Person> m_people{{.searched = {&Person::name, &Person::email}}};
///
/// `filter("status", "active")` and `sortBy("name")` go by the record's properties of that name.
template <class Record> class ShownRows : public ShownList {
public:
    struct Ways {
        QList<std::function<QString(const Record &)>> searched = {};
        /// Filters that ask for more than a property's value.
        QHash<QString, std::function<bool(const Record &, const QVariant &value)>> filters = {};
        std::function<bool(const Record &)> tickable = {};
        /// Stands above the others in every order.
        std::function<bool(const Record &)> first = {};
    };

    explicit ShownRows(Ways ways = {}) : m_ways(std::move(ways)) {}

    const QList<Record> &all() const { return m_all; }
    QList<Record> shown() const
    {
        QList<Record> rows;
        for (const int record : shownRecords())
            rows.append(m_all.at(record));
        return rows;
    }
    QList<Record> tickedRows() const
    {
        QList<Record> rows;
        std::ranges::copy_if(m_all, std::back_inserter(rows), [this](const Record &row) { return ticked().includes(row.id); });
        return rows;
    }

    void set(const QList<Record> &all)
    {
        const Successors found = successors(m_all, all);
        m_earlier = m_all;
        m_all = all;
        follow(found, int(all.size()), true);
        m_earlier.clear();
    }
    /// More rows have been read, and others may follow.
    void add(const QList<Record> &more, bool complete)
    {
        m_all += more;
        grow(int(m_all.size()), complete);
    }
    /// Shows one of the rows anew.
    void update(const Record &row)
    {
        const auto known = std::ranges::find(std::as_const(m_all), row.id, &Record::id);
        if (known == m_all.cend() || *known == row)
            return;
        const int record = int(known - m_all.cbegin());
        m_all[record] = row;
        refreshRecord(record);
    }

    QVariant data(const QModelIndex &index, int role) const override
    {
        if (role != Qt::UserRole || !index.isValid())
            return {};
        const int record = recordAt(index.row());
        return QVariant::fromValue(record < 0 ? m_earlier.at(~record) : m_all.at(record));
    }
    bool canTick(const QVariant &row) const override { return !m_ways.tickable || m_ways.tickable(row.value<Record>()); }

protected:
    QString textOf(int record) const override
    {
        QString text;
        for (const auto &part : m_ways.searched)
            text += part(m_all.at(record)) + '\n';
        return text;
    }
    QString idOf(int record) const override { return m_all.at(record).id; }
    bool isTickable(int record) const override { return !m_ways.tickable || m_ways.tickable(m_all.at(record)); }
    bool staysFirst(int record) const override { return m_ways.first && m_ways.first(m_all.at(record)); }
    Field field(const QString &key) const override
    {
        const QMetaObject &type = Record::staticMetaObject;
        return [this, property = type.property(type.indexOfProperty(key.toUtf8().constData()))](
                   int record) { return property.readOnGadget(&m_all.at(record)); };
    }
    Test test(const QString &key, const QVariant &value) const override
    {
        if (const auto filter = m_ways.filters.value(key))
            return [this, filter, value](int record) { return filter(m_all.at(record), value); };
        return [value, field = field(key)](int record) { return field(record) == value; };
    }

private:
    const Ways m_ways;
    QList<Record> m_all;
    QList<Record> m_earlier; ///< while views are told of the new ones
};
