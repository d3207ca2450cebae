/*
 * Turns a caught failure into the Spanish sentence that the user reads. Fixed texts are looked up
 * by code first, those of the call before the common ones; sign-in refusals have their own chain
 * of cases, which ends in a general sentence. errorUserText() never shows the backend's own words
 * except for the kind State, while backendErrorOrConnectionText() also lets them through when
 * textForPeople() takes them for a sentence meant for a person.
 */
#include "backenderror.h"
#include "refusal.h"
#include "refusedanswer.h"

#include <QRegularExpression>

namespace {

// Meanings that hold for whichever call failed. A call that needs another wording for one of these
// codes brings it in its own `texts`, which are asked first.
const RefusalTexts commonTexts{"ErrorTexts",
    {
        {"agreement_course_not_eligible",
            QT_TRANSLATE_NOOP("ErrorTexts",
                "Esta propuesta ya no se puede aceptar: el curso tiene que ser un borrador personal del instructor que "
                "la envió.")},
        {"videos_in_use",
            QT_TRANSLATE_NOOP("ErrorTexts", "Hay videos que se usan en un curso. Sacalos del curso antes de borrarlos.")},
        {"video_in_use", QT_TRANSLATE_NOOP("ErrorTexts", "El video se usa en un curso. Sacalo del curso antes de borrarlo.")},
        {"video_not_in_course_team", QT_TRANSLATE_NOOP("ErrorTexts", "El video no es de nadie del equipo de este curso.")},
        {"mfa_required",
            QT_TRANSLATE_NOOP("ErrorTexts",
                "Tenés la verificación en dos pasos activa: ingresá el código para continuar (cerrá sesión y volvé a "
                "entrar).")},
        {"not_authenticated", QT_TRANSLATE_NOOP("ErrorTexts", "Tu sesión se cerró. Volvé a iniciar sesión.")},
        {"not_authorized", QT_TRANSLATE_NOOP("ErrorTexts", "No tenés permisos para hacer esto.")},
        {"not_found", QT_TRANSLATE_NOOP("ErrorTexts", "No lo encontramos: puede que ya no exista.")},
        {"rate_limited", QT_TRANSLATE_NOOP("ErrorTexts", "Demasiados intentos. Esperá unos minutos antes de reintentar.")},
    }};

// Gives an empty text for a refusal it doesn't know, and leaves the general sentence to
// authErrorUserText(). The message is compared in lower case, so the phrases looked for here must
// be written that way.
QString authRefusalText(const BackendError &error)
{
    const QString code = error.code;
    const QString message = error.message.toLower();
    if (code == "mfa_verification_failed" || code == "mfa_verification_rejected" || message.contains("invalid totp")) {
        return ErrorTexts::tr("El código no es correcto. Usá el que muestra ahora tu app (cambia cada 30 segundos) y "
                              "revisá que la hora de tu "
                              "celular esté en automático.");
    }
    if (code == "mfa_challenge_expired" || (message.contains("challenge") && message.contains("expired")))
        return ErrorTexts::tr("El código venció. Ingresá el código nuevo que muestra tu app.");
    if (code == "mfa_totp_enroll_not_enabled" || code == "mfa_totp_verify_not_enabled")
        return ErrorTexts::tr("La verificación en dos pasos no está habilitada en el servidor. Avisá a soporte.");
    if (code == "mfa_factor_not_found")
        return ErrorTexts::tr("No encontramos tu app de autenticación registrada. Cerrá sesión y volvé a entrar.");
    if (code == "mfa_factor_name_conflict" || code == "too_many_enrolled_mfa_factors")
        return ErrorTexts::tr("Ya hay una app de autenticación registrada en tu cuenta. Recargá la pantalla e intentá de nuevo.");
    if (code == "insufficient_aal")
        return ErrorTexts::tr("Primero tenés que confirmar con el código de tu app de autenticación.");
    // Comes after the second-factor codes, so that one of those keeps its more exact text even
    // with status 429.
    if (error.status == 429 || code.contains("rate_limit"))
        return ErrorTexts::tr("Demasiados intentos. Esperá unos minutos antes de reintentar.");
    if (code == "user_banned")
        return ErrorTexts::tr("Tu cuenta está suspendida: no podés entrar hasta que Tavello la reactive.");
    if (code == "session_missing" || code == "session_not_found" || code == "refresh_token_not_found")
        return ErrorTexts::tr("Tu sesión se cerró. Volvé a iniciar sesión.");
    return {};
}

}

QString backendErrorUserText(const std::exception &failure)
{
    // The call's own texts win. Without any, or when they don't have this failure, the common ones
    // answer, and an empty result means that neither knows it.
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    const QString own = error && error->texts ? error->texts->find(failure) : QString();
    return own.isEmpty() ? commonTexts.find(failure) : own;
}

bool isCaptchaFailure(const std::exception &error)
{
    // what() holds both the code and the message of a BackendError, so the word is found in either
    // one.
    return QByteArray(error.what()).toLower().contains("captcha");
}

QString authErrorUserText(const std::exception &failure)
{
    if (const auto *refusal = dynamic_cast<const Refusal *>(&failure))
        return refusal->text();
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    // Asked before the kind, because a Connection error can carry a status too: an answer that
    // broke off after a 502 is the server's trouble, not that of the user's internet.
    if (error && error->status >= 500)
        return ErrorTexts::tr("El servidor tiene un problema. Probá de nuevo en unos minutos.");
    if (error && error->kind == BackendError::Kind::Connection)
        return ErrorTexts::tr("No hay conexión con el servidor. Revisá tu internet y probá de nuevo.");
    const QString text = error ? authRefusalText(*error) : QString();
    // Also reached by exceptions that are neither a Refusal nor a BackendError.
    return text.isEmpty() ? ErrorTexts::tr("No se pudo completar la operación. Probá de nuevo.") : text;
}

/// Some refusals of the service are written for who programs.
static bool isEnglish(const QString &said)
{
    static const QRegularExpression english(
        "\\b(the|you|your|is|are|was|with|of|to|not|must|already|invalid|missing|failed|found|expired|exceeded|denied|forbidden)\\b",
        QRegularExpression::CaseInsensitiveOption);
    static const QRegularExpression spanish(
        "[áéíóúñ]|\\b(el|la|los|las|un|una|de|del|que|tu|ya|se|es|para|por|con)\\b", QRegularExpression::CaseInsensitiveOption);
    // One Spanish word or accent outweighs the English ones. "User not found" is English; "El
    // token is invalid" isn't, because of "el". A text with no word from either list doesn't count
    // as English and may be shown.
    return said.contains(english) && !said.contains(spanish);
}

QString textForPeople(const QString &said)
{
    // Heeds capitals, unlike the two patterns of isEnglish(): "Permission denied for table" passes
    // here and is caught there by "denied".
    static const QRegularExpression ofDatabase(
        "violates|constraint|\\b(relation|column|function|syntax|missing)\\b|does not exist|permission denied|invalid input");
    // Without a space inside it is taken for a code: "not_found" gives an empty text.
    return said.trimmed().contains(' ') && !said.contains(ofDatabase) && !isEnglish(said) ? said.trimmed() : QString();
}

QString backendErrorOrConnectionText(const std::exception &failure)
{
    if (dynamic_cast<const Refusal *>(&failure))
        return errorUserText(failure);
    // A fixed text goes before the backend's words, even when those are fit to be shown.
    if (const QString known = backendErrorUserText(failure); !known.isEmpty())
        return known;
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    // Whatever isn't a BackendError falls through to the sentence about the connection, just like
    // a Connection error.
    if (error && error->kind != BackendError::Kind::Connection) {
        const QString said = textForPeople(error->message);
        return said.isEmpty() ? authErrorUserText(failure) : said;
    }
    return ErrorTexts::tr("No se pudo conectar con el servidor. Revisá tu conexión y probá de nuevo.");
}

QString errorUserText(const std::exception &failure)
{
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    // These messages are already written for the user, so they go before every table. One with an
    // empty message goes on: a download's "http_status" with 503 gets the text for server trouble,
    // unless a table has its code.
    if (error && error->kind == BackendError::Kind::State && !error->message.isEmpty())
        return error->message;
    const QString known = backendErrorUserText(failure);
    return known.isEmpty() ? authErrorUserText(failure) : known;
}
