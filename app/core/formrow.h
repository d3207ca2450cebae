#pragma once

#include "refusal.h"

#include <QJsonObject>

/// What the fields of a form are called, for who reads that a colleague changed them.
struct FieldNames {
    const char *context; ///< of their translation
    QHash<QString, const char *> names; ///< by column
    /// A value as people read it; nothing where it is a text, a number, a switch or a list of texts.
    std::function<QString(const QString &column, const QJsonValue &value)> say = {};
};

/// What a form knows of the row that it edits, by column and as the form itself says it. Colleagues edit the same rows, so a form
/// reads its row again when it opens and when it is saved, and writes only what was changed in it:
///
///     const QJsonObject now = valuesOf(co_await whileShown(loadAccount(m_id)));
///     fill(m_row.take(now, typed()));
///     if (const QJsonObject changes = m_row.toSave(typed(), names); !changes.isEmpty())
///         co_await whileShown(changeRow(account, changes, tr("guardar la cuenta")));
class FormRow {
public:
    /// `wholes` are the columns that mean something only together, such as a number and its unit: who changes one of them has
    /// chosen the others as well.
    FormRow(QList<QStringList> wholes = {}) : m_wholes(std::move(wholes)) {}
    /// Before the form is shown for another row.
    void forget() { *this = FormRow(m_wholes); }

    /// The row as it is stored now. Gives what the form has to show anew: what was changed elsewhere and is untouched here.
    /// What has been saved is taken as well: `take(typed(), typed())`.
    QJsonObject take(const QJsonObject &now, const QJsonObject &typed);

    /// What was changed in the form.
    QJsonObject changes(const QJsonObject &typed) const;
    /// Before they are written: where the same was changed elsewhere it refuses, and says what stands there now. Who saves again
    /// wants their own.
    void requireUndisputed(const QJsonObject &typed, const FieldNames &names);
    /// Both together.
    QJsonObject toSave(const QJsonObject &typed, const FieldNames &names);

    /// The same for what has no form that stays: refuses when it isn't any more as it was `shown`.
    static void requireUnchanged(
        const QJsonObject &shown, const QJsonObject &now, const QJsonObject &wanted, const FieldNames &names);

    const QJsonObject &stored() const { return m_stored; }
    /// The same for who comes back to the form: what was written elsewhere into their changes is still to be told.
    QJsonObject toKeep() const;
    /// What was written elsewhere into what is being changed here.
    const QJsonObject &others() const { return m_others; }

private:
    QList<QStringList> m_wholes;
    QJsonObject m_stored;
    QJsonObject m_others;
    QJsonObject m_told; ///< of these, the last time
    QJsonObject m_sent; ///< which may have arrived, whatever was said of it
};

/// For what decides something in place of editing it. It hands over what its page or question showed, and what stands there now:
/// where that differs it refuses, and says what is new. By then the page shows it, so whoever decides again has seen it.
void requireSeen(const QJsonObject &seen, const QJsonObject &now, const FieldNames &names);
/// The same for a single thing: `says` how it is by now, with its name.
void requireSame(const QJsonValue &seen, const QJsonValue &now, std::function<QString()> says);
/// The same for a question: refuses when its text has a paragraph by now that it hadn't when it was `asked`.
void requireSaid(const QString &asked, const QString &now);
/// What requireSeen() would say, for who goes on all the same; null where nothing differs.
std::function<QString()> newsSince(const QJsonObject &seen, const QJsonObject &now, const FieldNames &names);
/// The same where the question stays as it was asked: each change is refused once. `told` is what stood there the last time.
void requireSeenOnce(QJsonObject &told, const QJsonObject &seen, const QJsonObject &now, const FieldNames &names);
