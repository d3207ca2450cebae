#pragma once

#include <QString>

/// Appends a milestone of the program's start to app.log. Never fails.
void writeAppLog(const QString &message);

/// Writes "[TAG] message" to the debug console, without the tokens that an error's text may carry.
void debugLog(const char *tag, const QString &message);

/// The text with its tokens, keys and passwords blanked out.
QString withoutSecrets(QString text);
