/*
 * Gathers what a payment would give its buyer and puts it into the sentences that staff read
 * before they confirm or cancel. loadOrderCase() fills an OrderCase from the stored order and the
 * facts about product and access. obstacle() picks the one reason that matters most, and
 * confirmationText() sets it beside the payment and the access. These texts are also compared to
 * find out whether something has changed since staff read them, so equal facts must give equal
 * text. needsReview() and reviewText() work from the order alone.
 */
#include "ordercase.h"

#include "backendclient.h"
#include "dates.h"
#include "names.h"
#include "orderqueries.h"
#include "ornothing.h"
#include "productaccess.h"
#include "productcontents.h"
#include "purchasecheck.h"
#include "withdrawnproducts.h"

namespace {
// Gives the free functions here a tr() in the same translation context as the methods of
// OrderCase, which is no QObject.
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(OrderCase)
};
}

QString buyerOf(const Order &order)
{
    return order.buyer().isEmpty() ? Texts::tr("el alumno") : order.buyer();
}

// The first match wins, so the order of the checks is a ranking: a deleted product is named even
// if the buyer is blocked as well. Any new reason has to be placed where its advice should win
// over those below it.
QString OrderCase::obstacle() const
{
    if (isDeleted)
        return Texts::tr("\"%1\" se eliminó: este pago no le da nada a %2. Devolvéselo si lo recibiste, y cancelá la orden.")
            .arg(order.name(), buyerOf(order));
    if (isWithdrawn)
        return Texts::tr(
            "\"%1\" está retirado por Tavello: %2 no podría abrirlo. Validá el pago cuando vuelva, o cancelá la orden.")
            .arg(order.name(), buyerOf(order));
    if (isBlocked)
        return Texts::tr(
            "%1 tiene bloqueado el acceso a tu institución: no va a poder entrar a \"%2\". Restaurale el acceso antes de validar, o cancelá la orden.")
            .arg(buyerOf(order), order.name());
    if (isEmpty)
        return Texts::tr(
            "\"%1\" se quedó sin cursos: este pago no le da nada a %2. Validalo cuando los tenga, o cancelá la orden.")
            .arg(order.name(), buyerOf(order));
    // A pause counts here only together with isPointless. It comes before the two other pointless
    // cases because the advice differs: reactivate the access, rather than give the money back.
    if (isPointless && isPaused)
        return Texts::tr("El acceso de %1 a \"%2\" está suspendido: reactivalo antes de validar, o cancelá la orden.")
            .arg(buyerOf(order), order.name());
    if (isPointless && order.isExtension())
        return Texts::tr(
            "Este pago no le alarga nada a %1: ya no tiene el acceso a \"%2\", o lo tiene por más tiempo. Devolvéselo si lo recibiste, y cancelá la orden.")
            .arg(buyerOf(order), order.name());
    if (isPointless)
        return Texts::tr(
            "%1 ya tiene \"%2\" por lo menos por el mismo tiempo: este pago no le da nada. Devolvéselo si lo recibiste, y cancelá la orden.")
            .arg(buyerOf(order), order.name());
    return {};
}

static QString paymentText(const Order &order)
{
    // Only a bank transfer is asked about as credited to the account, with its reference if there
    // is one. Every other method gets the general question of whether the money has arrived.
    if (order.paymentMethod != "bank_transfer")
        return Texts::tr("Confirmás que tu institución ya recibió el pago de %1.").arg(order.amountText());
    return order.paymentReference.isEmpty()
        ? Texts::tr("Confirmás que la transferencia de %1 ya está acreditada en la cuenta de tu institución.")
              .arg(order.amountText())
        : Texts::tr(
              "Confirmás que la transferencia de %1 con la referencia \"%2\" ya está acreditada en la cuenta de tu institución.")
              .arg(order.amountText(), order.paymentReference);
}

static QString accessText(const OrderCase &some)
{
    const Order &order = some.order;
    const QString buyer = buyerOf(order), product = order.name();
    // Tested before the release: an extension is described as more time, even if the product has
    // yet to open.
    if (order.isExtension())
        return Texts::tr("Esto alarga el acceso de %1 a \"%2\". ¿Continuar?").arg(buyer, product);
    if (some.release.isPending())
        return Texts::tr("Esto inscribe a %1 en \"%2\", que se abre el %3. ¿Continuar?")
            .arg(buyer, product, some.release.dayText());
    return Texts::tr("Esto inscribe a %1 en \"%2\" y le da acceso inmediato. ¿Continuar?").arg(buyer, product);
}

/// What there is to know of a payment that came online, or may yet come.
static QString onlineText(const Order &order, const QString &processing)
{
    if (!order.isInProcess())
        return {};
    // A gateway issue replaces the caller's sentence, since that one speaks of a payment still on
    // its way, while this one has been made and needs a look.
    return order.gatewayIssue.isEmpty() ? processing
                                        : Texts::tr("%1 ya pagó en línea, y hay que revisar ese pago.").arg(buyerOf(order));
}

QString OrderCase::confirmationText() const
{
    const QString payment = paymentText(order), obstacle = this->obstacle();
    const QString online =
        onlineText(order, Texts::tr("Hay un pago en línea en proceso: si se acredita, la orden se valida sola."));
    // Three cases: before the facts are read the text just names buyer and product, with no
    // obstacle it says what the payment gives, and with one it leaves the access out and the
    // obstacle closes the text.
    const QString access = !isRead ? Texts::tr("Es el pago de %1 por \"%2\".").arg(buyerOf(order), order.name()) // no promise
        : obstacle.isEmpty()       ? joined({gain, accessText(*this)}, " ")
                                   : QString();
    return joined({online, payment, access, obstacle}, "\n\n");
}

QString OrderCase::cancellationText() const
{
    const QString reported = order.paymentReference.isEmpty()
        ? Texts::tr("%1 informó que ya pagó.").arg(buyerOf(order))
        : Texts::tr("%1 informó que ya pagó, con la referencia \"%2\".").arg(buyerOf(order), order.paymentReference);
    // Uses nothing but the order, so it can be asked before the other facts have arrived, and
    // reloading the order is enough to bring it up to date.
    return joined(
        {order.status == "payment_reported" ? reported : QString(),
            onlineText(order,
                Texts::tr(
                    "Hay un pago en línea en proceso: si se acredita después, %1 habrá pagado de más y se lo tenés que devolver.")
                    .arg(buyerOf(order))),
            Texts::tr(
                "¿Cancelar la orden de %1 por \"%2\" sin inscribir al alumno? Si ya transfirió, resolvé la devolución por fuera de la plataforma.")
                .arg(buyerOf(order), order.name())},
        "\n\n");
}

Task<OrderCase> loadOrderCase(QString institutionId, Order known)
{
    // Who bought what doesn't change: all of it is asked for together.
    auto order = loadOrder(known.id);
    // This and the order itself are awaited without orNothing(), so a failure of either fails the
    // whole case.
    auto withdrawn = loadWithdrawn(institutionId);
    auto blocked = orNothing("ORD", isBlocked(institutionId, known.studentId));
    auto empty = orNothing("ORD", holdsNothing(known.productKind, known.productId, true));
    auto buyer = orNothing("ORD", loadBuyerFacts(known));
    auto release = orNothing("ORD", shared<ReleaseInfoCache>().getNewest(known.productKind, known.productId));
    OrderCase found{.order = co_await std::move(order)};
    // An order that has been decided in the meantime goes back with isRead still false, and its
    // texts then promise nothing about access.
    if (!found.order.awaitsPayment())
        co_return std::move(found);
    // Can't start with the others: for a course, isDeleted() looks at the product id of the order,
    // and that has to be the one stored now, not the one in the caller's copy.
    auto deleted = orNothing("ORD", isDeleted(found.order));
    found.release = co_await std::move(release);
    found.isWithdrawn = (co_await std::move(withdrawn)).holds(known.productKind, known.productId);
    found.isDeleted = co_await std::move(deleted);
    found.isBlocked = co_await std::move(blocked);
    // A product that has yet to open doesn't count as empty, so the release must have been awaited
    // before this line. The co_await binds tighter than the &&.
    found.isEmpty = co_await std::move(empty) && !found.release.isPending();
    const PurchaseFacts facts = co_await std::move(buyer);
    found.isPaused = facts.access.state == ProductAccess::Paused;
    found.isPointless = givesNothing(facts);
    // Filled only when the payment adds time to an access the buyer already has. Otherwise gain
    // stays empty and the confirmation consists of the access sentence alone.
    if (lengthens(facts))
        found.gain = Texts::tr("%1 ya lo tiene hasta el %2, y con este pago hasta el %3.")
                         .arg(buyerOf(found.order), formatLastDay(facts.access.until), formatLastDay(endOfBought(facts)));
    found.isRead = true;
    co_return std::move(found);
}

bool needsReview(const Order &order)
{
    return order.isPaidInVain() || !order.gatewayIssue.isEmpty();
}

QString reviewText(const Order &order)
{
    // The code from the gateway is shown to staff with spaces, so "some_code" reads as "some
    // code".
    const QString issue = QString(order.gatewayIssue).replace('_', ' ');
    // Comes before the gateway's status, because here money arrived for an order that had ended.
    // The advice then depends on the kind of order: an extension can be made good with courtesy
    // time, anything else with a new order.
    if (order.isPaidInVain())
        return (order.status == "expired"
                       ? Texts::tr("%1 pagó %2 en línea por \"%3\" cuando la orden ya había vencido: no tiene el acceso.")
                       : Texts::tr("%1 pagó %2 en línea por \"%3\" cuando la orden ya estaba cancelada: no tiene el acceso."))
                   .arg(buyerOf(order), order.amountText(), order.name()) +
            "\n\n" +
            (order.isExtension()
                    ? Texts::tr(
                          "Devolvele el pago desde tu cuenta de Mercado Pago, o dale el tiempo que pagó como cortesía en Base de usuarios.")
                    : Texts::tr(
                          "Devolvele el pago desde tu cuenta de Mercado Pago, o inscribilo y validá la orden nueva con este pago."));
    if (order.gatewayStatus == "refunded" || order.gatewayStatus == "charged_back")
        return Texts::tr(
            "Mercado Pago le devolvió el pago de %1 a %2 (%3). Si conserva el acceso a \"%4\" y no lo paga de otra forma, quitáselo en Base de usuarios.")
            .arg(order.amountText(), buyerOf(order), issue, order.name());
    if (order.gatewayStatus == "rejected" || order.gatewayStatus == "cancelled")
        return Texts::tr(
            "Mercado Pago no aceptó el pago (%1): no se cobró nada, y no hay nada que devolver. %2 puede pagar de nuevo.")
            .arg(issue, buyerOf(order));
    // Reached only when the payment was neither returned nor turned down. While the order still
    // waits, staff can compare the amount that arrived and then confirm or cancel; otherwise the
    // last sentence just sends them to look.
    if (order.awaitsPayment())
        return Texts::tr(
            "Mercado Pago no pudo dar por pagada esta orden (%1). Fijate en tu cuenta de Mercado Pago cuánto llegó: si son los %2, validala; si no, devolvelo y cancelá la orden.")
            .arg(issue, order.amountText());
    return Texts::tr("Mercado Pago avisó algo de este pago (%1). Fijate en tu cuenta de Mercado Pago cómo quedó.").arg(issue);
}
