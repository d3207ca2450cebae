#include "soundplugin.h"

#include "microphone.h"
#include "speaker.h"

SoundPlugin::SoundPlugin()
{
    av_log_set_level(AV_LOG_ERROR);
    // Qt looks for devices through its media backend. The usual one needs further packages, and crashes without them.
    qputenv("QT_MEDIA_BACKEND", "ffmpeg");
}

std::unique_ptr<Platform::Recording> SoundPlugin::record(const QString &path)
{
    return std::make_unique<Microphone>(path);
}

std::unique_ptr<Platform::Playback> SoundPlugin::open(const QString &path)
{
    return std::make_unique<Speaker>(path);
}
