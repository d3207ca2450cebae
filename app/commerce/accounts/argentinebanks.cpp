/*
 * Tells from the first three characters of an account number which bank it belongs to, or that it
 * is a CVU. Both functions go through codeOf(), so they read a number in the same way, with spaces
 * or without. Nothing here checks the length or the check digits, so a number can be recognised
 * while it is still being typed.
 */
#include "argentinebanks.h"

#include <QHash>
#include <QRegularExpression>

// Spaces go first and the cut comes after, so 0 1 7 0 gives 017. A shorter text comes back whole,
// and so matches no bank.
static QString codeOf(const QString &number)
{
    return QString(number).remove(QRegularExpression("\\s", QRegularExpression::UseUnicodePropertiesOption)).left(3);
}

QString bankNameFromCbu(const QString &number)
{
    // Built on the first call and kept. The codes are text, as a number would lose the zeros in
    // front: 007 would become 7.
    static const QHash<QString, QString> argentineBankNames{
        {"007", "Banco de Galicia"},
        {"011", "Banco de la Nación Argentina"},
        {"014", "Banco de la Provincia de Buenos Aires"},
        {"015", "ICBC"},
        {"016", "Citibank"},
        {"017", "BBVA Argentina"},
        {"020", "Banco de la Provincia de Córdoba"},
        {"027", "Banco Supervielle"},
        {"029", "Banco de la Ciudad de Buenos Aires"},
        {"034", "Banco Patagonia"},
        {"044", "Banco Hipotecario"},
        {"045", "Banco de San Juan"},
        {"046", "Banco do Brasil"},
        {"060", "Banco del Tucumán"},
        {"065", "Banco Municipal de Rosario"},
        {"072", "Banco Santander Río"},
        {"083", "Banco del Chubut"},
        {"086", "Banco de Santa Cruz"},
        {"093", "Banco de La Pampa"},
        {"094", "Banco de Corrientes"},
        {"097", "Banco Provincia del Neuquén"},
        {"143", "Brubank"},
        {"147", "Banco Interfinanzas"},
        {"150", "HSBC Bank Argentina"},
        {"165", "JPMorgan Chase Bank"},
        {"191", "Banco Credicoop"},
        {"247", "Banco Roela"},
        {"254", "Banco Mariva"},
        {"259", "Banco Itaú Argentina"},
        {"262", "Bank of America"},
        {"266", "BNP Paribas"},
        {"268", "Banco Provincia de Tierra del Fuego"},
        {"269", "Banco República Oriental del Uruguay"},
        {"277", "Banco Sáenz"},
        {"281", "Banco Meridian"},
        {"285", "Banco Macro"},
        {"295", "American Express Bank"},
        {"299", "Banco Comafi"},
        {"300", "BICE"},
        {"301", "Banco Piano"},
        {"305", "Banco Julio"},
        {"309", "Nuevo Banco de La Rioja"},
        {"310", "Banco del Sol"},
        {"311", "Nuevo Banco del Chaco"},
        {"315", "Banco de Formosa"},
        {"319", "Banco CMF"},
        {"321", "Banco de Santiago del Estero"},
        {"322", "Banco Industrial"},
        {"330", "Nuevo Banco de Santa Fe"},
        {"332", "Banco de Servicios Financieros"},
        {"336", "Banco Bradesco Argentina"},
        {"338", "Banco de Servicios y Transacciones"},
        {"340", "BACS"},
        {"384", "Wilobank"},
        {"386", "Nuevo Banco de Entre Ríos"},
        {"389", "Banco Columbia"},
        {"426", "Banco Bica"},
        {"431", "Banco Coinag"},
        {"432", "Banco de Comercio"},
        {"515", "Banco BBVA Suizo Argentino"},
        {"517", "Mercado Pago"},
    };
    // A code that isn't listed gives an empty string, which is also what a CVU gets, since 000 has
    // no entry.
    return argentineBankNames.value(codeOf(number));
}

bool isCvuNumber(const QString &number)
{
    return codeOf(number) == "000";
}
