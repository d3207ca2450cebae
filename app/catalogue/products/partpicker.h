#pragma once

#include "composedproduct.h"
#include "screenstate.h"
#include "shownrows.h"

/// Has the person choose what to add to a product.
class PartPickerState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString kind MEMBER m_kind REQUIRED)
    /// What it has already, by product.
    Q_PROPERTY(QStringList present MEMBER m_present REQUIRED)
    Q_PROPERTY(ShownList *choices READ choices CONSTANT)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)

public:
    PartPickerState();

    Q_INVOKABLE void load();
    /// In the order in which they were ticked.
    Q_INVOKABLE QList<ProductPart> chosen() const;

    ShownList *choices() { return &m_choices; }
    const Reading &reading() const { return m_reading; }

private:
    QString m_kind;
    QStringList m_present;
    ShownRows<ProductPart> m_choices;
    QStringList m_ticked;
    Reading m_reading;
};
