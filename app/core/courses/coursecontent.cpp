/*
 * Converts a course's nested chapters to a flat list and back, and edits the flat form. Each
 * chapter stands before its own steps, and this order alone says where a step belongs, so the list
 * has to begin with a chapter. The editing functions take the content by value and return the
 * changed copy.
 */
#include "coursecontent.h"

#include <QSet>
#include <QUuid>
#include <algorithm>

static QString newId()
{
    return QUuid::createUuid().toString(QUuid::WithoutBraces);
}

CourseContent readChapters(const QJsonArray &chapters)
{
    CourseContent content;
    QSet<QString> taken;
    for (const QJsonValue &value : chapters) {
        if (!value.isObject())
            continue;
        QJsonObject chapter = value.toObject();
        // Taken out of the chapter so that the steps exist only as items of their own;
        // writeChapters puts them back.
        const QJsonArray steps = chapter.take("steps").toArray();
        // A chapter's id is new with every reading and isn't written into its fields, so it
        // mustn't be kept across readings.
        content.append({newId(), true, chapter});
        for (const QJsonValue &value : steps) {
            if (!value.isObject())
                continue;
            QJsonObject step = value.toObject();
            QString id = step.value("id").toString();
            // Ids must be unique because indexOf stops at the first match. Of two steps with the
            // same id the first keeps it, and the second gets a new one, in its fields as well, so
            // that it is saved.
            if (id.isEmpty() || taken.contains(id)) {
                id = newId();
                step["id"] = id;
            }
            taken.insert(id);
            content.append({id, false, step});
        }
    }
    return content;
}

QJsonArray writeChapters(const CourseContent &content)
{
    QJsonArray chapters;
    // The inner loop moves i on to the next chapter, hence no increment here.
    for (int i = 0; i < content.size();) {
        QJsonObject chapter = content[i].fields;
        const int end = endOfChapter(content, i);
        QJsonArray steps;
        for (++i; i < end; ++i)
            steps.append(content[i].fields);
        chapter["steps"] = steps;
        chapters.append(chapter);
    }
    return chapters;
}

// Holds only the order of chapters and the ids and types of steps, so a changed title or setting
// leaves it equal.
QJsonArray structureOf(const QJsonArray &chapters)
{
    QJsonArray structure;
    for (const QJsonValue &chapter : chapters) {
        structure.append("chapter");
        for (const QJsonValue &step : chapter["steps"].toArray())
            structure.append(QJsonArray{step["id"], step["type"]});
    }
    return structure;
}

int indexOf(const CourseContent &content, const QString &id)
{
    const auto item = std::ranges::find(content, id, &ContentItem::id);
    return item == content.end() ? -1 : int(item - content.begin());
}

int endOfChapter(const CourseContent &content, int chapter)
{
    int end = chapter + 1;
    while (end < content.size() && !content[end].isChapter)
        ++end;
    return end;
}

// The target is a gap in the list as it was before the move. In C1 a b C2 c, moving a from 1 to 3
// gives C1 b a C2 c.
CourseContent moved(CourseContent content, int from, int to)
{
    if (from < 0 || from >= content.size())
        return content;
    int end = from + 1;
    if (content[from].isChapter) {
        end = endOfChapter(content, from);
        // A place within another chapter stands for the nearer end of that one.
        if (to < from || to > end) {
            // Goes back to the chapter that the target lies in. In C1 a C2 b c d, moving C1 to 3
            // lands before C2, where it already is; moving it to 5 lands at 6, behind d. Halfway,
            // the front wins.
            int start = std::clamp(to, 0, int(content.size()));
            while (start > 0 && start < content.size() && !content[start].isChapter)
                --start;
            const int next = start < content.size() ? endOfChapter(content, start) : start;
            to = to - start <= next - to ? start : next;
        }
    } else {
        to = std::max(to, 1); // nothing stands before the first chapter
    }
    to = std::clamp(to, 0, int(content.size()));
    const auto at = content.begin();
    // Rotating shifts the block and keeps the order within it and among the items it passes. A
    // target from its start to its end moves nothing.
    if (to < from)
        std::rotate(at + to, at + from, at + end);
    else if (to > end)
        std::rotate(at + from, at + end, at + to);
    return content;
}

// Null removes a key. Other values replace the old one whole: nested objects aren't merged.
static QJsonObject changed(QJsonObject object, const QJsonObject &changes)
{
    for (auto change = changes.begin(); change != changes.end(); ++change) {
        if (change->isNull() || change->isUndefined())
            object.remove(change.key());
        else
            object[change.key()] = *change;
    }
    return object;
}

CourseContent withFields(CourseContent content, const QString &id, const QJsonObject &changes)
{
    if (const int at = indexOf(content, id); at >= 0)
        content[at].fields = changed(content[at].fields, changes);
    return content;
}

CourseContent withSettings(CourseContent content, const QString &id, const QJsonObject &changes)
{
    // An unknown id gives index -1, for which value returns a default item; withFields then finds
    // nothing to change either. Merging with the present settings keeps those that the changes
    // don't name.
    const QJsonObject settings = content.value(indexOf(content, id)).settings();
    return withFields(content, id, {{"config", changed(settings, changes)}});
}
