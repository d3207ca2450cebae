/*
 * Offers recording and playback as a Qt plugin, with each call making a new object that the caller
 * owns.
 */
#pragma once

#include "../sound.h"

#include <QtPlugin>

class SoundPlugin : public QObject, public Platform::Sound {
    Q_OBJECT
    Q_PLUGIN_METADATA(IID "tavello.Sound")
    Q_INTERFACES(Platform::Sound)

public:
    SoundPlugin();

    std::unique_ptr<Platform::Recording> record(const QString &path) override;
    std::unique_ptr<Platform::Playback> open(const QString &path) override;
};
