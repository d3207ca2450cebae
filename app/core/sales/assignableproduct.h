#pragma once

#include "releaseinfo.h"
#include "task.h"

#include <QJsonObject>
#include <QQmlEngine>

/// A published product that an institution can give to somebody.
struct AssignableProduct {
    Q_GADGET
    QML_VALUE_TYPE(assignableProduct)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString kind MEMBER kind)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString planText MEMBER planText)
    Q_PROPERTY(bool onSale MEMBER onSale)

public:
    QString id;
    QString kind; ///< course, program or bundle
    QString name;
    QString planText; ///< what it costs now and for how long it is sold; empty when it has no price
    /// The same without the plan's name, which may change.
    struct Terms {
        QString price;
        QString period;
        QString opening;

        bool operator==(const Terms &) const = default;
    } terms;
    bool onSale = true; ///< or it will be, from the day that planText says

    bool operator==(const AssignableProduct &) const = default;
};

AssignableProduct parseAssignableProduct(const QString &kind, const QJsonObject &row, const ReleaseInfo &release = {});
/// By name.
Task<QList<AssignableProduct>> loadAssignableProducts(QString institutionId);
/// What a form has shown may cost something else by now. Where it isn't sold any more it stays as it was.
Task<AssignableProduct> loadWithPriceOfNow(AssignableProduct product, QString institutionId);
/// So that nobody orders it for an amount that they haven't seen.
Refusal priceChangeRefusal();
