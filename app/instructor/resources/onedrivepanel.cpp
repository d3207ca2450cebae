/*
 * Reads the state of the cloud drive again and again and passes it to the panel. A finished
 * look-up reaches show(), which stores the status, tells the other stores when copied files may
 * have changed, and sets the timer for the next look-up. Signing in happens in the browser, so a
 * second timer asks for the connection every 3 seconds until a new one is there, 15 minutes have
 * passed or the person stops it. Syncing and disconnecting run as actions and end with another
 * look-up.
 */
#include "onedrivepanel.h"

#include "clock.h"
#include "instructorstoragestore.h"
#include "outside.h"
#include "resourcestorage.h"
#include "snackbars.h"

using namespace std::chrono_literals;

OneDrivePanelState::OneDrivePanelState()
    : m_lookUp(this, loadOneDriveStatus, [this](const OneDriveStatus &status) { show(status); })
{
    m_pause.setSingleShot(true);
    connect(&m_pause, &QTimer::timeout, &m_lookUp, &LookUp::run);
    m_signInPoll.setInterval(3s);
    connect(&m_signInPoll, &QTimer::timeout, this, [this] { runDetached(lookForSignIn()); });
    m_lookUp.run();
}

void OneDrivePanelState::show(const OneDriveStatus &status)
{
    // Only the time of the last sync, the folder and the items count as news. The comparison has
    // to come before m_status is overwritten, and a first reading has nothing to be compared with.
    const auto copied = [](const OneDriveStatus &status) {
        return std::tuple(status.connection ? status.connection->syncedAt : QDateTime(),
            status.connection ? status.connection->folderId : QString(), status.items);
    };
    const bool isNews = loaded() && copied(status) != copied(m_status);
    m_status = status;
    if (isNews) {
        shared<ResourceChanges>().tell();
        shared<InstructorStorageStore>().refreshIfLoaded();
    }
    // The timer fires once, so each status decides when the next reading comes: after 5 seconds
    // while syncing, after 30 otherwise, and not at all until a folder is chosen.
    if (status.connection && status.connection->hasFolder())
        m_pause.start(status.isSyncing() ? 5s : 30s);
    else
        m_pause.stop();
}

QVariantList OneDrivePanelState::skipped() const
{
    QVariantList groups;
    for (const char *state : {"not_allowed", "too_large", "quota", "held", "error"}) {
        QVariantList files;
        for (const OneDriveItem &item : m_status.items) {
            if (item.state == state)
                files.append(QVariantMap{{"name", item.name}, {"size", formatQuotaBytes(item.size)}});
        }
        if (!files.isEmpty())
            groups.append(QVariantMap{{"state", state}, {"files", files}});
    }
    return groups;
}

void OneDrivePanelState::connectDrive()
{
    act(m_changing, [this] { return openSignIn(); }, oneDriveErrorText);
}

Task<> OneDrivePanelState::openSignIn()
{
    const QUrl page = co_await whileShown(startOneDriveSignIn());
    if (!outside().openWebPage(page))
        throw Refusal([] { return tr("No se pudo abrir el navegador."); });
    m_before = m_status.connection;
    m_signIn = Waiting;
    m_signInEnd = Clock::steady() + 15min;
    m_signInPoll.start();
    Q_EMIT signInOpened();
}

void OneDrivePanelState::stopSignIn()
{
    m_signInPoll.stop();
    m_signIn = NotSigningIn;
    Q_EMIT changed();
}

Task<> OneDrivePanelState::lookForSignIn()
{
    if (Clock::steady() > m_signInEnd) {
        m_signInPoll.stop();
        m_signIn = Expired;
        Q_EMIT changed();
        co_return;
    }
    std::optional<OneDriveConnection> now;
    try {
        now = co_await whileShown(loadOneDriveConnection());
    } catch (const std::exception &) {
        co_return; // the next look may bring it
    }
    // A connection with the connectedAt from before the sign-in is still the old one. If the old
    // one needed reconnecting, the time doesn't matter: it is enough that this need is gone.
    // m_signIn is checked after the wait because the person may have stopped meanwhile.
    const bool isOld = m_before && !m_before->needsReconnect && now && now->connectedAt == m_before->connectedAt;
    if (m_signIn != Waiting || !now || now->needsReconnect || isOld)
        co_return;
    m_status.connection = now;
    stopSignIn();
    refresh();
    Q_EMIT signedIn();
}

void OneDrivePanelState::sync()
{
    act(m_changing, [this] { return startSync(); }, oneDriveErrorText);
}

Task<> OneDrivePanelState::startSync()
{
    co_await whileShown(changeOneDrive("sync"));
    snackBars().show({.text = tr("Sincronizando con OneDrive…")});
    co_await m_lookUp.run();
}

void OneDrivePanelState::disconnectDrive()
{
    act(m_disconnecting, [this] { return endConnection(); }, oneDriveErrorText);
}

Task<> OneDrivePanelState::endConnection()
{
    co_await whileShown(changeOneDrive("disconnect"));
    m_status = {};
    refresh(); // a reading that is on its way would bring it back
    shared<InstructorStorageStore>().refreshIfLoaded();
    shared<ResourceChanges>().tell();
    snackBars().show({.text = tr("OneDrive desconectado.")});
}

#include "moc_onedrivepanel.cpp"
