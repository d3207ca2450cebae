#pragma once

#include "rows.h"
#include "screenstate.h"
#include "storecatalogue.h"

/// A course within a program.
struct IncludedCourse {
    Q_GADGET
    QML_VALUE_TYPE(includedCourse)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QString prerequisite MEMBER prerequisite)

public:
    QString id;
    QString name;
    QString description;
    QString prerequisite; ///< the name of the course that comes before; may be empty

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
};

/// A product's page in the store: what it is and what it holds. What can be done with it is ProductPurchase's.
class ProductPageState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString productId MEMBER m_productId WRITE setProductId)
    Q_PROPERTY(QString kind MEMBER m_kind WRITE setKind)
    Q_PROPERTY(StoreProduct product READ product NOTIFY changed)
    /// The store has been read and doesn't know it.
    Q_PROPERTY(bool missing READ isMissing NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)

    Q_PROPERTY(Reading contents READ contents NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *items READ items CONSTANT)
    Q_PROPERTY(QString summary READ summary NOTIFY changed)
    Q_PROPERTY(QStringList instructorIds READ instructorIds NOTIFY changed)
    Q_PROPERTY(QString metaLine READ metaLine NOTIFY changed)
    Q_PROPERTY(QString factsLine READ factsLine NOTIFY changed)
    /// Of a career: its level, type and length.
    Q_PROPERTY(QStringList careerFacts READ careerFacts NOTIFY changed)

public:
    ProductPageState();

    void setProductId(const QString &id);
    void setKind(const QString &kind);
    const StoreProduct &product() const { return m_product; }
    bool isMissing() const;
    Reading reading() const;
    const Reading &contents() const { return m_reading; }
    QAbstractItemModel *items() { return &m_items; }
    const QString &summary() const { return m_contents.summary; }
    QStringList instructorIds() const;
    QString metaLine() const;
    QString factsLine() const;
    QStringList careerFacts() const;

    Q_INVOKABLE void reload();

private:
    void follow();

    QString m_productId;
    QString m_kind;
    StoreProduct m_product;
    Reading m_reading;
    ProductContents m_contents;
    Rows<ProductItem> m_items;
};

ProductContents parseOutline(const QJsonObject &courseInfo);
ProductContents parseBundleContents(const QJsonArray &rows);
