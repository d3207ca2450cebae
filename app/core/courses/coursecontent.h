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

CourseContent readChapters(const QJsonArray &chapters);
QJsonArray writeChapters(const CourseContent &content);
/// Which chapters and steps there are, and in which order.
QJsonArray structureOf(const QJsonArray &chapters);

int indexOf(const CourseContent &content, const QString &id);
/// Where the next chapter begins, or the end.
int endOfChapter(const CourseContent &content, int chapter);

/// Puts a step, or a chapter with its steps, before the item that stands at `to` now. A chapter goes before or behind the
/// whole chapter that it is dropped into.
CourseContent moved(CourseContent content, int from, int to);

/// Changes keys of a chapter or step, or of a step's settings. Null removes one.
CourseContent withFields(CourseContent content, const QString &id, const QJsonObject &changes);
CourseContent withSettings(CourseContent content, const QString &id, const QJsonObject &changes);
