#include "datafolder.h"

#include <QStandardPaths>

QDir dataFolder()
{
    const QString other = qEnvironmentVariable("TAVELLO_DATA");
    return other.isEmpty() ? QStandardPaths::writableLocation(QStandardPaths::GenericDataLocation) + "/Zorvek/Tavello"
                           : other;
}
