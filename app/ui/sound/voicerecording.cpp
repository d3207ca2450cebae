/*
 * Records the microphone into a temporary file and hands its path over through finished(). The
 * constructor starts at once, and from then on a timer calls listen(), which refreshes time and
 * level and ends a recording that has grown too long. Stage changes go through enter(), and
 * finish() gives up the path ahead of discard(), which removes whatever file the object still
 * holds.
 */
#include "voicerecording.h"

#include "applog.h"
#include "authclient.h"
#include "backendclient.h"
#include "clock.h"
#include "flowuser.h"
#include "snackbars.h"
#include "sound.h"

#include <QCoroFuture>
#include <QDir>

constexpr int shortest = 1000;
constexpr int longest = 5 * 60 * 1000;
constexpr double silence = -50; // dBFS

VoiceRecordingState::VoiceRecordingState()
{
    m_clock.setInterval(120);
    connect(&m_clock, &QTimer::timeout, this, &VoiceRecordingState::listen);
    connect(&backend().auth(), &AuthClient::stateChanged, this, [this, speaker = FlowUser()] {
        if (speaker.isHere())
            return;
        discard();
        Q_EMIT finished({});
    });
    runDetached(start());
}

VoiceRecordingState::~VoiceRecordingState()
{
    discard();
}

static Task<> loadSound()
{
    co_await Platform::loadSound();
}

Task<> VoiceRecordingState::start()
{
    co_await whileShown(loadSound());
    const QString path = QDir::temp().filePath(Clock::now().toString("'tavello-rec-'yyyyMMdd-HHmmss'.m4a'"));
    try {
        // Others of this computer see the folder: the file is new, and this account's alone.
        QFile file(path);
        if (!file.open(QFile::WriteOnly | QFile::NewOnly, QFile::ReadOwner | QFile::WriteOwner))
            throw std::runtime_error(file.errorString().toStdString());
        // Set only once the file is made: if opening fails because the name is taken, discard()
        // below must not remove a file that isn't ours.
        m_path = path;
        m_recording = Platform::sound().record(m_path);
        m_clock.start();
        enter(Recording);
    } catch (const std::exception &error) {
        debugLog("FORO", QString("grabar audio: ") + error.what());
        discard();
        enter(dynamic_cast<const Platform::NoSoundDevice *>(&error) ? NoMicrophone : Failed);
    }
}

void VoiceRecordingState::listen()
{
    m_elapsed = m_recording->duration();
    // At -50 dBFS or less this is 0, at -25 it is 0.5 and at 0 dBFS it is 1.
    m_level = std::clamp(1 - m_recording->takeLevel() / silence, 0., 1.);
    // Entering the same stage again is what emits changed(), so that time and level are read anew.
    if (m_elapsed >= longest)
        finish();
    else
        enter(m_recording->isAlive() ? m_stage : Interrupted);
}

void VoiceRecordingState::enter(Stage stage)
{
    m_stage = stage;
    if (stage != Recording) {
        m_clock.stop();
        m_level = 0;
    }
    Q_EMIT changed();
}

void VoiceRecordingState::pause()
{
    if (m_stage != Recording)
        return;
    m_recording->pause();
    enter(Paused);
}

void VoiceRecordingState::resume()
{
    if (m_stage != Paused)
        return;
    m_recording->resume();
    m_clock.start();
    enter(Recording);
}

void VoiceRecordingState::finish()
{
    if (!m_recording)
        return;
    QString note;
    try {
        m_recording->finish();
        // The exchange empties m_path, so discard() leaves the file to the listener. After 999 ms
        // the path stays and the file goes.
        if (m_recording->duration() >= shortest)
            note = std::exchange(m_path, {});
    } catch (const std::exception &error) {
        debugLog("FORO", QString("cortar audio: ") + error.what());
        snackBars().show({.text = tr("No se pudo guardar la grabación."), .look = SnackBar::Error});
    }
    discard();
    Q_EMIT finished(note);
}

void VoiceRecordingState::discard()
{
    m_clock.stop();
    m_recording.reset();
    if (!m_path.isEmpty())
        QFile::remove(std::exchange(m_path, {}));
}

#include "moc_voicerecording.cpp"
