/*
 * Reads typed numbers whichever of comma and point is the decimal sign, and writes them in the
 * number locale. parseWhole() and typedNumber() both go through parseNumber(), so its pattern
 * decides what counts as a number.
 */
#include "numbers.h"

#include "applocalecontroller.h"

#include <QRegularExpression>
#include <cmath>

std::optional<double> parseNumber(const QString &text, int decimals)
{
    // The decimal sign must differ from the grouping sign: "1.500,50" fits, "1.500.50" doesn't. A
    // group can't begin with zero, so "0.500" is a half.
    static const QRegularExpression form(R"(^([1-9]\d{0,2}([.,])\d{3}(?:\2\d{3})*|\d*)(?:(?!\2)[.,](\d+))?$)");
    const auto number = form.match(text.trimmed());
    if (!number.hasMatch() || number.capturedLength(1) + number.capturedLength(3) == 0 || number.capturedLength(3) > decimals)
        return {};
    const double value = (number.captured(1).remove('.').remove(',') + '.' + number.captured(3)).toDouble();
    return std::isfinite(value) ? std::optional(value) : std::nullopt;
}

std::optional<int> parseWhole(const QString &text, int least, int most)
{
    const std::optional<double> value = parseNumber(text, 0);
    return value && *value >= least && *value <= most ? std::optional(int(*value)) : std::nullopt;
}

QString typedNumber(double value)
{
    QLocale locale = numberLocale();
    locale.setNumberOptions(QLocale::OmitGroupSeparator);
    QString text;
    // Tries more decimals until the text reads back as the value: 1.234 ends as "1,2340", because
    // "1,234" would be 1234.
    for (int decimals = 0; decimals <= 10 && parseNumber(text) != value; ++decimals)
        text = locale.toString(value, 'f', decimals);
    return text;
}

QString formatWhole(qint64 value)
{
    return numberLocale().toString(value);
}

QString formatOneDecimal(double value)
{
    return numberLocale().toString(value, 'f', 1);
}
