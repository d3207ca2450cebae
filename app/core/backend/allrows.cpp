/*
 * Fetches lists that are too long for one answer and decodes each answer in portions. Pages passes
 * an answer's text to a ListText and asks for the next once that has ended; allRows() drains it
 * into one array. Queries go on behind the last row's key, procedures at an offset. Each next()
 * moves this position, so one has to finish before another is called.
 */
#include "allrows.h"

#include "json.h"
#include "requests.h"

#include <QCoroFuture>
#include <QtConcurrentRun>

constexpr int pageSize = 1000;
constexpr int atOnce = 500;

static bool isSpace(char letter)
{
    return letter == ' ' || letter == '\n' || letter == '\r' || letter == '\t';
}

static BackendError noList()
{
    return {BackendError::Kind::Connection, {}, "The answer is no list of rows"};
}

// Only the outer brackets are checked here. m_end is the closing one, and m_at moves past the
// opening one and blanks, so for "[ ]" both are 2 and the list has ended at once.
ListText::ListText(QByteArray text) : m_text(std::move(text).trimmed())
{
    if (m_text.size() < 2 || !m_text.startsWith('[') || !m_text.endsWith(']'))
        throw noList();
    m_end = m_text.size() - 1;
    while (++m_at < m_end && isSpace(m_text.at(m_at))) {}
}

/// Where the list's next rows end, at the comma behind them or at its end.
static qsizetype endOfRows(const QByteArray &text, qsizetype at, qsizetype listEnd)
{
    int depth = 0, rows = 0;
    bool quoted = false;
    for (; at < listEnd; ++at) {
        const char letter = text.at(at);
        if (quoted) {
            // The character behind a backslash is skipped, or an escaped quote would seem to end
            // the string.
            if (letter == '\\')
                ++at;
            quoted = letter != '"';
        } else if (letter == '"') {
            quoted = true;
        } else if (letter == '{' || letter == '[') {
            ++depth;
        } else if (letter == '}' || letter == ']') {
            --depth;
        } else if (letter == ',' && depth == 0 && ++rows == atOnce) {
            // Commas inside strings, objects or nested lists don't separate rows, so the cut falls
            // between two whole rows.
            return at;
        }
    }
    return listEnd;
}

Task<QJsonArray> ListText::next()
{
    if (ended())
        co_return {};
    const qsizetype end = endOfRows(m_text, m_at, m_end);
    const QByteArray part = '[' + m_text.mid(m_at, end - m_at) + ']';
    const std::optional<QJsonValue> rows = co_await QtConcurrent::run(parseJson, part);
    // An end at m_end - 1 is a comma right before the closing bracket, with no row behind it. The
    // part before it would decode well, so it is caught here.
    if (!rows || !rows->isArray() || end == m_end - 1)
        throw noList();
    // At the list's end, end + 1 would pass m_end and ended() would not become true.
    m_at = std::min(end + 1, m_end);
    co_return rows->toArray();
}

Pages::Pages(TableQuery query, QStringList key) : m_query(std::move(query)), m_key(std::move(key))
{
    for (const QString &column : std::as_const(m_key))
        m_query->order(column.section('.', 0, 0), column.endsWith(".desc") ? TableQuery::Descending : TableQuery::Ascending);
    m_query->limit(pageSize);
    m_answer = m_query->text();
}

static Task<QByteArray> askProcedure(QString name, QByteArray parameters, qint64 offset)
{
    const QString from = offset > 0 ? "?offset=" + QString::number(offset) : QString();
    const QByteArray text = databaseText(co_await backend().send("POST", "/rest/v1/rpc/" + name + from, parameters));
    co_return text.isEmpty() || text == "null" ? QByteArray("[]") : text; // a procedure's way to say that there are none
}

// The first request reads m_parameters, so that member must stay declared before m_answer.
Pages::Pages(const QString &procedure, const QJsonObject &parameters, Wanted wanted)
    : m_procedure(procedure), m_parameters(writeJson(parameters)), m_answer(askProcedure(procedure, m_parameters, 0)),
      m_wanted(std::move(wanted))
{
}

Task<QByteArray> Pages::ask()
{
    if (!m_answer)
        m_answer = m_query ? TableQuery(*m_query).after(m_last, m_key).text() : askProcedure(m_procedure, m_parameters, m_offset);
    const QByteArray text = co_await *m_answer;
    m_answer.reset();
    co_return QByteArray(text);
}

Task<QJsonArray> Pages::next()
{
    if (m_text.ended()) {
        m_text = ListText(co_await ask());
        m_read = 0;
    }
    QJsonArray rows = co_await m_text.next();
    m_read += rows.size();
    // Counted before the filter, because the offset refers to the procedure's rows and not to the
    // wanted ones.
    m_offset += rows.size();
    m_last = rows.last().toObject();
    // A full page may have more behind it: 1500 rows end with the second answer, 2000 only with a
    // third, empty one.
    m_answered = m_text.ended() && m_read != pageSize; // a procedure that knows no limit gives more
    if (m_wanted) {
        QJsonArray wanted;
        for (const QJsonValue &row : std::as_const(rows)) {
            if (m_wanted(row.toObject()))
                wanted.append(row);
        }
        // This can leave no rows while more are to come, so callers must go by ended().
        rows = wanted;
    }
    co_return rows;
}

Task<QJsonArray> allRows(Pages pages)
{
    QJsonArray all;
    while (!pages.ended()) {
        for (const QJsonValue &row : co_await pages.next())
            all.append(row);
    }
    co_return std::move(all);
}

Task<QJsonArray> allRows(TableQuery query, QStringList key)
{
    return allRows(Pages(std::move(query), std::move(key)));
}

Task<QJsonArray> allRowsWith(TableQuery query, QString column, QStringList values, QStringList key)
{
    constexpr qsizetype mostAtOnce = 100;
    std::vector<Task<QJsonArray>> readings; // they go out together
    // 250 values make three queries, of 100, 100 and 50. A value that stands in two of them brings
    // its rows twice.
    for (qsizetype first = 0; first < values.size(); first += mostAtOnce)
        readings.push_back(allRows(TableQuery(query).in(column, values.mid(first, mostAtOnce)), key));
    QJsonArray all;
    // The key orders the rows within one query's part, not across the parts.
    for (Task<QJsonArray> &reading : readings) {
        for (const QJsonValue &row : co_await std::move(reading))
            all.append(row);
    }
    co_return std::move(all);
}
