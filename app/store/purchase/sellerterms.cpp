/*
 * Reads what is known of a selling institution and records what a buyer acknowledges before
 * paying. Setting the institution id starts the read, whose answer lands in m_seller; the name,
 * contact and detail rows are worked out from that object whenever they are asked for. accept()
 * puts the product and the seller into one context and hands it to record(), which emits
 * accepted() only once all three consents are recorded.
 */
#include "sellerterms.h"

#include "backendclient.h"
#include "fields.h"
#include "legalconsent.h"
#include "names.h"

void SellerTermsState::setInstitutionId(const QString &id)
{
    m_institutionId = id;
    if (!id.isEmpty())
        read(m_reading, backend().call("store_seller_info", {{"p_org", id}}),
            [this](const QJsonValue &seller) { m_seller = seller.toObject(); });
}

QString SellerTermsState::sellerName() const
{
    const QString name = textOf(m_seller["name"]);
    return name.isEmpty() ? m_institutionName : name;
}

QString SellerTermsState::email() const
{
    return textOf(m_seller["email"]);
}

QString SellerTermsState::contact() const
{
    return joined({email(), textOf(m_seller["phone"])});
}

QVariantList SellerTermsState::details() const
{
    const std::pair<QString, QString> rows[]{{tr("Razón social"), textOf(m_seller["legal_name"])},
        {tr("Identificación fiscal"), textOf(m_seller["tax_id"])}, {tr("País"), textOf(m_seller["country"])},
        {tr("Domicilio"), textOf(m_seller["address"])}, {tr("Contacto"), contact()}};
    QVariantList details;
    for (const auto &[label, value] : rows) {
        // A blank value drops its row, but a value that stays is shown untrimmed.
        if (!value.trimmed().isEmpty())
            details.append(QVariantMap{{"label", label}, {"value", value}});
    }
    return details;
}

bool SellerTermsState::isIncomplete() const
{
    // A missing key and a JSON null both count as lacking. While nothing has been read of the
    // seller the answer is false, so no read is mistaken for missing data.
    const auto lacks = [this](const char *key) { return m_seller.value(QLatin1String(key)).toVariant().isNull(); };
    return !m_seller.isEmpty() && (lacks("legal_name") || lacks("tax_id"));
}

void SellerTermsState::accept(const QStringList &texts, const QString &kind, const QString &productId, const QString &productName)
{
    QJsonObject context{{"product_type", kind}, {"product_id", productId}, {"product_name", productName}};
    if (!m_seller.isEmpty())
        context["seller"] = m_seller;
    act(m_recording, [=, this] { return record(texts, context); });
}

Task<> SellerTermsState::record(QStringList texts, QJsonObject context)
{
    if (texts.size() < 3)
        throw Refusal([] { return tr("Para comprar, marcá las tres casillas."); });
    auto terms = recordLegalConsent(context, texts.value(0), "checkout_seller_terms", m_institutionId);
    auto access = recordLegalConsent(context, texts.value(1), "checkout_immediate_access", m_institutionId);
    auto withdrawal = recordLegalConsent(context, texts.value(2), "checkout_withdrawal_ack", m_institutionId);
    // The single & makes all three waits run, where && would skip the rest after the first false.
    // One failure refuses the whole: 1 & 1 & 0 is 0, and another try sends all three again.
    const bool all = int(co_await whileShown(std::move(terms))) & int(co_await whileShown(std::move(access))) &
        int(co_await whileShown(std::move(withdrawal)));
    if (!all)
        throw Refusal([] { return tr("No se pudo registrar tu aceptación. Probá de nuevo."); });
    Q_EMIT accepted();
}

#include "moc_sellerterms.cpp"
