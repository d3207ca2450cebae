#pragma once

#include "task.h"

#include <QJsonArray>
#include <QJsonObject>
#include <QQmlEngine>

/// A course within a program.
struct IncludedCourse {
    Q_GADGET
    QML_VALUE_TYPE(includedCourse)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QString prerequisite MEMBER prerequisite)
    Q_PROPERTY(QString imageUrl MEMBER imageUrl)

public:
    QString id;
    QString name;
    QString description;
    QString prerequisiteId; ///< of the course that comes before; may be empty
    QString prerequisite; ///< its name, when it is one of the same program
    QString imageUrl;

    bool operator==(const IncludedCourse &) const = default;
};

/// What a product holds: a step of a course, a course of a program, an item of a bundle, a program of a career.
struct ProductItem {
    Q_GADGET
    QML_VALUE_TYPE(productItem)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString kind MEMBER kind)
    Q_PROPERTY(QString iconName MEMBER iconName)
    Q_PROPERTY(QString caption MEMBER caption)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString text MEMBER text)
    Q_PROPERTY(QString imageUrl MEMBER imageUrl)
    Q_PROPERTY(QString posterUrl MEMBER posterUrl)
    Q_PROPERTY(bool inReview MEMBER inReview)
    Q_PROPERTY(QList<IncludedCourse> courses MEMBER courses)
    Q_PROPERTY(QStringList instructorIds MEMBER instructorIds)

public:
    QString id;
    QString productId; ///< of a bundle's item
    QString kind; ///< a step's type, or course or program
    QString iconName;
    QString caption; ///< where it stands, such as its chapter
    QString title;
    QString text;
    QString imageUrl;
    QString posterUrl;
    bool inReview = false; ///< a course that isn't approved yet
    QList<IncludedCourse> courses; ///< of a bundle's program
    QStringList instructorIds;

    bool operator==(const ProductItem &) const = default;
};

struct ProductContents {
    QList<ProductItem> items;
    QString summary; ///< "3 videos · 1 cuestionario"
    QString counts; ///< for the line of facts
    QStringList instructorIds;
    bool hasHidden = false; ///< courses that this person may not read

    /// There is nothing to learn in it yet.
    bool isEmpty() const;
};

/// What an institution archived or deleted isn't sold any more, but stays with those who study it.
enum class ContentsFor { Buyers, Students };

/// Of a course, program, bundle or career.
Task<ProductContents> loadProductContents(QString kind, QString id, ContentsFor reader);
/// Whether a program or bundle holds no course. A course can be sold and taken before it has contents. Who has ordered it may not
/// be able to read its courses once it is off the store: they are there all the same.
Task<bool> holdsNothing(QString kind, QString id, bool isOrdered = false);

ProductContents parseOutline(const QJsonObject &courseInfo);
ProductContents parseBundleContents(const QJsonArray &rows);

/// An academic level or a kind of career, by its code.
QString careerTermText(const QString &code);

/// A career's level, kind and length, from its row; those that it has.
QStringList careerFacts(const QJsonObject &career);

/// "2 años"; empty for none.
QString productLengthText(int count, const QString &unit);
