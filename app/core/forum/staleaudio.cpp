/*
 * Deletes old temporary audio by name prefix and age; younger files stay, as they may be in use.
 */
#include "staleaudio.h"

#include "clock.h"

#include <QDir>

void removeStaleAudio(const QDir &folder)
{
    const QDateTime limit = Clock::now().addSecs(-3600);
    for (const QFileInfo &file : folder.entryInfoList({"tavello-audio-*", "tavello-rec-*"}, QDir::Files)) {
        if (file.lastModified() < limit)
            QFile::remove(file.filePath());
    }
}
