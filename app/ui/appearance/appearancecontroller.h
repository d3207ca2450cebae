#pragma once

#include "daypalette.h"
#include "shared.h"
#include "task.h"

#include <QObject>
#include <QTimer>
#include <functional>

/// How the program looks: light, dark or by the time of day, and its accent colour.
class AppearanceController : public QObject {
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
    enum ThemeMode { Light, Dark };
    Q_ENUM(ThemeMode)

    /// Covers the window with a colour while it makes a change.
    using Transition = std::function<void(const QColor &cover, const std::function<void()> &change)>;

    static AppearanceController *create(QQmlEngine *, QJSEngine *) { return &shared<AppearanceController>(); }

    bool light() const { return m_automatic ? m_dayPalette.light : m_mode == Light; }
    bool automatic() const { return m_automatic; }
    const DayPalette &dayPalette() const { return m_dayPalette; }

    /// The accent in force: the time of day's, else the chosen one, else the theme's own.
    QColor effectiveAccentColor() const;

    /// The accent that the person chose, invalid when none.
    QColor chosenAccentColor() const { return m_chosenAccentColor; }
    Q_INVOKABLE void chooseAccentColor(const QColor &color);
    Q_INVOKABLE void forgetAccentColor() { chooseAccentColor({}); }

    Q_INVOKABLE void setThemeMode(AppearanceController::ThemeMode mode);
    Q_INVOKABLE void switchToDayPhasePalette();

    /// Shows the colours of another time of day, with the transition when its phase is another one.
    void showDayPalette(const DayPalette &palette);
    void setTransition(const Transition &transition) { m_transition = transition; }

    /// Whether a dialog dims the window, and the colour that the title bar then takes. Without one it keeps the last colour.
    void setModalRoute(bool open, const QColor &barrierTint);

    Q_INVOKABLE QColor textOn(const QColor &fill) const;
    Q_INVOKABLE QColor readableOn(const QColor &background, const QColor &color) const;
    Q_INVOKABLE QColor fillUnderText(const QColor &color) const;

Q_SIGNALS:
    void changed();
    void authScreenActiveChanged();
    void modalRouteChanged();

private:
    friend AppearanceController &shared<AppearanceController>();
    AppearanceController();

    void setTheme(ThemeMode mode, bool automatic);
    void followClock();
    /// Keeps the choices with the account, when somebody is signed in.
    Task<> saveUiPrefsToAccount();

    ThemeMode m_mode;
    bool m_automatic;
    DayPalette m_dayPalette;
    Transition m_transition;
    QTimer m_minute;
    QColor m_chosenAccentColor;
    bool m_authScreenActive = false;
    bool m_modalRouteOpen = false;
    QColor m_modalBarrierTint = Qt::transparent;
};
