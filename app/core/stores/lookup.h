#pragma once

#include "screenstate.h"
#include "shared.h"

#include <QSet>
#include <QTimer>
#include <functional>

class LookUp;

/// The look-ups that wait for another attempt.
class FailedLookUps : public QObject {
    Q_OBJECT

public:
    /// Something has been missing for a while.
    bool isLasting() const;
    /// The connection is back, or the person asks for it.
    void tryNow();

Q_SIGNALS:
    void changed();

private:
    friend class LookUp;

    void note(LookUp *lookUp, bool failed);
    void followNetwork();

    QSet<LookUp *> m_lookUps;
    bool m_wasLasting = false;
    bool m_followsNetwork = false;
};

/// Something that the program reads by itself. After a failure it tries again, after growing pauses and at once when the
/// connection is back: nobody should have to sign in anew for it.
class LookUp : public QObject {
    Q_OBJECT

public:
    /// `read` is a flow that ends with its owner. `trouble` begins the log's line about a failure.
    LookUp(QObject *owner, const QString &trouble, std::function<Task<>()> read);
    ~LookUp() override;

    /// Reads now, and ends with this attempt.
    Task<> run();
    void start() { runDetached(run()); }
    /// Nobody wants it any more.
    void stop();

    bool busy() const { return m_busy; }
    /// Why the newest attempt failed, for the user.
    const QString &failure() const { return m_failure; }
    /// The same, but only once that has gone on for a while.
    QString lastingFailure() const { return isLasting() ? m_failure : QString(); }

Q_SIGNALS:
    void changed();
    void succeeded();

private:
    friend class FailedLookUps;

    bool isLasting() const { return m_failures >= 4; }
    void rest(int failures, const QString &failure);

    FailedLookUps &m_failed;
    const QString m_trouble;
    const std::function<Task<>()> m_read;
    QTimer m_pause;
    bool m_busy = false;
    int m_failures = 0; ///< since it last succeeded
    QString m_failure;
};
