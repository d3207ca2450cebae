#pragma once

#include "screenstate.h"
#include "shared.h"

#include <QSet>
#include <QTimer>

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
    bool m_followsNetwork = false;
    bool m_wasLasting = false;
};

/// Something that the program reads by itself, for the store or screen that it is a member of. After a failure it tries
/// again, after growing pauses and at once when the connection is back: nobody should have to sign in anew for it. What was
/// refused is left alone.
class LookUp : public QObject {
    Q_OBJECT

public:
    /// `begin` gives the task, `show` takes what it brings.
    template <class Begin, class Show>
    LookUp(FlowOwner *owner, Begin begin, Show show)
        : LookUp(owner, [this, owner, begin, show] { return owner->read(m_reading, begin(), show); })
    {
    }
    ~LookUp() override;

    /// Reads now, and ends with this attempt.
    Task<> run();
    /// Nobody wants it any more.
    void stop();

    const Reading &reading() const { return m_reading; }
    QString failure() const { return m_reading.failure(); }
    /// The first attempt has ended, whatever it brought.
    bool isAnswered() const { return m_reading.loaded || !failure().isEmpty(); }
    /// The same, but only once that has gone on for a while.
    QString lastingFailure() const { return isLasting() ? failure() : QString(); }

Q_SIGNALS:
    void succeeded();

private:
    friend class FailedLookUps;

    LookUp(FlowOwner *owner, std::function<Task<>()> attempt);

    bool isLasting() const { return m_failures >= 4; }
    void count(int failures);

    FailedLookUps &m_failed;
    const std::function<Task<>()> m_attempt;
    Reading m_reading;
    QTimer m_pause;
    int m_failures = 0; ///< since it last succeeded
};
