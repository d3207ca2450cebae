#include "productpurchase.h"

#include "applog.h"
#include "backendclient.h"
#include "clock.h"
#include "dates.h"
#include "membershipchanges.h"
#include "nextsignal.h"
#include "notificationsstore.h"
#include "once.h"
#include "ornothing.h"
#include "ownaccess.h"
#include "rolecontext.h"
#include "snackbars.h"

/// Whoever seems to have nothing may have it by what couldn't be read.
static ProductAccess accessOrFailure(const StoreProduct &product, const AccessFacts &facts)
{
    const ProductAccess access = accessTo(product, facts);
    if (!access.isHeld() && facts.missing)
        std::rethrow_exception(facts.missing);
    return access;
}

/// All of it, or a failure: half of it could sell somebody what they have.
static Task<PurchaseFacts> loadFacts(StoreProduct product)
{
    auto access = shared<OwnAccess>().get({product.institutionId});
    auto order = findOpenOrder(product.kind, product.id);
    auto release = orNothing("ORD", shared<ReleaseInfoCache>().getNewest(product.kind, product.id));
    auto extension = orNothing("ORD", loadAccessExtension(product.kind, product.id));
    auto inPerson = orNothing("ORD", acceptsInPersonPayment(product.institutionId));
    PurchaseFacts facts{.product = product};
    facts.access = accessOrFailure(product, co_await std::move(access));
    facts.openOrder = co_await std::move(order);
    facts.release = co_await std::move(release);
    facts.extension = co_await std::move(extension);
    facts.acceptsInPerson = co_await std::move(inPerson);
    co_return std::move(facts);
}

ProductPurchase::ProductPurchase()
{
    connect(&shared<Today>(), &Today::changed, this, [this] {
        if (m_running)
            runDetached(readPrice()); // the rest is read when the purchase ends
        else if (m_reading.loaded)
            reload();
        m_hasActed |= m_running;
    });
    connect(&shared<NotificationsStore>(), &NotificationsStore::arrived, this, [this](const Notification &notification) {
        if (!notification.type.startsWith("order_") && notification.type != "access_extension_decided")
            return;
        if (!m_running) {
            if (m_reading.loaded)
                reload();
            return;
        }
        m_hasActed = true; // read when the purchase ends
        // Nothing is left to be paid, or to be waited for.
        const bool waits = m_question == "inPerson" || m_question == "extension";
        if (waits && notification.payload["product_name"] == m_facts.product.name)
            answer(m_questionNumber);
    });
}

void ProductPurchase::setProduct(const StoreProduct &product)
{
    const bool isAnother = product.id != m_facts.product.id;
    if (isAnother) {
        m_facts = {.isEmpty = m_facts.isEmpty};
        m_reading.forget();
    }
    m_facts.product = product;
    Q_EMIT changed();
    if (isAnother && !product.id.isEmpty() && product.kind != "career")
        reload();
}

Task<> ProductPurchase::load()
{
    co_await whileShown(read(m_reading, loadFacts(m_facts.product), [this](const PurchaseFacts &facts) {
        const PurchaseFacts before = m_facts;
        m_facts = facts;
        m_facts.product = before.product;
        m_facts.isBusy = before.isBusy;
        m_facts.isEmpty = before.isEmpty;
        m_facts.isWithdrawn = before.isWithdrawn;
    }));
    // The first enrolment makes a student of somebody.
    if (m_facts.access.isHeld() && !shared<RoleContext>().availableRoles().contains(Roles::Student))
        Q_EMIT shared<MembershipChanges>().changed();
    if (!m_reading.failure().isEmpty()) {
        m_reading.loaded = false; // what was known before may have changed
        Q_EMIT changed();
    }
}

void ProductPurchase::setEmpty(bool empty)
{
    if (std::exchange(m_facts.isEmpty, empty) != empty)
        Q_EMIT changed();
}

ProductOffer ProductPurchase::offer() const
{
    PurchaseFacts facts = m_facts;
    facts.isBusy |= m_reading.busy;
    return offerOf(facts);
}

void ProductPurchase::start()
{
    if (!m_reading.loaded || m_reading.busy)
        return;
    switch (offer().action) {
    case ProductOffer::Ask:
        return snackBars().show(tr("No hay nada que pagar: la institución te inscribe. Escribile para empezar."));
    case ProductOffer::Enroll:
        return run(&ProductPurchase::enroll);
    case ProductOffer::Buy:
    case ProductOffer::Reserve:
    case ProductOffer::Pay:
    case ProductOffer::Reported:
        return run(&ProductPurchase::buy);
    case ProductOffer::Notify:
        return run(&ProductPurchase::toggleWatch);
    case ProductOffer::Enrolled:
    case ProductOffer::Reserved:
    case ProductOffer::Shut:
    case ProductOffer::Unavailable:
        return;
    }
}

void ProductPurchase::run(Task<> (ProductPurchase::*flow)())
{
    if (!std::exchange(m_running, true))
        runDetached(finish((this->*flow)()));
}

Task<> ProductPurchase::finish(Task<> flow)
{
    try {
        co_await whileShown(std::move(flow));
    } catch (const std::exception &error) {
        const auto *refusal = dynamic_cast<const Refusal *>(&error);
        m_facts.isWithdrawn |= refusal && refusal->code == "not_for_sale";
        snackBars().show(errorUserText(error), SnackBars::Error);
    }
    m_running = false;
    m_question.clear();
    m_priceNote.clear();
    Q_EMIT changed();
    if (std::exchange(m_hasActed, false))
        reload();
}

Task<QVariant> ProductPurchase::ask(QString question)
{
    m_question = question;
    ++m_questionNumber;
    Q_EMIT changed();
    const std::optional<QVariant> value = co_await whileShown(nextSignal(this, &ProductPurchase::answered));
    co_return value.value_or(QVariant());
}

void ProductPurchase::answer(int questionNumber, const QVariant &value)
{
    if (m_question.isEmpty() || questionNumber != m_questionNumber)
        return;
    m_question.clear();
    Q_EMIT changed();
    Q_EMIT answered(value);
}

template <class T> Task<T> ProductPurchase::working(Task<T> task)
{
    const auto setBusy = [this](bool busy) {
        m_facts.isBusy = busy;
        Q_EMIT changed();
    };
    m_hasActed = true;
    setBusy(true);
    std::exception_ptr failure;
    std::optional<T> result;
    try {
        result.emplace(co_await whileShown(std::move(task)));
    } catch (const std::exception &) {
        failure = std::current_exception();
    }
    setBusy(false);
    if (failure)
        std::rethrow_exception(failure);
    co_return *std::move(result);
}

Task<bool> ProductPurchase::passGates(bool forMoney)
{
    if (m_facts.product.institutionId.isEmpty())
        co_return true;
    // What can't be read now keeps nobody from buying.
    m_buyerData = {};
    try {
        m_buyerData = co_await whileShown(loadBuyerDataStatus(m_facts.product.institutionId));
    } catch (const std::exception &error) {
        qWarning().noquote() << "[DATA-REQ] fetchStatus falló (fail-open):" << error.what();
    }
    if (m_buyerData.needsForm() && !(co_await ask("buyerData")).toBool())
        co_return false;
    co_return !forMoney || (co_await ask("sellerTerms")).toBool();
}

Task<> ProductPurchase::enroll()
{
    if (!co_await passGates(false))
        co_return;
    const QString course = m_facts.product.id;
    bool hadIt = false;
    const auto send = [&]() -> Task<> {
        hadIt = (co_await backend().call("enroll_in_course", {{"p_course_id", course}}))["already_enrolled"].toBool();
    };
    const auto isDone = [&] { return isHeld(); };
    const bool isMine = co_await working(orderRefusals.explain(decideOnce("enroll " + course, send, isDone)));
    hadIt |= !isMine;
    snackBars().show(
        hadIt ? tr("Ya estabas inscripto en este curso.") : tr("¡Listo! Ya podés empezar el curso."), SnackBars::Success);
}

Task<bool> ProductPurchase::isHeld()
{
    m_facts.access =
        accessOrFailure(m_facts.product, co_await whileShown(shared<OwnAccess>().get({m_facts.product.institutionId})));
    Q_EMIT changed();
    co_return m_facts.access.isHeld();
}

Task<> ProductPurchase::readPrice()
{
    const StoreProduct product = co_await whileShown(loadWithPriceOfNow(m_facts.product));
    m_facts.release = co_await whileShown(orNothing("ORD", shared<ReleaseInfoCache>().getNewest(product.kind, product.id)));
    m_facts.product = product;
    Q_EMIT changed();
}

Task<bool> ProductPurchase::hasNewPrice(QString accepted)
{
    co_await readPrice();
    const QString now = offer().priceLine;
    m_priceNote = now == accepted ? QString() : tr("El precio cambió: era %1. Revisalo y confirmá de nuevo.").arg(accepted);
    co_return now != accepted;
}

Task<QString> ProductPurchase::chooseMethod()
{
    if (!m_facts.acceptsInPerson)
        co_return "bank_transfer";
    co_return (co_await ask("method")).toString();
}

Task<> ProductPurchase::buy()
{
    return buyBy({});
}

Task<> ProductPurchase::buyInPerson()
{
    return buyBy("in_person");
}

Task<> ProductPurchase::buyBy(QString method)
{
    Order order = m_facts.openOrder;
    const bool isNew = !order.awaitsPayment();
    if (method.isEmpty() && m_facts.product.kind == "course" && (isNew || order.status == "pending")) {
        method = co_await chooseMethod();
        if (method.isEmpty())
            co_return;
    }
    if (isNew) {
        QString accepted;
        do {
            accepted = offer().priceLine; // which may change while the dialogs are open
            if (!co_await passGates(true))
                co_return;
            // While the dialogs were open it may have been bought elsewhere, or shut to them, as the page says then.
            if (co_await working(isHeld()) || offer().action == ProductOffer::Shut)
                co_return;
        } while (co_await working(hasNewPrice(accepted)));
        order = co_await working(startOrder(m_facts.product, method.isEmpty() ? "bank_transfer" : method));
    }
    // It may be one from before, or from another computer.
    if (!method.isEmpty() && order.status == "pending" && (method == "in_person") != (order.paymentMethod == "in_person")) {
        co_await working(orderRefusals.explain(
            backend().call("change_my_order_payment_method", {{"p_order_id", order.id}, {"p_method", method}})));
        order.paymentMethod = method;
    }
    m_facts.openOrder = order;
    Q_EMIT changed();
    if (method == "in_person" && order.status == "pending")
        co_await ask("inPerson");
    else
        co_await payFor(order);
}

Task<> ProductPurchase::payFor(Order order)
{
    const PaymentWays ways = co_await working(loadPaymentWays(order.institutionId, order.currency));
    m_destinations = ways.destinations;
    m_takesOnline = ways.online;
    co_await ask("payment");
}

Task<> ProductPurchase::askForTime()
{
    m_extensionId.clear();
    m_extensionFailure.clear();
    while (true) {
        const QString chosen = (co_await ask("extension")).toString();
        m_extensionId = chosen;
        const auto option = std::ranges::find(m_facts.extension.options, chosen, &ExtensionOption::id);
        if (chosen.isEmpty() || option == m_facts.extension.options.end())
            co_return;
        const ExtensionOption wanted = *option;
        Order order;
        try {
            if (wanted.price <= 0) {
                const QDateTime end = co_await working(
                    requestAccessExtension(m_facts.product.kind, m_facts.product.id, wanted.id, m_facts.extension.endsAt));
                snackBars().show(end.isValid() ? tr("Extendimos tu acceso hasta el %1.").arg(formatLocalDate(end))
                                               : tr("Enviamos tu pedido. La institución te va a responder."),
                    SnackBars::Success);
            } else {
                const QString method = co_await chooseMethod();
                if (method.isEmpty())
                    continue;
                order = co_await working(startExtensionOrder(m_facts.product, wanted.id, wanted.currency, method));
                m_facts.openOrder = order;
            }
        } catch (const std::exception &error) {
            m_extensionFailure = errorUserText(error);
            continue;
        }
        // From here on the order stands, and no other option can be chosen.
        if (order.status == "pending" && order.paymentMethod == "in_person")
            co_await ask("inPerson");
        else if (!order.id.isEmpty())
            co_await payFor(order);
        co_return;
    }
}

Task<> ProductPurchase::toggleWatch()
{
    const ReleaseInfo release =
        co_await working(shared<ReleaseInfoCache>().watch(m_facts.product.kind, m_facts.product.id, !m_facts.release.watching));
    m_facts.release.watching = release.watching;
    Q_EMIT changed();
    snackBars().show(
        release.watching ? tr("Te vamos a avisar el %1.").arg(m_facts.release.dayText()) : tr("Listo, no te vamos a avisar."));
}

#include "moc_productpurchase.cpp"
