/*
 * Works out the light or dark look and the accent colour from a fixed mode, a chosen colour or the
 * palette of the hour. Its setters change the state first and then emit one shared signal, on
 * which QML reads the properties again.
 */
#include "appearancecontroller.h"

#include "colors.h"

AppearanceController::AppearanceController() : m_dayPalette(dayPaletteAt(QDateTime::currentDateTime())) {}

QColor AppearanceController::effectiveAccentColor() const
{
    // The palette outranks a chosen colour, which is kept and counts again once setThemeMode()
    // ends the automatic look.
    if (m_automatic)
        return m_dayPalette.primary;
    if (m_chosenAccentColor.isValid())
        return m_chosenAccentColor;
    return light() ? QColor(0xC4, 0x72, 0x7F) : QColor(0xE8, 0xB8, 0x5E);
}

void AppearanceController::setChosenAccentColor(const QColor &color)
{
    m_chosenAccentColor = color;
    Q_EMIT changed();
}

void AppearanceController::setThemeMode(ThemeMode mode)
{
    if (!m_automatic && mode == m_mode)
        return;
    m_automatic = false;
    m_mode = mode;
    Q_EMIT changed();
}

void AppearanceController::switchToDayPhasePalette()
{
    if (m_automatic)
        return;
    m_automatic = true;
    m_dayPalette = dayPaletteAt(QDateTime::currentDateTime());
    Q_EMIT changed();
}

void AppearanceController::showDayPalette(const DayPalette &palette)
{
    m_dayPalette = palette;
    Q_EMIT changed();
}

QColor AppearanceController::textOn(const QColor &fill) const
{
    // Without the leading :: this method would call itself.
    return ::textOn(fill);
}

QColor AppearanceController::readableOn(const QColor &background, const QColor &color) const
{
    return ::readableOn(background, color);
}
