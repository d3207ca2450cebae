#pragma once

#include "clock.h"
#include "refusal.h"

#include <QHash>
#include <QJsonArray>
#include <QJsonObject>
#include <QJsonValue>

#include <functional>
#include <map>
#include <memory>
#include <vector>

struct sqlite3;
struct sqlite3_context;
struct sqlite3_stmt;
struct sqlite3_value;

namespace server {

/// One prepared statement. Arrays and objects are bound as JSON text.
class Statement {
public:
    bool step();
    void bind(int index, const QJsonValue &value);
    QByteArray parameter(int index) const; ///< name with its colon, empty for a numbered one
    int parameterCount() const;
    int columnCount() const;
    QByteArray columnName(int column) const;
    QByteArray declaredType(int column) const;
    QByteArray text(int column) const;
    QJsonValue value(int column) const;
    bool isNull() const { return !m_statement; }

private:
    friend class Database;
    Statement(class Database *database, sqlite3_stmt *statement);

    struct Finalize {
        void operator()(sqlite3_stmt *statement) const;
    };
    class Database *m_database;
    std::unique_ptr<sqlite3_stmt, Finalize> m_statement;
};

/// A row as it was written, deleted or replaced; values in the order of the table's columns.
struct RowChange {
    enum Type { Insert, Update, Delete } type;
    QByteArray table;
    QJsonArray before;
    QJsonArray after;
};

/// The SQLite file or memory, its SQL functions, and who is asking.
class Database {
public:
    using Values = QList<QJsonValue>;
    using Function = std::function<QJsonValue(const Values &)>;

    explicit Database(const QString &file, const Clock &clock); ///< an empty name keeps it in memory
    ~Database();

    Statement prepare(const QByteArray &sql, const Values &values = {});
    /// Prepares the first statement of the text and moves the text behind it; null at the end.
    Statement prepareNext(QByteArray &sql);
    void run(const QByteArray &sql, const Values &values = {});
    QJsonValue value(const QByteArray &sql, const Values &values = {});
    /// The first row by column names, empty when there is none.
    QJsonObject row(const QByteArray &sql, const Values &values = {});
    void runScript(const QString &file);
    QByteArray image() const; ///< everything in it
    void load(const QByteArray &image); ///< for one in memory alone
    /// Moves what columns named `…_url` hold from one server's address to another's.
    void changeAddresses(const QString &before, const QString &after);

    void addFunction(const char *name, const Function &function);
    /// A function that answers the same for the same arguments during one statement.
    void addStableFunction(const char *name, const Function &function);
    /// An SQL function whose body is one query over ?1, ?2 and so on.
    void addSqlFunction(const QString &file);

    bool isOnDisk() const { return m_isOnDisk; }
    const QJsonObject &claims() const { return m_claims; }
    QJsonValue claim(const QString &name) const { return m_claims.value(name); }
    QString userId() const { return m_claims.value(QLatin1String("sub")).toString(); }
    void setClaims(const QJsonObject &claims) { m_claims = claims; }
    const Clock &clock() const { return m_clock; }

    /// Called after a commit with what it changed; nothing is recorded before it is set.
    void onCommitted(std::function<void(const QList<RowChange> &)> listener);
    /// Runs the action after the running transaction's commit, not at all when it is rolled back.
    void afterCommit(std::function<void()> action);

private:
    friend class Statement;
    friend class Transaction;

    void execute(const char *sql);
    QJsonValue callBody(const QByteArray &sql, const Values &values);
    /// Runs the statement to its end; the function sees the first row.
    void perform(const QByteArray &sql, const Values &values, const std::function<void(const Statement &)> &first);
    void add(const char *name, const Function &function, int flags);
    void addBuiltIns();
    [[noreturn]] void fail();
    static void called(sqlite3_context *context, int count, sqlite3_value **values);
    static void recordChange(void *self, sqlite3 *, int type, const char *schema, const char *table, qint64, qint64);

    struct Registered {
        Database *database;
        Function function;
    };

    const Clock &m_clock;
    const bool m_isOnDisk;
    sqlite3 *m_handle = nullptr;
    QJsonObject m_claims;
    std::unique_ptr<Refusal> m_refusal; ///< raised inside an SQL function
    std::map<QByteArray, std::vector<Statement>> m_bodies; ///< of SQL functions, prepared and not in use
    int m_depth = 0;
    QList<RowChange> m_changes;
    QList<std::function<void()>> m_afterCommit;
    std::function<void(const QList<RowChange> &)> m_listener;
};

/// Rolled back unless committed. Inner ones belong to the outermost.
class Transaction {
public:
    explicit Transaction(Database &database);
    ~Transaction();
    void commit();

private:
    Database &m_database;
    bool m_done = false;
};

} // namespace server
