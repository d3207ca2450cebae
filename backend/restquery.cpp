/*
 * Turns the parameters of a request into a RestQuery tree without looking at the schema. Reader
 * walks through one text with a single position and calls itself for nested select lists and
 * condition groups. RestQuery::parse reads the select list first, and apply() then files the other
 * parameters, going down into embedded relations by the part of the key before the dot. Text that
 * does not fit the grammar ends in a Refusal with status 400.
 */
#include "restquery.h"

using namespace Qt::StringLiterals;

namespace server {

namespace {

[[noreturn]] void refuse(const QString &text)
{
    throw Refusal{400, u"PGRST100"_s, u"failed to parse: %1"_s.arg(text)};
}

/// Reads select lists, orders and conditions from left to right.
class Reader {
public:
    explicit Reader(const QString &text) : m_text(text) {}

    bool atEnd() const { return m_at >= m_text.size(); }

    // Moves on only when the word comes next. On false the position is unchanged, so callers can
    // try one alternative after another.
    bool skip(QStringView word)
    {
        if (!QStringView(m_text).mid(m_at).startsWith(word))
            return false;
        m_at += word.size();
        return true;
    }

    void expect(QStringView word)
    {
        if (!skip(word))
            refuse(m_text);
    }

    void expectEnd()
    {
        if (!atEnd())
            refuse(m_text);
    }

    void skipBlanks()
    {
        while (!atEnd() && m_text[m_at].isSpace())
            ++m_at;
    }

    // Leading blanks are allowed, an empty name is refused. Any character other than a letter,
    // digit or underscore ends the name, which is how `.`, `:`, `!` and `-` act as separators.
    QString name()
    {
        skipBlanks();
        const qsizetype start = m_at;
        while (!atEnd() && (m_text[m_at].isLetterOrNumber() || m_text[m_at] == u'_'))
            ++m_at;
        if (m_at == start)
            refuse(m_text);
        return m_text.mid(start, m_at - start);
    }

    ColumnPath path()
    {
        ColumnPath path{name()};
        // `->>` gives text, which has nothing further inside, so it ends the path.
        // `config->steps->>0` gives the keys `steps` and `0` with asText set.
        while (!path.asText && skip(u"->")) {
            path.asText = skip(u">");
            path.keys.append(name());
        }
        return path;
    }

    /// A value up to a comma or a closing bracket, or in quotes.
    QString value()
    {
        QString value;
        // Quotes let a value contain commas and brackets: `"a,b)"` gives `a,b)`.
        if (skip(u"\"")) {
            while (!skip(u"\"")) {
                // After a backslash the next character is taken as it is, so `\"` adds a quote
                // instead of ending the value. A text that ends before the closing quote is
                // refused.
                skip(u"\\");
                if (atEnd())
                    refuse(m_text);
                value += m_text[m_at++];
            }
            return value;
        }
        while (!atEnd() && m_text[m_at] != u',' && m_text[m_at] != u')')
            value += m_text[m_at++];
        return value;
    }

    QString rest() { return m_text.mid(std::exchange(m_at, m_text.size())); }

    // Stops at a closing bracket without consuming it. The caller decides: an embedded list
    // expects the bracket, while the outermost list expects the end and so refuses a stray one.
    QList<SelectedField> fields()
    {
        QList<SelectedField> fields;
        skipBlanks();
        while (!atEnd() && m_text[m_at] != u')') {
            fields.append(field());
            skipBlanks();
            if (!skip(u","))
                break;
            skipBlanks();
        }
        return fields;
    }

    /// `eq.5`; inside a list of conditions the value ends at the next comma.
    void comparison(Condition &condition, bool inList)
    {
        // Flips instead of setting, because conditions() may have read a `not.` before the column:
        // `not.a.not.eq.1` ends up not negated.
        while (skip(u"not."))
            condition.negated = !condition.negated;
        condition.kind = Condition::Compare;
        condition.operation = name();
        static const QStringList known{
            u"eq"_s, u"neq"_s, u"gt"_s, u"gte"_s, u"lt"_s, u"lte"_s, u"is"_s, u"in"_s, u"like"_s, u"ilike"_s};
        // RestSql::condition looks the sign up by this word and would write none for an unknown
        // one, so unknown words must stop here.
        if (!known.contains(condition.operation))
            refuse(m_text);
        expect(u".");
        if (condition.operation == "in"_L1) {
            expect(u"(");
            // Each value must be followed by a comma or the closing bracket; `in.()` gives an
            // empty list.
            while (!skip(u")")) {
                condition.values.append(value());
                if (!skip(u",") && (atEnd() || m_text[m_at] != u')'))
                    refuse(m_text);
            }
        } else {
            // Outside a list the rest is taken literally, so `name=eq.a,b` compares with `a,b`.
            condition.values = {inList ? value() : rest()};
        }
    }

    /// `(a.eq.1,not.and(b.gt.2,c.is.null))`
    void conditions(Condition &group)
    {
        expect(u"(");
        do {
            Condition part;
            skipBlanks();
            part.negated = skip(u"not.");
            if (skip(u"and(") || skip(u"or(")) {
                // The position is just behind the bracket, so two back is the last letter of the
                // word: `d` for and, `r` for or. The step back afterwards returns the bracket,
                // which the nested call expects itself.
                part.kind = m_text[m_at - 2] == u'd' ? Condition::And : Condition::Or;
                --m_at;
                conditions(part);
            } else {
                part.path = path();
                expect(u".");
                comparison(part, true);
            }
            group.parts.append(part);
        } while (skip(u","));
        expect(u")");
    }

    QList<Ordering> order()
    {
        QList<Ordering> order;
        do {
            Ordering item{.path = path()};
            // Words may come in any order, as in `a.nullslast.desc`. nullsFirst stays unset unless
            // named, which leaves the default to RestSql::tail.
            while (skip(u".")) {
                const QString word = name();
                if (word == "desc"_L1)
                    item.descending = true;
                else if (word == "nullsfirst"_L1 || word == "nullslast"_L1)
                    item.nullsFirst = word == "nullsfirst"_L1;
                else if (word != "asc"_L1)
                    refuse(m_text);
            }
            order.append(item);
        } while (skip(u","));
        expectEnd();
        return order;
    }

private:
    SelectedField field()
    {
        SelectedField field;
        if (skip(u"*")) {
            field.kind = SelectedField::All;
            return field;
        }
        field.path = path();
        // In `total:price` the first name turns out to be the alias only at the colon. The test
        // for `::` comes first, or the cast in `price::text` would be taken for an alias.
        if (!QStringView(m_text).mid(m_at).startsWith(u"::") && skip(u":")) {
            field.alias = field.path.column;
            field.path = path();
        }
        // `author!author_id!inner` sets both the hint and inner; `left` is accepted and changes
        // nothing.
        while (skip(u"!")) {
            const QString word = name();
            if (word == "inner"_L1)
                field.inner = true;
            else if (word != "left"_L1)
                field.hint = word;
        }
        if (skip(u"(")) {
            field.kind = SelectedField::Embedded;
            // The name is kept as written, which may be a table or a foreign key column;
            // RestSql::join resolves it.
            field.relation = std::make_shared<RestQuery>(RestQuery{field.path.column, fields()});
            expect(u")");
        }
        if (skip(u"::"))
            field.cast = name();
        return field;
    }

    const QString m_text;
    qsizetype m_at = 0;
};

// Negative numbers are refused, which keeps -1 free for "no limit" in RestSql::tail.
qint64 number(const QString &text)
{
    bool valid = false;
    const qint64 number = text.toLongLong(&valid);
    if (!valid || number < 0)
        refuse(text);
    return number;
}

Condition comparison(const QString &column, const QString &text)
{
    Condition condition;
    Reader left(column), right(text);
    condition.path = left.path();
    right.comparison(condition, false);
    // Both sides must be used up, so a key such as `a b` is refused instead of being read as `a`.
    left.expectEnd();
    right.expectEnd();
    return condition;
}

void apply(RestQuery &query, const QString &key, const QString &value)
{
    // A repeated order, limit or offset replaces the earlier one, while conditions add up and are
    // joined with and.
    if (key == "order"_L1) {
        query.order = Reader(value).order();
    } else if (key == "limit"_L1) {
        query.limit = number(value);
    } else if (key == "offset"_L1) {
        query.offset = number(value);
    } else if (key == "and"_L1 || key == "or"_L1 || key == "not.and"_L1 || key == "not.or"_L1) {
        // These keys are tested before the search for a dot, since `not.and` contains one too.
        Condition group{.kind = key.endsWith("or"_L1) ? Condition::Or : Condition::And, .negated = key.startsWith("not"_L1)};
        Reader reader(value);
        reader.conditions(group);
        reader.expectEnd();
        query.where.parts.append(group);
    } else if (const qsizetype dot = key.indexOf(u'.'); dot > 0) {
        const QString relation = key.left(dot);
        // `author.name=eq.Bo` becomes `name=eq.Bo` on the relation `author`, and deeper keys lose
        // one part a level. The relation is found by its alias or by the name it was requested
        // under.
        for (SelectedField &field : query.fields)
            if (field.relation && (field.name() == relation || field.path.column == relation))
                return apply(*field.relation, key.mid(dot + 1), value);
        throw Refusal{400, u"PGRST108"_s, u"'%1' is not an embedded resource in this request"_s.arg(relation)};
    } else {
        query.where.parts.append(comparison(key, value));
    }
}

} // namespace

QString SelectedField::name() const
{
    if (!alias.isEmpty())
        return alias;
    // Without an alias a JSON path is named after its last key: `config->steps` gives `steps`.
    return path.keys.isEmpty() ? path.column : path.keys.last();
}

RestQuery RestQuery::parse(const QString &table, const QList<std::pair<QString, QString>> &parameters)
{
    RestQuery query{table};
    // Needs a pass of its own: `author.name=eq.Bo` may stand before the select that embeds
    // `author`, and apply() has to find that field.
    for (const auto &[key, value] : parameters) {
        if (key != "select"_L1)
            continue;
        Reader reader(value);
        query.fields = reader.fields();
        reader.expectEnd();
    }
    if (query.fields.isEmpty())
        query.fields = {{.kind = SelectedField::All}};
    // These three are no filters; `on_conflict=id` would otherwise be refused as a comparison
    // without an operation.
    for (const auto &[key, value] : parameters)
        if (key != "select"_L1 && key != "columns"_L1 && key != "on_conflict"_L1)
            apply(query, key, value);
    return query;
}

Condition parseFilter(const QString &filter)
{
    // Without a comparison the group stays empty, and RestSql::condition writes an empty group as
    // `1`, which holds for every row.
    Condition group;
    const qsizetype equals = filter.indexOf(u'=');
    if (equals > 0) {
        group.parts.append(comparison(filter.left(equals), filter.mid(equals + 1)));
    }
    return group;
}

} // namespace server
