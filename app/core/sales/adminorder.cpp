/*
 * Registers orders that staff make for a person, and counts the orders and enrollments that a
 * change to a product would leave stranded. adminCreateOrder() first turns away a second open
 * order, then checks within the sending itself that the person gains something, and hands both the
 * sending and a query for its result to a helper in detached. The counting functions start from a
 * query by product and add the states that matter. Those that inform staff read a failed count as
 * zero, while those that guard a deletion let the failure through.
 */
#include "adminorder.h"

#include "allrows.h"
#include "assignableproduct.h"
#include "backendclient.h"
#include "clock.h"
#include "fields.h"
#include "json.h"
#include "names.h"
#include "once.h"
#include "ornothing.h"
#include "purchasecheck.h"
#include "refusedanswer.h"
#include "salerefusals.h"

// These texts come second: adminOrderErrorText() asks for a shared sale rule first. Most codes are
// the service's, but requireGain() also raises has_longer itself.
static const RefusalTexts refusals{"AdminOrder",
    {
        {"not_authorized",
            QT_TRANSLATE_NOOP("AdminOrder", "No tenés permisos para registrar inscripciones en esta institución.")},
        {"student_not_found", QT_TRANSLATE_NOOP("AdminOrder", "El alumno seleccionado no existe.")},
        {"student_not_linked",
            QT_TRANSLATE_NOOP("AdminOrder",
                "Esa persona todavía no aceptó a tu institución. Invitala desde Base de usuarios y registrá la inscripción cuando acepte.")},
        {"product_not_found", QT_TRANSLATE_NOOP("AdminOrder", "El producto no existe o no pertenece a una institución.")},
        {"exactly_one_product", QT_TRANSLATE_NOOP("AdminOrder", "Elegí exactamente un curso, un programa o un bundle.")},
        {"product_without_price",
            QT_TRANSLATE_NOOP("AdminOrder", "El producto no tiene plan de precios: solo se puede asignar como cortesía.")},
        {"product_free",
            QT_TRANSLATE_NOOP(
                "AdminOrder", "El producto es gratuito: no hay pago que registrar. Usá cortesía para otorgar el acceso.")},
        {"has_longer", QT_TRANSLATE_NOOP("AdminOrder", "Ya tiene acceso por más tiempo: esta cortesía no lo alargaría.")},
        {"courtesy_reason_required", QT_TRANSLATE_NOOP("AdminOrder", "El motivo de la cortesía es obligatorio.")},
        {"invalid_access_value", QT_TRANSLATE_NOOP("AdminOrder", "La duración de la cortesía es inválida.")},
        {"invalid_access_unit", QT_TRANSLATE_NOOP("AdminOrder", "La duración de la cortesía es inválida.")},
        {"invalid_payment_method", QT_TRANSLATE_NOOP("AdminOrder", "Medio de pago inválido.")},
    }};

/// It is for what the product costs and lasts now.
static Task<bool> isOnTermsOfNow(Order order)
{
    // The product goes in with empty terms. If it isn't found or has no price, they stay empty,
    // and an order with an amount doesn't match them.
    const AssignableProduct now =
        co_await loadWithPriceOfNow({.id = order.productId, .kind = order.productKind}, order.institutionId);
    // An order without an access unit has no period to compare, so the price alone decides.
    co_return now.terms.price == order.amountText() && (order.accessUnit.isEmpty() || now.terms.period == order.periodText());
}

/// Nobody has two open orders of a product: the service would leave the first one as it was, with its method and amount.
static Task<> requireNoOtherOrder(AdminOrder order)
{
    auto open = backend().from("orders").select("*").eq("user_id", order.userId).eq(order.kind + "_id", order.productId);
    const auto row = co_await open.in("status", {"pending", "payment_reported"}).limit(1).maybeRow();
    if (!row)
        co_return;
    const Order waiting = parseOrder(*row);
    // An overdue order whose payment is in process is not ended here: it goes through the checks
    // below like one that is still open.
    if (waiting.isOverdue() && !waiting.isInProcess()) { // the service ends it once somebody asks
        co_await backend().call("expire_stale_orders", {{"p_org_id", waiting.institutionId}});
        co_return;
    }
    // The reference is trimmed because adminCreateOrder() sends it trimmed: " TR-1 " was stored as
    // "TR-1", and comparing it untrimmed would take a repeated attempt for another order.
    const bool isAlike = waiting.paymentMethod == order.paymentMethod && waiting.paymentReference == order.reference.trimmed();
    // The price is only loaded when method and reference agree. Returning lets the caller go on,
    // and its findMade then looks for this very order.
    if (isAlike && co_await isOnTermsOfNow(waiting))
        co_return; // an attempt before has made it
    // The order is captured by value, since the text may be made after this coroutine has ended.
    Refusal refusal([waiting] {
        return QCoreApplication::translate("AdminOrder",
            "Ya hay una orden de este producto que espera su pago: %1, %2. Validala en Órdenes si es lo que pagó; si no, cancelala y "
            "registrá otra.")
            .arg(joined({waiting.amountText(), waiting.periodText()}), waiting.methodText());
    });
    refusal.code = "order_waits";
    throw refusal;
}

/// Nobody takes money for what somebody has, or gives it to them.
static Task<> requireGain(AdminOrder order)
{
    // An order that doesn't exist yet, filled with just what is needed to compare it with what the
    // person already has.
    const Order wanted{.productKind = order.kind,
        .productId = order.productId,
        .accessValue = order.accessValue,
        .accessUnit = order.accessUnit,
        .studentId = order.userId};
    if (!givesNothing(co_await orNothing("ORD", loadBuyerFacts(wanted))))
        co_return;
    // A courtesy can still be worth giving for a longer time, so its refusal speaks of the
    // duration; a paid order gets the shared text for somebody who is already enrolled.
    if (order.paymentMethod == "courtesy")
        refusals.refuse("has_longer");
    orderRefusals.refuse("already_enrolled");
}

Task<QString> adminCreateOrder(AdminOrder order)
{
    // A courtesy waits for no payment, so an open order of the same product doesn't stand in its
    // way.
    if (order.paymentMethod != "courtesy")
        co_await requireNoOtherOrder(order);
    QJsonObject parameters{
        {"p_user_id", order.userId}, {"p_" + order.kind + "_id", order.productId}, {"p_payment_method", order.paymentMethod}};
    // Blank fields are left out of the call instead of being sent as empty text: a reference of "
    // " gives no p_reference at all.
    const auto add = [&parameters](const char *name, const QString &text) {
        if (!text.trimmed().isEmpty())
            parameters[QLatin1String(name)] = text.trimmed();
    };
    add("p_reference", order.reference);
    add("p_courtesy_reason", order.courtesyReason);
    add("p_access_unit", order.accessUnit);
    // Zero means that no duration was chosen, and the parameter stays out.
    if (order.accessValue > 0)
        parameters["p_access_value"] = order.accessValue;
    QString status;
    // The gain is checked here and not at the start of the function. After an attempt that went
    // through, the person already has the access, and an earlier check would refuse the repetition
    // before findMade could recognize it.
    const auto send = [&]() -> Task<QString> {
        co_await requireGain(order);
        const QJsonValue made = co_await orderRefusals.explain(backend().call("admin_create_order", parameters));
        status = made["status"].toString("pending");
        co_return {};
    };
    // findMade holds this query by reference, so the filters that each branch adds below have to
    // be in place before a helper runs it.
    auto made = backend().from("orders").select("id").eq("user_id", order.userId).eq(order.kind + "_id", order.productId);
    made.eq("payment_method", order.paymentMethod);
    const auto findMade = [&]() -> Task<QStringList> {
        QStringList ids;
        for (const QJsonValue &row : co_await made.rows())
            ids.append(row["id"].toString());
        co_return ids;
    };
    // Each branch sets the status that its payment method implies. It stands when the order is
    // found by findMade; when send gets an answer, the service's status replaces it.
    if (order.paymentMethod == "courtesy") {
        status = "paid";
        made.eq("payment_reference", order.courtesyReason.trimmed()); // a colleague's has another one
        // The key holds all parameters, so a courtesy with another reason or duration counts as a
        // different one.
        co_await detached::makeOnce("courtesy " + QString::fromUtf8(writeJson(parameters)), send, findMade);
    } else {
        status = "pending";
        made.in("status", {"pending", "payment_reported"}); // there is only one at a time
        // Unlike a courtesy's, this key leaves the reference out: person, product and method are
        // enough where only one order can be open.
        co_await detached::once(
            "order " + order.userId + ' ' + order.productId + ' ' + order.paymentMethod, [&]() -> Task<> { co_await send(); },
            [&]() -> Task<bool> { co_return !(co_await findMade()).isEmpty(); });
    }
    co_return std::move(status);
}

QString adminOrderErrorText(const std::exception &error)
{
    // An empty text means that no sale rule was broken, and only then are this form's own texts
    // used.
    const QString rule = saleRuleErrorText(error);
    return rule.isEmpty() ? refusals.textFor(error) : rule;
}

// Expects a query that is already narrowed to the products, and adds which states count as open.
static Task<int> countOpen(TableQuery orders)
{
    const QString now = Clock::ofService().toUTC().toString(Qt::ISODate);
    orders.in("status", {"pending", "payment_reported"});
    // A reported payment counts whatever its expiry; a pending order counts without an expiry or
    // before it. Of two orders that expired at 10:00, at 10:05 only the reported one is still
    // counted.
    co_return co_await orders.anyOf("status.eq.payment_reported,expires_at.is.null,expires_at.gt." + now).count();
}

Task<int> countOpenOrdersOf(QString planId)
{
    std::vector<Task<int>> counts; // they go out together
    for (const QString products : {"courses", "programs", "bundles"}) {
        // The inner join makes the filter on the plan decide which orders come back; with an outer
        // one, orders of other plans would stay in the count with an empty product.
        auto orders = backend().from("orders").select("id," + products + "!inner(pricing_plan_id)");
        counts.push_back(countOpen(orders.eq(products + ".pricing_plan_id", planId)));
    }
    int open = 0;
    for (Task<int> &count : counts)
        open += co_await std::move(count);
    co_return open;
}

Task<int> countOpenOrders(QString kind, QStringList productIds)
{
    if (kind == "career" || productIds.isEmpty()) // nobody buys a career
        co_return 0;
    co_return co_await countOpen(backend().from("orders").select("id").in(kind + "_id", productIds));
}

// A count that fails becomes zero, so the notices below stay empty instead of blocking the page
// with an error.
static Task<int> orNone(Task<int> orders)
{
    co_return (co_await unlessItFails("ORD", "open orders", std::move(orders))).value_or(0);
}

Task<QString> tellOpenOrders(QString kind, QString productId)
{
    // More time goes by the plan that the buyer has.
    auto orders = backend().from("orders").select("id").eq(kind + "_id", productId).isNull("extension_id");
    const int open = kind == "career" ? 0 : co_await orNone(countOpen(orders)); // nobody buys a career
    co_return open == 0
        ? QString()
        : QCoreApplication::translate("AdminOrder",
              "%n compras esperan su pago: para validarlo vas a tener que asignarle un plan de nuevo.", nullptr, open);
}

// Orders for more time are counted here too, unlike in tellOpenOrders(): without the product they
// are lost like the others.
Task<QString> tellLostOrders(QString kind, QString productId)
{
    const int open = co_await orNone(countOpenOrders(kind, {productId}));
    co_return open == 0
        ? QString()
        : QCoreApplication::translate("AdminOrder",
              "%n compras esperan su pago: si alguien ya transfirió, vas a tener que devolverle el pago.", nullptr, open);
}

static Task<int> countUnconfirmed(QString kind, QStringList productIds)
{
    if (kind == "career" || productIds.isEmpty())
        co_return 0;
    auto open = backend().from("orders").select("id").in(kind + "_id", productIds).in("status", {"pending", "payment_reported"});
    // Only orders with money behind them count: reported by the buyer, or in one of the online
    // states listed. A plain pending order doesn't, and expiry plays no part, unlike in
    // countOpen().
    co_return co_await open.anyOf("status.eq.payment_reported,gateway_status.in.(" + paidOnlineStates.join(',') + ')').count();
}

static void requireNone(int unconfirmed)
{
    if (unconfirmed > 0)
        throw Refusal([unconfirmed] {
            return QCoreApplication::translate("AdminOrder",
                "%n compras tienen un pago por validar o en proceso: se quedarían sin acceso. Validalas o cancelalas en Órdenes.",
                nullptr, unconfirmed);
        });
}

// The count isn't wrapped in orNone(): if it fails, the error reaches the caller and can't pass
// for "no payments".
Task<> requireNoUnconfirmedPayments(QString kind, QString productId)
{
    requireNone(co_await countUnconfirmed(kind, {productId}));
}

/// How many people have one of these products, all of one kind, and can't enter yet, or can't at the moment.
static Task<int> countWaiting(QString kind, QStringList productIds)
{
    if (productIds.isEmpty())
        co_return 0;
    const QString now = Clock::ofService().toUTC().toString(Qt::ISODate);
    const auto enrolled = [&](const char *status) {
        return backend().from(kind + "_enrollments").select("id").in(kind + "_id", productIds).eq("status", status);
    };
    // A pause whose access has ended meanwhile has nothing left to lose. This count is created
    // before the other is awaited, so that they overlap.
    auto paused = enrolled("suspended").anyOf("ends_at.is.null,ends_at.gt." + now).count();
    // Approved with a start still to come is a reserved place.
    co_return co_await enrolled("approved").gt("starts_at", now).count() + co_await std::move(paused);
}

// Follows the course to the programs that contain it, then to the bundles that contain the course
// or one of those programs, and counts over all three kinds before refusing.
Task<> requireNobodyWaitsFor(QString courseId)
{
    QStringList programs, bundles;
    auto links = backend().from("program_courses").select("program_id,course_id").eq("course_id", courseId);
    for (const QJsonValue &link : co_await allRows(links, {"program_id"}))
        programs.append(textOf(link["program_id"]));
    auto items = backend().from("bundle_items").select("id,bundle_id");
    // Course c1 in programs p1 and p2 gives "course_id.eq.c1,program_id.in.(p1,p2)". Without
    // programs the second part is dropped, as its list would be empty.
    items.anyOf("course_id.eq." + courseId + (programs.isEmpty() ? QString() : ",program_id.in.(" + programs.join(',') + ')'));
    // A bundle with several matching items is listed repeatedly, which changes nothing: the ids
    // only serve as a list to filter by.
    for (const QJsonValue &item : co_await allRows(items))
        bundles.append(textOf(item["bundle_id"]));

    int unconfirmed = 0, waiting = 0;
    for (const auto &[kind, ids] : std::initializer_list<std::pair<QString, QStringList>>{
             {"course", {courseId}}, {"program", programs}, {"bundle", bundles}}) {
        unconfirmed += co_await countUnconfirmed(kind, ids);
        waiting += co_await countWaiting(kind, ids);
    }
    // Payments come first: when both counts are above zero, staff read only about these.
    requireNone(unconfirmed);
    if (waiting > 0)
        throw Refusal([waiting] {
            return QCoreApplication::translate(
                "AdminOrder", "%n alumnos tienen su acceso reservado o en pausa: lo perderían.", nullptr, waiting);
        });
}
