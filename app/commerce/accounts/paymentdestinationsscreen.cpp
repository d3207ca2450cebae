/*
 * Lists an institution's payment destinations, switches them on and off, and deletes them.
 * toggle() and remove() each write one row, show a message and call reload(), which replaces the
 * rows in m_destinations and then has the pricing plans read again. Messages that depend on the
 * other accounts are therefore made before reload().
 */
#include "paymentdestinationsscreen.h"

#include "backendclient.h"
#include "dates.h"
#include "fields.h"
#include "institutioncontextstore.h"
#include "once.h"
#include "pricingplan.h"
#include "snackbars.h"

static Task<QList<PaymentDestination>> loadAllPaymentDestinations(QString institutionId)
{
    if (institutionId.isEmpty())
        throw Refusal([] { return PaymentDestinationsScreenState::tr("No hay institución activa."); });
    auto all = backend().from("payment_destinations").eq("organization_id", institutionId);
    // Descending order puts true before false, so primary accounts come first, and within each
    // group sort_order decides.
    co_return parseRows(
        co_await all.order("is_primary", TableQuery::Descending).order("sort_order").rows(), parsePaymentDestination);
}

void PaymentDestinationsScreenState::reload()
{
    read(m_reading, loadAllPaymentDestinations(shared<InstitutionContextStore>().current().id),
        [this](const QList<PaymentDestination> &destinations) {
            m_destinations.set(destinations);
            shared<PricingPlansStore>().reload(); // which plans can be paid
        });
}

static Task<> setActive(QString id, bool active)
{
    auto destination = backend().from("payment_destinations").eq("id", id);
    co_await changeRow(destination, {{"is_active", active}, {"updated_at", changeTime()}},
        PaymentDestinationsScreenState::tr("actualizar el medio de pago"));
}

bool PaymentDestinationsScreenState::isOnlyOne(const PaymentDestination &destination) const
{
    // An inactive account is never the only one, as it takes no payments anyway. With two active
    // accounts in ARS neither is; once one of them is inactive, the other is.
    return destination.isActive && std::ranges::none_of(all(), [&destination](const PaymentDestination &other) {
        return other.isActive && other.currency == destination.currency && other.id != destination.id;
    });
}

void PaymentDestinationsScreenState::toggle(const PaymentDestination &destination)
{
    // The copy keeps the account as it was before the switch, and outlives the caller's reference
    // while the coroutine waits.
    act(m_toggling, [=, this]() -> Task<> {
        try {
            co_await whileShown(setActive(destination.id, !destination.isActive));
        } catch (const std::exception &error) {
            // Handled here, so the failure appears as a snack bar and doesn't reach the action;
            // the list isn't read again.
            co_return snackBars().show(tr("No se pudo actualizar: %1").arg(errorUserText(error)), SnackBars::Error);
        }
        QString done =
            destination.isActive ? tr("Medio de pago desactivado: los alumnos dejan de verlo.") : tr("Medio de pago activado.");
        // Looks at the list from before reload() and at the old isActive. The sentence is thus
        // added only on switching off the last active account of a currency; on switching on,
        // isActive is still false here and isOnlyOne() gives false.
        if (isOnlyOne(destination))
            done += ' ' + tr("Era tu única cuenta en %1.").arg(destination.currency);
        snackBars().show(done, SnackBars::Success);
        reload();
    });
}

static Task<> deletePaymentDestination(QString id)
{
    co_await removeRow(
        backend().from("payment_destinations").eq("id", id), PaymentDestinationsScreenState::tr("eliminar el medio de pago"));
}

void PaymentDestinationsScreenState::remove(const PaymentDestination &destination)
{
    act(
        m_removing,
        [=, this]() -> Task<> {
            co_await whileShown(deletePaymentDestination(destination.id));
            snackBars().show(tr("Medio de pago eliminado"), SnackBars::Success);
            reload();
        },
        [](const std::exception &error) {
            // 23503 is PostgreSQL's code for a violated foreign key: other rows still refer to
            // this account. The cast gives null for an error of another kind, which then gets the
            // general text.
            const auto *refusal = dynamic_cast<const BackendError *>(&error);
            return refusal && refusal->code == "23503"
                ? tr("No se puede eliminar este medio de pago porque tiene registros relacionados (comprobantes, inscripciones). "
                     "Marcalo como inactivo en su lugar.")
                : tr("No se pudo eliminar: %1").arg(errorUserText(error));
        });
}

#include "moc_paymentdestinationsscreen.cpp"
