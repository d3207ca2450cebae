/*
 * Gathers the files that a step offers from three sources: files linked in its config, the files
 * of linked folders, and those added to the assignment. The config stands in the course's chapters
 * under the step's external id, so that id has to be read before the rest can be looked up.
 */
#include "stepmaterial.h"

#include "applog.h"
#include "backendclient.h"
#include "fields.h"
#include "names.h"

#include <algorithm>
#include <list>

QStringList linkedIds(const QJsonValue &list, const char *key)
{
    QStringList ids;
    for (const QJsonValue &entry : list.toArray()) {
        const QString id = entry[QLatin1String(key)].toString();
        // An entry without a mode counts as "sync"; other modes and ids that aren't row ids are
        // skipped.
        if (isRowId(id) && entry["mode"].toString("sync") == "sync")
            ids.append(id);
    }
    return ids;
}

/// What the chapters say about a step. They know it by its external id.
static QJsonObject findConfig(const QJsonArray &chapters, const QString &externalId)
{
    QJsonObject config;
    for (const QJsonValue &chapter : chapters) {
        for (const QJsonValue &step : chapter["steps"].toArray()) {
            // An empty external id must match nothing, or it would pick up a chapter step that has
            // no id either.
            if (!externalId.isEmpty() && textOf(step["id"]) == externalId)
                config = step["config"].toObject();
        }
    }
    return config;
}

/// One folder that is refused leaves a gap. Without a connection there is no list.
static Task<StoredFolder> listFolder(QString courseId, QString folderId)
{
    try {
        co_return co_await listCourseFolderFiles(courseId, folderId);
    } catch (const BackendError &error) {
        if (error.kind == BackendError::Kind::Connection)
            throw;
        debugLog("SUBMISSION", QString("carpeta del TP: ") + error.what());
        co_return {};
    }
}

Task<QList<StoredFile>> loadStepMaterial(QString courseId, QString stepId)
{
    auto courseLoad = backend().from("courses").select("chapters").eq("id", courseId).maybeRow();
    const auto step = co_await backend().from("steps").select("external_id").eq("id", stepId).maybeRow();
    const auto course = co_await courseLoad;
    const QString externalId = textOf(step.value_or(QJsonObject())["external_id"]);
    const QJsonObject config = findConfig(course.value_or(QJsonObject())["chapters"].toArray(), externalId);

    auto linked = listResourceFilesByIds(linkedIds(config["files"], "file_id"));
    auto added = listAssignmentFiles({externalId}, "assignment_material");
    std::list<Task<StoredFolder>> folders;
    for (const QString &folderId : linkedIds(config["folders"], "folder_id"))
        folders.push_back(listFolder(courseId, folderId));

    QList<StoredFile> files;
    const auto add = [&files](const StoredFile &file) {
        // The first one with an id stays, so a file that is both linked and in a linked folder
        // keeps its plain name.
        if (std::ranges::find(files, file.id, &StoredFile::id) == files.end())
            files.append(file);
    };
    // The sources are added in a fixed order, whichever answers first: linked files, folders, then
    // added material.
    for (const StoredFile &file : co_await linked)
        add(file);
    for (Task<StoredFolder> &listing : folders) {
        const StoredFolder folder = co_await listing;
        for (StoredFile file : folder.files) {
            // The path goes into the name, as in "Guías/Unidad 1/tema.pdf", so files of the same
            // name in different folders can be told apart.
            file.name = joined({folder.name, file.folder, file.name}, "/");
            add(file);
        }
    }
    for (const StoredFile &file : (co_await added).value(externalId))
        add(file);
    co_return std::move(files);
}
