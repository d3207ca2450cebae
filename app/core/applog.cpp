/*
 * Writes messages to a log file and to the debug console, and passes both through withoutSecrets()
 * first.
 */
#include "applog.h"

#include "clock.h"
#include "datafolder.h"

#include <QDebug>
#include <QRegularExpression>

void writeAppLog(const QString &message)
{
    static bool first = true;
    const QDir folder(dataFolder().filePath("logs"));
    const QString path = folder.filePath("app.log");
    // Only the first call of a run looks at the size, so a log above 512 KiB is dropped then and
    // not midway.
    if (std::exchange(first, false) && QFileInfo(path).size() > 512 * 1024)
        QFile::remove(path);
    folder.mkpath(".");
    QFile file(path);
    if (file.open(QIODevice::Append)) {
        file.write(QString("%1 [+%2ms] %3\n")
                .arg(Clock::now().toString(Qt::ISODateWithMs), QString::number(Clock::steady().count()), withoutSecrets(message))
                .toUtf8());
    }
}

void debugLog(const char *tag, const QString &message)
{
    qInfo().noquote().nospace() << '[' << tag << "] " << withoutSecrets(message);
}

QString withoutSecrets(QString text)
{
    static const QRegularExpression token("eyJ[\\w-]+\\.[\\w-]+\\.[\\w-]*");
    // The name stays as group 1: "token=abc&x=1" becomes "token=***&x=1". The second form matches
    // JSON fields.
    static const QRegularExpression named("((?:token|apikey|password|verifier|secret|signature)(?:=|\"\\s*:\\s*\"))[^&\"]+",
        QRegularExpression::CaseInsensitiveOption);
    return text.replace(token, "***").replace(named, "\\1***");
}
