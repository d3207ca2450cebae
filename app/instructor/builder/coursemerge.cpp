/*
 * Merges two edited versions of a course with the one that both started from. merge() indexes the
 * three by id, lets mergeEach() decide which chapters and steps stay and mergeOrder() where they
 * stand. mergeFields() compares the fields and goes through mergeWhole() into objects, lists and
 * texts, from where it is called again for what lies inside. Results travel as pairs: equal halves
 * need no choice, and different ones end up in `contested`. takenBack() uses the same merge to
 * undo; recognised() gives stored chapters the ids that the matching needs, and withArrived()
 * brings the base up to date.
 */
#include "coursemerge.h"

#include "deltamerge.h"
#include "embeds.h"
#include "json.h"
#include "videochanges.h"

#include <QHash>
#include <QSet>
#include <algorithm>
#include <array>

/// Things by their ids.
using Parts = QHash<QString, QJsonObject>;

/// Those of `to` that changed their place among the others: all but the longest part that still stands in its old order.
static QSet<QString> rearranged(const QStringList &from, const QStringList &to)
{
    QHash<QString, int> places;
    for (int i = 0; i < from.size(); ++i)
        places.insert(from[i], i);
    // Ids that `from` lacks are left out, so something new never counts as moved.
    QStringList common;
    for (const QString &id : to) {
        if (places.contains(id))
            common.append(id);
    }
    // This finds the longest rising row of old places. From A B C D to A D B C the places are 0 3
    // 1 2; the row 0 1 2 is the longest, so A, B and C are taken out at the end and D remains as
    // the one that moved.
    QList<int> ends, before(common.size(), -1); // the last item of the best row of each length, and what comes before each
    for (int i = 0; i < common.size(); ++i) {
        // Finds the shortest row that ends at this place or later. The item replaces that end,
        // because a row with an earlier end is easier to continue, or makes a longer row if there
        // is none. The search relies on `ends` being sorted by old place.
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
    // Walks the longest row backwards. The -1 stops it, also when nothing is common.
    for (int i = ends.isEmpty() ? -1 : ends.last(); i >= 0; i = before[i])
        ids.remove(common[i]);
    return ids;
}

/// Their order, with what I added or moved behind what it stands behind on my side. Holds only what is in `staying`.
static QStringList mergeOrder(QStringList base, QStringList mine, QStringList theirs, const QSet<QString> &staying)
{
    // With the lists cut down first, the item before another one in `mine` is sure to be in
    // `order` when it is looked for: it was in `theirs` or was inserted a turn earlier.
    for (QStringList *ids : {&base, &mine, &theirs})
        ids->removeIf([&](const QString &id) { return !staying.contains(id); });
    const QSet<QString> there(theirs.begin(), theirs.end());
    const QSet<QString> moved = rearranged(base, mine);
    QStringList order = theirs;
    for (int i = 0; i < mine.size(); ++i) {
        const QString &id = mine[i];
        if (there.contains(id)) {
            if (!moved.contains(id))
                continue;
            // It has to go before indexOf() below counts the places, or the old entry would shift
            // them.
            order.removeOne(id);
        }
        order.insert(i == 0 ? 0 : order.indexOf(mine[i - 1]) + 1, id);
    }
    return order;
}

template <class Part> static QSet<QString> idsOf(const QHash<QString, Part> &parts)
{
    return {parts.keyBegin(), parts.keyEnd()};
}

/// Those that stay: all but what one side removed, unless the other has changed it without knowing.
static QHash<QString, MergedFields> mergeEach(const Parts &base, const Parts &mine, const Parts &theirs)
{
    QHash<QString, MergedFields> merged;
    // An id that both sides removed is in neither set and so drops out here.
    for (const QString &id : idsOf(mine) + idsOf(theirs)) {
        // Where one side lacks the id, this is the version of the side that has it. It is kept as
        // two equal halves, so a removal against a change brings the thing back without a choice.
        const QJsonObject left = mine.value(id, theirs.value(id));
        // If both added the same id, the base is an empty object and their fields count as added
        // on both sides.
        if (mine.contains(id) && theirs.contains(id))
            merged[id] = mergeFields(base.value(id), mine.value(id), theirs.value(id));
        else if (!base.contains(id) || base.value(id) != left)
            merged[id] = {left, left};
    }
    return merged;
}

static QSet<QString> rightOnes(const QJsonValue &choices)
{
    // A list whose entries have no `correct` gives an empty set, so mergeLists() can ask this of
    // whatever list it has.
    QSet<QString> ids;
    for (const QJsonValue &choice : choices.toArray()) {
        if (choice["correct"] == true)
            ids.insert(choice["id"].toString());
    }
    return ids;
}

static void markRight(QJsonArray &choices, const QSet<QString> &ids)
{
    // A QJsonValueRef stands for the place in the array, so the assignment at the end writes the
    // changed copy back.
    for (QJsonValueRef value : choices) {
        QJsonObject choice = value.toObject();
        choice["correct"] = ids.contains(choice.value("id").toString());
        value = choice;
    }
}

namespace {
/// A list of things that have ids.
struct Listed {
    Listed(const QJsonValue &list, const QString &key)
    {
        for (const QJsonValue &part : list.toArray()) {
            const QString id = part[key].toString();
            // One empty or repeated id rules out the whole list, as its parts can't be matched any
            // more. The test must come before the insert, which would make the id look repeated. A
            // missing list counts as an empty one and passes.
            areTold = areTold && !id.isEmpty() && !parts.contains(id);
            parts.insert(id, part.toObject());
            order.append(id);
        }
    }

    Parts parts;
    QStringList order;
    bool areTold = true; ///< from each other
};
}

/// A list whose parts have ids is brought together part by part.
static std::optional<MergedFields> mergeLists(
    const QString &name, const QJsonValue &base, const QJsonValue &mine, const QJsonValue &theirs)
{
    // The lists that can be matched, with the key that holds the id of their parts. For other
    // names mergeWhole() goes on to its next attempt.
    static const QHash<QString, QString> keys{{"questions", "id"}, {"choices", "id"}, {"files", "file_id"},
        {"folders", "folder_id"}, {"course_files", "file_id"}, {"course_links", "id"}};
    if (!keys.contains(name))
        return {};
    const Listed was(base, keys[name]), my(mine, keys[name]), their(theirs, keys[name]);
    if (!was.areTold || !my.areTold || !their.areTold)
        return {};
    const QHash<QString, MergedFields> merged = mergeEach(was.parts, my.parts, their.parts);
    QJsonArray here, there;
    // Both halves get the same ids in the same order, so an order that both sides changed is
    // settled without asking.
    for (const QString &id : mergeOrder(was.order, my.order, their.order, idsOf(merged))) {
        here.append(merged[id].mine);
        there.append(merged[id].theirs);
    }
    // Which choices are right is one answer, however many there are.
    const QSet<QString> before = rightOnes(base), myRight = rightOnes(mine), theirRight = rightOnes(theirs);
    // Merged one by one, the marks could mix: with a right before, b on my side and c on theirs,
    // both b and c would come out right. So each half gets the complete answer of its side, and
    // the difference leaves it to be chosen.
    if (myRight != before && theirRight != before && myRight != theirRight) {
        markRight(here, myRight);
        markRight(there, theirRight);
    }
    return MergedFields{{{name, here}}, {{name, there}}};
}

/// A text whose paragraphs were written by both sides, under both its names.
static std::optional<MergedFields> mergeTexts(
    const QString &name, const QJsonObject &base, const QJsonObject &mine, const QJsonObject &theirs)
{
    const QString formatted = name + "_delta";
    const auto my = decodeJsonList(mine.value(formatted)), their = decodeJsonList(theirs.value(formatted));
    if (!my || !their)
        return {};
    // Used when the base has no readable formatted text: "Hola" becomes a single insert of
    // "Hola\n", since a delta document ends with a line break.
    const QJsonArray plain{QJsonObject{{"insert", base.value(name).toString() + '\n'}}};
    const MergedDeltas merged = mergeDeltas(decodeJsonList(base.value(formatted)).value_or(plain), *my, *their);
    const auto write = [&](const QJsonArray &delta) {
        // The plain text is made anew from the merged delta, so that the two fields go on saying
        // the same.
        return QJsonObject{{formatted, QString::fromUtf8(writeJson(delta))}, {name, plainTextOf(delta)}};
    };
    return MergedFields{write(merged.mine), write(merged.theirs)};
}

/// What means something only together, such as a text and the same without its formats, has one name: who changes a part of it
/// has chosen the others as well.
static QString wholeOf(const QString &key)
{
    static const QHash<QString, QString> wholes{{"url", "meeting"}, {"meeting_url", "meeting"}, {"meeting_id", "meeting"},
        {"provider", "meeting"}, {"provider_label", "meeting"}, {"start_datetime", "start"}, {"date", "start"}, {"time", "start"},
        {"due_mode", "due"}, {"due_date", "due"}, {"due_days_after_access", "due"}};
    if (stepVideoKeys().contains(key))
        return "video";
    // 6 is the length of `_delta`, so `body_delta` gives `body` and lands with its plain text.
    return wholes.value(key, key.endsWith("_delta") ? key.chopped(6) : key);
}

/// One whole that both sides have changed.
static MergedFields mergeWhole(const QString &name, const QJsonObject &base, const QJsonObject &mine, const QJsonObject &theirs)
{
    // The three objects hold just the keys of this whole. Whatever can't be taken apart as an
    // object, a list or a text is returned as each side has it, and so becomes contested.
    const QJsonValue was = base.value(name), my = mine.value(name), their = theirs.value(name);
    if (my.isObject() && their.isObject()) {
        const MergedFields within = mergeFields(was.toObject(), my.toObject(), their.toObject());
        return {{{name, within.mine}}, {{name, within.theirs}}};
    }
    if (const auto lists = mergeLists(name, was, my, their))
        return *lists;
    if (const auto texts = mergeTexts(name, base, mine, theirs))
        return *texts;
    return {mine, theirs};
}

MergedFields mergeFields(const QJsonObject &base, const QJsonObject &mine, const QJsonObject &theirs)
{
    // These two returns settle whatever needs no choice. Past them, both sides differ from the
    // base and from each other.
    if (mine == base || mine == theirs)
        return {theirs, theirs};
    if (theirs == base)
        return {mine, mine};
    // Who gives a question another type has chosen its answers as well.
    static const QSet<QString> answers{"answer", "choices", "scored"};
    // The sides are compared with each other here, not with the base. If the types differ, the
    // type and the answers form one whole, so my new type can't end up with choices that they
    // wrote for the old one.
    const bool isRetyped = mine.value("type") != theirs.value("type");
    QMap<QString, QSet<QString>> wholes; // their keys
    // The keys come from all three, so a field that one side added or removed is looked at too.
    for (const QJsonObject &side : {base, mine, theirs}) {
        for (const QString &key : side.keys())
            wholes[isRetyped && answers.contains(key) ? "type" : wholeOf(key)].insert(key);
    }
    // Without this the recursion would not end, as a single whole would be split into itself
    // again. The calls below pass the keys of one whole, which group the same way a second time.
    if (wholes.size() == 1)
        return mergeWhole(wholes.firstKey(), base, mine, theirs);
    MergedFields merged;
    const auto take = [](QJsonObject &into, const QJsonObject &from, const QSet<QString> &keys) {
        for (const QString &key : keys) {
            // A key that a side lacks stays missing, so a removed field takes part as a change
            // like others.
            if (from.contains(key))
                into[key] = from.value(key);
        }
    };
    for (const QSet<QString> &keys : std::as_const(wholes)) {
        QJsonObject was, here, there;
        take(was, base, keys);
        take(here, mine, keys);
        take(there, theirs, keys);
        const MergedFields whole = mergeFields(was, here, there);
        take(merged.mine, whole.mine, keys);
        take(merged.theirs, whole.theirs, keys);
    }
    return merged;
}

namespace {
/// What a course holds, to be looked up.
struct Contents {
    explicit Contents(const CourseContent &content)
    {
        // The content is a flat list in which steps follow their chapter, so a step belongs to the
        // last chapter passed. Chapters and steps share `parts`, which needs ids that are unique
        // among both.
        QString chapter;
        for (const ContentItem &item : content) {
            parts.insert(item.id, item.fields);
            if (item.isChapter) {
                chapter = item.id;
                chapters.append(item.id);
            } else {
                chapterOf.insert(item.id, chapter);
                steps[chapter].append(item.id);
            }
        }
    }

    Parts parts;
    QStringList chapters;
    QHash<QString, QStringList> steps; ///< by chapter
    QHash<QString, QString> chapterOf; ///< by step
};
}

MergedCourse merge(const CourseVersion &base, const CourseVersion &mine, const CourseVersion &theirs)
{
    const Contents was(base.content), here(mine.content), there(theirs.content);
    QHash<QString, MergedFields> parts = mergeEach(was.parts, here.parts, there.parts);
    QHash<QString, QSet<QString>> steps; // by the chapter that they end up in
    for (const QString &id : parts.keys()) {
        // For a chapter both are empty, so it is passed over here.
        const QString my = here.chapterOf.value(id), their = there.chapterOf.value(id);
        const bool isMovedHere = !my.isEmpty() && my != was.chapterOf.value(id);
        if (const QString chapter = isMovedHere || their.isEmpty() ? my : their; !chapter.isEmpty())
            steps[chapter].insert(id);
    }
    // mergeEach() drops a chapter that one side removed and the other left alone. If a step still
    // ends up there, the chapter returns from the side that has it. This has to be done before the
    // order below is made from `parts`.
    for (const QString &chapter : steps.keys()) { // one stays as long as something is in it
        const QJsonObject fields = (here.parts.contains(chapter) ? here : there).parts[chapter];
        if (!parts.contains(chapter))
            parts[chapter] = {fields, fields};
    }

    MergedCourse merged;
    // Gives back my version and notes theirs if it differs, so `contested` follows the order of
    // the content, with the material last.
    const auto settle = [&merged](const ContentItem &item, const QJsonObject &other) {
        if (item.fields != other)
            merged.contested.append({item.id, item.isChapter, other});
        return item;
    };
    CourseContent &content = merged.version.content;
    for (const QString &chapter : mergeOrder(was.chapters, here.chapters, there.chapters, idsOf(parts))) {
        content.append(settle({chapter, true, parts[chapter].mine}, parts[chapter].theirs));
        // A step that moved is still listed in its old chapter on one side; `steps[chapter]` keeps
        // it from appearing twice.
        for (const QString &step : mergeOrder(was.steps[chapter], here.steps[chapter], there.steps[chapter], steps[chapter]))
            content.append(settle({step, false, parts[step].mine}, parts[step].theirs));
    }
    const MergedFields material = mergeFields(base.material, mine.material, theirs.material);
    merged.version.material = settle({materialId, false, material.mine}, material.theirs).fields;
    return merged;
}

std::optional<QJsonObject> fieldsOf(const CourseVersion &version, const QString &id)
{
    if (id == materialId)
        return version.material;
    const int at = indexOf(version.content, id);
    return at < 0 ? std::nullopt : std::optional(version.content[at].fields);
}

CourseVersion with(CourseVersion version, const ContentItem &item)
{
    // An id that the version doesn't have changes nothing: things are replaced here, not added.
    if (item.id == materialId)
        version.material = item.fields;
    else if (const int at = indexOf(version.content, item.id); at >= 0)
        version.content[at] = item;
    return version;
}

CourseVersion takenBack(const CourseVersion &before, const CourseVersion &after, const CourseVersion &now)
{
    // With `after` as the base, going back to `before` is one side's change and `now` is the
    // other's. If a title was A, became B and is still B, A returns. If it is C by now, it is
    // contested and the loop puts C back.
    MergedCourse merged = merge(after, before, now);
    for (const ContentItem &written : std::as_const(merged.contested))
        merged.version = with(merged.version, written);
    return merged.version;
}

CourseContent recognised(CourseContent content, const CourseContent &known, const CourseContent &sent)
{
    const Contents now(content), before(known), since(sent);
    QStringList left = before.chapters + since.chapters;
    left.removeDuplicates();
    QHash<QString, QString> names;
    // One pass with one way of comparing. A chapter that has its id is skipped and a given id
    // leaves `left`, so an earlier pass has precedence and the passes must run from the surest
    // sign to the weakest.
    const auto match = [&](auto isSame) {
        for (const QString &chapter : now.chapters) {
            const auto same = std::ranges::find_if(left, [&](const QString &id) { return isSame(chapter, id); });
            if (names.contains(chapter) || same == left.end())
                continue;
            names[chapter] = *same;
            left.erase(same);
        }
    };
    const auto saysTheSame = [&](const QString &chapter, const QString &id) {
        return std::ranges::any_of(std::array{&before, &since},
            [&](const Contents *known) { return known->parts.contains(id) && known->parts[id] == now.parts[chapter]; });
    };
    // Two chapters with the same fields can't be told apart by them, so this asks for exactly one.
    const auto isAlone = [&](const QString &chapter, const Contents &among) {
        const auto isSame = [&](const QString &other) { return among.parts[other] == now.parts[chapter]; };
        return std::ranges::count_if(among.chapters, isSame) == 1;
    };
    // An id known only from `sent` has the index -1 here, which no chapter of `now` has, so it
    // can't match by place.
    const auto isInPlace = [&](const QString &chapter, const QString &id) {
        return now.chapters.indexOf(chapter) == before.chapters.indexOf(id);
    };
    QHash<QString, QSet<QString>> homes; // where its steps were
    // A step found in neither gives an empty id. A chapter with a step from A and a new one has
    // two homes, so the pass for a single home fails and the one after it finds A.
    for (const auto &[step, chapter] : now.chapterOf.asKeyValueRange())
        homes[chapter].insert(before.chapterOf.value(step, since.chapterOf.value(step)));
    // A chapter is known by what only it says, else by its steps, else by its place.
    match([&](const QString &chapter, const QString &id) {
        return saysTheSame(chapter, id) && isAlone(chapter, now) && isAlone(chapter, before);
    });
    match([&](const QString &chapter, const QString &id) { return homes[chapter] == QSet<QString>{id}; });
    match([&](const QString &chapter, const QString &id) { return homes[chapter].contains(id); });
    match([&](const QString &chapter, const QString &id) { return saysTheSame(chapter, id) && isInPlace(chapter, id); });
    match(saysTheSame);
    match(isInPlace);
    // Steps are not in `names` and keep their ids, as does a chapter that nothing matched.
    for (ContentItem &item : content)
        item.id = names.value(item.id, item.id);
    return content;
}

CourseVersion withArrived(CourseVersion base, const CourseVersion &sent, const CourseVersion &stored)
{
    for (const ContentItem &item : sent.content) {
        // What is missing from `stored`, or differs there, can't be said to have arrived. The base
        // keeps its old state, so that a later merge still sees the change.
        if (fieldsOf(stored, item.id) != item.fields)
            continue;
        if (indexOf(base.content, item.id) < 0)
            base.content.append(item);
        base = with(base, item);
    }
    // A removal has arrived once the thing is gone from both. While it is still stored it stays in
    // the base, or its absence from what was sent would no longer count as a removal.
    base.content.removeIf(
        [&](const ContentItem &item) { return indexOf(sent.content, item.id) < 0 && indexOf(stored.content, item.id) < 0; });
    // Compared key by key, as `course_files` may have arrived when `course_links` has not.
    for (const QString &key : sent.material.keys()) {
        if (stored.material.value(key) == sent.material.value(key))
            base.material[key] = sent.material.value(key);
    }
    return base;
}
