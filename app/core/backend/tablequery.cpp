/*
 * Collects the filters, order and limits of a table request as an encoded query string and sends
 * it to the REST layer. The building methods return the query itself for chaining; address() puts
 * the parts together when a request is made. The requests run in free coroutines that get the
 * finished address by value, so the TableQuery may be a temporary that is gone before the answer
 * comes. Rows pass through exchangeRows(), which insists on a list, and single rows are picked
 * from that list here.
 */
#include "backendclient.h"
#include "json.h"
#include "requests.h"

static QString filterText(const QJsonValue &value)
{
    return value.isNull() ? "null" : value.toVariant().toString();
}

// Backslashes are doubled first; the other way round, those just put before the quotes would be
// doubled too. The text a"b becomes "a\"b".
static QString quoted(QString value)
{
    return '"' + value.replace('\\', "\\\\").replace('"', "\\\"") + '"';
}

TableQuery &TableQuery::add(const QString &key, const QString &value)
{
    if (!m_query.isEmpty())
        m_query += '&';
    // Both sides are encoded, so an ampersand or equals sign in a value can't begin another
    // parameter.
    m_query += QUrl::toPercentEncoding(key) + '=' + QUrl::toPercentEncoding(value);
    return *this;
}

TableQuery &TableQuery::select(const QString &columns)
{
    QByteArrayList others = m_query.split('&');
    others.removeIf([](const QByteArray &part) { return part.isEmpty() || part.startsWith("select="); }); // the last one counts
    m_query = others.join('&');
    // Blanks and line breaks go, so a long list of columns can be laid out over several lines.
    return add("select", QString(columns).remove(' ').remove('\n'));
}

TableQuery &TableQuery::eq(const QString &column, const QJsonValue &value)
{
    return add(column, "eq." + filterText(value));
}

TableQuery &TableQuery::neq(const QString &column, const QJsonValue &value)
{
    return add(column, "neq." + filterText(value));
}

TableQuery &TableQuery::gt(const QString &column, const QJsonValue &value)
{
    return add(column, "gt." + filterText(value));
}

TableQuery &TableQuery::lt(const QString &column, const QJsonValue &value)
{
    return add(column, "lt." + filterText(value));
}

TableQuery &TableQuery::in(const QString &column, const QStringList &values)
{
    QStringList items;
    // The quotes keep a comma inside a value from splitting it: "a,b" and "c" give in.("a,b","c").
    for (const QString &value : values)
        items << quoted(value);
    return add(column, "in.(" + items.join(',') + ')');
}

TableQuery &TableQuery::contains(const QString &column, const QString &text)
{
    // The REST layer takes an asterisk for the pattern's %, even an escaped one: any one letter stands for it.
    static const QRegularExpression special("([\\\\%_])");
    // The asterisk is replaced last, so that its underscore stays a wildcard instead of being
    // escaped. "50%" becomes ilike.%50\%% and "a*b" becomes ilike.%a_b%.
    return add(column, "ilike.%" + QString(text).replace(special, "\\\\1").replace('*', '_') + '%');
}

TableQuery &TableQuery::isNull(const QString &column)
{
    return add(column, "is.null");
}

TableQuery &TableQuery::notNull(const QString &column)
{
    return add(column, "not.is.null");
}

// In SQL nothing equals null, so an empty id has to ask for is.null instead.
TableQuery &TableQuery::eqOrNull(const QString &column, const QString &id)
{
    return id.isEmpty() ? isNull(column) : eq(column, id);
}

TableQuery &TableQuery::anyOf(const QString &conditions)
{
    return add("or", '(' + conditions + ')');
}

// Continues a sorted list behind a row that was already read, without counting an offset. For the
// columns "day.desc" and "id" and a row with day 5 and id 7 it asks for
// or=(and(day.lt."5"),and(day.eq."5",id.gt."7")). The columns must match the order of the list,
// and together be unique: a row that equals this one in all of them is skipped.
TableQuery &TableQuery::after(const QJsonObject &row, const QStringList &columns)
{
    QStringList ways;
    QString before;
    for (const QString &key : columns) {
        const QString column = key.section('.', 0, 0), value = quoted(filterText(row[column]));
        ways << "and(" + before + column + (key.endsWith(".desc") ? ".lt." : ".gt.") + value + ')';
        before += column + ".eq." + value + ',';
    }
    return anyOf(ways.join(','));
}

// The first call sorts, later ones only decide between equals. Nulls come last in both directions,
// whereas PostgreSQL would put them first when descending.
TableQuery &TableQuery::order(const QString &column, Order order)
{
    m_order << column + (order == Ascending ? ".asc.nullslast" : ".desc.nullslast");
    return *this;
}

TableQuery &TableQuery::limit(int count, int offset)
{
    add("limit", QString::number(count));
    return offset ? add("offset", QString::number(offset)) : *this;
}

QString TableQuery::address(const QString &conflictColumns) const
{
    // Works on a copy, so asking for the address twice doesn't add the order twice.
    TableQuery query = *this;
    if (!m_order.isEmpty())
        query.add("order", m_order.join(','));
    if (!conflictColumns.isEmpty())
        query.add("on_conflict", conflictColumns);
    return "/rest/v1/" + m_table + '?' + QString::fromLatin1(query.m_query);
}

// An undefined body means none at all, which differs from a JSON null. All parameters are values
// because the coroutine outlives the call.
static Task<QJsonArray> exchangeRows(
    QByteArray method, QString address, QJsonValue body = QJsonValue::Undefined, QByteArray prefer = {})
{
    const QByteArray json = body.isUndefined() ? QByteArray() : writeJson(body);
    const QJsonValue answer = co_await readDatabaseAnswer(co_await backend().send(method, address, json, {{"Prefer", prefer}}));
    if (!answer.isArray())
        throw BackendError(BackendError::Kind::Connection, {}, "The answer is no list of rows");
    co_return answer.toArray();
}

Task<QJsonArray> TableQuery::rows()
{
    return exchangeRows("GET", address());
}

static Task<QByteArray> fetchText(QString address)
{
    co_return databaseText(co_await backend().send("GET", address));
}

Task<QByteArray> TableQuery::text()
{
    return fetchText(address());
}

// The code and status with which PostgREST itself answers a request for a single row, so callers
// can treat both alike.
static BackendError otherThanOne(int count)
{
    return {BackendError::Kind::Database, "PGRST116", QString("%1 rows instead of one").arg(count), 406};
}

static Task<std::optional<QJsonObject>> atMostOne(Task<QJsonArray> query)
{
    const QJsonArray rows = co_await query;
    // The rows are counted only after all of them have arrived; no limit is set here.
    if (rows.size() > 1)
        throw otherThanOne(int(rows.size()));
    co_return rows.isEmpty() ? std::nullopt : std::optional(rows.first().toObject());
}

static Task<QJsonObject> exactlyOne(Task<QJsonArray> query)
{
    const std::optional<QJsonObject> row = co_await atMostOne(std::move(query));
    if (!row)
        throw otherThanOne(0);
    co_return *row;
}

Task<QJsonObject> TableQuery::row()
{
    return exactlyOne(rows());
}

Task<std::optional<QJsonObject>> TableQuery::maybeRow()
{
    return atMostOne(rows());
}

static Task<int> exchangeCount(QString address)
{
    const HttpAnswer answer = co_await backend().send("HEAD", address, {}, {{"Prefer", "count=exact"}});
    databaseAnswer(answer);
    const QByteArray range = answer.header("Content-Range"); // like 0-9/25
    bool valid = false;
    const int count = range.mid(range.indexOf('/') + 1).toInt(&valid);
    if (!valid)
        throw BackendError(BackendError::Kind::Connection, {}, "The answer has no count", answer.status);
    co_return count;
}

Task<int> TableQuery::count()
{
    return exchangeCount(address());
}

Task<QJsonArray> TableQuery::insert(const QJsonValue &rowOrRows)
{
    return exchangeRows("POST", address(), rowOrRows, "return=representation");
}

// Rows that collide in the conflict columns are overwritten. Without such columns PostgREST goes
// by the primary key.
Task<QJsonArray> TableQuery::upsert(const QJsonValue &rowOrRows, const QString &conflictColumns)
{
    return exchangeRows("POST", address(conflictColumns), rowOrRows, "resolution=merge-duplicates,return=representation");
}

// Rows that exist already stay as they are and are missing from the answer, which may therefore be
// shorter than what was sent.
Task<QJsonArray> TableQuery::insertMissing(const QJsonValue &rowOrRows, const QString &conflictColumns)
{
    return exchangeRows("POST", address(conflictColumns), rowOrRows, "resolution=ignore-duplicates,return=representation");
}

// Changes each row that the filters let through, so they have to be set before; the same holds for
// remove().
Task<QJsonArray> TableQuery::update(const QJsonObject &values)
{
    return exchangeRows("PATCH", address(), values, "return=representation");
}

Task<QJsonArray> TableQuery::remove()
{
    return exchangeRows("DELETE", address(), QJsonValue::Undefined, "return=representation");
}

// Changing no row at all is a success for the REST layer, also when the row rules of the database
// hide it. This makes it an error. The action is put into the sentence, so it must be a Spanish
// infinitive with its object.
QJsonArray requireAffectedRows(const QJsonArray &rows, const QString &action)
{
    if (rows.isEmpty()) {
        throw BackendError(BackendError::Kind::State, "no_rows",
            ErrorTexts::tr("No se pudo %1: no tenés permisos o el registro ya no existe.").arg(action));
    }
    return rows;
}
