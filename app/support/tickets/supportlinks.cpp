/*
 * Builds links from the configured base addresses: a chat by appending the number, a map search by
 * setting path and query.
 */
#include "supportlinks.h"

#include "config.h"

#include <QUrlQuery>

QUrl SupportLinks::chat(const QString &number)
{
    return config().messagingUrl + '/' + number;
}

QUrl SupportLinks::map(const QString &address)
{
    QUrlQuery query;
    query.addQueryItem("api", "1");
    // Encoded first, so that `A & B` goes in as `A%20%26%20B` and its `&` doesn't end the query
    // item.
    query.addQueryItem("query", QString::fromLatin1(QUrl::toPercentEncoding(address)));
    QUrl url(config().mapsUrl);
    url.setPath("/maps/search/");
    url.setQuery(query);
    return url;
}

#include "moc_supportlinks.cpp"
