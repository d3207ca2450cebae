#pragma once

#include <QString>

/// Appends a line to native.log, from any thread.
void writeNativeLog(const QString &message);
