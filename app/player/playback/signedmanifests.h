#pragma once

#include "screenstate.h"
#include "shared.h"

#include <chrono>
#include <optional>

class BackendError;

/// The address of a video's stream, signed for a few minutes; or why there is none.
struct SignedManifest {
    QString url;
    QString error; ///< one of the codes that the player's page knows
    QString caseCode; ///< what support can look the refusal up by
    std::optional<int> seconds; ///< how long it lives
};

/// Gets signed addresses for the player's videos and renews them before they end.
class SignedManifests : public QObject {
    Q_OBJECT

public:
    /// The course that is open in the player, for videos that belong to several.
    void setCourse(const QString &courseId) { m_courseId = courseId; }

    /// An address for a video, renewed from then on. The flow ends when the student leaves before it is there.
    Task<SignedManifest> get(QString videoId);
    /// The student watches no longer.
    void endWatching();

Q_SIGNALS:
    void renewed(const QString &videoId, const QString &url);

private:
    friend SignedManifests &shared<SignedManifests>();
    SignedManifests() = default;

    /// What the student watches now. Its flows and timers end with it: they would open a playback session for nobody.
    struct Watch : FlowOwner {
        using FlowOwner::whileShown;
        int renewal = 0; ///< the number of the newest: only one video is watched at a time
    };

    Task<SignedManifest> fetch(QString videoId);
    Task<SignedManifest> request(QString videoId, QString courseId);
    void renewLater(const QString &videoId, std::optional<int> seconds, int attempt);
    Task<> renew(QString videoId, std::optional<int> seconds, int attempt);

    QString m_courseId;
    std::unique_ptr<Watch> m_watch = std::make_unique<Watch>();
};

/// When to renew an address that lives that long; `attempt` counts the failures before.
std::chrono::seconds manifestRenewalDelay(std::optional<int> seconds, int attempt);

/// What an edge function's refusal is called on the page.
SignedManifest refusedManifest(const BackendError &error);
