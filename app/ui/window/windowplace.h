#pragma once

#include <QSize>

class QScreen;
class QWindow;

/// Places a window that hasn't been shown yet in the middle of a screen, and maximized where it has no room of that size.
/// QWindow::show() would undo that: setVisible() shows it.
void placeWindow(QWindow *window, const QScreen *screen, QSize size, QSize minimum);
