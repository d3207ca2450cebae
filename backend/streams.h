#pragma once

#include "files.h"

namespace server {

/// Stands in for the video CDN: every video is the same clip over and over, as long as the video itself.
class Streams {
public:
    /// The folder holds the clip.
    Streams(Database &database, const Files &files, const QString &folder);

    void setAddress(const QString &address) { m_address = address; }
    static bool isStream(const HttpRequest &request) { return request.path.startsWith(u"/bcdn_token="); }
    /// Everything of a stream stands below its signed folder, which ends with its time.
    HttpResponse answer(const HttpRequest &request) const;

private:
    QString signedFolder(const QString &videoId, qint64 expires) const;
    QByteArray playlist(const QString &videoId) const;

    Database &m_database;
    const Files &m_files;
    const QString m_folder;
    QString m_address;
};

} // namespace server
