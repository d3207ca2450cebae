/*
 * Gives a student a product, as a courtesy with a reason and a duration or as an order to be paid.
 * assign() turns on the messages about wrong fields and goes on to give() only when there are
 * none. give() lets placeOrder() create the order, then words the message by its status, the
 * release and the method.
 */
#include "assigncontent.h"

#include "adminorder.h"
#include "institutioncontextstore.h"
#include "numbers.h"
#include "plandialogs.h"
#include "planlimiterror.h"
#include "snackbars.h"

AssignContentState::AssignContentState() : m_institutionId(shared<InstitutionContextStore>().current().id) {}

void AssignContentState::reload()
{
    read(
        m_reading, loadAssignableProducts(m_institutionId),
        [this](const QList<AssignableProduct> &products) { m_products = products; },
        [](const std::exception &error) { return tr("No se pudo cargar el catálogo: %1").arg(errorUserText(error)); });
}

// What was refused was another choice.

void AssignContentState::setProduct(const AssignableProduct &product)
{
    m_product = product;
    m_assigning.clearFailure();
    Q_EMIT changed();
}

void AssignContentState::setMethod(const QString &method)
{
    m_method = method;
    m_assigning.clearFailure();
    Q_EMIT changed();
}

bool AssignContentState::needsPlan() const
{
    // An empty planText stands for a product without a price. A courtesy needs none, and until
    // both product and method are chosen the answer is false.
    return !m_product.id.isEmpty() && m_product.planText.isEmpty() && !m_method.isEmpty() && m_method != "courtesy";
}

QString AssignContentState::methodProblem() const
{
    return m_tried && m_method.isEmpty() ? tr("Elegí el medio de pago.") : QString();
}

QString AssignContentState::reasonProblem() const
{
    return m_tried && m_method == "courtesy" && m_reason.trimmed().isEmpty() ? tr("El motivo de la cortesía es obligatorio.")
                                                                             : QString();
}

QString AssignContentState::durationProblem() const
{
    return m_tried && m_method == "courtesy" && !parseWhole(m_duration, 1, 9999)
        ? tr("Ingresá una duración válida (número mayor a 0).")
        : QString();
}

void AssignContentState::assign()
{
    // Must come before the checks: while it is false the problem methods return empty texts, and
    // an order without a method would pass.
    m_tried = true;
    Q_EMIT changed();
    if (!m_product.id.isEmpty() && !needsPlan() && methodProblem().isEmpty() && reasonProblem().isEmpty() &&
        durationProblem().isEmpty())
        act(m_assigning, [this] { return give(); }, adminOrderErrorText);
}

Task<> AssignContentState::give()
{
    QString status;
    try {
        status = co_await whileShown(placeOrder());
    } catch (const BackendError &error) {
        if (!asPlanLimitError(error)) // the form itself tells its other rules
            throw;
        handlePlanLimitError(error);
        // Ends without assigned(), as no order was made.
        co_return;
    }
    ReleaseInfo release;
    try {
        release = co_await whileShown(shared<ReleaseInfoCache>().getNewest(m_product.kind, m_product.id));
    } catch (const std::exception &) {
        // It is given all the same.
    }
    // A paid status is what makes it a courtesy text, with the day if the release is still
    // pending. Any other status is worded by the method.
    const QString text = status == "paid" && release.isPending()
        ? tr("Cortesía otorgada: %1 entra a \"%2\" el %3.").arg(m_studentName, m_product.name, release.dayText())
        : status == "paid" ? tr("Cortesía otorgada: %1 ya tiene acceso a \"%2\".").arg(m_studentName, m_product.name)
        : m_method == "bank_transfer"
        ? tr("Orden creada (transferencia bancaria). El acceso se otorga al validar el pago en Órdenes.")
        : tr("Orden creada (pago presencial / en sucursal). El acceso se otorga al validar el pago en Órdenes.");
    snackBars().show(text, SnackBars::Success);
    Q_EMIT assigned();
}

Task<QString> AssignContentState::placeOrder()
{
    // A courtesy costs nothing, so only the other methods compare the product with its present
    // state.
    if (m_method != "courtesy") {
        const AssignableProduct now = co_await whileShown(loadWithPriceOfNow(m_product, m_institutionId));
        if (now != m_product) {
            // Taken over before refusing, so that the next try compares with what is now on show
            // and passes unless it changed again.
            m_product = now;
            reload();
            throw priceChangeRefusal();
        }
    }
    AdminOrder order{.userId = m_userId, .kind = m_product.kind, .productId = m_product.id, .paymentMethod = m_method};
    if (m_method == "courtesy") {
        order.courtesyReason = m_reason;
        // Dereferenced without a check because durationProblem() has already let it through with
        // the same limits. Both places must keep the same range, 1 to 9999.
        order.accessValue = *parseWhole(m_duration, 1, 9999);
        order.accessUnit = m_unit;
    }
    co_return co_await adminCreateOrder(order);
}

#include "moc_assigncontent.cpp"
