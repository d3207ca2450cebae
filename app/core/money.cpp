#include "money.h"

#include <QHash>
#include <QLocale>
#include <QRegularExpression>
#include <cmath>

static QString code(const QString &currency)
{
    return currency.trimmed().toUpper();
}

QString currencySymbolFor(const QString &currency)
{
    static const QHash<QString, QString> symbols{{"ARS", "AR$"}, {"USD", "US$"}, {"BRL", "R$"}, {"EUR", "€"}, {"GBP", "£"},
        {"UYU", "$U"}, {"CLP", "CLP$"}, {"COP", "COL$"}, {"MXN", "MX$"}, {"PEN", "S/"}};
    return symbols.value(code(currency), currency.trimmed());
}

// Spain's own rules would leave four digits ungrouped.
static QLocale numberLocale()
{
    return QLocale().language() == QLocale::English ? QLocale::English : QLocale::Portuguese;
}

QString formatOneDecimal(double value)
{
    return numberLocale().toString(value, 'f', 1);
}

QString formatStorageGigabytes(qint64 bytes)
{
    QLocale locale = numberLocale();
    locale.setNumberOptions(QLocale::OmitGroupSeparator);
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

QString formatAmountDigits(const QString &currency, double amount, bool alwaysDecimals)
{
    const bool whole = std::fmod(std::round(amount * 100), 100) == 0;
    const bool withoutCents = code(currency) == "CLP" || code(currency) == "COP";
    return numberLocale().toString(amount, 'f', alwaysDecimals || !(whole || withoutCents) ? 2 : 0);
}

QString formatMoneyAmount(const QString &currency, double amount, bool alwaysDecimals)
{
    return (currencySymbolFor(currency) + ' ' + formatAmountDigits(currency, amount, alwaysDecimals)).trimmed();
}

std::optional<double> parseAmount(const QString &text)
{
    // Thousands stand in threes, and cents behind the other sign.
    static const QRegularExpression form(R"(^(\d+|[1-9]\d{0,2}([.,])\d{3}(?:\2\d{3})*)(?:(?!\2)[.,](\d{1,2}))?$)");
    const auto amount = form.match(text.trimmed());
    if (!amount.hasMatch())
        return {};
    return (amount.captured(1).remove('.').remove(',') + '.' + amount.captured(3)).toDouble();
}

std::optional<double> parsePrice(const QString &text)
{
    static const QRegularExpression price("^(\\d+|\\d*[.,]\\d{1,2})$");
    const double value = text.trimmed().replace(',', '.').toDouble();
    return price.match(text.trimmed()).hasMatch() && std::isfinite(value) ? std::optional(value) : std::nullopt;
}

QString typedPrice(double price)
{
    return QString::number(price, 'f', 2);
}

std::optional<int> parseWithin(const QString &text, int least, int most)
{
    bool isNumber = false;
    const int value = text.trimmed().toInt(&isNumber);
    return isNumber && value >= least && value <= most ? std::optional(value) : std::nullopt;
}
