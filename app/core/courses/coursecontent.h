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

/// All that is written in a course.
struct CourseVersion {
    CourseContent content;
    QJsonObject material; ///< of the course as a whole: `course_files` and `course_links`

    bool operator==(const CourseVersion &) const = default;
};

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

/// What was made of the same thing in two places, brought together. The two differ only where both sides changed the same.
struct MergedFields {
    QJsonObject mine;
    QJsonObject theirs;
};

/// For the fields of a chapter or step, of its settings, or of what belongs to a whole course. Questions, their choices, files
/// and links are brought together one by one, formatted texts by their paragraphs.
MergedFields mergeFields(const QJsonObject &base, const QJsonObject &mine, const QJsonObject &theirs);

struct MergedContent {
    CourseContent content;
    /// Where both sides changed the same, as the other side has it. In `content` it is mine.
    QList<ContentItem> contested;
};

/// Brings together what was made of the same content in two places.
MergedContent merge(const CourseContent &base, const CourseContent &mine, const CourseContent &theirs);
/// Takes a change back. What was written since stays.
CourseContent takenBack(const CourseContent &before, const CourseContent &after, const CourseContent &now);
