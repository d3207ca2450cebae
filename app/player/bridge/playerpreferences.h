#pragma once

#include <QString>
#include <optional>

// What the player remembers on this computer for the signed-in person. Without one nothing is kept.

std::optional<double> readPlayerVolume(); ///< 0 to 1
void savePlayerVolume(double volume);

QString readAudioMode(); ///< "stereo" or "mono"
void saveAudioMode(const QString &mode);
