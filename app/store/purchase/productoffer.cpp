/*
 * Works out what a product page offers from the facts about a person and a product. offerOf()
 * settles the action first, and the enabled state and payment in person follow from it, while
 * badge and price are read from the facts directly. The name, text and icon of the button are
 * looked up by action when asked for. Nothing is remembered between calls, so changed facts need a
 * new offer.
 */
#include "productoffer.h"

#include "money.h"

#include <QCoreApplication>

struct ActionLook {
    const char *name;
    const char *text;
    const char *icon;
};

// Indexed by ProductOffer::Action, so the rows must keep the order of the enum: Buy is 4 and finds
// "buy" in the fifth row. An action added there needs its row at the same place here.
static const ActionLook looks[]{
    {"unavailable", QT_TRANSLATE_NOOP("ProductOffer", "No disponible"), "help-circle"},
    {"enrolled", QT_TRANSLATE_NOOP("ProductOffer", "Ya tenés acceso"), "check-circle"},
    {"reserved", QT_TRANSLATE_NOOP("ProductOffer", "Reservado"), "check-circle"},
    {"enroll", QT_TRANSLATE_NOOP("ProductOffer", "Inscribirme gratis"), "play"},
    {"buy", QT_TRANSLATE_NOOP("ProductOffer", "Comprar"), ""},
    {"reserve", QT_TRANSLATE_NOOP("ProductOffer", "Reservar ahora"), "calendar"},
    {"pay", QT_TRANSLATE_NOOP("ProductOffer", "Completar el pago"), ""},
    {"reported", QT_TRANSLATE_NOOP("ProductOffer", "Pago informado"), ""},
    {"notify", QT_TRANSLATE_NOOP("ProductOffer", "Avisarme"), "bell"},
};

static QString tr(const char *text)
{
    // The context must equal the one in the QT_TRANSLATE_NOOP marks, or the translation isn't
    // found.
    return QCoreApplication::translate("ProductOffer", text);
}

QString ProductOffer::actionName() const
{
    return looks[action].name;
}

QString ProductOffer::text() const
{
    if (isBusy)
        return tr(isFree ? QT_TRANSLATE_NOOP("ProductOffer", "Inscribiendo…") : QT_TRANSLATE_NOOP("ProductOffer", "Procesando…"));
    return tr(looks[action].text);
}

QString ProductOffer::iconName() const
{
    return isBusy ? QString() : QString(looks[action].icon);
}

// The first match wins, so the order of the checks is the rule: somebody who can study it already
// is Enrolled even if it was withdrawn from sale.
static ProductOffer::Action actionOf(const PurchaseFacts &facts, bool isFree)
{
    if (facts.isOpen())
        return ProductOffer::Enrolled;
    if (facts.isEnrolled)
        return facts.release.isPending() ? ProductOffer::Reserved : ProductOffer::Enrolled;
    if (facts.isWithdrawn)
        return ProductOffer::Unavailable;
    // Stands before the check for a plan, so a coming product without one can still be watched.
    if (facts.release.isPending() && !facts.release.canReserve())
        return ProductOffer::Notify;
    if (!facts.product.hasPlan)
        return ProductOffer::Unavailable;
    // Stands before Reserve, so whoever has ordered ahead of the release is led to their payment
    // and not to a second order.
    if (!isFree && facts.openOrder.awaitsPayment())
        return facts.openOrder.status == "pending" ? ProductOffer::Pay : ProductOffer::Reported;
    if (facts.release.isPending())
        return ProductOffer::Reserve;
    return isFree ? ProductOffer::Enroll : ProductOffer::Buy;
}

static QString badgeOf(const PurchaseFacts &facts)
{
    if (facts.release.isPending() && !facts.isOpen()) {
        return tr(facts.isEnrolled ? QT_TRANSLATE_NOOP("ProductOffer", "Reservado · Disponible el %1")
                                   : QT_TRANSLATE_NOOP("ProductOffer", "Disponible el %1"))
            .arg(facts.release.dayText());
    }
    // Goes before the plain access badge, which would otherwise hide that time can be added.
    if (facts.extension.canExtend())
        return tr(facts.extension.expired ? QT_TRANSLATE_NOOP("ProductOffer", "Tu acceso venció: podés renovarlo")
                                          : QT_TRANSLATE_NOOP("ProductOffer", "Podés extender tu acceso"));
    return facts.isEnrolled || facts.isOpen() ? tr(looks[ProductOffer::Enrolled].text) : QString();
}

static QString priceOf(const PurchaseFacts &facts)
{
    const StoreProduct &product = facts.product;
    if (facts.isEnrolled || facts.isOpen() || facts.isWithdrawn)
        return {};
    const QString period = accessPeriodText(product.accessUnit, product.accessValue);
    if (facts.release.isPending())
        return facts.release.priceTextWith(product.kind == "course" ? period : QString());
    // The filter keeps parts with at least one character, so a price without a period gets no
    // trailing dot.
    return QStringList{product.priceText(), product.hasPlan ? period : QString()}.filter(QRegularExpression(".")).join(" · ");
}

ProductOffer offerOf(const PurchaseFacts &facts)
{
    ProductOffer offer;
    // A price of 0 without a plan isn't free, only not on sale.
    offer.isFree = facts.product.hasPlan && facts.product.price == 0;
    offer.action = actionOf(facts, offer.isFree);
    offer.isBusy = facts.isBusy;
    // These three only state how things are; Reported and Notify stay clickable.
    constexpr std::array none{ProductOffer::Unavailable, ProductOffer::Enrolled, ProductOffer::Reserved};
    offer.isEnabled = !facts.isBusy && std::ranges::find(none, offer.action) == none.end();
    offer.badge = badgeOf(facts);
    offer.price = priceOf(facts);
    offer.canExtend = facts.extension.canExtend();
    // Who buys a course is asked how.
    offer.canPayInPerson = facts.acceptsInPerson && !offer.isFree && facts.product.kind != "course" &&
        (offer.action == ProductOffer::Buy || offer.action == ProductOffer::Reserve);
    return offer;
}

#include "moc_productoffer.cpp"
