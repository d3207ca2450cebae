#pragma once

#include <QStringList>

class QQmlApplicationEngine;
class QWindow;

/// Starts the app and shows its main window.
QWindow *startApp(QQmlApplicationEngine &engine, const QStringList &arguments);

/// Follows a link that was opened while the app runs.
void openLink(const QString &link);

/// Says in a window of its own that the program is open already and hangs.
void showAlreadyOpen(QQmlApplicationEngine &engine);
