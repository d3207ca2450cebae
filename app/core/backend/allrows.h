#pragma once

#include "backendclient.h"

/// The rows of a long list as they come: the service answers only so many at once.
class Pages {
public:
    /// In the order of columns that are unique together and among those selected, such as {"created_at.desc", "id"}.
    explicit Pages(TableQuery query, QStringList key = {"id"});
    /// What a procedure answers, all at once.
    explicit Pages(Task<QJsonValue> answer) : m_answer(std::move(answer)) {}

    bool ended() const { return m_ended; }
    Task<QJsonArray> next();

private:
    std::optional<TableQuery> m_query;
    QStringList m_key;
    QJsonObject m_last;
    std::optional<Task<QJsonValue>> m_answer;
    bool m_ended = false;
};

/// Every row of a query, in the order of its key.
Task<QJsonArray> allRows(TableQuery query, QStringList key = {"id"});
