/*
 * Answers REST requests on one table with JSON text. Reads parse the request into a RestQuery, let
 * RestSql write the statement and hand it to texts() together with the values bound for it. Writes
 * settle on a list of row ids first, and the change, the rule check and the answer then work on
 * those ids. A write runs inside one Transaction that is committed as the last step, so a Refusal
 * thrown on the way skips the commit.
 */
#include "rest.h"

#include "restsql.h"

using namespace Qt::StringLiterals;

namespace server {

namespace {

// Compares whole entries after blanks are dropped: `return=representation, count=exact` contains
// `return=representation`, but asking for `return` alone would find nothing.
bool prefers(const HttpRequest &request, const char *what)
{
    return request.header("prefer").replace(' ', "").split(',').contains(what);
}

// The name put into the SQL is the one from the schema's column, not the text of the request. An
// unknown name ends the call before a statement with it can run.
QByteArray quotedName(const Schema &schema, const Table &table, const QString &name)
{
    const Column *column = schema.column(table, name);
    if (!column)
        throw Refusal{400, u"PGRST204"_s,
            u"Could not find the '%1' column of '%2' in the schema cache"_s.arg(name, QString::fromUtf8(table.name))};
    return '"' + column->name + '"';
}

// For reading back rows that were just written. RestSql::selectOnly still applies limit, offset
// and the filters of embedded relations, so an `offset=5` left in would hide written rows from the
// answer.
HttpPairs withoutFilters(const HttpPairs &parameters)
{
    HttpPairs kept;
    for (const auto &parameter : parameters)
        if (parameter.first == "select"_L1 || parameter.first == "order"_L1)
            kept.append(parameter);
    return kept;
}

} // namespace

HttpResponse Rest::rows(const HttpRequest &request, const QByteArrayList &rows, int status)
{
    const QByteArray type = "application/json; charset=utf-8";
    // Each row is already a JSON text, so joining with commas makes the list; no rows give `[]`.
    if (!request.header("accept").startsWith("application/vnd.pgrst.object"))
        return {status, "[" + rows.join(',') + "]", {{"Content-Type", type}}};
    if (rows.size() != 1)
        throw Refusal{406, u"PGRST116"_s, u"JSON object requested, multiple (or no) rows returned"_s,
            u"The result contains %1 rows"_s.arg(rows.size())};
    return {status, rows.first(), {{"Content-Type", type}}};
}

HttpResponse Rest::answer(const HttpRequest &request, const QString &table)
{
    if (request.method == "GET" || request.method == "HEAD")
        return read(request, table);
    if (request.method == "POST" || request.method == "PATCH" || request.method == "DELETE")
        return write(request, table);
    throw Refusal{405, u"PGRST117"_s, u"Unsupported HTTP method"_s};
}

// The placeholders in the statement are numbers into sql.values(), so pass the same RestSql that
// made the statement, after it has made it. Only the first column of each row is taken.
QByteArrayList Rest::texts(const RestSql &sql, const QByteArray &statement)
{
    Statement rows = m_database.prepare(statement, sql.values());
    QByteArrayList texts;
    while (rows.step())
        texts.append(rows.text(0));
    return texts;
}

HttpResponse Rest::read(const HttpRequest &request, const QString &table)
{
    RestQuery query = RestQuery::parse(table, request.query);
    // `items=0-9` and `0-9` both split into two parts. Without the header there is a single empty
    // part, and the range is ignored.
    const QByteArrayList range = request.header("range").replace("items=", "").split('-');
    // A limit in the query wins over the header. `20-29` gives offset 20 and limit 10, `20-`
    // leaves the limit open, and `5-3` gives limit 0 instead of a negative one.
    if (range.size() == 2 && !query.limit) {
        query.offset = range[0].toLongLong();
        if (!range[1].isEmpty())
            query.limit = std::max(0ll, range[1].toLongLong() - query.offset + 1);
    }
    // From here on a limit is always set: none becomes 1000, 5000 becomes 1000, 10 stays.
    query.limit = std::min(query.limit.value_or(mostRows), mostRows);
    RestSql select(m_schema);
    const QByteArray statement = select.select(query);
    // HEAD skips running the statement, but it was still built, so unknown columns are refused as
    // for GET.
    const QByteArrayList found = request.method == "HEAD" ? QByteArrayList() : texts(select, statement);
    HttpResponse response = rows(request, found);

    // -1 stands for "not counted" and shows up as `*` in Content-Range.
    qint64 total = -1;
    if (request.header("prefer").contains("count=")) {
        // A statement of its own needs a RestSql of its own, because the numbering of bound values
        // starts again at 1.
        RestSql count(m_schema);
        const QByteArray counting = count.count(query);
        total = m_database.value(counting, count.values()).toInteger();
    }
    // HEAD fetched nothing, so the number of rows is worked out: total 25, offset 20 and limit 10
    // give 5. An unknown total of -1 is clamped to 0.
    const qint64 shown =
        request.method == "HEAD" ? std::clamp(total - query.offset, 0ll, query.limit.value_or(total)) : found.size();
    const QByteArray span =
        shown > 0 ? QByteArray::number(query.offset) + '-' + QByteArray::number(query.offset + shown - 1) : "*";
    response.headers.append({"Content-Range", span + '/' + (total < 0 ? "*" : QByteArray::number(total))});
    if (total > shown)
        response.status = 206;
    return response;
}

// The order of steps matters: ids are collected before the update, since the update may change the
// columns that the filter looks at, and the answer is read before the delete, while the rows still
// exist.
HttpResponse Rest::write(const HttpRequest &request, const QString &name)
{
    const Table &table = m_schema.table(name);
    const bool isInsert = request.method == "POST";
    // Chooses which of the table's rules decides on the rows that can be reached.
    const char *action = isInsert ? "insert" : request.method == "PATCH" ? "update" : "delete";
    const bool shown = prefers(request, "return=representation");
    Transaction transaction(m_database);

    QJsonArray rowIds;
    if (isInsert) {
        rowIds = insert(request, table);
    } else {
        const RestQuery query = RestQuery::parse(name, request.query);
        RestSql sql(m_schema);
        const QByteArray statement = sql.rowIds(query, action);
        for (const QByteArray &id : texts(sql, statement))
            rowIds.append(id.toLongLong());
    }
    if (request.method == "PATCH")
        update(request, table, rowIds);

    QByteArrayList answered;
    if (shown) {
        RestSql sql(m_schema);
        const QByteArray statement = sql.selectOnly(RestQuery::parse(name, withoutFilters(request.query)), rowIds);
        answered = texts(sql, statement);
    }
    if (request.method == "DELETE")
        m_database.run("DELETE FROM \"" + table.name + "\" WHERE rowid IN (SELECT value FROM json_each(?))", {rowIds});

    HttpResponse response{isInsert ? 201 : 204};
    // rows() may refuse, for instance when a single object is wanted and two rows were changed. It
    // therefore has to come before the commit.
    if (shown)
        response = rows(request, answered, isInsert ? 201 : 200);
    transaction.commit();
    return response;
}

// Inserts one object or a list of them and returns the row ids for the answer, new rows first and
// merged rows after them, which need not be the order of the body.
QJsonArray Rest::insert(const HttpRequest &request, const Table &table)
{
    bool valid = false;
    const QJsonValue body = parseJson(request.body, &valid);
    if (!valid || !(body.isArray() || body.isObject()))
        throw Refusal{400, u"PGRST102"_s, u"Empty or invalid json"_s};

    const bool merge = prefers(request, "resolution=merge-duplicates");
    QByteArray conflict;
    QByteArrayList conflictColumns;
    // Without either preference `conflict` stays empty and each row is a plain INSERT. The
    // conflict columns come from on_conflict, or from the primary key when that is empty.
    if (merge || prefers(request, "resolution=ignore-duplicates")) {
        for (const QString &column : request.parameter(u"on_conflict"_s).split(u',', Qt::SkipEmptyParts))
            conflictColumns.append(quotedName(m_schema, table, column.trimmed()));
        if (conflictColumns.isEmpty())
            for (const QByteArray &column : table.primaryKey())
                conflictColumns.append('"' + column + '"');
        conflict = " ON CONFLICT (" + conflictColumns.join(", ") + ") DO ";
    }

    QJsonArray inserted;
    QJsonArray updated;
    for (const QJsonValue &item : body.isArray() ? body.toArray() : QJsonArray{body}) {
        const QJsonObject row = item.toObject();
        QByteArrayList columns, marks, changes;
        Database::Values values;
        for (auto it = row.begin(); it != row.end(); ++it) {
            const QByteArray column = quotedName(m_schema, table, it.key());
            columns.append(column);
            marks.append("?");
            values.append(storedValue(table.column(it.key())->type, it.value()));
            // Key columns are equal on both sides of a conflict and need no assignment. With key
            // `id`, a row of `id` and `name` gives only `"name" = excluded."name"`.
            if (!conflictColumns.contains(column))
                changes.append(column + " = excluded." + column);
        }
        QByteArray sql = "INSERT INTO \"" + table.name + "\"" +
            (columns.isEmpty() ? " DEFAULT VALUES" : " (" + columns.join(", ") + ") VALUES (" + marks.join(", ") + ")");
        // RETURNING gives a rowid for inserted and merged rows alike, so whether the row was there
        // has to be found out beforehand.
        bool exists = false;
        if (!conflict.isEmpty() && !columns.isEmpty()) {
            // Without a value for every key column there is nothing to collide with.
            QByteArrayList same;
            Database::Values key;
            for (const QByteArray &column : conflictColumns) {
                same.append(column + " = ?");
                // A key column missing from the row has index -1, and value() then gives a null.
                // `= NULL` holds for no row, so nothing is found.
                key.append(values.value(columns.indexOf(column)));
            }
            const QJsonValue before =
                m_database.value("SELECT rowid FROM \"" + table.name + "\" WHERE " + same.join(" AND "), key);
            exists = !before.isNull();
            // The update rule is tested on the old content here and on the merged content after
            // the loop.
            if (exists && merge)
                checkRule(table, "update", {before});
            // A row with nothing but key columns leaves no assignments, and DO UPDATE SET cannot
            // be empty.
            sql += conflict + (merge && !changes.isEmpty() ? "UPDATE SET " + changes.join(", ") : QByteArray("NOTHING"));
        }
        const QJsonValue id = m_database.value(sql + " RETURNING rowid", values);
        // An ignored duplicate returns no rowid, so it is neither checked nor answered.
        if (!id.isNull())
            (exists ? updated : inserted).append(id);
    }
    // Skipped only when all recorded rows were merged.
    if (!inserted.isEmpty() || updated.isEmpty())
        checkRule(table, "insert", inserted);
    if (!updated.isEmpty())
        checkRule(table, "update", updated);
    for (const QJsonValue &id : updated)
        inserted.append(id);
    return inserted;
}

void Rest::update(const HttpRequest &request, const Table &table, const QJsonArray &rowIds)
{
    const QJsonObject changes = request.json();
    QByteArrayList parts;
    Database::Values values;
    for (auto it = changes.begin(); it != changes.end(); ++it) {
        parts.append(quotedName(m_schema, table, it.key()) + " = ?");
        values.append(storedValue(table.column(it.key())->type, it.value()));
    }
    // Names were already checked above, so an unknown column is refused even when no row matches.
    if (parts.isEmpty() || rowIds.isEmpty())
        return;
    // The ids are appended last because their `?` comes after those of the SET list.
    m_database.run("UPDATE \"" + table.name + "\" SET " + parts.join(", ") + " WHERE rowid IN (SELECT value FROM json_each(?))",
        values + Database::Values{rowIds});
    // The ids were chosen by the rule on the old content; the new values may break it, as when a
    // row is assigned to another owner.
    checkRule(table, "update", rowIds);
}

// Counts the listed rows that meet the rule and compares with the length of the list: 3 ids with 2
// fitting rows are refused. A rule that gives NULL counts as not met, and an empty list passes
// with 0 of 0.
void Rest::checkRule(const Table &table, const char *action, const QJsonArray &rowIds)
{
    const qint64 allowed = m_database
                               .value("SELECT count(*) FROM \"" + table.name +
                                       "\" WHERE rowid IN (SELECT value FROM json_each(?)) AND (" + table.rule(action) + ")",
                                   {rowIds})
                               .toInteger();
    if (allowed != rowIds.size())
        throw Refusal{
            403, u"42501"_s, u"new row violates row-level security policy for table \"%1\""_s.arg(QString::fromUtf8(table.name))};
}

} // namespace server
