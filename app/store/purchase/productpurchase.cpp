/*
 * Leads a person from a product page to access: enrolling, buying, extending and watching for a
 * release. start() picks a flow by the current offer, run() admits one at a time, and finish()
 * reports its failure, clears its question and rereads the facts if anything was done. A flow
 * pauses in ask(), which puts a question to the page, until answer() resumes it. They share
 * m_facts; enrolments, new orders and extensions reread it before the deciding call, since dialogs
 * may stay open for long.
 */
#include "productpurchase.h"

#include "backendclient.h"
#include "checkout.h"
#include "clock.h"
#include "dates.h"
#include "formrow.h"
#include "membershipchanges.h"
#include "names.h"
#include "nextsignal.h"
#include "notificationsstore.h"
#include "once.h"
#include "ornothing.h"
#include "ownaccess.h"
#include "rolecontext.h"
#include "salerefusals.h"
#include "snackbars.h"

ProductPurchase::ProductPurchase()
{
    const auto look = [this] {
        m_hasActed |= m_running; // read again when the purchase ends
        // A running flow gets its facts refreshed by follow(); otherwise load() reads them, but
        // only where an earlier read succeeded.
        if (m_running || m_reading.loaded)
            runDetached(m_running ? follow() : load());
    };
    connect(&shared<Today>(), &Today::changed, this, look);
    connect(&shared<NotificationsStore>(), &NotificationsStore::arrived, this, [=, this](const Notification &notification) {
        if (!notification.type.startsWith("order_") && !notification.type.startsWith("access_"))
            return;
        look();
        // Nothing is left to be paid, or to be waited for.
        const bool waits = m_question == "inPerson" || m_question == "extension";
        // Closes the question as if the person had answered, so the waiting flow runs to its end.
        if (waits && notification.payload["product_name"] == m_facts.product.name)
            answer(m_questionNumber);
    });
}

void ProductPurchase::setProduct(const StoreProduct &product)
{
    if (product == m_given) // what has been read since is newer
        return;
    m_given = product;
    // The same product with, say, another price keeps the enrolment and order already read; only
    // another id drops them.
    const bool isAnother = product.id != m_facts.product.id;
    if (isAnother) {
        m_facts = {};
        m_reading.forget();
    }
    m_facts.product = product;
    Q_EMIT changed();
    if (isAnother && !product.id.isEmpty() && product.kind != "career")
        reload();
}

void ProductPurchase::show(const PurchaseFacts &facts)
{
    m_facts = facts;
    Q_EMIT changed();
}

Task<> ProductPurchase::load()
{
    co_await whileShown(read(m_reading, loadPurchaseFacts(m_facts.product), [this](const PurchaseFacts &facts) { show(facts); }));
    // The first enrolment makes a student of somebody.
    if (m_facts.access.isHeld() && !shared<RoleContext>().availableRoles().contains(Roles::Student))
        Q_EMIT shared<MembershipChanges>().changed();
    // With loaded unset, start() does nothing until a later read succeeds.
    if (!m_reading.failure().isEmpty()) {
        m_reading.loaded = false; // what was known before may have changed
        Q_EMIT changed();
    }
}

// Bypasses m_reading and tells whether the product is theirs by now, which enroll() also takes as
// proof that its call arrived.
Task<bool> ProductPurchase::refresh()
{
    show(co_await whileShown(loadPurchaseFacts(m_facts.product)));
    co_return offer().isTheirs();
}

Task<> ProductPurchase::follow()
{
    co_await refresh();
}

// What a person agrees to, as the text they see. It is taken before and after the dialogs and
// compared, so a change counts only if it alters the price line or the opening day.
QJsonObject ProductPurchase::terms() const
{
    const QString day = m_facts.release.dayText();
    return {{"price", offer().priceLine}, {"opens", day.isEmpty() ? tr("Ya está disponible") : tr("Se abre el %1").arg(day)}};
}

ProductOffer ProductPurchase::offer() const
{
    // A copy, so that being busy never gets into m_facts, which a reread replaces.
    PurchaseFacts facts = m_facts;
    facts.isBusy = m_isWorking || m_reading.busy;
    return offerOf(facts);
}

void ProductPurchase::start()
{
    if (!m_reading.loaded || m_reading.busy)
        return;
    switch (offer().action) {
    case ProductOffer::Enroll:
        return run([this] { return enroll(); });
    // An order that already awaits its payment goes the same way: buy() finds it and skips to
    // pay().
    case ProductOffer::Buy:
    case ProductOffer::Reserve:
    case ProductOffer::Pay:
    case ProductOffer::Reported:
    case ProductOffer::Processing:
        return run([this] { return buy(); });
    case ProductOffer::Notify:
        return run([this] { return toggleWatch(); });
    case ProductOffer::Ask: // the institution enrols them
    case ProductOffer::Enrolled:
    case ProductOffer::Reserved:
    case ProductOffer::Shut:
    case ProductOffer::Unavailable:
        return;
    }
}

void ProductPurchase::run(const std::function<Task<>()> &flow)
{
    // A second press during a flow ends here, before its coroutine is even created.
    if (!std::exchange(m_running, true))
        runDetached(finish(flow()));
}

Task<> ProductPurchase::finish(Task<> flow)
{
    try {
        co_await whileShown(std::move(flow));
    } catch (const std::exception &error) {
        snackBars().show(errorUserText(error), SnackBars::Error);
    }
    // Reached after a failure too; otherwise one error would block later flows.
    m_running = false;
    m_question.clear();
    m_termsNote.clear();
    Q_EMIT changed();
    // A dialog closed before any call was made costs no reread.
    if (std::exchange(m_hasActed, false))
        reload();
}

Task<QVariant> ProductPurchase::ask(QString question)
{
    m_question = question;
    // The number ties an answer to its question: one meant for question 3 is dropped once question
    // 4 is open.
    ++m_questionNumber;
    Q_EMIT changed();
    const std::optional<QVariant> value = co_await whileShown(nextSignal(this, &ProductPurchase::answered));
    // No value becomes an invalid QVariant, which reads as false or as an empty string, so callers
    // take it for a no.
    co_return value.value_or(QVariant());
}

void ProductPurchase::answer(int questionNumber, const QVariant &value)
{
    if (m_question.isEmpty() || questionNumber != m_questionNumber)
        return;
    // Cleared before the signal, since the resumed flow may ask its next question at once, and
    // clearing afterwards would wipe that. It also stops a second click on the same question.
    m_question.clear();
    Q_EMIT changed();
    Q_EMIT answered(value);
}

template <class T> Task<T> ProductPurchase::working(Task<T> task)
{
    // Set before the outcome is known: a call that failed may still have had an effect, so
    // finish() rereads in either case.
    m_hasActed = m_isWorking = true;
    Q_EMIT changed();
    // Runs after an exception as well, and the page may be destroyed while the task is suspended,
    // hence the QPointer.
    const auto end = qScopeGuard([page = QPointer(this)] {
        if (page) {
            page->m_isWorking = false;
            Q_EMIT page->changed();
        }
    });
    co_return co_await whileShown(std::move(task));
}

Task<bool> ProductPurchase::passGates(bool forMoney)
{
    if (m_facts.product.institutionId.isEmpty())
        co_return true;
    // What can't be read now keeps nobody from buying.
    m_buyerData = {};
    // After a failure m_buyerData keeps its defaults, nothing missing and marketing decided, so
    // needsForm() is false and no form appears.
    try {
        m_buyerData = co_await working(loadBuyerDataStatus(m_facts.product.institutionId));
    } catch (const std::exception &error) {
        qWarning().noquote() << "[DATA-REQ] fetchStatus falló (fail-open):" << error.what();
    }
    if (m_buyerData.needsForm() && !(co_await ask("buyerData")).toBool())
        co_return false;
    // A free enrolment passes without the seller's terms.
    co_return !forMoney || (co_await ask("sellerTerms")).toBool();
}

Task<> ProductPurchase::enroll()
{
    const QJsonObject shown = terms();
    if (!co_await passGates(false))
        co_return;
    // If it has become theirs meanwhile, changed terms no longer matter; otherwise they must still
    // be the ones shown before the dialogs.
    if (!co_await working(refresh()))
        requireSeen(shown, terms(), {});
    const QString course = m_facts.product.id;
    bool hadIt = false;
    const auto send = [&]() -> Task<> {
        const QJsonValue answer = co_await whileShown(backend().call("enroll_in_course", {{"p_course_id", course}}));
        hadIt = answer["already_enrolled"].toBool();
    };
    const auto isDone = [&] { return refresh(); };
    const bool isMine = co_await working(orderRefusals.explain(decideOnce("enroll " + course, send, isDone)));
    // Either sign, already_enrolled in the answer or a false result here, is enough for the
    // message that they were enrolled before.
    hadIt |= !isMine;
    snackBars().show(
        hadIt ? tr("Ya estabas inscripto en este curso.") : tr("¡Listo! Ya podés empezar el curso."), SnackBars::Success);
}

Task<QString> ProductPurchase::chooseMethod()
{
    // Without payment in person there is nothing to ask. An empty answer means that no method was
    // chosen: buy() ends then, and askForTime() goes back to its options.
    if (!m_facts.acceptsInPerson)
        co_return "bank_transfer";
    co_return (co_await ask("method")).toString();
}

// Called after a reread, because the institution may have stopped taking such payments since the
// method was chosen.
static void requireMethod(const QString &method, const PurchaseFacts &facts)
{
    if (method == "in_person" && !facts.acceptsInPerson)
        throw Refusal(
            [] { return ProductPurchase::tr("La institución ya no recibe pagos en persona. Elegí otra forma de pagar."); });
}

Task<> ProductPurchase::buy(QString method)
{
    const bool isNew = !m_facts.openOrder.awaitsPayment();
    // A method passed in skips the question. For other products it may stay empty, which means
    // bank_transfer for a new order and leaves the method of an existing one alone.
    if (method.isEmpty() && m_facts.product.kind == "course" && (isNew || offer().action == ProductOffer::Pay)) {
        method = co_await chooseMethod();
        if (method.isEmpty())
            co_return;
    }
    if (!isNew) {
        // Taken before the order is reloaded, so that pay() notices a changed amount.
        const double agreed = m_facts.openOrder.amount;
        co_return co_await pay(co_await working(loadOrderPayment(m_facts.openOrder)), method, agreed);
    }
    const auto findWays = [&] { return requireWaysToPay(m_facts.product.institutionId, m_facts.product.currency, method); };
    QJsonObject shown = terms();
    // True if the terms differ from those in shown. The note is emptied when they don't, so an old
    // one doesn't linger over the next dialog.
    const auto tellNews = [&] {
        const auto news = newsSince(shown, terms(), {});
        m_termsNote = news ? news() : QString();
        return !m_termsNote.isEmpty();
    };
    // Nobody should accept anything for what they can't pay, or for another price than they have seen.
    auto finding = findWays();
    show(co_await working(withTermsOfNow(m_facts)));
    requireSold(m_facts.product);
    PaymentWays ways = co_await working(std::move(finding));
    // The result is ignored, as nobody has accepted anything yet: the note just accompanies the
    // first dialog.
    tellNews();
    // Repeats until the terms outlast the dialogs. If the price changes while the seller's terms
    // are open, tellNews() sets the note and the person is asked again, with the new price as the
    // one shown.
    do {
        shown = terms(); // which may change while the dialogs are open
        if (!co_await passGates(true))
            co_return;
        // Looked up anew in each round, because the ways to pay may change while the dialogs are
        // open.
        finding = findWays();
        // While the dialogs were open it may have been bought elsewhere, or shut to them, as the page says then.
        if (co_await working(refresh()) || offer().action == ProductOffer::Shut)
            co_return;
        ways = co_await working(std::move(finding));
        requireSold(m_facts.product);
        if (const QString reason = pointlessPaymentText(m_facts); !reason.isEmpty())
            throw Refusal(reason);
    } while (tellNews());
    requireMethod(method, m_facts);
    Order order = m_facts.openOrder; // they may have ordered it elsewhere
    // With a presale price of 80 and a regular one of 100, 80 is agreed while the release is
    // pending. An order that then comes out at 100 gets a note from pay().
    const double agreed = order.awaitsPayment() ? order.amount
        : m_facts.release.isPending()           ? m_facts.release.presalePrice.value_or(0)
                                                : m_facts.product.price;
    // An order made elsewhere that still awaits payment is taken over, so no second one is
    // started.
    if (!order.awaitsPayment())
        order = co_await working(startOrder(m_facts, method.isEmpty() ? "bank_transfer" : method));
    co_await pay(paymentOf(order, m_facts, ways), method, agreed);
}

Task<> ProductPurchase::pay(OrderPayment payment, QString method, double agreedAmount)
{
    m_payment = payment;
    Order order = m_payment.order();
    // It may be one from before, or from another computer.
    if (m_payment.isPayable() && !method.isEmpty() && (method == "in_person") != (order.paymentMethod == "in_person")) {
        // Only a switch to or from payment in person gets here; two methods that are both
        // something else count as the same.
        requireMethod(method, m_payment.facts);
        co_await working(orderRefusals.explain(
            backend().call("change_my_order_payment_method", {{"p_order_id", order.id}, {"p_method", method}})));
        order.paymentMethod = m_payment.facts.openOrder.paymentMethod = method;
    }
    // The order stands already, so a different amount is explained and not refused.
    if (order.amount != agreedAmount)
        m_termsNote =
            tr("La orden es de %1, y no del importe que viste. Si no la querés, cancelala en Compras.").arg(order.amountText());
    m_facts.openOrder = order;
    Q_EMIT changed();
    // The answer isn't used: the order exists however the dialog is closed.
    co_await ask(m_payment.isPayable() && method == "in_person" ? "inPerson" : "payment");
}

void ProductPurchase::requireOffered(const ExtensionOption &wanted) const
{
    const AccessExtensionOffer &extension = m_facts.extension;
    const auto now = std::ranges::find(extension.options, wanted.id, &ExtensionOption::id);
    // Since now may be the end iterator, which is dereferenced below, this relies on refuse() not
    // returning.
    if (!offer().canExtend || now == extension.options.end())
        accessExtensionRefusals.refuse(extension.code.isEmpty() ? "option_not_found" : extension.code);
    const auto terms = [](const ExtensionOption &option) {
        return QJsonObject{{"terms", joined({"+ " + option.label, option.priceText()})}};
    };
    // The option may keep its id but get another label or price, which the person hasn't agreed
    // to.
    requireSeen(terms(wanted), terms(*now), {});
}

Task<> ProductPurchase::askForTime()
{
    m_extensionId.clear();
    m_extensionFailure.clear();
    // Each continue leads back to the options, with the last choice and failure kept for the
    // dialog; an empty or unknown choice ends the loop.
    while (true) {
        const QString chosen = (co_await ask("extension")).toString();
        m_extensionId = chosen;
        const auto option = std::ranges::find(m_facts.extension.options, chosen, &ExtensionOption::id);
        if (chosen.isEmpty() || option == m_facts.extension.options.end())
            co_return;
        // A copy, because refresh() replaces the options and leaves the iterator dangling.
        const ExtensionOption wanted = *option;
        OrderPayment payment;
        QString method;
        try {
            if (wanted.price > 0) {
                method = co_await chooseMethod();
                if (method.isEmpty())
                    continue;
            }
            // The end before the reread. If it was May 1 and has become June 1, a free extension
            // has arrived, and no second one is requested.
            QDateTime end = m_facts.extension.endsAt;
            auto finding = requireWaysToPay(m_facts.product.institutionId, wanted.currency, method);
            co_await working(refresh());
            if (!m_facts.extension.liveOrderId.isEmpty() || !m_facts.extension.pendingRequest.isEmpty())
                continue; // which comes first, as the dialog says then
            const bool hasArrived = wanted.price <= 0 && m_facts.extension.endsAt > end; // though nobody answered
            // An extension that has arrived may have taken its option off the list, so it isn't
            // checked.
            if (!hasArrived)
                requireOffered(wanted);
            requireMethod(method, m_facts);
            if (wanted.price <= 0) {
                if (hasArrived)
                    end = m_facts.extension.endsAt;
                else
                    end = co_await working(requestAccessExtension(m_facts.product.kind, m_facts.product.id, wanted.id, end));
                // Without a valid end nothing was extended yet, and the message speaks of a
                // request.
                snackBars().show(end.isValid() ? tr("Extendimos tu acceso hasta el %1.").arg(formatLastDay(end))
                                               : tr("Enviamos tu pedido. La institución te va a responder."),
                    SnackBars::Success);
                co_return;
            }
            const PaymentWays ways = co_await working(std::move(finding));
            const Order order = co_await working(startExtensionOrder(m_facts, wanted, method));
            payment = paymentOf(order, m_facts, ways);
        } catch (const std::exception &error) {
            // While extending is still offered, the failure is shown with the options; otherwise
            // there is no dialog to return to, and finish() reports it.
            if (!offer().canExtend)
                throw;
            m_extensionFailure = errorUserText(error);
            continue;
        }
        // From here on the order stands, and no other option can be chosen.
        co_return co_await pay(payment, method, wanted.price);
    }
}

Task<> ProductPurchase::toggleWatch()
{
    const ReleaseInfo release =
        co_await working(shared<ReleaseInfoCache>().watch(m_facts.product.kind, m_facts.product.id, !m_facts.release.watching));
    // The opposite of the current flag was requested, but the one in the answer counts. The other
    // release facts stay as they were read.
    m_facts.release.watching = release.watching;
    Q_EMIT changed();
    snackBars().showNow(
        release.watching ? tr("Te vamos a avisar el %1.").arg(m_facts.release.dayText()) : tr("Listo, no te vamos a avisar."));
}

#include "moc_productpurchase.cpp"
