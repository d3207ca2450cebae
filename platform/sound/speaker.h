#pragma once

#include "../sound.h"
#include "deletelater.h"
#include "soundfile.h"

#include <QAudioDevice>
#include <QAudioSink>

/// Plays a file on the default speaker. Qt's own media player hangs when the sound server ends, and crashes when there
/// is none.
class Speaker : public QObject, public Platform::Playback {
    Q_OBJECT

public:
    explicit Speaker(const QString &path);
    ~Speaker() override;

    void play() override;
    void pause() override;
    void seek(int position) override;
    int duration() const override { return m_file.duration(); }
    int position() const override;
    bool isPlaying() const override { return m_sink != nullptr; }

private:
    void stop();
    void follow(QAudio::State state);

    QAudioDevice m_device;
    SoundFile m_file;
    std::unique_ptr<QAudioSink, DeleteLater> m_sink; ///< only while it plays
    int m_start = 0; ///< where the sink began
};
