/*
 * Offers the text size to QML as a singleton with three steps, where `changed` refreshes both step
 * and factor.
 */
#pragma once

#include "shared.h"

#include <QQmlEngine>

/// The size of all texts.
class FontScaleStore : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(FontScaleStep step MEMBER m_step WRITE setStep NOTIFY changed)
    Q_PROPERTY(double factor READ factor NOTIFY changed)

public:
    // The order is that of the factors, which are looked up by these values.
    enum FontScaleStep { Small, Medium, Large };
    Q_ENUM(FontScaleStep)

    static FontScaleStore *create(QQmlEngine *, QJSEngine *);

    FontScaleStep step() const { return m_step; }
    double factor() const;
    void setStep(FontScaleStep step);
    // Stays at Large once there, as smaller() does at Small.
    Q_INVOKABLE void larger() { setStep(m_step == Small ? Medium : Large); }
    Q_INVOKABLE void smaller() { setStep(m_step == Large ? Medium : Small); }

Q_SIGNALS:
    void changed();

private:
    friend FontScaleStore &shared<FontScaleStore>();
    FontScaleStore();

    FontScaleStep m_step;
};
