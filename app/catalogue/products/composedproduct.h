#pragma once

#include "catalogueproduct.h"
#include "task.h"

#include <QDateTime>

/// A program, career or bundle of the institution: a product that is made of others.
struct ComposedProduct : CatalogueProduct {
    Q_GADGET
    QML_VALUE_TYPE(composedProduct)
    Q_PROPERTY(CatalogueProduct product READ product)
    Q_PROPERTY(QString iconUrl MEMBER iconUrl)
    Q_PROPERTY(QString academicLevel MEMBER academicLevel)
    Q_PROPERTY(QString careerType MEMBER careerType)
    Q_PROPERTY(QString durationUnit MEMBER durationUnit)
    Q_PROPERTY(QStringList facts MEMBER facts)
    Q_PROPERTY(QString datesText READ datesText)

public:
    QString iconUrl;
    QString academicLevel; ///< of a career
    QString careerType; ///< fits its level
    int durationValue = 0; ///< none has a bundle
    QString durationUnit;
    int place = 0; ///< among the others of its kind; they may share one
    QStringList facts; ///< of a career, its level, kind and length in words
    QDateTime createdAt;
    QDateTime updatedAt;

    const CatalogueProduct &product() const { return *this; }
    /// When it was made, and last changed.
    QString datesText() const;
    bool operator==(const ComposedProduct &) const = default;
};

ComposedProduct parseComposedProduct(const QString &kind, const QJsonObject &row);

/// A course of a program, a program of a career, or either in a bundle.
struct ProductPart {
    Q_GADGET
    QML_VALUE_TYPE(productPart)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString productId MEMBER productId)
    Q_PROPERTY(QString kind MEMBER kind)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QString pictureUrl MEMBER pictureUrl)
    Q_PROPERTY(QString cardImageUrl MEMBER cardImageUrl)
    Q_PROPERTY(QString origin MEMBER origin)
    Q_PROPERTY(bool lent READ isLent)
    Q_PROPERTY(bool inCatalog MEMBER inCatalog)
    Q_PROPERTY(QString lengthText MEMBER lengthText)
    Q_PROPERTY(QStringList courseIds MEMBER courseIds)
    Q_PROPERTY(QString prerequisiteId MEMBER prerequisiteId)

public:
    QString id; ///< of its link in a bundle, otherwise of the product
    QString productId;
    QString kind; ///< course or program
    QString name;
    QString description;
    QString pictureUrl;
    QString cardImageUrl; ///< a course's picture within the program
    QString origin; ///< of a course: institution, personal_draft_loaned or personal_draft_ceded
    bool inCatalog = false; ///< of a course
    QString lengthText; ///< of a program
    QStringList courseIds; ///< of a bundle's program
    QString prerequisiteId; ///< of a program's course, the one that has to be passed first

    bool isLent() const { return origin == "personal_draft_loaned"; }
    bool operator==(const ProductPart &) const = default;
};

/// How many courses all parts give access to, each counted once.
int countDistinctCourses(const QList<ProductPart> &parts);
