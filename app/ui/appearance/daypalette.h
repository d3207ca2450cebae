#pragma once

#include <QColor>
#include <QDateTime>
#include <QQmlEngine>

namespace DayPhases {
Q_NAMESPACE
QML_NAMED_ELEMENT(DayPhase)

enum DayPhase { BeforeDawn, Sunrise, Day, Afternoon, Sunset, Night };
Q_ENUM_NS(DayPhase)
}
using DayPhases::DayPhase;

/// The colours of one time of day: its sky, and what is drawn on it.
struct DayPalette {
    Q_GADGET
    QML_VALUE_TYPE(dayPalette)
    Q_PROPERTY(DayPhases::DayPhase phase MEMBER phase)
    Q_PROPERTY(bool light MEMBER light)
    Q_PROPERTY(QColor top MEMBER top)
    Q_PROPERTY(QColor bottom MEMBER bottom)
    Q_PROPERTY(QColor glow MEMBER glow)
    Q_PROPERTY(QColor primary MEMBER primary)
    Q_PROPERTY(QColor text MEMBER text)
    Q_PROPERTY(QColor mutedText MEMBER mutedText)
    Q_PROPERTY(QColor background MEMBER background)
    Q_PROPERTY(QColor mutedSurface MEMBER mutedSurface)
    Q_PROPERTY(QColor fieldFill MEMBER fieldFill)

public:
    DayPhase phase = DayPhases::Day;
    bool light = true;
    QColor top;
    QColor bottom;
    QColor glow;
    QColor primary;
    QColor text;
    QColor mutedText;
    QColor background;
    QColor mutedSurface;
    QColor fieldFill;
};

/// The palette of a moment. In a phase's last 40 minutes it moves towards the next one.
DayPalette dayPaletteAt(const QDateTime &moment);

DayPalette blendDayPalettes(const DayPalette &from, const DayPalette &to, double fraction);

bool dayPalettesEqual(const DayPalette &one, const DayPalette &other);
