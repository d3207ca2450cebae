#include "forumnoticeemailpanel.h"

#include "applocalecontroller.h"
#include "applog.h"
#include "backendclient.h"
#include "snackbars.h"

#include <QRegularExpression>

static QString generalError()
{
    return ForumNoticeEmailPanelState::tr("No se pudo guardar. Probá de nuevo.");
}

static QString invalidAddress()
{
    return ForumNoticeEmailPanelState::tr("Escribí un email válido.");
}

static QString invalidCode()
{
    return ForumNoticeEmailPanelState::tr("El código no es correcto. Son los 6 dígitos que te mandamos.");
}

ForumNoticeEmailPanelState::ForumNoticeEmailPanelState()
{
    connect(&shared<AppLocaleController>(), &AppLocaleController::changed, this, &ForumNoticeEmailPanelState::changed);
    reload();
}

void ForumNoticeEmailPanelState::begin()
{
    m_busy = true;
    m_error = {};
    Q_EMIT changed();
}

void ForumNoticeEmailPanelState::rest(const Error &error)
{
    m_busy = false;
    m_error = error;
    Q_EMIT changed();
}

void ForumNoticeEmailPanelState::show(const QJsonValue &preferences)
{
    m_noticeEmail = preferences["notice_email"].toString();
    m_loginEmail = preferences["login_email"].toString();
    m_enabled = !preferences["email_opt_out"].toBool();
    m_address = m_noticeEmail;
}

Task<> ForumNoticeEmailPanelState::load()
{
    if (m_busy)
        co_return;
    begin();
    try {
        show(co_await whileShown(backend().call("get_forum_notice_prefs")));
        m_loaded = true;
        rest();
    } catch (const BackendError &error) {
        debugLog("FORO-AVISOS", "leer: " + error.message);
        rest([error] { return errorUserText(error); });
    }
}

Task<> ForumNoticeEmailPanelState::save(QString noticeEmail, bool enabled)
{
    if (m_busy || !m_loaded)
        co_return;
    const bool before = std::exchange(m_enabled, enabled);
    begin();
    try {
        show(co_await whileShown(backend().call(
            "set_forum_notice_prefs", {{"p_notice_email", noticeEmail}, {"p_email_opt_out", !enabled}})));
        rest();
        snackBars().show(tr("Preferencias guardadas."));
    } catch (const BackendError &error) {
        debugLog("FORO-AVISOS", "guardar: " + error.message);
        m_enabled = before;
        rest([error] { return errorUserText(error); });
    }
}

void ForumNoticeEmailPanelState::changeAddress()
{
    runDetached(typedAddress().isEmpty() ? save({}, m_enabled) : askForCode());
}

Task<> ForumNoticeEmailPanelState::askForCode()
{
    static const QRegularExpression form("^[^\\s@]+@[^\\s@]+\\.[a-zA-Z]{2,}$");
    const QString email = typedAddress();
    if (m_busy || !m_loaded)
        co_return;
    if (!form.match(email).hasMatch())
        co_return rest(invalidAddress);
    begin();
    try {
        const QJsonValue answer =
            co_await whileShown(backend().invoke("forum-notice-email-verify", {{"email", email}}));
        const QString reason = answer["reason"].toString();
        if (answer["ok"].toBool()) {
            m_code.clear();
            m_pendingEmail = email;
            rest();
        } else if (reason == "invalid_email") {
            rest(invalidAddress);
        } else if (reason == "rate_limited") {
            rest([] { return tr("Pediste varios códigos seguidos. Esperá un momento y probá de nuevo."); });
        } else {
            rest(generalError);
        }
    } catch (const BackendError &error) {
        debugLog("FORO-AVISOS", "código: " + error.message);
        rest([error] { return errorUserText(error); });
    }
}

Task<> ForumNoticeEmailPanelState::sendCode()
{
    static const QRegularExpression form("^[0-9]{6}$");
    const QString code = m_code.trimmed();
    if (m_busy)
        co_return;
    if (!form.match(code).hasMatch())
        co_return rest(invalidCode);
    begin();
    try {
        const QJsonValue answer = co_await whileShown(backend().call("forum_notice_email_confirm", {{"p_code", code}}));
        if (!answer["ok"].toBool())
            co_return rest(invalidCode);
        m_pendingEmail.clear();
        show(answer);
        rest();
        snackBars().show(tr("Preferencias guardadas."));
    } catch (const BackendError &error) {
        debugLog("FORO-AVISOS", "confirmar: " + error.message);
        if (error.hint == "code_expired")
            rest([] { return tr("El código venció. Pedí uno nuevo."); });
        else
            rest([error] { return errorUserText(error); });
    }
}

void ForumNoticeEmailPanelState::cancel()
{
    m_pendingEmail.clear();
    m_address = m_noticeEmail;
    rest();
}
