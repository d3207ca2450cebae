#include "coursecontent.h"

#include <QHash>
#include <QSet>
#include <QUuid>
#include <algorithm>

namespace {
QString newId()
{
    return QUuid::createUuid().toString(QUuid::WithoutBraces);
}

/// What one side has, to be looked up.
struct Side {
    explicit Side(const CourseContent &content)
    {
        QString chapter;
        for (const ContentItem &item : content) {
            items.insert(item.id, &item);
            if (item.isChapter) {
                chapter = item.id;
                chapters.append(item.id);
            } else {
                chapterOf.insert(item.id, chapter);
                steps[chapter].append(item.id);
            }
        }
    }

    QHash<QString, const ContentItem *> items;
    QHash<QString, QString> chapterOf;
    QHash<QString, QStringList> steps;
    QStringList chapters;
};

/// Those of `to` that changed their place among the others: all but the longest part that still stands in its old order.
QSet<QString> rearranged(const QStringList &from, const QStringList &to)
{
    QHash<QString, int> places;
    for (int i = 0; i < from.size(); ++i)
        places.insert(from[i], i);
    QStringList common;
    for (const QString &id : to) {
        if (places.contains(id))
            common.append(id);
    }
    QList<int> ends, before(common.size(), -1); // the last item of the best row of each length, and what comes before each
    for (int i = 0; i < common.size(); ++i) {
        const auto longer = std::lower_bound(
            ends.begin(), ends.end(), places[common[i]], [&](int end, int place) { return places[common[end]] < place; });
        if (longer != ends.begin())
            before[i] = *std::prev(longer);
        if (longer == ends.end())
            ends.append(i);
        else
            *longer = i;
    }
    QSet<QString> ids(common.begin(), common.end());
    for (int i = ends.isEmpty() ? -1 : ends.last(); i >= 0; i = before[i])
        ids.remove(common[i]);
    return ids;
}

/// Their order, with what I added or moved behind what it stands behind on my side. Holds only what is in `staying`.
QStringList mergedOrder(QStringList base, QStringList mine, QStringList theirs, const QSet<QString> &staying)
{
    for (QStringList *ids : {&base, &mine, &theirs})
        ids->removeIf([&](const QString &id) { return !staying.contains(id); });
    const QSet<QString> known(base.begin(), base.end()), there(theirs.begin(), theirs.end());
    const QSet<QString> moved = rearranged(base, mine);
    QStringList order = theirs;
    for (int i = 0; i < mine.size(); ++i) {
        const QString &id = mine[i];
        if (there.contains(id)) {
            if (!moved.contains(id))
                continue;
            order.removeOne(id);
        }
        order.insert(i == 0 ? 0 : order.indexOf(mine[i - 1]) + 1, id);
    }
    return order;
}
}

CourseContent readChapters(const QJsonArray &chapters, const CourseContent &known)
{
    const Side before(known);
    QStringList free = before.chapters;
    QStringList ids(chapters.size());
    // A chapter is known by its steps, else by what it says, else by its place.
    const auto match = [&](auto isSame) {
        for (int i = 0; i < chapters.size(); ++i) {
            if (!ids[i].isEmpty())
                continue;
            const auto same = std::ranges::find_if(free, [&](const QString &id) { return isSame(i, id); });
            if (same != free.end()) {
                ids[i] = *same;
                free.erase(same);
            }
        }
    };
    const auto fieldsOf = [&](int i) {
        QJsonObject fields = chapters[i].toObject();
        fields.remove("steps");
        return fields;
    };
    if (!known.isEmpty()) {
        QList<QSet<QString>> homes(chapters.size());
        for (int i = 0; i < chapters.size(); ++i) {
            for (const QJsonValue &step : chapters[i]["steps"].toArray())
                homes[i].insert(before.chapterOf.value(step["id"].toString()));
        }
        match([&](int i, const QString &id) { return homes[i].size() == 1 && homes[i].contains(id); });
        match([&](int i, const QString &id) { return homes[i].contains(id); });
        match([&](int i, const QString &id) { return before.items[id]->fields == fieldsOf(i); });
        match([&](int i, const QString &id) { return before.chapters.indexOf(id) == i; });
    }

    CourseContent content;
    QSet<QString> taken;
    for (int i = 0; i < chapters.size(); ++i) {
        if (!chapters[i].isObject())
            continue;
        content.append({ids[i].isEmpty() ? newId() : ids[i], true, fieldsOf(i)});
        for (const QJsonValue &value : chapters[i]["steps"].toArray()) {
            if (!value.isObject())
                continue;
            QJsonObject step = value.toObject();
            QString id = step.value("id").toString();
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

CourseContent moved(CourseContent content, int from, int to)
{
    if (from < 0 || from >= content.size())
        return content;
    int end = from + 1;
    if (content[from].isChapter) {
        end = endOfChapter(content, from);
        // A place within another chapter stands for the nearer end of that one.
        if (to < from || to > end) {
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
    if (to < from)
        std::rotate(at + to, at + from, at + end);
    else if (to > end)
        std::rotate(at + from, at + end, at + to);
    return content;
}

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
    const QJsonObject settings = content.value(indexOf(content, id)).settings();
    return withFields(content, id, {{"config", changed(settings, changes)}});
}

MergedContent merge(const CourseContent &base, const CourseContent &mine, const CourseContent &theirs)
{
    if (mine == base || mine == theirs)
        return {theirs, {}};
    if (theirs == base)
        return {mine, {}};

    const Side was(base), here(mine), there(theirs);
    MergedContent merged;
    QHash<QString, ContentItem> items;
    QSet<QString> staying;
    const auto decide = [&](const QString &id) {
        const ContentItem *old = was.items.value(id), *my = here.items.value(id), *their = there.items.value(id);
        if (my && their) {
            const bool changedHere = !old || *my != *old, changedThere = !old || *their != *old;
            items.insert(id, changedHere ? *my : *their);
            if (changedHere && changedThere && *my != *their)
                merged.contested.append(*their);
        } else if (const ContentItem *left = my ? my : their; !old || *left != *old) {
            items.insert(id, *left); // new, or the other side removed it without knowing of the change
        } else {
            return;
        }
        staying.insert(id);
    };
    for (const ContentItem &item : mine)
        decide(item.id);
    for (const ContentItem &item : theirs) {
        if (!here.items.contains(item.id))
            decide(item.id);
    }

    QHash<QString, QSet<QString>> steps;
    for (const QString &id : std::as_const(staying)) {
        if (items[id].isChapter)
            continue;
        const QString my = here.chapterOf.value(id), their = there.chapterOf.value(id);
        const bool movedHere = !my.isEmpty() && my != was.chapterOf.value(id);
        steps[movedHere || their.isEmpty() ? my : their].insert(id);
    }
    // A chapter stays as long as something is in it.
    for (auto chapter = steps.cbegin(); chapter != steps.cend(); ++chapter) {
        if (staying.contains(chapter.key()))
            continue;
        staying.insert(chapter.key());
        const ContentItem *left = here.items.value(chapter.key());
        items.insert(chapter.key(), left ? *left : *there.items.value(chapter.key()));
    }

    for (const QString &chapter : mergedOrder(was.chapters, here.chapters, there.chapters, staying)) {
        merged.content.append(items[chapter]);
        for (const QString &step :
            mergedOrder(was.steps.value(chapter), here.steps.value(chapter), there.steps.value(chapter), steps.value(chapter)))
            merged.content.append(items[step]);
    }
    return merged;
}

QJsonArray mergeEntries(const QJsonArray &base, const QJsonArray &mine, const QJsonArray &theirs, const QString &key)
{
    if (mine == base)
        return theirs;
    const auto find = [&key](const QJsonArray &entries, const QJsonValue &entry) -> QJsonValue {
        for (const QJsonValue &other : entries) {
            if (other[key] == entry[key])
                return other;
        }
        return QJsonValue(QJsonValue::Undefined);
    };
    QJsonArray merged;
    for (const QJsonValue &entry : mine) {
        const QJsonValue old = find(base, entry), their = find(theirs, entry);
        if (old != entry || old.isUndefined())
            merged.append(entry);
        else if (!their.isUndefined())
            merged.append(their);
    }
    for (const QJsonValue &entry : theirs) {
        if (find(mine, entry).isUndefined() && find(base, entry) != entry)
            merged.append(entry);
    }
    return merged;
}
