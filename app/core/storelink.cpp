/*
 * Recognises links to store products and passes them to the shared PendingStoreLink, which holds
 * the newest until take() empties it. queueStoreLink() and queueLaunchLink() both go through
 * parseStoreLink(), so what they queue has the known form.
 */
#include "storelink.h"

#include "config.h"
#include "shared.h"

#include <QRegularExpression>
#include <QUrlQuery>

std::optional<StoreLink> parseStoreLink(const QString &text)
{
    const QString trimmed = text.trimmed();
    if (trimmed.size() > 300)
        return {};
    const QUrl url(trimmed, QUrl::StrictMode);
    const bool ours = url.scheme() == "tavello" && url.host() == "open";
    const bool webSite = (url.scheme() == "https" || url.scheme() == "http") && url.host() == QUrl(config().webSiteUrl).host();
    if (!ours && !webSite)
        return {};

    // Matched against the path alone, so a query or a fragment does not matter. In the program's
    // own scheme "open" is the host, which leaves the same path as on the web site.
    static const QRegularExpression path(
        "^/([is])/(course|program|bundle)/([0-9a-fA-F]{8}(?:-[0-9a-fA-F]{4}){3}-[0-9a-fA-F]{12})/?$");
    const QRegularExpressionMatch match = path.match(url.path());
    if (!match.hasMatch())
        return {};
    return StoreLink{match.captured(1), match.captured(2), match.captured(3).toLower()};
}

void PendingStoreLink::put(const StoreLink &link)
{
    m_link = link;
    Q_EMIT arrived();
}

bool queueStoreLink(const QString &text)
{
    const std::optional<StoreLink> link = parseStoreLink(text);
    if (link)
        shared<PendingStoreLink>().put(*link);
    return link.has_value();
}

void queueLaunchLink(const QStringList &arguments)
{
    // Stops at the first argument that is queued, or a later link would replace it.
    std::any_of(arguments.begin(), arguments.end(), queueStoreLink);
}

QString launchToken(const QStringList &arguments)
{
    for (const QString &argument : arguments) {
        const QUrl url(argument);
        const QString token = QUrlQuery(url).queryItemValue("token", QUrl::FullyDecoded).trimmed();
        if (url.scheme() == "tavello" && !token.isEmpty())
            return token;
    }
    return {};
}

#include "moc_storelink.cpp"
