#pragma once

#include "composedproduct.h"
#include "consequences.h"
#include "screenstate.h"
#include "shownrows.h"

/// The institution's programs, careers or bundles.
class ProductsScreenState : public ConsideredState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString kind MEMBER m_kind REQUIRED)
    Q_PROPERTY(ShownList *products READ products CONSTANT)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action retiring READ retiring NOTIFY changed)

public:
    Q_INVOKABLE void load();
    /// Shows a product as it was stored.
    Q_INVOKABLE void take(const QJsonObject &row);
    /// Finds out whom it concerns; `retirementAsked` comes then, unless it can't be deleted yet.
    Q_INVOKABLE void askToRetire(const ComposedProduct &product);
    /// Asks anew when it concerns others by now.
    Q_INVOKABLE void retire(const ComposedProduct &product);

    ShownList *products() { return &m_products; }
    const Reading &reading() const { return m_reading; }
    const Action &retiring() const { return m_retiring; }

Q_SIGNALS:
    void retirementAsked(const ComposedProduct &product);

private:
    QString m_kind;
    ShownRows<ComposedProduct> m_products{{.searched = {&ComposedProduct::name, &ComposedProduct::description}}};
    Reading m_reading;
    Action m_retiring;
};
