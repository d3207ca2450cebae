/*
 * Ties an audio source to an AAC file and lives on the event loop, which brings the samples.
 */
#pragma once

#include "../sound.h"
#include "deletelater.h"
#include "m4afile.h"

#include <QAudioSource>
#include <QPointer>

/// Records the default microphone.
class Microphone : public QObject, public Platform::Recording {
    Q_OBJECT

public:
    explicit Microphone(const QString &path);
    // The source itself is deleted later, so it is stopped now.
    ~Microphone() override { m_source->stop(); }

    void pause() override;
    void resume() override;
    void finish() override;
    // Pauses add no samples and so don't count: 88200 samples are 2000 ms.
    int duration() const override { return int(m_file.sampleCount() * 1000 / M4aFile::sampleRate); }
    double takeLevel() override;
    bool isAlive() const override { return m_samples && !m_failure; }

private:
    void takeSamples();

    std::unique_ptr<QAudioSource, DeleteLater> m_source;
    M4aFile m_file;
    QPointer<QIODevice> m_samples; ///< gone when the sound server is
    // The first failure to write, kept for finish().
    std::exception_ptr m_failure;
    float m_loudest = 0;
};
