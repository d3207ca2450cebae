#pragma once

#include <QJsonObject>
#include <QQmlEngine>
#include <optional>

/// A meeting on the service of another provider.
struct MeetingLink {
    Q_GADGET
    QML_VALUE_TYPE(meetingLink)
    Q_PROPERTY(QString provider MEMBER provider)
    Q_PROPERTY(QString providerName MEMBER providerName)
    Q_PROPERTY(QString url MEMBER url)
    Q_PROPERTY(QString passcode MEMBER passcode)

public:
    QString provider; ///< zoom, meet, teams or jitsi, and generic for any other
    QString providerName;
    QString url;
    QString meetingId; ///< empty when the link doesn't say
    QString passcode; ///< the same

    bool operator==(const MeetingLink &) const = default;
};

/// Finds the meeting that somebody pasted the link of. Nothing but a web address is one.
std::optional<MeetingLink> parseMeetingLink(const QString &text);

class MeetingLinks : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    /// Without an address when there is none.
    Q_INVOKABLE static MeetingLink find(const QString &text) { return parseMeetingLink(text).value_or(MeetingLink()); }
    /// What a step's settings say of what was typed as its link.
    Q_INVOKABLE static QJsonObject settingsOf(const QString &text);
};
