#pragma once

#include <QJsonObject>
#include <QQmlEngine>

/// How a product presents itself in the store. Absent texts are empty.
struct ProductPresentation {
    Q_GADGET
    QML_VALUE_TYPE(productPresentation)
    Q_PROPERTY(QString category MEMBER category)
    Q_PROPERTY(QString tagline MEMBER tagline)
    Q_PROPERTY(QString levelText READ levelText)
    Q_PROPERTY(QString durationText READ durationText)
    Q_PROPERTY(QStringList learnings MEMBER learnings)
    Q_PROPERTY(QStringList requirements MEMBER requirements)
    Q_PROPERTY(QString copyrightRegistration MEMBER copyrightRegistration)
    Q_PROPERTY(QString trailerVideoId MEMBER trailerVideoId)
    Q_PROPERTY(QString storeTitle MEMBER storeTitle)
    Q_PROPERTY(QString posterLine1 MEMBER posterLine1)
    Q_PROPERTY(QString posterLine2 MEMBER posterLine2)
    Q_PROPERTY(bool hasOwnPosterTitle MEMBER hasOwnPosterTitle)

public:
    QString category;
    QString tagline;
    QString level; ///< inicial, intermedio or avanzado
    double durationHours = 0; ///< 0 when nobody says
    QStringList learnings;
    QStringList requirements;
    QString copyrightRegistration;
    QString trailerVideoId;
    QString storeTitle;
    QString posterLine1;
    QString posterLine2;
    bool hasOwnPosterTitle = false; ///< the poster says its own title, not the product's name

    QString levelText() const;
    /// "1,5 h"
    QString durationText() const;

    bool operator==(const ProductPresentation &) const = default;
};

/// The empty one when the value is none.
ProductPresentation parsePresentation(const QJsonValue &value);
QJsonObject presentationToJson(const ProductPresentation &presentation);
