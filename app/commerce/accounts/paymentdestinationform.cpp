/*
 * Holds a form that takes an account down in three steps, country, type and details, and writes it
 * as a new or a changed row. The country and type decide through details() which keys are checked
 * and saved; text under other keys stays in m_values but isn't sent. save() checks the fields,
 * then write() runs create() or change(), depending on whether m_destination has an id. For an
 * existing account show() hands the loaded values to m_row, which later tells what there is to
 * save, so start() has to run first.
 */
#include "paymentdestinationform.h"

#include "accountchecks.h"
#include "argentinebanks.h"
#include "backendclient.h"
#include "dates.h"
#include "fields.h"
#include "institutioncontextstore.h"
#include "once.h"
#include "snackbars.h"

namespace {

struct Country {
    QString code;
    QStringList types;
    QString currency;
};

// What each country offers. types() keeps the order given here, and chooseCountry() presets the
// currency. A pair that details() has no keys for, such as BR with wallet, can be chosen but not
// saved.
const QList<Country> payoutCountries{
    {"AR", {"bank_local", "wallet"}, "ARS"},
    {"BR", {"bank_local", "wallet"}, "BRL"},
    {"US", {"bank_local", "wallet"}, "USD"},
    {"ES", {"bank_local", "wallet"}, "EUR"},
    {"INTL", {"bank_intl", "wallet"}, "USD"},
};

// An unknown code gives an empty Country, so it offers no types and presets no currency.
Country findPayoutCountry(const QString &code)
{
    const auto country = std::ranges::find(payoutCountries, code, &Country::code);
    return country == payoutCountries.end() ? Country() : *country;
}

const FieldNames fieldNames{"PaymentDestinationFields",
    {
        {"bank_name", QT_TRANSLATE_NOOP("PaymentDestinationFields", "Banco *")},
        {"provider", QT_TRANSLATE_NOOP("PaymentDestinationFields", "Plataforma *")},
        {"account_holder", QT_TRANSLATE_NOOP("PaymentDestinationFields", "Titular *")},
        {"holder_tax_id", QT_TRANSLATE_NOOP("PaymentDestinationFields", "CUIT / CUIL")},
        {"account_type", QT_TRANSLATE_NOOP("PaymentDestinationFields", "Tipo de cuenta")},
        {"account_number", QT_TRANSLATE_NOOP("PaymentDestinationFields", "CBU / CVU *")},
        {"alias", QT_TRANSLATE_NOOP("PaymentDestinationFields", "Alias bancario")},
        {"identifier", QT_TRANSLATE_NOOP("PaymentDestinationFields", "Identificador en la plataforma *")},
        {"iban", QT_TRANSLATE_NOOP("PaymentDestinationFields", "IBAN *")},
        {"bic", QT_TRANSLATE_NOOP("PaymentDestinationFields", "BIC / SWIFT *")},
        {"bank_address", QT_TRANSLATE_NOOP("PaymentDestinationFields", "Dirección del banco")},
        {"currency", QT_TRANSLATE_NOOP("PaymentDestinationFields", "Moneda *")},
        {"notes", QT_TRANSLATE_NOOP("PaymentDestinationFields", "Notas")},
        {"is_primary", QT_TRANSLATE_NOOP("PaymentDestinationFields", "Marcar como medio principal")},
    }};

/// The name under which an account's type is stored, also where its code was.
QString storedAccountType(const PaymentDestination &destination, const QStringList &offered)
{
    // What isn't offered becomes empty, so loading an account never brings in a type that the
    // form's list can't show.
    const QString type = destination.accountType();
    return offered.contains(type) ? type : QString();
}

}

static Task<PaymentDestination> loadPaymentDestination(QString id)
{
    // Taking the first element relies on requireAffectedRows() to have let only a non-empty answer
    // through.
    co_return parsePaymentDestination(requireAffectedRows(co_await backend().from("payment_destinations").eq("id", id).rows(),
        PaymentDestinationFormState::tr("actualizar el medio de pago"))[0]
            .toObject());
}

void PaymentDestinationFormState::start()
{
    if (m_destination.id.isEmpty())
        return;
    m_step = 2;
    // The country and type have to be set before show(), because typed() and valuesOf() ask
    // details() which keys count, and details() depends on these two.
    m_countryCode = m_destination.countryCode;
    m_type = m_destination.type;
    // Filled at once from what the caller passed, and again when the row has been read, so the
    // fields aren't empty in the meantime.
    show(m_destination);
    Q_EMIT changed();
    read(m_reading, loadPaymentDestination(m_destination.id), [this](const PaymentDestination &now) { show(now); });
}

void PaymentDestinationFormState::show(const PaymentDestination &now)
{
    m_destination = now;
    // Only the values that take() returns go into the fields; the others keep what the user typed.
    // is_primary is pulled out first, since it is a bool with a member of its own while m_values
    // holds text.
    QVariantMap news = m_row.take(valuesOf(now), typed()).toVariantMap();
    if (news.contains("is_primary"))
        m_isPrimary = news.take("is_primary").toBool();
    for (const auto &[key, value] : news.asKeyValueRange())
        m_values[key] = value.toString();
}

bool PaymentDestinationFormState::isUnsaved() const
{
    // For a new account m_values is compared as a whole, so text under a key that the chosen type
    // doesn't use counts too. For an existing one only the keys from typed() do.
    return m_destination.id.isEmpty() ? m_values != m_opened || m_isPrimary : !m_row.changes(typed()).isEmpty();
}

void PaymentDestinationFormState::chooseCountry(const QString &code)
{
    const Country country = findPayoutCountry(code);
    m_countryCode = code;
    // The type survives if the new country offers it too. From AR to US a bank_local stays, from
    // AR to INTL it is cleared, and a wallet stays in both cases.
    if (!country.types.contains(m_type))
        m_type.clear();
    // Written to both maps, so that choosing a country doesn't by itself make a new form count as
    // unsaved.
    m_values["currency"] = m_opened["currency"] = country.currency;
    m_step = 1;
    Q_EMIT changed();
}

void PaymentDestinationFormState::chooseType(const QString &type)
{
    m_type = type;
    m_step = 2;
    Q_EMIT changed();
}

void PaymentDestinationFormState::set(const QString &key, const QString &text)
{
    // Kept before it is overwritten, as the bank of the old number is needed below.
    const QString before = m_values[key].toString();
    m_values[key] = text;
    const QString bank = key == "account_number" ? bankNameFromCbu(text) : QString();
    // The bank is filled in only at the moment when the number begins to name another one, and
    // only into an empty field. Without the comparison with the old number, a user who cleared the
    // bank would get it back with the next digit.
    if (!bank.isEmpty() && bank != bankNameFromCbu(before) && this->text("bank_name").isEmpty())
        m_values["bank_name"] = bank;
    Q_EMIT changed();
}

QVariantMap PaymentDestinationFormState::problems() const
{
    // Until m_tried is set, which save() does, no field is reported, so a fresh form doesn't open
    // full of errors.
    if (!m_tried)
        return {};
    const bool isBank = m_type != "wallet";
    const auto written = [this](const char *key) { return m_values[QLatin1String(key)].toString(); };
    // Each value is a message, and an empty one means that the field is fine. save() counts on
    // that.
    QVariantMap problems{{"account_holder", validateRequired(written("account_holder"))}};
    if (m_countryCode == "AR")
        problems["holder_tax_id"] = validateCuitCuil(written("holder_tax_id"));
    // Only keys in use are checked. An iban is required for a bank account but optional for a
    // wallet, and the check of bic is told the same difference by isBank. account_type, alias and
    // bank_address have no check.
    for (const QString &key : details()) {
        const QString text = m_values[key].toString();
        if (key == "bank_name" || key == "provider" || key == "identifier")
            problems[key] = validateRequired(text);
        else if (key == "account_number")
            problems[key] = validateCbuCvu(text);
        else if (key == "iban")
            problems[key] = isBank ? validateIban(text) : validateOptionalIban(text);
        else if (key == "bic")
            problems[key] = validateBicSwift(text, isBank);
    }
    return problems;
}

// Besides naming the keys this decides whether saving is possible at all, as save() does nothing
// when the list is empty. That holds for AR with wallet and for BR, US and ES with either type.
QStringList PaymentDestinationFormState::details() const
{
    if (m_countryCode == "AR" && m_type == "bank_local")
        return {"bank_name", "account_type", "account_number", "alias"};
    if (m_countryCode == "INTL" && m_type == "bank_intl")
        return {"bank_name", "iban", "bic", "bank_address"};
    if (m_countryCode == "INTL" && m_type == "wallet")
        return {"provider", "identifier", "iban", "bic"};
    return {};
}

QString PaymentDestinationFormState::detectedBank() const
{
    const QString bank = bankNameFromCbu(text("account_number"));
    // Case is ignored, so a bank typed in capitals isn't reported as a different one. An empty
    // bank_name does differ from a detected bank, which is then returned.
    return bank.compare(text("bank_name"), Qt::CaseInsensitive) == 0 ? QString() : bank;
}

bool PaymentDestinationFormState::looksLikeWallet() const
{
    return isCvuNumber(text("account_number"));
}

QVariantList PaymentDestinationFormState::countries() const
{
    QVariantList countries;
    for (const Country &country : payoutCountries)
        countries.append(QVariantMap{{"code", country.code}, {"name", payoutCountryName(country.code)}});
    return countries;
}

QVariantList PaymentDestinationFormState::types() const
{
    QVariantList types;
    for (const QString &type : findPayoutCountry(m_countryCode).types)
        types.append(QVariantMap{{"code", type}, {"name", payoutTypeName(type)},
            {"text",
                type == "bank_local" ? tr("Cuenta bancaria del país seleccionado. El alumno transfiere desde un banco local.")
                    : type == "bank_intl"
                    ? tr("Cuenta para recibir transferencias internacionales (SWIFT/IBAN) desde cualquier país.")
                    : tr("Wise, Global 66, Payoneer, Revolut u otra plataforma de cuentas multi-divisa.")}});
    return types;
}

QStringList PaymentDestinationFormState::accountTypes() const
{
    return {"Caja de Ahorro", "Cuenta Corriente", "Cuenta Sueldo", "Otra"};
}

QVariantList PaymentDestinationFormState::providers() const
{
    const auto option = [](const QString &text, const QString &value) { return QVariantMap{{"text", text}, {"value", value}}; };
    return {option("Wise", "wise"), option("Global 66", "global66"), option("Payoneer", "payoneer"), option("Revolut", "revolut"),
        option(tr("Otro"), "other")};
}

// Has to give the same keys in the same form as valuesOf(), with texts trimmed and the optional
// ones passed through orNull(). Any difference between the two would look like a change made by
// the user.
QJsonObject PaymentDestinationFormState::typed() const
{
    QJsonObject values{{"account_holder", text("account_holder")}, {"holder_tax_id", orNull(text("holder_tax_id"))},
        {"currency", text("currency")}, {"notes", orNull(text("notes"))}, {"is_primary", m_isPrimary}};
    for (const QString &key : details())
        values[key] = orNull(text(key));
    return values;
}

QJsonObject PaymentDestinationFormState::valuesOf(const PaymentDestination &destination) const
{
    QJsonObject values{{"account_holder", destination.accountHolder.trimmed()},
        {"holder_tax_id", orNull(destination.holderTaxId.trimmed())}, {"currency", destination.currency},
        {"notes", orNull(destination.notes.trimmed())}, {"is_primary", destination.isPrimary}};
    for (const QString &key : details())
        values[key] = orNull(key == "account_type" ? storedAccountType(destination, accountTypes()) : destination.detail(key));
    return values;
}

static Task<> createPaymentDestination(QString id, QJsonObject values)
{
    const QString institution = shared<InstitutionContextStore>().current().id;
    // PostgreSQL puts nulls first in a descending order, so without notNull() a row that has no
    // sort_order could stand in for the highest one.
    auto last =
        backend().from("payment_destinations").select("sort_order").eq("organization_id", institution).notNull("sort_order");
    const auto highest = co_await last.order("sort_order", TableQuery::Descending).limit(1).maybeRow();
    QJsonObject row = values;
    // The id was made along with the form, so a second try after a failure sends the same one
    // instead of describing another account.
    row["id"] = id;
    row["organization_id"] = institution;
    row["is_active"] = true;
    // Puts the new account last: after a highest value of 7 it gets 8, and without a numbered row
    // it gets 1.
    row["sort_order"] = (highest ? (*highest)["sort_order"].toInt() : 0) + 1;
    co_await makeRow(backend().from("payment_destinations"), row, PaymentDestinationFormState::tr("crear el medio de pago"));
}

void PaymentDestinationFormState::save()
{
    // Has to come before problems(), which would otherwise return an empty map that passes the
    // check below.
    m_tried = true;
    Q_EMIT changed();
    const QVariantMap found = problems();
    // details() is asked as well, because for a type without keys the remaining fields may all be
    // fine and yet there is nothing to store the account by.
    if (!details().isEmpty() && std::ranges::all_of(found, [](const QVariant &problem) { return problem.toString().isEmpty(); }))
        act(m_saving, [this] { return write(); });
}

Task<> PaymentDestinationFormState::create()
{
    // typed() mixes columns and details in one object. The loop moves the details into an object
    // of their own and drops the null ones, so only columns remain in values.
    QJsonObject values = typed(), all;
    for (const QString &key : details()) {
        if (const QJsonValue value = values.take(key); !value.isNull())
            all[key] = value;
    }
    values["details"] = all;
    values["type"] = m_type;
    values["country_code"] = m_countryCode;
    co_await whileShown(createPaymentDestination(m_newId, values));
}

Task<> PaymentDestinationFormState::change()
{
    // Reads the row again and merges it into the form first. The details are written as one
    // object, so building it on an old copy would undo what somebody else has changed since.
    show(co_await whileShown(loadPaymentDestination(m_destination.id)));
    QJsonObject values = m_row.toSave(typed(), fieldNames), all = m_destination.details;
    for (const QString &key : details()) {
        // take() gives undefined for a key that isn't there, which means that the detail needn't
        // be saved, and null for one that was emptied. isNull() is false for undefined, so the
        // first case leaves the detail alone and only the second removes it.
        const QJsonValue value = values.take(key);
        if (value.isNull())
            all.remove(key);
        else if (!value.isUndefined())
            all[key] = value;
    }
    // Starting from the stored details keeps keys that this form doesn't know; the object is sent
    // only if one of them differs.
    if (all != m_destination.details)
        values["details"] = all;
    // updated_at is added after this check, since with it values would never be empty and each
    // save would write. An unchanged form still ends as saved in write().
    if (values.isEmpty())
        co_return;
    values["updated_at"] = changeTime();
    co_await whileShown(
        changeRow(backend().from("payment_destinations").eq("id", m_destination.id), values, tr("actualizar el medio de pago")));
}

Task<> PaymentDestinationFormState::write()
{
    const bool isNew = m_destination.id.isEmpty();
    try {
        co_await whileShown(isNew ? create() : change());
    } catch (const BackendError &error) {
        // 23505 is PostgreSQL's code for a violated unique constraint. The error is copied into
        // the function because the reference ends with the catch block, while the text may be
        // asked for later.
        throw Refusal([error, isNew] {
            if (error.code == "23505")
                return tr("Ya existe un medio de pago con esos datos.");
            return (isNew ? tr("No se pudo crear el medio de pago: %1") : tr("No se pudo actualizar el medio de pago: %1"))
                .arg(errorUserText(error));
        });
    }
    snackBars().show(isNew ? tr("Medio de pago creado") : tr("Medio de pago actualizado"), SnackBars::Success);
    Q_EMIT saved();
}

#include "moc_paymentdestinationform.cpp"
