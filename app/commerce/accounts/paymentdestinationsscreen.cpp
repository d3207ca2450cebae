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

static Task<Unpayable> findLoss(PaymentDestination destination)
{
    if (!destination.isActive)
        co_return {};
    co_return co_await findUnpayableWithoutAccount(shared<InstitutionContextStore>().current().id, destination);
}

void PaymentDestinationsScreenState::lookForLoss(const PaymentDestination &destination)
{
    m_loss = {};
    read(m_looking, findLoss(destination), [this](const Unpayable &loss) { m_loss = loss; });
}

Task<> PaymentDestinationsScreenState::requireSeenLoss(PaymentDestination destination)
{
    const Unpayable seen = m_loss;
    m_loss = co_await whileShown(findLoss(destination));
    requireSeenUnpayable(seen, m_loss);
}

void PaymentDestinationsScreenState::toggle(const PaymentDestination &destination, bool read)
{
    act(m_toggling, [=, this]() -> Task<> {
        try {
            co_await switchOver(destination, read);
        } catch (const std::exception &error) {
            if (read) // the question is still open
                throw;
            snackBars().show(tr("No se pudo actualizar: %1").arg(errorUserText(error)), SnackBars::Error);
        }
    });
}

Task<> PaymentDestinationsScreenState::switchOver(PaymentDestination destination, bool read)
{
    if (read) {
        co_await requireSeenLoss(destination);
    } else {
        m_loss = co_await whileShown(findLoss(destination));
        if (!m_loss.isEmpty())
            co_return void(Q_EMIT lossFound(destination));
    }
    co_await whileShown(setActive(destination.id, !destination.isActive));
    snackBars().show(
        destination.isActive ? tr("Medio de pago desactivado: los alumnos dejan de verlo.") : tr("Medio de pago activado."),
        SnackBars::Success);
    reload();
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
            co_await requireSeenLoss(destination);
            co_await whileShown(deletePaymentDestination(destination.id));
            snackBars().show(tr("Medio de pago eliminado"), SnackBars::Success);
            reload();
        },
        [](const std::exception &error) {
            const auto *refusal = dynamic_cast<const BackendError *>(&error);
            return refusal && refusal->code == "23503"
                ? tr("No se puede eliminar este medio de pago porque tiene registros relacionados (comprobantes, inscripciones). "
                     "Marcalo como inactivo en su lugar.")
                : tr("No se pudo eliminar: %1").arg(errorUserText(error));
        });
}

#include "moc_paymentdestinationsscreen.cpp"
