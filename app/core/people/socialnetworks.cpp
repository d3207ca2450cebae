/*
 * Converts between what somebody types for a social page and the address that is stored, with the
 * help of one table of networks. socialHandle() cuts the network's base off an address for
 * editing, and socialAddress() makes an https address of a user name or of a pasted one.
 */
#include "socialnetworks.h"

#include <QCoreApplication>
#include <QRegularExpression>

const QList<SocialNetwork> &socialNetworks()
{
    static const QList<SocialNetwork> networks{
        {"linkedin", "LinkedIn", "https://www.linkedin.com/in/", {"linkedin.com"}},
        {"instagram", "Instagram", "https://www.instagram.com/", {"instagram.com"}},
        {"youtube", "YouTube", "https://www.youtube.com/@", {"youtube.com", "youtu.be"}},
        {"tiktok", "TikTok", "https://www.tiktok.com/@", {"tiktok.com"}},
        {"facebook", "Facebook", "https://www.facebook.com/", {"facebook.com", "fb.com"}},
        {"twitter", "X", "https://x.com/", {"x.com", "twitter.com"}},
        {"website", {}, {}, {}},
    };
    return networks;
}

static QString withoutScheme(QString address)
{
    static const QRegularExpression start("^https?://(www\\.)?", QRegularExpression::CaseInsensitiveOption);
    return address.remove(start);
}

QString socialHandle(const SocialNetwork &network, const QString &address)
{
    const QString page = withoutScheme(address);
    const QString base = withoutScheme(network.baseUrl);
    if (base.isEmpty() || !page.startsWith(base, Qt::CaseInsensitive))
        return address;
    return page.mid(base.size()).remove(QRegularExpression("/+$"));
}

static bool isOnOneOf(const QStringList &domains, const QString &text)
{
    static const QRegularExpression scheme("^https?://");
    const QString host = text.toLower().remove(scheme).section('/', 0, 0);
    // The dot keeps "notx.com" from passing for "x.com", while "m.facebook.com" still belongs to
    // "facebook.com".
    return std::any_of(
        domains.begin(), domains.end(), [&host](const QString &domain) { return host == domain || host.endsWith('.' + domain); });
}

QString socialAddress(const SocialNetwork &network, const QString &text)
{
    QString address = text.trimmed();
    if (address.isEmpty())
        return {};
    if (!network.baseUrl.isEmpty() && !address.contains("://") && !isOnOneOf(network.domains, address))
        return network.baseUrl + address.remove(QRegularExpression("^[@/]+"));
    static const QRegularExpression scheme("^https?://", QRegularExpression::CaseInsensitiveOption);
    static const QRegularExpression insecure("^http://", QRegularExpression::CaseInsensitiveOption);
    return scheme.match(address).hasMatch() ? address.replace(insecure, "https://") : "https://" + address;
}
