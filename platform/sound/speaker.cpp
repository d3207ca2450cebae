/*
 * Plays a sound file through a QAudioSink that exists only from play() to stop(), so having a sink
 * is the playing state. The position is m_start plus what the present sink has played, which is
 * why pausing and seeking store a new m_start and drop the sink.
 */
#include "speaker.h"

#include <QMediaDevices>
#include <QTimer>

static QAudioDevice defaultSpeaker()
{
    const QAudioDevice device = QMediaDevices::defaultAudioOutput();
    if (device.isNull())
        throw Platform::NoSoundDevice("There is no speaker");
    return device;
}

Speaker::Speaker(const QString &path) : m_device(defaultSpeaker()), m_file(path, m_device.preferredFormat()) {}

Speaker::~Speaker()
{
    stop();
}

void Speaker::play()
{
    if (m_sink)
        return;
    m_file.goTo(m_start);
    m_sink.reset(new QAudioSink(m_device, m_device.preferredFormat()));
    m_sink->setBufferSize(m_device.preferredFormat().bytesForDuration(300'000)); // the program may be busy for a moment
    m_sink->start(&m_file);
    if (m_sink->error() != QAudio::NoError) {
        stop();
        throw Platform::NoSoundDevice("The speaker can't be opened");
    }
    connect(m_sink.get(), &QAudioSink::stateChanged, this, &Speaker::follow);
}

void Speaker::pause()
{
    // Read before stop(), since without a sink position() gives the old m_start.
    m_start = position();
    stop();
}

void Speaker::seek(int position)
{
    const bool playing = isPlaying();
    stop();
    m_start = std::clamp(position, 0, duration());
    if (playing)
        play();
}

int Speaker::position() const
{
    if (!m_sink)
        return m_start;
    // What waits in the buffer counts as processed but hasn't been heard: 2,000,000 µs processed
    // with 300,000 µs waiting is 1700 ms after m_start.
    const qint64 waiting = m_device.preferredFormat().durationForBytes(int(m_sink->bufferSize() - m_sink->bytesFree()));
    return std::min(duration(), m_start + int(std::max<qint64>(0, m_sink->processedUSecs() - waiting) / 1000));
}

void Speaker::stop()
{
    if (!m_sink)
        return;
    // Stopping changes the sink's state, which would otherwise lead through follow() and pause()
    // back into stop().
    m_sink->disconnect(this);
    m_sink->stop();
    m_sink.reset();
}

void Speaker::follow(QAudio::State state)
{
    if (state == QAudio::IdleState && m_file.atEnd()) {
        // The last of it is still on its way to the speaker.
        QTimer::singleShot(duration() - position(), m_sink.get(), [this] {
            m_start = duration();
            stop();
        });
    } else if (state == QAudio::StoppedState) {
        pause(); // the speaker is gone
    }
}
