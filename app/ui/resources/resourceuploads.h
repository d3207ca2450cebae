#pragma once

#include "orgupload.h"
#include "shared.h"
#include "storedfile.h"
#include "userstore.h"

#include <QTimer>

/// The instructor's files on their way into their resources, one after the other. They go on while the person looks at
/// something else, once a lost connection is back, and at the program's next start; a sign-out drops them.
class ResourceUploads : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool busy MEMBER m_busy NOTIFY changed)
    Q_PROPERTY(QString name READ name NOTIFY changed)
    Q_PROPERTY(int number READ number NOTIFY changed)
    Q_PROPERTY(int count READ count NOTIFY changed)
    Q_PROPERTY(double progress READ progress NOTIFY changed)
    Q_PROPERTY(QStringList failures READ failures NOTIFY changed)

public:
    ~ResourceUploads() override { m_stop.request_stop(); }

    static ResourceUploads *create(QQmlEngine *, QJSEngine *) { return &shared<ResourceUploads>(); }

    void start(const QString &userId);

    bool isBusy() const { return m_busy; }
    /// Of the file that is being sent, and which one it is of how many.
    QString name() const;
    int number() const { return m_tried + 1; }
    int count() const { return m_tried + int(m_waiting.size()) + (m_busy ? 1 : 0); }
    /// Of all files together, from 0 to 1.
    double progress() const;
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

Q_SIGNALS:
    void arrived(const ResourceUploads::Target &target, const StoredFile &file);

protected:
    void clear() override;

private:
    friend ResourceUploads &shared<ResourceUploads>();
    ResourceUploads();

    struct File {
        Target target;
        StartedUpload started;
        QString failure; ///< empty until it fails
        bool isCut = false; ///< by the connection: it goes on by itself
    };

    void sendAgain(bool onlyCut);
    void save() const;
    Task<> run();
    Task<> sendNext(int load);
    void tellOfEnd();

    QString m_userId;
    QList<File> m_waiting;
    QList<File> m_failed;
    File m_sent; ///< now
    std::stop_source m_stop;
    double m_sentPart = 0;
    int m_tried = 0; ///< since it began
    int m_done = 0; ///< of those
    QStringList m_places; ///< where those are
    int m_cuts = 0; ///< one after the other
    QTimer m_pause;
    int m_pauses = 0; ///< since something got through
    bool m_busy = false;
};
