#pragma once

#include "backendclient.h"
#include "course.h"

#include <QColor>
#include <QDateTime>
#include <QJsonObject>
#include <QQmlEngine>

/// A course, program, career or bundle as the store sells it.
struct StoreProduct {
    Q_GADGET
    QML_VALUE_TYPE(storeProduct)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString kind MEMBER kind)
    Q_PROPERTY(QString kindText READ kindText)
    Q_PROPERTY(QString iconName READ iconName)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString institutionId MEMBER institutionId)
    Q_PROPERTY(QString institutionName MEMBER institutionName)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(CoursePresentation presentation MEMBER presentation)
    Q_PROPERTY(QString posterUrl MEMBER posterUrl)
    Q_PROPERTY(QString thumbnailUrl MEMBER thumbnailUrl)
    Q_PROPERTY(QString bannerVideoUrl MEMBER bannerVideoUrl)
    Q_PROPERTY(QString titleLogoUrl MEMBER titleLogoUrl)
    Q_PROPERTY(bool hasPlan MEMBER hasPlan)
    Q_PROPERTY(double price MEMBER price)
    Q_PROPERTY(QString currency MEMBER currency)
    Q_PROPERTY(QString priceText READ priceText)
    Q_PROPERTY(QString accessText READ accessText)
    Q_PROPERTY(QString modalityText READ modalityText)
    Q_PROPERTY(QString contentModel MEMBER contentModel)
    Q_PROPERTY(QColor color READ color)
    Q_PROPERTY(QColor darkColor READ darkColor)

public:
    QString id;
    QString kind; ///< course, program, career or bundle
    QString name;
    QString institutionId;
    QString institutionName; ///< "—" when nobody says
    QString description;
    CoursePresentation presentation;
    QString posterUrl;
    QString thumbnailUrl;
    QString titleLogoUrl;
    QString bannerVideoUrl;
    QStringList instructorIds; ///< of a course the one
    QStringList courseIds; ///< of a program
    QString contentModel; ///< fixed or evolving
    QJsonObject row; ///< everything else that the backend told

    // What it costs; without a plan it can't be bought.
    bool hasPlan = false;
    double price = 0;
    QString currency = "USD";
    int accessValue = 0;
    QString accessUnit;
    QString modality;

    // How a link brought it here.
    QString shareKind;
    QString shareReference;

    QString kindText() const;
    QString iconName() const;
    /// "Gratis" or "US$ 48"; empty without a plan.
    QString priceText() const;
    /// "Acceso por 6 meses"; empty when its plan says nothing that this version knows.
    QString accessText() const;
    QString modalityText() const;
    QColor color() const;
    QColor darkColor() const;

    bool operator==(const StoreProduct &) const = default;
};

StoreProduct parseStoreProduct(const QString &kind, const QJsonObject &row);

/// Those of a kind that are published and in use.
TableQuery publishedProducts(const QString &kind);

/// "6 meses", for a line of facts; empty for units that nobody knows.
QString accessPeriodText(const QString &unit, int value);
/// When an access that starts then ends; invalid when it never does.
QDateTime accessEnd(const QDateTime &start, const QString &unit, int value);
