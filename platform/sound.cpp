/*
 * Finds the sound plug-in beside the program, unless a replacement is set, which takes precedence
 * and isn't owned here.
 */
#include "sound.h"

#include <QCoreApplication>
#include <QPluginLoader>
#include <QtConcurrentRun>

static Platform::Sound *replaced = nullptr;

static QString libraryPath()
{
    return QCoreApplication::applicationDirPath() + "/libtavello_sound.so";
}

Platform::Sound &Platform::sound()
{
    if (replaced)
        return *replaced;
    // The plug-in's object outlives this loader, and later calls get the same one.
    QPluginLoader library(libraryPath());
    auto *sound = qobject_cast<Sound *>(library.instance());
    if (!sound)
        throw std::runtime_error(library.errorString().toStdString());
    return *sound;
}

QFuture<void> Platform::loadSound()
{
    // Only loads the library; its object is made by the first sound().
    return QtConcurrent::run([] { QPluginLoader(libraryPath()).load(); });
}

void Platform::replaceSound(Sound *sound)
{
    replaced = sound;
}
