/*
 * Hands out signed video addresses through an SQL function and answers the requests that come back
 * to them. A player goes from the list of qualities to the playlist of one quality and on to its
 * parts, all by relative addresses below the same signed folder. So each request carries the
 * signature and its end time, and answer() checks both again before giving anything.
 */
#include "streams.h"

#include "secrets.h"

#include <QRegularExpression>

using namespace Qt::StringLiterals;

namespace server {

// Five parts of six seconds: the clip lasts 30 seconds.
constexpr int clipParts = 5;
constexpr int partSeconds = 6;
constexpr char qualities[] = "#EXTM3U\n"
                             "#EXT-X-STREAM-INF:BANDWIDTH=143000,RESOLUTION=1280x720\n720p/video.m3u8\n"
                             "#EXT-X-STREAM-INF:BANDWIDTH=95000,RESOLUTION=640x360\n360p/video.m3u8\n";

Streams::Streams(Database &database, const Files &files, const QString &folder)
    : m_database(database), m_files(files), m_folder(folder)
{
    // The function keeps this object's address, so the object must live as long as SQL may call
    // stream_url. m_address is read at each call and can be set later.
    database.addFunction("stream_url", [this](const Database::Values &values) -> QJsonValue {
        const QString videoId = values.value(0).toString();
        const qint64 expires = m_database.clock().seconds() + values.value(1).toInteger();
        return u"%1/%2/%3/playlist.m3u8"_s.arg(m_address, signedFolder(videoId, expires), videoId);
    });
}

QString Streams::signedFolder(const QString &videoId, qint64 expires) const
{
    // Signs the id and the time together; changing either one in the address breaks the match.
    const QByteArray signature = m_files.sign(u"stream %1 %2"_s.arg(videoId).arg(expires));
    return u"bcdn_token=%1&expires=%2"_s.arg(QString::fromLatin1(signature)).arg(expires);
}

HttpResponse Streams::answer(const HttpRequest &request) const
{
    // Groups: 1 the signed folder, 2 its end time, 3 the video, 4 the quality, 5 the part. For
    // playlist.m3u8 the last two are empty.
    static const QRegularExpression form(
        u"^/(.*&expires=(\\d+))/([\\w-]+)/(?:playlist\\.m3u8|(720p|360p)/(?:video\\.m3u8|([0-9]\\.ts)))$"_s);
    const auto match = form.match(request.path);
    if (!match.hasMatch())
        throw Refusal{404, u"not_found"_s, u"Not found"_s};
    const QString videoId = match.captured(3);
    const qint64 expires = match.captured(2).toLongLong();
    // Refused until the checks below have passed.
    HttpResponse response{403, {}, {{"Access-Control-Allow-Origin", "*"}, {"Cache-Control", "no-store"}}};
    // Builds the folder anew from the id and time in the path and compares. An address is already
    // refused in the second in which it expires.
    if (!sameBytes(match.captured(1).toUtf8(), signedFolder(videoId, expires).toUtf8()) ||
        expires <= m_database.clock().seconds())
        return response;
    const QString quality = match.captured(4);
    if (match.hasCaptured(5)) {
        // Replaces the whole response, headers included.
        response = Files::fileAnswer(request, m_folder + u'/' + quality + u'/' + match.captured(5), "video/mp2t");
        // Records the length of each part answered, by day. The organization is null if no course
        // of one has the video.
        m_database.run(
            "INSERT INTO video_deliveries VALUES ((SELECT organization_id FROM courses WHERE organization_id IS NOT NULL"
            " AND id IN (SELECT course_id FROM course_videos WHERE video_id = ?) LIMIT 1), date(now()), ?)",
            {videoId, response.fileLength});
        return response;
    }
    response.status = 200;
    response.headers.emplaceBack("Content-Type", "application/vnd.apple.mpegurl");
    response.body = quality.isEmpty() ? qualities : playlist(videoId);
    return response;
}

QByteArray Streams::playlist(const QString &videoId) const
{
    const qint64 seconds =
        m_database.value("SELECT coalesce(duration_seconds, 0) FROM videos WHERE id = ?", {videoId}).toInteger();
    QByteArray list = "#EXTM3U\n#EXT-X-VERSION:3\n#EXT-X-TARGETDURATION:6\n#EXT-X-PLAYLIST-TYPE:VOD\n";
    // A video of 65 seconds gets parts 0 to 10, named 0 to 4 over and over. Even a length of 0
    // gives one part.
    for (int part = 0; part == 0 || part * partSeconds < seconds; ++part) {
        // Before parts 5, 10 and so on the clip starts again and its timestamps jump back, which a
        // player has to be told.
        if (part > 0 && part % clipParts == 0)
            list += "#EXT-X-DISCONTINUITY\n";
        list += "#EXTINF:6,\n" + QByteArray::number(part % clipParts) + ".ts\n";
    }
    return list + "#EXT-X-ENDLIST\n";
}

} // namespace server
