/*
 * Takes an institution's details from the form and turns them into a stored institution that the
 * person administers. write() and acceptTerms() fill the fields, submit() checks them, and
 * create() then makes or finds the institution, records the consent, notes the onboarding as done
 * and selects the new institution. m_institutionId and m_consentAsked keep what an attempt has
 * reached, so that sending the form again after a failure goes on from there.
 */
#include "institutionsetupform.h"

#include "applocalecontroller.h"
#include "backendclient.h"
#include "fields.h"
#include "institutioncontextstore.h"
#include "legalconsent.h"
#include "names.h"
#include "navigator.h"
#include "onboardingsteps.h"
#include "once.h"

// Indexed by Field, so the order must match the enum: Name is 0 and gives p_name, Website is 9 and
// gives p_website_url. A new field needs its entry at the same place.
static const char *const parameters[] = {"p_name", "p_legal_name", "p_tax_id", "p_country", "p_address", "p_responsible_name",
    "p_responsible_id", "p_email", "p_phone", "p_website_url"};

InstitutionSetupFormState::InstitutionSetupFormState()
{
    // termsText() and problem() answer in the current language, so a change of language has to
    // make the screen read them again.
    connect(&shared<AppLocaleController>(), &AppLocaleController::changed, this, &ScreenState::changed);
}

QString InstitutionSetupFormState::termsText()
{
    // create() records this same text as what was agreed to, in the language in use at that
    // moment.
    return tr("Declaro que puedo representar a esta institución y que, en su nombre, acepto los Términos de uso de la "
              "plataforma.");
}

QString InstitutionSetupFormState::problem(Field field, const QString &text)
{
    // Blanks alone count as missing. Of the filled fields only the email is checked further.
    if (!text.trimmed().isEmpty())
        return field == Email && !isEmailAddress(text.trimmed()) ? tr("El email no es válido.") : QString();
    switch (field) {
    case Name:
        return tr("Ingresá el nombre comercial.");
    case LegalName:
        return tr("Ingresá la razón social.");
    case TaxId:
        return tr("Ingresá el ID fiscal.");
    case Country:
        return tr("Ingresá el país.");
    case Address:
        return tr("Ingresá la dirección.");
    case ResponsibleName:
        return tr("Ingresá el nombre del responsable.");
    case ResponsibleId:
        return tr("Ingresá el ID del responsable.");
    case Email:
        return tr("Ingresá el email de contacto.");
    case Phone:
        return tr("Ingresá el teléfono.");
    // The website may stay empty, so it has no message.
    case Website:
    case FieldCount:
        break;
    }
    return {};
}

bool InstitutionSetupFormState::isBegun() const
{
    // Looks at the raw text: a single space counts as begun here, though problem() calls such a
    // field missing.
    return std::ranges::any_of(m_texts, [](const QString &text) { return !text.isEmpty(); });
}

void InstitutionSetupFormState::write(Field field, const QString &text)
{
    m_texts[field] = text;
    m_action.clearFailure();
    Q_EMIT changed();
}

void InstitutionSetupFormState::acceptTerms(bool accepted)
{
    m_termsAccepted = accepted;
    m_action.clearFailure();
    Q_EMIT changed();
}

void InstitutionSetupFormState::submit()
{
    // Set before the check, so that the missing fields show even when nothing is sent.
    m_checked = true;
    Q_EMIT changed();
    // Goes in the order of the enum, so the signal names the first field with a problem.
    for (int field = 0; field < FieldCount; ++field) {
        if (!problem(Field(field), m_texts[field]).isEmpty())
            return void(Q_EMIT incomplete(Field(field))); // no field takes the keyboard while the form is busy
    }
    act(m_action, [this] { return create(); }, backendErrorOrConnectionText);
}

Task<> InstitutionSetupFormState::create()
{
    if (!m_termsAccepted) {
        throw Refusal([] { return tr("Para crear la organización tenés que aceptar los Términos de uso en su nombre."); });
    }
    // After a failure further down, the next attempt already has the id and doesn't make a second
    // institution.
    if (!isCreated())
        m_institutionId = co_await whileShown(createInstitution());
    // The flag is set before the request starts, so a later attempt passes over this step.
    if (!std::exchange(m_consentAsked, true))
        co_await whileShown(
            recordLegalConsent({{"screen", "organization_setup"}}, termsText(), "institution_terms", m_institutionId));
    co_await whileShown(markOnboardingCompleted());
    // Comes last because it needs m_institutionId and may throw; the next attempt then repeats
    // only this and the harmless noting above.
    co_await whileShown(select());
    shared<Navigator>().replaceAll("InstitutionCreatedScreen.qml");
}

/// Those that the person administers: their names, by id.
static Task<QHash<QString, QString>> loadOwnInstitutions()
{
    auto own = backend().from("organization_members").select("organizations(id,name)");
    own.eq("user_id", backend().currentUserId()).eq("role", "org_admin").eq("is_active", true);
    QHash<QString, QString> institutions;
    for (const QJsonValue &membership : co_await own.rows())
        institutions.insert(textOf(membership["organizations"]["id"]), textOf(membership["organizations"]["name"]));
    co_return institutions;
}

Task<QString> InstitutionSetupFormState::createInstitution()
{
    const QString name = m_texts[Name].trimmed();
    if (m_onboarding) { // an attempt may have broken off with the program
        const QHash<QString, QString> own = co_await whileShown(loadOwnInstitutions());
        for (const auto &[id, known] : own.asKeyValueRange()) {
            // Upper and lower case don't matter: "academia sur" finds "Academia Sur", and its id
            // is returned without creating anything.
            if (known.compare(name, Qt::CaseInsensitive) == 0)
                co_return QString(id);
        }
    }
    QJsonObject texts;
    for (int field = 0; field < FieldCount; ++field) {
        // Empty fields are left out of the call altogether. After the check in submit() that can
        // only be the website.
        if (const QString text = m_texts[field].trimmed(); !text.isEmpty())
            texts[parameters[field]] = text;
    }
    // Turns true only when send() itself got an id. An id that came through findOwn() leaves it
    // false, and the row is then brought in line with the form below.
    bool isAsTyped = false;
    const auto send = [&texts, &isAsTyped]() -> Task<QString> {
        // An answer without an id is thrown as an error, since an empty m_institutionId would mean
        // that nothing was created.
        const QString id = (co_await backend().call("create_self_service_org", texts)).toString();
        if (id.isEmpty())
            throw BackendError(BackendError::Kind::Connection, "no_id", "The answer names no institution");
        isAsTyped = true;
        co_return QString(id);
    };
    const auto findOwn = []() -> Task<QStringList> { co_return (co_await loadOwnInstitutions()).keys(); };
    const QString id = co_await whileShown(makeOnce("own institution", send, findOwn)); // whatever it is called by now
    if (!isAsTyped) {
        QJsonObject values;
        // The parameter is the column's name with a prefix: "email" takes its value from
        // "p_email".
        for (const char *column : {"name", "address", "email", "phone", "website_url"})
            values[QLatin1String(column)] = texts.value(QLatin1String("p_") + column);
        co_await whileShown(
            changeRow(backend().from("organizations").select("id").eq("id", id), values, tr("guardar tus datos")));
    }
    co_return QString(id);
}

Task<> InstitutionSetupFormState::select()
{
    InstitutionContextStore &context = shared<InstitutionContextStore>();
    // Started afresh, so that the store loads the person's institutions with the new one among
    // them before it is selected.
    context.stop();
    co_await whileShown(context.start(backend().currentUserId()));
    if (!context.failure().isEmpty())
        throw Refusal(context.failure());
    context.select(m_institutionId);
}

#include "moc_institutionsetupform.cpp"
