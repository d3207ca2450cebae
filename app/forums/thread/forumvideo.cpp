/*
 * Builds the page that plays a stored video and fetches a new link for it when asked. Both
 * requests go by the counter m_link, which fail() moves on as it takes the page away, so that
 * links still on their way are outdated.
 */
#include "forumvideo.h"

#include "applocalecontroller.h"
#include "applog.h"
#include "institutionstorage.h"
#include "webpages.h"

Task<> ForumVideoState::makePage(QString fileId, qreal start)
{
    // A page that is there or being made is kept. A failed attempt leaves the html empty, so a
    // later call tries again.
    if (m_loading || !m_html.isEmpty())
        co_return;
    m_loading = true;
    m_failed = false;
    Q_EMIT changed();
    try {
        const QUrl url = co_await whileNewest(m_link, getInstitutionFileDownloadUrl(fileId));
        m_html = buildPage("forum/video.html",
            {{"url", url.toString(QUrl::FullyEncoded)}, {"start", start},
                {"language", shared<AppLocaleController>().language()}});
    } catch (const std::exception &error) {
        debugLog("FORO", "video " + fileId + ": " + error.what());
        m_failed = true;
    }
    m_loading = false;
    Q_EMIT changed();
}

Task<> ForumVideoState::getNewLink(QString fileId, qreal time)
{
    try {
        const QUrl url = co_await whileNewest(m_link, getInstitutionFileDownloadUrl(fileId));
        // The page stays as it is: the link goes out by signal, with the time that was passed in.
        Q_EMIT renewed(url, time);
    } catch (const std::exception &error) {
        fail("renovar " + fileId + ": " + error.what());
    }
}

void ForumVideoState::fail(const QString &reason)
{
    debugLog("FORO", "video " + reason);
    ++m_link;
    m_html.clear();
    m_failed = true;
    Q_EMIT changed();
}

#include "moc_forumvideo.cpp"
