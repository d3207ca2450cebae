/*
 * Holds the public profile of one instructor, read through a shared cache and read again when that
 * cache reports a change. The summary and the links are made from it at each call and are empty
 * while there is none.
 */
#include "instructorprofile.h"

#include "socialnetworks.h"

InstructorProfile::InstructorProfile()
{
    connect(&shared<InstructorProfileCache>(), &FlowOwner::changed, this, &InstructorProfile::load);
}

void InstructorProfile::setUserId(const QString &userId)
{
    if (userId == m_userId)
        return;
    m_userId = userId;
    // The former person's profile goes before the new one is read, so it is never shown under the
    // new id.
    m_profile.reset();
    Q_EMIT changed();
    load();
}

Task<> InstructorProfile::read()
{
    if (m_userId.isEmpty())
        co_return;
    m_profile = co_await whileNewest(m_newest, shared<InstructorProfileCache>().get(m_userId));
    Q_EMIT changed();
}

QString InstructorProfile::summary() const
{
    if (!m_profile)
        return {};
    const QString videos = tr("%n videos", nullptr, m_profile->publishedVideos);
    return m_profile->handle.isEmpty() ? videos : '@' + m_profile->handle + " · " + videos;
}

QVariantList InstructorProfile::links() const
{
    QVariantList links;
    for (const SocialNetwork &network : socialNetworks()) {
        // A missing profile or network gives an empty address, which fails the same test as one
        // that isn't https.
        if (const QString address = m_profile ? m_profile->socialLinks.value(network.key) : QString();
            address.startsWith("https://"))
            links.append(QVariantMap{{"label", network.label}, {"address", address}});
    }
    return links;
}

#include "moc_instructorprofile.cpp"
