#pragma once

#include "httpserver.h"
#include "schema.h"

namespace server {

class RestSql;

/// Reads and writes of tables: /rest/v1/<table>.
class Rest {
public:
    Rest(Database &database, const Schema &schema) : m_database(database), m_schema(schema) {}

    HttpResponse answer(const HttpRequest &request, const QString &table);

    static constexpr qint64 mostRows = 1000; ///< as the hosted service

    /// The rows as a list, or the only one where the request insists on exactly one.
    static HttpResponse rows(const HttpRequest &request, const QByteArrayList &rows, int status = 200);

private:
    HttpResponse read(const HttpRequest &request, const QString &table);
    HttpResponse write(const HttpRequest &request, const QString &table);
    QJsonArray insert(const HttpRequest &request, const Table &table);
    void update(const HttpRequest &request, const Table &table, const QJsonArray &rowIds);
    void checkRule(const Table &table, const char *action, const QJsonArray &rowIds);
    QByteArrayList texts(const RestSql &sql, const QByteArray &statement);

    Database &m_database;
    const Schema &m_schema;
};

} // namespace server
