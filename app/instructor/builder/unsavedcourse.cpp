/*
 * Stores a course's unsaved changes as one JSON file for each user and course, and reads them
 * back. The current and the last saved content are written against each other, so that a step
 * equal in both carries its id but no fields. Reading gives such steps empty fields, which the
 * caller has to fill in before using them as content.
 */
#include "unsavedcourse.h"

#include "applog.h"
#include "datafolder.h"
#include "json.h"

#include <QFile>

static QDir folderOf(const QString &userId)
{
    return dataFolder().filePath("unsaved-courses/" + userId);
}

static QString fileOf(const QString &userId, const QString &courseId)
{
    return folderOf(userId).filePath(courseId + ".json");
}

/// Unlike the backend's chapters, these keep the ids that merging goes by. What a step says is left out where `others` says the
/// same: whoever brings them together with what the backend has takes it from there.
static QJsonArray writeItems(const QList<ContentItem> &items, const QList<ContentItem> &others = {})
{
    QHash<QString, QJsonObject> known;
    for (const ContentItem &item : others)
        known.insert(item.id, item.fields);
    QJsonArray rows;
    for (const ContentItem &item : items) {
        QJsonObject row{{"id", item.id}, {"chapter", item.isChapter}};
        // Chapters keep their fields even when equal. If step "a" is the same in both lists,
        // neither row has fields; if it differs or exists in one list alone, its fields are
        // written. The contested items are compared with nothing and so stay complete.
        if (item.isChapter || !known.contains(item.id) || known[item.id] != item.fields)
            row["fields"] = item.fields;
        rows.append(row);
    }
    return rows;
}

static QList<ContentItem> readItems(const QJsonValue &rows)
{
    QList<ContentItem> items;
    for (const QJsonValue &row : rows.toArray())
        items.append({row["id"].toString(), row["chapter"].toBool(), row["fields"].toObject()});
    return items;
}

bool keepUnsavedCourse(const QString &userId, const QString &courseId, const UnsavedCourse &course)
{
    const QJsonObject stored{{"content", writeItems(course.now.content, course.saved.content)},
        {"saved", writeItems(course.saved.content, course.now.content)}, {"material", course.now.material},
        {"saved_material", course.saved.material}, {"contested", writeItems(course.contested)}};
    // keepFile() answers with the reason for a failure, and empty text means success.
    const QString why = keepFile(fileOf(userId, courseId), writeJson(stored));
    if (!why.isEmpty())
        debugLog("BUILDER", "los cambios de " + courseId + " no se guardaron en esta computadora: " + why);
    return why.isEmpty();
}

std::optional<UnsavedCourse> readUnsavedCourse(const QString &userId, const QString &courseId)
{
    // A course without a file gives no result, just like one that can't be opened.
    QFile file(fileOf(userId, courseId));
    if (!file.open(QFile::ReadOnly))
        return {};
    // Text that can't be parsed becomes null, whose content is no array, so it is turned down
    // below.
    const QJsonValue stored = parseJson(file.readAll()).value_or(QJsonValue());
    const UnsavedCourse course{{readItems(stored["content"]), stored["material"].toObject()},
        {readItems(stored["saved"]), stored["saved_material"].toObject()}, readItems(stored["contested"])};
    const CourseContent &content = course.now.content;
    // Content must be an array that is empty or begins with a chapter. A file that starts with a
    // step is treated as unreadable.
    const bool whole = stored["content"].isArray() && (content.isEmpty() || content.first().isChapter);
    return whole ? std::optional(course) : std::nullopt;
}

void forgetUnsavedCourse(const QString &userId, const QString &courseId)
{
    QFile::remove(fileOf(userId, courseId));
}

QStringList unsavedCoursesOf(const QString &userId)
{
    // An empty id would make folderOf() point at the folder above those of the users.
    QStringList ids;
    if (userId.isEmpty())
        return ids;
    for (const QString &name : folderOf(userId).entryList({"*.json"}, QDir::Files))
        ids.append(name.chopped(5));
    return ids;
}
