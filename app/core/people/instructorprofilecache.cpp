/*
 * Reads each instructor's public profile and shares the running or finished read among those who
 * ask. get() puts an entry into the map before it awaits the read, so a second caller awaits the
 * same task; read() fills the entry, or drops it on failure so that the next get() starts anew.
 */
#include "instructorprofilecache.h"

#include "backendclient.h"

Task<std::optional<InstructorPublicProfile>> InstructorProfileCache::get(QString userId, bool refresh)
{
    if (refresh)
        m_entries.remove(userId);
    std::shared_ptr<Entry> entry = m_entries.value(userId);
    if (!entry) {
        entry = std::make_shared<Entry>();
        m_entries.insert(userId, entry);
        // The entry owns the task, so the task gets a weak pointer: a shared one would make a
        // circle.
        entry->reading = read(userId, entry);
    }
    co_await entry->reading;
    co_return std::optional(entry->profile);
}

Task<> InstructorProfileCache::read(QString userId, std::weak_ptr<Entry> entry)
{
    try {
        const QJsonValue answer = co_await whileShown(backend().call("instructor_public_profile", {{"p_user", userId}}));
        if (const auto wanted = entry.lock(); wanted && answer.isObject())
            wanted->profile = parseInstructorPublicProfile(answer.toObject());
    } catch (const std::exception &error) {
        qWarning().noquote() << "[INSTRUCTOR] perfil público" << userId + ':' << error.what();
        // A refresh may have put a newer entry under this id meanwhile, and that one must stay.
        if (m_entries.value(userId) == entry.lock())
            m_entries.remove(userId);
    }
}

void InstructorProfileCache::forget(const QString &userId)
{
    if (m_entries.remove(userId))
        Q_EMIT changed();
}

#include "moc_instructorprofilecache.cpp"
