#include "look.h"

#include "heldkeys.h"
#include "steadypointer.h"

#include <QDir>
#include <QFontDatabase>
#include <QGuiApplication>
#include <QQuickWindow>
#include <QResource>
#include <QStyleHints>

void prepareLook()
{
    for (const QString &file : QDir(":/fonts").entryList()) {
        // Used where it stands: it isn't compressed, and a copy would take memory for as long as the program runs.
        const QResource font(":/fonts/" + file);
        QFontDatabase::addApplicationFontFromData(
            QByteArray::fromRawData(reinterpret_cast<const char *>(font.data()), font.size()));
    }
    QFont font("Inter");
    font.setPixelSize(14);
    QGuiApplication::setFont(font);
    // A blinking cursor would draw the window twice a second for as long as it is open.
    QGuiApplication::styleHints()->setCursorFlashTime(0);
    // Only small icons share this texture. Qt would make it as large as the window.
    qputenv("QSG_ATLAS_WIDTH", "512");
    qputenv("QSG_ATLAS_HEIGHT", "512");
    QQuickWindow::setTextRenderType(QQuickWindow::NativeTextRendering);
    shared<SteadyPointer>();
    if (QGuiApplication::platformName() == "xcb")
        qGuiApp->installEventFilter(new HeldKeys(qGuiApp));
}
