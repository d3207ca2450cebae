/*
 * Translates between the values that stand for videos and pictures and the {type: data} embeds of
 * a stored document. The make functions leave out optional keys that have no value, and their
 * counterparts give nothing when the type is another or a required field is empty. The checks on
 * widths, CDN addresses and stored lists are shared with the HTML conversion, so both read a
 * document by the same rules.
 */
#include "embeds.h"

#include "config.h"
#include "json.h"

#include <cmath>

QString formatMinutesSeconds(int seconds)
{
    // Minutes don't turn into hours: 3675 seconds are 61:15. Seconds get two digits, so 65 is
    // 1:05; zero and less give an empty text.
    return seconds > 0 ? QString("%1:%2").arg(seconds / 60).arg(seconds % 60, 2, 10, QChar('0')) : QString();
}

QString PickedLibraryVideo::duration() const
{
    return formatMinutesSeconds(durationSeconds);
}

RichTextEmbed makeLibraryVideoEmbed(const PickedLibraryVideo &video)
{
    QJsonObject data{{"video_id", video.videoId}, {"title", video.title}, {"duration_seconds", video.durationSeconds}};
    if (!video.thumbnailUrl.isEmpty())
        data["thumbnail_url"] = video.thumbnailUrl;
    return {"tvlo_video", data};
}

RichTextEmbed makeExternalVideoEmbed(const ExternalVideoLink &link)
{
    QJsonObject data{{"provider", link.provider}, {"video_id", link.videoId}, {"embed_url", link.embedUrl},
        {"original_url", link.originalUrl}};
    if (!link.privacyHash.isEmpty())
        data["privacy_hash"] = link.privacyHash;
    return {"external_video", data};
}

RichTextEmbed makeResourceImageEmbed(const EditorImageEmbed &image)
{
    QJsonObject data{{"file_id", image.fileId}, {"name", image.name}};
    if (image.width)
        data["width"] = *image.width;
    return {"tvlo_image", data};
}

std::optional<PickedLibraryVideo> libraryVideoFromEmbed(const RichTextEmbed &embed)
{
    const QString id = embed.data["video_id"].toString();
    if (embed.type != "tvlo_video" || id.isEmpty())
        return {};
    const QString thumbnail = embed.data["thumbnail_url"].toString();
    // An unsuitable thumbnail is dropped, but the video stays. This keeps the rule that
    // thumbnailUrl is empty or an address of the CDN.
    return PickedLibraryVideo{.videoId = id,
        .title = embed.data["title"].toString(),
        .durationSeconds = int(embed.data["duration_seconds"].toDouble()),
        .thumbnailUrl = isVideoCdnHttpsUrl(thumbnail) ? thumbnail : QString()};
}

std::optional<ExternalVideoLink> externalVideoFromEmbed(const RichTextEmbed &embed)
{
    const ExternalVideoLink link{.provider = embed.data["provider"].toString(),
        .videoId = embed.data["video_id"].toString(),
        .privacyHash = embed.data["privacy_hash"].toString(),
        .embedUrl = embed.data["embed_url"].toString(),
        .originalUrl = embed.data["original_url"].toString()};
    // The privacy hash and the original address may be missing; the other three fields may not.
    if (embed.type != "external_video" || link.provider.isEmpty() || link.videoId.isEmpty() || link.embedUrl.isEmpty())
        return {};
    return link;
}

std::optional<EditorImageEmbed> storedImageFromEmbed(const RichTextEmbed &embed)
{
    const QString id = embed.data["file_id"].toString();
    if (embed.type != "tvlo_image" || id.isEmpty())
        return {};
    return EditorImageEmbed{.fileId = id, .name = embed.data["name"].toString(), .width = readEmbedWidthPercent(embed.data)};
}

std::optional<int> readEmbedWidthPercent(const QJsonObject &data)
{
    // Fractions are cut off before the range is checked: 100.9 counts as 100, while 9.9 becomes 9
    // and is refused. A width out of range is ignored, not moved to the nearest limit, and a
    // missing one reads as 0 and so gives none.
    const double width = std::trunc(data["width"].toDouble());
    return width >= 10 && width <= 100 ? std::optional(int(width)) : std::nullopt;
}

bool isVideoCdnHttpsUrl(const QString &text)
{
    const QUrl url(text.trimmed(), QUrl::StrictMode);
    // The dot makes it a matter of whole names: for the domain a.b, x.a.b passes, but xa.b
    // doesn't, and neither does a.b itself.
    return url.scheme() == "https" && url.host().endsWith('.' + config().cdnDomain);
}

std::optional<QJsonArray> decodeJsonList(const QJsonValue &text)
{
    // A value that isn't a string reads as empty here, even if it is already a list.
    if (text.toString().trimmed().isEmpty())
        return {};
    const std::optional<QJsonValue> value = parseJson(text.toString().toUtf8());
    // The text "[]" gives an empty list, which differs from nothing; valid JSON of another kind
    // gives nothing.
    return value && value->isArray() ? std::optional(value->toArray()) : std::nullopt;
}

#include "moc_embeds.cpp"
