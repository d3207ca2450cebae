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
#include "onboardingsteps.h"
#include "ratelimit.h"
#include "signinscreen.h"

SignUpScreenState::SignUpScreenState()
    : m_appleLookUp(this, "[AUTH] no se pudo leer qué proveedores hay:", [this] { return askForApple(); }),
      m_invitationLookUp(this, "[ONBOARDING] no se pudo leer la invitación:", [this] { return resolveInvitation(); })
{
    shared<LoginSession>(); // follows every sign-in, also this one
    connect(&shared<AppLocaleController>(), &AppLocaleController::changed, this, &ScreenState::changed);
    connect(&m_appleLookUp, &LookUp::changed, this, &ScreenState::changed);
    m_appleLookUp.start();
}

Task<> SignUpScreenState::askForApple()
{
    m_appleOffered = co_await whileShown(isAppleOffered());
    Q_EMIT changed();
}

void SignUpScreenState::findInvitation(const QString &token)
{
    m_invitationToken = token.trimmed();
    if (m_invitationToken.isEmpty())
        return;
    m_invitationStatus = Searching;
    Q_EMIT changed();
    m_invitationLookUp.start();
}

Task<> SignUpScreenState::resolveInvitation()
{
    QJsonValue row;
    try {
        row = (co_await whileShown(backend().call("resolve_invite_token", {{"p_token", m_invitationToken}})))[0];
    } catch (const BackendError &error) {
        if (error.isOutage())
            throw;
    }
    m_invitationStatus = row.isObject() ? Invited : InvalidInvitation;
    if (row.isObject()) {
        m_invitation = {row["email"].toString(), row["org_name"].toString()};
        if (!m_invitation.email.isEmpty())
            m_email = m_invitation.email;
        QStringList name = (row["first_name"].toString() + ' ' + row["last_name"].toString()).simplified().split(' ');
        if (m_firstName.trimmed().isEmpty() && m_lastName.trimmed().isEmpty()) {
            m_firstName = name.takeFirst();
            m_lastName = name.join(' ');
        }
    }
    Q_EMIT changed();
}

SignUpScreenState::Error SignUpScreenState::consentError() const
{
    if (m_termsAccepted && m_privacyRead)
        return {};
    return [] {
        return tr("Para crear la cuenta tenés que aceptar los Términos de uso y leer la Política de privacidad.");
    };
}

SignUpScreenState::Error SignUpScreenState::formError() const
{
    const QStringList needed{m_firstName.trimmed(), m_lastName.trimmed(), m_email.trimmed(), m_password};
    if (needed.contains(QString()))
        return [] { return tr("Completá todos los campos"); };
    if (!isAcceptablePassword(m_password))
        return [] { return tr("La contraseña no cumple con los requisitos."); };
    if (m_repeated != m_password)
        return [] { return tr("Las contraseñas no coinciden"); };
    const auto birthError = [day = m_birthDay, month = m_birthMonth, year = m_birthYear] {
        return validateBirthDate(day, month, year);
    };
    return birthError().isEmpty() ? consentError() : birthError;
}

void SignUpScreenState::rest(const Error &error)
{
    m_error = error;
    m_busy = false;
    m_provider.clear();
    Q_EMIT changed();
}

static QString tooManyAttempts()
{
    return SignUpScreenState::tr("Demasiados intentos. Esperá unos minutos antes de reintentar.");
}

void SignUpScreenState::submit()
{
    if (m_busy)
        return;
    if (const Error error = formError())
        return rest(error);
    if (!tryConsumeAuthAttempt())
        return rest(tooManyAttempts);
    rest({});
    m_busy = true;
    Q_EMIT changed();
    Q_EMIT captchaNeeded();
}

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

static QString refusalText(const BackendError &error)
{
    if (isCaptchaFailure(error))
        return SignUpScreenState::tr("No se pudo completar la verificación de seguridad. Intentá de nuevo.");
    const bool refused = error.kind == BackendError::Kind::Auth && !error.isOutage();
    return refused && !error.message.isEmpty() ? error.message : authErrorUserText(error);
}

Task<> SignUpScreenState::createAccount(QString captchaToken)
{
    const QString email = m_email.trimmed();
    try {
        auto &auth = backend().auth();
        if (co_await whileShown(auth.signUp(email, m_password, metadata(), captchaToken)))
            co_return co_await goOn();
    } catch (const BackendError &error) {
        co_return rest([error] { return refusalText(error); });
    }
    shared<Navigator>().push("EmailVerificationScreen.qml", {{"email", email}, {"afterSignUp", true}});
    rest({});
}

Task<> SignUpScreenState::visit(QString provider)
{
    if (m_busy)
        co_return;
    if (const Error error = consentError())
        co_return rest(error);
    if (!tryConsumeAuthAttempt())
        co_return rest(tooManyAttempts);
    rest({});
    m_busy = true;
    m_provider = provider;
    Q_EMIT changed();
    try {
        if (!co_await whileShown(signInWithBrowser(provider)))
            co_return rest([] { return tr("No se pudo completar el registro"); });
    } catch (const BackendError &error) {
        co_return rest([error] { return browserSignInErrorText(error); });
    }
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
        profile.anyOf("onboarding_completed.is.null,onboarding_completed.is.false");
        co_await profile.update({{"intended_role", m_intendedRole}});
    } catch (const BackendError &error) {
        debugLog("ONBOARDING", QString("no se pudo guardar el rol elegido: ") + error.what());
    }
}

Task<> SignUpScreenState::goOn()
{
    beginWith(co_await whileShown(decideScreenAfterSignUp(m_intendedRole)));
}
