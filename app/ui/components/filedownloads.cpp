/*
 * Downloads files and remembers by id how each one stands. In m_paths a missing entry means not
 * downloaded, an empty path means under way, and any other is where the file was saved. download
 * decides by that whether to start, do nothing or reveal the file, and run writes the outcome
 * back.
 */
#include "filedownloads.h"

#include "flowuser.h"
#include "institutionstorage.h"
#include "outside.h"
#include "refusal.h"
#include "savefile.h"
#include "snackbars.h"

#include <QFileInfo>

QStringList FileDownloads::downloaded() const
{
    QStringList ids;
    for (auto [id, path] : m_paths.asKeyValueRange()) {
        if (!path.isEmpty())
            ids.append(id);
    }
    return ids;
}

void FileDownloads::download(const QString &fileId, const QString &fileName)
{
    const auto known = m_paths.constFind(fileId);
    // A file that is no longer on the disk is fetched again. The empty path is set before the
    // download starts, so that a second click in the meantime does nothing.
    if (known == m_paths.constEnd() || (!known->isEmpty() && !QFileInfo::exists(*known))) {
        set(fileId, QString());
        runDetached(run(this, fileId, fileName));
    } else if (!known->isEmpty()) {
        outside().revealInExplorer(*known);
    }
}

// The guarded pointer and the copied strings let the download go on after the list or the caller's
// strings are gone.
Task<> FileDownloads::run(QPointer<FileDownloads> list, QString fileId, QString fileName)
{
    const FlowUser user;
    QString problem = tr("No se pudo descargar el archivo.");
    try {
        const QString path = co_await downloadInstitutionFile(fileId, fileName, outside().downloadsFolder());
        if (list)
            list->set(fileId, path);
        user.check();
        tellOfFile(tr("%1 guardado en Descargas.").arg(fileName), path);
        co_return;
    } catch (const BackendError &error) {
        // An error coded "request_failed" or without a message keeps the general text.
        if (error.kind == BackendError::Kind::Connection)
            problem = tr("No se pudo descargar. Revisá tu conexión.");
        else if (error.code != "request_failed" && !error.message.isEmpty())
            problem = error.message;
    } catch (const Refusal &refusal) {
        problem = refusal.text();
    } catch (const std::exception &) {
    }
    // Removes the entry, so that the file can be tried again. This precedes the check of the user,
    // so that the file doesn't stay under way whatever comes of it.
    if (list)
        list->set(fileId, std::nullopt);
    user.check();
    snackBars().show({.text = fileName + ": " + problem, .look = SnackBar::Error});
}

void FileDownloads::set(const QString &fileId, const std::optional<QString> &path)
{
    if (path)
        m_paths.insert(fileId, *path);
    else
        m_paths.remove(fileId);
    Q_EMIT changed();
}

#include "moc_filedownloads.cpp"
