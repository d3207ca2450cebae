/*
 * Reads and changes the signed-in instructor's resources through the backend's tables and
 * functions. Loads parse the rows into records. Changes send their request and then call
 * tellOfChange(), by which ResourceChanges makes its listeners read anew; several do so from a
 * scope guard, so that it happens after a failure as well. Renaming and moving a file also pass a
 * function that reads the row to find out whether the change has been made.
 */
#include "resourcestorage.h"

#include "allrows.h"
#include "applog.h"
#include "dates.h"
#include "fields.h"
#include "institutionstorage.h"
#include "once.h"
#include "refusedanswer.h"

#include <QFileInfo>
#include <QUuid>

constexpr int longestName = 120;

namespace {

struct Texts {
    Q_DECLARE_TR_FUNCTIONS(Resources)
};

// Texts for the person by the backend's codes. QT_TRANSLATE_NOOP marks them for translation but
// leaves them as they are here.
const RefusalTexts refusals{"Resources",
    {
        {"folder_in_use", QT_TRANSLATE_NOOP("Resources", "Un curso usa esta carpeta. Sacala del curso antes de borrarla.")},
        {"folder_not_owned", QT_TRANSLATE_NOOP("Resources", "La carpeta no existe o no es tuya.")},
        {"onedrive_managed", QT_TRANSLATE_NOOP("Resources", "Este archivo viene de OneDrive: se cambia en OneDrive.")},
    }};

QString requireUser()
{
    const QString userId = backend().currentUserId();
    // The text is given as a function, so that it can follow the language at the time it is shown.
    if (userId.isEmpty())
        throw Refusal([] { return Texts::tr("Iniciá sesión para usar tus Recursos."); });
    return userId;
}

QString folderName(const QString &name)
{
    // Trimmed again after the cut, which may fall right behind a space: 119 letters, a space and
    // more text give the 119 letters alone.
    const QString trimmed = name.trimmed().left(longestName).trimmed();
    if (trimmed.isEmpty())
        throw Refusal([] { return Texts::tr("Poné un nombre."); });
    return trimmed;
}

void tellOfChange()
{
    shared<ResourceChanges>().tell();
}

}

ResourceChanges::ResourceChanges()
{
    m_pause.setSingleShot(true);
    m_pause.setInterval(1000);
    // When the pause ends with a change untold, tell() runs again and starts the next pause, so a
    // long series keeps being told. With nothing untold the timer rests.
    connect(&m_pause, &QTimer::timeout, this, [this] {
        if (std::exchange(m_isOutdated, false))
            tell();
    });
}

void ResourceChanges::tell()
{
    // With changes at 0, 0.2 and 0.7 seconds, the first is told at once, the other two set the
    // mark, and one signal for both follows at about 1 second.
    m_isOutdated = m_pause.isActive();
    if (m_isOutdated)
        return;
    // Started before the signal, so that a change made by a receiver waits for the pause instead
    // of signalling again from within.
    m_pause.start();
    Q_EMIT happened();
}

Task<ResourceLibrary> loadResourceLibrary()
{
    const QString userId = requireUser();
    auto folders = allRows(
        backend().from("resource_folders").select("id, name, parent_id, course_id, system_kind").eq("instructor_id", userId));
    // Files that are being deleted or were rejected are left out. Those with another status, such
    // as pending, are part of the library.
    auto files = allRows(backend()
            .from("org_storage_files")
            .select("id, original_name, size_bytes, folder_id, status, created_at, onedrive_item_id")
            .eq("file_type", "resource")
            .eq("instructor_id", userId)
            .neq("status", "deleting")
            .neq("status", "rejected"));
    ResourceLibrary library;
    library.folders = parseRows(co_await folders, parseResourceFolder);
    library.files = parseRows(co_await files, parseResourceFile);
    // Newest first. The library's own sorting by name is stable, so files of the same name keep
    // this order there.
    std::ranges::stable_sort(library.files, std::greater(), &ResourceFile::createdAt);
    co_return std::move(library);
}

Task<QHash<QString, QList<ResourceUse>>> loadResourceUses()
{
    const QJsonArray rows = co_await allRows(Pages("my_resource_links"));
    QHash<QString, QList<ResourceUse>> uses;
    for (const QJsonValue &row : rows) {
        const QString course = textOf(row["course_name"]);
        // A file can be used in several places, so each row adds to the list of its file. Anything
        // but a true pending_draft counts as no draft.
        uses[textOf(row["file_id"])].append(
            {.course = course.isEmpty() ? Texts::tr("Curso") : course, .isDraft = row["pending_draft"] == QJsonValue(true)});
    }
    co_return std::move(uses);
}

Task<QList<ForumAttachment>> loadForumAttachments(QString courseId)
{
    const QJsonArray rows = co_await allRows(Pages("course_folder_contents", {{"p_course", courseId}}));
    QList<ForumAttachment> attachments;
    for (const QJsonValue &item : rows) {
        if (item["kind"] != "forum")
            continue;
        ForumAttachment attachment{
            .file = {parseStoredFile(item.toObject())}, .question = textOf(item["place"]), .author = textOf(item["author"])};
        // Replaces the id that parseStoredFile() took from the row, so that the attachment refers
        // to the stored file.
        attachment.file.id = textOf(item["file_id"]);
        attachment.file.createdAt = parseTimestamp(item["created_at"]);
        attachments.append(attachment);
    }
    co_return std::move(attachments);
}

Task<> ensureCourseFolders()
{
    // The failure ends here so that callers go on: courseFolderOf() can still find a folder that
    // was made before.
    try {
        const QJsonValue made = co_await backend().call("ensure_my_course_folders");
        // When no folder was made, listeners have nothing new to read and aren't told.
        if (made.toDouble() > 0)
            tellOfChange();
    } catch (const std::exception &error) {
        debugLog("RECURSOS", QString("ensure_my_course_folders: ") + error.what());
    }
}

Task<QString> courseFolderOf(QString courseId)
{
    if (!isRowId(courseId))
        co_return QString();
    co_await ensureCourseFolders();
    try {
        // requireUser() is called within the try, so being signed out also gives an empty id and a
        // line in the log.
        const auto row = co_await backend()
                             .from("resource_folders")
                             .select("id")
                             .eq("instructor_id", requireUser())
                             .eq("course_id", courseId)
                             .limit(1)
                             .maybeRow();
        co_return row ? textOf((*row)["id"]) : QString();
    } catch (const std::exception &error) {
        debugLog("RECURSOS", QString("carpeta del curso: ") + error.what());
    }
    co_return QString();
}

Task<QString> folderNamed(QString name)
{
    if (name.trimmed().isEmpty())
        name = Texts::tr("Sin curso");
    // Cut and trimmed as for a new folder before it is compared. Otherwise a name of more than 120
    // characters would miss the folder made from it earlier.
    name = folderName(name);
    const ResourceLibrary library = co_await loadResourceLibrary();
    for (const ResourceFolder &folder : library.folders) {
        // Upper and lower case don't matter, and a folder of this name further down doesn't count.
        if (folder.parentId.isEmpty() && folder.name.toLower() == name.toLower())
            co_return QString(folder.id);
    }
    co_return co_await createResourceFolder(name, {});
}

Task<bool> refusesSyncedFolders(QString courseId)
{
    const QJsonValue status = co_await backend().call("synced_folders_status", {{"p_course", courseId}});
    // An answer that isn't ok doesn't count as a refusal. One that is ok does, unless allowed is
    // true.
    co_return status["ok"] == QJsonValue(true) && status["allowed"] != QJsonValue(true);
}

Task<QString> uploadResource(QString path, QString folderId, InstitutionUploadReport report)
{
    const QString fileId = co_await uploadInstitutionFile(
        {.path = path, .fileType = "resource", .institutionId = {}, .courseId = {}, .assignmentKey = {}, .folderId = folderId},
        report);
    tellOfChange();
    co_return QString(fileId);
}

Task<QString> resumeResourceUpload(StartedUpload upload, InstitutionUploadReport report)
{
    const QString fileId = co_await resumeInstitutionUpload(upload, report);
    tellOfChange();
    co_return QString(fileId);
}

static Task<bool> isStoredAs(QString path, QString fileId)
{
    const QUrl link = co_await getInstitutionFileDownloadUrl(fileId);
    const HttpAnswer stored = co_await shared<HttpClient>().get(QNetworkRequest(link));
    QFile file(path);
    // The whole content is compared in memory. A failed download or a local file that can't be
    // opened counts as different.
    co_return stored.status == 200 && file.open(QFile::ReadOnly) && file.readAll() == stored.body;
}

Task<QString> findUploadedResource(StartedUpload upload)
{
    const QFileInfo file(upload.upload.path);
    const bool isKnown = !upload.fileId.isEmpty(); // others are small enough to be compared
    TableQuery query = backend().from("org_storage_files").select("id, status").eq("instructor_id", requireUser());
    // Without an id the upload is looked for by its folder, name and size, and the newest match is
    // taken.
    if (isKnown)
        query.eq("id", upload.fileId);
    else
        query.eqOrNull("folder_id", upload.upload.folderId).eq("original_name", file.fileName()).eq("size_bytes", file.size());
    const QJsonArray rows = co_await query.in("status", {"uploaded", "scanning", "ready"})
                                .order("created_at", TableQuery::Descending)
                                .limit(1)
                                .rows();
    if (rows.isEmpty())
        co_return QString();
    const QString fileId = textOf(rows[0]["id"]);
    // A match by name and size could be another file, so one that is ready must also have the same
    // content. One that is still uploaded or scanning is taken without that, and so is one found
    // by its id.
    const bool isThere = isKnown || rows[0]["status"] != "ready" || co_await isStoredAs(file.filePath(), fileId);
    if (isThere)
        tellOfChange();
    co_return isThere ? fileId : QString();
}

Task<QString> createResourceFolder(QString name, QString parentId)
{
    // Both can throw, which ends the call before anything is sent.
    const QString me = requireUser(), shownName = folderName(name);
    const QJsonObject row{{"id", idOfNew("resource folder " + parentId + ' ' + shownName)}, {"instructor_id", me},
        {"name", shownName}, {"parent_id", orNull(parentId)}};
    const QJsonObject made =
        co_await makeRow(backend().from("resource_folders").select("id, name, parent_id"), row, Texts::tr("crear la carpeta"));
    tellOfChange();
    co_return textOf(made["id"]);
}

static Task<> changeFolder(QString folderId, QJsonObject values, QString action)
{
    const auto told = qScopeGuard(tellOfChange); // also that the folder is gone
    co_await refusals.explain(changeRow(backend().from("resource_folders").eq("id", folderId), values, action));
}

Task<> renameResourceFolder(QString folderId, QString name)
{
    // This is no coroutine, so an empty name throws from the call itself, before there is a task
    // to await.
    return changeFolder(folderId, {{"name", folderName(name)}}, Texts::tr("renombrar la carpeta"));
}

Task<> moveResourceFolder(QString folderId, QString parentId)
{
    return changeFolder(folderId, {{"parent_id", orNull(parentId)}}, Texts::tr("mover la carpeta"));
}

Task<> deleteResourceFolder(QString folderId)
{
    const auto told = qScopeGuard(tellOfChange);
    co_await refusals.explain(removeRow(backend().from("resource_folders").eq("id", folderId), Texts::tr("eliminar la carpeta")));
}

Task<QString> renameResourceFile(QString fileId, QString name)
{
    const auto told = qScopeGuard(tellOfChange);
    // Both functions below write it, so the name is known whether it came with the answer or was
    // read from the row.
    QString stored;
    const auto send = [&]() -> Task<> {
        stored = textOf(co_await backend().call("rename_resource", {{"p_file", fileId}, {"p_name", name}}));
    };
    const auto isRenamed = [&]() -> Task<bool> {
        const auto file = co_await backend().from("org_storage_files").select("original_name").eq("id", fileId).maybeRow();
        stored = file ? textOf((*file)["original_name"]) : QString();
        // When plan.pdf is renamed to notas and stored as notas.pdf, the base name matches what
        // was asked for. A name given with its ending matches as a whole.
        co_return stored == name || QFileInfo(stored).completeBaseName() == name; // its ending stays
    };
    co_await refusals.explain(detached::once("rename " + fileId + ' ' + name, send, isRenamed));
    // No name means that no row was reached, which is reported as a change that affected no rows.
    if (stored.isEmpty())
        requireAffectedRows({}, Texts::tr("renombrar el archivo"));
    co_return std::move(stored);
}

Task<> moveResourceFile(QString fileId, QString folderId)
{
    const auto told = qScopeGuard(tellOfChange);
    const auto send = [&]() -> Task<> {
        co_await backend().call("move_resources", {{"p_files", QJsonArray{fileId}}, {"p_folder", orNull(folderId)}});
    };
    // Used twice: handed to once(), and called again below when that has ended.
    const auto isThere = [&]() -> Task<bool> {
        auto file = backend().from("org_storage_files").select("id").eq("id", fileId).eqOrNull("folder_id", folderId);
        co_return !(co_await file.rows()).isEmpty();
    };
    co_await refusals.explain(detached::once("move " + fileId + " to " + folderId, send, isThere));
    if (!co_await isThere()) // the call doesn't say whether it reached it
        requireAffectedRows({}, Texts::tr("mover el archivo"));
}

Task<> deleteResourceFile(QString fileId)
{
    const auto told = qScopeGuard(tellOfChange);
    co_await refusals.explain(deleteInstitutionFile(fileId));
}

Task<> dropUnfinishedUpload(QString fileId)
{
    // Asks for the row with its status, so an upload that has meanwhile been completed isn't
    // found, and then nothing is deleted or told.
    const auto row =
        co_await backend().from("org_storage_files").select("id").eq("id", fileId).eq("status", "pending").maybeRow();
    if (row)
        co_await deleteResourceFile(fileId);
}

#include "moc_resourcestorage.cpp"
