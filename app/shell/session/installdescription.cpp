/*
 * Tidies what the system reports about its version and screens into short texts for the backend.
 */
#include "installdescription.h"

#include <QRegularExpression>

QString describeOsVersion(const QString &reported)
{
    static const QRegularExpression build("Build (\\d+)");
    const QString text = reported.trimmed();
    // "Windows 10 (Build 22631)" becomes "Windows 11 (Build 22631)", as 22631 reaches 22000.
    // Without a build number the captured text is empty, counts as 0, and the name stays as it
    // was.
    const bool isEleven = build.match(text).captured(1).toInt() >= 22000;
    return isEleven ? QString(text).replace("Windows 10", "Windows 11") : text;
}

QString describeScreens(const QList<QSizeF> &pixelSizes)
{
    if (pixelSizes.isEmpty())
        return {};
    const QSize first = pixelSizes.first().toSize();
    const QString size = QString("%1x%2").arg(first.width()).arg(first.height());
    return pixelSizes.size() == 1 ? size : size + QString(" +%1").arg(pixelSizes.size() - 1);
}
