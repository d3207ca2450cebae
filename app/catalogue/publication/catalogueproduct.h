#pragma once

#include <QJsonObject>
#include <QQmlEngine>

/// What an institution sells or could sell: a course, program, career or bundle. What only one kind has is in records of
/// their own that derive from it.
struct CatalogueProduct {
    Q_GADGET
    QML_VALUE_TYPE(catalogueProduct)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString kind MEMBER kind)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QString institutionId MEMBER institutionId)
    Q_PROPERTY(QString pricingPlanId MEMBER pricingPlanId)
    Q_PROPERTY(bool isPublished MEMBER isPublished)
    Q_PROPERTY(bool storeVisible MEMBER storeVisible)
    Q_PROPERTY(QString contentModel MEMBER contentModel)

public:
    QString id;
    QString kind; ///< course, program, career or bundle
    QString name;
    QString description;
    QString institutionId;
    QString pricingPlanId; ///< empty without a plan; the plan may have been withdrawn since
    bool isPublished = false; ///< for whoever has the link
    bool storeVisible = false; ///< for everybody
    QString contentModel = "fixed"; ///< or evolving

    bool operator==(const CatalogueProduct &) const = default;
};

/// Of a row of `courses`, `programs`, `careers` or `bundles`.
CatalogueProduct parseCatalogueProduct(const QString &kind, const QJsonObject &row);

/// The table that a kind's rows are in.
QString tableOf(const QString &kind);
