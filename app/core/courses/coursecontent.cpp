#include "coursecontent.h"

#include "deltamerge.h"
#include "embeds.h"
#include "json.h"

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

/// What means something only together, such as a text and the same without its formats, has one name: who changes a part of it
/// has chosen the others as well.
static QString wholeOf(const QString &key)
{
    static const QHash<QString, QString> wholes{{"url", "meeting"}, {"meeting_url", "meeting"}, {"meeting_id", "meeting"},
        {"provider", "meeting"}, {"provider_label", "meeting"}, {"start_datetime", "start"}, {"date", "start"}, {"time", "start"},
        {"due_mode", "due"}, {"due_date", "due"}, {"due_days_after_access", "due"}, {"video_id", "video"},
        {"library_video_id", "video"}, {"video_source", "video"}, {"link_url", "video"}, {"link_embed_url", "video"},
        {"link_provider", "video"}, {"original_filename", "video"}, {"duration_seconds", "video"}, {"duration_minutes", "video"},
        {"server_status", "video"}, {"server_progress", "video"}, {"server_error", "video"}, {"upload_progress", "video"},
        {"instructor_id", "video"}, {"course_id", "video"}};
    return wholes.value(key, key.endsWith("_delta") ? key.chopped(6) : key);
}

/// What the parts of a list are known by; empty when it is changed as a whole.
static QString partsKey(const QString &list)
{
    static const QHash<QString, QString> keys{{"questions", "id"}, {"choices", "id"}, {"files", "file_id"},
        {"folders", "folder_id"}, {"course_files", "file_id"}, {"course_links", "id"}};
    return keys.value(list);
}

/// The parts by their ids; nothing when they can't be told apart.
static std::optional<QHash<QString, QJsonObject>> partsOf(const QJsonValue &list, const QString &key, QStringList &order)
{
    QHash<QString, QJsonObject> parts;
    for (const QJsonValue &part : list.toArray()) {
        const QString id = part[key].toString();
        if (id.isEmpty() || parts.contains(id))
            return {};
        parts.insert(id, part.toObject());
        order.append(id);
    }
    return parts;
}

static QSet<QString> rightOnes(const QJsonValue &choices)
{
    QSet<QString> ids;
    for (const QJsonValue &choice : choices.toArray()) {
        if (choice["correct"] == true)
            ids.insert(choice["id"].toString());
    }
    return ids;
}

static void markRight(QJsonArray &choices, const QSet<QString> &ids)
{
    for (QJsonValueRef value : choices) {
        QJsonObject choice = value.toObject();
        choice["correct"] = ids.contains(choice.value("id").toString());
        value = choice;
    }
}

static std::optional<std::pair<QJsonArray, QJsonArray>> mergeParts(
    const QString &list, const QJsonValue &base, const QJsonValue &mine, const QJsonValue &theirs)
{
    const QString key = partsKey(list);
    QStringList baseOrder, myOrder, theirOrder;
    const auto was = partsOf(base, key, baseOrder), here = partsOf(mine, key, myOrder), there = partsOf(theirs, key, theirOrder);
    if (key.isEmpty() || !was || !here || !there)
        return {};
    QSet<QString> staying;
    QHash<QString, MergedFields> parts;
    for (const QString &id : myOrder + theirOrder) {
        const bool isHere = here->contains(id), isThere = there->contains(id);
        if (isHere && isThere)
            parts[id] = mergeFields(was->value(id), here->value(id), there->value(id));
        else if (const QJsonObject left = isHere ? here->value(id) : there->value(id); left != was->value(id))
            parts[id] = {left, left}; // new, or the other side removed it without knowing of the change
        else
            continue;
        staying.insert(id);
    }
    std::pair<QJsonArray, QJsonArray> merged;
    for (const QString &id : mergedOrder(baseOrder, myOrder, theirOrder, staying)) {
        merged.first.append(parts[id].mine);
        merged.second.append(parts[id].theirs);
    }
    // Which choices are right is one answer, however many there are.
    const QSet<QString> before = rightOnes(base), my = rightOnes(mine), their = rightOnes(theirs);
    if (my != before && their != before && my != their) {
        markRight(merged.first, my);
        markRight(merged.second, their);
    }
    return merged;
}

/// A text whose paragraphs were written by both sides, under both its names.
static QJsonObject mergeTexts(const QString &name, const QJsonObject &base, const QJsonObject &mine, const QJsonObject &theirs)
{
    const QString formatted = name + "_delta";
    const auto my = decodeJsonList(mine.value(formatted)), their = decodeJsonList(theirs.value(formatted));
    if (!my || !their)
        return {};
    const QJsonArray plain{QJsonObject{{"insert", base.value(name).toString() + '\n'}}};
    const auto merged = mergeDeltas(decodeJsonList(base.value(formatted)).value_or(plain), *my, *their);
    if (!merged)
        return {};
    return {{formatted, QString::fromUtf8(writeJson(*merged))}, {name, plainTextOf(*merged)}};
}

MergedFields mergeFields(const QJsonObject &base, const QJsonObject &mine, const QJsonObject &theirs)
{
    if (mine == base || mine == theirs)
        return {theirs, theirs};
    if (theirs == base)
        return {mine, mine};
    QMap<QString, QSet<QString>> wholes;
    for (const QJsonObject &side : {base, mine, theirs}) {
        for (const QString &key : side.keys())
            wholes[wholeOf(key)].insert(key);
    }
    MergedFields merged;
    for (const QSet<QString> &keys : std::as_const(wholes)) {
        const auto isSame = [&keys](const QJsonObject &one, const QJsonObject &other) {
            return std::ranges::all_of(keys, [&](const QString &key) { return one.value(key) == other.value(key); });
        };
        const auto take = [&keys](QJsonObject &into, const QJsonObject &from) {
            for (const QString &key : keys) {
                if (from.contains(key))
                    into[key] = from.value(key);
            }
        };
        const QString key = *keys.begin();
        const QJsonValue old = base.value(key), my = mine.value(key), their = theirs.value(key);
        if (isSame(mine, base) || isSame(theirs, base) || isSame(mine, theirs)) {
            const QJsonObject &changed = isSame(mine, base) ? theirs : mine;
            take(merged.mine, changed);
            take(merged.theirs, changed);
        } else if (my.isObject() && their.isObject()) {
            const MergedFields within = mergeFields(old.toObject(), my.toObject(), their.toObject());
            merged.mine[key] = within.mine;
            merged.theirs[key] = within.theirs;
        } else if (const auto parts = mergeParts(key, old, my, their)) {
            merged.mine[key] = parts->first;
            merged.theirs[key] = parts->second;
        } else if (const QJsonObject text = mergeTexts(wholeOf(key), base, mine, theirs); !text.isEmpty()) {
            take(merged.mine, text);
            take(merged.theirs, text);
        } else {
            take(merged.mine, mine);
            take(merged.theirs, theirs);
        }
    }
    return merged;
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
            const MergedFields fields = mergeFields(old ? old->fields : QJsonObject(), my->fields, their->fields);
            items.insert(id, {id, my->isChapter, fields.mine});
            if (fields.mine != fields.theirs)
                merged.contested.append({id, my->isChapter, fields.theirs});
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

CourseContent takenBack(const CourseContent &before, const CourseContent &after, const CourseContent &now)
{
    MergedContent merged = merge(after, before, now);
    for (const ContentItem &written : std::as_const(merged.contested))
        merged.content[indexOf(merged.content, written.id)] = written;
    return merged.content;
}
