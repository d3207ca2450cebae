/*
 * Fetches a stored sound into a temporary file when it is first played, and plays it from there.
 * start() runs inside act() and calls open() only while there is no m_sound, so later plays use
 * the same copy. While it plays, m_clock emits changed() every 50 ms, which lets the position move
 * on the screen.
 */
#include "voicenote.h"

#include "applog.h"
#include "institutionstorage.h"
#include "shared.h"
#include "sound.h"

#include <QCoroFuture>
#include <QDir>
#include <QTemporaryFile>

QString clockTime(int time)
{
    // The divisions cut off the rest: 65000 gives "1:05" and 299999 gives "4:59". There are no
    // hours, so 3725000 gives "62:05".
    return QString("%1:%2").arg(time / 60'000).arg(time / 1000 % 60, 2, 10, QChar('0'));
}

VoiceNoteState::VoiceNoteState()
{
    m_clock.setInterval(50);
    connect(&m_clock, &QTimer::timeout, this, [this] {
        // The tick that finds the sound ended still emits changed(), so the screen learns of the
        // end.
        if (!isPlaying())
            m_clock.stop();
        Q_EMIT changed();
    });
}

VoiceNoteState::~VoiceNoteState()
{
    m_sound.reset(); // before its file goes
}

static Task<> loadSound()
{
    co_await Platform::loadSound();
}

bool VoiceNoteState::isPlaying() const
{
    return m_sound && m_sound->isPlaying();
}

int VoiceNoteState::position() const
{
    // A note that has ended stands at its beginning again.
    return !m_sound || (!m_sound->isPlaying() && m_sound->position() >= m_sound->duration()) ? 0 : m_sound->position();
}

int VoiceNoteState::duration() const
{
    return m_sound ? m_sound->duration() : 0;
}

Task<> VoiceNoteState::start()
{
    const auto play = [this]() -> Task<> {
        try {
            if (!m_sound)
                co_await open();
            // position() is 0 for a note that has ended, so it plays from the beginning; a paused
            // one goes on where it was.
            m_sound->seek(position());
            m_sound->play();
        } catch (const std::exception &error) {
            debugLog("FORO", "audio " + m_fileId + ": " + error.what());
            // Without m_sound the next play() opens everything anew.
            m_sound.reset();
            if (dynamic_cast<const Platform::NoSoundDevice *>(&error))
                throw Refusal([] { return tr("No encontramos parlantes ni auriculares."); });
            throw Refusal([] { return tr("No se pudo reproducir el audio."); });
        }
    };
    co_await act(m_starting, play);
    if (isPlaying())
        m_clock.start();
}

Task<> VoiceNoteState::open()
{
    const QString suffix = QFileInfo(m_fileName).suffix();
    // Others of this computer see the folder: the file is new, and this account's alone.
    m_copy =
        std::make_unique<QTemporaryFile>(QDir::temp().filePath("tavello-audio-XXXXXX." + (suffix.isEmpty() ? "m4a" : suffix)));
    // The file gets its real name only by being opened, and the download below needs that name.
    if (!m_copy->open())
        throw std::runtime_error(m_copy->errorString().toStdString());
    const QUrl link = co_await whileShown(getInstitutionFileDownloadUrl(m_fileId));
    co_await whileShown(shared<HttpClient>().download(QNetworkRequest(link), m_copy->fileName()));
    co_await whileShown(loadSound());
    // Set last, so isReady() is true only once file and sound are both there.
    m_sound = Platform::sound().open(m_copy->fileName());
}

void VoiceNoteState::pause()
{
    if (m_sound)
        m_sound->pause();
    Q_EMIT changed();
}

void VoiceNoteState::seek(int position)
{
    if (m_sound)
        m_sound->seek(position);
    Q_EMIT changed();
}

#include "moc_voicenote.cpp"
