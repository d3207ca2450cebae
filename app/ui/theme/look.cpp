#include "look.h"

#include <QDir>
#include <QFontDatabase>
#include <QGuiApplication>
#include <QQuickWindow>

void prepareLook()
{
    for (const QString &file : QDir(":/fonts").entryList())
        QFontDatabase::addApplicationFont(":/fonts/" + file);
    QFont font("Inter");
    font.setPixelSize(14);
    QGuiApplication::setFont(font);
    QQuickWindow::setTextRenderType(QQuickWindow::NativeTextRendering);
}
