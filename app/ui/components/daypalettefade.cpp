/*
 * Blends within four seconds from the palette on screen to a new target, starting and ending
 * gently. setTarget fixes both ends and starts the animation; shown works out the colours from its
 * progress whenever asked, and each step of the animation signals that they have changed.
 */
#include "daypalettefade.h"

#include <QPointF>

DayPaletteFade::DayPaletteFade(QObject *parent) : QObject(parent)
{
    QEasingCurve easeInOut(QEasingCurve::BezierSpline);
    easeInOut.addCubicBezierSegment({0.42, 0}, {0.58, 1}, {1, 1});
    m_animation.setEasingCurve(easeInOut);
    m_animation.setDuration(4000);
    m_animation.setStartValue(0.0);
    m_animation.setEndValue(1.0);
    connect(&m_animation, &QVariantAnimation::valueChanged, this, &DayPaletteFade::shownChanged);
}

void DayPaletteFade::setTarget(const DayPalette &target)
{
    // Setting the same palette again must not start the fade over.
    if (dayPalettesEqual(m_target, target))
        return;
    // Until a target is set, its colours are invalid. There is nothing to fade from then, so the
    // first palette shows at once.
    const bool first = !m_target.top.isValid();
    // Has to be read before m_target is replaced, because shown depends on it. During a fade this
    // is the blend on screen, so the next one goes on from there without a jump.
    m_from = shown();
    m_target = target;
    if (!first) {
        m_animation.stop();
        m_animation.start();
    }
    Q_EMIT targetChanged();
    Q_EMIT shownChanged();
}

DayPalette DayPaletteFade::shown() const
{
    if (m_animation.state() == QVariantAnimation::Stopped)
        return m_target;
    return blendDayPalettes(m_from, m_target, m_animation.currentValue().toDouble());
}

#include "moc_daypalettefade.cpp"
