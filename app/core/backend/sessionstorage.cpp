/*
 * Keeps the session text in the desktop's secret storage and the choice to be remembered in the
 * preferences. write() and setRemembered() only note what is wanted and start save(), which brings
 * the storage in line with it, one job at a time. read() fetches what an earlier run left and
 * moves a text found in the preferences over to the storage.
 */
#include "sessionstorage.h"

#include "applog.h"
#include "config.h"
#include "nextsignal.h"
#include "preferences.h"
#include "screenstate.h"

#include <qt6keychain/keychain.h>

static const char rememberKey[] = "remember_session";

/// The programs that share a secret storage are told apart by where they keep their data.
static QString service()
{
    const QString data = qEnvironmentVariable("TAVELLO_DATA");
    return data.isEmpty() ? "Tavello" : "Tavello " + data;
}

// The shared pointer owns the job, so the job's own deletion is turned off; with both, it would be
// deleted twice. Holding it this way also keeps the error and text readable after the signal.
template <class Job> static std::shared_ptr<Job> makeJob(const QString &key)
{
    // A job must outlive its own signal.
    const std::shared_ptr<Job> job(new Job(service()), [](Job *done) { done->deleteLater(); });
    job->setAutoDelete(false);
    job->setKey(key);
    return job;
}

static Task<> finish(std::shared_ptr<QKeychain::Job> job)
{
    job->start();
    co_await nextSignal(job.get(), &QKeychain::Job::finished);
}

static Task<QString> readSecret(QString key)
{
    const auto job = makeJob<QKeychain::ReadPasswordJob>(key);
    co_await finish(job);
    if (job->error() && job->error() != QKeychain::EntryNotFound)
        debugLog("AUTH", "no se pudo leer la sesión guardada: " + job->errorString());
    co_return job->textData();
}

static Task<> removeSecret(QString key)
{
    const auto job = makeJob<QKeychain::DeletePasswordJob>(key);
    co_await finish(job);
    // An entry that isn't there is already what was asked for.
    if (job->error() && job->error() != QKeychain::EntryNotFound)
        debugLog("AUTH", "no se pudo borrar la sesión guardada: " + job->errorString());
}

static Task<> writeSecret(QString key, QString text)
{
    const auto job = makeJob<QKeychain::WritePasswordJob>(key);
    job->setTextData(text);
    co_await finish(job);
    if (job->error()) {
        debugLog("AUTH", "la sesión no se puede guardar y termina con el programa: " + job->errorString());
        co_return;
    }
    // Read back because a storage may report success and still hold something else. A difference
    // is only logged, by length, so that no secret gets into the log.
    const QString back = co_await readSecret(key);
    if (back != text)
        debugLog("AUTH", QString("la sesión guardada difiere: %1 caracteres en lugar de %2").arg(back.size()).arg(text.size()));
}

// Only the first label of the host goes into the key: "abc" gives "sb-abc-auth-token". Being
// remembered is the default.
SessionStorage::SessionStorage()
    : m_key("sb-" + config().backendUrl.host().section('.', 0, 0) + "-auth-token"),
      m_remembered(preferences().get(rememberKey, true))
{
}

Task<QString> SessionStorage::read()
{
    // Earlier versions kept it there.
    const QString plain = preferences().get<QString>(m_key);
    // Removed from the plain preferences in either case, even when the session isn't to be
    // remembered.
    preferences().remove(m_key);
    if (!m_remembered || !plain.isEmpty()) {
        write(m_remembered ? plain : QString());
        co_return QString(m_session);
    }
    const QString kept = co_await whileShown(readSecret(m_key));
    // A save() may have run during the wait; what it noted is newer than what was read.
    if (!m_saved)
        m_saved = kept;
    co_return kept;
}

void SessionStorage::write(const QString &session)
{
    m_session = session;
    runDetached(save());
}

void SessionStorage::setRemembered(bool remembered)
{
    m_remembered = remembered;
    preferences().set(rememberKey, remembered);
    runDetached(save());
}

// While m_saved is unknown it differs from any text, so the first run reaches the storage even to
// remove an entry.
Task<> SessionStorage::save()
{
    const auto wanted = [this] { return m_remembered ? m_session : QString(); };
    if (m_saving)
        co_return;
    m_saving = true;
    // Compares again after each job, for the wish may have changed meanwhile. If B and C are
    // written while A is being stored, their own save() calls return at once and this loop stores
    // C, without B.
    while (m_saved != wanted()) {
        const QString text = wanted();
        // Noted before the wait, so a job that fails isn't repeated forever.
        m_saved = text;
        co_await whileShown(text.isEmpty() ? removeSecret(m_key) : writeSecret(m_key, text));
    }
    m_saving = false;
}

#include "moc_sessionstorage.cpp"
