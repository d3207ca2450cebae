/*
 * Gives the texts, in Spanish, for sales and orders that the backend turns down, looked up by the
 * code of the refusal. One table is shared through the header, the other serves saleRuleErrorText
 * alone. QT_TRANSLATE_NOOP only marks a text for extraction and leaves it untranslated, so the
 * context that each table names has to stay the same as the one in its macros.
 */
#include "salerefusals.h"

// A const at file level would be private to this file; it can be reached from elsewhere because
// the included header declares it extern first.
const RefusalTexts orderRefusals{"Checkout",
    {
        {"mp_not_configured",
            QT_TRANSLATE_NOOP("Checkout",
                "Mercado Pago todavía no está habilitado en Tavello para ese país. Mientras tanto podés cobrar por "
                "transferencia.")},
        {"mp_country_not_supported",
            QT_TRANSLATE_NOOP("Checkout", "Mercado Pago no opera en ese país. Cobrá por transferencia.")},
        {"mp_not_connected", QT_TRANSLATE_NOOP("Checkout", "La institución no tiene Mercado Pago conectado.")},
        {"invalid_order_status", QT_TRANSLATE_NOOP("Checkout", "La orden ya no está pendiente. Actualizá la pantalla.")},
        {"no_price", QT_TRANSLATE_NOOP("Checkout", "El producto no tiene precio.")},
        {"not_released", QT_TRANSLATE_NOOP("Checkout", "Todavía no está a la venta: se habilita en su fecha de acceso.")},
        {"access_blocked",
            QT_TRANSLATE_NOOP("Checkout", "La institución tiene bloqueado el acceso de esta persona: pagar no lo abre.")},
        {"access_paused", QT_TRANSLATE_NOOP("Checkout", "La institución pausó este acceso: se reactiva, no se vuelve a pagar.")},
        {"already_enrolled", QT_TRANSLATE_NOOP("Checkout", "Esta persona ya tiene acceso, y pagarlo ahora no lo alarga.")},
        {"product_empty", QT_TRANSLATE_NOOP("Checkout", "No tiene cursos: se vende cuando los tenga.")},
        {"not_enrolled", QT_TRANSLATE_NOOP("Checkout", "Ya no hay un acceso que extender.")},
        {"product_not_found", QT_TRANSLATE_NOOP("Checkout", "El producto está retirado: por ahora no se abre a nadie.")},
        {"not_your_order", QT_TRANSLATE_NOOP("Checkout", "Esa orden no es tuya.")},
        {"mp_error", QT_TRANSLATE_NOOP("Checkout", "Mercado Pago no respondió. Probá de nuevo en un momento.")},
    }};

// "not_released" stands in both tables with the same text, so a change of wording has to be made
// twice.
static const RefusalTexts saleRules{"Checkout",
    {
        {"requires_annual_plan",
            QT_TRANSLATE_NOOP("Checkout",
                "Con el plan mensual, los cursos, programas y carreras pueden durar hasta 3 meses. Para ofrecer duraciones "
                "mayores, la institución tiene que pasar al plan anual (Plan de la institución).")},
        {"lifetime_not_allowed",
            QT_TRANSLATE_NOOP("Checkout", "No existe el acceso de por vida: toda inscripción tiene fecha de fin.")},
        {"org_suspended",
            QT_TRANSLATE_NOOP("Checkout",
                "La institución tiene el servicio suspendido por falta de pago. Un administrador puede regularizarlo en "
                "Plan de la institución.")},
        {"not_released", QT_TRANSLATE_NOOP("Checkout", "Todavía no está a la venta: se habilita en su fecha de acceso.")},
        {"org_cannot_sell",
            QT_TRANSLATE_NOOP("Checkout", "La institución no tiene un plan activo: por ahora no puede vender ni inscribir.")},
    }};

// Looks the error up in saleRules, then lets the backend's own details replace the text, but for
// "not_released" alone. With details "Sale el lunes" that code gives "Sale el lunes", and without
// details the table's sentence; "org_suspended" keeps the table's sentence whatever its details
// say.
QString saleRuleErrorText(const std::exception &error)
{
    const QString rule = saleRules.find(error);
    const auto *refusal = dynamic_cast<const BackendError *>(&error);
    // The order of the conditions matters: refusal is null for an exception that is no
    // BackendError, so it is read only once the code has matched.
    return says(error, "not_released") && !refusal->details.isEmpty() ? refusal->details : rule;
}
