/*
 * Loads what a SQLite database says about its tables (columns, keys, row conditions, replacement
 * expressions) into memory and answers lookups from there. load() has to run before the lookups
 * and again after a change of the tables, since nothing else fills m_tables and m_foreignKeys.
 * table() and column() also ask m_hosted, so a name can exist in the database and still be
 * refused. The free functions below turn JSON values into the form a column type stores and back,
 * with normalTime() and the JSON helpers shared by both directions.
 */
#include "schema.h"

#include <QDate>
#include <QJsonDocument>
#include <QRegularExpression>

using namespace Qt::StringLiterals;

namespace server {

// Compares exact bytes, so upper and lower case differ. The pointer leads into columns and is good
// only while that list stays unchanged.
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
    // Goes on as long as the round before found a column. With b at 1 and a at 2 the key grows to
    // b, then b, a; position 3 finds nothing, size 2 is not 3, and the loop ends. A table without
    // a key ends after position 1 with an empty list.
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

QByteArray Table::shownColumns() const
{
    QByteArrayList list;
    // One replaced column is enough to need the written-out list; "*" would read its raw value.
    bool asItIs = true;
    for (const Column &column : columns) {
        const QByteArray name = '"' + column.name + '"';
        asItIs = asItIs && column.shown.isEmpty();
        // The alias keeps the column's own name, so readers of the result find it under the same
        // name whether or not an expression took its place.
        list.append(column.shown.isEmpty() ? name : '(' + column.shown + ") AS " + name);
    }
    return asItIs ? "*" : list.join(", ");
}

void Schema::load(Database &database)
{
    // Emptied first, so that a second load keeps nothing of tables or keys that are gone.
    m_tables.clear();
    m_foreignKeys.clear();
    // table_xinfo, unlike table_info, also lists generated columns. Types are lowered because
    // storedValue() and answeredValue() compare them with lower-case names. pk is 0 outside the
    // key and otherwise counts from 1.
    auto columns =
        database.prepare("SELECT t.name, c.name, lower(c.type), c.pk FROM sqlite_schema t, pragma_table_xinfo(t.name) c"
                         " WHERE t.type IN ('table', 'view') AND t.name NOT LIKE 'sqlite_%'");
    while (columns.step()) {
        Table &table = m_tables[columns.text(0)];
        table.name = columns.text(0);
        table.columns.append(
            {.name = columns.text(1), .type = columns.text(2), .keyPosition = int(columns.value(3).toInteger())});
    }

    // Several conditions for one action become (a) OR (b), so a row needs to meet just one of
    // them. The parentheses keep an OR or AND inside a condition from mixing with its neighbours.
    auto rules = database.prepare("SELECT table_name, action, '(' || group_concat(condition, ') OR (') || ')'"
                                  " FROM row_rules GROUP BY table_name, action");
    while (rules.step())
        if (const auto table = m_tables.find(rules.text(0)); table != m_tables.end())
            table->rules[rules.text(1)] = rules.text(2);

    // Needs the columns read above. A rule for an unknown table or column has no effect.
    auto shown = database.prepare("SELECT table_name, column_name, shown FROM column_rules");
    while (shown.step())
        if (const auto table = m_tables.find(shown.text(0)); table != m_tables.end())
            for (Column &column : table->columns)
                if (column.name == shown.text(1))
                    column.shown = shown.text(2);

    // Single-column primary keys are added by hand, because an INTEGER PRIMARY KEY has no entry in
    // the index list. In a key of several columns each one may repeat, so those add nothing.
    QSet<std::pair<QByteArray, QByteArray>> unique;
    for (const Table &table : std::as_const(m_tables))
        if (const auto key = table.primaryKey(); key.size() == 1)
            unique.insert({table.name, key.first()});
    // An index over a and b yields the text "a,b", which does not make either column unique.
    // Partial indexes are left out, as they hold only for some rows.
    auto indexes = database.prepare("SELECT t.name, (SELECT group_concat(name) FROM pragma_index_info(i.name))"
                                    " FROM sqlite_schema t, pragma_index_list(t.name) i"
                                    " WHERE t.type = 'table' AND i.\"unique\" AND NOT i.partial");
    while (indexes.step())
        unique.insert({indexes.text(0), indexes.text(1)});

    // A reference that names no target column has a null "to" and is taken to mean id. The rows of
    // one key share f.id, so the count of 1 drops keys over several columns.
    auto keys = database.prepare("SELECT t.name, \"from\", \"table\", coalesce(\"to\", 'id')"
                                 " FROM sqlite_schema t, pragma_foreign_key_list(t.name) f WHERE t.type = 'table'"
                                 " GROUP BY t.rowid, f.id HAVING count(*) = 1");
    while (keys.step())
        m_foreignKeys.append(
            {keys.text(0), keys.text(1), keys.text(2), keys.text(3), unique.contains({keys.text(0), keys.text(1)})});
}

// Does not ask m_hosted, unlike table(). Null for an unknown name; the pointer is good until the
// next load().
const Table *Schema::find(const QByteArray &name) const
{
    const auto table = m_tables.constFind(name);
    return table == m_tables.constEnd() ? nullptr : &*table;
}

const Table &Schema::table(const QString &name) const
{
    // A table that m_hosted does not have gets the same 404 as one that does not exist.
    const Table *table = m_hosted.has(name) ? find(name.toUtf8()) : nullptr;
    if (!table)
        throw Refusal{404, u"PGRST205"_s, u"Could not find the table 'public.%1' in the schema cache"_s.arg(name)};
    return *table;
}

const Column *Schema::column(const Table &table, const QString &name) const
{
    // m_hosted knows columns by a joined name such as books.title. hasRelation() asks with the
    // same form.
    return m_hosted.has(QString::fromUtf8(table.name) + u'.' + name) ? table.column(name) : nullptr;
}

bool Schema::isInAll(const Table &table, const Column &column) const
{
    return m_hosted.showsColumn(QString::fromUtf8(table.name), QString::fromUtf8(column.name));
}

bool Schema::hasRelation(const Table &table, const QString &name) const
{
    return m_hosted.has(QString::fromUtf8(table.name) + u'.' + name);
}

QJsonValue parseJson(const QByteArray &text, bool *valid)
{
    QJsonParseError error;
    // QJsonDocument takes only an array or object at the top, so the text is put into an array: 7
    // becomes [7].
    const auto document = QJsonDocument::fromJson("[" + text + "]", &error);
    const QJsonArray values = document.array();
    // The text 1,2 parses as two values and is therefore not valid, although the first one is
    // still returned. Empty or broken text gives null.
    if (valid)
        *valid = error.error == QJsonParseError::NoError && values.size() == 1;
    return values.isEmpty() ? QJsonValue() : values.first();
}

QByteArray toJson(const QJsonValue &value)
{
    const QByteArray list = QJsonDocument(QJsonArray{value}).toJson(QJsonDocument::Compact);
    // Cuts the brackets off again: ["a"] becomes "a", quotes included.
    return list.mid(1, list.size() - 2);
}

QString normalTime(const QString &text)
{
    // A text such as 2024-05-06T07:08:09.123+00:00 has these 29 characters and is returned without
    // the cost of parsing.
    if (text.size() == 29 && text[10] == u'T' && text.endsWith("+00:00"_L1))
        return text;
    // Groups: 1 day, 2 hours and minutes, 3 seconds, 4 fraction, 5 zone. All but the day may be
    // absent.
    static const QRegularExpression form(
        uR"(^(\d{4}-\d\d-\d\d)(?:[T ](\d\d:\d\d)(:\d\d)?(\.\d+)?\s*(Z|[+-]\d\d(?::?\d\d)?)?)?$)"_s);
    const auto match = form.match(text);
    if (!match.hasMatch())
        return {};
    const auto part = [&](int index, const QString &otherwise) {
        return match.captured(index).isEmpty() ? otherwise : match.captured(index);
    };
    // Without a zone the time counts as UTC. 2024-05-06 07:08+02 is completed to
    // 2024-05-06T07:08:00+02:00.
    QString zone = part(5, u"Z"_s);
    if (zone.size() == 3)
        zone += u":00"_s;
    const auto time = QDateTime::fromString(
        match.captured(1) + u'T' + part(2, u"00:00"_s) + part(3, u":00"_s) + match.captured(4) + zone, Qt::ISODateWithMs);
    // The pattern lets 2024-02-31 through; only the parsed time shows that there is no such day.
    return time.isValid() ? Clock::text(time) : QString();
}

QJsonValue storedValue(const QByteArray &type, const QJsonValue &value)
{
    if (value.isNull() || value.isUndefined())
        return {};
    // Numbers and booleans become their JSON text, so true and "true" pass through the same checks
    // below.
    const QString text = value.isString() ? value.toString() : QString::fromUtf8(toJson(value));
    const auto checked = [&](bool valid, const QJsonValue &result) {
        if (!valid)
            throw Refusal{400, u"22P02"_s, u"invalid input syntax for type %1: \"%2\""_s.arg(QString::fromUtf8(type), text)};
        return result;
    };
    bool valid = false;
    if (type == "boolean") {
        const QString word = text.toLower();
        const bool yes = word == "true"_L1 || word == "t"_L1 || word == "1"_L1;
        return checked(yes || word == "false"_L1 || word == "f"_L1 || word == "0"_L1, yes);
    }
    if (type == "integer") {
        // Fractions are refused and not rounded: 1.5 does not parse as a whole number.
        const qint64 number = text.toLongLong(&valid);
        return checked(valid, number);
    }
    if (type == "real") {
        const double number = text.toDouble(&valid);
        return checked(valid, number);
    }
    if (type == "uuid") {
        static const QRegularExpression form(u"^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$"_s);
        // Lowered, so that equal ids are also equal as text in the database.
        return checked(form.match(text.toLower()).hasMatch(), text.toLower());
    }
    if (type == "timestamp") {
        const QString time = normalTime(text);
        return checked(!time.isEmpty(), time);
    }
    if (type == "date") {
        // A time after the day is dropped: 2024-05-06T07:08 is stored as 2024-05-06.
        const QString day = text.left(10);
        return checked(QDate::fromString(day, Qt::ISODate).isValid(), day);
    }
    // A string keeps its JSON quotes here, which answeredValue() needs to parse it back.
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
        // A text that is no time is given back unchanged instead of being lost.
        return time.isEmpty() ? value : QJsonValue(time);
    }
    return value;
}

} // namespace server
