/*
 * Serves a page and its bundled files under a scheme of the program's own and writes the policy
 * that limits what the page loads. The scheme is registered while the program starts, and each
 * profile installs a PageFiles for it. A request for "/" is answered with html(), which adds the
 * policy at each reading and so takes in the current script hosts; other paths come from the
 * resources.
 */
#include "pageprofile.h"

#include "config.h"
#include "outside.h"
#include "webpages.h"

#include <QBuffer>
#include <QDir>
#include <QMimeDatabase>
#include <QRegularExpression>
#include <QWebEngineUrlRequestJob>
#include <QWebEngineUrlScheme>
#include <QWebEngineUrlSchemeHandler>

// Must stand above registerPages(), which runs while this file's static objects are made, in the
// order they are written.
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
            // A child of the job, since the engine reads from it after this method has returned.
            auto *document = new QBuffer(job);
            document->setData(m_profile->html().toUtf8());
            document->open(QIODevice::ReadOnly);
            return job->reply("text/html;charset=utf-8", document);
        }
        auto *file = new QFile(":/pages" + path, job);
        if (!file->open(QIODevice::ReadOnly))
            return job->fail(QWebEngineUrlRequestJob::UrlNotFound);
        // The type is told by the name alone, without reading the file.
        job->reply(QMimeDatabase().mimeTypeForFile(path, QMimeDatabase::MatchExtension).name().toUtf8(), file);
    }

private:
    PageProfile *m_profile;
};
}

static void registerPages()
{
    QWebEngineUrlScheme pages(scheme);
    pages.setSyntax(QWebEngineUrlScheme::Syntax::Host);
    pages.setFlags(QWebEngineUrlScheme::SecureScheme | QWebEngineUrlScheme::CorsEnabled);
    QWebEngineUrlScheme::registerScheme(pages);
}
Q_CONSTRUCTOR_FUNCTION(registerPages) // the engine takes no more of them once its first profile is made

PageProfile::PageProfile(QObject *parent) : QQuickWebEngineProfile(parent)
{
    setOffTheRecord(true);
    installUrlSchemeHandler(scheme, new PageFiles(this));
}

PageProfile::~PageProfile()
{
    removeAllUrlSchemeHandlers(); // the engine still asks for pages while it ends
}

void PageProfile::setHtml(const QString &html)
{
    m_html = html;
    Q_EMIT htmlChanged();
}

QString PageProfile::bridgeScript()
{
    // The library comes first, so that its QWebChannel is defined ahead of the code in bridge.js.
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
    if (!outside().openWebPage(link))
        outside().openMail(link);
}

/// The services that a page may talk to.
static QString serviceSources()
{
    const QUrl backend = config().backendUrl;
    QStringList sources = {backend.toString(QUrl::RemovePath | QUrl::StripTrailingSlash)};
    QStringList hosts = config().allowedHosts;
    // A backend over http brings in neither its subdomains nor the CDN.
    if (backend.scheme() == "https")
        hosts << '.' + backend.host() << '.' + config().cdnDomain;
    for (const QString &host : std::as_const(hosts)) {
        // In a policy "*.example.org" doesn't cover "example.org" itself, so ".example.org" gives
        // both.
        if (host.startsWith('.'))
            sources << "https://*" + host;
        sources << "https://" + host.mid(host.startsWith('.'));
    }
    sources.removeDuplicates();
    return sources.join(' ');
}

QString PageProfile::withPolicy(const QString &html) const
{
    // One arg() call fills all places in a single pass, so a percent sign in an inserted address
    // isn't taken for a place.
    const QString policy = QString("default-src 'none'; base-uri 'none'; form-action 'none'; "
                                   "script-src 'self' 'nonce-%1' %2; worker-src blob:; "
                                   "style-src 'self' 'unsafe-inline'; font-src 'self' data:; connect-src 'self' %3; "
                                   "img-src 'self' data: blob: https: %3; media-src data: blob: https: %3; frame-src https:")
                               .arg(QString::fromLatin1(pageScriptNonce()), m_scriptHosts.join(' '), serviceSources());

    // Ahead of everything but the doctype, without which the page would be drawn by the rules of old browsers.
    static const QRegularExpression doctype("^(\\s*<!doctype[^>]*>)?", QRegularExpression::CaseInsensitiveOption);
    // The pattern matches even without a doctype, then with length 0, and the tag goes to the very
    // start. After "<!doctype html>" it goes in at 15.
    QString document = html;
    return document.insert(
        doctype.match(html).capturedEnd(), "<meta http-equiv=\"Content-Security-Policy\" content=\"" + policy + "\">");
}

#include "moc_pageprofile.cpp"
