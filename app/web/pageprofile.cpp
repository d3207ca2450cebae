/*
 * Sets up the browser engine and serves pages under a scheme of the program's own.
 * prepareWebPages() has to run before the application object and the first profile are made.
 * buildPage() fills a bundled page with its data and the nonce, setHtml() keeps a document, and a
 * request for "/" gets it from html() with the policy put in. Page and policy take their nonce
 * from the same pageScriptNonce().
 */
#include "pageprofile.h"

#include "config.h"
#include "json.h"
#include "outside.h"

#include <QBuffer>
#include <QDir>
#include <QMimeDatabase>
#include <QProcessEnvironment>
#include <QRandomGenerator>
#include <QRegularExpression>
#include <QWebEngineUrlRequestJob>
#include <QWebEngineUrlScheme>
#include <QWebEngineUrlSchemeHandler>
#include <QtWebEngineQuick>
#include <unistd.h>

static const QByteArray scheme = "tavello-page";

namespace {
/// Serves the page's document and the files that come with the program.
class PageFiles : public QWebEngineUrlSchemeHandler {
public:
    explicit PageFiles(PageProfile *profile) : QWebEngineUrlSchemeHandler(profile), m_profile(profile) {}

    void requestStarted(QWebEngineUrlRequestJob *job) override
    {
        const QString path = QDir::cleanPath(job->requestUrl().path());
        if (path == "/") {
            // The reply is read after this method returns; as a child of the job, the buffer lasts
            // until then.
            auto *document = new QBuffer(job);
            document->setData(m_profile->html().toUtf8());
            document->open(QIODevice::ReadOnly);
            return job->reply("text/html;charset=utf-8", document);
        }
        auto *file = new QFile(":/pages" + path, job);
        if (!file->open(QIODevice::ReadOnly))
            return job->fail(QWebEngineUrlRequestJob::UrlNotFound);
        job->reply(QMimeDatabase().mimeTypeForFile(path, QMimeDatabase::MatchExtension).name().toUtf8(), file);
    }

private:
    PageProfile *m_profile;
};
}

void prepareWebPages()
{
    // The browser engine follows this program, not what somebody left in its environment.
    for (const QString &name : QProcessEnvironment::systemEnvironment().keys()) {
        // Comes ahead of the settings below, whose names begin the same way and would be wiped by
        // a later sweep.
        if (name.startsWith("QTWEBENGINE"))
            qunsetenv(name.toLocal8Bit().constData());
    }
    if (getuid() == 0)
        qputenv("QTWEBENGINE_DISABLE_SANDBOX", "1"); // there is none for root
    // Only while a screen reader runs; without it the pages are blank to one.
    qputenv("QTWEBENGINE_ENABLE_LINUX_ACCESSIBILITY", "1");

    QWebEngineUrlScheme registration(scheme);
    registration.setSyntax(QWebEngineUrlScheme::Syntax::Host);
    registration.setFlags(QWebEngineUrlScheme::SecureScheme | QWebEngineUrlScheme::CorsEnabled);
    QWebEngineUrlScheme::registerScheme(registration);
    QtWebEngineQuick::initialize();
}

const QByteArray &pageScriptNonce()
{
    // Made at the first call and kept while the program runs: 16 random bytes as 32 hex digits. A
    // new value for each call would leave page and policy with different ones, and the page's
    // inline scripts would be blocked.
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
    // The nonce goes in before the data, so a "{{nonce}}" within the data stays as it is.
    QByteArray page = document.readAll().replace("{{nonce}}", pageScriptNonce());
    // A "<" could end the script that holds the data.
    return QString::fromUtf8(page.replace("\"{{data}}\"", writeJson(data).replace('<', "\\u003c")));
}

PageProfile::PageProfile(QObject *parent) : QQuickWebEngineProfile(parent)
{
    setOffTheRecord(true);
    installUrlSchemeHandler(scheme, new PageFiles(this));
}

void PageProfile::setHtml(const QString &html)
{
    m_html = html;
    Q_EMIT htmlChanged();
}

QString PageProfile::bridgeScript()
{
    QString script;
    for (const char *path : {":/qtwebchannel/qwebchannel.js", ":/pages/bridge.js"}) {
        QFile file(path);
        if (file.open(QIODevice::ReadOnly))
            script += QString::fromUtf8(file.readAll());
    }
    return script;
}

void PageProfile::openOutside(const QUrl &link) const
{
    outside().openWebPage(link);
}

/// The services that a page may talk to.
static QString serviceSources()
{
    const QUrl backend = config().backendUrl;
    QStringList sources = {backend.toString(QUrl::RemovePath | QUrl::StripTrailingSlash)};
    QStringList hosts = config().allowedHosts;
    if (backend.scheme() == "https")
        hosts << '.' + backend.host() << '.' + config().cdnDomain;
    for (const QString &host : std::as_const(hosts)) {
        if (host.startsWith('.'))
            sources << "https://*" + host;
        sources << "https://" + host.mid(host.startsWith('.'));
    }
    // Over https the backend can come in twice, from its URL and from the host added above.
    sources.removeDuplicates();
    return sources.join(' ');
}

QString PageProfile::withPolicy(const QString &html) const
{
    // The services fill %3 in three directives: connections, images and media. A kind of load that
    // no directive names falls under default-src 'none'.
    const QString policy = QString("default-src 'none'; base-uri 'none'; form-action 'none'; "
                                   "script-src 'self' 'nonce-%1' %2; worker-src blob:; "
                                   "style-src 'self' 'unsafe-inline'; font-src 'self' data:; connect-src 'self' %3; "
                                   "img-src 'self' data: blob: https: %3; media-src data: blob: https: %3; frame-src https:")
                               .arg(QString::fromLatin1(pageScriptNonce()), m_scriptHosts.join(' '), serviceSources());

    // Ahead of everything but the doctype, without which the page would be drawn by the rules of old browsers.
    static const QRegularExpression doctype("^(\\s*<!doctype[^>]*>)?", QRegularExpression::CaseInsensitiveOption);
    // For "<!doctype html><html>" the tag goes in at 15, for a text without a doctype at 0, as the
    // pattern then matches nothing at the start.
    QString document = html;
    return document.insert(
        doctype.match(html).capturedEnd(), "<meta http-equiv=\"Content-Security-Policy\" content=\"" + policy + "\">");
}

#include "moc_pageprofile.cpp"
