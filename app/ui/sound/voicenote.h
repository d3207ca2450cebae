/*
 * Declares a voice note for QML, which sets fileId and fileName, calls play(), pause() and seek(),
 * and reads the rest through properties that share the signal changed(). Playing starts a detached
 * flow, whose state shows in starting.
 */
#pragma once

#include "screenstate.h"

#include <QTimer>

class QTemporaryFile;

namespace Platform {
class Playback;
}

/// "4:59", of milliseconds.
QString clockTime(int time);

/// Plays a stored sound, which is fetched when it is played first.
class VoiceNoteState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString fileId MEMBER m_fileId NOTIFY changed)
    Q_PROPERTY(QString fileName MEMBER m_fileName NOTIFY changed)
    Q_PROPERTY(Action starting READ starting NOTIFY changed)
    Q_PROPERTY(bool ready READ isReady NOTIFY changed)
    Q_PROPERTY(bool playing READ isPlaying NOTIFY changed)
    /// In milliseconds.
    Q_PROPERTY(int position READ position NOTIFY changed)
    Q_PROPERTY(int duration READ duration NOTIFY changed)
    /// How long it is, and once it is under way how far.
    Q_PROPERTY(QString time READ time NOTIFY changed)

public:
    // Constructor and destructor are defined in the .cpp file, because the unique_ptr members need
    // the complete types there to delete them.
    VoiceNoteState();
    ~VoiceNoteState() override;

    const Action &starting() const { return m_starting; }
    bool isReady() const { return m_sound != nullptr; }
    bool isPlaying() const;
    int position() const;
    int duration() const;
    // A fresh or ended note shows its length; one paused at 65000 shows "1:05".
    QString time() const { return clockTime(isPlaying() || position() > 0 ? position() : duration()); }

    Q_INVOKABLE void play() { runDetached(start()); }
    Q_INVOKABLE void pause();
    Q_INVOKABLE void seek(int position);
    Q_INVOKABLE static QString clockTime(int time) { return ::clockTime(time); }

private:
    Task<> start();
    Task<> open();

    QString m_fileId;
    QString m_fileName;
    Action m_starting;
    // m_sound plays from this file, so it must be gone before the file is.
    std::unique_ptr<QTemporaryFile> m_copy;
    std::unique_ptr<Platform::Playback> m_sound;
    QTimer m_clock;
};
