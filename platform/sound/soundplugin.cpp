#include "soundplugin.h"

#include "microphone.h"
#include "speaker.h"

SoundPlugin::SoundPlugin()
{
    av_log_set_level(AV_LOG_ERROR);
}

std::unique_ptr<Platform::Recording> SoundPlugin::record(const QString &path)
{
    return std::make_unique<Microphone>(path);
}

std::unique_ptr<Platform::Playback> SoundPlugin::open(const QString &path)
{
    return std::make_unique<Speaker>(path);
}
