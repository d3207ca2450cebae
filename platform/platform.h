#pragma once

#include <QString>
#include <QUrl>

/// What the program asks of the operating system.
namespace Platform {

/// Opens an address in the program that the system has for it. False when there is none.
bool openUrl(const QUrl &url);

/// Shows a file selected in its folder, or the folder alone where nothing can select.
void revealFile(const QString &path);

/// Whether the desktop brings file dialogs of its own.
bool hasFileDialogs();

/// Notes on a downloaded file which site it came from, so that other programs can be careful with it.
bool markFromInternet(const QString &path, const QUrl &source);

/// Whether a program carries the valid signature of a publisher. False where nothing can tell.
bool isSignedBy(const QString &path, const QString &publisher);

/// Whether the desktop draws what lies behind a window through its clear parts.
bool isComposited();

}
