/*
 * Loads the offer to extend the access to a product and sends the request for one of its options.
 * Answers are parsed into an offer with its options, with defaults for some values that are
 * missing. A request gives the new end of the access, or an invalid date when none has been
 * granted yet. To find out whether a request was made, the offer is loaded again and compared with
 * the end that the caller passed in.
 */
#include "accessextension.h"

#include "backendclient.h"
#include "dates.h"
#include "fields.h"
#include "money.h"
#include "once.h"

// Texts for the person by the backend's codes, both for those who ask for an extension and for
// those who set the options or decide on requests.
const RefusalTexts accessExtensionRefusals{"AccessExtension",
    {
        {"too_early",
            QT_TRANSLATE_NOOP("AccessExtension", "Todavía no se puede extender: la opción se habilita cerca del vencimiento.")},
        {"too_late", QT_TRANSLATE_NOOP("AccessExtension", "Pasó el plazo para extender el acceso.")},
        {"not_enabled", QT_TRANSLATE_NOOP("AccessExtension", "Este plan ya no ofrece extensión de acceso.")},
        {"not_enrolled", QT_TRANSLATE_NOOP("AccessExtension", "No tenés una inscripción activa en este producto.")},
        {"option_not_found", QT_TRANSLATE_NOOP("AccessExtension", "Esa opción ya no está disponible.")},
        {"free_limit_reached", QT_TRANSLATE_NOOP("AccessExtension", "Ya usaste la extensión sin costo disponible.")},
        {"already_pending", QT_TRANSLATE_NOOP("AccessExtension", "Ya tenés una solicitud esperando respuesta.")},
        {"paid_option", QT_TRANSLATE_NOOP("AccessExtension", "Esa opción tiene costo: se paga como una compra.")},
        {"not_authorized", QT_TRANSLATE_NOOP("AccessExtension", "No tenés permiso para esta acción.")},
        {"mfa_required", QT_TRANSLATE_NOOP("AccessExtension", "Necesitás verificar tu identidad (2FA) para hacer este cambio.")},
        {"no_options", QT_TRANSLATE_NOOP("AccessExtension", "Agregá al menos una opción de extensión.")},
        {"invalid_option", QT_TRANSLATE_NOOP("AccessExtension", "Revisá las opciones: duración entre 1 y 1200 y precio válido.")},
        {"too_many_options", QT_TRANSLATE_NOOP("AccessExtension", "Hasta 8 opciones por plan.")},
        {"invalid_window", QT_TRANSLATE_NOOP("AccessExtension", "La ventana debe estar entre 0 y 180 días.")},
        {"invalid_free_limit",
            QT_TRANSLATE_NOOP("AccessExtension", "El máximo sin costo debe estar entre 1 y 50 (vacío = sin límite).")},
        {"already_decided", QT_TRANSLATE_NOOP("AccessExtension", "Esta solicitud ya fue resuelta.")},
    },
    QT_TRANSLATE_NOOP("AccessExtension", "No se pudo completar la operación.")};

QString ExtensionOption::priceText() const
{
    // A price of 0 reads as free of cost, and a missing price is parsed as 0.
    return price > 0 ? formatMoneyAmount(currency, price) : QCoreApplication::translate("AccessExtension", "Sin costo");
}

ExtensionOption parseExtensionOption(const QJsonObject &row)
{
    // The price goes through QVariant, so a number written as text counts too, while access_value
    // must be a JSON number or becomes 1. A missing unit means months, and an option is available
    // unless the row says false.
    return {.id = textOf(row["id"]),
        .label = textOf(row["label"]),
        .accessValue = int(row["access_value"].toDouble(1)),
        .accessUnit = row["access_unit"].toString("months"),
        .price = row["price"].toVariant().toDouble(),
        .currency = textOf(row["currency"]),
        .available = row["available"].toBool(true)};
}

QString AccessExtensionOffer::endDay() const
{
    return formatLastDay(endsAt);
}

QString AccessExtensionOffer::closingDay() const
{
    return formatLastDay(closesAt);
}

Task<AccessExtensionOffer> loadAccessExtension(QString kind, QString productId)
{
    // Signed out, the offer is a default one and the backend isn't asked.
    if (backend().currentUserId().isEmpty())
        co_return {};
    const QJsonValue answer = co_await backend().call("my_access_extension", {{"p_type", kind}, {"p_id", productId}});
    const QJsonObject row = answer.toObject();
    // Indexing a missing pending_request or live_order gives an undefined value instead of
    // failing, so neither is checked first. The free mode falls back to approval when the answer
    // names none.
    co_return AccessExtensionOffer{.available = row["available"].toBool(),
        .eligible = row["eligible"].toBool(),
        .code = textOf(row["code"]),
        .endsAt = parseTimestamp(row["ends_at"]),
        .closesAt = parseTimestamp(row["closes_at"]),
        .expired = row["expired"].toBool(),
        .freeMode = row["free_mode"].toString("approval"),
        .options = parseEach(row, "options", parseExtensionOption),
        .pendingRequest = textOf(row["pending_request"]["label"]),
        .liveOrderId = textOf(row["live_order"]["id"]),
        .liveOrderIsExtension = !textOf(row["live_order"]["extension_id"]).isEmpty()};
}

Task<QDateTime> requestAccessExtension(QString kind, QString productId, QString extensionId, QDateTime end)
{
    // Written by both functions below, so the result is there whichever of them settles the
    // request.
    QDateTime newEnd;
    const auto send = [&]() -> Task<> {
        const QJsonObject answer = requireObject(co_await backend().call(
            "request_access_extension", {{"p_type", kind}, {"p_id", productId}, {"p_extension_id", extensionId}}));
        // The answer is checked for a refusal before its status is read.
        accessExtensionRefusals.check(answer);
        // Any status but applied leaves the date invalid, by which the caller can tell that the
        // access doesn't last longer yet.
        newEnd = answer["status"] == "applied" ? parseTimestamp(answer["ends_at"]) : QDateTime();
    };
    const auto isMade = [&]() -> Task<bool> {
        const AccessExtensionOffer now = co_await loadAccessExtension(kind, productId);
        // If the access ended on day 30 before and now ends on day 60, the extension was applied
        // and day 60 is given. If it still ends on day 30, the date is invalid, and a pending
        // request is what shows that the request was made.
        newEnd = now.endsAt > end ? now.endsAt : QDateTime();
        co_return newEnd.isValid() || !now.pendingRequest.isEmpty();
    };
    co_await detached::once("extension " + productId, send, isMade);
    co_return std::move(newEnd);
}

#include "moc_accessextension.cpp"
