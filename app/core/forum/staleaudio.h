#pragma once

class QDir;

/// Removes the voice notes and recordings of more than an hour ago, which an earlier run of the program left behind.
void removeStaleAudio(const QDir &folder);
