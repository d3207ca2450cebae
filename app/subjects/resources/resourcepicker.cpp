/*
 * Walks through the folders of a resource library and gathers a choice of files. load() replaces
 * m_library as a whole; the path, the sizes and the entries are worked out from it and from
 * m_folderId, and showFolder() rebuilds the list for the view. upload() sends files into the
 * folder that was open when it began, loads the library again and selects what arrived. Uploads
 * that broke off wait in m_broken until the next upload or the end of the picker.
 */
#include "resourcepicker.h"

#include "backendclient.h"
#include "flowuser.h"
#include "outside.h"
#include "pictures.h"
#include "snackbars.h"

#include <QFileInfo>

ResourcePicker::~ResourcePicker()
{
    // The ids are known only to this object. The dropping runs detached and uses none of its
    // members, so it can outlast it.
    dropBrokenUploads();
}

void ResourcePicker::start(const QString &courseId, const QString &folderName)
{
    m_courseId = courseId;
    m_courseName = folderName;
    runDetached(begin());
}

Task<> ResourcePicker::begin()
{
    m_reading.busy = true; // while the course's folder is being made
    Q_EMIT changed();
    // Awaited before load(), so that a folder just made is in the library when firstFolder() looks
    // for it.
    if (!m_courseId.isEmpty())
        co_await whileShown(ensureCourseFolders());
    co_await load();
}

// The course's own folder wins over one with the right name. The name counts only at the top and
// regardless of case, so " Física " finds "física". An empty result means the top.
QString ResourcePicker::firstFolder() const
{
    // Without the check for an empty id, a folder that belongs to no course would match when no
    // course was given.
    const auto isCourse = [this](const ResourceFolder &folder) { return !m_courseId.isEmpty() && folder.courseId == m_courseId; };
    const auto isNamed = [name = m_courseName.trimmed().toLower()](const ResourceFolder &folder) {
        return !name.isEmpty() && folder.parentId.isEmpty() && folder.name.toLower() == name;
    };
    auto first = std::ranges::find_if(m_library.folders, isCourse);
    if (first == m_library.folders.end())
        first = std::ranges::find_if(m_library.folders, isNamed);
    return first == m_library.folders.end() ? QString() : first->id;
}

void ResourcePicker::reload()
{
    runDetached(load());
}

Task<> ResourcePicker::load()
{
    return read(m_reading, loadResourceLibrary(), [this](const ResourceLibrary &library) {
        m_library = library;
        // The first load chooses the folder to begin in. Later ones stay in the open folder, or
        // return to the top when it no longer exists.
        if (!m_reading.loaded)
            m_folderId = firstFolder();
        else if (!m_library.folder(m_folderId))
            m_folderId.clear();
        showFolder();
    });
}

QStringList ResourcePicker::path() const
{
    return m_library.pathOf(m_folderId);
}

void ResourcePicker::open(const QString &folderId)
{
    m_folderId = folderId;
    showFolder();
    Q_EMIT changed();
}

void ResourcePicker::goUpTo(int depth)
{
    open(m_library.folderAbove(m_folderId, depth));
}

void ResourcePicker::showFolder()
{
    QList<ResourceEntry> entries;
    for (const ResourceFolder &folder : m_library.foldersIn(m_folderId))
        entries.append({.id = folder.id, .name = folder.name, .isFolder = true, .file = {}});
    for (const ResourceFile &file : m_library.filesIn(m_folderId)) {
        // With m_foldersOnly, files are listed everywhere except at the top and m_imagesOnly has
        // no say. Otherwise all files are listed, or just pictures with m_imagesOnly.
        if (m_foldersOnly ? !m_folderId.isEmpty() : !m_imagesOnly || file.kind() == "picture")
            entries.append({.id = file.id, .name = file.name, .isFolder = false, .file = file});
    }
    m_entries.set(entries);
}

QList<ResourceFile> ResourcePicker::readyFiles() const
{
    QList<ResourceFile> files = m_library.files;
    // The set of folders is worked out once in the capture and not again for each file.
    files.removeIf([inside = m_library.within(m_folderId)](
                       const ResourceFile &file) { return !file.isReady || !inside.contains(file.folderId); });
    return files;
}

QString ResourcePicker::folderSize() const
{
    qint64 size = 0;
    for (const ResourceFile &file : readyFiles())
        size += file.size;
    return fileSizeText(size);
}

// Toggling a selected file takes it out. When only one may be chosen, another file replaces it:
// with "a" selected, "b" leaves just "b".
void ResourcePicker::toggle(const QString &fileId)
{
    if (!m_selected.removeOne(fileId)) {
        if (!m_multiple)
            m_selected.clear();
        m_selected.append(fileId);
    }
    Q_EMIT changed();
}

QList<StoredFile> ResourcePicker::chosen() const
{
    QList<StoredFile> files;
    // Goes through the library and not through m_selected, so the order is the library's and ids
    // whose file is gone are left out.
    for (const ResourceFile &file : m_library.files) {
        if (m_selected.contains(file.id))
            files.append(file);
    }
    return files;
}

QList<StoredFile> ResourcePicker::listed() const
{
    QList<StoredFile> files;
    for (const ResourceEntry &entry : all()) {
        if (!entry.isFolder)
            files.append(entry.file);
    }
    return files;
}

void ResourcePicker::upload()
{
    if (!isReadOnly())
        act(m_uploading, [this] { return sendPicked(); });
}

void ResourcePicker::dropBrokenUploads()
{
    // The list is emptied before the first drop starts, so no id is dropped twice.
    for (const QString &fileId : std::exchange(m_broken, {}))
        runDetached(dropUnfinishedUpload(fileId));
}

Task<> ResourcePicker::sendPicked()
{
    const QString folderId = m_folderId; // the person may go on to another one
    const QString title = tr("Subir a Recursos");
    const QStringList filters = m_imagesOnly ? QStringList{tr("Imágenes") + " (*.png *.jpg *.jpeg *.webp)"} : QStringList();
    QStringList paths;
    if (m_multiple)
        paths = co_await choice(m_uploading, outside().pickFiles(title, filters));
    else if (const QString path = co_await choice(m_uploading, outside().pickFile(title, filters)); !path.isEmpty())
        paths.append(path);

    dropBrokenUploads();
    // What was asked for is sent also when the picker has closed, but nothing of it for another user.
    const QPointer shown(this);
    const FlowUser user;
    // Copied like the folder, because members can't be read in the loop once the picker is gone.
    const bool imagesOnly = m_imagesOnly;
    QStringList sent;
    QStringList failures;
    for (int i = 0; i < paths.size() && user.isHere(); ++i) {
        const auto progress = [this, shown, i, count = paths.size()](double fraction) {
            // Has to come before any member is touched, since the upload may report after the
            // picker has closed.
            if (!shown)
                return;
            // Files count equally whatever their size: half of the second of four gives (1 + 0.5)
            // / 4 = 0.375.
            m_progress = (i + fraction) / double(count);
            Q_EMIT changed();
        };
        progress(0);
        QString begun;
        // Notes the id as soon as the upload has begun, so that the catch below knows what to
        // drop. It stays empty when the file failed before that.
        const auto started = [&begun](const StartedUpload &upload) { begun = upload.fileId; };
        // A failure is noted by file name and the loop goes on with the next file.
        try {
            if (imagesOnly)
                co_await requirePicture(paths[i]);
            sent.append(co_await uploadResource(paths[i], folderId, {.progress = progress, .started = started}));
        } catch (const std::exception &error) {
            // With the picker closed nobody would come back to m_broken, so the part is dropped at
            // once.
            if (!begun.isEmpty() && shown)
                m_broken.append(begun); // for later: there may be no connection now
            else if (!begun.isEmpty())
                runDetached(dropUnfinishedUpload(begun));
            failures.append(QFileInfo(paths[i]).fileName() + ": " + errorUserText(error));
        }
    }
    // The code below uses members, so the flow ends here for a closed picker. Its failures go to a
    // snack bar, as there is no picker left to show them.
    if (!shown) {
        if (!failures.isEmpty() && user.isHere())
            snackBars().show(failures.join('\n'), SnackBars::Error);
        throw FlowEnded{};
    }
    if (!sent.isEmpty()) {
        // Loaded before selecting, so that chosen() finds the new ids in the library. A single
        // choice takes just the first file sent.
        co_await whileShown(load());
        m_selected = m_multiple ? m_selected + sent : sent.mid(0, 1);
    }
    // Thrown last, so the files that got through are already listed and selected.
    if (!failures.isEmpty())
        throw Refusal([text = failures.join('\n')] { return text; });
}

#include "moc_resourcepicker.cpp"
