#pragma once

#include "course.h"
#include "rows.h"
#include "saleformats.h"
#include "screenstate.h"
#include "storedfile.h"

/// A product of the institution, or one of the courses below it.
struct CatalogueLine {
    Q_GADGET
    QML_VALUE_TYPE(catalogueLine)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString courseId MEMBER courseId)
    Q_PROPERTY(QString kind MEMBER kind)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString pictureUrl MEMBER pictureUrl)
    Q_PROPERTY(int count MEMBER count)
    Q_PROPERTY(bool open MEMBER open)

public:
    QString id;
    QString courseId; ///< empty for a product
    QString kind; ///< career, program or bundle; course for the heading of all courses
    QString name;
    QString pictureUrl;
    int count = 0; ///< of a product's courses
    bool open = false;

    bool operator==(const CatalogueLine &) const = default;
};

struct PublishedFile {
    Q_GADGET
    QML_VALUE_TYPE(publishedFile)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(StoredFile file MEMBER file)
    Q_PROPERTY(QString part MEMBER part)
    Q_PROPERTY(int partCount MEMBER partCount)
    Q_PROPERTY(QString date MEMBER date)
    Q_PROPERTY(QString author MEMBER author)
    Q_PROPERTY(QString place MEMBER place)

public:
    QString id;
    StoredFile file;
    QString part; ///< used, waiting (in the course's folder) or forum
    int partCount = 0; ///< of the part that this file is the first of
    QString date;
    QString author;
    QString place; ///< its folder, or the question that it came with

    bool operator==(const PublishedFile &) const = default;
};

/// In their parts: what the course uses comes first, what came with its forum last.
QList<PublishedFile> parsePublishedFiles(const QJsonArray &rows);

/// The published courses of the institution as it sells them, and the files of one of them.
class PublishedFilesState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Reading courses READ courses NOTIFY changed)
    Q_PROPERTY(Reading products READ products NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *lines READ lines CONSTANT)
    Q_PROPERTY(bool hasCourses MEMBER m_hasCourses NOTIFY changed)
    Q_PROPERTY(Course course MEMBER m_course NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *files READ files CONSTANT)
    Q_PROPERTY(int fileCount READ fileCount NOTIFY changed)

public:
    PublishedFilesState();

    const Reading &courses() const;
    const Reading &products() const { return m_productsReading; }
    /// Of the chosen course's files.
    const Reading &reading() const { return m_reading; }

    QAbstractItemModel *lines() { return &m_lines; }
    QAbstractItemModel *files() { return &m_files; }
    int fileCount() const { return int(m_files.all().size()); }

    Q_INVOKABLE static void reloadCourses();
    Q_INVOKABLE void reloadProducts();
    Q_INVOKABLE void reloadFiles();

    /// Opens or closes a product. The computer remembers it.
    Q_INVOKABLE void toggle(const QString &line);
    Q_INVOKABLE void choose(const QString &courseId);
    /// What a preview can step through from this file.
    Q_INVOKABLE QList<StoredFile> neighbours(const PublishedFile &file) const;

private:
    void show();

    const QString m_institutionId;
    QSet<QString> m_open;
    QList<ContainingProduct> m_products;
    Reading m_productsReading;
    Rows<CatalogueLine> m_lines;
    bool m_hasCourses = false;
    Course m_course;
    Rows<PublishedFile> m_files;
    Reading m_reading;
};
