#pragma once

#include "course.h"
#include "lookup.h"
#include "rows.h"
#include "saleformats.h"

/// A course as its instructor's list shows it.
struct ListedCourse {
    Q_GADGET
    QML_VALUE_TYPE(listedCourse)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(Course course MEMBER course)
    Q_PROPERTY(int moduleCount MEMBER moduleCount)
    Q_PROPERTY(int studentCount MEMBER studentCount)
    Q_PROPERTY(QString offerId MEMBER offerId)
    Q_PROPERTY(QString edit MEMBER edit)
    Q_PROPERTY(bool own MEMBER own)

public:
    QString id;
    Course course;
    int moduleCount = 0; ///< -1 when it isn't known
    int studentCount = -1; ///< -1 while it isn't known
    QString offerId; ///< of the offer that an institution hasn't answered yet
    QString edit; ///< draft, pending_review or changes_requested, when there is one of a published course
    bool own = false; ///< in no institution

    bool operator==(const ListedCourse &) const = default;
};

/// Courses that stand together: a folder, or a way in which an institution sells them.
struct CourseGroup {
    Q_GADGET
    QML_VALUE_TYPE(courseGroup)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString kind MEMBER kind)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString iconUrl MEMBER iconUrl)
    Q_PROPERTY(bool inStore MEMBER inStore)
    Q_PROPERTY(bool open MEMBER open)
    Q_PROPERTY(int count MEMBER count)
    Q_PROPERTY(QString institution MEMBER institution)
    Q_PROPERTY(int institutionCount MEMBER institutionCount)

public:
    QString id;
    QString kind; ///< folder, main, a SaleFormat's kind, or all while those aren't known
    QString name;
    QString iconUrl;
    bool inStore = true;
    bool open = true;
    int count = 0;
    QString institution; ///< whose first group it is
    int institutionCount = 0;

    bool operator==(const CourseGroup &) const = default;
};

/// The courses that the person writes or teaches: their own in folders, those of institutions by how they are sold.
class InstructorCoursesScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(int tab READ tab WRITE setTab NOTIFY changed)
    /// The course that they left it for.
    Q_PROPERTY(QString opened MEMBER m_opened NOTIFY changed)
    Q_PROPERTY(QList<int> counts MEMBER m_counts NOTIFY changed)
    Q_PROPERTY(Reading foldersReading READ foldersReading NOTIFY changed)
    Q_PROPERTY(Reading formatsReading READ formatsReading NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *folders READ folders CONSTANT)
    Q_PROPERTY(bool hasFolders READ hasFolders NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *formats READ formats CONSTANT)
    Q_PROPERTY(Action creating READ creating NOTIFY changed)
    Q_PROPERTY(Action naming READ naming NOTIFY changed)

public:
    enum Tab { Own, Institutions, Archived, Trashed };
    Q_ENUM(Tab)

    InstructorCoursesScreenState();

    const Action &naming() const { return m_naming; }
    const Action &creating() const { return m_creating; }
    const Reading &formatsReading() const { return m_formatsReading; }
    const Reading &reading() const;
    Q_INVOKABLE static void reload();

    int tab() const { return m_tab; }
    void setTab(int tab);

    const Reading &foldersReading() const;
    Q_INVOKABLE static void reloadFolders();
    Q_INVOKABLE void reloadFormats();

    QAbstractItemModel *folders() { return &m_folders; }
    static bool hasFolders();
    QAbstractItemModel *formats() { return &m_formats; }
    /// Of a group, or of the tabs "archived" and "trashed".
    Q_INVOKABLE QAbstractItemModel *coursesOf(const QString &group) { return &rowsOf(group); }

    /// Opens or closes a group. The computer remembers it.
    Q_INVOKABLE void toggle(const QString &group);

    /// Makes a course of the person's own, in no institution yet. Called again with the same id it makes no second one.
    Q_INVOKABLE void create(const QString &id, const QString &name, const QString &description, const QString &contentModel);
    Q_INVOKABLE static QString newId();

    Q_INVOKABLE static void archive(const QString &courseId);
    Q_INVOKABLE static void restore(const QString &courseId);
    Q_INVOKABLE static void trash(const QString &courseId);
    Q_INVOKABLE static void recover(const QString &courseId);
    Q_INVOKABLE static void withdraw(const QString &offerId);

    /// Makes a new folder when there is none with that id.
    Q_INVOKABLE void nameFolder(const QString &folderId, const QString &name);
    Q_INVOKABLE static void deleteFolder(const QString &folderId);
    Q_INVOKABLE static QString folderOf(const QString &courseId);
    Q_INVOKABLE static void moveToFolder(const QString &courseId, const QString &folderId);
    Q_INVOKABLE void reorder(const QString &folderId, int from, int to);

    Q_INVOKABLE static QString storeLink(const QString &courseId);

Q_SIGNALS:
    void created(const QString &courseId, const QString &name);
    void folderNamed();

private:
    void show();
    void showFolders(const QStringList &own);
    void showFormats(const QList<Course> &courses);
    void fill(const QString &group, const QStringList &courseIds);
    ListedCourse listed(const Course &course) const;
    Rows<ListedCourse> &rowsOf(const QString &group);
    Task<> saveFolder(QString folderId, QString name);

    int m_tab = Own;
    QString m_opened;
    QList<int> m_counts{0, 0, 0, 0};
    QHash<QString, ListedCourse> m_courses;
    std::map<QString, Rows<ListedCourse> *> m_rows; ///< by group
    QSet<QString> m_filled;
    Rows<CourseGroup> m_folders;
    Rows<CourseGroup> m_formats;
    QList<ContainingProduct> m_products;
    Reading m_formatsReading;
    QSet<QString> m_openFormats;
    QSet<QString> m_closedFolders;
    QHash<QString, int> m_studentCounts;
    QStringList m_counted; ///< the courses whose students were asked for
    LookUp m_students;
    Action m_creating;
    Action m_naming;
};
