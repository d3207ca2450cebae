#pragma once

#include "libav.h"

#include <QAudioFormat>
#include <QDeadlineTimer>
#include <QIODevice>

/// A sound file as the samples that a speaker takes. Opening it throws std::runtime_error; what is broken further on
/// ends the sound.
class SoundFile : public QIODevice {
public:
    SoundFile(const QString &path, const QAudioFormat &format);

    /// In milliseconds.
    int duration() const { return m_duration; }
    /// The next sample is the one of this time.
    void goTo(int milliseconds);
    bool atEnd() const override { return m_ended && m_samples.isEmpty(); }
    bool isSequential() const override { return true; }

protected:
    qint64 readData(char *data, qint64 size) override;
    qint64 writeData(const char *, qint64) override { return -1; }

private:
    bool decode();
    bool add(AVFrame &frame);
    bool prepareFor(AVFrame &frame);

    QDeadlineTimer m_patience; ///< with a file in which no sound is to be found
    std::unique_ptr<AVFormatContext, LibavDeleter<avformat_close_input>> m_file;
    Codec m_decoder;
    std::unique_ptr<SwrContext, LibavDeleter<swr_free>> m_converter;
    std::tuple<int, int, int> m_converted; ///< channels, samples and rate that the converter takes
    QAudioFormat m_format;
    AVSampleFormat m_samplesWanted;
    int m_stream = 0;
    int m_duration = 0;
    qint64 m_from = 0; ///< what comes earlier is left out, in the stream's time
    QByteArray m_samples;
    bool m_ended = false;
};
