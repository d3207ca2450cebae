#pragma once

#include "backendclient.h"

#include <functional>

/// A list as it was answered. It is decoded a few hundred rows at a time: the first of many don't wait for the last.
class ListText {
public:
    ListText() = default;
    explicit ListText(QByteArray text);

    bool ended() const { return m_at == m_end; }
    Task<QJsonArray> next();

private:
    QByteArray m_text;
    qsizetype m_at = 0;
    qsizetype m_end = 0; ///< of the rows
};

/// The rows of a long list as they come: the service answers only so many at once. The first are asked for right away.
class Pages {
public:
    using Wanted = std::function<bool(const QJsonObject &)>;

    /// In the order of columns that are unique together and among those selected, such as {"created_at.desc", "id"}.
    explicit Pages(TableQuery query, QStringList key = {"id"});
    /// What a procedure answers, all of it or the rows that are wanted. It must only read.
    explicit Pages(const QString &procedure, const QJsonObject &parameters = {}, Wanted wanted = {});

    bool ended() const { return m_answered && m_text.ended(); }
    Task<QJsonArray> next();

private:
    Task<QByteArray> ask();

    std::optional<TableQuery> m_query;
    QStringList m_key;
    QJsonObject m_last;

    QString m_procedure;
    QByteArray m_parameters;
    qint64 m_offset = 0;
    std::optional<Task<QByteArray>> m_answer;

    Wanted m_wanted;
    ListText m_text;
    qsizetype m_read = 0; ///< rows of the present answer
    bool m_answered = false; ///< nothing is left to ask for
};

Task<QJsonArray> allRows(Pages pages);
/// Every row of a query, in the order of its key.
Task<QJsonArray> allRows(TableQuery query, QStringList key = {"id"});
/// Those that have one of many values in a column. The values stand in the address, so a few are asked for at a time.
Task<QJsonArray> allRowsWith(TableQuery query, QString column, QStringList values, QStringList key = {"id"});
