/*
 * Writes SQLite statements whose rows are finished JSON texts, so that nested relations come out
 * of a single query. source() narrows a table to what its read rule admits, where() adds the
 * conditions of the request, object() builds the JSON, and embedded() repeats all this as a
 * subquery for a relation. Values are collected in m_values while the text grows, so values()
 * belongs to the finished statement. Aliases are counted up, which keeps a table apart from itself
 * when it appears on several levels.
 */
#include "restsql.h"

using namespace Qt::StringLiterals;

namespace server {

namespace {

// A quote inside the name is doubled: `a"b` becomes `"a""b"`.
QByteArray quoted(const QByteArray &name)
{
    return '"' + QByteArray(name).replace('"', "\"\"") + '"';
}

/// An SQL expression that gives a value as JSON text.
QByteArray jsonOf(const QByteArray &expression, const QByteArray &type)
{
    // The pieces of a row are joined with `||`, which gives NULL as soon as one piece is NULL.
    // Each branch for a nullable value must therefore give the text `null`. Booleans need words of
    // their own, since json_quote would write a stored 1 as 1.
    if (type == "boolean")
        return "CASE " + expression + " IS NULL WHEN 1 THEN 'null' ELSE iif(" + expression + ", 'true', 'false') END";
    // json() keeps the stored text as JSON; json_quote would turn it into one quoted string.
    if (type == "json")
        return "coalesce(json(" + expression + "), 'null')";
    if (type == "timestamp")
        return "json_quote(timestamp(" + expression + "))";
    return "json_quote(" + expression + ")";
}

// Escaped twice, first as a JSON string and then as an SQL literal: `it's` becomes `'"it''s":'`.
QByteArray jsonKey(const QString &name)
{
    return "'" + toJson(name).replace('\'', "''") + ":'";
}

// `select=count` asks for the number of rows, unless the table has a column of that name, which
// then wins.
bool isCount(const RestQuery &query, const Table &table)
{
    return query.fields.size() == 1 && query.fields[0].path.column == "count"_L1 && !table.column(u"count"_s);
}

} // namespace

// Numbered from 1, so the first value is `?1`. Because of the numbers, the pieces of a statement
// may be built in a different order from the one they appear in.
QByteArray RestSql::bind(const QJsonValue &value)
{
    m_values.append(value);
    return "?" + QByteArray::number(m_values.size());
}

QByteArray RestSql::source(const Table &table, const QByteArray &alias, const QByteArray &rowIds) const
{
    // rowIds is the placeholder of a bound list, such as `?1`, not the ids themselves. The rule
    // stands in brackets so that an OR inside it cannot bypass this restriction.
    const QByteArray only = rowIds.isEmpty() ? "" : " AND rowid IN (SELECT value FROM json_each(" + rowIds + "))";
    return "(SELECT " + table.shownColumns() + " FROM " + quoted(table.name) + " WHERE (" + table.rule("read") + ")" + only +
        ") AS " + alias;
}

QByteArray RestSql::column(const ColumnPath &path, const Table &table, const QByteArray &alias, QByteArray *type)
{
    const Column *column = m_schema.column(table, path.column);
    if (!column)
        throw Refusal{400, u"42703"_s, u"column %1.%2 does not exist"_s.arg(QString::fromUtf8(table.name), path.column)};
    QByteArray sql = alias + "." + quoted(column->name);
    // Reports the type of the whole expression, not of the column: `config->steps` is json and
    // `config->>name` is text. jsonOf and storedValue depend on it.
    if (type)
        *type = path.keys.isEmpty() ? column->type : path.asText ? "text" : "json";
    for (qsizetype i = 0; i < path.keys.size(); ++i) {
        bool isIndex = false;
        // SQLite takes an integer as a position in an array and a text as a key, so `0` must be
        // bound as a number. `config->steps->>0` becomes `"config" -> ?1 ->> ?2` behind the alias.
        const int index = path.keys[i].toInt(&isIndex);
        const bool last = i == path.keys.size() - 1;
        sql += (last && path.asText ? " ->> " : " -> ") + bind(isIndex ? QJsonValue(index) : QJsonValue(path.keys[i]));
    }
    // `->>` gives numbers as SQL numbers; the cast makes the value agree with the reported type
    // text.
    return path.keys.isEmpty() ? sql : path.asText ? "CAST(" + sql + " AS text)" : "(" + sql + ")";
}

QByteArray RestSql::condition(const Condition &condition, const Table &table, const QByteArray &alias)
{
    const QByteArray negation = condition.negated ? "NOT " : "";
    if (condition.kind != Condition::Compare) {
        QByteArrayList parts;
        for (const Condition &part : condition.parts)
            parts.append(this->condition(part, table, alias));
        // A query without filters arrives here as an empty group. It must still give an
        // expression, since callers put it after WHERE or AND.
        if (parts.isEmpty())
            return "1";
        return negation + "(" + parts.join(condition.kind == Condition::And ? " AND " : " OR ") + ")";
    }
    QByteArray type;
    const QByteArray left = column(condition.path, table, alias, &type);
    const QString &operation = condition.operation;
    const QString value = condition.values.value(0);
    // IS gives true or false for NULL as well, where `=` would give NULL. The words come from a
    // fixed table and are written into the text instead of being bound.
    if (operation == "is"_L1) {
        static const QHash<QString, QByteArray> words{
            {u"null"_s, "NULL"}, {u"unknown"_s, "NULL"}, {u"true"_s, "1"}, {u"false"_s, "0"}};
        if (!words.contains(value.toLower()))
            throw Refusal{400, u"PGRST100"_s, u"failed to parse: is.%1"_s.arg(value)};
        return negation + "(" + left + " IS " + words[value.toLower()] + ")";
    }
    if (operation == "like"_L1 || operation == "ilike"_L1)
        return negation + "matches(" + left + ", " + bind(value) + (operation == "like"_L1 ? ", 1)" : ", 0)");
    // The whole list is bound as one JSON array, so a single placeholder serves any number of
    // values. An empty list matches no row.
    if (operation == "in"_L1) {
        QJsonArray list;
        for (const QString &item : condition.values)
            list.append(storedValue(type, item));
        return negation + "(" + left + " IN (SELECT value FROM json_each(" + bind(list) + ")))";
    }
    static const QHash<QString, QByteArray> signs{
        {u"eq"_s, " = "}, {u"neq"_s, " <> "}, {u"gt"_s, " > "}, {u"gte"_s, " >= "}, {u"lt"_s, " < "}, {u"lte"_s, " <= "}};
    // `age=gte.18` gives `"age" >= ?1` behind the alias. The value is converted by the type that
    // column() reported, so both sides compare as the same kind.
    return negation + "(" + left + signs[operation] + bind(storedValue(type, value)) + ")";
}

QByteArray RestSql::where(const RestQuery &query, const Table &table, const QByteArray &alias)
{
    QByteArray sql = condition(query.where, table, alias);
    for (const SelectedField &field : query.fields) {
        // An inner relation drops rows that have no related row meeting its own filters. The call
        // to where() carries this on to inner relations further down.
        if (!field.inner)
            continue;
        const QByteArray other = newAlias();
        const Join join = this->join(field, table, alias, other);
        sql += " AND EXISTS (SELECT 1 FROM " + source(*join.table, other) + " WHERE " + join.condition + " AND " +
            where(*field.relation, *join.table, other) + ")";
    }
    return sql;
}

QByteArray RestSql::tail(const RestQuery &query, const Table &table, const QByteArray &alias)
{
    QByteArrayList order;
    // Unless told otherwise, NULL sorts as the largest value, last in ascending and first in
    // descending order. SQLite by itself does the opposite, so the place is always written out.
    for (const Ordering &item : query.order)
        order.append(column(item.path, table, alias) + (item.descending ? " DESC" : " ASC") +
            (item.nullsFirst.value_or(item.descending) ? " NULLS FIRST" : " NULLS LAST"));
    QByteArray sql = order.isEmpty() ? "" : " ORDER BY " + order.join(", ");
    // SQLite has no OFFSET without LIMIT, and a limit of -1 means none.
    if (query.limit || query.offset)
        sql += " LIMIT " + bind(query.limit.value_or(-1)) + " OFFSET " + bind(query.offset);
    return sql;
}

// Finds the one foreign key between the table and the requested name. None or several are refused;
// a hint with the key's name or column settles which one is meant.
RestSql::Join RestSql::join(
    const SelectedField &field, const Table &table, const QByteArray &alias, const QByteArray &other) const
{
    const QByteArray wanted = field.path.column.toUtf8();
    const QByteArray hint = field.hint.toUtf8();
    QList<Join> found;
    // A name or hint that hasRelation turns down leads to the same answer as a missing
    // relationship.
    const bool isKnown =
        m_schema.hasRelation(table, field.path.column) && (hint.isEmpty() || m_schema.hasRelation(table, field.hint));
    for (const ForeignKey &key : isKnown ? m_schema.foreignKeys() : QList<ForeignKey>()) {
        if (!hint.isEmpty() && hint != key.name() && hint != key.column)
            continue;
        // The side that holds the key decides the shape. With `messages.user_id` pointing to
        // `users.id`, `users` or `user_id` inside messages is one object, while `messages` inside
        // users is a list unless the key is single. A key from a table to itself takes the first
        // branch and leads to the row it points to.
        if (key.table == table.name && (key.targetTable == wanted || key.column == wanted))
            found.append({m_schema.find(key.targetTable),
                other + "." + quoted(key.targetColumn) + " = " + alias + "." + quoted(key.column), false});
        else if (key.targetTable == table.name && key.table == wanted)
            found.append({m_schema.find(key.table),
                other + "." + quoted(key.column) + " = " + alias + "." + quoted(key.targetColumn), !key.single});
    }
    const QString between = u"'%1' and '%2'"_s.arg(QString::fromUtf8(table.name), field.path.column);
    if (found.isEmpty())
        throw Refusal{400, u"PGRST200"_s, u"Could not find a relationship between %1 in the schema cache"_s.arg(between)};
    if (found.size() > 1)
        throw Refusal{300, u"PGRST201"_s, u"Could not embed because more than one relationship was found for %1"_s.arg(between)};
    return found.first();
}

QByteArray RestSql::embedded(const SelectedField &field, const Table &table, const QByteArray &alias)
{
    const QByteArray other = newAlias();
    const Join join = this->join(field, table, alias, other);
    const RestQuery &query = *field.relation;
    const QByteArray from =
        " FROM " + source(*join.table, other) + " WHERE " + join.condition + " AND " + where(query, *join.table, other);
    // A count is still given as a list with one object: `[{"count":3}]`.
    if (isCount(query, *join.table))
        return "(SELECT '[{\"count\":' || count(*) || '}]'" + from + ")";
    const QByteArray row = object(query, *join.table, other);
    // Without a related row that may be read, the subquery is NULL and becomes the text `null`.
    if (!join.many)
        return "coalesce((SELECT " + row + from + "), 'null')";
    // Order and limit sit in the inner select because group_concat leaves just one row to apply
    // them to. Over no rows it gives NULL, hence the coalesce, and the result is `[]`.
    return "(SELECT '[' || coalesce(group_concat(row, ','), '') || ']' FROM (SELECT " + row + " AS row" + from +
        tail(query, *join.table, other) + "))";
}

QByteArray RestSql::object(const RestQuery &query, const Table &table, const QByteArray &alias)
{
    QByteArrayList members;
    for (const SelectedField &field : query.fields) {
        if (field.kind == SelectedField::All) {
            for (const Column &column : table.columns)
                if (m_schema.isInAll(table, column))
                    members.append(jsonKey(QString::fromUtf8(column.name)) + " || " +
                        jsonOf(alias + "." + quoted(column.name), column.type));
        } else if (field.kind == SelectedField::Embedded) {
            members.append(jsonKey(field.name()) + " || " + embedded(field, table, alias));
        } else {
            QByteArray type;
            QByteArray value = column(field.path, table, alias, &type);
            // `price::text` gives `"12"` where the plain column gives `12`.
            if (field.cast == "text"_L1) {
                value = "CAST(" + value + " AS text)";
                type = "text";
            }
            members.append(jsonKey(field.name()) + " || " + jsonOf(value, type));
        }
    }
    // For `id` and `name` this is `'{' || '"id":' || … || ',' || '"name":' || … || '}'`.
    return "'{' || " + members.join(" || ',' || ") + " || '}'";
}

QByteArray RestSql::select(const RestQuery &query)
{
    const Table &table = m_schema.table(query.table);
    const QByteArray alias = newAlias();
    const QByteArray row = isCount(query, table) ? "'{\"count\":' || count(*) || '}'" : object(query, table, alias);
    return "SELECT " + row + " FROM " + source(table, alias) + " WHERE " + where(query, table, alias) + tail(query, table, alias);
}

// Has no tail, so the total covers all matching rows, however small the requested page is.
QByteArray RestSql::count(const RestQuery &query)
{
    const Table &table = m_schema.table(query.table);
    const QByteArray alias = newAlias();
    return "SELECT count(*) FROM " + source(table, alias) + " WHERE " + where(query, table, alias);
}

// Picks rows by id and leaves the conditions of the query aside. The read rule still applies
// through source(), so a written row that the caller may not read is missing from the result.
QByteArray RestSql::selectOnly(const RestQuery &query, const QJsonArray &rowIds)
{
    const Table &table = m_schema.table(query.table);
    const QByteArray alias = newAlias();
    return "SELECT " + object(query, table, alias) + " FROM " + source(table, alias, bind(rowIds)) + " WHERE 1" +
        tail(query, table, alias);
}

QByteArray RestSql::rowIds(const RestQuery &query, const char *action)
{
    const Table &table = m_schema.table(query.table);
    const QByteArray alias = newAlias();
    // rowid is renamed inside because the outer select sees only the columns that the subquery
    // hands out. The rule of the action is used here, not the read rule.
    return "SELECT row_id FROM (SELECT rowid AS row_id, * FROM " + quoted(table.name) + " WHERE " + table.rule(action) + ") AS " +
        alias + " WHERE " + condition(query.where, table, alias);
}

// Judges a row that need not be in the table. Its values must be in the order of table.columns.
// They become a one-row select under the table's own name, so that a rule written for the table
// works on it unchanged. If the rule or the filter fails, the statement gives no row.
QByteArray RestSql::snapshot(const Table &table, const QJsonArray &row, const Condition &filter)
{
    QByteArrayList columns;
    for (qsizetype i = 0; i < table.columns.size(); ++i)
        columns.append(bind(row.at(i)) + " AS " + quoted(table.columns[i].name));
    const QByteArray name = quoted(table.name);
    RestQuery everything;
    everything.fields = {{.kind = SelectedField::All}};
    return "SELECT " + object(everything, table, name) + " FROM (SELECT " + table.shownColumns() + " FROM (SELECT " +
        columns.join(", ") + ") AS " + name + " WHERE " + table.rule("read") + ") AS " + name + " WHERE " +
        condition(filter, table, name);
}

} // namespace server
