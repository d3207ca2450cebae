/*
 * Takes stored phone numbers apart into dialling code and digits, and puts them together again.
 * split() cleans the text and has codeOf() find where the code ends; compose() keeps the digits
 * only and leaves the verdict to whole(). The table serves choices(), and its first row is the
 * code for numbers that have none.
 */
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
    // split() can find a code that the table lacks, such as "+49"; it must still be there to be
    // shown as chosen.
    if (!listed)
        choices.prepend(QVariantMap{{"code", chosen}, {"label", chosen}});
    return choices;
}

/// Of a number that begins with "+", whatever its country. All codes but these have three digits.
static QString codeOf(const QString &number)
{
    // "+543624123456" matches as "+54". "+59899123456" doesn't match, as 59 is left out, so the
    // first four characters give "+598".
    static const QRegularExpression shorter("\\A\\+(?:[17]|2[07]|3[0-469]|4[013-9]|5[1-8]|6[0-6]|8[1246]|9[0-58])");
    const QRegularExpressionMatch match = shorter.match(number);
    return match.hasMatch() ? match.captured() : number.left(4);
}

QVariantMap DiallingCodes::split(const QString &number)
{
    static const QRegularExpression other("[^0-9+]");
    const QString whole = QString(number).remove(other);
    const QString code = whole.startsWith('+') ? codeOf(whole) : QString();
    // A lone "+" counts as no code. "3624 12-3456" gives "+54" and "3624123456".
    return {{"code", code.size() > 1 ? code : countries[0].code}, {"digits", whole.mid(code.size()).remove('+')}};
}

QString DiallingCodes::whole(const QString &number)
{
    // Two to fifteen digits after the "+", the first of them not zero.
    static const QRegularExpression international("\\A\\+[1-9][0-9]{1,14}\\z");
    return international.match(number.trimmed()).hasMatch() ? number.trimmed() : QString();
}

QString DiallingCodes::compose(const QString &code, const QString &number)
{
    static const QRegularExpression other("[^0-9]");
    const QString digits = QString(number).remove(other);
    // Without this test the code "+54" alone would pass whole() as a number.
    return digits.isEmpty() ? QString() : whole(code + digits);
}

#include "moc_phonenumber.cpp"
