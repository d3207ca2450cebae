#pragma once

#include "files.h"

#include <chrono>
#include <future>

namespace server {

/// Takes the videos that instructors upload, in resumable pieces (TUS 1.0.0). A video that is whole is "processed" for a
/// while. Then its bytes go: every stream plays the same clip.
class VideoUploads {
public:
    /// The folder holds the bytes until then.
    VideoUploads(Database &database, const Files &files, const QString &folder);

    void setAddress(const QString &address) { m_address = address; }

    static constexpr char path[] = "/videos/upload";
    HttpResponse answer(const HttpRequest &request);
    /// Processes what an earlier run of the backend had left, and gives up uploads that nobody goes on with.
    HttpResponse reconcile();

    QString fileOf(const QString &videoId) const;

    std::chrono::milliseconds processingTime{4000};

private:
    QByteArray signature(const QString &videoId, qint64 expires) const;
    void checkRights(const HttpRequest &request) const;
    HttpResponse create(const HttpRequest &request);
    HttpResponse append(const HttpRequest &request, const QString &videoId);
    void setStatus(const QString &videoId, const QString &status);
    void finish(const QString &videoId);

    Database &m_database;
    const Files &m_files;
    const QString m_folder;
    QString m_address;
    std::future<bool> m_writing; ///< of the newest piece
    QObject m_whileThere;
};

} // namespace server
