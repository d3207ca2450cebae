/*
 * Turns JSON rows of videos and folders into plain values, where a missing text becomes an empty
 * one and a missing number -1, so an incomplete row still parses.
 */
#include "libraryvideo.h"

#include "dates.h"

LibraryVideo parseLibraryVideo(const QJsonObject &row)
{
    // A status outside this list, or none at all, is shown as "processing", so the field holds one
    // of these texts.
    static const QStringList states = {"pending_upload", "uploading", "processing", "ready", "failed", "archived"};
    const QString status = row["bunny_status"].toString();
    // bunny_thumbnail_url wins; thumbnail_url fills in only while that one is empty.
    const QString thumbnail = row["bunny_thumbnail_url"].toString();
    return {
        .id = row["id"].toString(),
        .instructorId = row["instructor_id"].toString(),
        .folderId = row["folder_id"].toString(),
        .fileName = row["file_name"].toString(),
        .displayName = row["display_name"].toString(),
        .status = states.contains(status) ? status : "processing",
        .errorMessage = row["error_message"].toString(),
        .thumbnailUrl = thumbnail.isEmpty() ? row["thumbnail_url"].toString() : thumbnail,
        .durationSeconds = row["duration_seconds"].toInt(-1),
        .fileSizeBytes = row["file_size_bytes"].toInteger(-1),
        .deliveryDeletedAt = parseTimestamp(row["bunny_deleted_at"]),
        .createdAt = parseTimestamp(row["created_at"]),
        .updatedAt = parseTimestamp(row["updated_at"]),
    };
}

VideoFolder parseVideoFolder(const QJsonObject &row)
{
    return {
        .id = row["id"].toString(),
        .parentId = row["parent_id"].toString(),
        .name = row["name"].toString(),
        .createdAt = parseTimestamp(row["created_at"]),
    };
}

#include "moc_libraryvideo.cpp"
