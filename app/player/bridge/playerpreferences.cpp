/*
 * Reads and writes two playback settings under keys that end in the user's id, so people who share
 * a computer keep their own. Saving without a signed-in user does nothing.
 */
#include "playerpreferences.h"

#include "backendclient.h"
#include "preferences.h"

#include <cmath>

/// Empty when nobody is signed in.
static QString ownKey(const QString &name)
{
    const QString userId = backend().currentUserId();
    return userId.isEmpty() ? QString() : name + ':' + userId;
}

std::optional<double> readPlayerVolume()
{
    const double volume = preferences().get(ownKey("player_volume"), -1.0);
    return volume < 0 ? std::nullopt : std::optional(std::min(volume, 1.0));
}

void savePlayerVolume(double volume)
{
    // NaN is turned away because std::clamp would pass it on: it compares false with both bounds.
    if (const QString key = ownKey("player_volume"); !key.isEmpty() && !std::isnan(volume))
        preferences().set(key, std::clamp(volume, 0.0, 1.0));
}

QString readAudioMode()
{
    return preferences().get<QString>(ownKey("audio_mode")) == "mono" ? "mono" : "stereo";
}

void saveAudioMode(const QString &mode)
{
    if (const QString key = ownKey("audio_mode"); !key.isEmpty())
        preferences().set(key, mode == "mono" ? "mono" : "stereo");
}
