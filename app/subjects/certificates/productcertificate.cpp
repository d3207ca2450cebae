/*
 * Edits what students get for completing a product and, if another body certifies, in whose name.
 * Settings and issuer are read by separate calls, and each has its own FormRow to compare what is
 * stored with what is typed. save() reads both again, stops on a field in dispute, writes the
 * settings and then perhaps the issuer, and finally records what it sent as stored. A reading
 * replaces only the fields that the row hands back, so typing can survive it.
 */
#include "productcertificate.h"

#include "backendclient.h"
#include "fields.h"
#include "refusedanswer.h"
#include "snackbars.h"

// Keyed by the codes with which the backend refuses. QT_TRANSLATE_NOOP only marks the texts, as
// this is built before a translator can be installed.
static const RefusalTexts refusals{"ProductCertificateState",
    {
        {"not_authorized",
            QT_TRANSLATE_NOOP(
                "ProductCertificateState", "Solo la institución (administración o coordinación) configura el certificado.")},
        {"mfa_required",
            QT_TRANSLATE_NOOP(
                "ProductCertificateState", "Ingresá con la verificación en dos pasos para cambiar el certificado.")},
        {"external_needs_data", QT_TRANSLATE_NOOP("ProductCertificateState", "Cargá el enlace, las instrucciones o ambos.")},
        {"invalid_url", QT_TRANSLATE_NOOP("ProductCertificateState", "El enlace tiene que empezar con https://")},
        {"instructions_too_long",
            QT_TRANSLATE_NOOP("ProductCertificateState", "Las instrucciones pueden tener hasta 500 caracteres.")},
        {"needs_external",
            QT_TRANSLATE_NOOP("ProductCertificateState", "El ente certificador es para certificados de otra entidad.")},
        {"invalid_issuer", QT_TRANSLATE_NOOP("ProductCertificateState", "Elegí una de las acreditaciones de la institución.")},
        {"issuer_text_too_long",
            QT_TRANSLATE_NOOP("ProductCertificateState", "El texto para el alumno puede tener hasta 200 caracteres.")},
    },
    QT_TRANSLATE_NOOP("ProductCertificateState", "No se pudo guardar el certificado.")};

/// Nothing when this person may not know it.
static Task<std::optional<QJsonObject>> answerOf(QString procedure, QJsonObject product)
{
    // Only a missing permission becomes an empty result, which show() takes for a closed form;
    // other errors go on to the caller. An answer that is no object counts as empty too.
    try {
        const QJsonValue answer = co_await backend().call(procedure, product);
        co_return answer.isObject() ? std::optional(answer.toObject()) : std::nullopt;
    } catch (const BackendError &error) {
        if (!says(error, "not_authorized"))
            throw;
        co_return std::nullopt;
    }
}

static Task<std::optional<QJsonObject>> readIssuers(QJsonObject product)
{
    try {
        // Awaited here rather than passed on, or the error would surface outside this try.
        co_return co_await answerOf("get_product_certificate_issuer", product);
    } catch (const BackendError &error) {
        if (!error.isMissing()) // a backend that knows no issuers
            throw;
        co_return std::nullopt;
    }
}

QJsonObject ProductCertificateState::product() const
{
    return {{"p_type", m_kind}, {"p_id", m_productId}};
}

// The two readings are independent: when the issuers can't be read, the settings still show.
void ProductCertificateState::load()
{
    read(m_reading, answerOf("get_product_certificate", product()),
        [this](const std::optional<QJsonObject> &settings) { show(settings); });
    loadIssuers();
}

void ProductCertificateState::loadIssuers()
{
    read(m_issuerReading, readIssuers(product()), [this](const std::optional<QJsonObject> &issuer) { showIssuers(issuer); });
}

void ProductCertificateState::show(const std::optional<QJsonObject> &stored)
{
    const QJsonObject settings = stored.value_or(QJsonObject());
    m_closed = settings.isEmpty();
    m_requiredAssignments = settings["required_tp_count"].toInt();
    m_hasTemplate = settings["has_template"].toBool();
    // The configured flag decides first: with it false, a stored mode of external still shows as
    // none. Once configured, whatever isn't external counts as platform.
    const QString mode = !settings["configured"].toBool() ? "none" : settings["mode"] == "external" ? "external" : "platform";
    const QJsonObject now{{"mode", mode}, {"criterion", settings["criterion"] == "tps" ? "tps" : "completion"},
        {"url", textOf(settings["external_url"]).trimmed()},
        {"instructions", textOf(settings["external_instructions"]).trimmed()}};
    // A key missing from news leaves the form's own value, which is the default given to
    // toString().
    const QJsonObject news = m_row.take(now, typed());
    m_mode = news.value("mode").toString(m_mode);
    m_criterion = news.value("criterion").toString(m_criterion);
    m_url = news.value("url").toString(m_url);
    m_instructions = news.value("instructions").toString(m_instructions);
}

void ProductCertificateState::showIssuers(const std::optional<QJsonObject> &issuer)
{
    // Without an answer the list and the choice stay as they were and only the flag goes down;
    // write() then leaves the issuer out.
    m_hasIssuers = issuer.has_value();
    if (!issuer)
        return;
    m_issuers.clear();
    m_institutionName = textOf((*issuer)["org_name"]).trimmed();
    for (const QJsonValue &option : (*issuer)["options"].toArray()) {
        const CertificateIssuer one{.company = textOf(option["company"]),
            .kind = textOf(option["kind"]),
            .lightLogoUrl = textOf(option["logo_light_url"]).trimmed(),
            .darkLogoUrl = textOf(option["logo_dark_url"]).trimmed(),
            .verified = option["review_status"] == "verified"};
        // Company and kind together identify an issuer, and a pair of empty texts means that none
        // is chosen, so an option lacking either can't be offered.
        if (!one.company.isEmpty() && !one.kind.isEmpty())
            m_issuers.append(one);
    }
    // The pair is one value of the row, so company and kind are taken or disputed together and not
    // mixed from two issuers.
    const QJsonObject news =
        m_issuerRow.take({{"issuer", QJsonArray{textOf((*issuer)["company"]).trimmed(), textOf((*issuer)["kind"]).trimmed()}},
                             {"text", textOf((*issuer)["text"]).trimmed()}},
            typedIssuer());
    if (news.contains("issuer")) {
        m_issuerCompany = news["issuer"][0].toString();
        m_issuerKind = news["issuer"][1].toString();
    }
    m_issuerText = news.value("text").toString(m_issuerText);
}

QJsonObject ProductCertificateState::typed() const
{
    return {{"mode", m_mode}, {"criterion", m_criterion}, {"url", m_url.trimmed()}, {"instructions", m_instructions.trimmed()}};
}

QJsonObject ProductCertificateState::typedIssuer() const
{
    return {{"issuer", QJsonArray{m_issuerCompany, m_issuerKind}}, {"text", m_issuerText.trimmed()}};
}

int ProductCertificateState::issuer() const
{
    // A stored issuer that is no longer among the options gives -1 as well, though its pair stays
    // in the form.
    const auto chosen = std::ranges::find_if(
        m_issuers, [this](const CertificateIssuer &one) { return one.company == m_issuerCompany && one.kind == m_issuerKind; });
    return chosen == m_issuers.end() ? -1 : int(chosen - m_issuers.begin());
}

void ProductCertificateState::setIssuer(int place)
{
    // value() gives an empty issuer for a place outside the list, so -1 takes the choice back.
    const CertificateIssuer chosen = m_issuers.value(place);
    m_issuerCompany = chosen.company;
    m_issuerKind = chosen.kind;
    Q_EMIT changed();
}

bool ProductCertificateState::isUnsaved() const
{
    // False until the settings are loaded and on a closed form, which also keeps save() from
    // writing then.
    return m_reading.loaded && !m_closed && (!m_row.changes(typed()).isEmpty() || !m_issuerRow.changes(typedIssuer()).isEmpty());
}

QString ProductCertificateState::warnings() const
{
    QStringList texts;
    if (m_warnings.contains("no_required_tps"))
        texts.append(tr(
            "Este curso todavía no tiene TP obligatorios: nadie va a poder cumplir el criterio hasta que marques alguno en el constructor."));
    if (m_warnings.contains("no_template"))
        texts.append(tr(
            "La institución no cargó su plantilla de certificado (se carga en Certificados). Sin plantilla el certificado sale sin fondo."));
    return texts.join('\n');
}

void ProductCertificateState::save()
{
    if (isUnsaved())
        act(m_saving, [this] { return write(); });
}

Task<> ProductCertificateState::readAgain()
{
    // When nothing comes back, show() is skipped, as it would close the form and bring in
    // defaults.
    if (const auto now = co_await whileShown(answerOf("get_product_certificate", product())))
        show(now);
    if (m_hasIssuers)
        showIssuers(co_await whileShown(readIssuers(product())));
}

Task<> ProductCertificateState::write()
{
    static const FieldNames names{"ProductCertificateSettings",
        {
            {"mode", QT_TRANSLATE_NOOP("ProductCertificateSettings", "Certificado")},
            {"criterion", QT_TRANSLATE_NOOP("ProductCertificateSettings", "Cuándo se otorga")},
            {"url", QT_TRANSLATE_NOOP("ProductCertificateSettings", "Web donde se descarga (opcional)")},
            {"instructions", QT_TRANSLATE_NOOP("ProductCertificateSettings", "Instrucciones (opcional, hasta 500 caracteres)")},
            {"issuer", QT_TRANSLATE_NOOP("ProductCertificateSettings", "Ente certificador (opcional)")},
            {"text", QT_TRANSLATE_NOOP("ProductCertificateSettings", "Texto que ve el alumno (opcional)")},
        },
        [](const QString &column, const QJsonValue &value) {
            static const QHash<QString, const char *> choices{
                {"none", QT_TRANSLATE_NOOP("ProductCertificateSettings", "Sin certificado")},
                {"platform", QT_TRANSLATE_NOOP("ProductCertificateSettings", "Lo emite la plataforma")},
                {"external", QT_TRANSLATE_NOOP("ProductCertificateSettings", "Lo emite otra entidad")},
                {"tps", QT_TRANSLATE_NOOP("ProductCertificateSettings", "Al aprobar todos los TP obligatorios")},
                {"completion", QT_TRANSLATE_NOOP("ProductCertificateSettings", "Al terminar el curso")},
            };
            // Only these two columns hold fixed words; instructions that happen to read "none" get
            // no translation.
            const char *choice = column == "mode" || column == "criterion" ? choices.value(value.toString()) : nullptr;
            return choice ? QCoreApplication::translate("ProductCertificateSettings", choice) : QString();
        }};
    m_warnings.clear();
    // The check for disputes needs the latest stored values, so the reading comes first.
    co_await readAgain();
    m_row.requireUndisputed(typed(), names);
    m_issuerRow.requireUndisputed(typedIssuer(), names);
    // Copies, because the form can be edited during the calls below; what is sent and what is
    // recorded at the end have to be the same.
    const QJsonObject wanted = typed(), wantedIssuer = typedIssuer();
    const CertificateIssuer chosen = m_issuers.value(issuer());
    const bool knowsIssuers = m_hasIssuers, namesIssuer = m_mode == "external" && knowsIssuers;

    QJsonObject settings = product();
    settings["p_mode"] = wanted["mode"];
    settings["p_criterion"] = m_kind == "course" ? wanted["criterion"] : QJsonValue();
    settings["p_url"] = orNull(wanted["url"].toString());
    settings["p_instructions"] = orNull(wanted["instructions"].toString());
    const QJsonValue answer = co_await whileShown(backend().call("set_product_certificate", settings));
    refusals.check(answer);
    // Second, after the call that set the mode to external, the one mode in which an issuer is
    // named.
    if (namesIssuer) {
        QJsonObject named = product();
        named["p_company"] = orNull(chosen.company);
        named["p_kind"] = orNull(chosen.kind);
        // Without a company the text goes as null, even if something is typed.
        named["p_text"] = chosen.company.isEmpty() ? QJsonValue() : orNull(wantedIssuer["text"].toString());
        refusals.check(co_await whileShown(backend().call("set_product_certificate_issuer", named)));
    }
    // Records what was sent, not what is typed by now: an edit made during the save stays in the
    // form and still counts as unsaved.
    m_row.take(wanted, typed());
    if (knowsIssuers)
        m_issuerRow.take(wantedIssuer, typedIssuer());
    if (m_hasIssuers != knowsIssuers) // they came meanwhile
        loadIssuers();
    // The warnings come from the first call; those of an earlier save were cleared at the start,
    // so a failed try shows none.
    for (const QJsonValue &warning : answer["warnings"].toArray())
        m_warnings.append(warning.toString());
    snackBars().show(tr("Certificado guardado."), SnackBars::Success);
    Q_EMIT saved();
}

#include "moc_productcertificate.cpp"
