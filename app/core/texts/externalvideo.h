#pragma once

#include "shared.h"

#include <QQmlEngine>
#include <optional>

/// A video that another provider hosts.
struct ExternalVideoLink {
    Q_GADGET
    QML_VALUE_TYPE(externalVideoLink)
    Q_PROPERTY(QString provider MEMBER provider)
    Q_PROPERTY(QString providerName READ providerName)
    Q_PROPERTY(QString embedUrl MEMBER embedUrl)
    Q_PROPERTY(QString originalUrl MEMBER originalUrl)

public:
    QString provider; ///< vimeo, wistia or gdrive
    QString videoId;
    QString privacyHash; ///< of a private video, else empty
    QString embedUrl; ///< the provider's player
    QString originalUrl; ///< what was pasted

    QString providerName() const;
    bool operator==(const ExternalVideoLink &) const = default;
};

/// Finds the video in what somebody pasted: a link to it, or the code of its player.
std::optional<ExternalVideoLink> parseExternalVideoInput(const QString &text);

/// The same for QML, where a link without a provider stands for none.
class ExternalVideos : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    Q_INVOKABLE static ExternalVideoLink find(const QString &text)
    {
        return parseExternalVideoInput(text).value_or(ExternalVideoLink());
    }
};
