/*
 * Sends a file into an institution's storage, small ones in one request and large ones in parts,
 * each to a link of its own. uploadInstitutionFile notes the file's size and time, sends it, and
 * compares them again afterwards, since a file that changed on the way must not stay stored.
 * sendParts does the work for new and resumed uploads alike: it goes by the storage's answer about
 * which parts are there and which are lacking. Resuming needs the StartedUpload that the started
 * report handed out.
 */
#include "institutionupload.h"

#include "backenderror.h"
#include "institutionstorage.h"
#include "instructorstoragestore.h"
#include "refusal.h"

#include <QFileInfo>
#include <QJsonArray>
#include <map>

namespace {

// 20 MiB, or 20971520 bytes. A file of exactly this size already goes in parts.
constexpr qint64 largestInOne = 20 << 20;
constexpr int mostAttempts = 3;

struct Texts {
    Q_DECLARE_TR_FUNCTIONS(InstitutionUpload)
};

// The code matters beyond the text: canResume lets part_upload_failed go on.
BackendError failure(const char *code, const QString &text, int status = 0)
{
    return {BackendError::Kind::State, code, text, status, QJsonObject()};
}

// The institution and the file type go along in any case, the other ids only when they are set.
// Both ways of sending use this list, as form fields or as JSON.
QList<std::pair<QString, QString>> fields(const InstitutionUpload &upload)
{
    QList<std::pair<QString, QString>> fields{{"organization_id", upload.institutionId}, {"file_type", upload.fileType}};
    for (const auto &[key, value] : {std::pair("course_id", upload.courseId), std::pair("assignment_key", upload.assignmentKey),
             std::pair("folder_id", upload.folderId)}) {
        if (!value.isEmpty())
            fields.append({key, value});
    }
    return fields;
}

Task<QString> sendInOne(InstitutionUpload upload, InstitutionUploadReport report)
{
    const HttpForm form{
        fields(upload), HttpForm::File{"file", QFileInfo(upload.path).fileName(), "application/octet-stream", upload.path, {}}};
    const Transfer transfer{.progress =
                                [report](qint64 done, qint64 total) {
                                    // A total of 0 or less would give no meaningful fraction.
                                    if (report.progress && total > 0)
                                        report.progress(double(done) / double(total));
                                },
        .stop = report.stop};
    co_return (co_await uploadToInstitutionStorage("org-storage-upload", form, transfer))["file_id"].toString();
}

Task<QJsonObject> reopen(QString fileId)
{
    // The same function that begins an upload; given a file id, it answers with the state of that
    // one, in the form that sendParts reads.
    return callInstitutionStorageFunction("org-storage-init-upload", {{"resume_file_id", fileId}});
}

/// Sends what the storage still lacks, as it says itself in `opened`.
Task<QString> sendParts(QString path, QJsonObject opened, InstitutionUploadReport report)
{
    const QString fileId = opened.value("file_id").toString();
    const qint64 partSize = opened.value("part_size_bytes").toInteger();
    const int total = opened.value("total_parts").toInt();
    // Starts with the parts that the storage already has, because the completing call must list
    // them too. The map keeps them in order of their numbers, whatever order they came in.
    std::map<int, QString> tags;
    for (const QJsonValue &part : opened.value("uploaded_parts").toArray())
        tags[part["part_number"].toInt()] = part["etag"].toString();
    const auto tell = [&](double ofNext) {
        // With 1 of 4 parts done and half of the next sent, this reports 1.5 / 4 = 0.375.
        if (report.progress)
            report.progress(total ? (double(tags.size()) + ofNext) / total : 1);
    };
    tell(0);
    const Transfer transfer{.progress =
                                [&tell](qint64 done, qint64 size) {
                                    if (size > 0)
                                        tell(double(done) / double(size));
                                },
        .stop = report.stop};
    const qint64 size = QFileInfo(path).size();
    bool isSent = false;
    for (const QJsonValue &part : opened.value("parts").toArray()) {
        const int number = part["part_number"].toInt();
        // Part numbers begin at 1. With parts of 10 bytes and a file of 25, part 3 starts at 20
        // and takes the last 5 bytes, while a part 4 would start at 30 and is skipped.
        const qint64 offset = partSize * (number - 1);
        if (offset >= size)
            continue;
        const HttpAnswer answer = co_await shared<HttpClient>().sendFile(
            "PUT", QNetworkRequest(QUrl(part["url"].toString())), path, offset, std::min(partSize, size - offset), transfer);
        const QString tag = QString::fromLatin1(answer.header("etag")).remove('"');
        // Asks for new links and goes on with what is still lacking. The new call begins with
        // isSent false, so a 403 on its very first part is thrown as a failure instead of asking
        // for links forever.
        if (answer.status == 403 && isSent) // the links end after a while
            co_return co_await sendParts(path, co_await reopen(fileId), report);
        if (answer.status != 200 && answer.status != 201) {
            const QString cutOff = Texts::tr("Se cortó la subida en la parte %1 de %2. Podés retomarla sin empezar de nuevo.");
            throw failure("part_upload_failed",
                answer.status == 507 ? institutionStorageErrorText("storage_full") : cutOff.arg(number).arg(total),
                answer.status);
        }
        isSent = true;
        // Without its tag the part couldn't be listed in the completing call.
        if (tag.isEmpty())
            throw failure("missing_etag", Texts::tr("El almacenamiento no devolvió el identificador de la parte."));
        tags[number] = tag;
        tell(0);
    }
    QJsonArray parts;
    for (const auto &[number, tag] : tags)
        parts.append(QJsonObject{{"part_number", number}, {"etag", tag}});
    // Only this call makes one file of the parts, so it comes after the last of them.
    co_await callInstitutionStorageFunction("org-storage-complete-upload", {{"file_id", fileId}, {"parts", parts}});
    co_return QString(fileId);
}

/// Whether the file is no longer the one that the upload began with. Its parts would make a file that never was.
bool hasChanged(const StartedUpload &started)
{
    const QFileInfo now(started.upload.path);
    return now.size() != started.size || now.lastModified() != started.changedAt;
}

Task<QString> sendInParts(StartedUpload &started, InstitutionUploadReport report)
{
    QJsonObject body{{"filename", QFileInfo(started.upload.path).fileName()}, {"size_bytes", started.size}};
    for (const auto &[key, value] : fields(started.upload))
        body[key] = value;
    const QJsonObject opened = co_await callInstitutionStorageFunction("org-storage-init-upload", body);
    // Set before any part goes out, so that the caller, who shares this object, still knows the id
    // to drop if sending fails.
    started.fileId = opened["file_id"].toString();
    if (report.started)
        report.started(started);
    co_return co_await sendParts(started.upload.path, opened, report);
}

/// In one request, unless it is large or the storage wants it in parts after all.
Task<QString> send(StartedUpload &started, InstitutionUploadReport report)
{
    if (started.size < largestInOne) {
        try {
            started.fileId = co_await sendInOne(started.upload, report);
            co_return QString(started.fileId);
        } catch (const BackendError &error) {
            // Only this refusal leads on to the parts below; any other failure goes to the caller.
            if (error.code != "use_multipart")
                throw;
        }
    }
    co_return co_await sendInParts(started, report);
}

Task<> drop(QString fileId)
{
    // Failing to delete must not stop the new attempt that follows.
    try {
        co_await callInstitutionStorageFunction("org-storage-delete-file", {{"file_id", fileId}});
    } catch (const std::exception &) {
        // The storage clears away what was never completed.
    }
}

}

bool canResume(const StartedUpload &upload, const std::exception &failure)
{
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    // Without a file id there is nothing at the storage to go on with. Failures that aren't a
    // BackendError count as final.
    return !upload.fileId.isEmpty() && error && (error->isOutage() || error->code == "part_upload_failed");
}

Task<QString> uploadInstitutionFile(InstitutionUpload upload, InstitutionUploadReport report)
{
    // Each round takes the file's size and time anew. One that changes during all three rounds
    // ends in file_changed.
    for (int attempt = 0; attempt < mostAttempts; ++attempt) {
        const QFileInfo file(upload.path);
        StartedUpload started{.upload = upload, .fileId = {}, .size = file.size(), .changedAt = file.lastModified()};
        if (!file.isReadable())
            throw Refusal("file_unreadable", Texts::tr("No se pudo leer el archivo."));
        if (started.size <= 0)
            throw Refusal("empty_file", Texts::tr("El archivo está vacío."));
        try {
            co_await send(started, report);
        } catch (const std::exception &) {
            // The failure counts only if the file stayed the same. Otherwise the change may have
            // caused it, and the next round tries with the new content.
            if (!hasChanged(started))
                throw;
        }
        if (!hasChanged(started)) {
            shared<InstructorStorageStore>().refreshIfLoaded();
            co_return QString(started.fileId);
        }
        // What was stored may mix old and new content. The id is still empty if the attempt failed
        // before the storage gave one.
        if (!started.fileId.isEmpty())
            co_await drop(started.fileId);
    }
    throw Refusal("file_changed", Texts::tr("El archivo cambia mientras se sube. Cerralo y probá de nuevo."));
}

Task<QString> resumeInstitutionUpload(StartedUpload started, InstitutionUploadReport report)
{
    QJsonObject opened;
    if (!started.fileId.isEmpty())
        opened = co_await reopen(started.fileId); // refuses what is complete: it may be the only copy left
    // Compared with the size and time from when the upload first began, perhaps in an earlier run.
    // Parts of the old content can't be joined with new ones.
    if (!hasChanged(started)) {
        const QString fileId = co_await sendParts(started.upload.path, opened, report);
        // Checked again because the file may also change while the remaining parts go up; then it
        // is dropped and sent from the start.
        if (!hasChanged(started))
            co_return fileId;
    }
    co_await drop(started.fileId);
    co_return co_await uploadInstitutionFile(started.upload, report);
}
