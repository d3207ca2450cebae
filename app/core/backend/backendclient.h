#pragma once

#include "backenderror.h"
#include "httpclient.h"
#include "task.h"

#include <QJsonArray>
#include <QJsonObject>
#include <QObject>

class AuthClient;
class RealtimeClient;

/// One request to a table, built up and then sent by its last call:
/// `co_await backend().from("orders").select("id,status,courses(name)").eq("user_id", id).order("created_at").rows()`.
/// Each sending call throws BackendError when it is refused.
class TableQuery {
public:
    enum Order { Ascending, Descending };

    explicit TableQuery(const QString &table) : m_table(table) {}

    TableQuery &select(const QString &columns);
    TableQuery &eq(const QString &column, const QJsonValue &value);
    TableQuery &neq(const QString &column, const QJsonValue &value);
    TableQuery &gt(const QString &column, const QJsonValue &value);
    TableQuery &lt(const QString &column, const QJsonValue &value);
    TableQuery &in(const QString &column, const QStringList &values);
    /// The column has this text in it, in capitals or not.
    TableQuery &contains(const QString &column, const QString &text);
    TableQuery &isNull(const QString &column);
    TableQuery &notNull(const QString &column);
    /// With an empty id the rows without one, such as those at the top of a tree.
    TableQuery &eqOrNull(const QString &column, const QString &id);
    /// One of several conditions, in the REST layer's words: `or("ends_at.is.null,ends_at.gt.2027-01-01T00:00:00Z")`.
    TableQuery &anyOf(const QString &conditions);
    /// Only what comes behind a row when these columns give the order, such as {"created_at.desc", "id"}.
    TableQuery &after(const QJsonObject &row, const QStringList &columns);
    TableQuery &order(const QString &column, Order order = Ascending);
    TableQuery &limit(int count, int offset = 0);

    Task<QJsonArray> rows();
    Task<QByteArray> text(); ///< the same, still to be decoded
    Task<QJsonObject> row(); ///< exactly one, or an error
    Task<std::optional<QJsonObject>> maybeRow(); ///< at most one
    Task<int> count(); ///< how many there are, without fetching them

    // These answer with the rows that were written. A write that row rules keep from every row is no refusal:
    // give the answer to requireAffectedRows() where that must not go unnoticed.
    Task<QJsonArray> insert(const QJsonValue &rowOrRows);
    Task<QJsonArray> upsert(const QJsonValue &rowOrRows, const QString &conflictColumns);
    Task<QJsonArray> insertMissing(const QJsonValue &rowOrRows, const QString &conflictColumns); ///< leaves what is there
    Task<QJsonArray> update(const QJsonObject &values);
    Task<QJsonArray> remove();

private:
    TableQuery &add(const QString &key, const QString &value);
    QString address(const QString &conflictColumns = {}) const;

    QString m_table;
    QByteArray m_query;
    QStringList m_order;
};

/// The app-wide client of the backend: tables, remote procedures and edge functions, as whoever is signed in.
/// Its sign-in service is auth(), its pushed changes come through realtime().
class BackendClient : public QObject {
    Q_OBJECT

public:
    BackendClient();
    ~BackendClient() override;

    TableQuery from(const QString &table) { return TableQuery(table); }

    /// Calls a remote procedure; its parameters are named `p_...`.
    Task<QJsonValue> call(const QString &procedure, const QJsonObject &parameters = {});

    /// Calls an edge function and gives its decoded answer.
    Task<QJsonValue> invoke(const QString &function, const QJsonObject &body = {});

    /// The same with a form, which may carry a file.
    Task<QJsonValue> upload(const QString &function, const HttpForm &form, const Transfer &transfer = {});

    /// Sends a request as whoever is signed in, and again when their access had expired: `exchange` does it. Any status is an
    /// answer; its path begins like "/rest/v1/".
    Task<HttpAnswer> send(QString path, std::function<Task<HttpAnswer>(QNetworkRequest request)> exchange);
    Task<HttpAnswer> send(
        QByteArray method, QString path, QByteArray json = {}, QList<std::pair<QByteArray, QByteArray>> headers = {});

    /// The signed-in user's id, empty when nobody is signed in.
    QString currentUserId() const;

    AuthClient &auth() { return *m_auth; }
    RealtimeClient &realtime() { return *m_realtime; }

private:
    std::unique_ptr<AuthClient> m_auth;
    std::unique_ptr<RealtimeClient> m_realtime;
};

BackendClient &backend();

/// The rows that a write changed. None is an error: "No se pudo <action>: no tenés permisos o el registro ya no
/// existe".
QJsonArray requireAffectedRows(const QJsonArray &rows, const QString &action);
