/*
 * Turns the backend's JSON about an instructor into the value types for QML, and a badge back into
 * JSON. parseInstructorPublicProfile() builds the whole: it hands each list to parseEach() with a
 * parser for one element, and the social links to a filter of their own.
 */
#include "instructorpublicprofile.h"

#include "fields.h"

#include <QCoreApplication>
#include <QJsonArray>

// Blanks alone count as missing too: "  " gives `missing`.
static QString textOr(const QJsonValue &value, const QString &missing)
{
    const QString text = textOf(value).trimmed();
    return text.isEmpty() ? missing : text;
}

ProfileBadge parseProfileBadge(const QJsonObject &badge)
{
    return {textOf(badge["url"]), textOf(badge["url_dark"]).trimmed(), textOf(badge["description"])};
}

QJsonObject profileBadgeToJson(const ProfileBadge &badge)
{
    QJsonObject json{{"url", badge.url}, {"description", badge.description}};
    // The key is left out, not written empty, when one picture serves both themes.
    if (!badge.darkUrl.isEmpty())
        json["url_dark"] = badge.darkUrl;
    return json;
}

static PublicProfileProduct parseProduct(const QJsonObject &product)
{
    // Any kind but "program", an absent one included, makes it a course.
    return {textOf(product["id"]), textOr(product["name"], QCoreApplication::translate("InstructorPublicProfile", "Curso")),
        textOf(product["poster_url"]).trimmed(), product["kind"] == "program"};
}

static QHash<QString, QString> parseSocialLinks(const QJsonObject &links)
{
    QHash<QString, QString> secure;
    for (auto link = links.begin(); link != links.end(); ++link) {
        if (link->toString().startsWith("https://"))
            secure.insert(link.key(), link->toString());
    }
    return secure;
}

InstructorPublicProfile parseInstructorPublicProfile(const QJsonObject &answer)
{
    const auto text = [&answer](const char *key) { return textOf(answer[QLatin1String(key)]).trimmed(); };
    // The fields must stand in the order of their declaration in the struct, or this doesn't
    // compile.
    return {
        .userId = textOf(answer["user_id"]),
        .name = textOr(answer["name"], QCoreApplication::translate("InstructorPublicProfile", "Instructor")),
        .avatarUrl = text("avatar_url"),
        .degreeTitle = text("degree_title"),
        .instructorTitle = text("instructor_title"),
        .instructorLicense = text("instructor_license"),
        .experience = text("experience"),
        .badges = parseEach(answer, "badges", parseProfileBadge),
        .windowTitle = text("window_title"),
        .windowTitleVerified = answer["window_title_verified"].toBool(),
        .windowTitleStatus = text("window_title_status"),
        .windowTitleReviewNote = text("window_title_review_note"),
        .handle = text("handle"),
        .socialLinks = parseSocialLinks(answer["social_links"].toObject()),
        .publishedVideos = int(typed(answer, "published_videos", 0).toDouble()),
        .products = parseEach(answer, "courses", parseProduct),
    };
}

#include "moc_instructorpublicprofile.cpp"
