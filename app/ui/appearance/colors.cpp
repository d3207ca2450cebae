/*
 * Measures the contrast of colours by the relative luminance of WCAG and chooses or shifts tones
 * by it. The other functions build on contrast, apart from mixed, which blends each channel in a
 * straight line. Text counts as readable from a ratio of 4.5.
 */
#include "colors.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr double ReadableContrast = 4.5;

double luminance(const QColor &color)
{
    auto linear = [](double value) { return value <= 0.04045 ? value / 12.92 : std::pow((value + 0.055) / 1.055, 2.4); };
    return 0.2126 * linear(color.redF()) + 0.7152 * linear(color.greenF()) + 0.0722 * linear(color.blueF());
}

}

double contrast(const QColor &one, const QColor &other)
{
    // The 0.05 keeps black from dividing by zero: white on black gives 1.05 / 0.05 = 21.
    const double a = luminance(one) + 0.05;
    const double b = luminance(other) + 0.05;
    return a > b ? a / b : b / a;
}

QColor mixed(const QColor &from, const QColor &to, double fraction)
{
    auto between = [fraction](double a, double b) { return float(a + (b - a) * fraction); };
    return QColor::fromRgbF(between(from.redF(), to.redF()), between(from.greenF(), to.greenF()),
        between(from.blueF(), to.blueF()), between(from.alphaF(), to.alphaF()));
}

QColor textOn(const QColor &fill)
{
    const QColor dark(0x1A, 0x12, 0x10);
    return contrast(Qt::white, fill) >= ReadableContrast ? QColor(Qt::white) : dark;
}

QColor fillUnderText(const QColor &color)
{
    // Below 3 the fill is light enough for dark text and stays. At 3.8 it is darkened until white
    // reaches 4.5; at 5 readableOn returns it unchanged.
    return contrast(Qt::white, color) < 3 ? color : readableOn(Qt::white, color);
}

QColor readableOn(const QColor &background, const QColor &color)
{
    float hue, saturation, lightness;
    color.getHslF(&hue, &saturation, &lightness);
    // White standing out more than black means a dark background, so the tone gets lighter;
    // otherwise it gets darker.
    const float step = contrast(Qt::white, background) > contrast(Qt::black, background) ? 0.01f : -0.01f;
    QColor tone = color;
    // The bounds on the lightness end the loop even when the wanted contrast isn't reached.
    while (contrast(tone, background) < ReadableContrast && lightness > 0 && lightness < 1) {
        lightness = std::clamp(lightness + step, 0.f, 1.f);
        // Greys have no hue and report -1, which is raised to 0; with a saturation of 0 the hue
        // makes no difference.
        tone = QColor::fromHslF(qMax(hue, 0.f), saturation, lightness);
    }
    return tone;
}
