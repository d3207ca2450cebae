#pragma once

#include <QStringList>

class QQmlApplicationEngine;
class QWindow;

/// Starts the app and shows its main window.
QWindow *startApp(QQmlApplicationEngine &engine, const QStringList &arguments);
