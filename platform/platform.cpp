#include "platform.h"

#include <QDBusConnection>
#include <QDBusMessage>
#include <QDBusPendingCallWatcher>
#include <QDBusPendingReply>
#include <QDesktopServices>
#include <QFile>
#include <QFileInfo>
#include <sys/xattr.h>

bool Platform::openUrl(const QUrl &url)
{
    return QDesktopServices::openUrl(url);
}

void Platform::revealFile(const QString &path)
{
    QDBusMessage call = QDBusMessage::createMethodCall(
        "org.freedesktop.FileManager1", "/org/freedesktop/FileManager1", "org.freedesktop.FileManager1", "ShowItems");
    call << QStringList{QUrl::fromLocalFile(path).toString(QUrl::FullyEncoded)} << QString();
    auto *answer = new QDBusPendingCallWatcher(QDBusConnection::sessionBus().asyncCall(call));
    QObject::connect(answer, &QDBusPendingCallWatcher::finished, answer, [answer, path] {
        if (answer->isError())
            openUrl(QUrl::fromLocalFile(QFileInfo(path).path()));
        answer->deleteLater();
    });
}

bool Platform::markFromInternet(const QString &path, const QUrl &source)
{
    // Only the site: the rest of a download link may let others download too.
    const QByteArray site =
        source.adjusted(QUrl::RemoveUserInfo | QUrl::RemovePath | QUrl::RemoveQuery | QUrl::RemoveFragment).toEncoded();
    return setxattr(QFile::encodeName(path).constData(), "user.xdg.origin.url", site.constData(), size_t(site.size()),
               0) == 0;
}

bool Platform::isSignedBy(const QString &, const QString &)
{
    return false;
}
