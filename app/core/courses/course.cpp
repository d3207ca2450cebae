/*
 * Turns the backend's JSON rows into Course values, with the embedded presentation read by a
 * function of its own. Most absent keys become empty, false or zero, while a few states get a
 * named default, so that the rest of the program needn't tell a missing value from a plain one.
 */
#include "course.h"

#include "dates.h"
#include "fields.h"

CoursePresentation parseCoursePresentation(const QJsonValue &value)
{
    const auto text = [&value](const char *key) { return textOf(value[QLatin1String(key)]).trimmed(); };
    // Compared exactly: "Avanzado" with a capital is none of the three words and reads as absent.
    const QString level = value["level"].toString();
    return {
        .category = text("category"),
        .tagline = text("tagline"),
        .level = QStringList{"inicial", "intermedio", "avanzado"}.contains(level) ? level : QString(),
        .durationHours = value["duration_hours"].toVariant().toDouble(),
        .learnings = textsOf(value["learnings"]),
        .requirements = textsOf(value["requirements"]),
        .copyrightRegistration = text("copyright_reg"),
        .trailerVideoId = text("trailer_video_id"),
        .storeTitle = text("store_title"),
        .posterLine1 = text("poster_line_1"),
        .posterLine2 = text("poster_line_2"),
        .customPosterTitle = value["poster_title"].toString() == "custom",
    };
}

Course parseCourse(const QJsonObject &row)
{
    // The named defaults also replace null, but not an empty string. Without an approval status a
    // course is a draft, so isApprovedOf refuses it. hasContents asks for the key and not for its
    // value, which tells a row fetched without chapters from a course that has none.
    // institutionName isn't read here and stays empty.
    return {
        .id = row["id"].toString(),
        .name = row["name"].toString(),
        .description = row["description"].toString(),
        .institutionId = row["organization_id"].toString(),
        .createdBy = row["created_by"].toString(),
        .assignedInstructorId = row["assigned_instructor_id"].toString(),
        .origin = row["origin"].toString("institution"),
        .approvalStatus = row["approval_status"].toString("draft"),
        .approvalFeedback = row["approval_feedback"].toString(),
        .lifecycleState = row["lifecycle_state"].toString("active"),
        .isArchived = row["is_archived"].toBool(),
        .isPublished = row["is_published"].toBool(),
        .inCatalog = row["in_catalog"].toBool(),
        .storeVisible = row["store_visible"].toBool(),
        .pricingPlanId = row["pricing_plan_id"].toString(),
        .contentModel = row["content_model"].toString("fixed"),
        .modality = row["modality"].toString("asincronico"),
        .iconUrl = row["icon_url"].toString(),
        .thumbnailUrl = row["thumbnail_url"].toString(),
        .posterUrl = row["poster_url"].toString(),
        .titleLogoUrl = row["title_logo_url"].toString(),
        .presentation = parseCoursePresentation(row["presentation"]),
        .chapters = row["chapters"].toArray(),
        .hasContents = row.contains("chapters"),
        .createdAt = parseTimestamp(row["created_at"]),
        .updatedAt = parseTimestamp(row["updated_at"]),
    };
}

#include "moc_course.cpp"
