#pragma once

#include "externalvideo.h"

#include <QJsonArray>
#include <QJsonObject>

// A formatted text is stored as a delta document: the JSON text of a list of {insert, attributes}. What it shows besides
// text are embeds, of which these are the records.

/// A video of somebody's library.
struct PickedLibraryVideo {
    Q_GADGET
    QML_VALUE_TYPE(pickedLibraryVideo)
    Q_PROPERTY(QString videoId MEMBER videoId)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(int durationSeconds MEMBER durationSeconds)
    Q_PROPERTY(QString duration READ duration)
    Q_PROPERTY(QString thumbnailUrl MEMBER thumbnailUrl)

public:
    QString videoId;
    QString title;
    int durationSeconds = 0;
    QString thumbnailUrl; ///< empty, or an address of the video CDN

    QString duration() const;
    bool operator==(const PickedLibraryVideo &) const = default;
};

/// A picture that an institution stores.
struct EditorImageEmbed {
    Q_GADGET
    QML_VALUE_TYPE(editorImageEmbed)
    Q_PROPERTY(QString fileId MEMBER fileId)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(int width READ widthOrNone)

public:
    int widthOrNone() const { return width.value_or(0); }

    QString fileId;
    QString name;
    std::optional<int> width; ///< in percent, 10 to 100; its own size when there is none

    bool operator==(const EditorImageEmbed &) const = default;
};

/// What stands in a document under `insert`: {type: data}.
struct RichTextEmbed {
    QString type;
    QJsonObject data;

    bool operator==(const RichTextEmbed &) const = default;
};

RichTextEmbed makeLibraryVideoEmbed(const PickedLibraryVideo &video);
RichTextEmbed makeExternalVideoEmbed(const ExternalVideoLink &link);
RichTextEmbed makeResourceImageEmbed(const EditorImageEmbed &image);

// Nothing for an embed of another type, or one without what it needs.
std::optional<PickedLibraryVideo> libraryVideoFromEmbed(const RichTextEmbed &embed);
std::optional<ExternalVideoLink> externalVideoFromEmbed(const RichTextEmbed &embed);
std::optional<EditorImageEmbed> storedImageFromEmbed(const RichTextEmbed &embed);

/// The width that a picture asks for.
std::optional<int> readEmbedWidthPercent(const QJsonObject &data);

/// 75 seconds are 1:15; nothing when the length isn't known.
QString formatMinutesSeconds(int seconds);

/// Whether a picture or video comes from the video CDN.
bool isVideoCdnHttpsUrl(const QString &url);

/// The list in a stored text; nothing when there is none.
std::optional<QJsonArray> decodeJsonList(const QJsonValue &text);
