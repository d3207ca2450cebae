#pragma once

#include <QFuture>
#include <QObject>
#include <memory>
#include <stdexcept>

namespace Platform {

/// What the microphone hears, on its way into a file. Without finish() the file can't be played.
class Recording {
public:
    virtual ~Recording() = default;

    virtual void pause() = 0;
    virtual void resume() = 0;
    virtual void finish() = 0;

    /// In milliseconds, without the pauses.
    virtual int duration() const = 0;
    /// The loudest since it was last asked for, in dBFS.
    virtual double takeLevel() = 0;
    /// Whether the microphone is still there.
    virtual bool isAlive() const = 0;
};

/// A sound file on the speaker. It waits at its beginning, and again at its end. Times are in milliseconds.
class Playback {
public:
    virtual ~Playback() = default;

    virtual void play() = 0;
    virtual void pause() = 0;
    virtual void seek(int position) = 0;

    virtual int duration() const = 0;
    virtual int position() const = 0;
    virtual bool isPlaying() const = 0;
};

/// There is no microphone or no speaker, or none that can be used.
struct NoSoundDevice : std::runtime_error {
    using runtime_error::runtime_error;
};

/// The microphone and the speaker. What can't be done throws std::runtime_error.
class Sound {
public:
    virtual ~Sound() = default;

    /// Writes AAC: one channel, 96 kbit/s.
    virtual std::unique_ptr<Recording> record(const QString &path) = 0;
    /// Plays MP4, MP3, WAV and AAC.
    virtual std::unique_ptr<Playback> open(const QString &path) = 0;
};

/// It stands in a library of its own, which takes a moment to load.
Sound &sound();
/// Loads it aside, before its first use.
QFuture<void> loadSound();

/// A test's own sound, or null for the computer's.
void replaceSound(Sound *sound);

}

Q_DECLARE_INTERFACE(Platform::Sound, "tavello.Sound")
