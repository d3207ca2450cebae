#pragma once

#include "database.h"
#include "hostednames.h"

namespace server {

struct Column {
    QByteArray name;
    QByteArray type;
    int keyPosition = 0; ///< from 1 in the primary key
    QByteArray shown = {}; ///< what a request reads in its place, an SQL expression over the row
};

struct ForeignKey {
    QByteArray table;
    QByteArray column;
    QByteArray targetTable;
    QByteArray targetColumn;
    bool single = false; ///< the column is unique: seen from the target there is one row at most
    QByteArray name() const { return table + "_" + column + "_fkey"; }
};

struct Table {
    QByteArray name;
    QList<Column> columns;
    QHash<QByteArray, QByteArray> rules; ///< condition by action

    const Column *column(const QString &name) const;
    QByteArrayList primaryKey() const;
    /// The condition of an action; without a rule the action is refused.
    QByteArray rule(const char *action) const;
    /// What a request reads of a row, for a SELECT.
    QByteArray shownColumns() const;
};

/// What the REST dialect needs to know of the tables.
class Schema {
public:
    explicit Schema(HostedNames &hosted) : m_hosted(hosted) {}

    void load(Database &database);
    const Table *find(const QByteArray &name) const;
    const Table &table(const QString &name) const; ///< refuses an unknown one
    const Column *column(const Table &table, const QString &name) const; ///< as a request asks for it
    bool isInAll(const Table &table, const Column &column) const; ///< a request for all columns gets it
    bool hasRelation(const Table &table, const QString &name) const;
    const QList<ForeignKey> &foreignKeys() const { return m_foreignKeys; }

private:
    HostedNames &m_hosted;
    QHash<QByteArray, Table> m_tables;
    QList<ForeignKey> m_foreignKeys;
};

/// A value from outside in the form in which a column of this type stores it. Refuses what the type can't hold.
QJsonValue storedValue(const QByteArray &type, const QJsonValue &value);
/// A stored value as JSON.
QJsonValue answeredValue(const QByteArray &type, const QJsonValue &value);
/// Any JSON value, also a lone text or number.
QJsonValue parseJson(const QByteArray &text, bool *valid = nullptr);
QByteArray toJson(const QJsonValue &value);
QString normalTime(const QString &text); ///< empty when it is none

} // namespace server
