/*
 * Looks up active institutions by name and keeps at most twenty of them, along with whether there
 * were more.
 */
#include "institutionsearch.h"

#include "backendclient.h"
#include "fields.h"

// One more than this is asked for. The 21st row is never shown; it only proves that there are
// more.
static constexpr int longest = 20;

static Task<QList<InstitutionEntry>> findInstitutions(QString name)
{
    const QJsonArray rows = co_await backend()
                                .from("organizations")
                                .select("id, name, logo_url, logo_light_url, logo_dark_url")
                                .contains("name", name)
                                .eq("is_active", true)
                                .neq("plan_code", "MW_OP")
                                .order("name", TableQuery::Descending)
                                .limit(longest + 1)
                                .rows();
    QList<InstitutionEntry> found;
    for (const QJsonValue &row : rows)
        found.append(parseInstitutionEntry(textOf(row["id"]), row.toObject()));
    co_return std::move(found);
}

void InstitutionSearchState::search(const QString &text)
{
    m_text = text.trimmed();
    if (m_text.size() < 2) {
        m_reading.forget();
        m_found.set({});
        m_more = false;
        // This way out doesn't reach read(), so it announces the emptied state itself.
        Q_EMIT changed();
        return;
    }
    read(m_reading, findInstitutions(m_text), [this](const QList<InstitutionEntry> &found) {
        // first() must not be asked for more than there is: 7 rows give 7 and no more, 21 give 20
        // and more.
        m_found.set(found.first(std::min<qsizetype>(found.size(), longest)));
        m_more = found.size() > longest;
    });
}

#include "moc_institutionsearch.cpp"
