/*
 * Turns a pasted text into a meeting link and into the settings of a step. webAddress() decides
 * whether the text is a web address at all; parseMeetingLink() then tells the provider by the host
 * and reads the meeting's id from the path where it can.
 */
#include "meetinglink.h"

#include "fields.h"

#include <QRegularExpression>
#include <QUrlQuery>

static QString passcodeOf(const QUrl &url)
{
    return QUrlQuery(url).queryItemValue("pwd", QUrl::FullyDecoded);
}

static QString zoomMeetingId(const QStringList &path)
{
    static const QRegularExpression digits("^[0-9]+$");
    // value() gives an empty text beyond the end, so short paths need no check. `/j/123` gives
    // 123, while `/s/123` needs a further part behind the number.
    const QString first = path.value(0), second = path.value(1);
    if (first == "j" || first == "my" || (first == "s" && path.size() >= 3 && digits.match(second).hasMatch()))
        return second;
    return {};
}

static QString meetMeetingId(const QStringList &path)
{
    static const QRegularExpression code("^[a-z]{3}-[a-z]{4}-[a-z]{3}$");
    return code.match(path.value(0)).hasMatch() ? path[0] : QString();
}

static std::optional<QUrl> webAddress(const QString &text)
{
    const QString typed = text.trimmed();
    const bool isWeb = typed.startsWith("http://", Qt::CaseInsensitive) || typed.startsWith("https://", Qt::CaseInsensitive);
    static const QRegularExpression otherScheme(
        "^(javascript|file|vbscript|data|mailto):|://", QRegularExpression::CaseInsensitiveOption);
    if (typed.isEmpty() || (!isWeb && otherScheme.match(typed).hasMatch()))
        return {};
    const QUrl url(isWeb ? typed : "https://" + typed);
    return url.isValid() && url.host().contains('.') ? std::optional(url) : std::nullopt;
}

std::optional<MeetingLink> parseMeetingLink(const QString &text)
{
    const std::optional<QUrl> url = webAddress(text);
    if (!url)
        return {};
    const QString host = url->host();
    const QStringList path = url->path().split('/', Qt::SkipEmptyParts);
    // The dot in front lets `zoom.us` itself and `us02.zoom.us` match `.zoom.us`, but not
    // `notzoom.us`.
    const auto isAt = [&host](const char *domain) { return ('.' + host).endsWith(QLatin1String(domain)); };
    MeetingLink link{.provider = "generic", .providerName = "Videoconferencia", .url = url->toString(QUrl::FullyEncoded)};
    if (isAt(".zoom.us"))
        link = {"zoom", "Zoom", link.url, zoomMeetingId(path), passcodeOf(*url)};
    else if (host == "meet.google.com")
        link = {"meet", "Google Meet", link.url, meetMeetingId(path), {}};
    else if (isAt(".teams.microsoft.com") || host == "teams.live.com")
        link = {"teams", "Microsoft Teams", link.url, {}, {}};
    else if (isAt(".meet.jit.si"))
        link = {"jitsi", "Jitsi", link.url, path.value(0), {}};
    return link;
}

QJsonObject MeetingLinks::settingsOf(const QString &text)
{
    // A text that is no link gives an empty one, so the same keys are still written and the former
    // meeting doesn't remain. `passcode` is left out for a Zoom link without `pwd`.
    const MeetingLink link = find(text);
    QJsonObject settings{{"url", QJsonValue()}, {"meeting_url", orNull(link.url)}, {"provider", orNull(link.provider)},
        {"provider_label", orNull(link.providerName)}, {"meeting_id", orNull(link.meetingId)}};
    // The step has no field for the code of these: what stands there belongs to the room before.
    if (!link.passcode.isEmpty() || QStringList{"meet", "teams", "jitsi"}.contains(link.provider))
        settings["passcode"] = orNull(link.passcode);
    return settings;
}

#include "moc_meetinglink.cpp"
