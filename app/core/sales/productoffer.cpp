/*
 * Decides what a product's button offers, from facts gathered beforehand; apart from them it reads
 * just the service's clock. offerOf takes the action first, from what the person has and from what
 * is on sale, and then derives badge, reason and price from it. The functions after it compare
 * what a payment would give with the access already there, and share hasAsLong with the choice of
 * action, so that the button and the warnings agree on when paying is pointless.
 */
#include "productoffer.h"

#include "clock.h"
#include "dates.h"
#include "names.h"

#include <QCoreApplication>

struct ActionLook {
    const char *name;
    const char *text;
    const char *icon;
};

// Indexed by ProductOffer::Action, so the entries must stand in the enum's order. That order
// matters elsewhere too: ranges such as Enroll to Processing are compared as numbers, so a new
// action must go where those ranges stay right.
static const ActionLook looks[]{
    {"unavailable", QT_TRANSLATE_NOOP("ProductOffer", "No disponible"), "help-circle"},
    {"shut", QT_TRANSLATE_NOOP("ProductOffer", "Sin acceso"), "lock"},
    {"enrolled", QT_TRANSLATE_NOOP("ProductOffer", "Ya tenés acceso"), "check-circle"},
    {"reserved", QT_TRANSLATE_NOOP("ProductOffer", "Reservado"), "check-circle"},
    {"ask", QT_TRANSLATE_NOOP("ProductOffer", "Cómo inscribirme"), "help-circle"},
    {"enroll", QT_TRANSLATE_NOOP("ProductOffer", "Inscribirme gratis"), "play"},
    {"buy", QT_TRANSLATE_NOOP("ProductOffer", "Comprar"), ""},
    {"reserve", QT_TRANSLATE_NOOP("ProductOffer", "Reservar ahora"), "calendar"},
    {"pay", QT_TRANSLATE_NOOP("ProductOffer", "Completar el pago"), ""},
    {"reported", QT_TRANSLATE_NOOP("ProductOffer", "Pago informado"), ""},
    {"processing", QT_TRANSLATE_NOOP("ProductOffer", "Pago en proceso"), "clock"},
    {"notify", QT_TRANSLATE_NOOP("ProductOffer", "Avisarme"), "bell"},
};

static QString say(const char *text)
{
    return QCoreApplication::translate("ProductOffer", text);
}

QString ProductOffer::actionName() const
{
    return looks[action].name;
}

QString ProductOffer::text() const
{
    if (isBusy)
        return say(
            isFree ? QT_TRANSLATE_NOOP("ProductOffer", "Inscribiendo…") : QT_TRANSLATE_NOOP("ProductOffer", "Procesando…"));
    return say(looks[action].text);
}

QString ProductOffer::iconName() const
{
    return isBusy ? QString() : QString(looks[action].icon);
}

// A price of 0 without a plan doesn't mean free: such a product isn't on sale at all.
static bool isFree(const PurchaseFacts &facts)
{
    return facts.product.hasPlan && facts.product.price == 0;
}

/// They had or have it, and the way in is shut. What they only have with something that was paused or deleted can be bought alone.
static bool isShut(const ProductAccess &access)
{
    // These two states come from the institution as a whole, so buying the product alone wouldn't
    // open it either. Withdrawn and Paused count only for an own access: somebody whose bundle is
    // paused can still buy the course.
    const bool isShutWhole = access.state == ProductAccess::Blocked || access.state == ProductAccess::Suspended;
    return access.state > ProductAccess::Ended && !access.isHeld() && (access.isOwn || isShutWhole);
}

// No extension is offered where another access already reaches further: with one that would run on
// from 1 June and a bundle open until 1 August, there is nothing to gain yet.
static bool canExtend(const PurchaseFacts &facts)
{
    return facts.extension.canExtend() && !isShut(facts.access) && !facts.isEmpty &&
        !facts.access.outlasts(facts.extension.endsAt);
}

/// What costs nothing can't be reserved.
static ReleaseInfo releaseOf(const PurchaseFacts &facts)
{
    // Changes a copy, so the facts keep the presale as it was set.
    ReleaseInfo release = facts.release;
    release.presaleEnabled &= !isFree(facts);
    return release;
}

// An extension goes on from the end of the current access, and anything else from the release day,
// but never from the past: what expired on 1 March and is renewed on the 10th runs from the 10th.
// An invalid date sorts before valid ones, so the clock wins.
static QDateTime startOfBought(const PurchaseFacts &facts)
{
    return std::max(Clock::ofService(), facts.openOrder.isExtension() ? facts.extension.endsAt : facts.release.accessFrom);
}

// In local time. An access without an end must give an invalid date, which hasAsLong reads as "for
// good".
static QDate lastDay(const QDateTime &end)
{
    return lastMomentBefore(end).toLocalTime().date();
}

/// They have it as soon and for as long as they would by paying now.
static bool hasAsLong(const PurchaseFacts &facts)
{
    const ProductAccess &access = facts.access;
    // A locked access doesn't count, as buying may avoid the lock, nor does one that comes with
    // something else and opens later than the purchase would.
    if (!access.isHeld() || access.state == ProductAccess::Locked ||
        (access.state == ProductAccess::Reserved && !access.isOwn && access.from > startOfBought(facts)))
        return false;
    // Whoever pays again a moment later gains only that moment.
    const QDate end = lastDay(endOfBought(facts)), own = lastDay(access.until);
    // Whole days are compared: access until 15:00 on 10 May is as long as a purchase that ends at
    // 15:05 that day. Without an end of its own the access always suffices; a purchase without an
    // end is matched by nothing less.
    return !own.isValid() || (end.isValid() && own >= end);
}

// What the product would offer to somebody without access. The order of the checks decides: an
// unpaid order goes before the release and the plan, so it can still be paid after these change.
static ProductOffer::Action saleOf(const PurchaseFacts &facts)
{
    const ReleaseInfo release = releaseOf(facts);
    if (facts.isWithdrawn)
        return ProductOffer::Unavailable;
    // Once the product is free, an old unpaid order no longer stands in the way of enrolling.
    if (!isFree(facts) && facts.openOrder.awaitsPayment())
        return facts.openOrder.isInProcess()      ? ProductOffer::Processing
            : facts.openOrder.status == "pending" ? ProductOffer::Pay
                                                  : ProductOffer::Reported;
    if (release.isPending() && !release.canReserve())
        return ProductOffer::Notify;
    // A product without courses may be reserved before its release, but not bought after it.
    if (!facts.product.hasPlan || (facts.isEmpty && !release.isPending()))
        return ProductOffer::Unavailable;
    if (release.isPending())
        return ProductOffer::Reserve;
    // In programs and bundles only the institution enrols without a payment.
    return !isFree(facts) ? ProductOffer::Buy : facts.product.kind == "course" ? ProductOffer::Enroll : ProductOffer::Ask;
}

static ProductOffer::Action actionOf(const PurchaseFacts &facts)
{
    if (isShut(facts.access))
        return ProductOffer::Shut;
    const ProductOffer::Action sale = saleOf(facts);
    // If nothing is on sale, somebody whose access was withdrawn or paused gets Shut instead of
    // Unavailable, since offerOf then gives the reason.
    if (!facts.access.isHeld())
        return sale == ProductOffer::Unavailable && facts.access.state > ProductAccess::Ended ? ProductOffer::Shut : sale;
    // What they only have with something else may end sooner, or be locked there.
    const bool isSold = sale >= ProductOffer::Enroll && sale <= ProductOffer::Processing;
    // Ask and Notify lie outside the range, so they never replace an access that is held. More
    // time for an own access isn't an action either: it is offered through canExtend.
    if (isSold && !facts.access.isOwn && !hasAsLong(facts))
        return sale;
    return facts.access.state == ProductAccess::Reserved ? ProductOffer::Reserved : ProductOffer::Enrolled;
}

static QString badgeOf(const PurchaseFacts &facts, ProductOffer::Action action)
{
    const bool isReserved = action == ProductOffer::Reserved;
    if (isReserved || (facts.release.isPending() && action != ProductOffer::Enrolled)) {
        // A reservation shows the day of the access, which may differ from the product's release
        // if it came with something else.
        const QDateTime day = isReserved ? facts.access.from : facts.release.accessFrom;
        return say(isReserved ? QT_TRANSLATE_NOOP("ProductOffer", "Reservado · Disponible el %1")
                              : QT_TRANSLATE_NOOP("ProductOffer", "Disponible el %1"))
            .arg(formatLongDate(day.toLocalTime()));
    }
    if (canExtend(facts))
        return say(facts.extension.expired ? QT_TRANSLATE_NOOP("ProductOffer", "Tu acceso venció: podés renovarlo")
                                           : QT_TRANSLATE_NOOP("ProductOffer", "Podés extender tu acceso"));
    // The end is valid here: a sale is offered over an open access only if hasAsLong is false,
    // which takes an end.
    if (facts.access.isOpen() && action != ProductOffer::Enrolled)
        return say(QT_TRANSLATE_NOOP("ProductOffer", "Lo tenés hasta el %1")).arg(formatLastDay(facts.access.until));
    return action == ProductOffer::Enrolled ? say(looks[action].text) : QString();
}

static void setPrice(ProductOffer &offer, const PurchaseFacts &facts)
{
    const StoreProduct &product = facts.product;
    const Order &order = facts.openOrder;
    // Unavailable keeps its price unless the product was withdrawn.
    if ((offer.action >= ProductOffer::Shut && offer.action <= ProductOffer::Reserved) || facts.isWithdrawn)
        return;
    offer.period = accessPeriodText(product.accessUnit, product.accessValue);
    if (offer.action >= ProductOffer::Pay && offer.action <= ProductOffer::Processing) {
        offer.price = order.amountText(); // whatever it costs now, and for how long it is sold
        // An extension takes the order's period even if it is empty; any other order without one
        // falls back on the product's.
        if (order.isExtension() || !order.periodText().isEmpty())
            offer.period = order.periodText();
    } else if (const ReleaseInfo release = releaseOf(facts); release.isPending()) {
        offer.price = release.priceText();
        offer.priceLine = release.priceTextWith(product.kind == "course" ? offer.period : QString());
        offer.period.clear();
        return;
    } else {
        offer.price = product.priceText();
        if (!product.hasPlan)
            offer.period.clear();
    }
    offer.priceLine = joined({offer.price, offer.period});
}

ProductOffer offerOf(const PurchaseFacts &facts)
{
    ProductOffer offer;
    offer.isFree = isFree(facts);
    // Must come before the badge, the reason and the price, which all depend on it.
    offer.action = actionOf(facts);
    offer.isBusy = facts.isBusy;
    constexpr std::array none{ProductOffer::Unavailable, ProductOffer::Shut, ProductOffer::Enrolled, ProductOffer::Reserved};
    offer.isEnabled = !facts.isBusy && std::ranges::find(none, offer.action) == none.end();
    offer.badge = badgeOf(facts, offer.action);
    // A locked access gives its reason whatever the button offers, so the person learns which
    // course to pass first.
    if (offer.action == ProductOffer::Shut || facts.access.state == ProductAccess::Locked)
        offer.reason = facts.access.text();
    else if (offer.action == ProductOffer::Unavailable && facts.isEmpty && facts.product.hasPlan && !facts.isWithdrawn)
        offer.reason =
            say(QT_TRANSLATE_NOOP("ProductOffer", "Por ahora no tiene cursos: vas a poder comprarlo cuando los tenga."));
    else if (offer.action == ProductOffer::Unavailable && facts.openOrder.awaitsPayment())
        offer.reason = say(QT_TRANSLATE_NOOP(
            "ProductOffer", "Ya no está a la venta. En Compras podés ver tu orden, y avisar si ya transferiste."));
    setPrice(offer, facts);
    offer.canExtend = canExtend(facts);
    // Who buys a course is asked how.
    offer.canPayInPerson = facts.acceptsInPerson && !offer.isFree && facts.product.kind != "course" &&
        (offer.action == ProductOffer::Buy || offer.action == ProductOffer::Reserve);
    return offer;
}

// An open order counts with the length it was made for: ordered for 6 months, it gives 6 even if
// the plan now says 3.
QDateTime endOfBought(const PurchaseFacts &facts)
{
    const Order &order = facts.openOrder;
    const QDateTime start = startOfBought(facts);
    return order.id.isEmpty() ? accessEnd(start, facts.product.accessUnit, facts.product.accessValue)
                              : accessEnd(start, order.accessUnit, order.accessValue);
}

bool givesNothing(const PurchaseFacts &facts)
{
    const bool hasNothingToExtend = facts.openOrder.isExtension() && !facts.extension.endsAt.isValid();
    return hasAsLong(facts) || hasNothingToExtend || (facts.isEmpty && !facts.release.isPending());
}

// An access without an end can't be lengthened. A later moment isn't enough: givesNothing also
// turns down a gain within the same last day.
bool lengthens(const PurchaseFacts &facts)
{
    return facts.access.isHeld() && facts.access.until.isValid() && endOfBought(facts) > facts.access.until &&
        !givesNothing(facts);
}

// Empty if paying makes sense; otherwise the first reason that applies.
QString pointlessPaymentText(const PurchaseFacts &facts)
{
    if (isShut(facts.access))
        return facts.access.text();
    if (facts.isWithdrawn)
        return say(QT_TRANSLATE_NOOP("ProductOffer", "Ya no está a la venta"));
    // Must come before givesNothing, which includes this case and would give it the wrong text.
    if (hasAsLong(facts))
        return say(QT_TRANSLATE_NOOP("ProductOffer", "No hace falta: ya lo tenés por más tiempo")) + " · " + facts.access.text();
    if (givesNothing(facts))
        return facts.isEmpty ? say(QT_TRANSLATE_NOOP("ProductOffer", "Se quedó sin cursos"))
                             : say(QT_TRANSLATE_NOOP("ProductOffer", "Ya no tenés el acceso que ibas a extender"));
    if (isFree(facts) && facts.openOrder.status == "pending" && !facts.openOrder.isExtension())
        return say(QT_TRANSLATE_NOOP("ProductOffer", "No hace falta: ahora es gratis"));
    return {};
}

#include "moc_productoffer.cpp"
