/*
 * Measures the contrast between colours and finds text colours that can be read on a background.
 * contrast() rests on luminance(), and both textOn() and readableOn() hold its result against
 * ReadableContrast.
 */
#include "colors.h"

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
    // The 0.05 keeps the divisor above zero. With the larger value on top the order of the
    // arguments doesn't matter: white and black give 1.05 / 0.05 = 21.
    const double a = luminance(one) + 0.05;
    const double b = luminance(other) + 0.05;
    return a > b ? a / b : b / a;
}

QColor composed(const QColor &over, const QColor &background)
{
    QColor opaque = over;
    opaque.setAlpha(255);
    return mixed(background, opaque, over.alphaF());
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
    // On a middling fill neither may reach the threshold; then the stronger of the two is taken.
    return contrast(Qt::white, fill) >= ReadableContrast || contrast(Qt::white, fill) > contrast(dark, fill)
        ? QColor(Qt::white) : dark;
}

QColor readableOn(const QColor &background, const QColor &color)
{
    // The better of white and black reaches at least the square root of 21, about 4.58, on an
    // opaque background, so this end is readable.
    const QColor end = contrast(Qt::white, background) > contrast(Qt::black, background) ? Qt::white : Qt::black;
    for (double fraction = 0; fraction < 1; fraction += 0.02) {
        // The first fraction is 0, so a colour that is readable already is kept.
        const QColor tone = mixed(color, end, fraction);
        if (contrast(tone, background) >= ReadableContrast)
            return tone;
    }
    return end;
}
