/*
 * Holds the state of the program's look in one object that C++ and QML share. The theme and accent
 * properties hang on a single changed signal, since a new mode or palette can alter several of
 * them at once. The sign-in and modal properties have signals of their own, so they don't make the
 * colours be read again.
 */
#pragma once

#include "daypalette.h"
#include "shared.h"

#include <QObject>
#include <QTimer>
#include <functional>

/// How the program looks: light, dark or by the time of day, and its accent colour.
class AppearanceController : public QObject
{
    Q_OBJECT
    QML_NAMED_ELEMENT(Appearance)
    QML_SINGLETON
    Q_PROPERTY(bool light READ light NOTIFY changed)
    Q_PROPERTY(bool automatic READ automatic NOTIFY changed)
    Q_PROPERTY(DayPalette dayPalette READ dayPalette NOTIFY changed)
    Q_PROPERTY(QColor accentColor READ effectiveAccentColor NOTIFY changed)
    Q_PROPERTY(QColor chosenAccentColor READ chosenAccentColor NOTIFY changed)
    Q_PROPERTY(bool authScreenActive MEMBER m_authScreenActive NOTIFY authScreenActiveChanged)
    Q_PROPERTY(bool modalRouteOpen MEMBER m_modalRouteOpen NOTIFY modalRouteChanged)
    Q_PROPERTY(QColor modalBarrierTint MEMBER m_modalBarrierTint NOTIFY modalRouteChanged)

public:
    // Automatic is no third value here: m_automatic holds it and goes before the mode.
    enum ThemeMode { Light, Dark };
    Q_ENUM(ThemeMode)

    using Transition = std::function<void(const QColor &cover, const std::function<void()> &change)>;

    // Gives QML the very object that C++ reaches through shared(), where the engine would
    // otherwise need to construct one itself.
    static AppearanceController *create(QQmlEngine *, QJSEngine *) { return &shared<AppearanceController>(); }

    // With m_automatic set and a dark palette this is false, even if m_mode is Light.
    bool light() const { return m_automatic ? m_dayPalette.light : m_mode == Light; }
    bool automatic() const { return m_automatic; }
    const DayPalette &dayPalette() const { return m_dayPalette; }
    QColor effectiveAccentColor() const;

    /// Invalid when none is chosen.
    QColor chosenAccentColor() const { return m_chosenAccentColor; }
    void setChosenAccentColor(const QColor &color);

    Q_INVOKABLE void setThemeMode(AppearanceController::ThemeMode mode);
    Q_INVOKABLE void switchToDayPhasePalette();

    /// Shows the colours of another time of day, with the transition when its phase is another one.
    void showDayPalette(const DayPalette &palette);

    Q_INVOKABLE QColor textOn(const QColor &fill) const;
    Q_INVOKABLE QColor readableOn(const QColor &background, const QColor &color) const;

Q_SIGNALS:
    void changed();
    void authScreenActiveChanged();
    void modalRouteChanged();

private:
    // The constructor is private, so shared() is the way to get the object.
    friend AppearanceController &shared<AppearanceController>();
    AppearanceController();

    ThemeMode m_mode = Light;
    bool m_automatic = false;
    DayPalette m_dayPalette;
    // Starts out invalid, which makes effectiveAccentColor() fall back to a default for light or
    // dark.
    QColor m_chosenAccentColor;
    // QML writes this directly as a MEMBER property, and the signal follows. An assignment in C++
    // would emit nothing.
    bool m_authScreenActive = false;
    bool m_modalRouteOpen = false;
    QColor m_modalBarrierTint = Qt::transparent;
};
