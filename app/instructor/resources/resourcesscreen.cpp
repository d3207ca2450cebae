/*
 * Builds the rows of the resources screen from the library, the uses of files and folders by
 * courses, and the attachments of the open course's forum. Readings store their results in
 * members, and showRows() makes the whole list anew from these, so whatever changes one of them
 * has to call it afterwards. Without a search the rows are the open folder's content; with one
 * they are files from all folders. Changes to files and folders run as the action m_changing, and
 * the list follows when ResourceChanges makes reload() read again.
 */
#include "resourcesscreen.h"

#include "coursedraftsstore.h"
#include "coursesstore.h"
#include "dates.h"
#include "outside.h"
#include "preferences.h"
#include "resourceuploads.h"
#include "snackbars.h"
#include "stepmaterial.h"

static const QString tilesKey = "recursos_vista_iconos";

/// The courses whose steps show a folder to their students, by its id.
static QHash<QString, QList<ResourceUse>> findFolderUses()
{
    QHash<QString, QList<ResourceUse>> uses;
    const auto add = [&uses](const QJsonArray &chapters, const ResourceUse &use) {
        for (const QJsonValue &chapter : chapters) {
            for (const QJsonValue &step : chapter["steps"].toArray()) {
                for (const QString &folder : linkedIds(step["config"]["folders"], "folder_id"))
                    uses[folder].append(use);
            }
        }
    };
    const CoursesStore &courses = shared<CoursesStore>();
    for (const Course &course : courses.all())
        add(course.chapters, {course.name});
    // A draft adds its uses beside those of the published course, and only while it is open and
    // its course is in the store.
    for (const CourseDraft &draft : shared<CourseDraftsStore>().all()) {
        if (const auto course = courses.find(draft.courseId); course && draft.isOpen())
            add(draft.chapters, {course->name, true});
    }
    return uses;
}

// A course that uses something both in its published chapters and in a draft counts as published.
// Uses by A, by A's draft and by B's draft give the courses A and B, but only B among the drafts.
static void nameUses(ResourceRow &row, const QList<ResourceUse> &uses)
{
    QStringList published;
    for (const ResourceUse &use : uses) {
        row.courses.append(use.course);
        (use.isDraft ? row.drafts : published).append(use.course);
    }
    row.courses.removeDuplicates();
    row.drafts.removeIf([&published](const QString &course) { return published.contains(course); });
    row.drafts.removeDuplicates();
}

ResourcesScreenState::ResourcesScreenState() : m_rows({.searched = {&ResourceRow::name}})
{
    // m_searched tells how the present rows were built. It equals query().isEmpty() just when a
    // search has begun or ended since, and only then are other rows needed. Going from "a" to "ab"
    // leaves the rows as they are, since the list does the searching itself.
    connect(&m_rows, &ShownList::turned, this, [this] {
        if (m_searched == query().isEmpty())
            showRows();
        Q_EMIT changed();
    });
    // The stores also change for reasons that don't touch folders. The exchange keeps the new uses
    // and hands back the old ones, so the rows are built again only if the two differ.
    const auto lookForFolders = [this] {
        if (auto uses = findFolderUses(); std::exchange(m_folderUses, uses) != uses)
            showRows();
    };
    connect(&shared<CoursesStore>(), &FlowOwner::changed, this, lookForFolders);
    connect(&shared<CourseDraftsStore>(), &FlowOwner::changed, this, lookForFolders);
    m_folderUses = findFolderUses();
    runDetached(begin());
}

Task<> ResourcesScreenState::begin()
{
    // The course folders are ensured before the first reading, so that it can contain them.
    // Connecting only afterwards keeps changes announced during this step from starting a reading
    // too early.
    co_await whileShown(ensureCourseFolders());
    connect(&shared<ResourceChanges>(), &ResourceChanges::happened, this, &ResourcesScreenState::reload);
    reload();
}

Task<ResourcesScreenState::Loaded> ResourcesScreenState::loadAll()
{
    auto uses = loadResourceUses();
    Loaded loaded;
    loaded.library = co_await loadResourceLibrary();
    loaded.uses = co_await uses;
    co_return std::move(loaded);
}

void ResourcesScreenState::reload()
{
    read(m_reading, loadAll(), [this](const Loaded &loaded) {
        m_library = loaded.library;
        m_uses = loaded.uses;
        // The open folder may be gone from the new library, and then the screen falls back to the
        // top.
        if (!m_library.folder(m_folderId))
            m_folderId.clear();
        showRows();
        const QList<ResourceRow> rows = m_rows.shown();
        // The position is looked up in the shown rows, because opened() speaks of the list as the
        // person sees it. The id is dropped below even if no row has it, for instance after a move
        // to another folder, so that a later reading doesn't jump there.
        const auto made = std::ranges::find(rows, m_newFolderId, &ResourceRow::itemId);
        if (made != rows.end())
            Q_EMIT opened(int(made - rows.begin()));
        m_newFolderId.clear();
        if (isCourse())
            loadAttachments();
    });
}

QString ResourcesScreenState::courseId() const
{
    const ResourceFolder *folder = m_library.folder(m_folderId);
    return folder ? folder->courseId : QString();
}

void ResourcesScreenState::loadAttachments()
{
    // The course is kept with the request, because courseId() may name another one when the answer
    // arrives.
    read(m_attachmentReading, loadForumAttachments(courseId()),
        [this, course = courseId()](const QList<ForumAttachment> &attachments) {
            m_attachments[course] = attachments;
            showRows();
        });
}

QString ResourcesScreenState::totalSize() const
{
    qint64 size = 0;
    for (const ResourceFile &file : m_library.files)
        size += file.size;
    return fileSizeText(size);
}

void ResourcesScreenState::open(const QString &folderId)
{
    // The folder changes before the search is cleared, because clearing can build the rows at once
    // through the turned signal, and they must be those of the new folder.
    const QString before = std::exchange(m_folderId, folderId);
    m_rows.setSearch({});
    m_attachmentReading.forget();
    if (isCourse())
        loadAttachments();
    showRows();
    Q_EMIT changed();
    // Finds the row that the person came out of, however many levels up they went. Going from
    // "Course › Week 1" to the top finds "Course", because "Week 1" lies within it. Going down
    // finds none, and the first row is taken.
    const auto holdsBefore = [this, &before](const ResourceRow &row) {
        return !before.isEmpty() && row.isFolder() && m_library.within(row.itemId).contains(before);
    };
    const QList<ResourceRow> rows = m_rows.shown();
    const auto left = std::ranges::find_if(rows, holdsBefore);
    Q_EMIT opened(left == rows.end() ? 0 : int(left - rows.begin()));
}

void ResourcesScreenState::goUpTo(int depth)
{
    open(m_library.folderAbove(m_folderId, depth));
}

// The prefixes "f:", "a:" and "p:" keep the row ids of folders, files and attachments apart, even
// if their item ids are equal.
static QString rowId(const ResourceFolder &folder)
{
    return "f:" + folder.id;
}

// Climbs from the given folder through its parents until the library knows no further one. Callers
// pass the folder that holds the row, so a folder's own uses don't count here; they are in its
// courses.
QStringList ResourcesScreenState::coursesAround(QString folderId) const
{
    QStringList courses;
    while (const ResourceFolder *folder = m_library.folder(folderId)) {
        for (const ResourceUse &use : m_folderUses.value(folderId))
            courses.append(use.course);
        folderId = folder->parentId;
    }
    courses.removeDuplicates();
    return courses;
}

ResourceRow ResourcesScreenState::folderRow(const ResourceFolder &folder) const
{
    ResourceRow row{.id = rowId(folder), .itemId = folder.id, .name = folder.name};
    row.kind = folder.isCoursesRoot() ? "courses"
        : folder.isSyncedRoot()       ? "drive"
        : folder.courseId.isEmpty()   ? "folder"
                                      : "course";
    row.folderCount = int(std::ranges::count(m_library.folders, folder.id, &ResourceFolder::parentId));
    row.fileCount = int(std::ranges::count(m_library.files, folder.id, &ResourceFile::folderId));
    row.isSynced = folder.isSynced();
    row.isOwn = folder.isOwn();
    // Unlike the two counts, which take in only what lies directly in the folder, the uses are
    // gathered from the whole branch. A folder thus names a course that links just one of its
    // subfolders.
    QList<ResourceUse> uses;
    for (const QString &id : m_library.within(folder.id))
        uses += m_folderUses.value(id);
    nameUses(row, uses);
    row.showing = coursesAround(folder.parentId);
    return row;
}

ResourceRow ResourcesScreenState::fileRow(const ResourceFile &file) const
{
    ResourceRow row{.id = "a:" + file.id, .itemId = file.id, .kind = "file", .name = file.name, .file = file};
    row.date = formatLocalDate(file.createdAt);
    row.isSynced = file.isSynced;
    row.isOwn = !file.isSynced;
    if (m_searched)
        row.place = m_library.pathOf(file.folderId).join(" › ");
    nameUses(row, m_uses.value(file.id));
    row.showing = coursesAround(file.folderId);
    return row;
}

void ResourcesScreenState::showRows()
{
    QList<ResourceRow> rows;
    // Set before the rows are, so that a turn caused by setting them finds the flag up to date and
    // doesn't build them again.
    m_searched = !query().isEmpty();
    if (!m_searched) {
        for (const ResourceFolder &folder : m_library.foldersIn(m_folderId))
            rows.append(folderRow(folder));
    }
    for (const ResourceFile &file : m_searched ? m_library.filesByName() : m_library.filesIn(m_folderId))
        rows.append(fileRow(file));
    // Outside a course the id is empty, and no attachments are kept under that key. Those read
    // earlier for this course show at once, while a new reading is under way.
    const QList<ForumAttachment> attachments = m_searched ? QList<ForumAttachment>() : m_attachments.value(courseId());
    for (const ForumAttachment &attachment : attachments) {
        ResourceRow row = fileRow(attachment.file);
        row.id = "p:" + attachment.file.id;
        row.kind = "attachment";
        row.author = attachment.author;
        row.question = attachment.question;
        row.isOwn = false;
        rows.append(row);
    }
    const auto hasNote = [](const ResourceRow &row) {
        return row.kind == "courses" || row.kind == "drive" || row.kind == "attachment";
    };
    m_notes = m_searched || std::ranges::any_of(rows, hasNote);
    m_rows.set(rows);
}

bool ResourcesScreenState::tiles() const
{
    return preferences().get<bool>(tilesKey);
}

void ResourcesScreenState::setTiles(bool tiles)
{
    preferences().set(tilesKey, tiles);
    Q_EMIT changed();
}

QList<StoredFile> ResourcesScreenState::neighbours(const ResourceRow &row) const
{
    QList<StoredFile> files;
    // Goes by the shown rows, so a preview steps in the order of the list and leaves out what a
    // search hides. Files and attachments don't mix.
    for (const ResourceRow &other : m_rows.shown()) {
        if (other.kind == row.kind)
            files.append(other.file);
    }
    return files;
}

void ResourcesScreenState::upload()
{
    if (!isReadOnly())
        runDetached(pickAndUpload());
}

Task<> ResourcesScreenState::pickAndUpload()
{
    const QString folderId = m_folderId; // the person may go on to another one
    const QStringList paths = co_await whileShown(outside().pickFiles(tr("Subir a Recursos"), {}));
    shared<ResourceUploads>().add(paths, {folderId, {}, {}, {}});
}

void ResourcesScreenState::createFolder(const QString &name)
{
    act(m_changing, [=, this] { return makeFolder(name); });
}

Task<> ResourcesScreenState::makeFolder(QString name)
{
    m_newFolderId = co_await whileShown(createResourceFolder(name, m_folderId));
}

void ResourcesScreenState::renameFolder(const QString &id, const QString &name)
{
    act(m_changing, [=] { return renameResourceFolder(id, name); });
}

void ResourcesScreenState::renameFile(const QString &id, const QString &name)
{
    act(m_changing, [=] { return changeFileName(id, name.trimmed()); });
}

// The parameters are copies, because the coroutine goes on after the caller's references may have
// ended. The message gives the name that the storage answered with, not the one asked for.
Task<> ResourcesScreenState::changeFileName(QString id, QString name)
{
    const QString stored = co_await renameResourceFile(id, name);
    snackBars().show({.text = tr("Ahora se llama \"%1\".").arg(stored)});
}

void ResourcesScreenState::moveFolder(const QString &id, const QString &target)
{
    act(m_changing, [=] { return moveResourceFolder(id, target); });
}

void ResourcesScreenState::moveFile(const QString &id, const QString &target)
{
    act(m_changing, [=, this] { return shiftFile(id, target); });
}

Task<> ResourcesScreenState::shiftFile(QString id, QString target)
{
    // The path is put together before the wait, since a reload can replace m_library during it.
    const QString place = (QStringList{tr("Recursos")} + m_library.pathOf(target)).join(" › ");
    co_await whileShown(moveResourceFile(id, target));
    snackBars().show({.text = tr("Movido a %1.").arg(place)});
}

void ResourcesScreenState::removeFolder(const QString &id)
{
    act(m_changing, [=] { return deleteResourceFolder(id); });
}

void ResourcesScreenState::removeFile(const QString &id)
{
    act(m_changing, [=] { return deleteFile(id); });
}

Task<> ResourcesScreenState::deleteFile(QString id)
{
    co_await deleteResourceFile(id);
    snackBars().show({.text = tr("Archivo eliminado.")});
}

#include "moc_resourcesscreen.cpp"
