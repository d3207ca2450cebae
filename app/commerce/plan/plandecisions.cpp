/*
 * Decides from the billing status what the banner says and what the button on a plan card does,
 * and works out the prices per month and the savings. Nothing is fetched or stored, and the
 * current time comes in as an argument. Both decisions are chains of returns in which the first
 * match wins, so later cases rely on the earlier ones having been ruled out. Buttons and prices
 * share isBilledYearly(), which keeps them in agreement.
 */
#include "plandecisions.h"

#include "dates.h"
#include "names.h"

#include <QCoreApplication>
#include <cmath>

static QString say(const char *text)
{
    return QCoreApplication::translate("PlanBanner", text);
}

/// A sentence for a date that may be missing.
static QString on(const char *text, const QDateTime &date)
{
    // Without a date there is no sentence at all, so no %1 is left open. Callers that need some
    // text have to provide it themselves.
    return date.isValid() ? say(text).arg(formatLocalDate(date)) : QString();
}

PlanBanner planBannerOf(const BillingStatus &billing, const QDateTime &now)
{
    using enum PlanBanner::Weight;
    const bool live = billing.isLive();
    const auto sentences = [](const QStringList &parts) { return joined(parts, " "); };

    if (billing.suspended) {
        const QString text = billing.archivedAt.isValid()
            ? sentences(
                  {say(QT_TRANSLATE_NOOP("PlanBanner",
                       "La institución está archivada por falta de pago. Los datos se conservan y se recupera pagando un plan.")),
                      on(QT_TRANSLATE_NOOP(
                             "PlanBanner", "A partir del %1 la Operadora puede decidir conservar o eliminar la información."),
                          billing.decisionAt)})
            : sentences({billing.suspendedAt.isValid()
                      ? on(QT_TRANSLATE_NOOP("PlanBanner",
                               "Servicio suspendido por falta de pago desde el %1: la institución no vende y el equipo no accede a los contenidos."),
                            billing.suspendedAt)
                      : say(QT_TRANSLATE_NOOP("PlanBanner",
                            "Servicio suspendido por falta de pago: la institución no vende y el equipo no accede a los contenidos.")),
                  on(QT_TRANSLATE_NOOP("PlanBanner", "Los alumnos ya inscriptos pueden cursar hasta el %1."),
                      billing.studentsAccessUntil),
                  on(QT_TRANSLATE_NOOP("PlanBanner", "Si no se regulariza, el %1 la institución se archiva."), billing.archiveAt),
                  say(QT_TRANSLATE_NOOP("PlanBanner", "Al pagar se reactiva de inmediato."))});
        // A suspended institution may still have a live subscription. Only then is there a payment
        // to put in order, and so a label for the button.
        return {text, Danger, live ? say(QT_TRANSLATE_NOOP("PlanBanner", "Regularizar pago")) : QString()};
    }
    // Stands ahead of the live case, so that a failed charge isn't announced as an active
    // subscription.
    if (billing.isPastDue()) {
        const QString text = billing.graceEndsAt.isValid()
            ? on(QT_TRANSLATE_NOOP("PlanBanner",
                     "No se pudo cobrar el plan. Tenés hasta el %1 para actualizar el medio de pago; después se suspende el servicio."),
                  billing.graceEndsAt)
            : say(QT_TRANSLATE_NOOP(
                  "PlanBanner", "No se pudo cobrar el plan. Actualizá el medio de pago; si no, se suspende el servicio."));
        return {text, Warning, say(QT_TRANSLATE_NOOP("PlanBanner", "Actualizar medio de pago"))};
    }
    // Paid until 1 March and now 5 March, without a live subscription: the period has lapsed. A
    // live one skips this even when paidThrough lies behind.
    if (!live && billing.paidThrough.isValid() && billing.paidThrough < now) {
        return {sentences({on(QT_TRANSLATE_NOOP("PlanBanner", "El período pagado del plan venció el %1."), billing.paidThrough),
                    billing.graceEndsAt.isValid()
                        ? on(QT_TRANSLATE_NOOP("PlanBanner", "Tenés hasta el %1 para pagarlo; después se suspende el servicio."),
                              billing.graceEndsAt)
                        : say(QT_TRANSLATE_NOOP("PlanBanner", "Después se suspende el servicio.")),
                    billing.managedByContract
                        ? say(QT_TRANSLATE_NOOP("PlanBanner", "Escribinos para renovarlo."))
                        : say(QT_TRANSLATE_NOOP("PlanBanner", "Podés pagarlo con tarjeta abajo o escribirnos."))}),
            Warning};
    }
    // For a live subscription any interval other than "year" reads as monthly. Further down, one
    // that is neither gets a text that names no interval.
    const bool yearly = billing.interval == "year";
    if (live) {
        // A cancellation goes before a renewal date, since announcing a renewal would contradict
        // it.
        const QString text = billing.cancelAtPeriodEnd
            ? on(yearly ? QT_TRANSLATE_NOOP("PlanBanner", "Suscripción anual cancelada: el plan sigue activo hasta el %1.")
                        : QT_TRANSLATE_NOOP("PlanBanner", "Suscripción mensual cancelada: el plan sigue activo hasta el %1."),
                  billing.currentPeriodEnd)
            : billing.renewalDueAt.isValid()
            ? on(QT_TRANSLATE_NOOP("PlanBanner",
                     "Suscripción anual: se renueva automáticamente el %1. Revisá que el medio de pago esté vigente."),
                  billing.renewalDueAt)
            : on(yearly ? QT_TRANSLATE_NOOP("PlanBanner", "Suscripción anual activa. Próximo cobro: %1.")
                        : QT_TRANSLATE_NOOP("PlanBanner", "Suscripción mensual activa. Próximo cobro: %1."),
                  billing.currentPeriodEnd);
        // The text is empty when the date it needs is missing, for instance currentPeriodEnd. The
        // general sentence then stands in, and the button stays.
        return {text.isEmpty() ? say(QT_TRANSLATE_NOOP("PlanBanner", "Suscripción activa.")) : text, Neutral,
            say(QT_TRANSLATE_NOOP("PlanBanner", "Facturación"))};
    }
    // From here on there is no live subscription, so the text asks to arrange the renewal instead
    // of announcing an automatic one.
    if (billing.renewalDueAt.isValid())
        return {on(QT_TRANSLATE_NOOP("PlanBanner",
                       "Tu plan anual vence el %1. Coordiná la renovación antes de esa fecha para no interrumpir el servicio."),
                    billing.renewalDueAt),
            Warning};
    if (billing.paidThrough.isValid() && billing.paidThrough > now)
        return {on(yearly                             ? QT_TRANSLATE_NOOP("PlanBanner", "Plan anual pagado hasta el %1.")
                        : billing.interval == "month" ? QT_TRANSLATE_NOOP("PlanBanner", "Plan mensual pagado hasta el %1.")
                                                      : QT_TRANSLATE_NOOP("PlanBanner", "Plan pagado hasta el %1."),
                    billing.paidThrough),
            Neutral};
    if (billing.hasSubscription && billing.status == "canceled")
        return {say(QT_TRANSLATE_NOOP("PlanBanner", "La suscripción terminó. Contratá un plan para volver a vender.")), Quiet};
    return {};
}

PlanCardAction planCardActionOf(const PlatformPlan &plan, const QString &currentCode, const BillingStatus &billing, bool annual)
{
    using enum PlanCardAction::Kind;
    const auto action = [](const char *text, PlanCardAction::Kind kind) {
        return PlanCardAction{QCoreApplication::translate("PlanCard", text), kind};
    };
    const bool isCurrent = plan.code == currentCode;
    if (plan.contactSales)
        return action(QT_TRANSLATE_NOOP("PlanCard", "Consultar"), Contact);
    if (billing.managedByContract)
        return isCurrent ? action(QT_TRANSLATE_NOOP("PlanCard", "Tu plan actual"), Nothing)
                         : action(QT_TRANSLATE_NOOP("PlanCard", "Contratar"), Contact);
    // Without a live subscription there is nothing to change, so even the current plan leads to
    // the checkout.
    if (!billing.isLive())
        return action(isCurrent ? QT_TRANSLATE_NOOP("PlanCard", "Pagar con tarjeta") : QT_TRANSLATE_NOOP("PlanCard", "Contratar"),
            Checkout);
    const bool isSubscribed = billing.subscriptionPlan == plan.code;
    const bool yearly = isBilledYearly(plan, annual);
    // With a monthly subscription and annual chosen, a plan whose annualPrice is 0 still matches,
    // as yearly is false. So it doesn't offer a change to a yearly price that it doesn't have.
    if (isSubscribed && (billing.interval == "year") == yearly) // the operator may have assigned another one
        return action(
            isCurrent ? QT_TRANSLATE_NOOP("PlanCard", "Tu plan actual") : QT_TRANSLATE_NOOP("PlanCard", "Ya lo pagás"), Nothing);
    // Stands after the match above, so the plan already subscribed to keeps its own text while the
    // others wait for the payment.
    if (billing.isPastDue())
        return action(QT_TRANSLATE_NOOP("PlanCard", "Regularizá el pago primero"), Nothing);
    // Only the interval can differ at this point.
    if (isSubscribed)
        return action(
            yearly ? QT_TRANSLATE_NOOP("PlanCard", "Pasar a anual") : QT_TRANSLATE_NOOP("PlanCard", "Pasar a mensual"), Change);
    return action(QT_TRANSLATE_NOOP("PlanCard", "Cambiar a este plan"), Change);
}

bool isBilledYearly(const PlatformPlan &plan, bool annual)
{
    // A plan without an annual price stays monthly even when annual is chosen.
    return annual && plan.annualPrice > 0;
}

double monthlyPriceOf(const PlatformPlan &plan, bool annual)
{
    return isBilledYearly(plan, annual) ? plan.annualPrice : plan.monthlyPrice;
}

int yearlySavings(const QList<PlatformPlan> &plans)
{
    double sum = 0;
    int count = 0;
    for (const PlatformPlan &plan : plans) {
        // An annualPrice above 0 and below monthlyPrice also means that the divisor is above 0.
        if (!plan.contactSales && plan.annualPrice > 0 && plan.annualPrice < plan.monthlyPrice) {
            sum += 1 - plan.annualPrice / plan.monthlyPrice;
            ++count;
        }
    }
    // Averages the shares, not the money: 100 down to 80 saves 0.2 and 50 down to 45 saves 0.1,
    // which gives 15 percent. Without any such plan it is 0.
    return count == 0 ? 0 : int(std::lround(sum / count * 100));
}

#include "moc_plandecisions.cpp"
