/*
 * Turns rows from the backend into StoredFile values and lists them by id, by course folder or by
 * assignment key. The listings are coroutines that all pass their rows through parseStoredFile(),
 * so a status means the same everywhere. Their parameters are values, because a reference could
 * dangle once the caller goes on while they wait.
 */
#include "storedfile.h"

#include "allrows.h"
#include "backendclient.h"
#include "fields.h"
#include "numbers.h"

#include <QFileInfo>
#include <list>

constexpr int keysAtOnce = 100; // in an address, which may not be much longer

QString fileKind(const QString &name)
{
    static const QHash<QString, QString> kinds{{"png", "picture"}, {"jpg", "picture"}, {"jpeg", "picture"}, {"webp", "picture"},
        {"mp4", "video"}, {"m4v", "video"}, {"webm", "video"}, {"mov", "video"}, {"m4a", "sound"}, {"mp3", "sound"},
        {"wav", "sound"}, {"aac", "sound"}};
    // Only the last suffix counts, in any case: "clase.final.MP4" is a video, and a name without a
    // suffix a plain file.
    return kinds.value(QFileInfo(name).suffix().toLower(), "file");
}

QString fileSizeText(qint64 bytes)
{
    constexpr double kilo = 1024, mega = kilo * 1024;
    if (bytes < kilo)
        return QString::number(bytes) + " B";
    // Whole kilobytes, rounded: 1536 bytes are 1.5 and show as 2 KB, while 1572864 bytes show one
    // decimal, as 1.5 MB.
    if (bytes < mega)
        return QString::number(qRound64(bytes / kilo)) + " KB";
    return formatOneDecimal(bytes / mega) + " MB";
}

StoredFile parseStoredFile(const QJsonObject &row, const char *nameColumn)
{
    static const QStringList missing{"pending", "rejected"}, examined{"uploaded", "scanning"};
    const QString status = textOf(row["status"]);
    const QString name = textOf(row[QLatin1String(nameColumn)]);
    return {.id = textOf(row["id"]),
        .name = name.isEmpty() ? QCoreApplication::translate("StoredFile", "archivo") : name,
        .size = qint64(row["size_bytes"].toDouble()),
        .folder = textOf(row["rel_path"]),
        .isReady = !missing.contains(status) && !examined.contains(status),
        .hasArrived = !missing.contains(status)};
}

Task<QList<StoredFile>> listResourceFilesByIds(QStringList ids)
{
    // Whatever isn't a row id is left out, and when nothing remains the backend isn't asked.
    ids.removeIf([](const QString &id) { return !isRowId(id); });
    QList<StoredFile> files;
    if (ids.isEmpty())
        co_return files;
    const QJsonValue rows = co_await backend().call("get_resource_files", {{"p_ids", QJsonArray::fromStringList(ids)}});
    for (const QJsonValue &row : rows.toArray())
        files.append(parseStoredFile(row.toObject()));
    co_return std::move(files);
}

// The colon matters to newsSince(): a key with one that is missing later is told as gone, under
// the name kept here.
QJsonObject seenFiles(const QString &column, const QList<StoredFile> &files)
{
    QJsonObject seen;
    for (const StoredFile &file : files) {
        if (file.hasArrived)
            seen[column + ':' + file.id] = file.name;
    }
    return seen;
}

Task<StoredFolder> listCourseFolderFiles(QString courseId, QString folderId)
{
    Pages rows("get_course_folder_files", {{"p_course", courseId}, {"p_folder", folderId}});
    StoredFolder folder{.id = folderId};
    for (const QJsonValue &row : co_await allRows(std::move(rows))) {
        folder.files.append(parseStoredFile(row.toObject()));
        // The name comes with the rows, so a folder without files keeps an empty one.
        if (const QString name = textOf(row["root_name"]); !name.isEmpty())
            folder.name = name;
    }
    co_return std::move(folder);
}

Task<QHash<QString, QList<StoredFile>>> listAssignmentFiles(QStringList keys, QString fileType, QString courseId)
{
    std::list<Task<QJsonArray>> batches;
    // 250 keys make batches of 100, 100 and 50. The keys should be distinct, as one repeated in
    // another batch would get its files twice.
    for (int i = 0; i < keys.size(); i += keysAtOnce) {
        TableQuery query = backend()
                               .from("org_storage_files")
                               .select("id, original_name, size_bytes, status, assignment_key, created_at")
                               .in("assignment_key", keys.mid(i, keysAtOnce))
                               .eq("file_type", fileType);
        if (!courseId.isEmpty())
            query.eq("course_id", courseId);
        // The id settles the order of files created at the same moment.
        batches.push_back(allRows(query, {"created_at", "id"}));
    }
    QHash<QString, QList<StoredFile>> files;
    for (Task<QJsonArray> &batch : batches) {
        for (const QJsonValue &row : co_await batch)
            files[textOf(row["assignment_key"])].append(parseStoredFile(row.toObject(), "original_name"));
    }
    co_return std::move(files);
}

#include "moc_storedfile.cpp"
