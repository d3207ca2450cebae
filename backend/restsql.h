#pragma once

#include "restquery.h"
#include "schema.h"

namespace server {

/// Makes one SQL statement of a request. Names come from the schema, values are bound.
class RestSql {
public:
    explicit RestSql(const Schema &schema) : m_schema(schema) {}

    /// One JSON text a row, of the rows that the caller may read.
    QByteArray select(const RestQuery &query);
    QByteArray selectOnly(const RestQuery &query, const QJsonArray &rowIds);
    QByteArray count(const RestQuery &query);
    /// The row ids that an update or delete reaches.
    QByteArray rowIds(const RestQuery &query, const char *action);
    /// The same JSON of a row that is given by its values, when the caller may read it and it meets the condition.
    QByteArray snapshot(const Table &table, const QJsonArray &row, const Condition &condition);

    const Database::Values &values() const { return m_values; }

private:
    struct Join {
        const Table *table;
        QByteArray condition;
        bool many;
    };

    QByteArray bind(const QJsonValue &value);
    QByteArray newAlias() { return "t" + QByteArray::number(m_aliases++); }
    QByteArray source(const Table &table, const QByteArray &alias, const QByteArray &rowIds = {}) const;
    QByteArray object(const RestQuery &query, const Table &table, const QByteArray &alias);
    QByteArray embedded(const SelectedField &field, const Table &table, const QByteArray &alias);
    QByteArray where(const RestQuery &query, const Table &table, const QByteArray &alias);
    QByteArray condition(const Condition &condition, const Table &table, const QByteArray &alias);
    QByteArray tail(const RestQuery &query, const Table &table, const QByteArray &alias);
    QByteArray column(const ColumnPath &path, const Table &table, const QByteArray &alias, QByteArray *type = nullptr);
    Join join(const SelectedField &field, const Table &table, const QByteArray &alias, const QByteArray &other) const;

    const Schema &m_schema;
    Database::Values m_values;
    int m_aliases = 0;
};

} // namespace server
