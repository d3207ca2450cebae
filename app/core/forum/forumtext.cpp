/*
 * Reduces formatted texts to what forums take, and derives from them a plain text, the slots of
 * local pictures, or a version with stored pictures in their place. The functions walk the insert
 * operations in order and build new values, leaving their input alone. replaceLocalImageSlots()
 * passes its result through sanitiseForumDelta(), which leaves attributes to knownAttributes() and
 * embeds to knownEmbed(), so its output obeys the same rules.
 */
#include "forumtext.h"

#include "deltahtml.h"
#include "embeds.h"

// A longer link loses its address but keeps its text.
constexpr int longestLink = 2000;

static QJsonObject knownAttributes(const QJsonObject &attributes)
{
    QJsonObject known;
    for (auto attribute = attributes.begin(); attribute != attributes.end(); ++attribute) {
        const QString name = attribute.key();
        const QJsonValue value = attribute.value();
        // The value has to fit as well as the name: `header` 4 or `bold` false is dropped, while
        // the text it belonged to stays.
        const bool isKnown = name == "header" ? value == 1 || value == 2 || value == 3
            : name == "list"                  ? value == "bullet" || value == "ordered"
            : name == "link"                  ? value.toString().size() <= longestLink && isAllowedLinkUrl(value.toString())
                             : QStringList{"bold", "italic", "underline", "blockquote"}.contains(name) && value == true;
        if (isKnown)
            known[name] = value;
    }
    return known;
}

static std::optional<int> slotOf(const QJsonValue &insert)
{
    // A missing or non-numeric slot becomes -1 and is refused below. So is a fraction: 2.5 differs
    // from its whole part 2.
    const double slot = insert["forum_local_image"]["slot"].toDouble(-1);
    return slot >= 0 && slot == int(slot) ? std::optional(int(slot)) : std::nullopt;
}

/// Empty for an embed that forums don't know.
static QJsonObject knownEmbed(const QJsonObject &insert)
{
    // Also makes sure that begin() below has an entry to point to.
    if (insert.size() != 1 || !insert.begin()->isObject())
        return {};
    const RichTextEmbed embed{insert.begin().key(), insert.begin()->toObject()};
    RichTextEmbed known;
    if (const auto slot = slotOf(insert)) {
        // Built anew from the fields that are understood, so that others in the embed don't come
        // along.
        known = {embed.type, {{"slot", *slot}}};
        if (const auto width = readEmbedWidthPercent(embed.data))
            known.data["width"] = *width;
    } else if (const auto image = storedImageFromEmbed(embed)) {
        known = makeResourceImageEmbed(*image);
    } else if (const auto video = libraryVideoFromEmbed(embed)) {
        known = makeLibraryVideoEmbed(*video);
    } else {
        return {};
    }
    return {{known.type, known.data}};
}

QJsonArray sanitiseForumDelta(const QJsonArray &document)
{
    QJsonArray known;
    for (const QJsonValue &operation : document) {
        const QJsonValue insert = operation["insert"];
        // An embed is an object, for which toString() is empty, so it goes to the other branch.
        // Empty texts match neither and vanish.
        if (const QString text = insert.toString(); !text.isEmpty()) {
            QJsonObject run{{"insert", text}};
            if (const QJsonObject attributes = knownAttributes(operation["attributes"].toObject()); !attributes.isEmpty())
                run["attributes"] = attributes;
            known.append(run);
        } else if (const QJsonObject embed = knownEmbed(insert.toObject()); !embed.isEmpty()) {
            known.append(QJsonObject{{"insert", embed}});
        }
    }
    // A document that ends with an embed gets the line break too. The test for emptiness has to
    // come first, as last() needs an element.
    if (known.isEmpty() || !known.last()["insert"].toString().endsWith('\n'))
        known.append(QJsonObject{{"insert", "\n"}});
    return known;
}

bool deltaHasRichContent(const QJsonArray &document)
{
    return std::ranges::any_of(document, [](const QJsonValue &operation) {
        return operation["insert"].isObject() || !operation["attributes"].toObject().isEmpty();
    });
}

QString deltaToPlainText(const QJsonArray &document)
{
    QString text;
    for (const QJsonValue &operation : document) {
        const QJsonObject embed = operation["insert"].toObject();
        if (embed.isEmpty()) {
            text += operation["insert"].toString();
        } else if (embed.contains("tvlo_video")) {
            const QString title = embed["tvlo_video"]["title"].toString();
            text += title.isEmpty() ? QString("[video]") : "[video: " + title + ']';
        } else {
            text += "[imagen]";
        }
    }
    // Removes the closing line break as well, so a document with nothing else comes out empty and
    // requireText() refuses it.
    return text.trimmed();
}

QList<int> collectLocalImageSlots(const QJsonArray &document)
{
    QList<int> found;
    for (const QJsonValue &operation : document) {
        if (const auto slot = slotOf(operation["insert"]); slot && !found.contains(*slot))
            found.append(*slot);
    }
    return found;
}

QJsonArray replaceLocalImageSlots(const QJsonArray &document, const QMap<int, StoredImage> &stored)
{
    QJsonArray replaced;
    for (const QJsonValue &operation : document) {
        const QJsonValue local = operation["insert"]["forum_local_image"];
        // Slots are never negative, so -1 finds nothing for operations without one.
        const auto image = stored.find(slotOf(operation["insert"]).value_or(-1));
        if (!local.isObject()) {
            replaced.append(operation);
        } else if (image != stored.end()) {
            // The width that was set for the local picture is carried over to the stored one.
            const RichTextEmbed embed = makeResourceImageEmbed(
                {.fileId = image->fileId, .name = image->name, .width = readEmbedWidthPercent(local.toObject())});
            replaced.append(QJsonObject{{"insert", QJsonObject{{embed.type, embed.data}}}});
        }
    }
    return sanitiseForumDelta(replaced);
}
