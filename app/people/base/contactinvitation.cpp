/*
 * Invites a contact over a channel and words what goes wrong. A failure shows itself in two ways:
 * as an exception from sendContactInvite, for contactInviteErrorText, or within a result that came
 * back normally, which has to be put to inviteProblem. The latter makes an error of the reason, so
 * that one table of texts serves both.
 */
#include "contactinvitation.h"

#include "backendclient.h"
#include "fields.h"
#include "refusal.h"
#include "refusedanswer.h"

#include <QUrl>

static const RefusalTexts refusals{"ContactInvitation",
    {
        {"phone_required", QT_TRANSLATE_NOOP("ContactInvitation", "El contacto no tiene teléfono cargado.")},
        {"not_authorized", QT_TRANSLATE_NOOP("ContactInvitation", "No tenés permiso sobre este contacto.")},
        {"already_registered", QT_TRANSLATE_NOOP("ContactInvitation", "El contacto ya está registrado.")},
        {"contact_not_found", QT_TRANSLATE_NOOP("ContactInvitation", "El contacto no existe.")},
        {"email_send_failed", QT_TRANSLATE_NOOP("ContactInvitation", "No se pudo enviar el email.")},
        {"email_not_configured",
            QT_TRANSLATE_NOOP("ContactInvitation", "El envío por email todavía no está configurado. Usá \"Copiar enlace\".")},
        {"email_quota_exceeded",
            QT_TRANSLATE_NOOP("ContactInvitation",
                "Hoy ya no se pueden mandar más emails desde la plataforma. Usá \"Copiar enlace\" o probá mañana.")},
        {"rate_limited",
            QT_TRANSLATE_NOOP(
                "ContactInvitation", "Mandaste muchas invitaciones seguidas. Esperá un rato o usá \"Copiar enlace\".")},
        {"daily_limit",
            QT_TRANSLATE_NOOP("ContactInvitation",
                "Llegaste al tope diario de invitaciones por email. Mañana se renueva; mientras tanto usá \"Copiar enlace\".")},
        {"invalid_channel", QT_TRANSLATE_NOOP("ContactInvitation", "Canal de invitación inválido.")},
    },
    QT_TRANSLATE_NOOP("ContactInvitation", "No se pudo enviar la invitación.")};

Task<ContactInviteResult> sendContactInvite(QString channel, QString contactId)
{
    QJsonObject answer;
    try {
        answer =
            requireObject(co_await backend().invoke("send-contact-invite", {{"contact_id", contactId}, {"channel", channel}}));
    } catch (const std::exception &error) {
        // Nothing that is stored tells an e-mail from a link that was copied. Nobody minds a second one.
        if (channel != "email" || !mayBeDone(error))
            throw;
        // The e-mail may have gone out, so saying that it failed could be untrue. Other channels,
        // and errors for which mayBeDone is false, keep their own exception.
        throw Refusal([] {
            return QCoreApplication::translate(
                "ContactInvitation", "Se cortó la conexión y no sabemos si el email salió. Si no le llega, mandale otro.");
        });
    }
    // Having a result doesn't mean success yet: a missing "sent" simply reads as false.
    co_return {
        .link = textOf(answer.value("link")),
        .whatsAppUrl = textOf(answer.value("whatsapp_url")),
        .sent = answer.value("sent").toBool(),
        .reason = textOf(answer.value("reason")),
    };
}

QString contactInviteErrorText(const std::exception &error)
{
    return refusals.textFor(error);
}

QString inviteProblem(const QString &channel, const ContactInviteResult &result)
{
    // An e-mail must have been sent, WhatsApp needs an https address to open, and any other
    // channel just needs the link. So a "whatsapp" result with a link but no whatsAppUrl is a
    // problem.
    const bool isReady = channel == "email" ? result.sent
        : channel == "whatsapp"             ? QUrl(result.whatsAppUrl).scheme() == "https"
                                            : !result.link.isEmpty();
    // An unsent e-mail without a reason gets the general text for e-mails, while one with
    // "daily_limit" keeps that. Other channels pass an empty reason on as it is.
    const QString reason = result.reason.isEmpty() && channel == "email" ? "email_send_failed" : result.reason;
    // The error is made only to look up its text and is never thrown.
    return isReady ? QString() : contactInviteErrorText(BackendError(BackendError::Kind::Function, reason, {}, 400));
}
