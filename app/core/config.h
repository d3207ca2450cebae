#pragma once

#include <QObject>
#include <QUrl>

/// Where the services are that the program talks to: assets/service.ini, overridden by the file that TAVELLO_CONFIG
/// names and, for the local backend, by TAVELLO_BACKEND and TAVELLO_BACKEND_KEY. Addresses have no slash at their end.
class Config : public QObject {
    Q_OBJECT

public:
    Config();

    QUrl backendUrl;
    QString backendKey;
    QStringList allowedHosts;
    QString cdnUploadHost;
    QString cdnDomain;
    QString mediaUrl;
    QString webSiteUrl;
    QString captchaHost;
    QString captchaSiteKey;
    QString captchaScriptUrl;
    QString releaseHost;
    QString releasePublisher;
    QString messagingUrl;
    QString mapsUrl;
    QString driveSignInUrl;
    QString billingAddress;
    QString makerName;
    QString contactAddress;

    /// Whether the program talks to the local backend. Only then are there samples for what no backend has yet.
    bool hasSamples() const;
    /// Whether an address is safe to talk to: by https, or the backend's own.
    bool isSecure(const QUrl &url) const;
    /// Whether files may come from and go to this address.
    bool allows(const QUrl &url) const;
};

const Config &config();
