/*
 * Records by letting the audio source announce samples on the event loop; takeSamples() then
 * writes them to the file and keeps the loudest. A failure to write is stored there and thrown
 * again by finish().
 */
#include "microphone.h"

#include <QMediaDevices>
#include <cmath>
#include <span>

static QAudioDevice defaultMicrophone()
{
    const QAudioDevice device = QMediaDevices::defaultAudioInput();
    if (device.isNull())
        throw Platform::NoSoundDevice("There is no microphone");
    return device;
}

static QAudioFormat oneChannel()
{
    // The file takes samples as they come, so this must match its encoder: the same rate, one
    // channel, floats.
    QAudioFormat format;
    format.setSampleRate(M4aFile::sampleRate);
    format.setChannelCount(1);
    format.setSampleFormat(QAudioFormat::Float);
    return format;
}

// The source is made before the file, so no file is created when there is no microphone.
Microphone::Microphone(const QString &path) : m_source(new QAudioSource(defaultMicrophone(), oneChannel())), m_file(path)
{
    m_samples = m_source->start();
    if (!m_samples)
        throw Platform::NoSoundDevice("The microphone can't be opened");
    connect(m_samples, &QIODevice::readyRead, this, &Microphone::takeSamples);
}

void Microphone::pause()
{
    // Fetches what was heard up to now, before the source rests.
    takeSamples();
    if (m_samples)
        m_source->suspend();
}

void Microphone::resume()
{
    if (m_samples)
        m_source->resume();
}

void Microphone::finish()
{
    takeSamples();
    m_source->stop();
    // The file stays unfinished then.
    if (m_failure)
        std::rethrow_exception(m_failure);
    m_file.finish();
}

double Microphone::takeLevel()
{
    // Asking starts a new measurement. A loudest sample of 1 gives 0, one of 0.5 about -6, and
    // silence minus infinity.
    return 20 * std::log10(std::exchange(m_loudest, 0.f));
}

void Microphone::takeSamples()
{
    const QByteArray data = m_samples ? m_samples->readAll() : QByteArray();
    // After a failure the samples are still read, but dropped.
    if (data.isEmpty() || m_failure)
        return;
    try {
        m_file.write(data);
    } catch (const std::exception &) {
        m_failure = std::current_exception(); // the event loop lets none through
    }
    for (const float sample : std::span(reinterpret_cast<const float *>(data.data()), data.size() / sizeof(float)))
        m_loudest = std::max(m_loudest, std::abs(sample));
}
