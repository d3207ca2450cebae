/*
 * Runs the form for a payment taken at the desk. start() may fill it from an order, and load()
 * reads the products on offer. sell() first compares the chosen product with how it stands now,
 * then finds or makes the student's account, and creates the order last. What an attempt has
 * achieved stays in the fields, so a second sell() picks up where the first one failed. The
 * outcome goes out as sold() or alreadyOrdered(), with the email and product id that identify the
 * order.
 */
#include "desksale.h"

#include "adminorder.h"
#include "names.h"
#include "plandialogs.h"
#include "planlimiterror.h"
#include "snackbars.h"

void DeskSaleState::start(const Order &paid)
{
    if (!paid.id.isEmpty()) {
        m_student.userId = paid.studentId;
        m_student.email = paid.studentEmail;
        m_student.name = paid.buyer();
        m_paidProductId = paid.productId;
        m_reference = joined({paid.methodText(), paid.shortId()}, " ");
    }
    load();
}

void DeskSaleState::load()
{
    read(m_reading, loadAssignableProducts(m_institutionId), [this](const QList<AssignableProduct> &products) {
        // Products without a plan text are left out of the choice. If the paid product is among
        // those, m_product stays as it was.
        m_products.clear();
        std::ranges::copy_if(products, std::back_inserter(m_products),
            [](const AssignableProduct &product) { return !product.planText.isEmpty(); });
        // The exchange empties m_paidProductId, so a later load(), such as the one from
        // checkPrice(), doesn't replace what has been chosen since.
        const auto paid = std::ranges::find(m_products, std::exchange(m_paidProductId, {}), &AssignableProduct::id);
        if (paid != m_products.end())
            m_product = *paid;
    });
}

Task<> DeskSaleState::checkPrice()
{
    const AssignableProduct now = co_await whileShown(loadWithPriceOfNow(m_product, m_institutionId));
    if (now == m_product)
        co_return;
    // The new version is kept before the refusal is thrown: the next sell() compares against it
    // and goes through unless the product has changed again.
    m_product = now;
    load();
    throw priceChangeRefusal();
}

Task<QString> DeskSaleState::student()
{
    if (!m_isNewStudent)
        co_return QString(m_student.userId);
    if (hasAccount())
        co_return QString(m_madeUserId);
    StudentAccountResult account;
    try {
        account = co_await whileShown(createStudentAccount({.institutionId = m_institutionId,
            .email = m_email,
            .firstName = m_firstName,
            .lastName = m_lastName,
            .phone = m_phone}));
    } catch (const BackendError &error) {
        // Passed on as it is, because sell() has to recognize it. Other errors get the wording for
        // accounts here, since sell() gives its action the wording for orders.
        if (asPlanLimitError(error))
            throw;
        throw Refusal([said = studentAccountErrorText(error)] { return said; });
    }
    // An invited person has to accept first, so the attempt ends here without an order and no made
    // account is remembered.
    if (account.invited)
        throw Refusal([sent = account.emailSent] {
            return sent
                ? tr("Ese email ya tiene cuenta en Tavello. Le enviamos una invitación: cuando la acepte, registrá la inscripción eligiéndolo como "
                     "alumno existente.")
                : tr("Ese email ya tiene cuenta en Tavello y quedó invitado, pero el mail no salió. Puede aceptar desde la app, en Vínculos; "
                     "después registrás la inscripción.");
        });
    // Stored before the order is tried. If that fails, hasAccount() lets the next attempt skip the
    // creation, as long as the email is still the same.
    m_madeUserId = account.userId;
    m_madeEmail = m_email;
    m_accountNote = account.passwordLost ? account.text() : QString();
    Q_EMIT changed();
    if (!account.password.isEmpty())
        Q_EMIT accountMade(account);
    co_return QString(m_madeUserId);
}

void DeskSaleState::sell()
{
    act(
        m_selling,
        [this]() -> Task<> {
            // Taken before the first wait, so that typing in the meantime doesn't alter the email
            // that the signals carry.
            const QString email = m_isNewStudent ? m_email.trimmed() : m_student.email;
            try {
                // Comes before student(), so a changed price stops the sale before an account is
                // made for it.
                co_await checkPrice();
                const QString userId = co_await student();
                co_await whileShown(adminCreateOrder(
                    {.userId = userId, .kind = m_product.kind, .productId = m_product.id, .reference = m_reference}));
            } catch (const std::exception &error) {
                const auto *refusal = dynamic_cast<const Refusal *>(&error);
                // An order that already waits ends the action without an error, and
                // alreadyOrdered() takes the place of sold().
                if (refusal && refusal->code == "order_waits") {
                    snackBars().show({.text = refusal->text(), .duration = std::chrono::seconds(8)});
                    Q_EMIT alreadyOrdered(email, m_product.id);
                    co_return;
                }
                if (!asPlanLimitError(error)) // the form itself tells its other rules
                    throw;
                handlePlanLimitError(error);
                co_return;
            }
            const QString done =
                tr("Inscripción presencial registrada como orden pendiente. Validá el pago abajo para dar de alta al alumno.");
            // With a note on how to get in, the message stays for 20 seconds instead of 4.
            snackBars().show({.text = joined({done, m_accountNote}, " "),
                .look = SnackBar::Success,
                .duration = std::chrono::seconds(m_accountNote.isEmpty() ? 4 : 20)});
            Q_EMIT sold(email, m_product.id);
        },
        adminOrderErrorText);
}

#include "moc_desksale.cpp"
