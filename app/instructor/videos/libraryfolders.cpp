/*
 * Sorts, searches and changes the folders and videos of the library. The questions are answered
 * from VideoFoldersStore alone, without a call to the backend. The changes go to the backend first
 * and reach the stores only from its answer, so a failed call leaves what is shown as it was.
 * Folders know only their parent, so trees and paths are put together anew for each question.
 */
#include "libraryfolders.h"

#include "backendclient.h"
#include "dates.h"
#include "once.h"
#include "videolibrary.h"

#include <QUuid>

namespace {

struct Texts {
    Q_DECLARE_TR_FUNCTIONS(VideoLibrary)
};

// An empty id stands for the top of the library in this code, null in the rows that are sent.
QJsonValue idOrNull(const QString &id)
{
    return id.isEmpty() ? QJsonValue() : id;
}

/// A run of digits as a number, or of anything else as text.
struct Run {
    QStringView text;
    bool isNumber;
};

bool isDigit(QChar letter)
{
    return letter >= '0' && letter <= '9';
}

// Needs at to lie inside the text. "Clase 10" gives "Clase " at 0 and "10" at 6.
Run runAt(QStringView text, qsizetype at)
{
    const bool digits = isDigit(text[at]);
    qsizetype end = at + 1;
    while (end < text.size() && isDigit(text[end]) == digits)
        ++end;
    return {text.mid(at, end - at), digits};
}

/// Without case and accents.
char16_t folded(QChar letter)
{
    // Takes the base letter of a canonical decomposition: "É" becomes "é" and then "e".
    const QChar lower = letter.toLower();
    return lower.decompositionTag() == QChar::Canonical ? lower.decomposition()[0].unicode() : lower.unicode();
}

int compareRuns(const Run &one, const Run &other)
{
    if (one.text == other.text)
        return 0;
    if (one.isNumber && other.isNumber) {
        bool first = false, second = false;
        const qlonglong a = one.text.toLongLong(&first), b = other.text.toLongLong(&second);
        // Equal values are told apart by their length, so "7" comes before "007". A number too
        // long for qlonglong falls through and is compared digit by digit as text.
        if (first && second)
            return a == b ? int(one.text.size() - other.text.size()) : a < b ? -1 : 1;
    }
    const qsizetype shared = std::min(one.text.size(), other.text.size());
    for (qsizetype i = 0; i < shared; ++i) {
        if (const int difference = folded(one.text[i]) - folded(other.text[i]))
            return difference;
    }
    return int(one.text.size() - other.text.size());
}

/// The changed row, shown at once.
Task<> changeFolder(QString id, QJsonObject values, QString action)
{
    VideoFoldersStore &folders = shared<VideoFoldersStore>();
    // The key is made before updated_at is added and holds the first field's name, so a rename and
    // a move of one folder can run together, while a second rename is dropped. It needs at least
    // one value.
    const InFlight changing = folders.begin(values.keys().first() + ':' + id);
    if (!changing)
        co_return;
    values["updated_at"] = changeTime();
    folders.upsert(parseVideoFolder(co_await changeRow(backend().from("video_folders").eq("id", id), values, action)));
}

Task<> changeVideo(QString id, QJsonObject values, QString action)
{
    shared<VideoLibraryStore>().upsert(
        parseLibraryVideo(co_await changeRow(backend().from("videos").eq("id", id), values, action)));
}

}

int compareNatural(QStringView one, QStringView other)
{
    qsizetype at = 0, otherAt = 0;
    // For "Clase 2" and "Clase 10" the runs "Clase " are equal, and then 2 against 10 decides.
    while (at < one.size() && otherAt < other.size()) {
        const Run run = runAt(one, at), otherRun = runAt(other, otherAt);
        if (const int difference = compareRuns(run, otherRun))
            return difference;
        at += run.text.size();
        otherAt += otherRun.text.size();
    }
    // Reached when all shared runs are equal; the text that has ended comes first. "Clase" against
    // "Clase2" gives 0 - 1 = -1.
    return int(one.size() - at) - int(other.size() - otherAt);
}

QList<VideoFolder> childFoldersOf(const QString &parentId)
{
    QList<VideoFolder> children = shared<VideoFoldersStore>().all();
    children.removeIf([&parentId](const VideoFolder &folder) { return folder.parentId != parentId; });
    std::ranges::stable_sort(
        children, [](const QString &one, const QString &other) { return compareNatural(one, other) < 0; }, &VideoFolder::name);
    return children;
}

QString findChildFolderByName(const QString &parentId, const QString &name)
{
    // Ignores case and outer spaces but not accents, unlike the sorting: "Árbol" does not find
    // "Arbol". Of several matches the first in natural order wins.
    for (const VideoFolder &folder : childFoldersOf(parentId)) {
        if (folder.name.trimmed().compare(name.trimmed(), Qt::CaseInsensitive) == 0)
            return folder.id;
    }
    return {};
}

QSet<QString> folderTree(const QString &id)
{
    // Indexed by parent once, so that the walk below need not search all folders at every step.
    QMultiHash<QString, QString> children;
    for (const VideoFolder &folder : shared<VideoFoldersStore>().all())
        children.insert(folder.parentId, folder.id);
    QSet<QString> tree;
    for (QStringList left{id}; !left.isEmpty();) {
        const QString next = left.takeLast();
        // Without this check, folders that lie in each other would keep the loop running forever.
        if (tree.contains(next))
            continue;
        tree.insert(next);
        left += children.values(next);
    }
    return tree;
}

QList<VideoFolder> folderPath(const QString &id)
{
    constexpr int deepest = 50; // folders that lie in each other have no top
    QList<VideoFolder> path;
    // Climbs until a parent is not in the store, as with the empty one of a top folder. An unknown
    // id gives an empty path.
    for (auto folder = shared<VideoFoldersStore>().find(id); folder && path.size() < deepest;
        folder = shared<VideoFoldersStore>().find(folder->parentId))
        path.prepend(*folder);
    return path;
}

QString folderPathText(const QString &id)
{
    QStringList names{Texts::tr("Mis videos")};
    for (const VideoFolder &folder : folderPath(id))
        names.append(folder.name);
    return names.join(" › ");
}

Task<QString> createVideoFolder(QString name, QString parentId)
{
    VideoFoldersStore &folders = shared<VideoFoldersStore>();
    // A second call with the same parent and name during the first returns an empty id, which
    // callers have to tell from a new folder.
    const InFlight creating = folders.begin("create:" + parentId + ':' + name);
    if (!creating)
        co_return QString();
    const QString me = backend().currentUserId();
    const QJsonObject row{{"id", idOfNew("video folder " + parentId + ' ' + name)}, {"instructor_id", me}, {"name", name},
        {"parent_id", idOrNull(parentId)}};
    const VideoFolder folder =
        parseVideoFolder(co_await makeRow(backend().from("video_folders"), row, Texts::tr("crear la carpeta")));
    folders.upsert(folder);
    co_return QString(folder.id);
}

Task<> renameVideoFolder(QString id, QString name)
{
    return changeFolder(id, {{"name", name}}, Texts::tr("renombrar la carpeta"));
}

Task<> moveVideoFolder(QString id, QString parentId)
{
    // The tree includes the folder itself, so moving it into itself is refused too. This goes by
    // the folders in the store.
    if (folderTree(id).contains(parentId)) {
        throw Refusal([] { return Texts::tr("Una carpeta no puede ir dentro de sí misma."); });
    }
    co_await changeFolder(id, {{"parent_id", idOrNull(parentId)}}, Texts::tr("mover la carpeta"));
}

Task<> deleteVideoFolder(QString id)
{
    VideoFoldersStore &folders = shared<VideoFoldersStore>();
    const InFlight deleting = folders.begin("delete:" + id);
    if (!deleting)
        co_return;
    // Gathered before the row is removed, while the store still links the folders. The request
    // names only the top one; those below leave the store in the loop.
    const QSet<QString> tree = folderTree(id);
    co_await removeRow(backend().from("video_folders").eq("id", id), Texts::tr("eliminar la carpeta"));
    for (const QString &gone : tree)
        folders.remove(gone);
}

Task<> renameLibraryVideo(QString id, QString name)
{
    // Sends only display_name; withoutKnownVideos() goes by the file name instead.
    return changeVideo(id, {{"display_name", name}}, Texts::tr("renombrar el video"));
}

Task<> moveLibraryVideo(QString id, QString folderId)
{
    return changeVideo(id, {{"folder_id", idOrNull(folderId)}}, Texts::tr("mover el video"));
}
