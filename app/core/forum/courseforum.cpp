/*
 * Loads a course's forum, single conversations, topic states and moderator lists from the backend,
 * and turns the JSON answers into value types. The loaders are coroutines that await the call and
 * pass its answer to parse functions which do no requests themselves. Where posts are loaded, a
 * second request then fetches their files and writes them through pointers into the parsed result,
 * so that result must not be moved or resized in between. A failure there costs only the files,
 * never the posts.
 */
#include "courseforum.h"

#include "allrows.h"
#include "applog.h"
#include "backendclient.h"
#include "dates.h"
#include "deltahtml.h"
#include "fields.h"

namespace {

ForumCategory parseForumCategory(const QJsonObject &row)
{
    return {.id = textOf(row["id"]), .name = textOf(row["name"]), .questionCount = typed(row, "count", 0).toInt()};
}

ForumQuestion parseForumQuestion(const QJsonObject &row)
{
    // In this row "id" is the topic's and "post_id" the post's. The copy puts the post's id where
    // parseForumPost reads it, while the row keeps the topic's id for the question.
    QJsonObject post = row;
    post["id"] = row["post_id"];
    return {.id = textOf(row["id"]),
        .categoryId = textOf(row["category_id"]),
        .category = textOf(row["category"]),
        .isClosed = row["closed"].toBool(),
        .isResolved = row["resolved"].toBool(),
        .canResolve = row["can_resolve"].toBool(),
        .canReopen = row["can_reopen"].toBool(),
        .canDelete = row["can_delete"].toBool(),
        .post = parseForumPost(post),
        .replies = parseEach(row, "replies", parseForumPost)};
}

/// Gives the posts their files. Without these they can still be read; then it answers false.
Task<bool> addFiles(QList<ForumPost *> posts, QString log)
{
    QStringList ids;
    for (const ForumPost *post : posts)
        ids.append(post->id);
    try {
        // One request covers the files of all the posts. It comes before any post is changed, so
        // when it fails they simply stay without files.
        const QHash<QString, QList<StoredFile>> files = co_await listAssignmentFiles(ids, "forum_attachment");
        for (ForumPost *post : posts) {
            // Pictures that the text already shows are left out, or they would appear twice. Of
            // the ready files a, b and c with a in the text, only b and c are added.
            const QStringList inText = collectDeltaImageFileIds(post->document);
            for (const StoredFile &file : files.value(post->id)) {
                if (file.isReady && !inText.contains(file.id))
                    post->files.append(file);
            }
        }
        co_return true;
    } catch (const std::exception &error) {
        debugLog("FORO", log + ": " + error.what());
        co_return false;
    }
}

QList<ForumPost *> postsOf(ForumQuestion &question)
{
    // The pointers lead into the question itself, its own post first. They hold only as long as
    // the question stays where it is and its list of replies isn't changed.
    QList<ForumPost *> posts{&question.post};
    for (ForumPost &reply : question.replies)
        posts.append(&reply);
    return posts;
}

}

QString ForumQuestion::spokenText() const
{
    // The question comes first and then the replies, one line each, such as "Ana: Hola". Hidden
    // posts are skipped, so a hidden question still leaves its replies.
    QStringList said;
    for (const ForumPost &each : QList{post} + replies) {
        if (!each.isHidden)
            said.append(each.author.shownName() + ": " + each.body);
    }
    return said.join('\n');
}

CourseForum parseCourseForum(const QJsonObject &answer)
{
    const QJsonObject forum = typed(answer, "forum", QJsonObject()).toObject();
    const QJsonObject course = typed(answer, "course", QJsonObject()).toObject();
    const QJsonObject me = typed(answer, "me", QJsonObject()).toObject();
    const QJsonObject stats = typed(answer, "stats", QJsonObject()).toObject();
    return {.id = textOf(forum["id"]),
        .reason = textOf(answer["reason"]),
        .isActive = forum["is_active"].toBool(),
        .courseId = textOf(course["id"]),
        .courseName = textOf(course["name"]),
        .isTeacher = me["is_teacher"].toBool(),
        .canPost = me["can_post"].toBool(),
        .canToggle = me["can_toggle"].toBool(),
        .canManageModerators = me["can_manage_mods"].toBool(),
        .questionCount = typed(stats, "questions", 0).toInt(),
        .unansweredCount = typed(stats, "unanswered", 0).toInt(),
        .categories = parseEach(answer, "categories", parseForumCategory),
        .questions = parseEach(answer, "questions", parseForumQuestion)};
}

ForumThread parseForumThread(const QJsonObject &answer)
{
    // Here the answer itself is the question's row, with the thread's own fields beside it. That
    // is why the whole of it goes to parseForumQuestion below.
    const QJsonObject me = answer["me"].toObject();
    ForumThread thread{.reason = textOf(answer["reason"]),
        .courseId = textOf(answer["course_id"]),
        .courseName = textOf(answer["course_name"]),
        .isTeacher = me["is_teacher"].toBool(),
        .canPost = me["can_post"].toBool(),
        .replyCount = answer["replies_total"].toInt()};
    // An answer with neither a reason nor a post gets a reason of its own. Callers can then rely
    // on an empty reason to mean that the question was parsed.
    if (thread.reason.isEmpty() && textOf(answer["post_id"]).isEmpty())
        thread.reason = "not_found";
    if (thread.reason.isEmpty())
        thread.question = parseForumQuestion(answer);
    return thread;
}

Task<CourseForum> loadCourseForum(QString courseId, ForumFilter filter)
{
    // A search of nothing but spaces becomes empty here, the same as no search.
    const QString search = filter.search.trimmed();
    const QJsonValue answer = co_await backend().call("get_course_forum",
        {{"p_course_id", courseId}, {"p_category_id", orNull(filter.categoryId)}, {"p_search", orNull(search)},
            {"p_unanswered", filter.unanswered}, {"p_mine", filter.mine}});
    CourseForum forum = parseCourseForum(requireObject(answer));
    QList<ForumPost *> posts;
    // The posts of all questions are gathered first, so that a single request fetches their files.
    for (ForumQuestion &question : forum.questions)
        posts += postsOf(question);
    forum.lacksFiles = !co_await addFiles(posts, "adjuntos");
    co_return forum;
}

Task<ForumThread> loadForumThread(QString topicId)
{
    ForumThread thread = parseForumThread(requireObject(co_await backend().call("forum_thread", {{"p_topic_id", topicId}})));
    // With a reason set, the question is only a default one without an id, so there is nothing to
    // ask files for and lacksFiles stays false.
    if (thread.reason.isEmpty())
        thread.lacksFiles = !co_await addFiles(postsOf(thread.question), "adjuntos de la conversación");
    co_return thread;
}

Task<QList<ForumPost>> loadForumTopicPosts(QString topicId)
{
    // The id goes along with created_at because posts of the same moment would otherwise have no
    // fixed order.
    const QJsonArray rows = co_await allRows(backend()
                                                 .from("forum_posts")
                                                 .select("*, author:profiles!forum_posts_author_id_fkey(full_name, email)")
                                                 .eq("topic_id", topicId),
        {"created_at", "id"});
    QList<ForumPost> posts = parseRows(rows, parseForumPostRow);
    QList<ForumPost *> all;
    for (ForumPost &post : posts)
        all.append(&post);
    // The list that is returned has no place for a flag, so missing files show only in the log.
    // The topic's id is read here after a wait, which is why it is taken by value.
    co_await addFiles(all, "adjuntos del tema " + topicId);
    co_return std::move(posts);
}

Task<ForumTopicState> loadForumTopicState(QString topicId)
{
    const QJsonValue answer = co_await backend().call("forum_topic_state", {{"p_topic", topicId}});
    // Unlike the other calls this one doesn't insist on an object: anything else becomes an empty
    // one, in which the reads below find no keys.
    const QJsonObject state = answer.toObject();
    co_return ForumTopicState{.isClosed = typed(state, "is_locked", false).toBool(),
        .isResolved = typed(state, "is_resolved", false).toBool(),
        .canResolve = typed(state, "can_resolve", false).toBool(),
        .canReopen = typed(state, "can_reopen", false).toBool(),
        .resolvedAt = parseTimestamp(state["resolved_at"]),
        .resolvedBy = typed(state, "resolved_by_name", QString()).toString()};
}

Task<ForumModerators> loadForumModerators(QString courseId, QString search)
{
    const QJsonObject answer = requireObject(
        co_await backend().call("forum_moderators_panel", {{"p_course_id", courseId}, {"p_search", orNull(search.trimmed())}}));
    // The two lists are given by position, so their order must match the fields of
    // ForumModerators.
    co_return ForumModerators{
        parseEach(answer, "moderators", parseForumPerson), parseEach(answer, "candidates", parseForumPerson)};
}

#include "moc_courseforum.cpp"
