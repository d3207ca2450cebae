/*
 * Turns rows of organization_accreditations into Accreditation values, words them for display,
 * packs them for sending and keeps a list for each institution in memory.
 * AccreditationCache::get() starts one read for an institution, and callers that come meanwhile
 * await the same task; read() puts the result into the entry they share. A failed read is logged
 * and its entry dropped, so those callers get an empty list and a later call reads again.
 */
#include "accreditation.h"

#include "applog.h"
#include "backendclient.h"
#include "fields.h"

#include <QRegularExpression>

bool Accreditation::isComplete() const
{
    // Only kind and company are trimmed here, because parseAccreditation() has already trimmed the
    // other texts.
    return !kind.trimmed().isEmpty() && !company.trimmed().isEmpty() && !code.isEmpty() && !lightLogoUrl.isEmpty() &&
        !verifyUrl.isEmpty();
}

QString Accreditation::title() const
{
    // The word boundaries keep "atc" from matching inside a longer word: the kind "ATC" takes the
    // first sentence, "match" the second.
    static const QRegularExpression centre("authorized training|centro de formación autorizado|centro autorizado|\\batc\\b",
        QRegularExpression::CaseInsensitiveOption | QRegularExpression::UseUnicodePropertiesOption);
    if (centre.match(kind).hasMatch()) {
        return QCoreApplication::translate(
            "Accreditation", "Centro de formación autorizado por %1 para dictar su capacitación oficial.")
            .arg(company);
    }
    return QCoreApplication::translate("Accreditation", "%1 reconoce a esta institución como %2.").arg(company, kind);
}

QJsonObject Accreditation::declaration() const
{
    return {{"kind", kind.trimmed()}, {"company", company.trimmed()}, {"code", orNull(code.trimmed())},
        {"logo_light_url", orNull(lightLogoUrl)}, {"logo_dark_url", orNull(darkLogoUrl)},
        {"verify_url", orNull(verifyUrl.trimmed())}};
}

Accreditation parseAccreditation(const QJsonObject &row)
{
    const auto text = [&row](const char *column) { return textOf(row[QLatin1String(column)]).trimmed(); };
    const QString status = text("review_status");
    return {.id = text("id"),
        .kind = textOf(row["kind"]),
        .company = textOf(row["company"]),
        .code = text("code"),
        .lightLogoUrl = text("logo_light_url"),
        .darkLogoUrl = text("logo_dark_url"),
        .verifyUrl = text("verify_url"),
        .reviewStatus = status.isEmpty() ? "pending" : status,
        .reviewNote = text("review_note")};
}

Task<QList<Accreditation>> loadAccreditations(QString institutionId)
{
    co_return parseRows(
        co_await backend()
            .from("organization_accreditations")
            .select("id, kind, company, code, logo_light_url, logo_dark_url, verify_url, review_status, review_note")
            .eq("organization_id", institutionId)
            .order("sort_order", TableQuery::Descending)
            .rows(),
        parseAccreditation);
}

Task<QList<Accreditation>> AccreditationCache::get(QString institutionId)
{
    if (institutionId.isEmpty())
        co_return {};
    std::shared_ptr<Entry> entry = m_entries.value(institutionId);
    if (!entry) {
        entry = std::make_shared<Entry>();
        // Inserted before the read starts, so that read() finds its own entry to remove if it
        // fails.
        m_entries.insert(institutionId, entry);
        entry->reading = read(institutionId, entry);
    }
    // The local pointer keeps the entry alive if clear() or forget() drops it from the map
    // meanwhile.
    co_await entry->reading;
    co_return QList(entry->accreditations);
}

// The entry owns this task, so the task holds it only weakly; a shared pointer would make a cycle
// while it waits.
Task<> AccreditationCache::read(QString institutionId, std::weak_ptr<Entry> entry)
{
    try {
        const auto accreditations = co_await whileShown(loadAccreditations(institutionId));
        if (const auto wanted = entry.lock())
            wanted->accreditations = accreditations;
    } catch (const std::exception &error) {
        debugLog("ORG", "acreditaciones de " + institutionId + ": " + error.what());
        // After forget() another get() may have put a new entry here, which must stay.
        if (m_entries.value(institutionId) == entry.lock())
            m_entries.remove(institutionId);
    }
}

#include "moc_accreditation.cpp"
