#pragma once

#include "productcontents.h"
#include "rows.h"
#include "screenstate.h"
#include "storecatalogue.h"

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
    /// The first program that a course is part of.
    Q_PROPERTY(StoreProduct program READ program NOTIFY changed)
    /// Of a career: its level, type and length.
    Q_PROPERTY(QStringList careerFacts READ careerFacts NOTIFY changed)
    /// Empty when it can't be shared, or nobody knows yet.
    Q_PROPERTY(QString shareLink READ shareLink NOTIFY changed)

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
    StoreProduct program() const;
    QStringList careerFacts() const;
    QString shareLink() const { return shared<StoreCatalogue>().shareLink(m_productId); }

    Q_INVOKABLE void reload();

private:
    void follow();

    QString m_productId;
    QString m_kind;
    StoreProduct m_product;
    Reading m_finding;
    Reading m_reading;
    ProductContents m_contents;
    Rows<ProductItem> m_items;
};
