/*
 * Compares what a form or question showed with what is stored now, so that nobody overwrites a
 * colleague's change unknowingly. FormRow does it in steps: take() merges a fresh row,
 * requireUndisputed() refuses once for each new conflict, and changes() gives what is to be
 * written. The free functions do the same for decisions without a form. Each refusal carries a
 * function that makes its text, so it captures copies.
 */
#include "formrow.h"

#include "fields.h"

#include <QCoreApplication>
#include <QSet>

namespace {
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(FormRow)
};

/// What isn't there is as good as null.
QJsonValue valueOf(const QJsonObject &row, const QString &column)
{
    const QJsonValue value = row.value(column);
    return value.isUndefined() ? QJsonValue() : value;
}

// From all rows together, so a column that only one of them has is compared too, as null in the
// others.
QSet<QString> columnsOf(std::initializer_list<QJsonObject> rows)
{
    QSet<QString> columns;
    for (const QJsonObject &row : rows) {
        for (const QString &column : row.keys())
            columns.insert(column);
    }
    return columns;
}

QString textFor(const FieldNames &names, const QString &column, const QJsonValue &value)
{
    constexpr qsizetype longest = 300;
    QString text = names.say ? names.say(column, value) : QString();
    if (text.isEmpty() && value.isBool())
        text = value.toBool() ? Texts::tr("sí") : Texts::tr("no");
    else if (text.isEmpty())
        text = value.isArray() ? textsOf(value).join(", ") : textOf(value).trimmed();
    if (text.isEmpty())
        text = Texts::tr("vacío");
    // Only the part before a colon is looked up, so "file:7" gets the label of "file".
    const char *name = names.names.value(column.section(':', 0, 0));
    const QString shown = text.size() > longest ? text.left(longest) + "…" : text;
    return name ? QCoreApplication::translate(names.context, name).remove(" *") + ": " + shown : shown;
}

QString linesOf(const FieldNames &names, const QJsonObject &values)
{
    QStringList lines;
    for (const QString &column : values.keys())
        lines.append(textFor(names, column, values.value(column)));
    return lines.join('\n');
}
}

// Three states meet here: the row as last read, as typed and as stored now. With "A" read and "A"
// typed, a stored "C" goes to the form; with "B" typed it is noted in `m_others` and the form
// keeps "B". At the first call all columns count as untouched.
QJsonObject FormRow::take(const QJsonObject &now, const QJsonObject &typed)
{
    const bool isFirst = m_stored.isEmpty();
    const auto isKept = [&](const QString &column) { return valueOf(typed, column) == valueOf(m_stored, column); };
    QStringList chosen;
    // If somebody picks another unit while a colleague changes the number, the number counts as
    // chosen too: it is disputed, not quietly replaced.
    for (const QStringList &whole : m_wholes) {
        if (!std::ranges::all_of(whole, isKept))
            chosen += whole;
    }
    QJsonObject news;
    for (const QString &column : columnsOf({now, typed, m_stored})) {
        const QJsonValue mine = valueOf(typed, column), before = valueOf(m_stored, column), stored = valueOf(now, column);
        const bool isSent = m_sent.contains(column), hasArrived = isSent && m_sent.value(column) == stored;
        // Who takes back what may have arrived has changed it, though it says what it said before.
        const bool isTakenBack = isSent && m_sent.value(column) != mine;
        // Say "A" was read, "B" sent without an answer, and "A" typed again. If "B" is stored now,
        // the form keeps "A", and changes() gives it to be written.
        const bool isUntouched = isFirst || (mine == before && !isTakenBack && !chosen.contains(column));
        if (hasArrived || mine == stored) // written again it is somebody else's
            m_sent.remove(column);
        if (isUntouched && mine != stored)
            news[column] = stored;
        if (isUntouched || hasArrived || mine == stored) {
            m_others.remove(column);
            m_told.remove(column);
        } else if (stored != before) {
            m_others[column] = stored;
        }
    }
    // Last, since the comparisons above need the earlier row.
    m_stored = now;
    return news;
}

QJsonObject FormRow::toKeep() const
{
    QJsonObject row = m_stored;
    // When take() later starts from this row, the stored value differs from the empty object, and
    // the dispute is found again.
    for (const QString &column : m_others.keys())
        row[column] = QJsonObject(); // which no column holds
    return row;
}

QJsonObject FormRow::changes(const QJsonObject &typed) const
{
    QJsonObject changes;
    if (m_stored.isEmpty()) // nothing was read that could have been changed
        return changes;
    // A stored column missing from `typed` comes out as a change to null, so `typed` has to name
    // each column of the row.
    for (const QString &column : columnsOf({typed, m_stored})) {
        if (const QJsonValue mine = valueOf(typed, column); mine != valueOf(m_stored, column))
            changes[column] = mine;
    }
    return changes;
}

void FormRow::requireUndisputed(const QJsonObject &typed, const FieldNames &names)
{
    const QJsonObject changes = this->changes(typed);
    QJsonObject disputed = m_others;
    for (const QString &column : m_others.keys()) {
        if (!changes.contains(column))
            disputed.remove(column);
    }
    // What was told is remembered before the refusal, so a second try with the same values passes.
    // If "C" was told and "D" stands there by then, it refuses again.
    if (std::exchange(m_told, disputed) != disputed && !disputed.isEmpty()) {
        throw Refusal([names, disputed] {
            return Texts::tr("Esto cambió mientras lo editabas, y ahora dice:\n%1\nGuardá de nuevo para dejar lo tuyo.")
                .arg(linesOf(names, disputed));
        });
    }
    // Reached only without a refusal; take() compares later rows with this to recognise a save
    // whose answer was lost.
    m_sent = typed;
}

QJsonObject FormRow::toSave(const QJsonObject &typed, const FieldNames &names)
{
    requireUndisputed(typed, names);
    return changes(typed);
}

void FormRow::requireUnchanged(
    const QJsonObject &shown, const QJsonObject &now, const QJsonObject &wanted, const FieldNames &names)
{
    // A row for this one call: the first take() stores what was shown, the second finds where
    // `now` and `wanted` both moved away from it. Nothing was told before, so any conflict refuses
    // at once.
    FormRow row;
    row.take(shown, {});
    row.take(now, wanted);
    row.requireUndisputed(wanted, names);
}

static QString newsText(const QString &news)
{
    return Texts::tr("Esto cambió mientras lo mirabas, y ahora dice:\n%1\nRevisalo y confirmá de nuevo.").arg(news);
}

void requireSame(const QJsonValue &seen, const QJsonValue &now, std::function<QString()> says)
{
    if (seen != now)
        throw Refusal([says] { return newsText(says()); });
}

void requireSaid(const QString &asked, const QString &now)
{
    // Paragraphs are compared whole and in any order. From "A, B" to "B, C" only C is news; one
    // that has gone is no reason to refuse.
    const QStringList said = asked.split("\n\n");
    QStringList news = now.split("\n\n", Qt::SkipEmptyParts);
    news.removeIf([&said](const QString &paragraph) { return said.contains(paragraph); });
    if (!news.isEmpty())
        throw Refusal([news = news.join('\n')] { return newsText(news); });
}

std::function<QString()> newsSince(const QJsonObject &seen, const QJsonObject &now, const FieldNames &names)
{
    QJsonObject news;
    for (const QString &column : columnsOf({seen, now})) {
        if (const QJsonValue value = valueOf(now, column); value != valueOf(seen, column))
            news[column] = value;
    }
    if (news.isEmpty())
        return {};
    return [names, seen, news] {
        QStringList lines;
        for (const QString &column : news.keys()) {
            // The value is null by now, so the text takes the one that was seen.
            const bool isGone = column.contains(':') && news.value(column).isNull(); // one of several, such as a file
            lines.append(isGone ? Texts::tr("%1 (ya no está)").arg(textFor(names, column, seen.value(column)))
                                : textFor(names, column, news.value(column)));
        }
        return newsText(lines.join('\n'));
    };
}

void requireSeen(const QJsonObject &seen, const QJsonObject &now, const FieldNames &names)
{
    if (const auto news = newsSince(seen, now, names))
        throw Refusal(news);
}

void requireSeenOnce(QJsonObject &told, const QJsonObject &seen, const QJsonObject &now, const FieldNames &names)
{
    // Replaced even when this refuses, so the same state passes the next time and only a further
    // change is compared again.
    if (std::exchange(told, now) != now)
        requireSeen(seen, now, names);
}
