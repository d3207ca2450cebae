/*
 * Builds the page with the captcha challenge and turns the messages it sends back into one result.
 * A token ends the check through finish(), while an error or an expiry only sets a text, after
 * which retry() can ask for a reload. giveUp() ends it without a token, so whoever listens to
 * finished must expect an empty one.
 */
#include "captchacheck.h"

#include "applocalecontroller.h"
#include "applog.h"
#include "config.h"
#include "json.h"
#include "webpages.h"

#include <QFile>
#include <QJsonObject>

QUrl CaptchaCheckState::address()
{
    return QUrl("https://" + config().captchaHost + "/turnstile.html");
}

QString CaptchaCheckState::scriptHost()
{
    return config().captchaScriptUrl;
}

QString CaptchaCheckState::page(bool dark)
{
    QFile page(":/pages/captcha.html");
    if (!page.open(QIODevice::ReadOnly))
        return {};
    return QString::fromUtf8(page.readAll())
        .arg(shared<AppLocaleController>().language(), dark ? "#2A2A2A" : "#FFFFFF", QString::fromLatin1(pageScriptNonce()),
            config().captchaSiteKey, dark ? "dark" : "light", scriptHost());
}

void CaptchaCheckState::receive(const QJsonValue &message)
{
    // Text that is not valid JSON ends up as an empty object, whose empty type matches no branch,
    // so it is ignored.
    const QJsonObject said =
        (message.isString() ? parseJson(message.toString().toUtf8()).value_or(QJsonValue()) : message).toObject();
    const QString type = said["type"].toString();
    // An empty token is ignored here, because finish() with one means that the check could not
    // start.
    if (type == "token" && !said["token"].toString().isEmpty()) {
        finish(said["token"].toString());
    } else if (type == "error") {
        debugLog("CAPTCHA", "error " + said["code"].toString());
        fail(tr("No se pudo verificar. Revisá tu conexión e intentá de nuevo."));
    } else if (type == "expired") {
        fail(tr("La verificación venció. Intentá de nuevo."));
    }
}

void CaptchaCheckState::giveUp(const QString &reason)
{
    debugLog("CAPTCHA", "no se pudo iniciar: " + reason);
    finish({});
}

void CaptchaCheckState::retry()
{
    // Clears the old error before the page loads anew.
    fail({});
    Q_EMIT reloadNeeded();
}

void CaptchaCheckState::fail(const QString &text)
{
    m_errorText = text;
    Q_EMIT changed();
}

void CaptchaCheckState::finish(const QString &token)
{
    // A late or repeated message finds m_done set, so one check can't start two sign-ins.
    if (!std::exchange(m_done, true))
        Q_EMIT finished(token);
}

#include "moc_captchacheck.cpp"
