/*
 * Finds the newest stable release, decides whether the installed version may or must be updated,
 * and on request fetches and starts the installer. offer takes in what the lookup finds, later
 * puts off an optional update, and update starts install. The downloaded file must match the
 * announced hash and then carry the publisher's signature before it is run. While m_downloading is
 * set, the release and its state stay as they are, and no second install begins.
 */
#include "updategate.h"

#include "applog.h"
#include "backendclient.h"
#include "config.h"
#include "datafolder.h"
#include "installation.h"
#include "platform.h"

#include <QCryptographicHash>
#include <QDir>
#include <QProcess>
#include <QVersionNumber>

static QVersionNumber number(const QString &version)
{
    // Trailing zeros are dropped, since Qt otherwise counts 1.2 as lower than 1.2.0. An empty text
    // gives a null version, which is lower than any number.
    return QVersionNumber::fromString(version).normalized();
}

UpdateGate::State updateState(const QString &installed, const UpdateGate::Release &release)
{
    // Asked first, as a version below the minimum is usually below the newest too. With minimum
    // 1.1 and newest 1.3, an installed 1.0 is Required, 1.2 Available and 1.3 UpToDate.
    if (number(installed) < number(release.minimumVersion))
        return UpdateGate::Required;
    return number(installed) < number(release.version) ? UpdateGate::Available : UpdateGate::UpToDate;
}

static Task<UpdateGate::Release> findNewest()
{
    const QJsonArray rows = co_await backend()
                                .from("app_releases")
                                .select("version,minimum_version,download_url,sha256")
                                .eq("channel", "stable")
                                .rows();
    // Starts without a version, so the first row with a readable one replaces it. If there is
    // none, this empty release is returned, and updateState finds everything up to date.
    UpdateGate::Release newest;
    for (const QJsonValue &row : rows) {
        if (number(row["version"].toString()) > number(newest.version)) {
            // The hash is put in lower case because download compares it with toHex, which writes
            // lower case.
            newest = {row["version"].toString(), row["minimum_version"].toString(), row["download_url"].toString(),
                row["sha256"].toString().toLatin1().toLower()};
        }
    }
    co_return newest;
}

UpdateGate::UpdateGate()
    : m_lookUp(this, findNewest, [this](const Release &newest) { offer(newest); }), m_installedVersion(appVersion()),
      m_isSignedBy(Platform::isSignedBy)
{
}

UpdateGate *UpdateGate::create(QQmlEngine *, QJSEngine *)
{
    return &shared<UpdateGate>();
}

void UpdateGate::offer(const Release &newest)
{
    if (m_downloading)
        return;
    const State state = updateState(m_installedVersion, newest);
    // An update that was put off stays so while the same version is found again. A newer version,
    // or one that has become required, shows up anew.
    if (m_state == PutOff && state == Available && newest.version == m_release.version)
        return;
    m_state = state;
    m_release = newest;
}

void UpdateGate::later()
{
    // A required update can't be put off.
    if (m_state == Available && !m_downloading) {
        m_state = PutOff;
        Q_EMIT changed();
    }
}

void UpdateGate::update()
{
    // An update that was put off can still be started.
    if (!m_downloading && m_state != UpToDate)
        runDetached(install());
}

Task<> UpdateGate::install()
{
    m_downloading = true;
    // Stays at -1 until a report comes with a known total, and then runs from 0 to 1.
    m_progress = -1;
    m_errorText.clear();
    Q_EMIT changed();

    const QString installer = dataFolder().filePath("update/tavello-setup.exe");
    const bool downloaded = co_await whileShown(download(installer));
    // The first step that fails ends the chain, so the signature is only looked at after the hash
    // has matched, and the installer only starts after both.
    if (!downloaded)
        m_errorText = tr("No se pudo descargar la actualización. Probá de nuevo.");
    else if (!m_isSignedBy(installer, config().releasePublisher))
        m_errorText = tr("No se pudo comprobar quién firmó la actualización, así que no se instaló.");
    else if (!QProcess::startDetached(installer, {"/SILENT", "/SUPPRESSMSGBOXES", "/NORESTART", "/CLOSEAPPLICATIONS"}))
        m_errorText = tr("No se pudo abrir el instalador de la actualización.");
    // After a failure the next attempt begins without the old file. After a success it stays, as
    // the installer is running from it.
    if (!m_errorText.isEmpty())
        QFile::remove(installer);
    m_downloading = false;
    Q_EMIT changed();
}

// The path is taken by value, since a reference could outlive its string while the coroutine
// waits.
Task<bool> UpdateGate::download(QString installer)
{
    QNetworkRequest request(m_release.downloadUrl);
    // Redirects to another origin are refused, so the host that is checked below is also the one
    // that delivers the file.
    request.setAttribute(QNetworkRequest::RedirectPolicyAttribute, QNetworkRequest::SameOriginRedirectPolicy);
    // Reports may still come when the gate is gone, hence the guarded pointer.
    const auto progress = [gate = QPointer(this)](qint64 done, qint64 total) {
        if (gate && total > 0) {
            gate->m_progress = double(done) / double(total);
            Q_EMIT gate->changed();
        }
    };
    // Copied before the wait, so the file is compared with the hash that belongs to the requested
    // address.
    const QByteArray expected = m_release.sha256;
    if (request.url().host() != config().releaseHost) {
        debugLog("UPDATE", "el instalador no está en " + config().releaseHost);
        co_return false;
    }
    QFileInfo(installer).dir().mkpath(".");
    try {
        co_await shared<HttpClient>().download(request, installer, {progress});
    } catch (const std::exception &error) {
        // Turned into false, so that install can show its message instead of ending with an
        // exception.
        debugLog("UPDATE", QString("no se pudo descargar el instalador: ") + error.what());
        co_return false;
    }

    QFile file(installer);
    QCryptographicHash hash(QCryptographicHash::Sha256);
    // A file that can't be opened or fully read is treated like one with a wrong hash.
    if (file.open(QIODevice::ReadOnly) && hash.addData(&file) && hash.result().toHex() == expected) {
        // Some systems only start a file that is marked as executable, which a download isn't. It
        // gets the mark only once its hash has matched.
        file.setPermissions(file.permissions() | QFile::ExeOwner);
        co_return true;
    }
    debugLog("UPDATE", "el instalador descargado no es el anunciado");
    co_return false;
}

#include "moc_updategate.cpp"
