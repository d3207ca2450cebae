/*
 * Plays a cover and an uncover animation around a theme change. The constructor builds both parts
 * and hands play() to the AppearanceController. The change waits in m_change until the cover is
 * complete, and the destructor delivers it if that moment never comes.
 */
#include "themetransition.h"

#include "appearancecontroller.h"

#include <QPointF>
#include <QPropertyAnimation>

ThemeTransition::ThemeTransition(QObject *parent) : QObject(parent)
{
    const auto add = [this](double from, double to, int duration, const QPointF &first, const QPointF &second) {
        auto *part = new QPropertyAnimation(this, "cover");
        QEasingCurve curve(QEasingCurve::BezierSpline);
        curve.addCubicBezierSegment(first, second, {1, 1});
        part->setEasingCurve(curve);
        part->setStartValue(from);
        part->setEndValue(to);
        part->setDuration(duration);
        m_animation.addAnimation(part);
        return part;
    };
    // The exchange empties m_change before the call, so that the destructor can't run the same
    // change again.
    connect(add(0, 1, 700, {0.55, 0.055}, {0.675, 0.19}), &QAbstractAnimation::finished, this,
        [this] { std::exchange(m_change, {})(); });
    add(1, 0, 1100, {0.215, 0.61}, {0.355, 1});
    shared<AppearanceController>().setTransition(
        [this](const QColor &color, const std::function<void()> &change) { play(color, change); });
}

ThemeTransition::~ThemeTransition()
{
    // The function given to the controller holds this object's pointer, so it is withdrawn first.
    shared<AppearanceController>().setTransition({});
    if (m_change)
        m_change();
}

void ThemeTransition::play(const QColor &color, const std::function<void()> &change)
{
    if (m_animation.state() == QAbstractAnimation::Running) {
        change();
        return;
    }
    m_change = change;
    setProperty("color", color);
    m_animation.start();
}

#include "moc_themetransition.cpp"
