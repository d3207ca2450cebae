#pragma once

#include <QColor>
#include <QQmlEngine>
#include <QSequentialAnimationGroup>
#include <functional>

/// Covers the window with a colour, changes the theme behind it and uncovers it. One at a time: another change
/// meanwhile happens at once.
class ThemeTransition : public QObject {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QColor color MEMBER m_color NOTIFY colorChanged)
    /// From 0, where nothing is covered, to 1.
    Q_PROPERTY(double cover MEMBER m_cover NOTIFY coverChanged)

public:
    explicit ThemeTransition(QObject *parent = nullptr);
    ~ThemeTransition() override;

    void play(const QColor &color, const std::function<void()> &change);

Q_SIGNALS:
    void colorChanged();
    void coverChanged();

private:
    QColor m_color;
    double m_cover = 0;
    std::function<void()> m_change;
    QSequentialAnimationGroup m_animation;
};
