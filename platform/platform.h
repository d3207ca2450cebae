#pragma once

#include <QString>
#include <QUrl>

/// What the program asks of the operating system.
namespace Platform {

/// Opens an address in the program that the system has for it. False when there is none.
bool openUrl(const QUrl &url);

}
