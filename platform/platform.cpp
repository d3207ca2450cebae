/*
 * Passes requests on to a Linux desktop through Qt, D-Bus, file attributes and the X11 server. The
 * functions share no state and don't depend on each other's order.
 */
#include "platform.h"

#include <QDBusConnection>
#include <QDBusMessage>
#include <QDBusPendingCallWatcher>
#include <QDBusPendingReply>
#include <QDesktopServices>
#include <QFile>
#include <QFileInfo>
#include <QGuiApplication>
#include <private/qguiapplication_p.h>
#include <qpa/qplatformtheme.h>
#include <sys/xattr.h>
#include <xcb/xcb.h>

bool Platform::openUrl(const QUrl &url)
{
    return QDesktopServices::openUrl(url);
}

void Platform::revealFile(const QString &path)
{
    QDBusMessage call = QDBusMessage::createMethodCall(
        "org.freedesktop.FileManager1", "/org/freedesktop/FileManager1", "org.freedesktop.FileManager1", "ShowItems");
    // ShowItems takes encoded addresses, so a space in the path goes as %20, and a startup id,
    // which is left empty.
    call << QStringList{QUrl::fromLocalFile(path).toString(QUrl::FullyEncoded)} << QString();
    // The call doesn't wait for the file manager. The watcher has no parent and deletes itself
    // once the answer is there.
    auto *answer = new QDBusPendingCallWatcher(QDBusConnection::sessionBus().asyncCall(call));
    QObject::connect(answer, &QDBusPendingCallWatcher::finished, answer, [answer, path] {
        // An error, as when no file manager offers this service, opens the folder instead:
        // /a/b.png opens /a.
        if (answer->isError())
            openUrl(QUrl::fromLocalFile(QFileInfo(path).path()));
        answer->deleteLater();
    });
}

bool Platform::hasFileDialogs()
{
    const QPlatformTheme *theme = QGuiApplicationPrivate::platformTheme();
    return theme && theme->usePlatformNativeDialog(QPlatformTheme::FileDialog);
}

bool Platform::markFromInternet(const QString &path, const QUrl &source)
{
    // Only the site: the rest of a download link may let others download too.
    const QByteArray site =
        source.adjusted(QUrl::RemoveUserInfo | QUrl::RemovePath | QUrl::RemoveQuery | QUrl::RemoveFragment).toEncoded();
    // Replaces an earlier mark. It fails, and gives false, on file systems that keep no such
    // attributes.
    return setxattr(QFile::encodeName(path).constData(), "user.xdg.origin.url", site.constData(), size_t(site.size()), 0) == 0;
}

bool Platform::isSignedBy(const QString &, const QString &)
{
    return false;
}

bool Platform::isComposited()
{
    const auto *x11 = qGuiApp->nativeInterface<QNativeInterface::QX11Application>();
    xcb_connection_t *server = x11 ? x11->connection() : nullptr;
    // Without an X11 connection only Wayland counts, where the compositor draws every window.
    if (!server)
        return QGuiApplication::platformName().startsWith("wayland");

    // By convention the program that composes the screen owns this selection.
    const char name[] = "_NET_WM_CM_S0";
    // xcb allocates its replies with malloc and leaves them to the caller. A failed request gives
    // null, which both checks below allow for.
    const auto answer = [](auto *reply) {
        return std::unique_ptr<std::remove_pointer_t<decltype(reply)>, decltype(&free)>(reply, free);
    };
    // True asks only for a name that exists already. If the server doesn't know it, the atom is 0
    // and nobody can own the selection.
    const auto atom = answer(xcb_intern_atom_reply(server, xcb_intern_atom(server, true, sizeof name - 1, name), nullptr));
    if (!atom || !atom->atom)
        return false;
    const auto owner = answer(xcb_get_selection_owner_reply(server, xcb_get_selection_owner(server, atom->atom), nullptr));
    return owner && owner->owner;
}
