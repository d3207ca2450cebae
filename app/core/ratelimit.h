#pragma once

#include <QString>
#include <chrono>

/// Counts a use of something that may be used only so often, such as signing in. False when the uses within the window
/// are spent: then nothing is counted.
bool tryConsumeRateLimit(const QString &key, int most, std::chrono::milliseconds window);

/// The same, but throws when they are spent.
void requireRateLimit(const QString &key, int most, std::chrono::milliseconds window);

/// The same for signing in and signing up, by whatever way.
void requireAuthAttempt();
