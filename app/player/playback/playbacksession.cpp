/*
 * Keeps at most one playback session and its heartbeat. Openings and endings wait in a row, each
 * holding its turn until it is done, so they can't overlap. openNow fills the state and starts the
 * timer, and forget empties it. Heartbeats take no turn, so they compare ids after waiting.
 * Backend failures while opening come back as codes for the page.
 */
#include "playbacksession.h"

#include "applog.h"
#include "backendclient.h"
#include "clock.h"
#include "fields.h"
#include "loginsession.h"

#include <QCoroFuture>
#include <QPromise>

using namespace std::chrono_literals;

/// A place in the row of openings and endings, given up when it is deleted.
struct PlaybackSession::Turn {
    Turn() { done.start(); }
    // Finishing here frees the next in the row however the holder ends, by a return or by an
    // exception.
    ~Turn() { done.finish(); }

    QPromise<void> done;
};

PlaybackSession::PlaybackSession()
{
    m_heartbeat.setInterval(30s);
    connect(&m_heartbeat, &QTimer::timeout, this, [this] { runDetached(beat()); });
}

// Wraps the future in a Task, which is what takeTurn hands to whileShown.
static Task<> finished(QFuture<void> future)
{
    co_await future;
}

Task<std::shared_ptr<PlaybackSession::Turn>> PlaybackSession::takeTurn()
{
    const auto turn = std::make_shared<Turn>();
    // Swapped before any waiting, so each caller waits for the one that came just before it. A
    // future that was never set counts as finished, so the first goes straight on.
    const QFuture<void> before = std::exchange(m_lastTurn, turn->done.future());
    if (!before.isFinished())
        co_await whileShown(finished(before));
    co_return std::shared_ptr(turn);
}

/// What the database misses, when the procedure can't be called at all.
static QString deploymentHint(const BackendError &error)
{
    if (error.code == "PGRST203")
        return "open_playback_session AMBIGUA: hay dos firmas en la base. Falta el DROP de la de un argumento "
               "(20260818090000_playback_session_course.sql).";
    if (error.code != "42883")
        return {};
    // The same error code comes up when the procedure exists but calls something that doesn't. The
    // name in the message tells the two apart.
    if (error.message.contains("open_playback_session"))
        return "open_playback_session_v2 NO EXISTE en la base. ¿Corriste 20260818180000_open_playback_session_v2.sql? "
               "(la v1 no alcanza: el cliente ya llama a la v2)";
    return "42883 desde open_playback_session, pero la función que falta NO es ella: \"" + error.message +
        "\". Es algo que el RPC usa adentro; la migración ya está aplicada.";
}

Task<PlaybackSession::Opened> PlaybackSession::open(QString videoId, QString courseId)
{
    // Remembered before the wait. If leave is called meanwhile, 0 becomes 1 and this opening gives
    // up instead of starting a session for somebody who has gone.
    const int departures = m_departures;
    const auto turn = co_await takeTurn();
    if (departures != m_departures)
        throw FlowEnded();
    // Asking again for the same video costs no call. This is checked after the wait, as an earlier
    // turn may have just opened it.
    if (!m_id.isEmpty() && m_videoId == videoId)
        co_return Opened{.id = m_id};
    if (backend().currentUserId().isEmpty())
        co_return Opened{.error = "auth"};
    // The old session is closed before the new one is asked for, still within this turn.
    if (!m_id.isEmpty())
        co_await endNow();
    try {
        co_return co_await openNow(videoId, courseId);
    } catch (const BackendError &error) {
        const QString code = playbackErrorCode(error);
        debugLog("PLAYBACK", "open_playback_session falló video=" + videoId + " → " + code + ": " + error.what());
        if (const QString hint = deploymentHint(error); !hint.isEmpty())
            debugLog("PLAYBACK", hint);
        co_return Opened{.error = code};
    }
}

// Expects the caller to hold the turn and to have ended any other session, since it overwrites the
// id.
Task<PlaybackSession::Opened> PlaybackSession::openNow(QString videoId, QString courseId)
{
    const auto start = Clock::steady();
    const QJsonValue course = courseId.isEmpty() ? QJsonValue() : QJsonValue(courseId);
    const QJsonValue answer =
        co_await whileShown(backend().call("open_playback_session_v2", {{"p_video_id", videoId}, {"p_course_id", course}}));
    const QString id = textOf(answer["session_id"]);
    // A refusal arrives as an ordinary reply, not as an exception. Nothing is stored then, so the
    // next attempt starts afresh.
    if (answer["ok"] != true || id.isEmpty()) {
        const QString refused = answer["code"].toString();
        debugLog("PLAYBACK", "open_playback_session_v2 rechazó video=" + videoId + " code=" + refused);
        co_return Opened{.error = playbackErrorCodeOfReply(refused)};
    }
    m_id = id;
    m_videoId = videoId;
    // The backend's course takes precedence; the one asked for is kept only if the reply names
    // none.
    m_courseId = answer["course_id"].toString(courseId);
    m_heartbeat.start();
    debugLog("TIMING",
        QString("open_playback_session video=%1 %2ms → id=%3 curso=%4 (%5)")
            .arg(videoId)
            .arg((Clock::steady() - start).count())
            .arg(id, m_courseId, textOf(answer["course_source"])));
    co_return Opened{.id = id};
}

Task<> PlaybackSession::end()
{
    // Held until the function ends, so the next opening waits for the closing call too.
    const auto turn = co_await takeTurn();
    co_await endNow();
}

void PlaybackSession::leave()
{
    // Raised before the ending is queued. Openings still waiting give up, and one already under
    // way is closed by the ending behind it. Later calls to open see the new count and proceed.
    ++m_departures;
    runDetached(end());
}

QString PlaybackSession::forget()
{
    m_heartbeat.stop();
    m_videoId.clear();
    m_courseId.clear();
    shared<LoginSession>().playbackEnded();
    return std::exchange(m_id, {});
}

// Forgets the session before telling the backend, so a heartbeat answered in between no longer
// matches. A failed call is only logged, and the session stays forgotten here.
Task<> PlaybackSession::endNow()
{
    const QString id = forget();
    if (id.isEmpty())
        co_return;
    try {
        co_await whileShown(backend().call("close_playback_session", {{"p_session_id", id}}));
        debugLog("PLAYBACK", "sesión cerrada id=" + id);
    } catch (const std::exception &error) {
        debugLog("PLAYBACK", QString("close_playback_session falló (best-effort): ") + error.what());
    }
}

Task<> PlaybackSession::beat()
{
    if (backend().currentUserId().isEmpty()) {
        m_heartbeat.stop();
        co_return;
    }
    // Copied because the session may be replaced while the call is under way. A reply about the
    // old id then must not end the new one.
    const QString id = m_id;
    const QString login = shared<LoginSession>().id();
    try {
        const QJsonValue alive = co_await whileShown(backend().call("playback_heartbeat",
            {{"p_session_id", id}, {"p_login_session", login.isEmpty() ? QJsonValue() : QJsonValue(login)}}));
        if (id != m_id)
            co_return;
        // Only an explicit false ends the session. Any other reply, even a null, counts as alive.
        if (alive != false) {
            shared<LoginSession>().playbackAnswered();
            co_return;
        }
        debugLog("PLAYBACK", "heartbeat: la sesión " + id + " ya no está activa");
        forget();
        // It may have ended because the login did.
        co_await whileShown(shared<LoginSession>().check());
    } catch (const std::exception &error) {
        // The timer keeps running after a failure, so the next beat, 30 seconds later, tries
        // again.
        debugLog("PLAYBACK", QString("heartbeat falló (se ignora): ") + error.what());
    }
}

// Known codes pass unchanged, such as "course_mismatch". One that isn't in the list becomes
// "error".
QString playbackErrorCodeOfReply(const QString &code)
{
    static const QStringList known{"video_not_found", "video_archived", "course_mismatch", "course_ambiguous", "not_enrolled"};
    return code == "not_authenticated" ? "auth" : known.contains(code) ? code : "error";
}

QString playbackErrorCode(const BackendError &error)
{
    static const QHash<QString, QString> codes{{"PT401", "auth"}, {"PT403", "not_enrolled"}, {"PT404", "video_not_found"},
        {"PT410", "video_archived"}, {"PT422", "course_mismatch"}, {"PT409", "course_ambiguous"}};
    // A connection failure is decided first, whatever its code. Otherwise PT410 gives
    // "video_archived", and a code without an entry "error".
    return error.kind == BackendError::Kind::Connection ? "network" : codes.value(error.code, "error");
}

#include "moc_playbacksession.cpp"
