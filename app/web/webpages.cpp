#include "webpages.h"

#include "json.h"

#include <QFile>
#include <QProcessEnvironment>
#include <QQuickWindow>
#include <QRandomGenerator>
#include <unistd.h>

void prepareWebPages()
{
    // The browser engine follows this program, not what somebody left in its environment.
    for (const QString &name : QProcessEnvironment::systemEnvironment().keys()) {
        if (name.startsWith("QTWEBENGINE"))
            qunsetenv(name.toLocal8Bit().constData());
    }
    if (getuid() == 0)
        qputenv("QTWEBENGINE_DISABLE_SANDBOX", "1"); // there is none for root
    // Only while a screen reader runs; without it the pages are blank to one.
    qputenv("QTWEBENGINE_ENABLE_LINUX_ACCESSIBILITY", "1");

    // What the browser engine, which comes with the first page, needs to draw into the program's windows.
    QCoreApplication::setAttribute(Qt::AA_ShareOpenGLContexts);
    QQuickWindow::setGraphicsApi(QSGRendererInterface::OpenGL);
}

const QByteArray &pageScriptNonce()
{
    static const QByteArray nonce = [] {
        std::array<quint32, 4> random;
        QRandomGenerator::system()->fillRange(random.data(), random.size());
        return QByteArray(reinterpret_cast<const char *>(random.data()), sizeof random).toHex();
    }();
    return nonce;
}

QString buildPage(const QString &name, const QJsonObject &data)
{
    QFile document(":/pages/" + name);
    document.open(QFile::ReadOnly);
    QByteArray page = document.readAll().replace("{{nonce}}", pageScriptNonce());
    // A "<" could end the script that holds the data.
    return QString::fromUtf8(page.replace("\"{{data}}\"", writeJson(data).replace('<', "\\u003c")));
}
