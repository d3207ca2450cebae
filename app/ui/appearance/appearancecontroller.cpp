/*
 * Keeps the theme mode, the palette of the time of day and the chosen accent, starting from the
 * stored preferences. A choice takes effect in memory first, is signalled, then stored locally and
 * sent to the account. While the mode is automatic, a timer fetches the palette of the current
 * time every minute and showDayPalette puts it on, through the transition if the phase has
 * changed.
 */
#include "appearancecontroller.h"

#include "applog.h"
#include "backendclient.h"
#include "backenderror.h"
#include "clock.h"
#include "colors.h"
#include "preferences.h"
#include "screenstate.h"

static const char ThemeKey[] = "pref_theme_mode";
static const char AccentKey[] = "pref_accent_color";

AppearanceController::AppearanceController()
{
    const QString theme = preferences().get<QString>(ThemeKey);
    // Whatever isn't "dark" gives Light, so "auto" starts with Light as the mode beneath it.
    m_mode = theme == "dark" ? Dark : Light;
    m_automatic = theme == "auto";
    // The colour is stored as its ARGB number, which is never negative, so -1 can stand for none.
    // It is a double because opaque colours exceed a signed int: 0xFFC4727F is 4291064447.
    if (const double accent = preferences().get(AccentKey, -1.0); accent >= 0)
        m_chosenAccentColor = QColor::fromRgba(QRgb(accent));

    m_minute.setInterval(std::chrono::minutes(1));
    connect(&m_minute, &QTimer::timeout, this, [this] { showDayPalette(dayPaletteAt(Clock::now())); });
    followClock();
}

QColor AppearanceController::effectiveAccentColor() const
{
    if (m_automatic)
        return m_dayPalette.primary;
    if (m_chosenAccentColor.isValid())
        return m_chosenAccentColor;
    return light() ? QColor(0xC4, 0x72, 0x7F) : QColor(0xE8, 0xB8, 0x5E);
}

void AppearanceController::chooseAccentColor(const QColor &color)
{
    if (color == m_chosenAccentColor)
        return;
    m_chosenAccentColor = color;
    Q_EMIT changed();
    if (color.isValid())
        preferences().set(AccentKey, double(color.rgba()));
    else
        preferences().remove(AccentKey);
    runDetached(saveUiPrefsToAccount());
}

void AppearanceController::setThemeMode(ThemeMode mode)
{
    // While automatic, picking the mode that m_mode already holds is still a change, because it
    // ends the automatic one.
    if (m_automatic || mode != m_mode)
        setTheme(mode, false);
}

void AppearanceController::switchToDayPhasePalette()
{
    if (!m_automatic)
        setTheme(m_mode, true);
}

void AppearanceController::setTheme(ThemeMode mode, bool automatic)
{
    m_mode = mode;
    m_automatic = automatic;
    // Renews the palette before `changed` goes out, so that whoever reads the colours on that
    // signal gets those of now.
    followClock();
    Q_EMIT changed();
    // Has to be written before the account is saved: saveUiPrefsToAccount reads the theme back
    // from the preferences.
    preferences().set(ThemeKey, automatic ? "auto" : mode == Dark ? "dark" : "light");
    runDetached(saveUiPrefsToAccount());
}

void AppearanceController::followClock()
{
    // Set at once, since the first tick comes only after a minute.
    m_dayPalette = dayPaletteAt(Clock::now());
    if (m_automatic)
        m_minute.start();
    else
        m_minute.stop();
}

Task<> AppearanceController::saveUiPrefsToAccount()
{
    if (backend().currentUserId().isEmpty())
        co_return;
    // Without a chosen accent a JSON null is sent, so the parameter is there in either case.
    const QJsonValue accent = m_chosenAccentColor.isValid() ? QJsonValue(double(m_chosenAccentColor.rgba())) : QJsonValue();
    try {
        co_await backend().call(
            "set_my_ui_prefs", {{"p_theme_mode", preferences().get<QString>(ThemeKey, "light")}, {"p_accent_color", accent}});
    } catch (const BackendError &error) {
        debugLog("UI", "the account's preferences were not saved: " + error.message);
    }
}

void AppearanceController::showDayPalette(const DayPalette &palette)
{
    // Holds a copy of the palette, as the transition may make the change later, when the caller's
    // reference is gone.
    const auto change = [this, palette] {
        m_dayPalette = palette;
        Q_EMIT changed();
    };
    // Compares with the palette still on show, so this must come before m_dayPalette is replaced.
    // The cover is the tone halfway between the two backgrounds.
    if (m_transition && m_automatic && palette.phase != m_dayPalette.phase)
        m_transition(mixed(m_dayPalette.background, palette.background, 0.5), change);
    else
        change();
}

void AppearanceController::setModalRoute(bool open, const QColor &barrierTint)
{
    m_modalRouteOpen = open;
    if (open)
        m_modalBarrierTint = barrierTint;
    Q_EMIT modalRouteChanged();
}

QColor AppearanceController::textOn(const QColor &fill) const
{
    return ::textOn(fill);
}

QColor AppearanceController::readableOn(const QColor &background, const QColor &color) const
{
    return ::readableOn(background, color);
}

QColor AppearanceController::fillUnderText(const QColor &color) const
{
    return ::fillUnderText(color);
}

#include "moc_appearancecontroller.cpp"
