/*
 * Takes a target palette from QML and gives back the one to draw, which trails behind the target
 * until the fade is over.
 */
#pragma once

#include "daypalette.h"

#include <QVariantAnimation>

/// Goes slowly from the sky on screen to the newest one.
class DayPaletteFade : public QObject {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(DayPalette target READ target WRITE setTarget NOTIFY targetChanged)
    Q_PROPERTY(DayPalette shown READ shown NOTIFY shownChanged)

public:
    explicit DayPaletteFade(QObject *parent = nullptr);

    DayPalette target() const { return m_target; }
    void setTarget(const DayPalette &target);
    DayPalette shown() const;
    // Hands out the animation itself, so changes made to it act on what `shown` returns.
    QVariantAnimation &animation() { return m_animation; }

Q_SIGNALS:
    void targetChanged();
    void shownChanged();

private:
    // Where the running fade began; not used while the animation is stopped.
    DayPalette m_from;
    DayPalette m_target;
    QVariantAnimation m_animation;
};
