/*
 * Runs the screen on which an institution sees its plan, compares it with those on offer and pays
 * for one. Two readings feed it, the catalogue and the billing status, and the cards, banner and
 * texts are computed from them and from the current institution at each call. A first purchase
 * goes through `checkOut`, the browser and `finishPayment`; a change of a running plan goes
 * through `askToChange`, which remembers the plan, and then `change`. Both read plan and billing
 * afresh before ordering, and end by refreshing the institution before the plans.
 */
#include "platformplanscreen.h"

#include "allrows.h"
#include "backendclient.h"
#include "clock.h"
#include "config.h"
#include "currentprofilestore.h"
#include "fields.h"
#include "formrow.h"
#include "institutioncontextstore.h"
#include "institutionusagestore.h"
#include "money.h"
#include "notificationsstore.h"
#include "once.h"
#include "outside.h"
#include "plancodes.h"
#include "platformplancatalogue.h"
#include "snackbars.h"
#include "storeproduct.h"

#include <QCoroTimer>

using namespace std::chrono_literals;

// Gets a one-time page from the billing service and hands it to the browser. An answer without a
// usable address fails as a backend error, while a browser that doesn't open is a refusal with its
// own text, so callers that catch `BackendError` can tell the service's objections apart.
static Task<> openInBrowser(QString function, QJsonObject body)
{
    const QUrl url((co_await invokeBillingFunction(function, body))["url"].toString());
    if (!config().isSecure(url))
        throw BackendError(BackendError::Kind::State, "bad_response", "no secure address");
    if (!outside().openWebPage(url))
        throw Refusal([] { return PlatformPlanScreenState::tr("No se pudo abrir el navegador."); });
}

PlatformPlanScreenState::PlatformPlanScreenState()
{
    connect(
        &shared<InstitutionContextStore>(), &InstitutionContextStore::changed, this, &PlatformPlanScreenState::followInstitution);
    connect(&shared<Today>(), &Today::changed, this, [this] { load(false); });
    // Coming back to the window matters only after the billing page was opened. The flag is
    // cleared as it is read, so one visit leads to one pair of readings: at once and five seconds
    // later.
    whenBack(this, [this] {
        if (!std::exchange(m_isBillingOpen, false))
            return;
        load(false);
        QTimer::singleShot(5s, this, [this] { load(false); }); // the provider's word takes a moment
    });
    followInstitution();
}

// Runs at the start and whenever the context store reports a change. The id decides which it is: a
// new institution discards what was known of the old one's billing, while the same one reads again
// only if its unpaid state no longer agrees with the billing shown.
void PlatformPlanScreenState::followInstitution()
{
    const UserInstitution &institution = shared<InstitutionContextStore>().current();
    if (std::exchange(m_institutionId, institution.id) == institution.id) {
        if (m_billing && m_billing->suspended != institution.unpaid)
            load(false); // it has been paid, or the time for it is over
        return void(Q_EMIT changed()); // its plan may be another one
    }
    // Must be emptied before the new reading arrives, or the cards and banner would show the
    // former institution's subscription under the new one's name. Clearing `m_annualChosen` lets
    // the new subscription set the interval again.
    m_billing.reset();
    m_billingReading.forget();
    m_annualChosen = false;
    load(true); // what is sold is what holds now
}

// Starts two independent readings, so the plans can be shown while the billing is still on its way
// or has failed. `refresh` concerns the catalogue; the billing status is read anew either way.
void PlatformPlanScreenState::load(bool refresh)
{
    PlatformPlanCatalogue &catalogue = shared<PlatformPlanCatalogue>();
    read(m_reading, catalogue.loadAll(refresh), [this, &catalogue](bool) {
        m_plans = offeredPlans(catalogue.plans());
        m_features = catalogue.features();
        // Stable, so features with an equal `sortOrder` stay in the catalogue's order.
        std::ranges::stable_sort(m_features, {}, &PlanFeature::sortOrder);
    });
    // Without an institution the catalogue is still worth showing, but there is no billing to ask
    // for.
    if (m_institutionId.isEmpty())
        return;
    read(m_billingReading, loadBillingStatus(m_institutionId), [this](const BillingStatus &billing) {
        m_billing = billing;
        // A live subscription sets the yearly or monthly switch once per institution. Later
        // readings leave it alone, or a reload in the background would undo what the person has
        // picked since.
        if (!m_annualChosen && billing.isLive()) {
            m_annualChosen = true;
            m_annual = billing.interval == "year";
        }
    });
}

bool PlatformPlanScreenState::isOperatorsOwn() const
{
    return isOperatorPlanCode(shared<InstitutionContextStore>().current().planCode);
}

QString PlatformPlanScreenState::billingAddress() const
{
    return config().billingAddress;
}

PlanBanner PlatformPlanScreenState::banner() const
{
    // Judged by the service's clock rather than the device's, which may be set wrong. Until the
    // billing is known the banner has no text.
    return m_billing ? planBannerOf(*m_billing, Clock::ofService()) : PlanBanner();
}

QString PlatformPlanScreenState::assignedText() const
{
    const QString current = shared<InstitutionContextStore>().current().planCode.trimmed();
    // There is something to tell only when a live subscription names a plan and the institution
    // holds another or none. With "a" paid and "b" assigned the second text appears; with "a" paid
    // and nothing assigned, the first.
    if (!m_billing || !m_billing->isLive() || m_billing->subscriptionPlan.isEmpty() || m_billing->subscriptionPlan == current)
        return {};
    const PlatformPlanCatalogue &catalogue = shared<PlatformPlanCatalogue>();
    const QString paid = catalogue.displayName(m_billing->subscriptionPlan);
    return current.isEmpty()
        ? tr("Pagás el plan %1 con tarjeta, pero la plataforma dejó a tu institución sin plan. Escribinos a %2.")
              .arg(paid, billingAddress())
        : tr("Pagás el plan %1 con tarjeta, pero la plataforma te asignó %2: valen los límites y funciones de %2.")
              .arg(paid, catalogue.displayName(current));
}

// Builds the cards anew at each call from the plans, the switch and the billing, so nothing here
// has to be kept in step. The current plan's badge wins over that of the paid one when both are
// the same plan.
QList<OfferedPlan> PlatformPlanScreenState::plans() const
{
    const QString current = shared<InstitutionContextStore>().current().planCode.trimmed();
    // Without an institution, or when nobody knows how it pays, plans are asked for by mail.
    const BillingStatus billing = m_billing.value_or(BillingStatus{.managedByContract = true});
    QList<OfferedPlan> offered = describePlans(m_plans, m_features, m_annual);
    for (OfferedPlan &card : offered) {
        const PlatformPlan &plan = card.plan;
        card.isCurrent = plan.code == current;
        card.action = planCardActionOf(plan, current, billing, m_annual);
        if (card.isCurrent)
            card.badge = tr("Tu plan actual");
        else if (billing.isLive() && billing.subscriptionPlan == plan.code)
            card.badge = tr("El que pagás");
        // While the billing is being read for the first time, the button would offer a mail and
        // then turn into a purchase. Until then it has a text and the kind `Nothing`. Plans sold
        // by contact keep their button, as they don't wait for the billing.
        if (!m_billing && m_billingReading.busy && !plan.contactSales && !card.isCurrent)
            card.action = {tr("Cargando…")};
    }
    return offered;
}

QJsonObject PlatformPlanScreenState::orderOf(const PlatformPlan &plan) const
{
    return {{"organization_id", m_institutionId}, {"plan_code", plan.code}, {"interval", intervalOf(plan)}};
}

void PlatformPlanScreenState::openBilling()
{
    runDetached(tellRefusal([this]() -> Task<> {
        co_await whileShown(openInBrowser("stripe-portal", {{"organization_id", m_institutionId}}));
        m_isBillingOpen = true;
        snackBars().show(tr("Se abrió la facturación en el navegador. Al volver, los cambios se ven en unos segundos."));
    }));
}

// Wraps an action that is started from the page itself: failures end up in a snack bar. A second
// press while one is running is dropped. `paying` is taken by value because a lambda that is a
// coroutine reads its captures from the closure, which therefore has to live in this frame until
// the work is done.
Task<> PlatformPlanScreenState::tellRefusal(std::function<Task<>()> paying)
{
    if (m_paying.busy)
        co_return;
    co_await whileShown(act(m_paying, paying, billingErrorText));
    if (!m_paying.failure().isEmpty())
        snackBars().show(m_paying.failure(), SnackBars::Error);
}

void PlatformPlanScreenState::checkOut(const PlatformPlan &plan)
{
    runDetached(tellRefusal([this, plan] { return pay(plan); }));
}

/// What is charged at once for a year or a month.
static QString chargeText(const PlatformPlan &plan, bool yearly)
{
    // `annualPrice` is the price of one month when paid yearly. With an `annualPrice` of 10 and a
    // `monthlyPrice` of 12, a year is charged as 120 at once and a month as 12.
    return formatMoneyAmount(plan.currency, yearly ? plan.annualPrice * 12 : plan.monthlyPrice);
}

/// What a plan is chosen by, as people read it.
static QJsonObject termsOf(const PlatformPlan &plan, bool yearly)
{
    const QString price = yearly ? PlatformPlanScreenState::tr("%1 por año") : PlatformPlanScreenState::tr("%1 por mes");
    QJsonObject terms{{"price", price.arg(chargeText(plan, yearly))},
        {"features", shared<PlatformPlanCatalogue>().featureNames(plan).join(", ")}};
    for (const QString &key : planLimitKeys)
        terms[key] = quotaText(plan, key, key.endsWith("_gb") ? "GB" : QString());
    return terms;
}

static QString paidText(const BillingStatus &billing)
{
    const QString plan = shared<PlatformPlanCatalogue>().displayName(billing.subscriptionPlan);
    return !billing.isLive()         ? PlatformPlanScreenState::tr("nada con tarjeta")
        : billing.interval == "year" ? PlatformPlanScreenState::tr("%1, anual").arg(plan)
                                     : PlatformPlanScreenState::tr("%1, mensual").arg(plan);
}

// Reads catalogue and billing again and compares them with what the person saw, just before money
// is involved. Gives back the plan as it is now, which callers should order from if they need its
// present values.
Task<PlatformPlan> PlatformPlanScreenState::requireSeenPlan(PlatformPlan seen)
{
    static const FieldNames names{"PlatformPlanScreenState",
        {{"price", QT_TR_NOOP("Precio")}, {"paid", QT_TR_NOOP("Lo que pagás hoy")}, {"features", QT_TR_NOOP("Funciones")},
            {"max_admins", QT_TR_NOOP("Administradores")}, {"max_coordinators", QT_TR_NOOP("Coordinadores")},
            {"max_instructors", QT_TR_NOOP("Instructores")}, {"max_courses", QT_TR_NOOP("Cursos activos")},
            {"max_students", QT_TR_NOOP("Alumnos")}, {"max_video_storage_gb", QT_TR_NOOP("Video")},
            {"max_files_storage_gb", QT_TR_NOOP("Archivos")}}};
    PlatformPlanCatalogue &catalogue = shared<PlatformPlanCatalogue>();
    // Started before the catalogue is awaited, so that the two requests overlap instead of adding
    // up.
    auto reading = loadBillingStatus(m_institutionId);
    co_await whileShown(catalogue.loadAll(true));
    const BillingStatus billing = co_await whileShown(std::move(reading));
    const PlatformPlan now = catalogue.find(seen.code).value_or(seen); // the service says that it isn't sold any more
    // Each side works out its own interval. If the plan has stopped being sold by the year, one
    // price reads "por año" and the other "por mes", and that counts as a difference.
    QJsonObject before = termsOf(seen, isBilledYearly(seen, m_annual)), after = termsOf(now, isBilledYearly(now, m_annual));
    // The difference to it is charged. An attempt before may have changed it already.
    if (billing.subscriptionPlan != now.code || billing.interval != intervalOf(now)) {
        before["paid"] = paidText(m_billing.value_or(BillingStatus()));
        after["paid"] = paidText(billing);
    }
    // Has to come before `requireSeen`, which leaves by an exception when the terms differ. By
    // then the screen, and `changeText` through `m_considered`, have the new terms, so confirming
    // again compares against those.
    m_plans = offeredPlans(catalogue.plans());
    m_billing = billing;
    if (m_considered.code == now.code)
        m_considered = now;
    requireSeen(before, after, names);
    co_return PlatformPlan(now);
}

// Checks the plan, then opens the payment page. `paymentBegun` is emitted only once the browser
// has taken the page. A refusal that `explain` has put into a dialog ends the action as if it had
// succeeded, so no snack bar repeats it.
Task<> PlatformPlanScreenState::pay(PlatformPlan plan)
{
    try {
        co_await requireSeenPlan(plan);
        co_await whileShown(openInBrowser("stripe-checkout", orderOf(plan)));
    } catch (const BackendError &refusal) {
        if (explain(refusal, plan))
            co_return;
        load(); // another page may have been paid
        throw;
    }
    Q_EMIT paymentBegun(plan);
}

// An empty `active` means that no payment was seen, which isn't reported as a failure. If another
// plan than `plan` was paid, the open page for `plan` could still be paid too, hence the longer
// message. The refresh follows in each case.
void PlatformPlanScreenState::finishPayment(const PlatformPlan &plan, const QString &active)
{
    if (active == plan.code) {
        snackBars().show(tr("Listo: plan %1 activo.").arg(plan.label), SnackBars::Success);
    } else if (!active.isEmpty()) {
        snackBars().show(
            {.text = tr("Listo: plan %1 activo. En el navegador quedó abierto el pago del plan %2: cerralo sin pagar.")
                    .arg(shared<PlatformPlanCatalogue>().displayName(active), plan.label),
                .look = SnackBar::Success,
                .duration = 12s});
    }
    runDetached(refreshAfterPurchase());
}

Task<> PlatformPlanScreenState::refreshAfterPurchase()
{
    // The institution comes first, because its plan code decides which card is the current one. If
    // this fails, the plans aren't read again either.
    co_await whileShown(shared<InstitutionContextStore>().refresh());
    load(true);
}

static QString productLine(const QString &kind, const QString &name)
{
    static const QHash<QString, const char *> kinds{{"course", QT_TRANSLATE_NOOP("PlatformPlanScreenState", "Curso")},
        {"program", QT_TRANSLATE_NOOP("PlatformPlanScreenState", "Programa")},
        {"career", QT_TRANSLATE_NOOP("PlatformPlanScreenState", "Carrera")},
        {"bundle", QT_TRANSLATE_NOOP("PlatformPlanScreenState", "Bundle")}};
    // A kind that isn't in the table is shown as the service wrote it.
    return (kinds.contains(kind) ? PlatformPlanScreenState::tr(kinds[kind]) : kind) + ": " + name;
}

/// What is published and clearly lasts longer than a monthly plan allows. What is close to that is the service's to say.
static Task<QStringList> findLongProducts(QString institutionId)
{
    // On 10 January the limit is 13 April: access ending on 10 April passes, access ending on 10
    // May is listed. The three extra days leave the close cases to the service.
    const QDateTime today = Clock::now(), longest = today.addMonths(3).addDays(3);
    const QStringList kinds{"course", "program", "career", "bundle"};
    std::vector<Task<QJsonArray>> readings; // they go out together
    for (const QString &kind : kinds) {
        auto products = publishedProducts(kind).select("id, name, pricing_plans:pricing_plan_id(access_value, access_unit)");
        readings.push_back(allRows(products.eq("organization_id", institutionId)));
    }
    QStringList found;
    // Awaited in the order of `kinds`, so the list is grouped by kind whichever answer comes
    // first.
    for (qsizetype at = 0; at < kinds.size(); ++at) {
        for (const QJsonValue &product : co_await std::move(readings[at])) {
            const QJsonValue plan = product["pricing_plans"];
            const QDateTime end = accessEnd(today, textOf(plan["access_unit"]), plan["access_value"].toInt());
            // An end that isn't valid counts as access without end, which a monthly plan can't
            // hold. A product without a pricing plan is passed over.
            if (plan.isObject() && (!end.isValid() || end > longest))
                found.append(productLine(kinds[at], textOf(product["name"])));
        }
    }
    co_return std::move(found);
}

/// What the institution has more of than the plan allows. Storage holds up no change.
static QJsonArray findExcess(const PlatformPlan &plan)
{
    const QHash<QString, double> &used = shared<InstitutionUsageStore>().usage().used;
    QJsonArray excess;
    for (const QString &key : planLimitKeys) {
        const int limit = plan.limits.value(key);
        // A limit below 1, or one the plan doesn't name, holds nothing up. Being exactly at the
        // limit is fine: with a limit of 20, 20 in use passes and 21 is listed.
        if (limit >= 1 && used.value(key) > limit && !key.endsWith("_gb"))
            excess.append(QJsonObject{{"key", key}, {"used", used[key]}, {"limit", limit}});
    }
    return excess;
}

// Looks for obstacles before the person is asked to confirm; nothing is ordered here. Published
// products that last too long are told before exceeded limits, and only one of the two refusals is
// emitted. The service can still refuse later, which `explain` handles.
void PlatformPlanScreenState::askToChange(const PlatformPlan &plan)
{
    runDetached(tellRefusal([this, plan]() -> Task<> {
        m_considered = plan;
        // The count starts now and runs beside the search for long products. It must be awaited
        // before `findExcess`, which reads the usage store.
        auto counting = shared<InstitutionUsageStore>().reload();
        const QStringList tooLong =
            intervalOf(plan) == "month" ? co_await whileShown(findLongProducts(m_institutionId)) : QStringList();
        co_await whileShown(std::move(counting));
        if (!tooLong.isEmpty())
            refuseMonthly(tooLong);
        else if (const QJsonArray excess = findExcess(plan); !excess.isEmpty())
            refuseSmaller(plan, excess);
        else
            Q_EMIT changeAsked(plan);
    }));
}

QString PlatformPlanScreenState::changeText() const
{
    const bool yearly = isBilledYearly(m_considered, m_annual);
    const QString costs = yearly ? tr("El plan nuevo cuesta %1 por año.") : tr("El plan nuevo cuesta %1 por mes.");
    return costs.arg(chargeText(m_considered, yearly)) + ' ' +
        tr("Se cobra hoy la diferencia proporcional (o se acredita, si el plan es menor) con el medio de pago guardado.");
}

void PlatformPlanScreenState::change()
{
    // Goes without `tellRefusal`: the failure stays in `paying`, for the dialog that is open to
    // show.
    act(m_paying, [this] { return changePlan(); }, billingErrorText);
}

Task<> PlatformPlanScreenState::changePlan()
{
    // From here on the plan just read is used, not `m_considered`, so order, interval and messages
    // agree even if another plan is considered meanwhile.
    const PlatformPlan plan = co_await requireSeenPlan(m_considered);
    const QJsonObject order = orderOf(plan);
    const QString interval = intervalOf(plan);
    // Code and interval both have to match, since going from monthly to yearly within the same
    // plan is a change too.
    const auto isChanged = [=, this]() -> Task<bool> {
        const BillingStatus billing = co_await whileShown(loadBillingStatus(m_institutionId));
        co_return billing.subscriptionPlan == plan.code &&billing.interval == interval;
    };
    const auto send = [=, this]() -> Task<> { co_await whileShown(invokeBillingFunction("stripe-change-plan", order)); };
    try {
        // The key names institution, plan and interval, so a different choice is a different
        // operation. `isChanged` tells from the billing status whether the change has already been
        // made.
        co_await once("plan " + m_institutionId + ' ' + plan.code + ' ' + interval, send, isChanged);
    } catch (const BackendError &refusal) {
        if (explain(refusal, plan))
            co_return;
        throw;
    }
    // The provider's word takes a moment.
    bool changed = false;
    // Waits up to 15 times 2 s, so about 30 s plus the requests. A reading that fails counts as
    // "not yet": the order has been accepted by now, and an error here would wrongly suggest that
    // it hadn't.
    for (int check = 0; check < 15 && !changed; ++check) {
        co_await whileShown([]() -> Task<> { co_await QCoro::sleepFor(2s); }());
        try {
            changed = co_await isChanged();
        } catch (const std::exception &) {
        }
    }
    if (changed)
        snackBars().show(tr("Plan cambiado a %1.").arg(plan.label), SnackBars::Success);
    else
        snackBars().show(tr("Pediste el cambio a %1. Va a figurar acá cuando se confirme el cobro.").arg(plan.label));
    co_await refreshAfterPurchase();
}

// Serves both the check made beforehand and the service's own refusal. The last argument lets the
// dialog offer the yearly plan, which has no limit of duration.
void PlatformPlanScreenState::refuseMonthly(const QStringList &products)
{
    Q_EMIT refused(tr("El plan mensual admite hasta 3 meses"),
        tr("Con el plan mensual, los cursos, programas y carreras pueden durar hasta 3 meses. Elegí el plan anual (sin límite de duración) o "
           "acortá la duración de estos, que están publicados:"),
        products, true);
}

// Takes objects with `key`, `used` and `limit`, the form in which `findExcess` builds them and the
// service's details are read. An unknown key stands for itself in the line.
void PlatformPlanScreenState::refuseSmaller(const PlatformPlan &plan, const QJsonArray &excess)
{
    static const QHash<QString, const char *> names{{"max_students", QT_TR_NOOP("Alumnos")},
        {"max_instructors", QT_TR_NOOP("Instructores")}, {"max_coordinators", QT_TR_NOOP("Coordinadores")},
        {"max_admins", QT_TR_NOOP("Administradores")}, {"max_courses", QT_TR_NOOP("Cursos activos")}};
    QStringList lines;
    for (const QJsonValue &detail : excess) {
        const QString key = textOf(detail["key"]);
        lines.append(tr("%1: %2 en uso, el plan permite %3")
                .arg(names.contains(key) ? tr(names[key]) : key, textOf(detail["used"]), textOf(detail["limit"])));
    }
    Q_EMIT refused(tr("No entra en %1").arg(plan.label), tr("Para bajar a este plan primero hay que reducir:"), lines, false);
}

// Turns the two refusals that come with a list into dialogs. Without details there would be
// nothing to list, so the caller gets false and has to treat it as an ordinary error.
bool PlatformPlanScreenState::explain(const BackendError &refusal, const PlatformPlan &plan)
{
    const QJsonArray details = refusal.body["details"].toArray();
    QStringList lines;
    if (details.isEmpty())
        return false;
    if (refusal.code == "requires_annual_plan") {
        for (const QJsonValue &detail : details)
            lines.append(productLine(textOf(detail["kind"]), textOf(detail["name"])));
        refuseMonthly(lines);
        return true;
    }
    if (refusal.code == "exceeds_limits") {
        refuseSmaller(plan, details);
        return true;
    }
    return false;
}

// Composes subject and body for both `askByMail` and `mailText`, so that the text to copy is the
// same as the mail.
static std::pair<QString, QString> composePlanEnquiry(const PlatformPlan &plan)
{
    const UserInstitution &institution = shared<InstitutionContextStore>().current();
    const CurrentProfile &person = shared<CurrentProfileStore>().profile();
    const QString name = institution.name.isEmpty() ? PlatformPlanScreenState::tr("mi institución") : institution.name;
    const QString code = institution.planCode.trimmed();
    const QString current =
        code.isEmpty() ? PlatformPlanScreenState::tr("Sin plan") : shared<PlatformPlanCatalogue>().displayName(code);
    return {PlatformPlanScreenState::tr("Consulta por plan %1 (%2) — %3").arg(plan.label, plan.code, name),
        PlatformPlanScreenState::tr(
            "Hola,\n\nQuiero contratar el plan %1 (%2) para la institución \"%3\".\n\nDatos de contacto:\n"
            "- Institución: %3\n- Admin: %4 (%5)\n- Plan actual: %6\n\nGracias.")
            .arg(plan.label, plan.code, name, person.fullName.isEmpty() ? "—" : person.fullName, person.email, current)};
}

bool PlatformPlanScreenState::askByMail(const PlatformPlan &plan) const
{
    const auto [subject, body] = composePlanEnquiry(plan);
    // Names and line breaks would otherwise break the address apart: "&" becomes "%26" and a line
    // break "%0A".
    const auto encoded = [](const QString &text) { return QString::fromLatin1(QUrl::toPercentEncoding(text)); };
    return outside().openMail(
        QUrl("mailto:" + config().billingAddress + "?subject=" + encoded(subject) + "&body=" + encoded(body)));
}

QString PlatformPlanScreenState::mailText(const PlatformPlan &plan) const
{
    const auto [subject, body] = composePlanEnquiry(plan);
    return tr("Para: %1\nAsunto: %2").arg(config().billingAddress, subject) + "\n\n" + body;
}

#include "moc_platformplanscreen.cpp"
