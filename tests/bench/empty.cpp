/*
 * Opens a bare window of 1440 by 900 and runs until it is closed.
 */
#include <QGuiApplication>
#include <QQmlApplicationEngine>

int main(int argc, char *argv[])
{
    QGuiApplication program(argc, argv);
    QQmlApplicationEngine engine;
    engine.loadData("import QtQuick; Window { width: 1440; height: 900; visible: true }");
    return program.exec();
}
