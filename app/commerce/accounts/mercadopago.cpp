/*
 * Reads, connects and disconnects the institution's row of type mercadopago in payment_gateways,
 * and keeps it in m_gateway for the screen. Connecting takes two calls that share the action
 * m_connecting: connectAccount() gets a page from the backend, opens it in the browser and sets
 * m_authorisationStarted, and checkConnected() later reads the row again and clears that flag once
 * it is active. Disconnecting goes through the backend too, after which the row is read anew.
 */
#include "mercadopago.h"

#include "backendclient.h"
#include "config.h"
#include "fields.h"
#include "institutioncontextstore.h"
#include "once.h"
#include "outside.h"
#include "salerefusals.h"
#include "snackbars.h"

static QString institutionId()
{
    return shared<InstitutionContextStore>().current().id;
}

// Without such a row the result is a default gateway whose isActive is false, so callers need to
// test isActive alone.
static Task<PaymentGateway> loadMercadoPagoGateway(QString institutionId)
{
    auto gateways = backend().from("payment_gateways").select("display_name, currency, external_account_id, is_active");
    const auto row = co_await gateways.eq("organization_id", institutionId).eq("type", "mercadopago").maybeRow();
    if (!row)
        co_return {};
    co_return PaymentGateway{.displayName = textOf((*row)["display_name"]),
        .externalAccountId = textOf((*row)["external_account_id"]),
        .currency = textOf((*row)["currency"]),
        .isActive = (*row)["is_active"].toBool()};
}

void MercadoPagoState::reload()
{
    // Without an institution nothing is read, and m_gateway keeps what it held.
    if (!institutionId().isEmpty())
        read(m_reading, loadMercadoPagoGateway(institutionId()), [this](const PaymentGateway &gateway) { m_gateway = gateway; });
}

QVariantList MercadoPagoState::countries() const
{
    const auto country = [](const QString &text, const char *value) { return QVariantMap{{"text", text}, {"value", value}}; };
    return {country(tr("Argentina"), "AR"), country(tr("Brasil"), "BR"), country(tr("Chile"), "CL"),
        country(tr("Colombia"), "CO"), country(tr("México"), "MX"), country(tr("Perú"), "PE"), country(tr("Uruguay"), "UY"),
        country(tr("Otro país"), "XX")};
}

static Task<QUrl> startMercadoPagoAuthorization(QString institutionId, QString country)
{
    const QJsonValue answer = co_await orderRefusals.explain(
        backend().invoke("mp-oauth-start", {{"organization_id", institutionId}, {"country", country}}));
    const QUrl page(answer["url"].toString());
    // The address comes out of an answer, so it is checked before it can reach the browser.
    if (!config().isSecure(page))
        throw Refusal([] { return MercadoPagoState::tr("Mercado Pago no devolvió el enlace."); });
    co_return QUrl(page);
}

void MercadoPagoState::connectAccount()
{
    act(m_connecting, [this]() -> Task<> {
        const QUrl page = co_await whileShown(startMercadoPagoAuthorization(institutionId(), m_country));
        if (!outside().openWebPage(page))
            throw Refusal([] { return tr("No se pudo abrir el navegador."); });
        // Set only after the browser has taken the page, so a refusal before this leaves it as it
        // was.
        m_authorisationStarted = true;
    });
}

void MercadoPagoState::checkConnected()
{
    act(m_connecting, [this]() -> Task<> {
        m_gateway = co_await whileShown(loadMercadoPagoGateway(institutionId()));
        // m_gateway has been replaced by now, also when this refuses. The flag then stays set, so
        // the user can check again.
        if (!m_gateway.isActive)
            throw Refusal([] { return tr("Todavía no figura conectado. Terminá la autorización en el navegador."); });
        m_authorisationStarted = false;
        snackBars().show(tr("Mercado Pago conectado."), SnackBars::Success);
    });
}

// The id is taken by value because both functions below refer to it while this coroutine is
// suspended.
static Task<> disconnectGateway(QString institutionId)
{
    const auto send = [&]() -> Task<> {
        orderRefusals.check(
            co_await backend().call("org_disconnect_gateway", {{"p_org", institutionId}, {"p_type", "mercadopago"}}));
    };
    const auto isGone = [&]() -> Task<bool> { co_return !(co_await loadMercadoPagoGateway(institutionId)).isActive; };
    co_await detached::once("disconnect " + institutionId, send, isGone);
}

void MercadoPagoState::disconnectAccount()
{
    act(m_disconnecting, [this]() -> Task<> {
        co_await whileShown(disconnectGateway(institutionId()));
        // Cleared at once, so the old account is gone before reload() has its answer.
        m_gateway = {};
        snackBars().show(tr("Mercado Pago desconectado."));
        reload();
    });
}

#include "moc_mercadopago.cpp"
