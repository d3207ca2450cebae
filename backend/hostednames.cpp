/*
 * Tells whether the hosted service would know a table, column, call or followed table, from lists
 * read once at construction. They share one map, keyed by names with prefixes and dots. A name in
 * no list is reported once through `tell`, and then allowed unless m_hostedOnly is set. Entries of
 * our own are refused only in that mode.
 */
#include "hostednames.h"

#include <QFile>

using namespace Qt::StringLiterals;

namespace server {

namespace {

// Skips the heading line and adds two empty fields to each row, so callers may read line[1] even
// where a row has one field. A file that can't be opened gives no rows.
QList<QStringList> lines(const QString &path)
{
    QList<QStringList> lines;
    QFile file(path);
    if (file.open(QFile::ReadOnly))
        for (const QString &line : QString::fromUtf8(file.readAll()).split(u'\n', Qt::SkipEmptyParts).mid(1))
            lines.append(line.split(u'\t') + QStringList{{}, {}});
    return lines;
}

/// `p_course_id uuid, p_note text?`: what ends with a question mark may be left out.
QHash<QString, bool> parameters(const QString &text)
{
    QHash<QString, bool> parameters;
    for (const QString &parameter : text.split(u", "_s, Qt::SkipEmptyParts))
        parameters[parameter.section(u' ', 0, 0)] = !parameter.endsWith(u'?');
    return parameters;
}

} // namespace

HostedNames::HostedNames(const QString &folder, bool hostedOnly) : m_hostedOnly(hostedOnly)
{
    tell = [](const QString &text) { qWarning("%s", qUtf8Printable(text)); };
    for (const QStringList &line : lines(folder + u"/tables.tsv"_s)) {
        m_entries[line[0]];
        m_entries[line[0] + u'.' + line[1]];
    }
    for (const auto &[file, prefix] :
        {std::pair{u"/procedures.tsv"_s, u"rpc/"_s}, {u"/functions.tsv"_s, u"functions/"_s}, {u"/auth.tsv"_s, u"auth/"_s}})
        for (const QStringList &line : lines(folder + file))
            m_entries[prefix + line[0]].parameters = parameters(line[1]);
    for (const QStringList &line : lines(folder + u"/realtime.tsv"_s))
        m_entries[u"realtime/"_s + line[0]];
    // Read last, because the assignment replaces an entry from the other lists, its parameters
    // included.
    for (const QStringList &line : lines(folder + u"/ours.tsv"_s))
        m_entries[line[0]] = {true, parameters(line[1])};
}

// True means refuse. Repeated questions are told once but get the same answer.
bool HostedNames::isUnlisted(const QString &question)
{
    if (!m_told.contains(question)) {
        m_told.insert(question);
        tell(u"The hosted service is not known to have %1. Ask for what it has, or name it in backend/hosted/ours.tsv."_s.arg(
            question));
    }
    return m_hostedOnly;
}

bool HostedNames::has(const QString &name)
{
    const auto entry = m_entries.constFind(name);
    return entry == m_entries.constEnd() ? !isUnlisted(name) : !isRefused(*entry);
}

bool HostedNames::hasCall(const QString &name, const QStringList &arguments)
{
    if (!has(name))
        return false;
    const QHash<QString, bool> parameters = m_entries.value(name).parameters;
    bool fits = true;
    // An argument the call isn't listed with may have its own entry, such as
    // `rpc/my_orders.p_page`. has() stands before `&& fits` so that later unknown arguments are
    // still told after one has failed.
    for (const QString &argument : arguments)
        if (!parameters.contains(argument))
            fits = has(name + u'.' + argument) && fits;
    for (auto it = parameters.begin(); it != parameters.end(); ++it)
        if (it.value() && !arguments.contains(it.key()))
            fits = !isUnlisted(u"%1 without %2"_s.arg(name, it.key())) && fits;
    return fits;
}

bool HostedNames::showsColumn(const QString &table, const QString &column)
{
    const QString name = table + u'.' + column;
    // A listed hosted table hides an unlisted column silently, a table of ours asks has(), which
    // tells of it, and an unlisted table shows all its columns.
    return m_entries.value(table).ours || m_entries.contains(name) ? has(name) : !m_entries.contains(table);
}

} // namespace server
