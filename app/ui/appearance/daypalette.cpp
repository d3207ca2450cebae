/*
 * Works out the colours of the sky for a moment from a fixed table of six phases. dayPaletteAt
 * finds the phase that the minute falls in and, shortly before it ends, has blendDayPalettes move
 * its colours towards those of the next. Phase and lightness mode are not mixed but taken from one
 * side. Only the time of day counts, not the date.
 */
#include "daypalette.h"

#include "colors.h"

#include <algorithm>
#include <array>
#include <iterator>

namespace {

// The minute counts from midnight. A phase lasts until the start of the next entry, and the last
// one runs past midnight to the first, so the table must stay sorted by it for the search in
// dayPaletteAt.
struct PhaseStart {
    int minute;
    DayPalette palette;
};

// The shortest phases in the table last 90 minutes, which leaves them 50 in their own colours.
constexpr int BlendMinutes = 40;

const std::array<PhaseStart, 6> &phases()
{
    using namespace DayPhases;
    static const std::array<PhaseStart, 6> phases{{
        // start, {phase, light, top, bottom, glow, primary, text, muted text, background, muted surface, field}
        {5 * 60, {BeforeDawn, false, 0x141A33, 0x3A2D52, 0x57304A, 0xF3ADA6, 0xF3EEF5, 0xCDC4D7, 0x272444, 0x2F2B4F, 0x39345B}},
        {6 * 60 + 30, {Sunrise, true, 0xF6D5C3, 0xFFEBD2, 0xFFC9A0, 0x973B33, 0x33201B, 0x66483F, 0xFFF8F2, 0xFBEBE0, 0xFAEDE3}},
        {8 * 60 + 30, {Day, true, 0xC9E2F3, 0xEEF6F6, 0xFFF0CC, 0x1F6690, 0x16283A, 0x435667, 0xFAFDFF, 0xE6F0F6, 0xEAF2F7}},
        {17 * 60, {Afternoon, true, 0xF5DFB3, 0xFCF0DC, 0xFFD592, 0x7A430B, 0x2E2312, 0x5B4A34, 0xFFFBF3, 0xF8ECD8, 0xF9EFDE}},
        {19 * 60, {Sunset, false, 0x33224A, 0x6B3049, 0x7C3539, 0xF7B07F, 0xFFF3EA, 0xE6D2CE, 0x3A2242, 0x452A4B, 0x513455}},
        {20 * 60 + 30, {Night, false, 0x0C1222, 0x1A2440, 0x2C3D6A, 0x9DB4F5, 0xE9EDF7, 0xAEB8D0, 0x1B2440, 0x232D4B, 0x2D3858}},
    }};
    return phases;
}

}

DayPalette dayPaletteAt(const QDateTime &moment)
{
    const int minute = moment.time().hour() * 60 + moment.time().minute();
    const auto &starts = phases();
    const auto next = std::upper_bound(
        starts.begin(), starts.end(), minute, [](int minute, const PhaseStart &start) { return minute < start.minute; });
    // Before the first start of the day, at 3:00 for instance, the night of the evening before
    // still goes on.
    const DayPalette &now = next == starts.begin() ? starts.back().palette : std::prev(next)->palette;
    const PhaseStart &later = next == starts.end() ? starts.front() : *next;
    // The added day carries the count over midnight: at 23:00 it is (300 - 1380 + 1440) % 1440 =
    // 360 minutes to 5:00. At 3:00 the remainder takes it off again: 1560 becomes 120.
    const int left = (later.minute - minute + 24 * 60) % (24 * 60);
    if (left >= BlendMinutes)
        return now;

    // Between a light and a dark sky lie tones on which no text is easy to read: go only part of the way.
    const double reach = now.light == later.palette.light ? 1 : 0.08;
    // At 16:50 ten minutes are left and both phases are light, so the fraction is 1 * 30 / 40 =
    // 0.75. At 6:20, going from dark to light, it is 0.08 * 30 / 40 = 0.06.
    DayPalette palette = blendDayPalettes(now, later.palette, reach * (BlendMinutes - left) / BlendMinutes);
    // From a fraction of 0.5 on, the blend carries the next phase's name. It is set back, so that
    // the phase changes only at its start, which is when AppearanceController runs its transition.
    palette.phase = now.phase;
    return palette;
}

DayPalette blendDayPalettes(const DayPalette &from, const DayPalette &to, double fraction)
{
    // A phase and a flag have no middle, so they switch over at one half.
    const DayPalette &nearer = fraction < 0.5 ? from : to;
    auto blend = [&](QColor DayPalette::*color) { return mixed(from.*color, to.*color, fraction); };
    // Filled by position: the order must follow the members of DayPalette, as it must in the table
    // above.
    return {nearer.phase, nearer.light, blend(&DayPalette::top), blend(&DayPalette::bottom), blend(&DayPalette::glow),
        blend(&DayPalette::primary), blend(&DayPalette::text), blend(&DayPalette::mutedText), blend(&DayPalette::background),
        blend(&DayPalette::mutedSurface), blend(&DayPalette::fieldFill)};
}

bool dayPalettesEqual(const DayPalette &one, const DayPalette &other)
{
    auto colors = [](const DayPalette &palette) {
        // A colour added to DayPalette belongs here too, or palettes that differ only in it would
        // pass as equal.
        return std::array{palette.top, palette.bottom, palette.glow, palette.primary, palette.text, palette.mutedText,
            palette.background, palette.mutedSurface, palette.fieldFill};
    };
    return one.phase == other.phase && one.light == other.light && colors(one) == colors(other);
}

#include "moc_daypalette.cpp"
