/*
 * Suspends, reopens or closes an institution for the operator, and words what should be known
 * about its billing beforehand. look() fills m_billing, from which cardText() and debtText() build
 * the texts on screen. change() and resume() both lead to apply(), which reads the billing again,
 * holds it against what was said if the person was asked, and hands the write to send().
 * Afterwards it emits tried(), and paymentMissing() where a reopened institution still owes a
 * payment.
 */
#include "institutionstatus.h"

#include "backendclient.h"
#include "clock.h"
#include "dates.h"
#include "formrow.h"
#include "once.h"
#include "operatorguard.h"
#include "ornothing.h"
#include "refusedanswer.h"
#include "snackbars.h"

void InstitutionStatusState::look(const QString &institutionId)
{
    // Cleared first, so that the texts don't speak of the institution looked at before while the
    // new read runs.
    m_billing = {};
    read(m_looking, loadBillingStatus(institutionId), [this](const BillingStatus &billing) { m_billing = billing; });
}

QString InstitutionStatusState::cardText() const
{
    return m_billing.isLive()
        ? tr("Paga su plan con tarjeta, y se le sigue cobrando: su equipo no va a poder cancelarlo. Cancelá "
             "la suscripción en Stripe.")
        : QString();
}

QString InstitutionStatusState::debtText() const
{
    if (!m_billing.suspended)
        return {};
    // The parentheses close the first choice before the rest is added, so the advice on paying
    // follows either sentence.
    return (m_billing.studentsAccessUntil > Clock::ofService()
                   ? tr("También está suspendida por falta de pago: al reactivarla entra su equipo, y sus alumnos hasta el %1.")
                         .arg(formatLocalDate(m_billing.studentsAccessUntil))
                   : tr("También está suspendida por falta de pago: al reactivarla entra su equipo, y sus alumnos recién cuando pague.")) +
        ' ' +
        (m_billing.isLive()
                ? tr("Paga con tarjeta y el cobro falló: lo tiene que regularizar su administrador en Plan de la institución.")
                : tr("Anotá hasta cuándo pagó: te llevamos a \"Pagado hasta\"."));
}

void InstitutionStatusState::change(Change what, const QString &institutionId, const QString &name, const QString &reason)
{
    if (!m_changing.busy)
        apply(what, institutionId, name, reason, true);
}

void InstitutionStatusState::resume(const QString &institutionId, const QString &name)
{
    // No text was confirmed here, so wasAsked is false and apply() compares nothing.
    if (!m_changing.busy)
        apply(Resume, institutionId, name, {}, false);
}

static const RefusalTexts refusals{"InstitutionStatusState",
    {
        {"cannot_close_operator",
            QT_TRANSLATE_NOOP(
                "InstitutionStatusState", "No se puede cerrar una operadora. Las operadoras gestionan la plataforma.")},
        {"organization_not_found", QT_TRANSLATE_NOOP("InstitutionStatusState", "La institución no existe.")},
        {"already_closed", QT_TRANSLATE_NOOP("InstitutionStatusState", "La institución ya está cerrada.")},
        {"already_open", QT_TRANSLATE_NOOP("InstitutionStatusState", "La institución ya está activa.")},
        {"not_authorized", QT_TRANSLATE_NOOP("InstitutionStatusState", "No tenés permisos de operador.")},
        {"invalid_intent", QT_TRANSLATE_NOOP("InstitutionStatusState", "Acción inválida para el estado de la institución.")},
    }};

Task<> InstitutionStatusState::apply(Change what, QString institutionId, QString name, QString reason, bool wasAsked)
{
    co_await act(m_changing, [=, this]() -> Task<> {
        const auto text = [this, what] { return what == Resume ? debtText() : cardText(); };
        const QString asked = text();
        // `asked` has to be taken before this line, which replaces m_billing: text() then words
        // the same question from the billing as it is now. Without the fresh read, a card
        // subscription begun since look() would go unmentioned.
        m_billing = co_await whileShown(orNothing("ORG", loadBillingStatus(institutionId)));
        if (wasAsked)
            requireSaid(asked, text());
        co_await whileShown(send(what, institutionId, reason));
        snackBars().show(what == Suspend ? tr("Se suspendió %1.").arg(name)
                : what == Resume         ? tr("Se reactivó %1.").arg(name)
                                         : tr("Se cerró %1.").arg(name),
            SnackBars::Success);
    });
    const bool isDone = m_changing.failure().isEmpty();
    Q_EMIT tried(isDone);
    // m_billing is the one read within the action. A live card is left out because its payment
    // isn't noted by hand.
    if (isDone && what == Resume && m_billing.suspended && !m_billing.isLive())
        Q_EMIT paymentMissing(institutionId);
}

Task<> InstitutionStatusState::send(Change what, QString institutionId, QString reason)
{
    // Indexed by Change, so the order has to stay that of the enum: Suspend 0, Resume 1, Close 2.
    static const char *const intents[]{"suspend", "resume", "close"};
    bool wasSo = what == Close; // nobody can see whether a suspended one has been closed
    // Resume wants is_active to be true, the other two want false. A row without the field reads
    // as false.
    const auto isSo = [&]() -> Task<bool> {
        const QJsonObject row = co_await backend().from("organizations").select("is_active").eq("id", institutionId).row();
        co_return row["is_active"].toBool() == (what == Resume);
    };
    // The state is read right before the call, so that isDone can tell this change from one that
    // was there already. Suspending an active institution leaves wasSo false, and is_active being
    // false afterwards counts as done. Closing a suspended one makes wasSo true, and then the flag
    // proves nothing.
    const auto write = [&]() -> Task<> {
        co_await requireOperator();
        wasSo = co_await isSo();
        co_await backend().call("master_set_organization_active",
            {{"p_org", institutionId}, {"p_active", what == Resume}, {"p_intent", intents[what]}, {"p_reason", reason}});
    };
    const auto isDone = [&]() -> Task<bool> { co_return !wasSo && co_await isSo(); };
    try {
        co_await refusals.explain(detached::once(QLatin1String(intents[what]) + ' ' + institutionId, write, isDone));
    } catch (const BackendError &error) {
        if (what == Suspend && says(error, "already_closed"))
            throw Refusal([] { return tr("La institución ya está suspendida o cerrada."); });
        throw;
    }
}

#include "moc_institutionstatus.cpp"
