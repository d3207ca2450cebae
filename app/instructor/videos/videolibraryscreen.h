#pragma once

#include "folderimport.h"
#include "libraryrow.h"
#include "lookup.h"
#include "screenstate.h"
#include "shownrows.h"

/// What a person is asked before videos are deleted. Its lists are for reading.
struct VideoDeletion {
    Q_GADGET
    QML_VALUE_TYPE(videoDeletion)
    Q_PROPERTY(int count READ count)
    Q_PROPERTY(QStringList names MEMBER names)
    Q_PROPERTY(QStringList locked MEMBER locked)
    Q_PROPERTY(QStringList inSteps MEMBER inSteps)
    Q_PROPERTY(bool ofInstitution MEMBER ofInstitution)

public:
    QStringList ids; ///< of those that can be deleted
    QStringList names;
    QStringList locked; ///< with the course that each is used in
    QStringList inSteps; ///< where courses will be without one of those above
    bool ofInstitution = false; ///< an institution's course keeps one of them

    int count() const { return int(ids.size()); }
    bool operator==(const VideoDeletion &) const = default;
};

/// The same for a folder with all in it.
struct FolderDeletion {
    Q_GADGET
    QML_VALUE_TYPE(folderDeletion)
    Q_PROPERTY(QString folderId MEMBER folderId)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(int subfolderCount MEMBER subfolderCount)
    Q_PROPERTY(int videoCount MEMBER videoCount)
    Q_PROPERTY(QStringList inSteps MEMBER inSteps)
    Q_PROPERTY(QString destination MEMBER destination)

public:
    QString folderId;
    QString name;
    int subfolderCount = 0;
    int videoCount = 0;
    QStringList inSteps; ///< where courses will be without their video when all of them go
    QString destination; ///< where videos that stay go

    bool operator==(const FolderDeletion &) const = default;
};

class VideoLibraryScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ShownList *rows READ rows CONSTANT)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(QString folderId MEMBER m_folderId NOTIFY changed)
    Q_PROPERTY(QStringList path READ path NOTIFY changed)
    Q_PROPERTY(bool notes MEMBER m_notes NOTIFY changed)
    Q_PROPERTY(Action checking READ checking NOTIFY changed)
    Q_PROPERTY(Action readingFolder READ readingFolder NOTIFY changed)
    Q_PROPERTY(Action changing READ changing NOTIFY changed)
    Q_PROPERTY(QString progress READ progress NOTIFY changed)
    Q_PROPERTY(bool importing READ importing NOTIFY changed)

public:
    VideoLibraryScreenState();

    ShownRows<LibraryRow> *rows() { return &m_rows; }
    /// Of the videos and their folders.
    Reading reading() const;
    Q_INVOKABLE void reload();

    /// The names of the open folder and those above it, from the top down.
    QStringList path() const;
    Q_INVOKABLE void openFolder(const QString &id);
    /// The person comes back to it, if it is still there.
    Q_INVOKABLE void reopen(const QString &id);
    /// 0 is the top of the library.
    Q_INVOKABLE void goUpTo(int depth);

    /// The videos that are ticked.
    Q_INVOKABLE QStringList tickedIds() const;
    /// How many of them students use.
    Q_INVOKABLE int countTickedLocked() const;

    /// How what comes before a question goes, such as reading where videos are used.
    const Action &checking() const { return m_checking; }
    /// How the reading of a folder of this computer goes.
    const Action &readingFolder() const { return m_readingFolder; }
    /// How everything else goes that the person asks for.
    const Action &changing() const { return m_changing; }
    /// How far that is.
    QString progress() const { return m_changing.busy ? m_progress : QString(); }

    Q_INVOKABLE void createFolder(const QString &name);
    Q_INVOKABLE void rename(const LibraryRow &row, const QString &name);
    /// The folders that something can be moved to, each {id, name, depth}; without a folder and those in it.
    Q_INVOKABLE QVariantList targets(const QString &withoutFolder = {}) const;
    Q_INVOKABLE void moveFolder(const QString &id, const QString &target);
    Q_INVOKABLE void moveVideos(const QStringList &ids, const QString &target);

    /// Reads where the videos are used, then asks with deletionChecked().
    Q_INVOKABLE void checkDeletion(const QStringList &videoIds);
    Q_INVOKABLE void deleteVideos(const VideoDeletion &deletion);
    /// Asks with folderDeletionChecked(), unless something is on its way into the folder.
    Q_INVOKABLE void checkFolderDeletion(const QString &id);
    Q_INVOKABLE void deleteFolder(const FolderDeletion &deletion, bool withVideos);

    /// Where each upload that failed would have gone, and why it didn't.
    Q_INVOKABLE QStringList uploadFailures() const;
    Q_INVOKABLE void uploadVideos();
    /// Asks with importRead().
    Q_INVOKABLE void pickFolder();
    Q_INVOKABLE void import(const FolderImportPlan &plan);
    bool importing() const;

    Q_INVOKABLE LibraryVideo video(const QString &id) const;
    /// Whether the places that use a video have been read.
    Q_INVOKABLE bool knowsUseOf(const QString &videoId) const { return m_linkedIds.contains(videoId); }
    Q_INVOKABLE VideoLock lockOf(const QString &videoId) const { return m_locks.value(videoId); }
    /// The courses that use a video and that the person sees, each {name, institution}.
    Q_INVOKABLE QVariantList coursesOf(const QString &videoId) const;
    Q_INVOKABLE int otherCoursesOf(const QString &videoId) const;

Q_SIGNALS:
    /// A folder is on screen. On the way back up the row is that of the folder that was left.
    void opened(int row);
    void deletionChecked(const VideoDeletion &deletion);
    void folderDeletionChecked(const FolderDeletion &deletion);
    void importRead(const FolderImportPlan &plan);
    /// What became of something that went wrong in part.
    void endedInPart(const QString &text, const QStringList &failures, const QStringList &skipped);

private:
    void update();
    void readMissingUse();
    void updateUse();
    void updateLocks();
    void showRows();
    void showUploads();
    QList<VideoUpload> uploadsHere() const;
    QList<Course> coursesWith(const QString &videoId) const;
    /// Where courses will be without one of these videos.
    QStringList stepsWith(const QStringList &videoIds) const;

    Task<> readUse();
    Task<> checkVideos(QStringList ids);
    Task<> removeVideos(VideoDeletion deletion);
    Task<> removeFolder(FolderDeletion deletion, bool withVideos);
    Task<> shiftVideos(QStringList ids, QString target);
    Task<QStringList> deleteEach(QStringList ids, QStringList *left);
    Task<> pickVideos();
    Task<> readFolder();
    static Task<> runImport(FolderImportPlan plan, QPointer<VideoLibraryScreenState> screen);
    void say(const QString &progress);
    void note(const QString &name, const std::exception &error, QStringList &failures, bool wasOutage = false);

    QString m_folderId; ///< the open one; empty at the top
    ShownRows<LibraryRow> m_rows;
    QList<LibraryRow> m_videoRows;
    QList<VideoUpload> m_uploads; ///< as they are on screen, but for their progress
    bool m_notes = false; ///< a row says why something failed
    LookUp m_useLookUp;
    VideoUse m_linked; ///< as the backend says
    VideoUse m_use; ///< with what the courses' contents name
    QSet<QString> m_linkedIds; ///< the videos that this is about
    QSet<QString> m_asked; ///< those that it is being read for
    QHash<QString, VideoLock> m_locks;
    Action m_checking;
    Action m_readingFolder;
    Action m_changing;
    QString m_progress;
    QTimer m_uploadsChanged;
    QTimer m_pause; ///< between two updates
    bool m_isOutdated = false;
};
