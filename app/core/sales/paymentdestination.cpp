/*
 * Reads the accounts and wallets into which an institution is paid, and words them for buyers and
 * for the institution's list. Codes from the backend go through named(), which looks them up in
 * the tables below and leaves unknown ones as they are. labelledDetails() puts the free-form
 * details in order, and detailRows() and copyText() both build on it, so the screen and the copied
 * text agree.
 */
#include "paymentdestination.h"

#include "backendclient.h"
#include "fields.h"

#include <QCoreApplication>

static QString say(const char *text)
{
    // The context must be the one in the QT_TRANSLATE_NOOP marks, or no translation is found.
    // Texts that reach this through a variable need such a mark where they are written.
    return QCoreApplication::translate("PaymentDestination", text);
}

static const QHash<QString, const char *> types{
    {"bank_local", QT_TRANSLATE_NOOP("PaymentDestination", "Cuenta bancaria local")},
    {"bank_intl", QT_TRANSLATE_NOOP("PaymentDestination", "Cuenta bancaria internacional")},
    {"wallet", QT_TRANSLATE_NOOP("PaymentDestination", "Wallet multi-divisa")},
};

static const QHash<QString, const char *> countries{
    {"AR", QT_TRANSLATE_NOOP("PaymentDestination", "Argentina")},
    {"BR", QT_TRANSLATE_NOOP("PaymentDestination", "Brasil")},
    {"US", QT_TRANSLATE_NOOP("PaymentDestination", "Estados Unidos")},
    {"ES", QT_TRANSLATE_NOOP("PaymentDestination", "España")},
    {"INTL", QT_TRANSLATE_NOOP("PaymentDestination", "Internacional")},
};

// Brand names carry no mark and come back from say() unchanged; only "Otro" is a word to
// translate.
static const QHash<QString, const char *> providers{{"wise", "Wise"}, {"global66", "Global 66"}, {"payoneer", "Payoneer"},
    {"revolut", "Revolut"}, {"other", QT_TRANSLATE_NOOP("PaymentDestination", "Otro")}};

/// What banks call their accounts. That name is stored, but some have its code.
static const QHash<QString, const char *> accountTypes{{"caja_ahorro", "Caja de Ahorro"},
    {"cuenta_corriente", "Cuenta Corriente"}, {"cuenta_sueldo", "Cuenta Sueldo"}, {"otra", "Otra"},
    {"corrente", "Conta Corrente"}, {"poupanca", "Poupança"}, {"pagamento", "Conta Pagamento"}, {"checking", "Checking"},
    {"savings", "Savings"}, {"corriente", "Cuenta Corriente"}, {"ahorro", "Cuenta de Ahorro"}};

// A list and not a hash, because its order is the order in which the rows are shown. A detail
// whose key isn't here still appears, after these.
static const QList<std::pair<QString, const char *>> detailLabels{
    {"bank_name", QT_TRANSLATE_NOOP("PaymentDestination", "Banco")},
    {"account_type", QT_TRANSLATE_NOOP("PaymentDestination", "Tipo de cuenta")},
    {"account_number", QT_TRANSLATE_NOOP("PaymentDestination", "Número de cuenta")},
    {"alias", QT_TRANSLATE_NOOP("PaymentDestination", "Alias")},
    {"iban", QT_TRANSLATE_NOOP("PaymentDestination", "IBAN")},
    {"bic", QT_TRANSLATE_NOOP("PaymentDestination", "BIC / SWIFT")},
    {"bank_address", QT_TRANSLATE_NOOP("PaymentDestination", "Dirección del banco")},
    {"provider", QT_TRANSLATE_NOOP("PaymentDestination", "Plataforma")},
    {"identifier", QT_TRANSLATE_NOOP("PaymentDestination", "Usuario o cuenta")},
};

/// What stands in a code's place, or the code itself.
static QString named(const QHash<QString, const char *> &names, const QString &code)
{
    // A missing code gives a null pointer, and the code itself is returned. That is also how an
    // account type stored by its name, such as "Caja de Ahorro", gets through.
    const char *name = names.value(code);
    return name ? say(name) : code;
}

QString payoutTypeName(const QString &type)
{
    return named(types, type);
}

QString payoutCountryName(const QString &code)
{
    return named(countries, code);
}

QString PaymentDestination::title() const
{
    return payoutTypeName(type) + " · " + payoutCountryName(countryCode);
}

QString PaymentDestination::name() const
{
    if (type == "wallet") {
        const QString provider = detail("provider");
        // The table's "Otro" would say too little alone in a list, so this case has a text of its
        // own. A provider that isn't in the table is shown by its code.
        return provider == "other" ? say(QT_TRANSLATE_NOOP("PaymentDestination", "Otro wallet")) : named(providers, provider);
    }
    // A type that is neither a wallet nor a bank account has no known detail to be named by.
    if (!type.startsWith("bank_"))
        return type;
    const QString bank = detail("bank_name");
    return bank.isEmpty() ? say(QT_TRANSLATE_NOOP("PaymentDestination", "(Sin nombre de banco)")) : bank;
}

QString PaymentDestination::accountType() const
{
    return named(accountTypes, detail("account_type"));
}

QString PaymentDestination::maskedNumber() const
{
    const QString number = detail("account_number");
    // "12345678" becomes "••••5678". Four characters or fewer come back as they are, which also
    // keeps the count of dots from going below zero.
    return number.size() < 5 ? number : QString(number.size() - 4, u'•') + number.right(4);
}

QString PaymentDestination::detail(const QString &key) const
{
    return textOf(details[key]).trimmed();
}

QList<std::pair<QString, QString>> PaymentDestination::labelledDetails() const
{
    QList<std::pair<QString, QString>> rows;
    // Rows without a value are left out here, so callers needn't check for blanks.
    const auto add = [&rows](const QString &label, const QString &value) {
        if (!value.isEmpty())
            rows.append({label, value});
    };
    add(say(QT_TRANSLATE_NOOP("PaymentDestination", "CUIT o identificación fiscal")), holderTaxId.trimmed());
    // A copy, from which take() removes each known key; what remains is what the table has no
    // label for. Reading without removing would list the known ones twice.
    QJsonObject others = details;
    for (const auto &[key, label] : detailLabels) {
        const QString value = textOf(others.take(key)).trimmed();
        // Only these two details hold codes; the others are shown as they were entered.
        add(say(label), key == "provider" ? named(providers, value) : key == "account_type" ? named(accountTypes, value) : value);
    }
    // QJsonObject goes through its keys in sorted order, so these rows keep their places from one
    // call to the next. A key such as "branch_code" is labelled "Branch code", untranslated.
    for (auto it = others.constBegin(); it != others.constEnd(); ++it) {
        QString label = QString(it.key()).replace('_', ' ').trimmed();
        // A key of nothing but underscores leaves no letters, and label[0] would then be out of
        // range. The raw key serves as its label instead.
        if (!label.isEmpty())
            label[0] = label[0].toUpper();
        add(label.isEmpty() ? it.key() : label, textOf(it.value()).trimmed());
    }
    return rows;
}

QVariantList PaymentDestination::detailRows() const
{
    QVariantList rows;
    for (const auto &[label, value] : labelledDetails())
        rows.append(QVariantMap{{"label", label}, {"value", value}});
    return rows;
}

QString PaymentDestination::copyText() const
{
    // Holder, type, currency and notes are fields of their own and not in labelledDetails(), so
    // they are added around it.
    QStringList lines{say(QT_TRANSLATE_NOOP("PaymentDestination", "Titular")) + ": " + accountHolder,
        say(QT_TRANSLATE_NOOP("PaymentDestination", "Tipo")) + ": " + title()};
    for (const auto &[label, value] : labelledDetails())
        lines.append(label + ": " + value);
    lines.append(say(QT_TRANSLATE_NOOP("PaymentDestination", "Moneda")) + ": " + currency);
    // Notes of nothing but spaces get no line.
    if (!notes.trimmed().isEmpty())
        lines.append(say(QT_TRANSLATE_NOOP("PaymentDestination", "Notas")) + ": " + notes.trimmed());
    return lines.join('\n');
}

PaymentDestination parsePaymentDestination(const QJsonObject &row)
{
    return {.id = required(row, "id"),
        .type = required(row, "type"),
        .countryCode = required(row, "country_code"),
        .accountHolder = required(row, "account_holder"),
        .holderTaxId = textOf(row["holder_tax_id"]),
        .currency = required(row, "currency"),
        .notes = textOf(row["notes"]),
        .isPrimary = row["is_primary"].toBool(),
        .isActive = row["is_active"].toBool(true),
        .details = row["details"].toObject()};
}

Task<QList<PaymentDestination>> loadPaymentDestinations(QString institutionId, QString currency)
{
    const QJsonArray rows = co_await backend()
                                .from("payment_destinations")
                                .eq("organization_id", institutionId)
                                .eq("is_active", true)
                                .eq("currency", currency)
                                .order("is_primary", TableQuery::Descending)
                                .order("sort_order")
                                .rows();
    co_return parseRows(rows, parsePaymentDestination);
}

#include "moc_paymentdestination.cpp"
