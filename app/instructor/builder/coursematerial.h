#pragma once

#include "coursedocument.h"
#include "rows.h"

/// A file or folder that a step of a course names.
struct CourseFileRow {
    Q_GADGET
    QML_VALUE_TYPE(courseFileRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(bool isFolder MEMBER isFolder)
    Q_PROPERTY(QString stepId MEMBER stepId)
    Q_PROPERTY(QString step MEMBER step)

public:
    QString id; ///< of the row
    QString itemId;
    QString name;
    bool isFolder = false;
    QString stepId;
    QString step; ///< its title

    bool operator==(const CourseFileRow &) const = default;
};

/// Those whose name or step contains a text, whatever its case and accents.
QList<CourseFileRow> listCourseFiles(const CourseContent &content, const QString &text = {});

/// Changes a list of a step's settings, such as its "files".
void changeStepList(
    CourseDocument &document, const QString &stepId, const QString &key, const std::function<void(QJsonArray &entries)> &change);

/// What the steps of a course give their students, together.
class CourseFilesState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(CourseDocument *document READ document WRITE setDocument NOTIFY changed)
    Q_PROPERTY(QString query READ query WRITE search NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *rows READ rows CONSTANT)
    Q_PROPERTY(int count READ count NOTIFY changed)
    Q_PROPERTY(int total MEMBER m_total NOTIFY changed)

public:
    CourseDocument *document() const { return m_document; }
    void setDocument(CourseDocument *document);
    const QString &query() const { return m_query; }
    void search(const QString &text);
    QAbstractItemModel *rows() { return &m_rows; }
    int count() const { return m_rows.rowCount(); }

    /// Takes it out of its step.
    Q_INVOKABLE void remove(const CourseFileRow &row);

private:
    void show();

    QPointer<CourseDocument> m_document;
    CourseContent m_shown;
    QString m_query;
    Rows<CourseFileRow> m_rows;
    int m_total = 0; ///< without a query
};

/// Another site that students find with the course.
struct CourseLinkRow {
    Q_GADGET
    QML_VALUE_TYPE(courseLinkRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QString url MEMBER url)

public:
    QString id;
    QString title;
    QString description;
    QString url;

    bool operator==(const CourseLinkRow &) const = default;
};

/// The links of a course, in the order in which students see them.
class CourseLinksState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(CourseDocument *document READ document WRITE setDocument NOTIFY changed)
    Q_PROPERTY(QString query READ query WRITE search NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *rows READ rows CONSTANT)
    Q_PROPERTY(int count READ count NOTIFY changed)
    Q_PROPERTY(int total READ total NOTIFY changed)

public:
    CourseDocument *document() const { return m_document; }
    void setDocument(CourseDocument *document);
    const QString &query() const { return m_query; }
    void search(const QString &text);
    QAbstractItemModel *rows() { return &m_rows; }
    int count() const { return m_rows.rowCount(); }
    int total() const { return int(links().size()); } ///< without a query

    Q_INVOKABLE void add();
    /// Takes the keys to change.
    Q_INVOKABLE void edit(const QString &id, const QJsonObject &changes);
    Q_INVOKABLE void remove(const QString &id);
    Q_INVOKABLE void move(int from, int to);

private:
    QJsonArray links() const;
    void set(const QJsonArray &links);
    void show();

    QPointer<CourseDocument> m_document;
    QString m_query;
    QSet<QString> m_found; ///< stay while they are edited
    Rows<CourseLinkRow> m_rows;
};
