/*
 * Loads the signed-in instructor's finished resource files once and narrows them down in memory.
 * reload() fills m_all, and filter() derives the visible rows from it whenever the files, the
 * query or the picture switch change, without asking the backend again.
 */
#include "storedfilesdialog.h"

#include "backendclient.h"

static Task<QList<StoredFile>> loadMyFiles()
{
    const QJsonArray rows = co_await backend()
                                .from("org_storage_files")
                                .select("id, original_name, size_bytes")
                                .eq("instructor_id", backend().currentUserId())
                                .eq("file_type", "resource")
                                .eq("status", "ready")
                                .order("original_name")
                                .rows();
    QList<StoredFile> files;
    for (const QJsonValue &row : rows) {
        files.append({.id = row["id"].toString(), .name = row["original_name"].toString(),
            .size = row["size_bytes"].toInteger()});
    }
    co_return QList<StoredFile>(files);
}

StoredFilesDialogState::StoredFilesDialogState()
{
    // Connected before the first load; both filter properties share this signal.
    connect(this, &StoredFilesDialogState::filterChanged, this, &StoredFilesDialogState::filter);
    reload();
}

void StoredFilesDialogState::reload()
{
    read(m_reading, loadMyFiles(), [this](const QList<StoredFile> &files) {
        m_all = files;
        filter();
    });
}

void StoredFilesDialogState::filter()
{
    // Works on a copy, so that a shorter query can bring files back. An empty query is contained
    // in any name and hides nothing.
    QList<StoredFile> files = m_all;
    files.removeIf([this](const StoredFile &file) {
        return !file.name.contains(m_query, Qt::CaseInsensitive) || (m_picturesOnly && file.kind() != "picture");
    });
    m_files.set(files);
}
