#include "phonenumber.h"

#include <QRegularExpression>

static const struct {
    const char *code;
    const char *country;
} countries[] = {
    {"+54", "AR"},
    {"+591", "BO"},
    {"+55", "BR"},
    {"+56", "CL"},
    {"+57", "CO"},
    {"+506", "CR"},
    {"+593", "EC"},
    {"+34", "ES"},
    {"+1", "US"},
    {"+52", "MX"},
    {"+595", "PY"},
    {"+51", "PE"},
    {"+598", "UY"},
    {"+58", "VE"},
};

QVariantList DiallingCodes::choices(const QString &chosen)
{
    QVariantList choices;
    bool listed = false;
    for (const auto &[code, country] : countries) {
        listed |= chosen == QLatin1String(code);
        choices.append(QVariantMap{{"code", code}, {"label", QString("%1  %2").arg(code, country)}});
    }
    if (!listed)
        choices.prepend(QVariantMap{{"code", chosen}, {"label", chosen}});
    return choices;
}

QString DiallingCodes::compose(const QString &code, const QString &number)
{
    static const QRegularExpression other("[^0-9]");
    static const QRegularExpression international("^\\+[1-9][0-9]{1,14}$");
    const QString digits = QString(number).remove(other);
    const QString whole = code + digits;
    return !digits.isEmpty() && international.match(whole).hasMatch() ? whole : QString();
}

#include "moc_phonenumber.cpp"
