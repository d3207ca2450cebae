/*
 * Recognises a Vimeo, Wistia or Google Drive video in a pasted link or player code. The text is
 * reduced to an address and split into host, path and query, which each provider's parser gets in
 * turn. A parser takes only an id of the expected form and builds the player's address from it, so
 * nothing else of the pasted address reaches the player but a Vimeo hash.
 */
#include "externalvideo.h"

#include <QRegularExpression>
#include <QUrlQuery>

namespace {

const QString vimeoPlayer = "player.vimeo.com";
const QString wistiaPlayer = "fast.wistia.net";
const QString drive = "drive.google.com";

// The path has no empty parts. Reading past its end with value() gives an empty string, which
// matches refuses for the patterns used here.
struct Address {
    QString host;
    QStringList path;
    QUrlQuery query;
};

bool matches(const char *pattern, const QString &text)
{
    // The pattern must cover the whole text: for "[0-9]+", 12 matches and 12a doesn't.
    return QRegularExpression(QRegularExpression::anchoredPattern(QLatin1String(pattern))).match(text).hasMatch();
}

std::optional<ExternalVideoLink> parseVimeoLink(const Address &url)
{
    QString id, hash;
    if (url.host == "vimeo.com" || url.host == "www.vimeo.com") {
        // For vimeo.com/123/ab the id is 123 and the hash ab; the player's own address has the
        // hash in its query, as h. From any other host the id stays empty and fails the check
        // below.
        id = url.path.value(0);
        hash = url.path.value(1);
    } else if (url.host == vimeoPlayer && url.path.value(0) == "video") {
        id = url.path.value(1);
        hash = url.query.queryItemValue("h");
    }
    if (!matches("[0-9]+", id))
        return {};
    // A malformed hash is dropped, while the video is still accepted.
    if (!matches("[a-zA-Z0-9]+", hash))
        hash.clear();
    QString player = "https://" + vimeoPlayer + "/video/" + id + "?title=0&byline=0&portrait=0&pip=0&dnt=1";
    if (!hash.isEmpty())
        player += "&h=" + hash;
    return ExternalVideoLink{.provider = "vimeo", .videoId = id, .privacyHash = hash, .embedUrl = player};
}

std::optional<ExternalVideoLink> parseWistiaLink(const Address &url)
{
    // With the dot in front, wistia.com itself passes as well as its subdomains, but mywistia.com
    // doesn't.
    const QString host = '.' + url.host;
    if (!host.endsWith(".wistia.com") && !host.endsWith(".wistia.net"))
        return {};
    const bool isPlayer = url.path.value(0) == "embed" && url.path.value(1) == "iframe";
    // The id follows either embed/iframe or medias in the path.
    const QString id = isPlayer ? url.path.value(2) : url.path.value(0) == "medias" ? url.path.value(1) : QString();
    if (!matches("[A-Za-z0-9]+", id))
        return {};
    const QString player = "https://" + wistiaPlayer + "/embed/iframe/" + id + "?videoFoam=true&chromeless=false";
    return ExternalVideoLink{.provider = "wistia", .videoId = id, .embedUrl = player};
}

std::optional<ExternalVideoLink> parseDriveLink(const Address &url)
{
    const QString first = url.path.value(0);
    QString id;
    // The id stands in the path after file/d, or in the query of open and uc links.
    if (first == "file" && url.path.value(1) == "d")
        id = url.path.value(2);
    else if (first == "open" || first == "uc")
        id = url.query.queryItemValue("id");
    if (url.host != drive || !matches("[A-Za-z0-9_-]{20,}", id))
        return {};
    return ExternalVideoLink{.provider = "gdrive", .videoId = id, .embedUrl = "https://" + drive + "/file/d/" + id + "/preview"};
}

/// The address in the code of a player; the text itself when it is none.
QString iframeSource(const QString &text)
{
    static const QRegularExpression frame("<iframe\\b[^>]*>", QRegularExpression::CaseInsensitiveOption);
    static const QRegularExpression source(
        "\\bsrc\\s*=\\s*(?:\"([^\"]*)\"|'([^']*)')", QRegularExpression::CaseInsensitiveOption);
    // The source is sought only within the first iframe tag, so one of another element in the
    // pasted code isn't taken. Without such a tag the searched text is empty and nothing matches.
    const auto match = source.match(frame.match(text).captured());
    // Only one of the two groups is filled, depending on the kind of quotes, so joining them gives
    // the address.
    return match.hasMatch() ? (match.captured(1) + match.captured(2)).trimmed() : text;
}

}

QString ExternalVideoLink::providerName() const
{
    static const QHash<QString, QString> names{{"vimeo", "Vimeo"}, {"wistia", "Wistia"}, {"gdrive", "Google Drive"}};
    // A provider that isn't in the table is shown by its key.
    return names.value(provider, provider);
}

std::optional<ExternalVideoLink> parseExternalVideoInput(const QString &text)
{
    const QString pasted = iframeSource(text.trimmed());
    const bool hasScheme =
        pasted.startsWith("http://", Qt::CaseInsensitive) || pasted.startsWith("https://", Qt::CaseInsensitive);
    // Without a scheme, QUrl would take vimeo.com/123 for a path and find no host.
    const QUrl url(hasScheme ? pasted : "https://" + pasted);
    const Address address{url.host(), url.path().split('/', Qt::SkipEmptyParts), QUrlQuery(url)};
    // No host is accepted by two of the parsers, so their order doesn't change the result.
    for (const auto parse : {parseVimeoLink, parseWistiaLink, parseDriveLink}) {
        if (std::optional<ExternalVideoLink> link = parse(address)) {
            // For the code of a player this is the address in it, not the whole code, and it lacks
            // the scheme that was added above.
            link->originalUrl = pasted;
            return link;
        }
    }
    return {};
}

#include "moc_externalvideo.cpp"
