#include "libraryrow.h"

#include "dates.h"
#include "libraryfolders.h"

static QString extensionOf(const QString &fileName)
{
    const qsizetype dot = fileName.lastIndexOf('.');
    return dot < 0 ? QString() : fileName.mid(dot + 1).toUpper();
}

QString LibraryRow::date() const
{
    return formatLocalDateTime(createdAt);
}

LibraryRow rowOf(const VideoFolder &folder)
{
    return {.id = "folder:" + folder.id, .kind = "folder", .itemId = folder.id, .name = folder.name, .createdAt = folder.createdAt};
}

LibraryRow rowOf(const VideoUpload &upload)
{
    return {
        .id = "upload:" + upload.id,
        .kind = "upload",
        .itemId = upload.id,
        .name = upload.fileName,
        .note = upload.message,
        .extension = extensionOf(upload.fileName),
        .status = upload.state,
        .progress = upload.progress,
        .createdAt = upload.createdAt,
    };
}

LibraryRow rowOf(const LibraryVideo &video, const VideoLock &lock)
{
    return {
        .id = "video:" + video.id,
        .kind = "video",
        .itemId = video.id,
        .name = video.title(),
        .note = video.status == "failed" ? video.errorMessage : QString(),
        .extension = extensionOf(video.fileName),
        .status = video.deliveryDeletedAt.isValid() ? "unavailable" : video.status,
        .lock = lock,
        .createdAt = video.createdAt,
    };
}

void sortVideoRows(QList<LibraryRow> &rows, const QString &key, bool descending)
{
    const auto compare = [&key](const LibraryRow &one, const LibraryRow &other) {
        if (key == "date" && one.createdAt != other.createdAt)
            return one.createdAt < other.createdAt ? -1 : 1;
        const int difference = key == "extension" ? one.extension.compare(other.extension)
            : key == "status"                     ? one.status.compare(other.status)
                                                  : 0;
        return difference ? difference : compareNatural(one.name, other.name);
    };
    // Moving thousands of rows about takes longer than comparing them.
    QList<LibraryRow *> order;
    for (LibraryRow &row : rows)
        order.append(&row);
    std::ranges::stable_sort(order, [&](const LibraryRow *one, const LibraryRow *other) {
        return descending ? compare(*other, *one) < 0 : compare(*one, *other) < 0;
    });
    QList<LibraryRow> sorted;
    sorted.reserve(rows.size());
    for (LibraryRow *row : std::as_const(order))
        sorted.append(std::move(*row));
    rows = sorted;
}

#include "moc_libraryrow.cpp"
