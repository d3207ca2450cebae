/*
 * Runs SQL on one SQLite connection and carries values between SQLite and JSON. Single queries go
 * through perform(), which puts a write into a Transaction; transactions nest by a counter, and
 * only the outermost begins and commits. Row changes and actions for after the commit gather in
 * the Database until then. A Refusal thrown inside an SQL function can't cross SQLite's C code, so
 * called() parks it in m_refusal and fail() throws it again once the statement has failed.
 */
#include "database.h"

#include "schema.h"

#include <QFile>
#include <QFileInfo>
#include <QJsonDocument>
#include <QRegularExpression>
#include <QUrl>
#include <QUuid>

#include <algorithm>
#include <optional>

#define SQLITE_ENABLE_PREUPDATE_HOOK
#include <sqlite3.h>

using namespace Qt::StringLiterals;

namespace server {

namespace {

QJsonValue fromSqlite(sqlite3_value *value)
{
    switch (sqlite3_value_type(value)) {
    case SQLITE_NULL:
        return {};
    case SQLITE_INTEGER:
        return qint64(sqlite3_value_int64(value));
    case SQLITE_FLOAT:
        return sqlite3_value_double(value);
    default:
        // Blobs are read as text too. The text has to be fetched before its length, because
        // fetching may convert the value.
        auto text = reinterpret_cast<const char *>(sqlite3_value_text(value));
        return QString::fromUtf8(text, sqlite3_value_bytes(value));
    }
}

// toInteger() gives back its argument when the value is no whole number: 2 yields 2 both times,
// while 2.5 yields 1 and then 2.
bool isWhole(const QJsonValue &value) // QJsonValue tells 2 from 2.0 only by this
{
    return value.toInteger(1) == value.toInteger(2);
}

// Turns the wildcards into a regular expression and quotes the rest, so "a_c%" becomes "a.c.*". A
// backslash takes the next character literally, and one at the very end stands for itself.
bool matchesPattern(const QString &text, const QString &pattern, bool caseSensitive)
{
    QString expression;
    for (qsizetype i = 0; i < pattern.size(); ++i) {
        const QChar c = pattern[i];
        if (c == u'%' || c == u'*')
            expression += u".*"_s;
        else if (c == u'_')
            expression += u'.';
        else
            expression += QRegularExpression::escape(c == u'\\' && i + 1 < pattern.size() ? pattern[++i] : c);
    }
    auto options = QRegularExpression::DotMatchesEverythingOption | QRegularExpression::UseUnicodePropertiesOption;
    if (!caseSensitive)
        options |= QRegularExpression::CaseInsensitiveOption;
    // Anchored, so the pattern has to cover the whole text as with LIKE, not just a part of it.
    return QRegularExpression(QRegularExpression::anchoredPattern(expression), options).match(text).hasMatch();
}

// "CHECK constraint failed: positive" gives the name positive in quotes, with a space before it. A
// message that lists table and column instead has a dot in it, doesn't match and adds nothing.
QString constraintName(const QString &message) // clients tell refusals apart by it
{
    static const QRegularExpression named(u"^(?:CHECK constraint failed: |UNIQUE constraint failed: index ')(\\w+)'?$"_s);
    const auto match = named.match(message);
    return match.hasMatch() ? u" \"%1\""_s.arg(match.captured(1)) : QString();
}

} // namespace

void Statement::Finalize::operator()(sqlite3_stmt *statement) const
{
    sqlite3_finalize(statement);
}

Statement::Statement(Database *database, sqlite3_stmt *statement) : m_database(database), m_statement(statement) {}

// False means that the statement has finished; a failure leaves through the exception from fail().
bool Statement::step()
{
    const int result = sqlite3_step(m_statement.get());
    if (result == SQLITE_ROW)
        return true;
    if (result != SQLITE_DONE)
        m_database->fail();
    return false;
}

void Statement::bind(int index, const QJsonValue &value)
{
    auto *statement = m_statement.get();
    const auto bindText = [&](const QByteArray &text) {
        // SQLITE_TRANSIENT makes SQLite copy the text, which is gone before the statement runs.
        sqlite3_bind_text(statement, index, text.constData(), int(text.size()), SQLITE_TRANSIENT);
    };
    switch (value.type()) {
    case QJsonValue::Bool:
        sqlite3_bind_int(statement, index, value.toBool());
        break;
    case QJsonValue::Double:
        // Whole numbers go in as integers, so that 3 isn't bound as 3.0.
        if (isWhole(value))
            sqlite3_bind_int64(statement, index, value.toInteger());
        else
            sqlite3_bind_double(statement, index, value.toDouble());
        break;
    case QJsonValue::String:
        bindText(value.toString().toUtf8());
        break;
    case QJsonValue::Array:
    case QJsonValue::Object:
        bindText(toJson(value));
        break;
    default:
        sqlite3_bind_null(statement, index);
    }
}

QByteArray Statement::parameter(int index) const
{
    return sqlite3_bind_parameter_name(m_statement.get(), index);
}

int Statement::parameterCount() const
{
    return sqlite3_bind_parameter_count(m_statement.get());
}

int Statement::columnCount() const
{
    return sqlite3_column_count(m_statement.get());
}

QByteArray Statement::columnName(int column) const
{
    return sqlite3_column_name(m_statement.get(), column);
}

QByteArray Statement::declaredType(int column) const
{
    // Empty for an expression, which has no declared type in SQLite.
    return QByteArray(sqlite3_column_decltype(m_statement.get(), column)).toLower();
}

QByteArray Statement::text(int column) const
{
    auto text = reinterpret_cast<const char *>(sqlite3_column_text(m_statement.get(), column));
    // Copied at once, because SQLite's pointer holds only until the next step, reset or
    // conversion.
    return {text, sqlite3_column_bytes(m_statement.get(), column)};
}

QJsonValue Statement::value(int column) const
{
    switch (sqlite3_column_type(m_statement.get(), column)) {
    case SQLITE_NULL:
        return {};
    case SQLITE_INTEGER:
        return qint64(sqlite3_column_int64(m_statement.get(), column));
    case SQLITE_FLOAT:
        return sqlite3_column_double(m_statement.get(), column);
    default:
        return QString::fromUtf8(text(column));
    }
}

Database::Database(const QString &file, const Clock &clock) : m_clock(clock), m_isOnDisk(!file.isEmpty())
{
    const QByteArray name = m_isOnDisk ? QFile::encodeName(file) : ":memory:";
    constexpr int flags = SQLITE_OPEN_READWRITE | SQLITE_OPEN_CREATE | SQLITE_OPEN_NOMUTEX; // for one thread alone
    if (sqlite3_open_v2(name.constData(), &m_handle, flags, nullptr) != SQLITE_OK)
        fail();
    if (m_isOnDisk)
        QFile::setPermissions(file, QFile::ReadOwner | QFile::WriteOwner);
    sqlite3_extended_result_codes(m_handle, 1);
    // SQLite keeps the foreign key setting per connection and ignores a change to it inside a
    // transaction, so it is set here, before any other work.
    execute("PRAGMA foreign_keys = ON; PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL");
    addBuiltIns();
}

Database::~Database()
{
    // The pooled statements have to be finalized while the handle is still there. The close below
    // waits for statements that others still hold.
    m_bodies.clear();
    sqlite3_close_v2(m_handle);
}

void Database::execute(const char *sql)
{
    if (sqlite3_exec(m_handle, sql, nullptr, nullptr, nullptr) != SQLITE_OK)
        fail();
}

void Database::fail()
{
    // SQLite itself knows only the text "refused" here. Taking the refusal out keeps it from being
    // thrown again for a later, unrelated error.
    if (m_refusal)
        throw *std::exchange(m_refusal, {});
    const QString message = QString::fromUtf8(sqlite3_errmsg(m_handle));
    const auto constraint = [&](const QString &code, const QString &text) { throw Refusal{409, code, text, message}; };
    // The codes are PostgreSQL's. Duplicates and broken references answer 409, missing values and
    // failed checks 400, and a trigger passes on its own message. Whatever else goes wrong is a
    // 500.
    switch (sqlite3_extended_errcode(m_handle)) {
    case SQLITE_CONSTRAINT_PRIMARYKEY:
    case SQLITE_CONSTRAINT_UNIQUE:
    case SQLITE_CONSTRAINT_ROWID:
        constraint(u"23505"_s, u"duplicate key value violates unique constraint"_s + constraintName(message));
        break;
    case SQLITE_CONSTRAINT_FOREIGNKEY:
        constraint(u"23503"_s, u"insert, update or delete violates foreign key constraint"_s);
        break;
    case SQLITE_CONSTRAINT_NOTNULL:
        throw Refusal{400, u"23502"_s, u"null value violates not-null constraint"_s, message};
    case SQLITE_CONSTRAINT_CHECK:
        throw Refusal{400, u"23514"_s, u"new row violates check constraint"_s + constraintName(message), message};
    case SQLITE_CONSTRAINT_TRIGGER:
        throw Refusal{400, u"P0001"_s, message};
    }
    throw Refusal{500, u"XX000"_s, message};
}

Statement Database::prepareNext(QByteArray &sql)
{
    sqlite3_stmt *statement = nullptr;
    const char *rest = nullptr;
    // SQLite gives no statement for a stretch of blanks or comments, so the loop goes on to the
    // next one. After "SELECT 1; -- done" the remaining text is " -- done", and the next call
    // returns null with nothing left.
    do {
        if (sqlite3_prepare_v2(m_handle, sql.constData(), int(sql.size()) + 1, &statement, &rest) != SQLITE_OK)
            fail();
        sql = sql.mid(rest - sql.constData());
    } while (!statement && !sql.isEmpty());
    return {this, statement};
}

// Only the first statement of the text is prepared; the rest stays behind in the local copy. The
// first value goes to parameter 1.
Statement Database::prepare(const QByteArray &sql, const Values &values)
{
    QByteArray text = sql;
    Statement statement = prepareNext(text);
    for (qsizetype i = 0; i < values.size(); ++i)
        statement.bind(int(i) + 1, values[i]);
    return statement;
}

void Database::perform(const QByteArray &sql, const Values &values, const std::function<void(const Statement &)> &first)
{
    Statement statement = prepare(sql, values);
    // Inside a running transaction this one only raises the depth, and listeners wait for the
    // outermost commit.
    std::optional<Transaction> transaction; // so that listeners hear of a lone write too
    if (!sqlite3_stmt_readonly(statement.m_statement.get()))
        transaction.emplace(*this);
    bool hasRow = statement.step();
    // The function has to copy what it needs, since the next step replaces the row.
    if (hasRow && first)
        first(statement);
    while (hasRow) // a write is only checked at its end
        hasRow = statement.step();
    if (transaction)
        transaction->commit();
}

void Database::run(const QByteArray &sql, const Values &values)
{
    perform(sql, values, {});
}

// Null both when there is no row and when the first row's first column is NULL.
QJsonValue Database::value(const QByteArray &sql, const Values &values)
{
    QJsonValue value;
    perform(sql, values, [&](const Statement &statement) { value = statement.value(0); });
    return value;
}

QJsonObject Database::row(const QByteArray &sql, const Values &values)
{
    QJsonObject row;
    perform(sql, values, [&](const Statement &statement) {
        for (int i = 0; i < statement.columnCount(); ++i)
            row[QString::fromUtf8(statement.columnName(i))] = statement.value(i);
    });
    return row;
}

void Database::runScript(const QString &file)
{
    QFile source(file);
    if (!source.open(QFile::ReadOnly))
        throw Refusal{500, u"58P01"_s, u"%1: %2"_s.arg(file, source.errorString())};
    const QByteArray whole = source.readAll();
    QByteArray rest = whole;
    qsizetype start = 0;
    try {
        // One transaction around the whole file, so a failing statement takes back those before
        // it.
        Transaction transaction(*this);
        while (!rest.isEmpty()) {
            // Where the next statement begins, kept for the error message.
            start = whole.size() - rest.size();
            Statement statement = prepareNext(rest);
            while (!statement.isNull() && statement.step()) {}
        }
        transaction.commit();
    } catch (Refusal &refusal) {
        while (start < whole.size() && isspace(uchar(whole[start])))
            ++start;
        refusal.message = u"%1:%2: %3 %4"_s.arg(
            file, QString::number(whole.left(start).count('\n') + 1), refusal.message, refusal.details.toString());
        throw;
    }
}

QByteArray Database::image() const
{
    sqlite3_int64 size = 0;
    // SQLite allocates this buffer and leaves it to the caller to free.
    const std::unique_ptr<unsigned char, decltype(&sqlite3_free)> bytes(
        sqlite3_serialize(m_handle, "main", &size, 0), &sqlite3_free);
    return {reinterpret_cast<const char *>(bytes.get()), qsizetype(size)};
}

void Database::load(const QByteArray &image)
{
    // The memory has to come from SQLite's own allocator, because the flags below let SQLite
    // enlarge it and free it at the end.
    auto *bytes = static_cast<unsigned char *>(sqlite3_malloc64(image.size()));
    std::ranges::copy(image, bytes);
    if (sqlite3_deserialize(m_handle, "main", bytes, image.size(), image.size(),
            SQLITE_DESERIALIZE_FREEONCLOSE | SQLITE_DESERIALIZE_RESIZEABLE) != SQLITE_OK)
        fail();
}

void Database::changeAddresses(const QString &before, const QString &after)
{
    sqlite3_db_config(m_handle, SQLITE_DBCONFIG_ENABLE_TRIGGER, 0, nullptr); // nothing else changes with them
    // Writes one UPDATE for each column whose name ends in "_url". With "old" and "new" as
    // addresses, "old/x.png" becomes "new/x.png", while "older/x.png" stays because a slash has to
    // follow the address. In the format, %w doubles quotes within a name and %% stands for one
    // percent sign.
    Statement changes = prepare(
        "SELECT format('UPDATE \"%w\" SET \"%w\" = ?2 || substr(\"%w\", length(?1) + 1) WHERE \"%w\" LIKE ?1 || ''/%%'' ',"
        " t.name, c.name, c.name, c.name) FROM sqlite_schema t, pragma_table_info(t.name) c"
        " WHERE t.type = 'table' AND c.name LIKE '%\\_url' ESCAPE '\\'");
    while (changes.step())
        run(changes.text(0), {before, after});
    sqlite3_db_config(m_handle, SQLITE_DBCONFIG_ENABLE_TRIGGER, 1, nullptr);
}

// The one C callback behind every function that add() registers; the user data says which one is
// meant.
void Database::called(sqlite3_context *context, int count, sqlite3_value **values)
{
    auto *registered = static_cast<Registered *>(sqlite3_user_data(context));
    try {
        Values arguments;
        for (int i = 0; i < count; ++i)
            arguments.append(fromSqlite(values[i]));
        const QJsonValue result = registered->function(arguments);
        QByteArray text;
        switch (result.type()) {
        case QJsonValue::Null:
        case QJsonValue::Undefined:
            return sqlite3_result_null(context);
        case QJsonValue::Double:
            return isWhole(result) ? sqlite3_result_int64(context, result.toInteger())
                                   : sqlite3_result_double(context, result.toDouble());
        case QJsonValue::String:
            text = result.toString().toUtf8();
            return sqlite3_result_text(context, text.constData(), int(text.size()), SQLITE_TRANSIENT);
        case QJsonValue::Bool:
            return sqlite3_result_int(context, result.toBool());
        default:
            text = toJson(result);
            sqlite3_result_text(context, text.constData(), int(text.size()), SQLITE_TRANSIENT);
            // Marks the text as JSON, so that SQLite's JSON functions nest it as an array or
            // object instead of quoting it as a string.
            sqlite3_result_subtype(context, 'J');
        }
    } catch (const Refusal &refusal) {
        // The exception ends here and the statement fails with a plain error; fail() then prefers
        // the parked refusal.
        registered->database->m_refusal = std::make_unique<Refusal>(refusal);
        sqlite3_result_error(context, "refused", -1);
    }
}

void Database::add(const char *name, const Function &function, int flags)
{
    // SQLite owns the Registered object and calls this when the function is replaced, the
    // connection closes or the registration fails.
    const auto forget = [](void *registered) { delete static_cast<Registered *>(registered); };
    if (sqlite3_create_function_v2(m_handle, name, -1, SQLITE_UTF8 | flags, new Registered{this, function}, &called, nullptr,
            nullptr, forget) != SQLITE_OK)
        fail();
}

void Database::addFunction(const char *name, const Function &function)
{
    add(name, function, 0);
}

void Database::addStableFunction(const char *name, const Function &function)
{
    add(name, function, SQLITE_DETERMINISTIC);
}

void Database::addSqlFunction(const QString &file)
{
    QFile source(file);
    if (!source.open(QFile::ReadOnly))
        throw Refusal{500, u"58P01"_s, u"%1: %2"_s.arg(file, source.errorString())};
    const QByteArray sql = source.readAll();
    // The file's name without its last suffix becomes the function's name. Its text is read once,
    // so a later edit has no effect until the function is registered again.
    addStableFunction(QFileInfo(file).completeBaseName().toUtf8().constData(),
        [this, sql](const Values &values) { return callBody(sql, values); });
}

QJsonValue Database::callBody(const QByteArray &sql, const Values &values)
{
    // Functions call each other thousands of times for one answer, and some call themselves.
    std::vector<Statement> &prepared = m_bodies[sql];
    // A running body is out of the pool, so a function that calls itself finds the pool empty and
    // prepares another copy. The pool thus grows to the deepest nesting. The reference stays valid
    // meanwhile, because a std::map doesn't move its elements when inner calls add new ones.
    if (prepared.empty())
        prepared.push_back(prepare(sql));
    Statement body = std::move(prepared.back());
    prepared.pop_back();
    // Every parameter is bound anew, so nothing remains from the last call; arguments left out
    // become NULL.
    for (int i = 0; i < body.parameterCount(); ++i)
        body.bind(i + 1, values.value(i));
    const QJsonValue value = body.step() ? body.value(0) : QJsonValue();
    // SQLite refuses to bind to a statement that was stepped and not reset. The value is read
    // before this, since the reset drops the row. A body that throws never gets here and is
    // finalized instead of going back to the pool.
    sqlite3_reset(body.m_statement.get());
    prepared.push_back(std::move(body));
    return value;
}

void Database::addBuiltIns()
{
    addStableFunction("me", [this](const Values &) { return claim(u"sub"_s); });
    addStableFunction("claim", [this](const Values &values) { return claim(values.value(0).toString()); });
    addStableFunction("percent_encoded",
        [](const Values &values) { return QString::fromLatin1(QUrl::toPercentEncoding(values.value(0).toString())); });
    // "É" is split into "E" and its accent, the accent is removed, and "e" remains.
    addStableFunction("folded", [](const Values &values) {
        static const QRegularExpression marks(u"\\p{Mn}"_s);
        return values.value(0).toString().normalized(QString::NormalizationForm_D).remove(marks).toLower();
    });
    // Not registered as stable, or SQLite could use one id for several rows.
    addFunction("new_id", [](const Values &) { return QUuid::createUuid().toString(QUuid::WithoutBraces); });

    const auto modified = [this](const QString &time, const Values &modifiers) -> QJsonValue {
        if (modifiers.isEmpty())
            return time;
        // The SQL depends only on the number of modifiers, so callBody() keeps one prepared text
        // per count. The result has the form of Clock::text() and still compares as text.
        QByteArray sql = "SELECT strftime('%Y-%m-%dT%H:%M:%f+00:00', ?";
        for (qsizetype i = 0; i < modifiers.size(); ++i)
            sql += ", ?";
        return callBody(sql + ")", Values{time} + modifiers);
    };
    addStableFunction("now", [this, modified](const Values &values) { return modified(Clock::text(m_clock.now()), values); });
    addStableFunction("timestamp", [modified](const Values &values) -> QJsonValue {
        const QString time = normalTime(values.value(0).toString());
        return time.isEmpty() ? QJsonValue() : modified(time, values.mid(1));
    });
    addStableFunction("matches", [](const Values &values) -> QJsonValue {
        if (values.value(0).isNull())
            return {};
        // Goes through a variant because toString() on a JSON number would be empty. Case counts
        // only when the third argument is a number other than 0.
        return matchesPattern(values[0].toVariant().toString(), values.value(1).toString(), values.value(2).toInteger() != 0);
    });

    // The first argument is either a code or a message. refuse('PT404', 'Gone') gives status 404
    // with the message "Gone", refuse('42501') gives 403, and refuse('Too late') gives code P0001
    // with that text as its message.
    addFunction("refuse", [](const Values &values) -> QJsonValue {
        static const QRegularExpression sqlState(u"^([0-9A-Z]{5}|PGRST\\d+)$"_s);
        const QString code = values.value(0).toString();
        Refusal refusal;
        const QString details = values.value(1).toString();
        // A JSON object as second argument goes into the refusal's extra fields and is not used as
        // its message or details.
        if (const auto object = QJsonDocument::fromJson(details.toUtf8()); object.isObject())
            refusal.more = object.object();
        if (sqlState.match(code).hasMatch()) {
            refusal.code = code;
            refusal.message = refusal.more.isEmpty() && !details.isEmpty() ? details : code;
            refusal.status = code.startsWith("PT"_L1) ? code.mid(2).toInt() : code == "42501"_L1 ? 403 : 400;
        } else {
            refusal.code = u"P0001"_s;
            refusal.message = code;
            if (refusal.more.isEmpty())
                refusal.details = values.value(1);
        }
        // A third argument overrides the status chosen above.
        if (values.size() > 2)
            refusal.status = int(values[2].toInteger());
        throw refusal;
    });

    // Registered directly, because called() would return a boolean as 1 or 0. Marked as JSON, it
    // stays true or false inside JSON; without a result set, NULL stays NULL.
    const auto boolean = [](sqlite3_context *context, int, sqlite3_value **values) {
        if (sqlite3_value_type(values[0]) == SQLITE_NULL)
            return;
        sqlite3_result_text(context, sqlite3_value_int(values[0]) ? "true" : "false", -1, SQLITE_STATIC);
        sqlite3_result_subtype(context, 'J');
    };
    sqlite3_create_function(m_handle, "bool", 1, SQLITE_UTF8 | SQLITE_DETERMINISTIC, nullptr, boolean, nullptr, nullptr);
}

void Database::onCommitted(std::function<void(const QList<RowChange> &)> listener)
{
    m_listener = std::move(listener);
    // Unlike the plain update hook this one still knows the values of a deleted row.
    sqlite3_preupdate_hook(m_handle, &recordChange, this);
}

void Database::recordChange(void *self, sqlite3 *handle, int type, const char *schema, const char *table, qint64, qint64)
{
    // Leaves out temporary tables and attached databases.
    if (qstrcmp(schema, "main") != 0)
        return;
    RowChange change{type == SQLITE_INSERT ? RowChange::Insert
            : type == SQLITE_DELETE        ? RowChange::Delete
                                           : RowChange::Update,
        table};
    const int columns = sqlite3_preupdate_count(handle);
    sqlite3_value *value = nullptr;
    for (int i = 0; i < columns; ++i) {
        // Old values exist only for updates and deletes, new ones only for inserts and updates, so
        // one of the two lists is empty except for an update.
        if (type != SQLITE_INSERT && sqlite3_preupdate_old(handle, i, &value) == SQLITE_OK)
            change.before.append(fromSqlite(value));
        if (type != SQLITE_DELETE && sqlite3_preupdate_new(handle, i, &value) == SQLITE_OK)
            change.after.append(fromSqlite(value));
    }
    static_cast<Database *>(self)->m_changes.append(change);
}

// Without a running transaction there is nothing to wait for, and the action runs at once.
void Database::afterCommit(std::function<void()> action)
{
    if (m_depth)
        m_afterCommit.append(std::move(action));
    else
        action();
}

Transaction::Transaction(Database &database) : m_database(database)
{
    // Takes the write lock at the start, not at the first write. If that fails, the depth hasn't
    // been raised yet and needs no undoing.
    if (database.m_depth == 0)
        database.execute("BEGIN IMMEDIATE");
    ++database.m_depth;
}

Transaction::~Transaction()
{
    if (m_done)
        return;
    // An inner transaction left without a commit only lowers the depth; its writes stand or fall
    // with the outermost.
    if (--m_database.m_depth == 0) {
        // Called directly because execute() throws, which a destructor must not do. SQLite may
        // also have rolled back by itself after an error, and then this one fails harmlessly.
        sqlite3_exec(m_database.m_handle, "ROLLBACK", nullptr, nullptr, nullptr);
        m_database.m_changes.clear();
        m_database.m_afterCommit.clear();
    }
}

void Transaction::commit()
{
    // If the COMMIT throws, m_done is still false and the destructor rolls back.
    if (m_database.m_depth == 1)
        m_database.execute("COMMIT");
    m_done = true;
    if (--m_database.m_depth > 0)
        return;
    // Both lists are taken out first, since a listener or an action may start transactions of its
    // own, whose commits would otherwise deliver the same changes again. Listeners hear of the
    // changes before the actions run.
    const auto changes = std::exchange(m_database.m_changes, {});
    const auto actions = std::exchange(m_database.m_afterCommit, {});
    if (m_database.m_listener && !changes.isEmpty())
        m_database.m_listener(changes);
    for (const auto &action : actions)
        action();
}

} // namespace server
