#pragma once

#include <QJsonArray>
#include <QJsonObject>
#include <QList>

/// A chapter or a step as it is edited, with every key that it came with.
struct ContentItem {
    QString id; ///< a step's own; a chapter has one only in this program
    bool isChapter = false;
    QJsonObject fields; ///< a chapter's are without its steps

    QString type() const { return fields["type"].toString(); }
    QJsonObject settings() const { return fields["config"].toObject(); }
    bool operator==(const ContentItem &) const = default;
};

/// All chapters, each followed by its steps. A chapter comes first, unless there is nothing.
using CourseContent = QList<ContentItem>;

/// Chapters are given the ids that they had in `known`.
CourseContent readChapters(const QJsonArray &chapters, const CourseContent &known = {});
QJsonArray writeChapters(const CourseContent &content);

int indexOf(const CourseContent &content, const QString &id);
/// Where the next chapter begins, or the end.
int endOfChapter(const CourseContent &content, int chapter);

/// Puts a step, or a chapter with its steps, before the item that stands at `to` now. A chapter goes before or behind the
/// whole chapter that it is dropped into.
CourseContent moved(CourseContent content, int from, int to);

/// Changes keys of a chapter or step, or of a step's settings. Null removes one.
CourseContent withFields(CourseContent content, const QString &id, const QJsonObject &changes);
CourseContent withSettings(CourseContent content, const QString &id, const QJsonObject &changes);

struct MergedContent {
    CourseContent content;
    /// What was changed on both sides, as the other side has it. In `content` it is mine.
    QList<ContentItem> contested;
};

/// The same for a list of things that have an id under this key: what either side added or removed. Mine is what counts where
/// both changed one of them.
QJsonArray mergeEntries(const QJsonArray &base, const QJsonArray &mine, const QJsonArray &theirs, const QString &key);

/// Brings together what was made of the same content in two places.
MergedContent merge(const CourseContent &base, const CourseContent &mine, const CourseContent &theirs);
