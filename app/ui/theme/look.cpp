#include "look.h"

#include <QDir>
#include <QFontDatabase>
#include <QGuiApplication>
#include <QQuickWindow>
#include <QStyleHints>

void prepareLook()
{
    for (const QString &file : QDir(":/fonts").entryList())
        QFontDatabase::addApplicationFont(":/fonts/" + file);
    QFont font("Inter");
    font.setPixelSize(14);
    QGuiApplication::setFont(font);
    // A blinking cursor would draw the window twice a second for as long as it is open.
    QGuiApplication::styleHints()->setCursorFlashTime(0);
    // Only small icons share this texture. Qt would make it as large as the window.
    qputenv("QSG_ATLAS_WIDTH", "1024");
    qputenv("QSG_ATLAS_HEIGHT", "512");
    QQuickWindow::setTextRenderType(QQuickWindow::NativeTextRendering);
}
