/*
 * Makes an account in one of two ways: submit() sends the form's own data after a captcha,
 * signUpWith() sends the person to an identity provider in the browser. Both run in the one
 * m_action and, once signed in, meet in goOn(), which opens the next screen. m_provider tells
 * which way was tried last and so on which side of the screen a failure shows, and m_submitted
 * keeps the form as it was sent, so that editing it clears the old failure. An invitation's token
 * can fill in the email and name beforehand.
 */
#include "signupscreen.h"

#include "applocalecontroller.h"
#include "applog.h"
#include "authclient.h"
#include "authfactors.h"
#include "backendclient.h"
#include "birthdate.h"
#include "browsersignin.h"
#include "clock.h"
#include "loginsession.h"
#include "navigator.h"
#include "newpassword.h"
#include "nextsignal.h"
#include "onboardingsteps.h"
#include "passwordsignindialog.h"
#include "ratelimit.h"
#include "signinscreen.h"

/// Null when the token invites nobody.
static Task<QJsonValue> findInvitedPerson(QString token)
{
    try {
        co_return (co_await backend().call("resolve_invite_token", {{"p_token", token}}))[0];
    } catch (const BackendError &error) {
        // An outage says nothing about the token, so it goes on to the look-up as a failure. Any
        // other backend error means that the token is no good.
        if (error.isOutage())
            throw;
    }
    co_return QJsonValue();
}

SignUpScreenState::SignUpScreenState()
    : m_appleLookUp(
          this, [] { return shared<SignInProviders>().offers("apple"); }, [this](bool offered) { m_appleOffered = offered; }),
      m_invitationLookUp(
          this, [this] { return findInvitedPerson(m_invitationToken); },
          [this](const QJsonValue &invitation) { show(invitation); })
{
    shared<LoginSession>(); // follows every sign-in, also this one
    connect(&shared<AppLocaleController>(), &AppLocaleController::changed, this, &ScreenState::changed);
    // providerErrorText() also shows a look-up's lasting failure, which can come and go without
    // any change in this object.
    connect(&shared<FailedLookUps>(), &FailedLookUps::changed, this, &ScreenState::changed);
    // forgetOldFailure() emits the same signal again. That ends after one round, because the
    // failure is gone by then.
    connect(this, &ScreenState::changed, this, &SignUpScreenState::forgetOldFailure);
    m_appleLookUp.run();
}

QVariantList SignUpScreenState::form() const
{
    // Holds what the person can edit. A change of anything else, such as the invitation, leaves an
    // old failure standing.
    return {m_firstName, m_lastName, m_birthDay, m_birthMonth, m_birthYear, m_email, m_password, m_repeated, m_termsAccepted,
        m_privacyRead};
}

void SignUpScreenState::forgetOldFailure()
{
    if (m_action.busy || m_action.failure().isEmpty() || form() == m_submitted)
        return;
    m_action.clearFailure();
    Q_EMIT changed();
}

QString SignUpScreenState::providerErrorText() const
{
    // A failure belongs to the providers only while m_provider is set; errorText() tests the
    // opposite, so it doesn't show twice.
    const QString failure = m_provider.isEmpty() ? QString() : m_action.generalFailure();
    return failure.isEmpty() ? m_appleLookUp.lastingFailure() : failure;
}

void SignUpScreenState::findInvitation(const QString &token)
{
    // Stored first because the look-up reads the token from the member when it runs. Without a
    // token the status stays NotInvited.
    m_invitationToken = token.trimmed();
    if (m_invitationToken.isEmpty())
        return;
    m_invitationStatus = Searching;
    m_invitationLookUp.run();
}

void SignUpScreenState::show(const QJsonValue &invitation)
{
    m_invitationStatus = invitation.isObject() ? Invited : InvalidInvitation;
    if (!invitation.isObject())
        return;
    const auto text = [&invitation](const char *key) { return invitation[QLatin1String(key)].toString(); };
    m_invitation = {text("email"), text("org_name")};
    // The invitation's email replaces what was typed, whereas the name below is filled in only
    // when both name fields are blank.
    if (!m_invitation.email.isEmpty())
        m_email = m_invitation.email;
    // Joined and split at the first space, so a full name in one field is parted too: "Ana López
    // Ruiz" gives "Ana" and "López Ruiz". With no name at all, split() still yields one empty
    // string for takeFirst().
    QStringList name = (text("first_name") + ' ' + text("last_name")).simplified().split(' ');
    if (m_firstName.trimmed().isEmpty() && m_lastName.trimmed().isEmpty()) {
        m_firstName = name.takeFirst();
        m_lastName = name.join(' ');
    }
}

void SignUpScreenState::checkConsent() const
{
    // Both ways to an account need this, so visit() calls it without the rest of checkForm().
    if (m_termsAccepted && m_privacyRead)
        return;
    throw Refusal(
        [] { return tr("Para crear la cuenta tenés que aceptar los Términos de uso y leer la Política de privacidad."); });
}

void SignUpScreenState::checkForm() const
{
    // The password isn't trimmed: blanks are part of it.
    const QStringList needed{m_firstName.trimmed(), m_lastName.trimmed(), m_email.trimmed(), m_password};
    if (needed.contains(QString()))
        throw Refusal([] { return tr("Completá todos los campos"); });
    if (!isAcceptablePassword(m_password))
        throw Refusal([] { return tr("La contraseña no cumple con los requisitos."); }, "password");
    if (m_repeated != m_password)
        throw Refusal([] { return tr("Las contraseñas no coinciden"); }, "repeated");
    // Holds copies of the three numbers, so the refusal keeps speaking of the date that was sent
    // even if the fields change afterwards.
    const auto birthError = [day = m_birthDay, month = m_birthMonth, year = m_birthYear] {
        return validateBirthDate(day, month, year);
    };
    if (!birthError().isEmpty())
        throw Refusal(birthError);
    checkConsent();
}

// Call this only after checkForm(): the consent is written as given without looking at the two
// flags, and the birth date is taken as valid.
QJsonObject SignUpScreenState::metadata() const
{
    const QString firstName = m_firstName.trimmed();
    const QString lastName = m_lastName.trimmed();
    QJsonObject data{
        {"first_name", firstName},
        {"last_name", lastName},
        {"full_name", firstName + ' ' + lastName},
        {"birth_date", QDate(m_birthYear, m_birthMonth, m_birthDay).toString(Qt::ISODate)},
        {"legal_signup",
            QJsonObject{
                {"terms", true},
                {"privacy_read", true},
                {"language", shared<AppLocaleController>().language()},
                {"at", Clock::now().toUTC().toString(Qt::ISODateWithMs)},
            }},
    };
    if (!m_intendedRole.isEmpty())
        data["intended_role"] = m_intendedRole;
    return data;
}

void SignUpScreenState::submit()
{
    // While another attempt is running, its provider must stay, or its failure would show on the
    // wrong side.
    if (!m_action.busy)
        m_provider.clear();
    m_submitted = form();
    act(m_action, [this] { return createAccount(); }, passwordSignInErrorText);
}

Task<> SignUpScreenState::createAccount()
{
    // Comes before the attempt is counted and the captcha asked for, so an incomplete form costs
    // neither.
    checkForm();
    requireAuthAttempt();
    // The waiting begins before the signal goes out, so that an answer given at once isn't missed.
    auto captcha = nextSignal(this, &SignUpScreenState::captchaFinished);
    Q_EMIT captchaNeeded();
    const QVariant token = (co_await whileShown(std::move(captcha))).value_or(QVariant());
    // No token means that there is nothing to send, so the attempt ends here without an account.
    if (!token.isValid())
        throw FlowEnded{};
    // A copy, so that the verification screen gets the address that was signed up even if the
    // field is edited meanwhile.
    const QString email = m_email.trimmed();
    std::optional<Session> session;
    try {
        session = co_await whileShown(backend().auth().signUp(email, m_password, metadata(), token.toString()));
    } catch (const BackendError &error) {
        // Errors that belong to one field become refusals naming it; the rest go on to
        // passwordSignInErrorText.
        if (error.code == "user_already_exists" || error.code == "email_exists")
            throw Refusal([] { return tr("Ya hay una cuenta con este email: iniciá sesión."); }, "email");
        if (error.code == "weak_password")
            throw Refusal([error] { return passwordChangeErrorText(error); }, "password");
        throw;
    }
    // Without a session nobody is signed in yet, so the email has to be verified before goOn() can
    // read a profile.
    if (session)
        co_await goOn();
    else
        shared<Navigator>().push("EmailVerificationScreen.qml", {{"email", email}, {"afterSignUp", true}});
}

void SignUpScreenState::signUpWith(const QString &provider)
{
    if (!m_action.busy)
        m_provider = provider;
    m_submitted = form();
    // The leading colons pick the free function rather than the member of the same name.
    act(m_action, [this, provider] { return visit(provider); }, ::providerErrorText);
}

Task<> SignUpScreenState::visit(QString provider)
{
    checkConsent();
    requireAuthAttempt();
    if (!co_await whileShown(signInWithBrowser(provider)))
        throw Refusal([] { return tr("No se pudo completar el registro"); });
    // Has to come before goOn(), which reads the role back from the profile.
    co_await whileShown(keepIntendedRole());
    co_await goOn();
}

/// An identity provider may bring back somebody who has long had an account, and settled what to be here.
Task<> SignUpScreenState::keepIntendedRole()
{
    if (m_intendedRole.isEmpty() || isStepUpRequired())
        co_return;
    try {
        auto profile = backend().from("profiles").select("id").eq("id", backend().currentUserId());
        // Limits the update to profiles whose questions are still open, so a settled account keeps
        // its role. Null is named separately because a test for false doesn't match it.
        profile.anyOf("onboarding_completed.is.null,onboarding_completed.is.false");
        co_await profile.update({{"intended_role", m_intendedRole}});
    } catch (const std::exception &error) {
        // The sign-up goes on regardless: goOn() passes the role along for a profile that names
        // none.
        debugLog("ONBOARDING", QString("no se pudo guardar el rol elegido: ") + error.what());
    }
}

Task<> SignUpScreenState::goOn()
{
    beginWith(co_await whileShown(decideScreenAfterSignUp(m_intendedRole)));
}

#include "moc_signupscreen.cpp"
