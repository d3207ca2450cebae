/*
 * Offers QML the verified accreditations of one institution. A new id empties the list and starts
 * a reading through the shared cache, whose result is filtered before entries() makes maps of it.
 */
#include "verifiedaccreditations.h"

#include <QUrl>

void VerifiedAccreditations::setInstitutionId(const QString &id)
{
    if (id == m_institutionId)
        return;
    m_institutionId = id;
    // Emptied and announced before the reading, so that the former institution's entries don't
    // stand under the new id. With an empty id it stays like this.
    m_verified.clear();
    Q_EMIT changed();
    if (!id.isEmpty())
        runDetached(load());
}

Task<> VerifiedAccreditations::load()
{
    m_verified = co_await whileNewest(m_newest, shared<AccreditationCache>().get(m_institutionId));
    m_verified.removeIf([](const Accreditation &accreditation) { return !accreditation.isVerified(); });
    Q_EMIT changed();
}

QVariantList VerifiedAccreditations::entries() const
{
    QVariantList entries;
    for (const Accreditation &one : m_verified) {
        // An address that is empty or lacks a scheme has no host, and a general word for the web
        // takes its place.
        const QString host = QUrl(one.verifyUrl).host();
        entries.append(QVariantMap{{"kind", one.kind}, {"company", one.company}, {"code", one.code}, {"title", one.title()},
            {"lightLogoUrl", one.lightLogoUrl}, {"darkLogoUrl", one.darkLogoUrl.isEmpty() ? one.lightLogoUrl : one.darkLogoUrl},
            {"verifyUrl", one.verifyUrl}, {"host", host.isEmpty() ? tr("la web") : host}});
    }
    return entries;
}

#include "moc_verifiedaccreditations.cpp"
