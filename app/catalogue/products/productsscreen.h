#pragma once

#include "composedproduct.h"
#include "consequences.h"
#include "screenstate.h"
#include "shownrows.h"

/// The institution's programs, careers or bundles.
class ProductsScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString kind MEMBER m_kind REQUIRED)
    Q_PROPERTY(ShownList *products READ products CONSTANT)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action retiring READ retiring NOTIFY changed)
    /// What is asked before a product is deleted.
    Q_PROPERTY(QString question READ question NOTIFY changed)

public:
    Q_INVOKABLE void load();
    /// Shows a product as it was stored.
    Q_INVOKABLE void take(const QJsonObject &row);
    /// Finds out whom it concerns; `retirementAsked` comes then.
    Q_INVOKABLE void askToRetire(const ComposedProduct &product);
    /// Asks anew when it concerns others by now.
    Q_INVOKABLE void retire(const ComposedProduct &product);

    ShownList *products() { return &m_products; }
    const Reading &reading() const { return m_reading; }
    const Action &retiring() const { return m_retiring; }
    QString question() const { return questionText(m_said); }

Q_SIGNALS:
    void retirementAsked(const ComposedProduct &product);

private:
    static Task<Consequences> describeRetirement(ComposedProduct product);

    QString m_kind;
    ShownRows<ComposedProduct> m_products{{.searched = {&ComposedProduct::name, &ComposedProduct::description}}};
    Reading m_reading;
    Reading m_asking;
    Action m_retiring;
    Consequences m_said;
};
