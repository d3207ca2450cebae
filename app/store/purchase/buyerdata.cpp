#include "buyerdata.h"

#include "backendclient.h"
#include "fields.h"
#include "legalconsent.h"

BuyerDataStatus parseBuyerDataStatus(const QJsonValue &answer)
{
    return {.isExempt = answer["exempt"].toBool(),
        .missing = textsOf(answer["missing"]),
        .hasConsent = answer["data_consent"].toBool(),
        .hasDecidedMarketing = answer["marketing_decided"].toBool()};
}

Task<BuyerDataStatus> loadBuyerDataStatus(QString organizationId)
{
    const QJsonValue answer = co_await backend().call("get_org_data_request_status", {{"p_org", organizationId}});
    co_return answer.isObject() ? parseBuyerDataStatus(answer) : BuyerDataStatus();
}

void BuyerDataState::setOrganizationId(const QString &id)
{
    m_organizationId = id;
    if (!id.isEmpty())
        read(m_reading, loadBuyerDataStatus(id), [this](const BuyerDataStatus &status) { m_status = status; });
}

void BuyerDataState::save(const QJsonObject &fields, bool consent, bool marketing, const QJsonObject &texts)
{
    act(m_saving, [=, this] { return send(fields, consent, marketing, texts); });
}

Task<> BuyerDataState::send(QJsonObject fields, bool consent, bool marketing, QJsonObject texts)
{
    static const QHash<QString, const char *> wanted{
        {"phone", QT_TR_NOOP("Ingresá un teléfono válido.")},
        {"whatsapp", QT_TR_NOOP("Ingresá un WhatsApp válido.")},
        {"identification", QT_TR_NOOP("Ingresá tu número de documento.")},
        {"address", QT_TR_NOOP("Ingresá tu domicilio.")},
        {"city", QT_TR_NOOP("Ingresá tu ciudad.")},
        {"province", QT_TR_NOOP("Ingresá tu provincia.")},
        {"postal_code", QT_TR_NOOP("Ingresá tu código postal.")},
    };
    for (const QString &field : missing()) {
        const QString key = field == "identification" ? "identification_number" : field;
        if (wanted.contains(field) && textOf(fields.value(key)).trimmed().isEmpty())
            throw Refusal([text = wanted[field]] { return tr(text); });
    }
    if (needsConsent() && !consent)
        throw Refusal([] { return tr("Tenés que aceptar el tratamiento de datos para continuar."); });

    QJsonObject parameters{{"p_org", m_organizationId}, {"p_fields", fields},
        {"p_data_consent", !onlyMarketing() && (consent || !needsConsent())},
        {"p_marketing_accepted", asksMarketing() ? QJsonValue(marketing) : QJsonValue()}, {"p_device", clientDeviceLabel()},
        {"p_texts", texts}};
    bool isOlder = false;
    try {
        co_await whileShown(backend().call("submit_org_required_data", parameters));
    } catch (const BackendError &error) {
        if (error.code == "PGRST202")
            isOlder = true;
        else if (!onlyMarketing())
            throw;
    }
    if (isOlder) {
        parameters.remove("p_device");
        parameters.remove("p_texts");
        co_await whileShown(backend().call("submit_org_required_data", parameters));
    }
    Q_EMIT saved();
}
