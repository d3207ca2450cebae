#pragma once

#include <QString>

/// Makes this program the one that opens the user's tavello:// links. Files that already say so are left alone.
void registerUrlScheme(const QString &program);

/// The launcher entry whose command is the program.
QString desktopEntry(const QString &program);

/// The desktop's list of default programs, with this one for tavello:// links.
QString withUrlScheme(const QString &mimeApps);
