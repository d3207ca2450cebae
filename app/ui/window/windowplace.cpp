#include "windowplace.h"

#include <QGuiApplication>
#include <QScreen>
#include <QWindow>

void placeWindow(QWindow *window, const QScreen *screen, QSize size, QSize minimum)
{
    const QRect area = screen->availableGeometry();
    // On Wayland that is the whole screen, whatever its panels take of it.
    const QSize room = area.size() * (QGuiApplication::platformName().startsWith("wayland") ? 0.9 : 1);
    QRect place({}, size.boundedTo(room));
    place.moveCenter(area.center());
    window->setMinimumSize(minimum.boundedTo(room));
    window->setGeometry(place);
    if (place.size() != size)
        window->setWindowState(Qt::WindowMaximized);
}
