#pragma once

#include <QStringList>

/// A place where instructors have a page.
struct SocialNetwork {
    QString key; ///< in the stored links
    QString label; ///< empty for a web site of one's own, as is the next
    QString baseUrl; ///< what the address of a page there begins with
    QStringList domains;
};

const QList<SocialNetwork> &socialNetworks();

/// What somebody edits of a stored address: the user name, or all of it when it is no page of that network.
QString socialHandle(const SocialNetwork &network, const QString &address);

/// The address that somebody means by a user name, a pasted address or a part of one.
QString socialAddress(const SocialNetwork &network, const QString &text);
