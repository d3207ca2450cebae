/*
 * Runs SQL files as callable functions: the name chooses a file in the folder, and the arguments
 * fill its named parameters. call() runs the statements in order and lets each use the first row
 * of those before it. The last statement's result is the answer, shaped by the file's first line.
 * Result columns without a type are judged by their text.
 */
#include "sqlcalls.h"

#include "schema.h"

#include <QFile>
#include <QRegularExpression>

using namespace Qt::StringLiterals;

namespace server {

namespace {

/// A result column's name and type; `count(*) > 0 as "in_use:boolean"` says its type in the name.
struct ResultColumn {
    // Starts from the declared type, which an expression does not have; a typed alias replaces it.
    ResultColumn(const Statement &statement, int index) : type(statement.declaredType(index))
    {
        // Without an alias the label is the expression itself, parameters and all.
        static const QRegularExpression typed(u"^(\\w+):(\\w+)$"_s);
        name = QString::fromUtf8(statement.columnName(index));
        if (const auto match = typed.match(name); match.hasMatch()) {
            name = match.captured(1);
            type = match.captured(2).toUtf8();
        }
    }

    QJsonValue value(const QJsonValue &stored) const
    {
        // Only text without a known type is guessed at below. A text such as 12 stays text, and so
        // does one that begins like JSON but does not parse.
        if (!type.isEmpty() || !stored.isString())
            return answeredValue(type, stored);
        const QString text = stored.toString();
        if (text == "true"_L1 || text == "false"_L1)
            return text == "true"_L1;
        if (!text.startsWith(u'{') && !text.startsWith(u'['))
            return stored;
        bool valid = false;
        const QJsonValue json = parseJson(text.toUtf8(), &valid);
        return valid ? json : stored;
    }

    QString name;
    QByteArray type;
};

} // namespace

Refusal SqlCalls::missing(const QString &name, const QJsonObject &arguments)
{
    return {404, u"PGRST202"_s,
        u"Could not find the function public.%1(%2) in the schema cache"_s.arg(name, arguments.keys().join(u", "_s))};
}

bool SqlCalls::has(const QString &name) const
{
    // Neither slash nor dot can be in a name, so it cannot lead to another folder.
    static const QRegularExpression plain(u"^[a-z0-9_-]+$"_s);
    return plain.match(name).hasMatch() && QFile::exists(m_folder + u'/' + name + u".sql"_s);
}

QByteArray SqlCalls::source(const QString &name, const QJsonObject &arguments) const
{
    QFile file(m_folder + u'/' + name + u".sql"_s);
    if (!has(name) || !file.open(QFile::ReadOnly))
        throw missing(name, arguments);
    return file.readAll();
}

void SqlCalls::check(const QString &name, const QJsonObject &arguments) const
{
    const QString sql = QString::fromUtf8(source(name, arguments));
    // The word boundary matters: a file that has only :id_list does not count as mentioning id.
    for (const QString &argument : arguments.keys())
        if (!QRegularExpression(u":%1\\b"_s.arg(QRegularExpression::escape(argument))).match(sql).hasMatch())
            throw missing(name, arguments);
}

QJsonValue SqlCalls::call(const QString &name, const QJsonObject &arguments, qint64 offset, qint64 limit) const
{
    QByteArray sql = source(name, arguments);
    // Must stand at the very start of the file, as ^ matches no later line here.
    static const QRegularExpression formLine(u"^-- returns (rows|row|value|nothing)\\b"_s);
    const QString form = formLine.match(QString::fromUtf8(sql.left(40))).captured(1);

    // Begins with the arguments and grows by the results of each statement.
    QJsonObject parameters = arguments;
    QJsonArray rows;
    QJsonValue first;
    Transaction transaction(m_database);
    // Relies on prepareNext() taking the statement it read off the front of sql.
    while (!sql.isEmpty()) {
        Statement statement = m_database.prepareNext(sql);
        if (statement.isNull())
            break;
        // Parameters count from 1, columns from 0. mid(1) drops the sign before the name.
        for (int i = 1; i <= statement.parameterCount(); ++i)
            statement.bind(i, parameters.value(QString::fromUtf8(statement.parameter(i).mid(1))));
        // Reset for each statement, so a last statement without rows leaves an empty answer even
        // if earlier ones had some.
        rows = {};
        first = {};
        QList<ResultColumn> columns;
        for (int i = 0; i < statement.columnCount(); ++i)
            columns.append({statement, i});
        QJsonObject named;
        while (statement.step()) {
            QJsonObject row;
            for (int i = 0; i < columns.size(); ++i) {
                const QJsonValue stored = statement.value(i);
                row[columns[i].name] = columns[i].value(stored);
                // The stored form is kept, not the converted one, so that a later statement binds
                // what the database itself gave.
                if (rows.isEmpty())
                    named[columns[i].name] = stored;
            }
            if (rows.isEmpty())
                first = row.value(columns.first().name);
            rows.append(row);
        }
        // A first statement with a column order_id provides :order_id to the next ones, and
        // replaces an argument of that name.
        for (auto it = named.begin(); it != named.end(); ++it)
            parameters[it.key()] = it.value();
    }
    // A refusal thrown above skips this, so the file's changes are committed together or not at
    // this point.
    transaction.commit();
    if (form == "rows"_L1) {
        QJsonArray part;
        // Offset 2 and limit 3 give rows 2, 3 and 4, counted from 0; a negative limit gives all
        // from the offset on.
        for (qint64 i = offset; i < rows.size() && (limit < 0 || i < offset + limit); ++i)
            part.append(rows[i]);
        return part;
    }
    if (form == "row"_L1)
        return rows.isEmpty() ? QJsonValue() : rows.first();
    // The form "value" and a file without a form line both give the first column of the first row,
    // or null without rows.
    return form == "nothing"_L1 ? QJsonValue() : first;
}

} // namespace server
