#include "platform.h"

#include <QDesktopServices>

bool Platform::openUrl(const QUrl &url)
{
    return QDesktopServices::openUrl(url);
}
