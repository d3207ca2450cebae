#pragma once

#include "resourcestorage.h"
#include "rows.h"
#include "screenstate.h"

/// A folder or file of the open folder.
struct ResourceEntry {
    Q_GADGET
    QML_VALUE_TYPE(resourceEntry)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(bool isFolder MEMBER isFolder)
    Q_PROPERTY(StoredFile file MEMBER file)

public:
    QString id;
    QString name;
    bool isFolder = false;
    StoredFile file; ///< when it is one

    bool operator==(const ResourceEntry &) const = default;
};

/// Goes through an instructor's resources to choose something of them.
class ResourcePicker : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool imagesOnly MEMBER m_imagesOnly NOTIFY changed)
    Q_PROPERTY(bool multiple MEMBER m_multiple NOTIFY changed)
    Q_PROPERTY(bool foldersOnly MEMBER m_foldersOnly NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *entries READ entries CONSTANT)
    Q_PROPERTY(int count READ count NOTIFY changed)
    Q_PROPERTY(QStringList path READ path NOTIFY changed)
    Q_PROPERTY(QString folderId MEMBER m_folderId NOTIFY changed)
    Q_PROPERTY(QString folderName READ folderName NOTIFY changed)
    Q_PROPERTY(int folderFiles READ folderFiles NOTIFY changed)
    Q_PROPERTY(QString folderSize READ folderSize NOTIFY changed)
    Q_PROPERTY(bool isReadOnly READ isReadOnly NOTIFY changed)
    Q_PROPERTY(QStringList selected MEMBER m_selected NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action uploading READ uploading NOTIFY changed)
    Q_PROPERTY(double progress MEMBER m_progress NOTIFY changed)

public:
    ~ResourcePicker() override;

    QAbstractItemModel *entries() { return &m_entries; }
    const QList<ResourceEntry> &all() const { return m_entries.all(); }
    int count() const { return m_entries.rowCount(); }
    const Reading &reading() const { return m_reading; }
    const Action &uploading() const { return m_uploading; }

    /// Begins in the course's folder, or in one at the top that is named like this.
    Q_INVOKABLE void start(const QString &courseId, const QString &folderName);
    Q_INVOKABLE void reload();

    /// The names of the folders above the open one and its own. The top has none.
    QStringList path() const;
    Q_INVOKABLE void open(const QString &folderId);
    /// 0 is the top.
    Q_INVOKABLE void goUpTo(int depth);
    QString folderName() const { return path().value(path().size() - 1); }
    /// Of the open folder and all below it, without files that are still being processed.
    int folderFiles() const { return int(readyFiles().size()); }
    QString folderSize() const;
    /// Nothing can be put into the open folder.
    bool isReadOnly() const { return ::isReadOnly(m_library, m_folderId); }

    Q_INVOKABLE void toggle(const QString &fileId);
    /// The selected files, the newest first.
    Q_INVOKABLE QList<StoredFile> chosen() const;
    /// The files of the open folder.
    Q_INVOKABLE QList<StoredFile> listed() const;

    /// Has the person choose files of this computer, which go into the open folder and are selected then.
    Q_INVOKABLE void upload();

private:
    Task<> begin();
    QString firstFolder() const;
    Task<> load();
    void dropBrokenUploads();
    Task<> sendPicked();
    QList<ResourceFile> readyFiles() const;
    void showFolder();

    bool m_imagesOnly = false;
    bool m_multiple = true;
    bool m_foldersOnly = false; ///< files only show what a folder holds
    QString m_courseId; ///< whose folder opens first, or the one of this name
    QString m_courseName;
    ResourceLibrary m_library;
    QString m_folderId;
    Rows<ResourceEntry> m_entries;
    QStringList m_selected;
    Reading m_reading;
    Action m_uploading;
    double m_progress = 0;
    QStringList m_broken; ///< ids of files of which only a part has arrived
};
