#include "institutionstatus.h"

#include "backendclient.h"
#include "billing.h"
#include "clock.h"
#include "dates.h"
#include "once.h"
#include "operatorguard.h"
#include "snackbars.h"

void InstitutionStatusState::look(const QString &institutionId)
{
    m_unpaid = false;
    read(m_looking, loadBillingStatus(institutionId), [this](const BillingStatus &billing) {
        m_unpaid = billing.suspended;
        m_studentsUntil = billing.studentsAccessUntil > Clock::now() ? formatLocalDate(billing.studentsAccessUntil) : QString();
    });
}

void InstitutionStatusState::change(Change what, const QString &institutionId, const QString &name, const QString &reason)
{
    if (!m_changing.busy)
        apply(what, institutionId, name, reason);
}

static QString refusalText(const QString &said, InstitutionStatusState::Change what)
{
    if (said.contains("cannot_close_operator"))
        return InstitutionStatusState::tr("No se puede cerrar una operadora. Las operadoras gestionan la plataforma.");
    if (said.contains("organization_not_found"))
        return InstitutionStatusState::tr("La institución no existe.");
    if (said.contains("already_closed"))
        return what == InstitutionStatusState::Suspend
            ? InstitutionStatusState::tr("La institución ya está suspendida o cerrada.")
            : InstitutionStatusState::tr("La institución ya está cerrada.");
    if (said.contains("already_open"))
        return InstitutionStatusState::tr("La institución ya está activa.");
    if (said.contains("not_authorized"))
        return InstitutionStatusState::tr("No tenés permisos de operador.");
    if (said.contains("invalid_intent"))
        return InstitutionStatusState::tr("Acción inválida para el estado de la institución.");
    return {};
}

Task<> InstitutionStatusState::apply(Change what, QString institutionId, QString name, QString reason)
{
    co_await act(m_changing, [=, this]() -> Task<> {
        co_await whileShown(send(what, institutionId, reason));
        snackBars().show(what == Suspend ? tr("Se suspendió %1.").arg(name)
                : what == Resume         ? tr("Se reactivó %1.").arg(name)
                                         : tr("Se cerró %1.").arg(name),
            SnackBars::Success);
    });
    Q_EMIT tried(m_changing.failure().isEmpty());
}

Task<> InstitutionStatusState::send(Change what, QString institutionId, QString reason)
{
    static const char *const intents[]{"suspend", "resume", "close"};
    bool wasSo = what == Close; // nobody can see whether a suspended one has been closed
    const auto isSo = [&]() -> Task<bool> {
        const QJsonObject row = co_await backend().from("organizations").select("is_active").eq("id", institutionId).row();
        co_return row["is_active"].toBool() == (what == Resume);
    };
    const auto write = [&]() -> Task<> {
        co_await requireOperator();
        wasSo = co_await isSo();
        co_await backend().call("master_set_organization_active",
            {{"p_org", institutionId}, {"p_active", what == Resume}, {"p_intent", intents[what]}, {"p_reason", reason}});
    };
    const auto isDone = [&]() -> Task<bool> { co_return !wasSo && co_await isSo(); };
    try {
        co_await once(QLatin1String(intents[what]) + ' ' + institutionId, write, isDone);
    } catch (const BackendError &error) {
        if (refusalText(error.message, what).isEmpty())
            throw;
        throw Refusal([said = error.message, what] { return refusalText(said, what); });
    }
}

#include "moc_institutionstatus.cpp"
