/*
 * Gets download links for stored files and keeps each for 240 seconds in a table shared by all
 * callers, which is emptied when the user is another one than at the last call.
 */
#include "storedimage.h"

#include "clock.h"
#include "flowuser.h"
#include "institutionstorage.h"

using namespace std::chrono_literals;

Task<QUrl> cachedDownloadUrl(QString fileId)
{
    struct Link {
        QUrl url;
        std::chrono::milliseconds end;
    };
    static QHash<QString, Link> links;
    static QString owner;
    const FlowUser user;
    if (std::exchange(owner, user.id) != user.id)
        links.clear();
    // An unknown file gives a link whose end is zero, which counts as run out.
    if (const Link link = links.value(fileId); Clock::steady() < link.end)
        co_return link.url;
    const QUrl url = co_await getInstitutionFileDownloadUrl(fileId);
    user.check();
    links.insert(fileId, {url, Clock::steady() + 240s});
    co_return url;
}

void StoredImageState::load(const QString &fileId)
{
    m_url.clear();
    read(m_reading, cachedDownloadUrl(fileId), [this](const QUrl &url) { m_url = url; });
}

#include "moc_storedimage.cpp"
