#include "look.h"

#include <QGuiApplication>
#include <QQmlApplicationEngine>
#include <QtWebEngineQuick>

int main(int argc, char *argv[])
{
    QtWebEngineQuick::initialize();
    QGuiApplication program(argc, argv);
    QQmlApplicationEngine engine;
    if (program.arguments().value(1) != "list") {
        engine.loadData("import QtQuick; Window { width: 1440; height: 900; visible: true }");
        return program.exec();
    }

    prepareLook();
    engine.addImportPath("qrc:/qt/qml");
    engine.loadData(R"(
        import QtQuick
        import Tavello
        Window {
            width: 1440; height: 900; visible: true
            ListView {
                id: list
                anchors.fill: parent
                model: 5000
                delegate: ItemDelegate {
                    required property int index
                    width: ListView.view.width
                    text: "Curso " + index
                }
                NumberAnimation on contentY { from: 0; to: 60000; duration: 3000; onFinished: Qt.quit() }
            }
        })");
    return program.exec();
}
