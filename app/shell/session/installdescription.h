#pragma once

#include <QSizeF>
#include <QString>

// How an installation describes its computer to the backend.

/// What a system says of itself, with its right name: Windows 11 calls itself Windows 10 in places.
QString describeOsVersion(const QString &reported);

/// "2560x1440 +2": the first screen's pixels, and how many more there are. Empty without any.
QString describeScreens(const QList<QSizeF> &pixelSizes);
