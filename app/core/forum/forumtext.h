#pragma once

#include <QJsonArray>
#include <QMap>

// What a forum takes of a formatted text. It knows fewer formats than a course does, and pictures that are still on
// this computer: `forum_local_image` embeds, which name them by a slot.

constexpr int longestForumText = 20'000;
constexpr int mostForumItems = 5; ///< pictures and files

/// Only what forums know, ending with a line break.
QJsonArray sanitiseForumDelta(const QJsonArray &document);

/// Whether plain text would lose something.
bool deltaHasRichContent(const QJsonArray &document);

/// "[imagen]" and "[video: …]" stand for embeds.
QString deltaToPlainText(const QJsonArray &document);

/// The pictures that are still on this computer, each once.
QList<int> collectLocalImageSlots(const QJsonArray &document);

struct StoredImage {
    QString fileId;
    QString name;
};

/// Puts stored pictures in place of the slots. Those that aren't stored go.
QJsonArray replaceLocalImageSlots(const QJsonArray &document, const QMap<int, StoredImage> &stored);
