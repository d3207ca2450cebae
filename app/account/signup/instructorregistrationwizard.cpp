/*
 * Leads somebody through three steps to become an instructor and stores the result. goOn() moves
 * ahead only when isStepComplete() agrees, and on the last step it runs enrol(), which saves the
 * profile, records the consents, accepts a waiting invitation and, for a new account, notes the
 * onboarding as done. An attempt that failed can be repeated from the start: the profile is
 * upserted and m_recorded remembers which consents are stored. cancel() leaves without any of
 * this, sharing m_action with the registration.
 */
#include "instructorregistrationwizard.h"

#include "applocalecontroller.h"
#include "applog.h"
#include "backendclient.h"
#include "legalconsent.h"
#include "memberships.h"
#include "navigator.h"
#include "onboardingsteps.h"
#include "snackbars.h"

// As they are stored, whatever the language.
static const char *const categoryNames[] = {
    QT_TRANSLATE_NOOP("InstructorRegistrationWizardState", "Arquitectura, Ingeniería y Construcción (AEC)"),
    QT_TRANSLATE_NOOP("InstructorRegistrationWizardState", "Tecnología"),
    QT_TRANSLATE_NOOP("InstructorRegistrationWizardState", "Negocios y Finanzas"),
    QT_TRANSLATE_NOOP("InstructorRegistrationWizardState", "Salud y Bienestar"),
    QT_TRANSLATE_NOOP("InstructorRegistrationWizardState", "Educación"),
    QT_TRANSLATE_NOOP("InstructorRegistrationWizardState", "Arte y Diseño"),
    QT_TRANSLATE_NOOP("InstructorRegistrationWizardState", "Derecho"),
    QT_TRANSLATE_NOOP("InstructorRegistrationWizardState", "Otros"),
};

InstructorRegistrationWizardState::InstructorRegistrationWizardState()
{
    // Categories and legal texts are translated each time they are read, so a new language only
    // needs the signal.
    connect(&shared<AppLocaleController>(), &AppLocaleController::changed, this, &ScreenState::changed);
}

QStringList InstructorRegistrationWizardState::categories()
{
    QStringList names;
    // The place in this list is the number that toggleCategory() takes and m_chosenCategories
    // keeps, so the order must stay that of categoryNames.
    for (const char *name : categoryNames)
        names.append(tr(name));
    return names;
}

QStringList InstructorRegistrationWizardState::chosenCategories() const
{
    QStringList names;
    for (const int category : m_chosenCategories)
        names.append(tr(categoryNames[category]));
    return names;
}

QString InstructorRegistrationWizardState::authorshipText()
{
    return tr("Confirmo que todo el contenido que cree en Tavello será de mi autoría. No subiré material protegido por "
              "derechos de autor de terceros sin la autorización correspondiente.");
}

QString InstructorRegistrationWizardState::termsText()
{
    return tr("Acepto los Términos de uso de Tavello.");
}

static bool hasLength(const QString &text, int shortest, int longest)
{
    // Blanks at the ends don't count, and both limits are included: a bio of 50 characters passes,
    // one of 49 with a space behind it doesn't.
    const auto length = text.trimmed().size();
    return length >= shortest && length <= longest;
}

bool InstructorRegistrationWizardState::isStepComplete() const
{
    switch (m_step) {
    case AboutYou:
        return hasLength(m_bio, shortestBio, longestBio) && hasLength(m_experience, shortestExperience, longestExperience);
    case Expertise:
        return !m_chosenCategories.isEmpty();
    case Summary:
        return m_authorshipDeclared && m_termsAccepted;
    }
    return false;
}

void InstructorRegistrationWizardState::toggleCategory(int category)
{
    // removeOne() tells whether the category was there, which makes one call do for both
    // directions. A category chosen again goes to the end: 2, 0, then 2 twice leaves 0, 2.
    if (!m_chosenCategories.removeOne(category))
        m_chosenCategories.append(category);
    Q_EMIT changed();
}

bool InstructorRegistrationWizardState::addSubarea(const QString &text)
{
    // Trimmed and cut to 60 characters before the comparison, so that duplicates are found in the
    // form in which they are kept. Case matters: "Acero" and "acero" are two entries.
    const QString subarea = text.trimmed().left(longestSubarea);
    if (subarea.isEmpty() || m_subareas.size() >= mostSubareas || m_subareas.contains(subarea))
        return false;
    m_subareas.append(subarea);
    Q_EMIT changed();
    return true;
}

void InstructorRegistrationWizardState::removeSubarea(const QString &text)
{
    // Needs the text exactly as it is kept, which addSubarea() may have shortened.
    m_subareas.removeOne(text);
    Q_EMIT changed();
}

void InstructorRegistrationWizardState::goOn()
{
    // While the registration runs the step must stay as it is, here and in goBack().
    if (m_action.busy || !isStepComplete())
        return;
    // The last step starts the registration instead of counting on, so m_step doesn't go past
    // Summary.
    if (m_step == Summary) {
        act(m_action, [this] { return enrol(); });
        return;
    }
    m_step = Step(m_step + 1);
    Q_EMIT changed();
}

void InstructorRegistrationWizardState::goBack()
{
    if (m_action.busy || m_step == AboutYou)
        return;
    // Going back asks for no complete step, and what was entered stays.
    m_step = Step(m_step - 1);
    Q_EMIT changed();
}

Task<> InstructorRegistrationWizardState::enrol()
{
    // The order matters: the invitation needs the registration first, and the onboarding is noted
    // only once the rest is through. An error in any step skips those after it and registered()
    // isn't emitted.
    try {
        co_await whileShown(saveProfile());
        co_await whileShown(recordConsents());
        co_await whileShown(acceptInvitation());
        if (m_onboarding)
            co_await whileShown(markOnboardingCompleted());
        Q_EMIT registered();
    } catch (const std::exception &error) {
        // The error is caught here and shown as a passing message, so it doesn't reach m_action as
        // a failure.
        snackBars().show(tr("No se pudo registrar: %1").arg(errorUserText(error)), SnackBars::Error);
    }
}

Task<> InstructorRegistrationWizardState::saveProfile()
{
    const QString userId = backend().currentUserId();
    if (userId.isEmpty())
        throw Refusal([] { return tr("No hay usuario autenticado."); });
    QJsonArray categories;
    for (const int category : std::as_const(m_chosenCategories))
        categories.append(categoryNames[category]);
    // An attempt that broke off may have left the row behind.
    co_await backend()
        .from("instructor_profiles")
        .select("user_id")
        .upsert(
            QJsonObject{
                {"user_id", userId},
                {"bio", m_bio.trimmed()},
                {"experience", m_experience.trimmed()},
                {"expertise_categories", categories},
                {"expertise_subareas", QJsonArray::fromStringList(m_subareas)},
            },
            "user_id");
    // The role lies in another table than the instructor's data. When no row was changed this is
    // only logged, while a request that throws still ends the registration.
    auto profile = backend().from("profiles").select("id").eq("id", userId);
    const QJsonArray updated = co_await profile.update({{"default_role", "instructor"}});
    if (updated.isEmpty())
        debugLog("INSTR_PROFILE", "default_role update afectó 0 filas (RLS?) — el alta sigue válida.");
}

Task<> InstructorRegistrationWizardState::recordConsents()
{
    const QJsonObject context{{"screen", "instructor_registration"}};
    const std::pair<QString, QString> consents[] = {
        {"instructor_authorship", authorshipText()}, {"instructor_terms", termsText()}};
    for (const auto &[type, text] : consents) {
        // If the first consent was stored and the second failed, the next attempt sends only the
        // second.
        if (m_recorded.contains(type))
            continue;
        // The message begins in lower case because enrol() puts it behind "No se pudo registrar:
        // ".
        if (!co_await whileShown(recordLegalConsent(context, text, type)))
            throw Refusal([] { return tr("no se pudo guardar tu declaración. Probá de nuevo."); });
        m_recorded.append(type);
    }
}

Task<> InstructorRegistrationWizardState::acceptInvitation()
{
    if (m_requestId.isEmpty())
        co_return;
    // Nothing that goes wrong here is passed on as an error: the profile and the consents are
    // stored by now, so the registration counts without the invitation.
    try {
        co_await acceptAfterRegistration(m_requestId);
    } catch (const Refusal &answered) { // such as withdrawn meanwhile
        snackBars().show(answered.text(), SnackBars::Error);
    } catch (const std::exception &error) {
        debugLog("WIZARD", QString("auto-accept invitation failed: ") + error.what());
        snackBars().show(tr("No se pudo aceptar la invitación: sigue entre tus avisos."), SnackBars::Error);
    }
}

void InstructorRegistrationWizardState::cancel()
{
    act(m_action, [this] { return leave(); });
}

Task<> InstructorRegistrationWizardState::leave()
{
    // Somebody who already uses the app goes back to the screen they came from. A new account has
    // its questions noted as answered, and goes home even if that fails.
    if (!m_onboarding)
        co_return shared<Navigator>().pop();
    co_await whileShown(tryMarkOnboardingCompleted());
    beginWith("HomeShellScreen.qml");
}

#include "moc_instructorregistrationwizard.cpp"
