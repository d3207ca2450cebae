/*
 * Receives videos piece by piece into one file each, and tracks their state in the videos table.
 * SQL calls video_upload_target for a signed, expiring permission; each request then has to show
 * it before answer() passes it on to create() or append(). The size of the file on disk is the
 * upload's offset, so no other count of it is kept. Pieces are written on another thread, and
 * m_writing carries the result over to the next request. When the last piece is written, a timer
 * leads to finish(), and reconcile() picks up what no timer finished.
 */
#include "videouploads.h"

#include "schema.h"
#include "secrets.h"

#include <QDir>
#include <QTimer>

using namespace Qt::StringLiterals;

namespace server {

// Turns a size into a made-up duration: 23,000,000 bytes give 23,000,000 * 60 / 11,500,000 = 120
// seconds.
constexpr qint64 bytesPerMinute = 11'500'000;

VideoUploads::VideoUploads(Database &database, const Files &files, const QString &folder)
    : m_database(database), m_files(files), m_folder(folder)
{
    QDir().mkpath(folder);
    database.addFunction("video_upload_target", [this](const Database::Values &values) -> QJsonValue {
        const QString videoId = values.value(0).toString();
        const qint64 expires = m_database.clock().seconds() + values.value(1).toInteger();
        return QString::fromUtf8(toJson(QJsonObject{{"endpoint", m_address + QLatin1String(path)},
            {"authorization_signature", QString::fromLatin1(signature(videoId, expires))}, {"authorization_expire", expires},
            {"video_id", videoId}, {"library_id", 1}}));
    });
    database.addFunction("forget_upload", [this](const Database::Values &values) -> QJsonValue {
        // Waits for the commit, so that a transaction that is rolled back keeps its file.
        m_database.afterCommit([file = fileOf(values.value(0).toString())] { QFile::remove(file); });
        return {};
    });
}

QString VideoUploads::fileOf(const QString &videoId) const
{
    return m_folder + u'/' + storedValue("uuid", videoId).toString();
}

QByteArray VideoUploads::signature(const QString &videoId, qint64 expires) const
{
    // Covers both the id and the time, so a permission can't be moved to another video or made to
    // last longer.
    return m_files.sign(u"upload %1 %2"_s.arg(videoId).arg(expires));
}

void VideoUploads::checkRights(const HttpRequest &request) const
{
    // A missing or malformed time becomes 0, which counts as expired.
    const qint64 expires = request.header("authorizationexpire").toLongLong();
    const QByteArray expected = signature(QString::fromUtf8(request.header("videoid")), expires);
    if (!sameBytes(request.header("authorizationsignature"), expected) || expires <= m_database.clock().seconds())
        throw Refusal{401, u"unauthorized"_s, u"The authorization is wrong or has expired"_s};
}

void VideoUploads::setStatus(const QString &videoId, const QString &status)
{
    Transaction transaction(m_database);
    // Pieces come quickly, so an unchanged status is written again at most once a minute. That
    // still keeps updated_at fresh, by which reconcile() tells a live upload from an abandoned
    // one.
    m_database.run("UPDATE videos SET bunny_status = ?1, updated_at = now()"
                   " WHERE id = ?2 AND (bunny_status <> ?1 OR updated_at < now('-1 minutes'))",
        {status, videoId});
    transaction.commit();
}

HttpResponse VideoUploads::answer(const HttpRequest &request)
{
    checkRights(request);
    if (request.method == "POST")
        return create(request);
    const QString videoId = request.parameter(u"of"_s);
    if (videoId != QString::fromUtf8(request.header("videoid")))
        throw Refusal{403, u"forbidden"_s, u"The authorization is for another video"_s};
    const QJsonValue size = m_database.value("SELECT file_size_bytes FROM videos WHERE id = ?", {videoId});
    if (size.isNull() || !QFile::exists(fileOf(videoId)))
        throw Refusal{404, u"not_found"_s, u"There is no such upload"_s};
    // The order of the conditions matters. get() waits for the previous piece whatever the method
    // is, so the file size read further down is settled. A failed write refuses only a PATCH;
    // other requests go on and learn the real offset.
    if (m_writing.valid() && !m_writing.get() && request.method == "PATCH")
        throw Refusal{507, u"storage_failed"_s, u"The disk is full"_s};
    if (request.method == "PATCH")
        return append(request, videoId);
    return {200, {},
        {{"Upload-Offset", QByteArray::number(QFileInfo(fileOf(videoId)).size())},
            {"Upload-Length", QByteArray::number(size.toInteger())}, {"Cache-Control", "no-store"}}};
}

HttpResponse VideoUploads::create(const HttpRequest &request)
{
    const QString videoId = QString::fromUtf8(request.header("videoid"));
    const QJsonValue size = m_database.value("SELECT file_size_bytes FROM videos WHERE id = ?", {videoId});
    if (size.isNull())
        throw Refusal{404, u"not_found"_s, u"There is no such video"_s};
    if (request.header("upload-length").toLongLong() != size.toInteger())
        throw Refusal{400, u"invalid_length"_s, u"The video was announced with another size"_s};
    QFile file(fileOf(videoId));
    // Truncating makes a repeated POST start the upload again from zero.
    if (!file.open(QFile::WriteOnly | QFile::Truncate))
        throw Refusal{507, u"storage_failed"_s, file.errorString()};
    setStatus(videoId, u"uploading"_s);
    return {201, {}, {{"Location", path + QByteArray("?of=") + videoId.toUtf8()}}};
}

HttpResponse VideoUploads::append(const HttpRequest &request, const QString &videoId)
{
    const qint64 size = m_database.value("SELECT file_size_bytes FROM videos WHERE id = ?", {videoId}).toInteger();
    const qint64 had = QFileInfo(fileOf(videoId)).size(), has = had + request.body.size();
    // A piece must start where the file ends. With 5,000 bytes there, only offset 5,000 is taken,
    // and a piece of 3,000 then makes 8,000.
    if (request.header("upload-offset").toLongLong() != had)
        return {409};
    if (has > size)
        return {413};
    // The next piece comes meanwhile.
    m_writing = std::async(std::launch::async, [path = fileOf(videoId), body = request.body] {
        QFile file(path);
        return file.open(QFile::WriteOnly | QFile::Append) && file.write(body) == body.size() && file.flush();
    });
    const bool isWhole = has == size;
    // No further PATCH would report a failure of the last piece, so this one waits for it before
    // the video counts as whole.
    if (isWhole && !m_writing.get())
        throw Refusal{507, u"storage_failed"_s, u"The disk is full"_s};
    setStatus(videoId, isWhole ? u"processing"_s : u"uploading"_s);
    // With m_whileThere as its context, the timer is dropped when this object goes.
    if (isWhole)
        QTimer::singleShot(processingTime, &m_whileThere, [this, videoId] { finish(videoId); });
    return {204, {}, {{"Upload-Offset", QByteArray::number(has)}}};
}

void VideoUploads::finish(const QString &videoId)
{
    Transaction transaction(m_database);
    // The condition on the status makes a second call harmless to the row, as when both the timer
    // and reconcile() get here. The duration is at least one second.
    m_database.run("UPDATE videos SET bunny_status = 'ready', duration_seconds = max(1, file_size_bytes * 60 / ?),"
                   " bunny_thumbnail_url = ?, updated_at = now() WHERE id = ? AND bunny_status = 'processing'",
        {bytesPerMinute, m_address + "/demo/curso-1.webp"_L1, videoId});
    transaction.commit();
    QFile::remove(fileOf(videoId));
}

HttpResponse VideoUploads::reconcile()
{
    // A minute is far longer than the default processing time, so the timer of these videos is
    // taken to be lost. Only the caller's own videos are looked at.
    const QJsonArray left =
        parseJson(m_database
                      .value("SELECT json_group_array(id) FROM videos WHERE instructor_id = me()"
                             " AND bunny_status = 'processing' AND bunny_video_id IS NOT NULL AND updated_at < now('-1 minutes')")
                      .toString()
                      .toUtf8())
            .toArray();
    for (const QJsonValue &videoId : left)
        finish(videoId.toString());
    Transaction transaction(m_database);
    m_database.run("UPDATE videos SET bunny_status = 'failed', error_message = 'La subida no terminó.' WHERE instructor_id = me()"
                   " AND bunny_status IN ('pending_upload', 'uploading') AND updated_at < now('-1 days')");
    transaction.commit();
    return HttpResponse::json(QJsonObject{{"ok", true}});
}

} // namespace server
