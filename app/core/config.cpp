/*
 * Gathers the service's addresses once, in the constructor, and judges by them which addresses the
 * program may reach. The shipped settings lie beneath those of the user's own file, and the
 * environment's local backend comes last because it overwrites both. The checks compare with
 * backendUrl, so they follow whichever backend won.
 */
#include "config.h"

#include "shared.h"

#include <QHostAddress>
#include <QSettings>

Config::Config()
{
    const QSettings shipped(":/service.ini", QSettings::IniFormat);
    const QSettings own(qEnvironmentVariable("TAVELLO_CONFIG"), QSettings::IniFormat);
    // A key in the own file wins even when its value is empty; the shipped one only stands in for
    // a missing key.
    const auto value = [&](const char *key) { return own.value(key, shipped.value(key)); };

    backendUrl = value("backendUrl").toUrl();
    backendKey = value("backendKey").toString();
    allowedHosts = value("allowedHosts").toStringList();
    cdnUploadHost = value("cdnUploadHost").toString();
    cdnDomain = value("cdnDomain").toString();
    mediaUrl = value("mediaUrl").toString();
    webSiteUrl = value("webSiteUrl").toString();
    captchaHost = value("captchaHost").toString();
    captchaSiteKey = value("captchaSiteKey").toString();
    captchaScriptUrl = value("captchaScriptUrl").toString();
    releaseHost = value("releaseHost").toString();
    releasePublisher = value("releasePublisher").toString();
    messagingUrl = value("messagingUrl").toString();
    mapsUrl = value("mapsUrl").toString();
    driveSignInUrl = value("driveSignInUrl").toString();
    billingAddress = value("billingAddress").toString();
    makerName = value("makerName").toString();
    contactAddress = value("contactAddress").toString();

    if (const QString local = qEnvironmentVariable("TAVELLO_BACKEND"); !local.isEmpty()) {
        // The local backend plays the services around the hosted one as well.
        backendUrl = QUrl(local);
        // Taken even when the variable isn't set, so that the hosted backend's key never goes to
        // the local one.
        backendKey = qEnvironmentVariable("TAVELLO_BACKEND_KEY");
        mediaUrl = driveSignInUrl = captchaScriptUrl = backendUrl.toString(QUrl::StripTrailingSlash);
        cdnUploadHost = cdnDomain = releaseHost = backendUrl.host();
    }
}

bool Config::hasSamples() const
{
    return QHostAddress(backendUrl.host()).isLoopback() || backendUrl.host() == "localhost";
}

bool Config::isSecure(const QUrl &url) const
{
    return url.scheme() == "https" || (url.scheme() == backendUrl.scheme() && url.authority() == backendUrl.authority());
}

bool Config::allows(const QUrl &url) const
{
    // An entry with a leading dot takes the domain and what is below it: ".a.b" matches "a.b" and
    // "c.a.b" but not "xa.b", because the host gets a dot in front before the ends are compared.
    const auto matches = [host = url.host()](const QString &allowed) {
        return allowed.startsWith('.') ? ('.' + host).endsWith(allowed) : host == allowed;
    };
    return isSecure(url) && (matches('.' + backendUrl.host()) || std::any_of(allowedHosts.begin(), allowedHosts.end(), matches));
}

const Config &config()
{
    return shared<Config>();
}

#include "moc_config.cpp"
