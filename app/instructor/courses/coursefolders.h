#pragma once

#include "shared.h"
#include "userstore.h"

#include <QHash>
#include <QMap>

struct CourseFolder {
    QString id;
    QString name;
};

/// Where a course stands. The folder may have been deleted since.
struct CourseFolderItem {
    QString folderId;
    int sortOrder = 0;
};

/// An instructor's folders in their order, and the courses that were put somewhere. No folder, an empty id, is the main list.
struct CourseFolderData {
    QList<CourseFolder> folders;
    QHash<QString, CourseFolderItem> items; ///< by the course's id

    bool has(const QString &folderId) const;
    QString folderOf(const QString &courseId) const;
    /// The position behind all other courses of a folder.
    int endOf(const QString &folderId, const QString &courseId) const;
    /// The courses by their folder. Those that were never moved come last, in the order given.
    QHash<QString, QStringList> sorted(const QStringList &courseIds) const;
};

/// The signed-in instructor's folders. Changes are shown at once and saved one after another; what could not be saved is
/// undone alone.
class CourseFolders : public UserStore {
    Q_OBJECT

public:
    const Reading &reading() const { return m_reading; }
    const CourseFolderData &data() const { return m_shown; }
    void reload();

    /// These end when it is saved.
    Task<> create(QString id, QString name);
    Task<> rename(QString folderId, QString name);

    void remove(const QString &folderId);
    /// Puts a course at the end of a folder.
    void move(const QString &courseId, const QString &folderId);
    void reorder(const QString &folderId, const QStringList &courseIds);

    Task<> finishWriting() override;

Q_SIGNALS:
    void turnEnded();

protected:
    void clear() override;

private:
    friend CourseFolders &shared<CourseFolders>();
    CourseFolders() = default;

    using Show = std::function<void(CourseFolderData &data)>;
    /// Given what is saved by then.
    using Save = std::function<Task<>(const CourseFolderData &saved)>;
    Task<> change(Show show, Save save);
    Task<> tell(Task<> change);
    void present();

    Reading m_reading;
    CourseFolderData m_saved;
    CourseFolderData m_shown; ///< with the changes that are on their way
    QMap<int, Show> m_changes;
    int m_nextChange = 0;
};
