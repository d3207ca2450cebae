#pragma once

#include "backenderror.h"
#include "screenstate.h"
#include "shared.h"

#include <QFuture>
#include <QTimer>

/// The backend's record that the student is watching a video now, without which it signs no stream. There is one at a
/// time; it is kept alive until another video starts or the watching ends.
class PlaybackSession : public FlowOwner {
    Q_OBJECT

public:
    struct Opened {
        QString id;
        QString error; ///< why there is none: one of the codes that the player's page knows
    };

    /// The session for a video: the one that is open, or a new one in its place. Without a course the backend finds it.
    Task<Opened> open(QString videoId, QString courseId = {});
    /// Ends it, after all that was asked for before.
    Task<> end();
    /// The student has gone: ends it too, and opens none of those that still wait for their turn.
    void leave();

    const QString &videoId() const { return m_videoId; }
    const QString &courseId() const { return m_courseId; }

private:
    friend PlaybackSession &shared<PlaybackSession>();
    PlaybackSession();

    struct Turn;
    Task<std::shared_ptr<Turn>> takeTurn();
    Task<Opened> openNow(QString videoId, QString courseId);
    Task<> endNow();
    Task<> beat();
    QString forget();

    QString m_id;
    QString m_videoId;
    QString m_courseId;
    int m_departures = 0;
    QTimer m_heartbeat;
    QFuture<void> m_lastTurn;
};

/// What a refusal to open a session is called on the page.
QString playbackErrorCodeOfReply(const QString &code);
QString playbackErrorCode(const BackendError &error);
