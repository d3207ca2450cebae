/*
 * Gives the program's version and an installation id that is read from a file in the data folder,
 * or made and stored there the first time.
 */
#include "installation.h"

#include "datafolder.h"
#include "shared.h"

#include <QFile>
#include <QUuid>

QString appVersion()
{
    return TAVELLO_VERSION;
}

namespace {
struct InstallId : QObject {
    Q_OBJECT

public:
    QString id;

    InstallId()
    {
        const QString path = dataFolder().filePath("install_id");
        QFile kept(path);
        if (kept.open(QIODevice::ReadOnly))
            id = QUuid(QString::fromUtf8(kept.read(100)).trimmed()).toString(QUuid::WithoutBraces);
        // Text that isn't a UUID parses as null, so an empty or damaged file leads to a new id.
        if (!QUuid(id).isNull())
            return;
        id = QUuid::createUuid().toString(QUuid::WithoutBraces);
        if (!keepFile(path, id.toUtf8()).isEmpty())
            id.clear();
    }
};
}

QString getInstallId()
{
    return shared<InstallId>().id;
}

#include "installation.moc"
