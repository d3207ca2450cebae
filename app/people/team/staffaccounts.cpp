/*
 * Creates accounts for staff through edge functions, makes new passwords for them and words the
 * outcomes and failures. Creating can end in a new account, an invitation, a pending request or an
 * existing membership, and flags in the result tell which. When no answer tells, the outcome is
 * worked out by comparing staff and invitations from before and after. The error texts separate
 * what a function said from failures on the way.
 */
#include "staffaccounts.h"

#include "allrows.h"
#include "fields.h"
#include "once.h"
#include "refusedanswer.h"
#include "staffmember.h"

namespace {
// Gives the free functions here a tr() in the same context that the refusal texts are marked with.
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(StaffAccounts)
};

/// An edge function refuses with a code or with a sentence; anything else went wrong on the way.
std::optional<QString> refusalOf(const std::exception &failure)
{
    // An empty code is still a refusal, which is why the result is an optional and not just a
    // text.
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    return error && error->kind == BackendError::Kind::Function ? std::optional(error->code) : std::nullopt;
}
}

QString InstructorAccount::text() const
{
    // The first matching flag decides, so the order matters. A lost password comes first because
    // it calls for action on the member's row.
    if (passwordLost) {
        return Texts::tr("La cuenta de %1 quedó creada, pero su contraseña no llegó porque se cortó la conexión. Generale una "
                         "nueva con \"Regenerar contraseña\", en su fila.")
            .arg(email);
    }
    if (alreadyMember)
        return Texts::tr("%1 ya es parte del equipo de tu institución.").arg(email);
    if (requestPending)
        return Texts::tr("%1 ya pidió sumarse a tu institución: aprobá su solicitud en Solicitudes recibidas.").arg(email);
    // Must come before the plain invitation: without an answer emailSent is merely false by
    // default, and the text below would claim that the mail hadn't gone out.
    if (invited && answerLost) {
        return Texts::tr("Ese email ya tenía cuenta en Tavello: quedó invitado. Se suma al equipo cuando acepte, desde el mail o "
                         "desde la app, en Vínculos.");
    }
    if (invited) {
        return emailSent ? Texts::tr("Ese email ya tenía cuenta en Tavello: le enviamos una invitación. Se suma al "
                                     "equipo cuando la acepte.")
                         : Texts::tr("Ese email ya tenía cuenta en Tavello: quedó invitado, pero el mail no salió. "
                                     "Puede aceptar desde la app, en Vínculos.");
    }
    return emailSent ? Texts::tr("La cuenta queda pendiente de activación: le enviamos a %1 un código. Hasta que lo "
                                 "ingrese, la contraseña no abre sesión.")
                           .arg(email)
                     : Texts::tr("La cuenta queda pendiente de activación y el mail con el código no salió. La persona "
                                 "puede pedir uno nuevo desde la pantalla de activación del login.");
}

Task<InstructorAccount> createInstructorAccount(QString institutionId, NewInstructor person)
{
    const QString email = person.email.trimmed();
    // Filled by send() from the answer, or by isMade() from what can be seen afterwards.
    InstructorAccount account{.email = email};
    const auto send = [&]() -> Task<> {
        const QJsonObject answer = requireObject(co_await backend().invoke("create-instructor-account",
            {{"email", email}, {"firstName", person.firstName.trimmed()}, {"lastName", person.lastName.trimmed()},
                {"phone", person.phone}, {"organizationId", institutionId}, {"role", person.role}}));
        // Replaces the whole result, so flags from a comparison don't linger. An answer without an
        // address keeps the one that was typed, trimmed.
        account = {
            .email = answer["email"].toString(email),
            .password = answer["password"].toString(),
            .alreadyMember = answer["alreadyMember"].toBool(),
            .requestPending = answer["requestPending"].toBool(),
            .invited = answer["invited"].toBool(),
            .emailSent = answer["emailSent"].toBool(),
        };
    };
    const auto look = [&]() -> Task<QJsonValue> {
        // The service may hold the address in other letter case than it was typed.
        const auto isTheirs = [&email](const QString &other) { return other.compare(email, Qt::CaseInsensitive) == 0; };
        auto invitations = backend().from("organization_membership_requests");
        invitations.select("id, user:profiles!organization_membership_requests_user_id_fkey(email)");
        // Narrowed to open invitations from this institution for this very role, so one for
        // another role isn't taken for the result.
        invitations.eq("organization_id", institutionId)
            .eq("initiated_by", "institution")
            .eq("status", "pending")
            .eq("role", person.role);
        QJsonArray invited;
        for (const QJsonValue &invitation : co_await allRows(invitations)) {
            if (isTheirs(invitation["user"]["email"].toString()))
                invited.append(invitation["id"]);
        }
        const QList<StaffMember> staff = co_await loadStaff(institutionId);
        const bool isMember = std::ranges::any_of(staff, isTheirs, &StaffMember::email);
        co_return QJsonObject{{"isMember", isMember}, {"invited", invited}};
    };
    // Judges by what has changed between two looks. Not a member and no invitation before, a
    // member now: the account was created and its password lost. With an invitation before, the
    // person has joined by accepting it. No member but another list of invitations, say from [] to
    // ["a"]: invited, with the answer lost. No change at all clears the flags and returns false.
    const auto isMade = [&](const QJsonValue &before, const QJsonValue &now) {
        const bool hasJoined = now["isMember"] != before["isMember"], wasInvited = !before["invited"].toArray().isEmpty();
        account.alreadyMember = hasJoined && wasInvited; // with an account of their own
        account.passwordLost = hasJoined && !wasInvited;
        account.invited = account.answerLost = !hasJoined && now["invited"] != before["invited"];
        return hasJoined || account.invited;
    };
    // The key holds institution and address, so accounts for different people or institutions are
    // separate actions.
    co_await detached::onceSince("account " + institutionId + ' ' + email, look, send, isMade);
    co_return std::move(account);
}

Task<QString> regeneratePassword(QString institutionId, QString userId)
{
    // The request carries no password: the function makes it up, and this answer is where it is
    // handed over.
    const QJsonObject answer = requireObject(
        co_await backend().invoke("regenerate-user-password", {{"userId", userId}, {"organizationId", institutionId}}));
    co_return required(answer, "password");
}

static const RefusalTexts refusals{"StaffAccounts",
    {
        {"rate_limited", QT_TRANSLATE_NOOP("StaffAccounts", "Diste de alta muchas cuentas seguidas. Esperá un rato y seguí.")},
        {"Forbidden", QT_TRANSLATE_NOOP("StaffAccounts", "No tenés permiso sobre esta institución.")},
        {"Unauthorized", QT_TRANSLATE_NOOP("StaffAccounts", "No tenés permiso sobre esta institución.")},
        {"Invalid phone", QT_TRANSLATE_NOOP("StaffAccounts", "El teléfono debe tener formato válido.")},
    }};

QString instructorAccountErrorText(const std::exception &error)
{
    const std::optional<QString> said = refusalOf(error);
    // Nothing was said by the function itself, so the general texts fit.
    if (!said)
        return errorUserText(error);
    // The texts for these accounts go before the general ones; the first that isn't empty wins.
    for (const QString &known : {refusals.find(error), backendErrorUserText(error)}) {
        if (!known.isEmpty())
            return known;
    }
    // A space marks a sentence, which may be shown if textForPeople() yields something for it. A
    // bare code such as "some_code" goes in brackets below. An empty one is caught here, or the
    // brackets would be empty.
    if (said->isEmpty() || said->contains(' '))
        return textForPeople(*said).isEmpty() ? Texts::tr("No se pudo crear la cuenta.") : textForPeople(*said);
    return Texts::tr("No se pudo crear la cuenta (%1).").arg(*said);
}

QString passwordErrorText(const std::exception &error)
{
    // Checked first, because the old password may already be void although the call failed, and a
    // general text wouldn't say so.
    if (mayBeDone(error)) {
        return Texts::tr(
            "No llegó la respuesta: la contraseña anterior puede haber dejado de servir. Generá otra para pasársela.");
    }
    const std::optional<QString> said = refusalOf(error);
    const QString known = backendErrorUserText(error);
    // What isn't a refusal by the function, or has a general text, is worded the general way. That
    // leaves the function's own words, with a plain sentence as the fallback.
    if (!said || !known.isEmpty())
        return errorUserText(error);
    return textForPeople(*said).isEmpty() ? Texts::tr("No se pudo regenerar la contraseña.") : textForPeople(*said);
}
