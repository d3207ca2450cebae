/*
 * Follows the sign-in and keeps a matching session record at the backend. followSignIn() leads to
 * begin(), which runs registerInstall(); its id arrives in goOn(), which stores it and starts the
 * heartbeat. From then on check() asks at intervals whether the record still holds, and a clear no
 * marks the session as revoked. leave() takes it down in order: unsaved work, player window,
 * server record, sign-in. m_signingOut is set during that time so that the other paths don't take
 * the sign-out for a loss.
 */
#include "loginsession.h"

#include "applog.h"
#include "authfactors.h"
#include "backendclient.h"
#include "clock.h"
#include "fields.h"
#include "installation.h"
#include "installdescription.h"
#include "navigator.h"
#include "nextsignal.h"
#include "playerwindowchannel.h"
#include "userstores.h"

#include <QGuiApplication>
#include <QOperatingSystemVersion>
#include <QScreen>

using namespace std::chrono_literals;

constexpr auto heartbeatInterval = 60s;
// A little longer than the heartbeat's interval, so a playback answer from just after the last
// tick still counts at the next: 60 s old is below 65 s.
constexpr auto playbackCounts = 65s;
constexpr auto longestClose = 3s;

static QString osVersion()
{
    const auto system = QOperatingSystemVersion::current();
    const bool isWindows = system.type() == QOperatingSystemVersion::Windows;
    // The build is added in the form that describeOsVersion() looks for.
    return QSysInfo::prettyProductName() + (isWindows ? QString(" (Build %1)").arg(system.microVersion()) : QString());
}

static QList<QSizeF> screenSizes()
{
    QList<QSizeF> sizes;
    // Qt gives sizes in device-independent pixels; the ratio turns them into real ones, so
    // 1280x720 at 1.5 is 1920x1080.
    for (const QScreen *screen : QGuiApplication::screens())
        sizes.append(QSizeF(screen->size()) * screen->devicePixelRatio());
    return sizes;
}

/// Gives the session's id.
static Task<QString> registerInstall()
{
    const QJsonObject install{
        {"p_device_name", orNull(QSysInfo::machineHostName())},
        {"p_device_platform", "windows"},
        {"p_app_version", orNull(appVersion())},
        {"p_os_version", orNull(describeOsVersion(osVersion()))},
        {"p_screen_resolution", orNull(describeScreens(screenSizes()))},
    };
    try {
        co_return (co_await backend().call("session_register", install)).toVariant().toString();
    } catch (const std::exception &error) {
        debugLog("SESSION", QString("session_register falló: ") + error.what());
        // Thrown on after logging, so that the lookup sees a failure and not an empty id.
        throw;
    }
}

LoginSession::LoginSession() : m_registration(this, registerInstall, [this](const QString &id) { goOn(id); })
{
    m_heartbeat.setInterval(heartbeatInterval);
    connect(&m_heartbeat, &QTimer::timeout, this, [this] {
        const bool played = m_lastPlayback && Clock::steady() - *m_lastPlayback < playbackCounts;
        if (!played)
            runDetached(check());
    });
    AuthClient &auth = backend().auth();
    connect(&auth, &AuthClient::stateChanged, this, &LoginSession::followSignIn);
    // A session that was there before this object connected is treated like a fresh sign-in.
    if (auth.session())
        followSignIn(AuthClient::Event::SignedIn);
}

QString LoginSession::email()
{
    const auto &session = backend().auth().session();
    return session ? session->email : QString();
}

void LoginSession::followSignIn(AuthClient::Event event)
{
    // Events other than SignedIn and SignedOut leave the user as it is; the comparison with this
    // value tells whether somebody was lost or replaced.
    const QString before = m_userId;
    if (event == AuthClient::Event::SignedIn)
        m_userId = backend().currentUserId();
    else if (event == AuthClient::Event::SignedOut)
        m_userId.clear();

    if (m_userId.isEmpty() && !before.isEmpty() && !m_signingOut) {
        // Nobody asked for this: going on as nobody would show empty lists in place of the person's own. It is said first,
        // while what they were writing still stands on its screen.
        m_heartbeat.stop();
        m_suspended = backend().auth().endedBy() == "user_banned";
        set(m_id, true);
    }
    // What belongs to the earlier user stops before begin() can register the next one.
    if (m_userId != before || event == AuthClient::Event::SignedOut) {
        m_registration.stop();
        shared<PlayerWindowChannel>().closePlayerWindow();
        stopUserStores();
    }
    // Other events begin a session only when none exists or is being registered. That is how one
    // starts after a sign-in that still owed its code: nothing began then, and a later event finds
    // the step-up done.
    const bool begins = event == AuthClient::Event::SignedIn || !isActive();
    if (!m_userId.isEmpty() && begins && !isStepUpRequired() && !m_signingOut)
        begin();
}

// Every change of id or revocation passes here. A revoked session keeps its id, the suspension
// flag and the unsent texts; a call with false clears the flag and the texts, so m_suspended has
// to be set before a call with true.
void LoginSession::set(const QString &id, bool revoked)
{
    m_id = id;
    m_revoked = revoked;
    if (!revoked) {
        m_suspended = false;
        m_unsent.clear();
        Q_EMIT unsentChanged();
    }
    Q_EMIT changed();
}

void LoginSession::keepUnsent(const QString &place, const QString &text)
{
    // Taken only after the revocation. Blank text never replaces what was kept, and the same text
    // again emits nothing.
    if (!m_revoked || text.trimmed().isEmpty() || m_unsent.value(place) == text.trimmed())
        return;
    m_unsent[place] = text.trimmed();
    Q_EMIT unsentChanged();
}

void LoginSession::begin()
{
    // The old id is dropped next, so no tick may ask about it while the new one is on its way.
    m_heartbeat.stop();
    set({}, false);
    m_registration.run();
}

Task<> LoginSession::ensure()
{
    if (!isActive() && !m_userId.isEmpty())
        begin();
    // changed() also tells of other things than the registration, so the state is looked at again
    // after each one.
    while (m_registration.reading().busy)
        co_await nextSignal(this, &LoginSession::changed);
}

void LoginSession::goOn(const QString &id)
{
    if (id.isEmpty()) {
        debugLog("SESSION", "session_register devolvió vacío");
        return;
    }
    debugLog("SESSION", "registrada session_id=" + id + " user=" + m_userId);
    set(id, false);
    m_heartbeat.start();
    // Not waited for: the session is already in use, and a failure to attach is only logged.
    runDetached(attachInstall(id));
}

Task<> LoginSession::attachInstall(QString id)
{
    const QString install = getInstallId();
    if (install.isEmpty())
        co_return;
    try {
        co_await backend().call("session_attach_install", {{"p_session_id", id}, {"p_install_id", install}});
    } catch (const std::exception &error) {
        debugLog("SESSION", QString("asociar instalación falló (se ignora): ") + error.what());
    }
}

void LoginSession::playbackAnswered()
{
    m_lastPlayback = Clock::steady();
}

Task<> LoginSession::check()
{
    if (m_id.isEmpty() || m_userId.isEmpty())
        co_return;
    // The id may change during the wait. An answer about an earlier session must not revoke the
    // one that has followed it.
    const QString id = m_id;
    try {
        const QJsonValue active = co_await whileShown(backend().call("session_heartbeat", {{"p_session_id", id}}));
        // Only an explicit false ends the session. A null or any other answer leaves it alone, as
        // does a failed request.
        if (id == m_id && !m_signingOut && active == QJsonValue(false)) {
            m_heartbeat.stop();
            set(m_id, true);
            // Its sign-in may hold for a while yet. A suspended account gets no new one, and is told why.
            co_await whileShown(backend().auth().refreshSession());
        }
    } catch (const std::exception &error) {
        debugLog("SESSION", QString("heartbeat falló (se ignora): ") + error.what());
    }
}

Task<> LoginSession::closeOnServer(QString id)
{
    try {
        co_await whileShown(backend().call("session_close", {{"p_session_id", id}}));
    } catch (const std::exception &error) {
        debugLog("SESSION", QString("session_close falló (best-effort): ") + error.what());
    }
    // Emitted after a failure too, because leave() may be waiting for it.
    Q_EMIT closed();
}

void LoginSession::signOut(bool anyway)
{
    // A second call during a sign-out does nothing. A revoked session skips the question about
    // unsaved work, as it can't be sent any more.
    if (!m_signingOut)
        runDetached(leave(anyway || m_revoked));
}

Task<> LoginSession::leave(bool anyway)
{
    m_signingOut = true;
    Q_EMIT changed();
    if (!anyway && !unsavedOfUserStores().isEmpty()) {
        co_await whileShown(finishWritingUserStores());
        if (const QStringList names = unsavedOfUserStores(); !names.isEmpty()) {
            // Reset before the signal, so that a handler can call signOut(true) straight away
            // without being turned down.
            m_signingOut = false;
            Q_EMIT changed();
            Q_EMIT unsavedFound(names, unkeptOfUserStores().isEmpty());
            co_return;
        }
    }
    m_heartbeat.stop();
    m_registration.stop();
    co_await whileShown(shared<PlayerWindowChannel>().finishPlayerWindow());
    // Both need the sign-in that ends next, but nobody waits long for them.
    const Task<> closing = m_id.isEmpty() ? Task<>() : closeOnServer(m_id);
    co_await whileShown(finishWritingUserStores());
    // The closing may have finished while the stores were writing. Its signal would then be gone,
    // and waiting for it would take the full three seconds.
    if (!closing.isReady())
        co_await nextSignal(this, &LoginSession::closed, longestClose);
    // The session is forgotten at once; only the backend's answer takes its time.
    runDetached(backend().auth().signOut());
    shared<Navigator>().replaceAll("SignInScreen.qml");
    // Held until here so that followSignIn() doesn't report the requested end of the sign-in as a
    // revocation.
    m_signingOut = false;
    set({}, false);
}

#include "moc_loginsession.cpp"
