#pragma once

#include "resourcestorage.h"
#include "screenstate.h"
#include "shownrows.h"

/// A folder, a file, or what people have attached to a question in a course's forum.
struct ResourceRow {
    Q_GADGET
    QML_VALUE_TYPE(resourceRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString itemId MEMBER itemId)
    Q_PROPERTY(QString kind MEMBER kind)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(StoredFile file MEMBER file)
    Q_PROPERTY(QString date MEMBER date)
    Q_PROPERTY(QString place MEMBER place)
    Q_PROPERTY(QString author MEMBER author)
    Q_PROPERTY(QString question MEMBER question)
    Q_PROPERTY(int folderCount MEMBER folderCount)
    Q_PROPERTY(int fileCount MEMBER fileCount)
    Q_PROPERTY(QStringList courses MEMBER courses)
    Q_PROPERTY(QStringList drafts MEMBER drafts)
    Q_PROPERTY(QStringList showing MEMBER showing)
    Q_PROPERTY(bool isFolder READ isFolder)
    Q_PROPERTY(bool isSynced MEMBER isSynced)
    Q_PROPERTY(bool isOwn MEMBER isOwn)

public:
    QString id; ///< of the row
    QString itemId;
    QString kind; ///< courses, drive, course or folder; file or attachment
    QString name;
    StoredFile file; ///< when it is one
    QString date;
    QString place; ///< the folders that a found file lies in
    QString author;
    QString question;
    int folderCount = 0; ///< directly in the folder
    int fileCount = 0;
    QStringList courses; ///< that use the file, or the folder or one in it
    QStringList drafts; ///< those among them that use it only after a review
    QStringList showing; ///< the courses whose students see it with a folder around it
    bool isSynced = false;
    bool isOwn = false; ///< the person can rename, move and delete it

    bool isFolder() const { return kind != "file" && kind != "attachment"; }
    bool operator==(const ResourceRow &) const = default;
};

/// The instructor's files in their folders.
class ResourcesScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ShownList *rows READ rows CONSTANT)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Reading attachments READ attachments NOTIFY changed)
    Q_PROPERTY(int fileCount READ fileCount NOTIFY changed)
    Q_PROPERTY(QString totalSize READ totalSize NOTIFY changed)
    Q_PROPERTY(QString folderId MEMBER m_folderId NOTIFY changed)
    Q_PROPERTY(QStringList path READ path NOTIFY changed)
    Q_PROPERTY(bool isCourse READ isCourse NOTIFY changed)
    Q_PROPERTY(bool isReadOnly READ isReadOnly NOTIFY changed)
    Q_PROPERTY(QString query READ query NOTIFY changed)
    Q_PROPERTY(bool notes MEMBER m_notes NOTIFY changed)
    Q_PROPERTY(bool tiles READ tiles WRITE setTiles NOTIFY changed)
    Q_PROPERTY(Action changing READ changing NOTIFY changed)

public:
    ResourcesScreenState();

    /// The open folder, or the files of all folders that the person searches for.
    ShownRows<ResourceRow> *rows() { return &m_rows; }
    QString query() const { return m_rows.search().trimmed(); }
    const Reading &reading() const { return m_reading; }
    /// Of what people have attached in the open course's forum.
    const Reading &attachments() const { return m_attachmentReading; }
    const Action &changing() const { return m_changing; }
    Q_INVOKABLE void reload();

    /// Of all folders together.
    int fileCount() const { return int(m_library.files.size()); }
    QString totalSize() const;

    /// The names of the open folder and those above it, from the top down. The top has none.
    QStringList path() const { return m_library.pathOf(m_folderId); }
    /// The open folder is a course's.
    bool isCourse() const { return !courseId().isEmpty(); }
    /// The open folder is a copy, into which nothing can be put.
    bool isReadOnly() const { return ::isReadOnly(m_library, m_folderId); }
    Q_INVOKABLE void open(const QString &folderId);
    /// 0 is the top.
    Q_INVOKABLE void goUpTo(int depth);

    bool tiles() const;
    void setTiles(bool tiles);

    /// What a preview can step through from this row.
    Q_INVOKABLE QList<StoredFile> neighbours(const ResourceRow &row) const;
    /// Has the person choose files of this computer, which go into the open folder.
    Q_INVOKABLE void upload();

    // What follows is `changing`, which also says what went wrong.
    Q_INVOKABLE void createFolder(const QString &name);
    Q_INVOKABLE void renameFolder(const QString &id, const QString &name);
    Q_INVOKABLE void renameFile(const QString &id, const QString &name);
    /// Each {id, name, depth}; for a folder without itself and all in it.
    Q_INVOKABLE QVariantList targets(const QString &folderId = {}) const { return m_library.targets(folderId); }
    Q_INVOKABLE void moveFolder(const QString &id, const QString &target);
    Q_INVOKABLE void moveFile(const QString &id, const QString &target);
    Q_INVOKABLE void removeFolder(const QString &id);
    Q_INVOKABLE void removeFile(const QString &id);

Q_SIGNALS:
    /// Another folder is shown, or a new one. The row is the new folder, the one that the person came out of, or the first.
    void opened(int row);

private:
    struct Loaded {
        ResourceLibrary library;
        QHash<QString, QList<ResourceUse>> uses;
    };

    Task<> begin();
    static Task<Loaded> loadAll();
    void loadAttachments();
    QString courseId() const;
    void showRows();
    QStringList coursesAround(QString folderId) const;
    ResourceRow folderRow(const ResourceFolder &folder) const;
    ResourceRow fileRow(const ResourceFile &file) const;

    Task<> makeFolder(QString name);
    Task<> pickAndUpload();
    static Task<> changeFileName(QString id, QString name);
    Task<> shiftFile(QString id, QString target);
    static Task<> deleteFile(QString id);

    ResourceLibrary m_library;
    QHash<QString, QList<ResourceUse>> m_uses; ///< by file
    QHash<QString, QList<ResourceUse>> m_folderUses; ///< by folder
    QHash<QString, QList<ForumAttachment>> m_attachments; ///< by course
    QString m_folderId; ///< the open one; empty at the top
    QString m_newFolderId; ///< until it shows
    ShownRows<ResourceRow> m_rows;
    bool m_searched = false; ///< they are the files of all folders
    bool m_notes = false; ///< a row has a second line
    Reading m_reading;
    Reading m_attachmentReading;
    Action m_changing;
};
