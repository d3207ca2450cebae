#pragma once

class QDir;

/// Removes the voice notes and recordings of more than an hour ago, once in a run of the program. The forum's screens call
/// it when they open.
void cleanupStaleAudioRecordings();

void removeStaleAudio(const QDir &folder);
