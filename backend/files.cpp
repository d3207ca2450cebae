/*
 * Keeps uploaded bytes in a folder, one file per id, beside a database row with name, type and
 * size. Uploads arrive as multipart forms, as PUT requests to signed links, or by import from a
 * local path; large ones can come in parts that are joined later. Reading goes through answer(),
 * which checks the link's signature and expiry before it looks up the row and opens the file.
 * Bytes are written before their row, and deleted only after the row's removal is committed.
 */
#include "files.h"

#include "schema.h"
#include "secrets.h"

#include <QCryptographicHash>
#include <QDir>
#include <QMimeDatabase>
#include <QRegularExpression>
#include <QUrl>
#include <QUuid>

using namespace Qt::StringLiterals;

namespace server {

namespace {

// One section of a multipart body. A section counts as a file when its header has a filename, even
// an empty one.
struct Part {
    QString name;
    QString fileName;
    bool isFile = false;
    QByteArray bytes;
};

// Cuts the body at its boundaries. The line break put in front of the body lets the first boundary
// match the same pattern as the later ones, whose line break belongs to the boundary and not to
// the bytes before it. Without a boundary in the content type the list is empty.
QList<Part> multipart(const HttpRequest &request)
{
    static const QRegularExpression boundaryForm(u"boundary=\"?([^\";]+)"_s);
    const auto match = boundaryForm.match(QString::fromUtf8(request.header("content-type")));
    const QByteArray boundary = "\r\n--" + match.captured(1).toUtf8();
    const QByteArray body = "\r\n" + request.body;
    QList<Part> parts;
    qsizetype start = match.hasMatch() ? body.indexOf(boundary) : -1;
    while (start >= 0) {
        start += boundary.size();
        const qsizetype next = body.indexOf(boundary, start);
        const qsizetype head = body.indexOf("\r\n\r\n", start);
        // After the closing boundary no other follows, which ends the loop. A section without a
        // blank line before the next boundary ends it too, and the sections already read are kept.
        if (next < 0 || head < 0 || head > next)
            break;
        // The semicolon or space before `name` keeps this from matching inside `filename`.
        static const QRegularExpression nameForm(u"[; ]name=\"([^\"]*)\""_s);
        static const QRegularExpression fileForm(u"filename=\"((?:[^\"\\\\]|\\\\.)*)\""_s);
        const QString header = QString::fromUtf8(body.mid(start, head - start));
        const auto file = fileForm.match(header);
        // The 4 is the blank line's two line breaks. With head at 100 and next at 120, the bytes
        // are the 16 from 104 to 119.
        parts.append(
            {nameForm.match(header).captured(1), file.captured(1), file.hasMatch(), body.mid(head + 4, next - head - 4)});
        start = next;
    }
    return parts;
}

// Makes the refusal for a failed write and removes the half-written file. The error text is read
// first because closing the file clears it.
Refusal noRoom(QFile &file)
{
    const QString why = file.errorString();
    file.close(); // remove() alone gives up when the last bytes do not fit
    QFile::remove(file.fileName());
    return {507, u"storage_failed"_s, why};
}

} // namespace

Files::Files(Database &database, const QString &folder, const QByteArray &key)
    : m_database(database), m_folder(folder), m_key(key)
{
    QDir().mkpath(folder);
    // On a folder the execute right is what lets its owner reach the files inside.
    QFile::setPermissions(folder, QFile::ReadOwner | QFile::WriteOwner | QFile::ExeOwner);
    const auto uuid = [](const QJsonValue &value) { return storedValue("uuid", value).toString(); };
    database.addFunction("file_url", [this, uuid](const Database::Values &values) -> QJsonValue {
        // An id that comes out empty gives null to SQL, not a link to the bare `/files/`.
        const QString id = uuid(values.value(0));
        return id.isEmpty() ? QJsonValue() : link(u"/files/"_s + id, values.value(1).toInteger());
    });
    database.addFunction("upload_url", [this, uuid](const Database::Values &values) -> QJsonValue {
        return link(u"/uploads/"_s + uuid(values.value(0)), values.value(1).toInteger());
    });
    database.addFunction("delete_file", [this, uuid](const Database::Values &values) -> QJsonValue {
        remove(uuid(values.value(0)));
        return {};
    });
    database.addFunction("join_files", [this, uuid](const Database::Values &values) -> QJsonValue {
        QStringList parts;
        for (const QJsonValue &part : parseJson(values.value(1).toString().toUtf8()).toArray())
            parts.append(uuid(part));
        return join(uuid(values.value(0)), parts, values.value(2).toString());
    });
}

QString Files::pathOf(const QString &id) const
{
    return m_folder + u'/' + storedValue("uuid", id).toString();
}

QJsonObject Files::store(const QString &id, const QString &name, const QString &type, const QByteArray &bytes)
{
    // Opening for writing empties an existing file, and the row is replaced likewise, so storing
    // under a used id overwrites it. flush() makes a full disk show here, before the row is
    // written, and not when the file closes.
    QFile file(pathOf(id));
    if (!file.open(QFile::WriteOnly) || file.write(bytes) != bytes.size() || !file.flush())
        throw noRoom(file);
    m_database.run(
        "INSERT OR REPLACE INTO files (id, name, content_type, size_bytes) VALUES (?, ?, ?, ?)", {id, name, type, bytes.size()});
    return {{"id", id}, {"name", name}, {"content_type", type}, {"size_bytes", bytes.size()}};
}

QJsonObject Files::receive(const HttpRequest &request)
{
    QJsonObject fields;
    for (const Part &part : multipart(request)) {
        if (!part.isFile) {
            fields[part.name] = QString::fromUtf8(part.bytes);
            continue;
        }
        // The type is worked out from the name and the bytes; the one in the section's own header
        // is not read.
        const QString type = QMimeDatabase().mimeTypeForFileNameAndData(part.fileName, part.bytes).name();
        fields[part.name] = store(QUuid::createUuid().toString(QUuid::WithoutBraces), part.fileName, type, part.bytes);
    }
    return fields;
}

void Files::remove(const QString &id)
{
    m_database.run("DELETE FROM files WHERE id = ?", {id});
    // The bytes wait for the commit, so a rollback that brings the row back still finds its file.
    // The path is worked out now and copied, so the callback needs nothing from this object.
    m_database.afterCommit([path = pathOf(id)] { QFile::remove(path); });
}

void Files::import(const QString &id, const QString &path, const QString &name)
{
    QFile file(path);
    if (!file.open(QFile::ReadOnly))
        throw Refusal{500, u"58P01"_s, u"%1: %2"_s.arg(path, file.errorString())};
    const QByteArray bytes = file.readAll();
    store(id, name, QMimeDatabase().mimeTypeForFileNameAndData(name, bytes).name(), bytes);
}

qint64 Files::join(const QString &id, const QStringList &parts, const QString &name)
{
    QFile whole(pathOf(id));
    if (!whole.open(QFile::WriteOnly))
        throw noRoom(whole);
    for (const QString &part : parts) {
        QFile piece(pathOf(part));
        if (!piece.open(QFile::ReadOnly))
            throw Refusal{400, u"P0001"_s, u"upload_incomplete"_s};
        while (!piece.atEnd()) {
            // Pieces of at most 1 MiB keep a large part out of memory: a part of 2.5 MiB takes
            // three reads.
            const QByteArray bytes = piece.read(1 << 20);
            if (whole.write(bytes) != bytes.size() || !whole.flush())
                throw noRoom(whole);
        }
    }
    // The parts go only after all of them were copied, so a failed copy leaves them in place.
    for (const QString &part : parts)
        remove(part);
    whole.close();
    // The type comes from the extension alone, so the joined file isn't read again.
    m_database.run("INSERT OR REPLACE INTO files (id, name, content_type, size_bytes) VALUES (?, ?, ?, ?)",
        {id, name, QMimeDatabase().mimeTypeForFile(name, QMimeDatabase::MatchExtension).name(), whole.size()});
    return whole.size();
}

QByteArray Files::sign(const QString &text) const
{
    return signature(text.toUtf8(), m_key);
}

QString Files::link(const QString &path, qint64 seconds) const
{
    // The signature covers path and expiry but not the server's address in front. With the clock
    // at 1000, 60 seconds give `expires=1060`; zero seconds give `expires=0`, which checkLink()
    // takes as no end.
    const QString address = u"%1?expires=%2"_s.arg(path).arg(seconds > 0 ? m_database.clock().seconds() + seconds : 0);
    return m_address + address + u"&signature="_s + QString::fromLatin1(sign(address));
}

void Files::checkLink(const HttpRequest &request) const
{
    const QString expires = request.parameter(u"expires"_s);
    // This text must be put together exactly as in link(), or good links are refused. Expiry is
    // compared in whole seconds, and a link whose time equals the clock's has already ended.
    const QByteArray expected = sign(u"%1?expires=%2"_s.arg(request.path, expires));
    if (!sameBytes(request.parameter(u"signature"_s).toLatin1(), expected) ||
        (expires != "0"_L1 && expires.toLongLong() <= m_database.clock().seconds()))
        throw Refusal{403, u"link_expired"_s, u"The link has expired"_s};
}

HttpResponse Files::answer(const HttpRequest &request, const QString &id)
{
    checkLink(request);
    // The path is part of the signed text, so an upload link can't be turned into a reading link
    // or the reverse. Uploaded bytes get the id as their name and a general type.
    if (request.method == "PUT" && request.path.startsWith("/uploads/"_L1)) {
        store(id, id, u"application/octet-stream"_s, request.body);
        return {200, {}, {{"ETag", '"' + QCryptographicHash::hash(request.body, QCryptographicHash::Md5).toHex() + '"'}}};
    }
    const QJsonObject file = m_database.row("SELECT name, content_type FROM files WHERE id = ?", {id});
    if (file.isEmpty() || !request.path.startsWith("/files/"_L1))
        throw Refusal{404, u"file_not_found"_s, u"File not found"_s};
    HttpResponse response = fileAnswer(request, pathOf(id), file["content_type"_L1].toString().toUtf8());
    // Percent-encoding in this form lets a name hold quotes, line breaks or letters outside ASCII
    // without upsetting the header.
    response.headers.append(
        {"Content-Disposition", "inline; filename*=UTF-8''" + QUrl::toPercentEncoding(file["name"_L1].toString())});
    return response;
}

HttpResponse Files::fileAnswer(const HttpRequest &request, const QString &path, const QByteArray &type)
{
    // The connection goes on reading after this method returns, so the response shares ownership
    // of the open file.
    const auto file = std::make_shared<QFile>(path);
    if (!file->open(QFile::ReadOnly))
        throw Refusal{404, u"file_not_found"_s, u"File not found"_s};
    const qint64 size = file->size();
    // An uploaded page must not act as a page of this server.
    HttpResponse response{200, {},
        {{"Content-Type", type}, {"Accept-Ranges", "bytes"}, {"Access-Control-Allow-Origin", "*"},
            {"X-Content-Type-Options", "nosniff"}, {"Content-Security-Policy", "sandbox"}},
        file, size};
    static const QRegularExpression form(u"^bytes=(\\d*)-(\\d*)$"_s);
    const auto range = form.match(QString::fromLatin1(request.header("range")));
    // Only a single range is understood. Other forms, such as `bytes=0-1,5-6`, get the whole file
    // with status 200.
    if (!range.hasMatch() || (range.captured(1).isEmpty() && range.captured(2).isEmpty()))
        return response;
    const bool fromEnd = range.captured(1).isEmpty();
    // For 1000 bytes, `bytes=-200` gives 800 to 999, `bytes=900-` gives 900 to 999 and
    // `bytes=0-4999` stops at 999. A suffix longer than the file starts at 0.
    const qint64 first = fromEnd ? std::max(0ll, size - range.captured(2).toLongLong()) : range.captured(1).toLongLong();
    const qint64 last = fromEnd || range.captured(2).isEmpty() ? size - 1 : std::min(size - 1, range.captured(2).toLongLong());
    // With 1000 bytes, `bytes=1000-` has first 1000 and last 999, so nothing can be sent. An empty
    // file ends here for any range, as its last is -1.
    if (first > last)
        return {416, {}, {{"Content-Range", "bytes */" + QByteArray::number(size)}}};
    // The connection reads from the file's position, so the seek picks the start and fileLength
    // the end.
    file->seek(first);
    response.status = 206;
    response.fileLength = last - first + 1;
    response.headers.append({"Content-Range",
        "bytes " + QByteArray::number(first) + '-' + QByteArray::number(last) + '/' + QByteArray::number(size)});
    return response;
}

} // namespace server
