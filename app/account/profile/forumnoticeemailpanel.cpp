/*
 * Reads and changes whether forum notices are mailed, and to which address. Turning them on or
 * off, or emptying the address, goes through save(); a new address goes through askForCode(),
 * which sets m_pendingEmail, and then sendCode(), which confirms it. The service's answers reach
 * the fields through show().
 */
#include "forumnoticeemailpanel.h"

#include "applocalecontroller.h"
#include "backendclient.h"
#include "once.h"
#include "snackbars.h"

#include <QRegularExpression>

ForumNoticeEmailPanelState::ForumNoticeEmailPanelState()
{
    connect(&shared<AppLocaleController>(), &AppLocaleController::changed, this, &ForumNoticeEmailPanelState::changed);
    reload();
}

void ForumNoticeEmailPanelState::show(const QJsonValue &preferences)
{
    const bool isTyped = typedAddress() != m_noticeEmail;
    m_noticeEmail = preferences["notice_email"].toString();
    if (!isTyped)
        m_address = m_noticeEmail;
    m_loginEmail = preferences["login_email"].toString();
    m_enabled = !preferences["email_opt_out"].toBool();
}

void ForumNoticeEmailPanelState::reload()
{
    read(m_reading, backend().call("get_forum_notice_prefs"), [this](const QJsonValue &preferences) { show(preferences); });
}

void ForumNoticeEmailPanelState::change(const std::function<Task<>()> &task)
{
    // Before the first reading m_enabled is just its default, and saving it could overwrite the
    // real choice.
    if (m_reading.loaded)
        act(m_saving, task);
}

Task<> ForumNoticeEmailPanelState::save(std::optional<QString> noticeEmail, bool enabled)
{
    // The switch shows its new position at once and goes back if the saving fails.
    const bool before = std::exchange(m_enabled, enabled);
    Q_EMIT changed();
    try {
        // No value means "keep the stored address", while an empty string means "use the account's
        // own". The call below writes both settings, so the address to keep is read afresh.
        if (!noticeEmail) // it may have been changed on another computer
            noticeEmail = (co_await whileShown(backend().call("get_forum_notice_prefs")))["notice_email"].toString();
        show(co_await whileShown(
            backend().call("set_forum_notice_prefs", {{"p_notice_email", *noticeEmail}, {"p_email_opt_out", !enabled}})));
    } catch (const std::exception &) {
        m_enabled = before;
        throw;
    }
    snackBars().show(tr("Preferencias guardadas."));
}

void ForumNoticeEmailPanelState::changeAddress()
{
    // QString() arrives in save() as an empty address, not as a missing one. Going back to the
    // account's own address needs no code.
    change([this] { return typedAddress().isEmpty() ? save(QString(), m_enabled) : askForCode(); });
}

Task<> ForumNoticeEmailPanelState::askForCode()
{
    static const QRegularExpression form("^[^\\s@]+@[^\\s@]+\\.[a-zA-Z]{2,}$");
    const Refusal invalidAddress([] { return tr("Escribí un email válido."); }, "address");
    const QString email = typedAddress();
    if (!form.match(email).hasMatch())
        throw invalidAddress;
    const QJsonValue answer = co_await whileShown(backend().invoke("forum-notice-email-verify", {{"email", email}}));
    const QString reason = answer["reason"].toString();
    if (reason == "invalid_email")
        throw invalidAddress;
    if (reason == "rate_limited")
        throw Refusal([] { return tr("Pediste varios códigos seguidos. Esperá un momento y probá de nuevo."); });
    if (!answer["ok"].toBool())
        throw Refusal([] { return tr("No se pudo enviar el código. Probá de nuevo."); });
    // Set after the service has accepted the request, so a refused address does not lead to the
    // code entry.
    m_code.clear();
    m_pendingEmail = email;
}

Task<> ForumNoticeEmailPanelState::sendCode()
{
    static const QRegularExpression form("^[0-9]{6}$");
    const Refusal invalidCode([] { return tr("El código no es correcto. Son los 6 dígitos que te mandamos."); }, "code");
    const QString code = m_code.simplified().remove(' '); // as in a pasted "123 456"
    if (!form.match(code).hasMatch())
        throw invalidCode;
    // Copied because cancel() can clear m_pendingEmail while the calls below are waiting.
    const QString email = m_pendingEmail;
    QJsonValue answer;
    const auto send = [&]() -> Task<> {
        try {
            answer = co_await whileShown(backend().call("forum_notice_email_confirm", {{"p_code", code}}));
        } catch (const BackendError &error) {
            if (error.hint == "code_expired")
                throw Refusal([] { return tr("El código venció. Pedí uno nuevo."); }, "code");
            throw;
        }
        if (!answer["ok"].toBool())
            throw invalidCode;
    };
    // If the confirmation went through but its answer was lost, the stored address shows it. Both
    // functions leave their result in `answer`, which show() reads afterwards.
    const auto isStored = [&]() -> Task<bool> { // a code works only once
        answer = co_await whileShown(backend().call("get_forum_notice_prefs"));
        co_return answer["notice_email"].toString() == email;
    };
    co_await once("notice address " + email, send, isStored);
    m_pendingEmail.clear();
    show(answer);
    // show() keeps a typed address that differs from the stored one, so the field is set to the
    // confirmed address here.
    m_address = m_noticeEmail;
    snackBars().show(tr("Preferencias guardadas."));
}

void ForumNoticeEmailPanelState::cancel()
{
    m_pendingEmail.clear();
    m_address = m_noticeEmail;
    m_saving.clearFailure();
    Q_EMIT changed();
}

#include "moc_forumnoticeemailpanel.cpp"
