#pragma once

#include "flowuser.h"
#include "institutionupload.h"
#include "shared.h"
#include "storedfile.h"
#include "uploadqueue.h"

/// The instructor's files on their way into their resources, while the person looks at something else.
class ResourceUploads : public UploadQueue {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool busy READ isBusy NOTIFY changed)
    Q_PROPERTY(QString name READ name NOTIFY changed)
    Q_PROPERTY(int number READ number NOTIFY changed)
    Q_PROPERTY(int count READ count NOTIFY changed)
    Q_PROPERTY(double progress READ progress NOTIFY changed)
    Q_PROPERTY(QString message MEMBER m_message NOTIFY changed)
    Q_PROPERTY(QStringList failures READ failures NOTIFY changed)

public:
    ~ResourceUploads() override;

    static ResourceUploads *create(QQmlEngine *, QJSEngine *) { return &shared<ResourceUploads>(); }

    /// Also while they wait for the connection: then `message` says so.
    bool isBusy() const { return !m_waiting.isEmpty(); }
    /// Of the file that is being sent, and which one it is of how many.
    QString name() const;
    int number() const { return m_tried + 1; }
    int count() const { return m_tried + int(m_waiting.size()); }
    /// Of all files together, from 0 to 1.
    double progress() const { return isBusy() ? (m_tried + m_sentPart) / count() : 0; }
    /// The files that didn't get there, each with the reason.
    QStringList failures() const;

    struct Target {
        QString folderId;
        QString courseId; ///< that is to show the files, unless they are only stored
        QString stepId; ///< of that course; empty for the course as a whole
        QString place; ///< said when all have arrived; may be empty
    };
    /// Sends files into a folder, wherever the person goes meanwhile.
    void add(const QStringList &paths, const Target &target);
    /// Sends those that have failed. What the storage already has of a large one isn't sent again.
    Q_INVOKABLE void retry();
    Q_INVOKABLE void forgetFailures();
    /// The course shows the file. Until then each start of the program tells again that it has arrived.
    void settle(const QString &fileId);

Q_SIGNALS:
    void arrived(const ResourceUploads::Target &target, const StoredFile &file);

protected:
    void clear() override;
    void next() override { runDetached(run()); }
    void restore(const QJsonArray &uploads) override;
    QJsonArray kept() const override;

private:
    friend ResourceUploads &shared<ResourceUploads>();
    ResourceUploads() : UploadQueue("resource-uploads.json") {}

    struct File {
        Target target;
        StartedUpload started;
        bool isTried = false; ///< so it may be there, although no answer came
        QString failure; ///< empty until it fails
        StoredFile stored; ///< without an id until it has arrived
    };

    void append(const QList<File> &files);
    Task<> run();
    Task<> sendFirst(FlowUser user);
    static Task<QString> send(File file, InstitutionUploadReport report);
    void tellOfEnd();

    QList<File> m_waiting; ///< the first is being sent
    QList<File> m_failed;
    QList<File> m_unsettled;
    std::stop_source m_stop;
    bool m_isSending = false;
    double m_sentPart = 0;
    QString m_message;
    int m_tried = 0; ///< since there was nothing to send
    int m_done = 0; ///< of those
    QStringList m_places; ///< where those are
};
