/*
 * Loads the lists that span several forums: the courses grouped by program, and pages of
 * questions. Each loader sends the scope to the backend and hands the answer to a parse function,
 * which builds the nested values from the outside in. Loading the courses also tells the shared
 * ForumStore which forum belongs to which course.
 */
#include "forumfeed.h"

#include "backendclient.h"
#include "dates.h"
#include "fields.h"
#include "forumstore.h"

static ForumCourse parseForumCourse(const QJsonObject &row)
{
    return {.id = textOf(row["course_id"]),
        .forumId = textOf(row["forum_id"]),
        .name = textOf(row["name"]),
        .isActive = row["forum_active"].toBool(),
        .questionCount = typed(row, "questions", 0).toInt(),
        .unansweredCount = typed(row, "unanswered", 0).toInt()};
}

static ForumCourseGroup parseForumCourseGroup(const QJsonObject &row)
{
    return {.id = textOf(row["program_id"]), .name = textOf(row["name"]), .courses = parseEach(row, "courses", parseForumCourse)};
}

QList<ForumCourseGroup> parseForumCourses(const QJsonObject &answer)
{
    // The group without id and name is appended even when it has no courses. Two programs thus
    // give three groups, and callers can treat the last one apart.
    return parseEach(answer, "programs", parseForumCourseGroup)
        << ForumCourseGroup{.courses = parseEach(answer, "courses", parseForumCourse)};
}

static ForumQuestionSummary parseForumQuestionSummary(const QJsonObject &row)
{
    // The reply count has its own key and isn't taken from the list of replies, which may be
    // shorter.
    return {.id = textOf(row["id"]),
        .courseId = textOf(row["course_id"]),
        .courseName = textOf(row["course_name"]),
        .createdAt = parseTimestamp(row["created_at"]),
        .lastActivity = parseTimestamp(row["last_activity"]),
        .isResolved = row["resolved"].toBool(),
        .isClosed = row["closed"].toBool(),
        .isAnswered = row["answered"].toBool(),
        .isMine = row["mine"].toBool(),
        .isHidden = row["is_deleted"].toBool(),
        .body = textOf(row["body"]),
        .author = parseForumPerson(typed(row, "author", QJsonObject()).toObject()),
        .replyCount = typed(row, "replies_count", 0).toInt(),
        .canDelete = row["can_delete"].toBool(),
        .replies = parseEach(row, "replies", parseForumPost)};
}

ForumQuestionPage parseForumQuestionPage(const QJsonObject &answer)
{
    return {typed(answer, "total", 0).toInt(), parseEach(answer, "items", parseForumQuestionSummary)};
}

Task<QList<ForumCourseGroup>> loadForumCourses(ForumScope scope)
{
    const QList<ForumCourseGroup> groups = parseForumCourses(requireObject(
        co_await backend().call("get_my_forum_courses", {{"p_scope", scope.scope}, {"p_org", orNull(scope.institutionId)}})));
    for (const ForumCourseGroup &group : groups) {
        for (const ForumCourse &course : group.courses) {
            // Courses whose forum id is empty are still returned, but the store isn't told of
            // them.
            if (!course.forumId.isEmpty())
                shared<ForumStore>().noteForum(course.id, course.forumId);
        }
    }
    co_return groups;
}

Task<ForumQuestionPage> loadForumFeed(ForumScope scope, QString mode, QString search, int limit, int offset)
{
    // Limit and offset go out as given. With a total of 45 and a limit of 20, a caller asks for
    // offsets 0, 20 and 40.
    co_return parseForumQuestionPage(requireObject(co_await backend().call("forum_feed",
        {{"p_scope", scope.scope}, {"p_org", orNull(scope.institutionId)}, {"p_mode", mode},
            {"p_search", orNull(search.trimmed())}, {"p_limit", limit}, {"p_offset", offset}})));
}

#include "moc_forumfeed.cpp"
