#include "allrows.h"

#include "fields.h"

constexpr int pageSize = 1000;

Pages::Pages(TableQuery query, QStringList key) : m_query(std::move(query)), m_key(std::move(key))
{
    for (const QString &column : std::as_const(m_key))
        m_query->order(column.section('.', 0, 0), column.endsWith(".desc") ? TableQuery::Descending : TableQuery::Ascending);
    m_query->limit(pageSize);
}

Task<QJsonArray> Pages::next()
{
    if (m_answer) {
        m_ended = true;
        co_return requireList(co_await *m_answer);
    }
    TableQuery query = *m_query;
    if (!m_last.isEmpty())
        query.after(m_last, m_key);
    const QJsonArray page = co_await query.rows();
    m_ended = page.size() < pageSize;
    m_last = page.last().toObject();
    co_return QJsonArray(page);
}

Task<QJsonArray> allRows(TableQuery query, QStringList key)
{
    Pages pages(std::move(query), std::move(key));
    QJsonArray all;
    while (!pages.ended()) {
        for (const QJsonValue &row : co_await pages.next())
            all.append(row);
    }
    co_return std::move(all);
}
