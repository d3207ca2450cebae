/*
 * Checks account numbers by length, characters and check digits, and returns the first problem
 * found as text, or an empty string. The number checks strip separators from a copy, test its
 * length and characters, and then do the arithmetic. That order matters: weightedSum() indexes the
 * text and takes its characters as digits without looking.
 */
#include "accountchecks.h"

#include <QCoreApplication>
#include <QHash>
#include <QRegularExpression>

namespace {

// Gives these free functions a translation context of their own.
class Text {
    Q_DECLARE_TR_FUNCTIONS(AccountChecks)
};

QString without(const QString &text, const char *characters)
{
    // Numbers copied from a bank's page often have no-break spaces in them.
    return QString(text).remove(QRegularExpression(characters, QRegularExpression::UseUnicodePropertiesOption));
}

bool fits(const QString &text, const char *pattern)
{
    return QRegularExpression(QRegularExpression::anchoredPattern(pattern)).match(text).hasMatch();
}

int weightedSum(const QString &digits, std::initializer_list<int> weights)
{
    int sum = 0;
    qsizetype at = 0;
    for (const int weight : weights)
        sum += weight * digits[at++].digitValue();
    return sum;
}

}

QString validateRequired(const QString &text)
{
    return text.trimmed().isEmpty() ? Text::tr("Requerido") : QString();
}

QString validateCbuCvu(const QString &text)
{
    const QString key = without(text, "\\s");
    if (key.isEmpty())
        return Text::tr("CBU/CVU requerido");
    if (key.size() != 22)
        return Text::tr("El CBU/CVU debe tener 22 dígitos");
    if (!fits(key, "[0-9]+"))
        return Text::tr("El CBU/CVU debe contener solo dígitos");
    // The outer remainder turns 10 into 0: a sum of 81 gives 9, and 120 gives 0.
    const auto check = [](int sum) { return (10 - sum % 10) % 10; };
    if (check(weightedSum(key, {7, 1, 3, 9, 7, 1, 3})) != key[7].digitValue())
        return Text::tr("CBU/CVU inválido (primer dígito verificador no coincide)");
    // The second block is the 13 digits at 8 to 20, counted from 0; the last digit checks it.
    if (check(weightedSum(key.mid(8), {3, 9, 7, 1, 3, 9, 7, 1, 3, 9, 7, 1, 3})) != key[21].digitValue())
        return Text::tr("CBU/CVU inválido (segundo dígito verificador no coincide)");
    return {};
}

QString validateCuitCuil(const QString &text)
{
    const QString number = without(text, "[-\\s]");
    if (number.isEmpty())
        return {};
    if (number.size() != 11)
        return Text::tr("El CUIT/CUIL debe tener 11 dígitos");
    if (!fits(number, "[0-9]+"))
        return Text::tr("El CUIT/CUIL debe contener solo dígitos");
    // 2012345678 sums to 148, which leaves 5 when divided by 11, so the check digit is 6. A
    // remainder of 1 gives 10, which no single digit can hold.
    const int check = (11 - weightedSum(number, {5, 4, 3, 2, 7, 6, 5, 4, 3, 2}) % 11) % 11;
    if (check == 10)
        return Text::tr("CUIT/CUIL inválido");
    return check == number[10].digitValue() ? QString() : Text::tr("CUIT/CUIL inválido (dígito verificador no coincide)");
}

QString validateIban(const QString &text)
{
    const QString iban = without(text, "\\s").toUpper();
    if (iban.isEmpty())
        return Text::tr("IBAN requerido");
    if (iban.size() < 15 || iban.size() > 34)
        return Text::tr("El IBAN debe tener entre 15 y 34 caracteres");
    if (!fits(iban, "[A-Z]{2}[0-9]{2}[A-Z0-9]+"))
        return Text::tr("Formato de IBAN inválido");
    static const QHash<QString, int> lengths{{"ES", 24}, {"DE", 22}, {"FR", 27}, {"IT", 27}, {"GB", 22}, {"PT", 25}, {"NL", 18},
        {"BE", 16}, {"CH", 21}, {"AT", 20}, {"BR", 29}, {"IE", 22}, {"LU", 20}, {"DK", 18}, {"FI", 18}, {"NO", 15}, {"SE", 24},
        {"PL", 28}, {"GR", 27}};
    const QString country = iban.left(2);
    // A country that isn't listed falls back to the text's own size, so it passes here.
    if (const int length = lengths.value(country, int(iban.size())); length != iban.size())
        return Text::tr("El IBAN de %1 debe tener %2 caracteres").arg(country).arg(length);
    int rest = 0;
    // The first four characters go to the end, and the remainder is carried along, as the whole
    // number is too long for an int. A letter counts as two digits, hence the 100: after a rest of
    // 5, A is 10 and gives 510 % 97 = 25.
    for (const QChar letter : iban.mid(4) + iban.left(4)) {
        const int value = letter.isDigit() ? letter.digitValue() : letter.unicode() - 'A' + 10;
        rest = (rest * (value < 10 ? 10 : 100) + value) % 97;
    }
    return rest == 1 ? QString() : Text::tr("IBAN inválido (checksum no coincide)");
}

// Blank passes, but anything else gets the full check.
QString validateOptionalIban(const QString &text)
{
    return text.trimmed().isEmpty() ? QString() : validateIban(text);
}

QString validateBicSwift(const QString &text, bool required)
{
    if (text.isEmpty())
        return required ? Text::tr("BIC/SWIFT requerido") : QString();
    const QString bic = without(text, "\\s").toUpper();
    if (bic.size() != 8 && bic.size() != 11)
        return Text::tr("BIC/SWIFT debe tener 8 u 11 caracteres");
    return fits(bic, "[A-Z]{6}[A-Z0-9]{2}([A-Z0-9]{3})?") ? QString() : Text::tr("Formato de BIC/SWIFT inválido");
}
