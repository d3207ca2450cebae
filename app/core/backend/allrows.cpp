#include "allrows.h"

constexpr int pageSize = 1000;

Task<QJsonArray> allRows(TableQuery query, QStringList key)
{
    for (const QString &column : key)
        query.order(column);
    query.limit(pageSize);
    QJsonArray all = co_await TableQuery(query).rows();
    for (qsizetype page = all.size(); page == pageSize;) {
        const QJsonArray next = co_await TableQuery(query).after(all.last().toObject(), key).rows();
        page = next.size();
        for (const QJsonValue &row : next)
            all.append(row);
    }
    co_return all;
}
