/*
 * Writes amounts and storage sizes in the number locale and reads typed amounts back. Shown and
 * typed amounts share formatAmountDigits(), which decides on the decimals. problemOfAmount()
 * relies on parseAmount(), so it has a message exactly when parsing gives nothing.
 */
#include "money.h"

#include "applocalecontroller.h"

#include <QCoreApplication>
#include <QHash>
#include <cmath>

static QString code(const QString &currency)
{
    return currency.trimmed().toUpper();
}

QString currencySymbolFor(const QString &currency)
{
    static const QHash<QString, QString> symbols{{"ARS", "AR$"}, {"USD", "US$"}, {"BRL", "R$"}, {"EUR", "€"}, {"GBP", "£"},
        {"UYU", "$U"}, {"CLP", "CLP$"}, {"COP", "COL$"}, {"MXN", "MX$"}, {"PEN", "S/"}};
    // " usd " finds "US$", since the key is trimmed and in capitals; an unknown code keeps its own
    // letters.
    return symbols.value(code(currency), currency.trimmed());
}

QString formatStorageGigabytes(qint64 bytes)
{
    QLocale locale = numberLocale();
    locale.setNumberOptions(QLocale::OmitGroupSeparator);
    // Units go by thousands: 1,500,000,000,000 bytes are 1500 GB, so the value is 1.5 and gets two
    // decimals and "TB".
    const double giga = bytes / 1e9, value = giga < 1000 ? giga : giga / 1000;
    const QString unit = giga < 1000 ? " GB" : " TB";
    if (giga >= 100 && giga < 1000)
        return locale.toString(qRound64(giga)) + unit;
    return locale.toString(value, 'f', value < 10 ? 2 : 1) + unit;
}

QString formatStorageGb(int gigabytes)
{
    if (gigabytes < 1000)
        return QString::number(gigabytes) + " GB";
    return (gigabytes % 1000 == 0 ? QString::number(gigabytes / 1000) : formatOneDecimal(gigabytes / 1000.0)) + " TB";
}

/// "1.250,50" (in English "1,250.50"). Whole amounts, and those of currencies without cents, have no decimals.
static QString formatAmountDigits(const QString &currency, double amount, bool alwaysDecimals = false)
{
    // Rounding to cents comes first: 12.999 becomes 1300 cents, counts as whole and is written as
    // 13, not 13.00.
    const bool whole = std::fmod(std::round(amount * 100), 100) == 0;
    const bool withoutCents = code(currency) == "CLP" || code(currency) == "COP";
    return numberLocale().toString(amount, 'f', alwaysDecimals || !(whole || withoutCents) ? 2 : 0);
}

QString formatMoneyAmount(const QString &currency, double amount, bool alwaysDecimals)
{
    // Without a currency the text begins with the non-breaking space, which trimmed() removes.
    return (currencySymbolFor(currency) + QChar::Nbsp + formatAmountDigits(currency, amount, alwaysDecimals)).trimmed();
}

std::optional<double> parseAmount(const QString &text)
{
    return parseNumber(text, 2);
}

QString problemOfAmount(const QString &text)
{
    if (parseAmount(text))
        return {};
    // An amount with thousands and cents makes the example show both separators.
    const QString example = typedAmount(1500.5);
    return text.contains('.') || text.contains(',')
        ? QCoreApplication::translate("Money", "No se entiende: escribilo como %1, con dos decimales como mucho.").arg(example)
        : QCoreApplication::translate("Money", "Ingresá un precio válido (≥ 0).");
}

QString typedAmount(double amount)
{
    return formatAmountDigits({}, amount);
}
