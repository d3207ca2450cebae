/*
 * Obtains a time-limited stream address for a video and keeps replacing it while the video is
 * watched. get() goes through fetch(), which ensures the login session and has request() open a
 * playback session and ask the backend; a refusal comes back as an error code in the manifest.
 * Success arms a timer through renewLater(); the timer runs renew(), which fetches again, emits
 * renewed() and arms the next timer. Flows and timers hang on m_watch, so endWatching() stops them
 * by replacing it.
 */
#include "signedmanifests.h"

#include "applog.h"
#include "backendclient.h"
#include "clock.h"
#include "fields.h"
#include "loginsession.h"
#include "playbacksession.h"

#include <QTimer>

using namespace std::chrono_literals;

// Tries after a failed renewal: attempt 0 is the planned one, 1 to 3 follow it, and a failure at
// attempt 3 ends the chain.
constexpr int retries = 3;

Task<SignedManifest> SignedManifests::get(QString videoId)
{
    const auto start = Clock::steady();
    const SignedManifest manifest = co_await m_watch->whileShown(fetch(videoId));
    debugLog("TIMING",
        QString("play→manifest video=%1 %2ms total ").arg(videoId).arg((Clock::steady() - start).count()) +
            (manifest.url.isEmpty() ? "FALLÓ:" + manifest.error : "OK"));
    // Another video may have been started while this one's answer was on its way.
    if (!manifest.url.isEmpty() && shared<PlaybackSession>().videoId() == videoId)
        renewLater(videoId, manifest.seconds, 0);
    co_return SignedManifest(manifest);
}

void SignedManifests::endWatching()
{
    // Destroying the old Watch takes its pending timers along; the new one counts renewals from 0
    // again.
    m_watch = std::make_unique<Watch>();
    shared<PlaybackSession>().leave();
}

Task<SignedManifest> SignedManifests::fetch(QString videoId)
{
    if (backend().currentUserId().isEmpty())
        co_return SignedManifest{.error = "auth"};
    // Comes before request(), which puts the id of the login session into its body.
    co_await m_watch->whileShown(shared<LoginSession>().ensure());

    auto &session = shared<PlaybackSession>();
    // The course is taken from the playback session if that is for this video. Otherwise it goes
    // out empty, and m_courseId is tried once the backend answers course_ambiguous.
    QString course = session.videoId() == videoId ? session.courseId() : QString();
    SignedManifest manifest = co_await m_watch->whileShown(request(videoId, course));
    if (manifest.error == "course_ambiguous" && !m_courseId.isEmpty()) {
        course = m_courseId;
        manifest = co_await m_watch->whileShown(request(videoId, course));
    }
    // Reopened once: a second refusal goes to the caller as it is.
    if (manifest.error == "playback_session_invalid") {
        debugLog("MANIFEST", "gate rechazó video=" + videoId + " — reabriendo la sesión de reproducción");
        co_await m_watch->whileShown(session.end());
        manifest = co_await m_watch->whileShown(request(videoId, course));
    }
    co_return manifest;
}

Task<SignedManifest> SignedManifests::request(QString videoId, QString courseId)
{
    const auto session = co_await m_watch->whileShown(shared<PlaybackSession>().open(videoId, courseId));
    if (session.id.isEmpty())
        co_return SignedManifest{.error = session.error};
    QJsonObject body{{"video_id", videoId}, {"playback_session_id", session.id}};
    if (const QString login = shared<LoginSession>().id(); !login.isEmpty())
        body["session_id"] = login;
    try {
        const auto start = Clock::steady();
        const QJsonValue answer = co_await m_watch->whileShown(backend().invoke("bunny-get-manifest", body));
        const QJsonValue seconds = answer["ttl_seconds"];
        const QString url = answer["manifest_url"].toString();
        debugLog("TIMING",
            QString("bunny-get-manifest video=%1 %2ms ttl=%3 server_ms=%4 renew_count=%5")
                .arg(videoId)
                .arg((Clock::steady() - start).count())
                .arg(textOf(seconds), textOf(answer["server_ms"]), textOf(answer["renew_count"])));
        // Without a number in ttl_seconds the lifetime stays unset, and manifestRenewalDelay()
        // reckons with 300 seconds.
        co_return SignedManifest{.url = url,
            .error = url.isEmpty() ? "error" : "",
            .seconds = seconds.isDouble() ? std::optional(int(seconds.toDouble())) : std::nullopt};
    } catch (const BackendError &error) {
        debugLog("MANIFEST", "bunny-get-manifest video=" + videoId + ": " + error.what());
        co_return refusedManifest(error);
    }
}

SignedManifest refusedManifest(const BackendError &error)
{
    if (error.kind == BackendError::Kind::Connection)
        return {.error = "network"};
    const QJsonValue code = error.body["error"];
    // A refusal without a code in its body is named by its status, such as http_503.
    return {.error = code.isString() ? code.toString() : "http_" + QString::number(error.status),
        .caseCode = error.body["case_code"].toString().trimmed()};
}

std::chrono::seconds manifestRenewalDelay(std::optional<int> seconds, int attempt)
{
    // Renews at 60% of the lifetime, but within one minute to one hour: 300 s gives 180 s, 90 s
    // gives 54 and so 60 s, 7200 s gives 4320 and so 3600 s. A retry waits 20 s whatever the
    // lifetime.
    return attempt > 0 ? 20s : std::clamp(std::chrono::seconds(std::lround(seconds.value_or(300) * 0.6)), 60s, 3600s);
}

void SignedManifests::renewLater(const QString &videoId, std::optional<int> seconds, int attempt)
{
    // Raising the number voids timers armed earlier: they find another number when they fire and
    // do nothing.
    const int number = ++m_watch->renewal;
    QTimer::singleShot(manifestRenewalDelay(seconds, attempt), m_watch.get(), [=, this] {
        if (number == m_watch->renewal)
            runDetached(renew(videoId, seconds, attempt));
    });
}

Task<> SignedManifests::renew(QString videoId, std::optional<int> seconds, int attempt)
{
    if (shared<PlaybackSession>().videoId() != videoId)
        co_return;
    const int number = m_watch->renewal;
    const SignedManifest manifest = co_await m_watch->whileShown(fetch(videoId));
    // Meanwhile the page may have asked for itself.
    if (number != m_watch->renewal)
        co_return;
    if (!manifest.url.isEmpty()) {
        Q_EMIT renewed(videoId, manifest.url);
        renewLater(videoId, manifest.seconds, 0);
    } else if (attempt < retries) {
        renewLater(videoId, seconds, attempt + 1);
    } else {
        debugLog("PLAYBACK", "re-firma de " + videoId + " agotó los reintentos (" + manifest.error + ")");
    }
}

#include "moc_signedmanifests.cpp"
