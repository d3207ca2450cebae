/*
 * Turns rows into folders and files and answers questions about the tree they form. The folders
 * are a flat list linked by parentId, so the questions are answered by searching that list, and
 * lists for showing are copies sorted by name. An empty id stands for the top. Walks along the
 * parents stop at a bound, since these could form a circle.
 */
#include "resourcelibrary.h"

#include "dates.h"
#include "fields.h"
#include "names.h"

#include <QVariantMap>

constexpr int deepest = 50; // folders could go round in a circle

ResourceFile parseResourceFile(const QJsonObject &row)
{
    ResourceFile file{parseStoredFile(row, "original_name")};
    file.folderId = textOf(row["folder_id"]);
    file.createdAt = parseTimestamp(row["created_at"]);
    file.isSynced = !textOf(row["onedrive_item_id"]).isEmpty();
    return file;
}

ResourceFolder parseResourceFolder(const QJsonObject &row)
{
    return {.id = required(row, "id"),
        .name = textOf(row["name"]),
        .parentId = textOf(row["parent_id"]),
        .courseId = textOf(row["course_id"]),
        .systemKind = textOf(row["system_kind"])};
}

template <class Record> static void sortByName(QList<Record> &records)
{
    std::ranges::stable_sort(records, nameComesBefore, &Record::name);
}

const ResourceFolder *ResourceLibrary::folder(const QString &id) const
{
    // The pointer goes into the list of folders and holds until that list changes.
    const auto found = std::ranges::find(folders, id, &ResourceFolder::id);
    return found == folders.end() ? nullptr : &*found;
}

QList<ResourceFolder> ResourceLibrary::foldersIn(const QString &folderId) const
{
    QList<ResourceFolder> inside;
    std::ranges::copy_if(
        folders, std::back_inserter(inside), [&folderId](const ResourceFolder &folder) { return folder.parentId == folderId; });
    sortByName(inside);
    // Sorted a second time by rank alone; being stable, this keeps the order by name among folders
    // of equal rank.
    const auto rank = [](const ResourceFolder &folder) { return folder.isCoursesRoot() ? 0 : folder.isSyncedRoot() ? 1 : 2; };
    std::ranges::stable_sort(inside, {}, rank);
    return inside;
}

QList<ResourceFile> ResourceLibrary::filesIn(const QString &folderId) const
{
    QList<ResourceFile> inside;
    std::ranges::copy_if(
        files, std::back_inserter(inside), [&folderId](const ResourceFile &file) { return file.folderId == folderId; });
    sortByName(inside);
    return inside;
}

QList<ResourceFile> ResourceLibrary::filesByName() const
{
    QList<ResourceFile> sorted = files;
    sortByName(sorted);
    return sorted;
}

QSet<QString> ResourceLibrary::within(const QString &folderId) const
{
    QSet<QString> inside{folderId};
    // Goes over the list until a pass adds nothing, because a child may stand before its parent.
    // With C in B and B in A, listed as C, B, A, the first pass from A adds B, the second adds C,
    // and the third ends it.
    for (qsizetype before = 0; before != inside.size();) {
        before = inside.size();
        for (const ResourceFolder &folder : folders) {
            if (inside.contains(folder.parentId))
                inside.insert(folder.id);
        }
    }
    return inside;
}

QStringList ResourceLibrary::pathOf(const QString &folderId) const
{
    QStringList names;
    // Ends at the top, at a parent that isn't in the list, or after 50 names when the folders form
    // a circle.
    for (const ResourceFolder *at = folder(folderId); at && names.size() < deepest; at = folder(at->parentId))
        names.prepend(at->name);
    return names;
}

QString ResourceLibrary::folderAbove(const QString &folderId, int depth) const
{
    const ResourceFolder *at = folder(folderId);
    // For C in B in A the path has 3 names: depth 1 goes up 2 steps to A, and depth 3 stays at C.
    // A depth beyond the path gives the folder itself, and depth 0 the empty id.
    for (qsizetype up = pathOf(folderId).size() - depth; at && up > 0; --up)
        at = folder(at->parentId);
    return at && depth > 0 ? at->id : QString();
}

QVariantList ResourceLibrary::targets(const QString &withoutFolder) const
{
    QVariantList targets{QVariantMap{{"id", QString()}, {"name", QString()}, {"depth", 0}}};
    const auto add = [&](const auto &add, const QString &parentId, int depth) -> void {
        for (const ResourceFolder &folder : foldersIn(parentId)) {
            const bool isCourses = folder.isCoursesRoot() && !withoutFolder.isEmpty();
            // Passing over a folder leaves out all below it too, since add() then isn't called for
            // its id.
            if (folder.isSynced() || folder.id == withoutFolder || isCourses || depth > deepest)
                continue;
            targets.append(QVariantMap{{"id", folder.id}, {"name", folder.name}, {"depth", depth}});
            add(add, folder.id, depth + 1);
        }
    };
    add(add, QString(), 1);
    return targets;
}

bool isReadOnly(const ResourceLibrary &library, const QString &folderId)
{
    const ResourceFolder *folder = library.folder(folderId);
    // An id that isn't in the list counts as read-only; the top, with its empty id, doesn't.
    return folder ? folder->isSynced() : !folderId.isEmpty();
}
