/*
 * Turns JSON into people and posts, and holds back what can't be shown or changed properly. Posts
 * from backend functions and rows of the table both end in parseForumPost, the latter after their
 * keys are adapted.
 */
#include "forumpost.h"

#include "backendclient.h"
#include "clock.h"
#include "config.h"
#include "dates.h"
#include "deltadocument.h"
#include "fields.h"
#include "forumtext.h"
#include "names.h"

QString ForumPerson::shownName() const
{
    return name.isEmpty() ? QCoreApplication::translate("ForumPerson", "Usuario") : name;
}

bool ForumPost::isEditable() const
{
    // Time is the service's, not this computer's. At the deadline itself it is already too late.
    return canEdit && !isHidden && (!editableUntil.isValid() || Clock::ofService() < editableUntil);
}

ForumPerson parseForumPerson(const QJsonObject &row)
{
    const QString avatar = textOf(row["avatar_url"]);
    return {.id = textOf(row["id"]),
        .name = shownName(textOf(row["name"])),
        .avatarUrl = avatar.startsWith(config().mediaUrl + '/') ? avatar : QString(),
        .isTeacher = row["is_teacher"].toBool(),
        .kind = textOf(row["kind"])};
}

static bool isReadable(const QJsonArray &document)
{
    const bool isDelta = std::ranges::all_of(
        document, [](const QJsonValue &operation) { return operation["insert"].isString() || operation["insert"].isObject(); });
    // all_of also holds for an empty list, hence the separate check. A text that beginningOf()
    // would shorten counts as unreadable.
    return !document.isEmpty() && isDelta && beginningOf(document, 2 * longestForumText) == document;
}

ForumPost parseForumPost(const QJsonObject &row)
{
    const QJsonValue document = row["body_delta"];
    const QString body = textOf(row["body"]), shown = readablePart(body, longestForumText);
    ForumPost post{.id = textOf(row["id"]),
        .createdAt = parseTimestamp(row["created_at"]),
        .isMine = row["mine"].toBool(),
        .isHidden = row["is_deleted"].toBool(),
        .body = shown,
        .author = parseForumPerson(typed(row, "author", QJsonObject()).toObject()),
        .canEdit = row["can_edit"].toBool() && shown == body,
        .editableUntil = parseTimestamp(row["edit_until"])};
    if (isReadable(document.toArray()))
        post.document = document.toArray();
    else
        post.isUnreadable = !document.isNull() && !document.isUndefined() && document != QJsonArray();
    return post;
}

ForumPost parseForumPostRow(const QJsonObject &row)
{
    QJsonObject author = typed(row, "author", QJsonObject()).toObject();
    // The table names these fields differently, so they are copied to the keys that parseForumPost
    // reads. "mine" isn't in the row and comes from comparing the author with the signed-in user.
    author["id"] = row["author_id"];
    author["name"] = author.value("full_name");
    QJsonObject post = row;
    post["author"] = author;
    post["mine"] = row["author_id"] == backend().currentUserId();
    return parseForumPost(post);
}

#include "moc_forumpost.cpp"
