#pragma once

#include "rows.h"
#include "shared.h"
#include "uploadqueue.h"
#include "videotransfer.h"

#include <QQmlEngine>

/// A file of this computer on its way into the video library.
struct VideoUpload {
    Q_GADGET
    QML_VALUE_TYPE(videoUpload)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString fileName MEMBER fileName)
    Q_PROPERTY(qint64 size MEMBER size)
    Q_PROPERTY(QString state MEMBER state)
    Q_PROPERTY(int progress MEMBER progress)
    Q_PROPERTY(QString message MEMBER message)

public:
    QString id;
    QString path;
    QString fileName;
    qint64 size = 0;
    QString folderId; ///< empty at the top of the library
    QString courseId;
    QString state = "queued"; ///< then uploading; handoff until the library shows the video; or error
    int progress = 0; ///< 0 to 100
    QDateTime askedAt; ///< valid without an answer: the library may have a row for it since then
    bool isRepeated = false; ///< because the service didn't know its first attempt any more
    QString videoId; ///< in the library, once it is known
    QString message; ///< why it failed or waits
    QDateTime createdAt;

    bool operator==(const VideoUpload &) const = default;
};

/// How all uploads go together.
struct UploadTotals {
    Q_GADGET
    QML_VALUE_TYPE(uploadTotals)
    Q_PROPERTY(QString fileName MEMBER fileName)
    Q_PROPERTY(int progress MEMBER progress)
    Q_PROPERTY(int queued MEMBER queued)
    Q_PROPERTY(int failed MEMBER failed)
    Q_PROPERTY(qint64 bytesLeft MEMBER bytesLeft)
    Q_PROPERTY(QString message MEMBER message)

public:
    QString fileName; ///< of the one that is being sent
    int progress = 0;
    int queued = 0;
    int failed = 0;
    qint64 bytesLeft = 0;
    QString message; ///< why they all wait

    bool operator==(const UploadTotals &) const = default;
};

struct LocalVideo {
    QString path;
    QString name;
    qint64 size = 0;

    bool operator==(const LocalVideo &) const = default;
};

/// Takes the signed-in user's videos up. One that a lost connection has cut off goes on where it was.
class VideoUploadQueue : public UploadQueue {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QAbstractItemModel *rows READ rows CONSTANT)
    Q_PROPERTY(UploadTotals totals READ totals NOTIFY changed)

public:
    ~VideoUploadQueue() override;

    static VideoUploadQueue *create(QQmlEngine *, QJSEngine *) { return &shared<VideoUploadQueue>(); }

    QAbstractItemModel *rows() { return &m_rows; }
    /// In the order in which they were added.
    const QList<VideoUpload> &all() const { return m_rows.all(); }
    UploadTotals totals() const;
    std::optional<VideoUpload> find(const QString &id) const;

    /// Gives the new uploads' ids.
    QStringList enqueue(const QList<LocalVideo> &files, const QString &folderId, const QString &courseId = {});
    Q_INVOKABLE void retry(const QString &id);
    Q_INVOKABLE void retryFailed();
    /// Stops it, and takes back what has already arrived.
    Q_INVOKABLE void cancel(const QString &id);
    /// Takes it off the list.
    Q_INVOKABLE void dismiss(const QString &id);

    UploadPace pace;

protected:
    void clear() override;
    void next() override;
    void restore(const QJsonArray &uploads) override;
    QJsonArray kept() const override;

private:
    friend VideoUploadQueue &shared<VideoUploadQueue>();
    VideoUploadQueue();

    using Change = std::function<void(VideoUpload &)>;
    void change(const QString &id, const Change &change);
    void remove(const QString &id);
    void show(const QList<VideoUpload> &uploads);
    void free();
    Task<> upload(QString id, std::stop_token stop);
    Task<> send(VideoUpload item, std::stop_token stop);
    Task<bool> hasArrivedBefore(VideoUpload item);
    Task<VideoUploadGrant> ask(VideoUpload item);
    Task<> dropUnanswered(VideoUpload item);
    Task<> takeBack(std::function<Task<>()> removal);
    void fail(const QString &id, const std::exception &error);
    void pauseOrFail(const QString &id, const std::exception &error);
    void settle();

    Rows<VideoUpload> m_rows;
    QString m_active; ///< the one that is being sent
    std::stop_source m_stop; ///< ends it
    std::stop_source m_signedOut; ///< ends what follows the videos that have arrived
    std::map<QString, std::shared_ptr<VideoTransfer>> m_begun; ///< that can be gone on with
    int m_count = 0;
};
