/*
 * Polls a video's row until the service has finished with it. Each round of followProcessing()
 * waits, lets reconcileNowAndThen() prompt the backend if that is due, and asks isProcessed(),
 * which also completes a missing thumbnail address or error text. Failures are logged and the next
 * round tries again; when time runs out the coroutine just ends.
 */
#include "videoprocessing.h"

#include "applog.h"
#include "backendclient.h"
#include "clock.h"

#include <QCoroTimer>

using namespace std::chrono_literals;

namespace {

constexpr auto pollPause = 4s;
constexpr auto longestProcessing = 300s;
constexpr auto reconcilePause = 20s;

struct Texts {
    Q_DECLARE_TR_FUNCTIONS(VideoProcessing)
};

/// All videos that are being followed share the calls.
Task<> reconcileNowAndThen()
{
    // Starts at the first call, which therefore never reconciles. If that is at 4 s, polls at 8 to
    // 20 s are too early and the one at 24 s goes through.
    static std::chrono::milliseconds last = Clock::steady();
    if (Clock::steady() - last < reconcilePause)
        co_return;
    // Set before the wait, so that others polling meanwhile don't call as well.
    last = Clock::steady();
    co_await reconcileVideos();
}

Task<> keepThumbnail(const VideoUploadGrant &grant, const QString &thumbnail)
{
    if (grant.deliveryHost.isEmpty() || thumbnail.startsWith("http"))
        co_return;
    const QString name = thumbnail.isEmpty() ? "thumbnail.jpg" : thumbnail;
    co_await backend()
        .from("videos")
        .eq("id", grant.videoId)
        .update({{"bunny_thumbnail_url", "https://" + grant.deliveryHost + '/' + grant.deliveryId + '/' + name}});
}

/// False while it is still being processed.
Task<bool> isProcessed(const VideoUploadGrant &grant)
{
    const std::optional<QJsonObject> row = co_await backend()
                                               .from("videos")
                                               .select("bunny_status,bunny_thumbnail_url,error_message,bunny_deleted_at")
                                               .eq("id", grant.videoId)
                                               .maybeRow();
    // A video that is deleted or missing needs no more following. An absent field would be
    // undefined rather than null, so the select above has to name bunny_deleted_at.
    if (!row || !(*row)["bunny_deleted_at"].isNull())
        co_return true;
    const QString status = (*row)["bunny_status"].toString();
    // If this fails the exception reaches followProcessing(), and the next round tries again.
    if (status == "ready")
        co_await keepThumbnail(grant, (*row)["bunny_thumbnail_url"].toString());
    else if (status == "failed" && (*row)["error_message"].toString().isEmpty())
        co_await markVideoFailed(grant.videoId, Texts::tr("El procesamiento del video falló."));
    co_return status == "ready" || status == "failed";
}

}

Task<> followProcessing(VideoUploadGrant grant, std::stop_token stop)
{
    for (const auto end = Clock::steady() + longestProcessing; Clock::steady() < end;) {
        co_await QCoro::sleepFor(pollPause);
        // A stop is noticed only here, after the pause, not while it lasts.
        if (stop.stop_requested())
            co_return;
        co_await reconcileNowAndThen();
        try {
            if (co_await isProcessed(grant))
                co_return;
        } catch (const std::exception &error) {
            // The video itself is all right.
            debugLog("QUEUE", "finalize videoId=" + grant.videoId + ": " + error.what());
        }
    }
}

Task<> markVideoFailed(QString videoId, QString why)
{
    try {
        co_await backend().from("videos").eq("id", videoId).update({{"bunny_status", "failed"}, {"error_message", why}});
    } catch (const std::exception &error) {
        debugLog("QUEUE", "markVideoFailed videoId=" + videoId + ": " + error.what());
    }
}

Task<> reconcileVideos()
{
    try {
        co_await backend().invoke("bunny-reconcile-instructor");
    } catch (const std::exception &error) {
        debugLog("BUNNY", QString("bunny-reconcile-instructor falló: ") + error.what());
    }
}
