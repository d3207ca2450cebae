#include "shared.h"

#include <QGuiApplication>
#include <QQmlApplicationEngine>

int main(int argc, char *argv[])
{
    QGuiApplication app(argc, argv);
    int result = 1;
    {
        QQmlApplicationEngine engine;
        engine.addImportPath("qrc:/qt/qml");
        engine.load("qrc:/qt/qml/Tavello/ui/MainWindow.qml");
        if (!engine.rootObjects().isEmpty())
            result = app.exec();
    }
    deleteSharedObjects();
    return result;
}
