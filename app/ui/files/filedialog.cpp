/*
 * Runs a file dialog over one folder at a time. open() and list() both end in read(), which
 * empties the selection, reads the folder on another thread and then fills m_entries, m_note and
 * m_anchor. select() works on those rows, while activate() and accept() either go into a folder or
 * settle m_selection and send accepted(). An empty answer from them means that nothing is in the
 * way, not that a file was accepted: a folder may have been opened instead.
 */
#include "filedialog.h"

#include "dates.h"
#include "names.h"
#include "storedfile.h"

#include <QCoroFuture>
#include <QDir>
#include <QMimeDatabase>
#include <QRegularExpression>
#include <QStandardPaths>

using FolderContent = std::optional<QList<FolderEntry>>;

static QString iconOf(const QFileInfo &file)
{
    if (file.isDir())
        return "folder";
    // The type comes from the name alone, without opening the file: "a.png" is "image/png", and
    // the part before the slash names the icon.
    const QString kind = QMimeDatabase().mimeTypeForFile(file, QMimeDatabase::MatchExtension).name().section('/', 0, 0);
    return kind == "image" || kind == "video" ? kind : "file";
}

/// Folders first, each kind in the order of its names. Nothing when the folder can't be read.
static FolderContent readFolder(const QString &path, const QStringList &patterns, QDir::Filters kinds)
{
    if (!QFileInfo(path).isReadable())
        return std::nullopt;
    // AllDirs keeps folders in the list whatever the patterns say; with plain Dirs, "*.png" would
    // hide the folders one has to go through. An empty list of patterns filters nothing.
    QFileInfoList files = QDir(path).entryInfoList(patterns, kinds | QDir::NoDotAndDotDot);
    std::sort(files.begin(), files.end(), [](const QFileInfo &left, const QFileInfo &right) {
        return left.isDir() == right.isDir() ? nameComesBefore(left.fileName(), right.fileName()) : left.isDir();
    });

    QList<FolderEntry> entries;
    for (const QFileInfo &file : files) {
        const bool isFolder = file.isDir();
        entries.append({.id = file.filePath(),
            .name = file.fileName(),
            .icon = iconOf(file),
            .isFolder = isFolder,
            .size = isFolder ? QString() : fileSizeText(file.size()),
            .modified = formatLocalDate(file.lastModified())});
    }
    return entries;
}

/// On another thread: a folder may be large, or on a computer that doesn't answer.
static Task<FolderContent> readFolderAside(QString path, QStringList patterns, QDir::Filters kinds)
{
    // The lambda holds copies and touches no member, so the dialog can go on to another folder
    // while this one is still being read.
    co_return co_await QtFuture::makeReadyFuture().then(
        QtFuture::Launch::Async, [=] { return readFolder(path, patterns, kinds); });
}

QList<FolderEntry> FileDialogState::places()
{
    const QString home = QDir::homePath();
    QList<FolderEntry> places{{.id = home, .name = tr("Carpeta personal"), .icon = "home"}};
    const auto add = [&](QStandardPaths::StandardLocation location, const QString &name, const QString &icon) {
        const QString path = QStandardPaths::writableLocation(location);
        // A location can be the home folder itself, which is in the list already, or a folder that
        // doesn't exist.
        if (path != home && QFileInfo(path).isDir())
            places.append({.id = path, .name = name, .icon = icon});
    };
    add(QStandardPaths::DesktopLocation, tr("Escritorio"), "monitor");
    add(QStandardPaths::DocumentsLocation, tr("Documentos"), "file-text");
    add(QStandardPaths::DownloadLocation, tr("Descargas"), "download");
    add(QStandardPaths::PicturesLocation, tr("Imágenes"), "image");
    add(QStandardPaths::MoviesLocation, tr("Videos"), "video");
    // Where the desktop puts a drive that was plugged in.
    for (const QString &media : {"/media/" + qEnvironmentVariable("USER"), "/run/media/" + qEnvironmentVariable("USER")}) {
        for (const QFileInfo &drive : QDir(media).entryInfoList(QDir::Dirs | QDir::NoDotAndDotDot))
            places.append({.id = drive.filePath(), .name = drive.fileName(), .icon = "hard-drive"});
    }
    return places;
}

void FileDialogState::setSelectedFile(const QUrl &file)
{
    // Sets only the folder and the name. selectedFile() reads m_selection, so it doesn't give this
    // file back before it is selected or accepted.
    const QFileInfo path(file.toLocalFile());
    m_folder = path.path();
    m_name = path.fileName();
}

QList<QUrl> FileDialogState::selectedFiles() const
{
    QList<QUrl> files;
    for (const QString &path : m_selection)
        files.append(QUrl::fromLocalFile(path));
    return files;
}

void FileDialogState::open(const QString &folder)
{
    // cleanPath gives the path the plain form that the ids of the entries have, so that read() can
    // find the folder left behind. Going up from "/data/photos" to "/data", m_left is
    // "/data/photos" and its row is the one announced.
    m_left = std::exchange(m_folder, QDir::cleanPath(folder));
    runDetached(read());
}

void FileDialogState::list(int filter)
{
    // "Imágenes (*.png *.jpg)"
    static const QRegularExpression patterns("\\(([^)]*)\\)");
    // A filter number out of range or a filter without parentheses gives no patterns, and then no
    // file is left out for its name.
    m_patterns = patterns.match(m_filters.value(filter)).captured(1).split(' ', Qt::SkipEmptyParts);
    runDetached(read());
}

Task<> FileDialogState::read()
{
    // Paths from the former listing must not stay selected, or accept() could hand on files that
    // are no longer in sight.
    m_selection.clear();
    m_loading = true;
    Q_EMIT changed();
    const QDir::Filters kinds = m_mode == OpenFolder ? QDir::AllDirs : QDir::AllDirs | QDir::Files;
    const FolderContent content = co_await whileNewest(m_read, readFolderAside(m_folder, m_patterns, kinds));
    // A folder that can't be read and an empty one both leave no rows; only the note below tells
    // them apart.
    m_entries.set(content.value_or(QList<FolderEntry>()));
    m_loading = false;
    m_note = !content          ? tr("No se puede ver esta carpeta.")
        : !content->isEmpty()  ? QString()
        : m_patterns.isEmpty() ? tr("Esta carpeta está vacía.")
                               : tr("No hay archivos de este tipo en esta carpeta.");
    // Sent before listed(), so that the note and the end of loading are known when a view moves to
    // the row.
    Q_EMIT changed();
    const auto &entries = m_entries.all();
    const auto left =
        std::find_if(entries.begin(), entries.end(), [this](const FolderEntry &entry) { return entry.id == m_left; });
    m_anchor = left == entries.end() ? 0 : int(left - entries.begin());
    Q_EMIT listed(m_anchor);
}

void FileDialogState::select(int row, int modifiers)
{
    const QList<FolderEntry> &entries = m_entries.all();
    // selectAll() in an empty list asks for row -1, which ends here.
    if (row < 0 || row >= entries.size())
        return;
    const FolderEntry &entry = entries[row];
    const bool several = m_mode == OpenFiles;
    // The anchor stays where it is, so another Shift starts from the same row: with anchor 2, row
    // 5 selects 2 to 5, and row 0 after that selects 0 to 2. Folders in the range are left out.
    if (several && modifiers & Qt::ShiftModifier) {
        m_selection.clear();
        for (int i = std::min(row, m_anchor); i <= std::max(row, m_anchor); ++i) {
            if (!entries[i].isFolder)
                m_selection.append(entries[i].id);
        }
    } else {
        // Control toggles the row: removeOne() fails when it wasn't selected, and then it is
        // added.
        if (!several || !(modifiers & Qt::ControlModifier))
            m_selection = {entry.id};
        else if (!m_selection.removeOne(entry.id))
            m_selection.append(entry.id);
        m_anchor = row;
    }
    if (m_mode == SaveFile && !entry.isFolder)
        m_name = entry.name;
    Q_EMIT changed();
}

void FileDialogState::selectAll()
{
    m_anchor = 0;
    select(int(m_entries.all().size()) - 1, Qt::ShiftModifier);
}

int FileDialogState::find(const QString &start) const
{
    const QList<FolderEntry> &entries = m_entries.all();
    for (int row = 0; row < entries.size(); ++row) {
        if (entries[row].name.startsWith(start, Qt::CaseInsensitive))
            return row;
    }
    return -1;
}

bool FileDialogState::openSelected()
{
    // With several selected there is no single folder to go into, and the empty path stands for
    // that.
    const QString folder = m_selection.size() == 1 ? m_selection.first() : QString();
    if (folder.isEmpty() || !QFileInfo(folder).isDir())
        return false;
    open(folder);
    return true;
}

QString FileDialogState::activate(int row)
{
    // The row counts only while nothing is selected. A selected folder is entered here even in
    // OpenFolder mode, where accept() would choose it.
    if (m_selection.isEmpty())
        select(row);
    return openSelected() ? QString() : accept();
}

QString FileDialogState::accept()
{
    if (m_mode == SaveFile)
        return acceptTyped(m_name);
    // With nothing selected, the folder that is open is itself the answer.
    if (m_mode == OpenFolder && m_selection.isEmpty()) {
        m_selection = {m_folder};
        Q_EMIT changed();
    }
    // A lone folder is entered. Where several are selected, the folders are dropped below and the
    // files go on; if no file is left, accepted() isn't sent.
    if (m_mode != OpenFolder && openSelected())
        return {};
    if (m_mode == OpenFiles)
        m_selection.removeIf([](const QString &path) { return QFileInfo(path).isDir(); });
    if (!m_selection.isEmpty())
        Q_EMIT accepted();
    return {};
}

QString FileDialogState::acceptTyped(const QString &path)
{
    QString typed = path.trimmed();
    // QFileInfo doesn't know the shell's sign for the home folder. Only "~" and "~/..." are meant;
    // "~notes" stays an ordinary name.
    if (typed == "~" || typed.startsWith("~/"))
        typed.replace(0, 1, QDir::homePath());
    // A relative path starts from the open folder, an absolute one ignores it.
    const QFileInfo target(QDir(m_folder), typed);
    // A typed folder is opened in every mode, so the checks below deal with paths that aren't an
    // existing folder.
    if (target.isDir()) {
        open(target.filePath());
        return {};
    }
    if (m_mode == OpenFolder || !target.dir().exists())
        return tr("Esa carpeta no existe.");
    if (m_mode != SaveFile && !target.exists())
        return tr("Ese archivo no existe.");
    if (m_mode == SaveFile && !QFileInfo(target.path()).isWritable())
        return tr("No podés guardar en esa carpeta.");
    // An existing file is accepted without a question when saving; System::pickSavePath() asks
    // before it gives out such a path.
    m_selection = {QDir::cleanPath(target.filePath())};
    Q_EMIT accepted();
    return {};
}

#include "moc_filedialog.cpp"
