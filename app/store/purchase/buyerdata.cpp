/*
 * Checks the data that an institution asks of a buyer and sends it to the backend. save() compares
 * the entered fields with those still missing and publishes the problems; only without any does it
 * go on to send(), which builds the parameters and leaves the call to submit(). saved() tells that
 * the buyer can go on, which can also follow a failure if only the marketing question was open.
 */
#include "buyerdata.h"

#include "backendclient.h"
#include "fields.h"
#include "legalconsent.h"
#include "refusedanswer.h"

static const RefusalTexts refusals{"BuyerData",
    {
        {"consent_required", QT_TRANSLATE_NOOP("BuyerData", "Tenés que aceptar el tratamiento de datos para continuar.")},
    }};

BuyerDataStatus parseBuyerDataStatus(const QJsonValue &answer)
{
    return {.isExempt = answer["exempt"].toBool(),
        .missing = textsOf(answer["missing"]),
        .hasConsent = answer["data_consent"].toBool(),
        .hasDecidedMarketing = answer["marketing_decided"].toBool()};
}

Task<BuyerDataStatus> loadBuyerDataStatus(QString institutionId)
{
    const QJsonValue answer = co_await backend().call("get_org_data_request_status", {{"p_org", institutionId}});
    // An answer that isn't an object counts as a status with nothing filled in.
    co_return answer.isObject() ? parseBuyerDataStatus(answer) : BuyerDataStatus();
}

QVariantMap BuyerDataState::problems() const
{
    static const QHash<QString, const char *> texts{
        {"phone", QT_TR_NOOP("Ingresá un teléfono válido.")},
        {"whatsapp", QT_TR_NOOP("Ingresá un WhatsApp válido.")},
        {"identification", QT_TR_NOOP("Ingresá tu número de documento.")},
        {"address", QT_TR_NOOP("Ingresá tu domicilio.")},
        {"city", QT_TR_NOOP("Ingresá tu ciudad.")},
        {"province", QT_TR_NOOP("Ingresá tu provincia.")},
        {"postal_code", QT_TR_NOOP("Ingresá tu código postal.")},
        {"data_consent", QT_TR_NOOP("Tenés que aceptar el tratamiento de datos para continuar.")},
    };
    QVariantMap problems;
    for (const QString &field : m_problems) {
        // A field without a text in the table is left out, and so doesn't hold up save(), which
        // asks problems() and not m_problems.
        if (const char *text = texts.value(field))
            problems[field] = tr(text);
    }
    return problems;
}

void BuyerDataState::save(const QJsonObject &fields, bool consent, bool marketing, const QJsonObject &texts)
{
    m_problems = missing();
    // With phone and city missing, a phone number and a city of only spaces leave "city" as a
    // problem. The document is asked for as "identification" but entered as
    // "identification_number".
    m_problems.removeIf([&fields](const QString &field) {
        return !textOf(fields.value(field == "identification" ? "identification_number" : field)).trimmed().isEmpty();
    });
    if (needsConsent() && !consent)
        m_problems.append("data_consent");
    Q_EMIT changed();
    if (problems().isEmpty())
        act(m_saving, [=, this] { return send(fields, consent, marketing, texts); });
}

Task<> BuyerDataState::send(QJsonObject fields, bool consent, bool marketing, QJsonObject texts)
{
    // Consent is sent as true if it was given now or is no longer needed, but as false when only
    // marketing is asked. Marketing is null if the question wasn't put, which keeps that apart
    // from a no.
    const QJsonObject parameters{{"p_org", m_institutionId}, {"p_fields", fields},
        {"p_data_consent", !onlyMarketing() && (consent || !needsConsent())},
        {"p_marketing_accepted", asksMarketing() ? QJsonValue(marketing) : QJsonValue()}, {"p_device", clientDeviceLabel()},
        {"p_texts", texts}};
    try {
        co_await whileShown(refusals.explain(submit(parameters)));
    } catch (const std::exception &error) {
        // Any other failure is thrown on, so saved() isn't emitted for data that didn't arrive.
        if (!onlyMarketing())
            throw;
        qWarning().noquote() << "[DATA-REQ]" << error.what(); // nobody is kept from buying by it
    }
    Q_EMIT saved();
}

// The parameters are held by value, because they are changed and sent a second time after the
// first co_await. That second attempt is made only if the error says isMissing(); other errors go
// to the caller at once.
Task<> BuyerDataState::submit(QJsonObject parameters)
{
    try {
        co_await backend().call("submit_org_required_data", parameters);
        co_return;
    } catch (const BackendError &error) {
        if (!error.isMissing())
            throw;
    }
    // A backend from before it kept the texts.
    parameters.remove("p_device");
    parameters.remove("p_texts");
    co_await backend().call("submit_org_required_data", parameters);
}

#include "moc_buyerdata.cpp"
