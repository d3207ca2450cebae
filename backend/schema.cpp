#include "schema.h"

#include <QDate>
#include <QJsonDocument>
#include <QRegularExpression>

using namespace Qt::StringLiterals;

namespace server {

const Column *Table::column(const QString &name) const
{
    const QByteArray wanted = name.toUtf8();
    for (const Column &column : columns)
        if (column.name == wanted)
            return &column;
    return nullptr;
}

QByteArrayList Table::primaryKey() const
{
    QByteArrayList key;
    for (int position = 1; key.size() == position - 1; ++position)
        for (const Column &column : columns)
            if (column.keyPosition == position)
                key.append(column.name);
    return key;
}

QByteArray Table::rule(const char *action) const
{
    const auto rule = rules.constFind(action);
    if (rule == rules.constEnd())
        throw Refusal{403, u"42501"_s, u"permission denied for table %1"_s.arg(QString::fromUtf8(name))};
    return *rule;
}

void Schema::load(Database &database)
{
    m_tables.clear();
    m_foreignKeys.clear();
    auto tables =
        database.prepare("SELECT name FROM sqlite_schema WHERE type IN ('table', 'view') AND name NOT LIKE 'sqlite_%'");
    while (tables.step()) {
        Table table{tables.text(0)};
        const QJsonValue name = QString::fromUtf8(table.name);

        auto columns = database.prepare("SELECT name, lower(type), pk FROM pragma_table_xinfo(?)", {name});
        while (columns.step())
            table.columns.append({columns.text(0), columns.text(1), int(columns.value(2).toInteger())});

        auto rules = database.prepare("SELECT action, '(' || group_concat(condition, ') OR (') || ')' FROM row_rules "
                                      "WHERE table_name = ? GROUP BY action",
            {name});
        while (rules.step())
            table.rules[rules.text(0)] = rules.text(1);

        QSet<QByteArray> unique;
        if (const auto key = table.primaryKey(); key.size() == 1)
            unique.insert(key.first());
        auto indexes = database.prepare("SELECT (SELECT group_concat(name) FROM pragma_index_info(i.name))"
                                        " FROM pragma_index_list(?) i WHERE i.\"unique\" AND NOT i.partial",
            {name});
        while (indexes.step())
            unique.insert(indexes.text(0));

        auto keys =
            database.prepare("SELECT \"from\", \"table\", coalesce(\"to\", 'id') FROM pragma_foreign_key_list(?) f"
                             " WHERE (SELECT count(*) FROM pragma_foreign_key_list(?) WHERE id = f.id) = 1",
                {name, name});
        while (keys.step())
            m_foreignKeys.append({table.name, keys.text(0), keys.text(1), keys.text(2), unique.contains(keys.text(0))});
        m_tables[table.name] = table;
    }
}

const Table *Schema::find(const QByteArray &name) const
{
    const auto table = m_tables.constFind(name);
    return table == m_tables.constEnd() ? nullptr : &*table;
}

const Table &Schema::table(const QString &name) const
{
    const Table *table = find(name.toUtf8());
    if (!table)
        throw Refusal{404, u"PGRST205"_s, u"Could not find the table 'public.%1' in the schema cache"_s.arg(name)};
    return *table;
}

QJsonValue parseJson(const QByteArray &text, bool *valid)
{
    QJsonParseError error;
    const auto document = QJsonDocument::fromJson("[" + text + "]", &error);
    const QJsonArray values = document.array();
    if (valid)
        *valid = error.error == QJsonParseError::NoError && values.size() == 1;
    return values.isEmpty() ? QJsonValue() : values.first();
}

QByteArray toJson(const QJsonValue &value)
{
    const QByteArray list = QJsonDocument(QJsonArray{value}).toJson(QJsonDocument::Compact);
    return list.mid(1, list.size() - 2);
}

QString normalTime(const QString &text)
{
    if (text.size() == 29 && text[10] == u'T' && text.endsWith("+00:00"_L1))
        return text;
    static const QRegularExpression form(
        uR"(^(\d{4}-\d\d-\d\d)(?:[T ](\d\d:\d\d)(:\d\d)?(\.\d+)?\s*(Z|[+-]\d\d(?::?\d\d)?)?)?$)"_s);
    const auto match = form.match(text);
    if (!match.hasMatch())
        return {};
    const auto part = [&](int index, const QString &otherwise) {
        return match.captured(index).isEmpty() ? otherwise : match.captured(index);
    };
    QString zone = part(5, u"Z"_s);
    if (zone.size() == 3)
        zone += u":00"_s;
    const auto time = QDateTime::fromString(
        match.captured(1) + u'T' + part(2, u"00:00"_s) + part(3, u":00"_s) + match.captured(4) + zone,
        Qt::ISODateWithMs);
    return time.isValid() ? Clock::text(time) : QString();
}

QJsonValue storedValue(const QByteArray &type, const QJsonValue &value)
{
    if (value.isNull() || value.isUndefined())
        return {};
    const QString text = value.isString() ? value.toString() : QString::fromUtf8(toJson(value));
    const auto checked = [&](bool valid, const QJsonValue &result) {
        if (!valid)
            throw Refusal{
                400, u"22P02"_s, u"invalid input syntax for type %1: \"%2\""_s.arg(QString::fromUtf8(type), text)};
        return result;
    };
    bool valid = false;
    if (type == "boolean") {
        const QString word = text.toLower();
        const bool yes = word == "true"_L1 || word == "t"_L1 || word == "1"_L1;
        return checked(yes || word == "false"_L1 || word == "f"_L1 || word == "0"_L1, yes);
    }
    if (type == "integer") {
        const qint64 number = text.toLongLong(&valid);
        return checked(valid, number);
    }
    if (type == "real") {
        const double number = text.toDouble(&valid);
        return checked(valid, number);
    }
    if (type == "uuid") {
        static const QRegularExpression form(u"^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$"_s);
        return checked(form.match(text.toLower()).hasMatch(), text.toLower());
    }
    if (type == "timestamp") {
        const QString time = normalTime(text);
        return checked(!time.isEmpty(), time);
    }
    if (type == "date") {
        const QString day = text.left(10);
        return checked(QDate::fromString(day, Qt::ISODate).isValid(), day);
    }
    if (type == "json")
        return QString::fromUtf8(toJson(value));
    return text;
}

QJsonValue answeredValue(const QByteArray &type, const QJsonValue &value)
{
    if (value.isNull())
        return {};
    if (type == "boolean")
        return value.isString() ? value.toString() == "true"_L1 : value.toInteger() != 0;
    if (type == "json")
        return value.isString() ? parseJson(value.toString().toUtf8()) : value;
    if (type == "timestamp") {
        const QString time = normalTime(value.toString());
        return time.isEmpty() ? value : QJsonValue(time);
    }
    return value;
}

} // namespace server
