/*
 * Makes names that file systems accept and saves downloads under them. saveDownload cleans the
 * name, loads into a file with a provisional ending, and renames it once it is whole, so an
 * unfinished file never bears the final name. A sign-out meanwhile asks the transfer to stop.
 */
#include "downloads.h"

#include "applog.h"
#include "authclient.h"
#include "backendclient.h"
#include "httpclient.h"
#include "names.h"
#include "platform.h"
#include "refusal.h"
#include "replacefile.h"
#include "shared.h"

#include <QRegularExpression>
#include <QStringDecoder>

/// In bytes. File systems take 255; this leaves room for " (2)" and the ending of an unfinished download.
constexpr qsizetype longestName = 230;

static QString shortened(const QString &name)
{
    const QByteArray bytes = name.toUtf8();
    if (bytes.size() <= longestName)
        return name;
    const qsizetype dot = bytes.lastIndexOf('.');
    // The ending survives if it has at most 32 bytes with its dot: a name of 300 bytes in ".pdf"
    // keeps 226 bytes in front of it, 230 in all. Without a dot the index is -1, which makes the
    // difference too large and leaves the ending empty.
    const QByteArray ending = bytes.size() - dot <= 32 ? bytes.mid(dot) : QByteArray();
    // A decoder holds back the bytes of a letter that is cut in two.
    const QString start = QStringDecoder(QStringDecoder::Utf8).decode(bytes.first(longestName - ending.size()));
    return start + QString::fromUtf8(ending);
}

QString cleanFileName(const QString &name, const QString &otherwise)
{
    static const QRegularExpression refused(R"([<>:"/\\|?*\x00-\x1f])");
    static const QRegularExpression ending("[. ]+$");
    static const QRegularExpression reserved(
        "^(con|prn|aux|nul|com[0-9]|lpt[0-9])\\s*(\\.|$)", QRegularExpression::CaseInsensitiveOption);
    // Dots and spaces at the end go last, since shortening can bring new ones to the end.
    const QString clean = shortened(withoutTurningMarks(name).replace(refused, "_").trimmed()).remove(ending);
    if (clean.isEmpty())
        return otherwise;
    // Windows reserves these names with any ending too, so "con.txt" becomes "_con.txt".
    return reserved.match(clean).hasMatch() ? '_' + clean : clean;
}

QString freePath(const QDir &folder, const QString &name)
{
    const qsizetype dot = name.lastIndexOf('.');
    // A dot in first place begins no ending: a second ".notas" becomes ".notas (2)".
    return dot > 0 ? freePath(folder, name.left(dot), name.mid(dot)) : freePath(folder, name, QString());
}

QString freePath(const QDir &folder, const QString &base, const QString &ending)
{
    QString path = folder.filePath(base + ending);
    for (int n = 2; QFileInfo::exists(path); ++n)
        path = folder.filePath(base + " (" + QString::number(n) + ')' + ending);
    return path;
}

Task<QString> saveDownload(QUrl link, QString name, QString into)
{
    const QDir folder(into);
    folder.mkpath(".");
    const QString clean = cleanFileName(name);
    const QString part = freePath(folder, clean, ".descargando");
    std::stop_source signedOut;
    // Bounds the connection to this call. It is declared after signedOut and so destroyed before
    // it, which keeps the lambda from touching a stop source that is gone.
    QObject watch;
    QObject::connect(&backend().auth(), &AuthClient::stateChanged, &watch, [&signedOut](AuthClient::Event event) {
        if (event == AuthClient::Event::SignedOut)
            signedOut.request_stop();
    });
    co_await shared<HttpClient>().download(QNetworkRequest(link), part, {.stop = signedOut.get_token()});

    // Looked for only now, as the name may have been taken during the download.
    const QString path = freePath(folder, clean);
    if (!QFile::rename(part, path)) {
        QFile::remove(part);
        throw Refusal("file_unwritable", whyNotWritten(QFile(path)));
    }
    if (!Platform::markFromInternet(path, link))
        debugLog("BRIDGE", "no se pudo marcar como descargado: " + path);
    co_return path;
}
