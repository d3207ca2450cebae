/*
 * Scrolls a long list by an animation of three seconds and then quits. With the argument "posts"
 * the list holds 200 rich texts, otherwise 5000 simple entries.
 */
#include "look.h"

#include <QGuiApplication>
#include <QQmlApplicationEngine>

int main(int argc, char *argv[])
{
    QGuiApplication program(argc, argv);
    QQmlApplicationEngine engine;
    prepareLook();
    engine.addImportPath("qrc:/qt/qml");
    // Has to come before loadData(), which creates the window and with it the list. Without an
    // argument `posts` is false.
    engine.setInitialProperties({{"posts", program.arguments().value(1) == "posts"}});
    // The posts pass at 15000 / 3 = 5000 pixels a second, the simple entries at 20000. The
    // animation goes by the clock, so slow drawing gives fewer frames, not a longer run.
    engine.loadData(R"(
        import QtQuick
        import Tavello
        Window {
            property bool posts
            width: 1440; height: 900; visible: true

            component Course: ItemDelegate {
                required property int index
                width: ListView.view.width
                text: "Curso " + index
            }
            component Post: RichTextArea {
                required property int index
                width: ListView.view.width
                readOnly: true
                size: 13
                delta: [{insert: "Mensaje " + index, attributes: {bold: true}}, {insert: ": no entiendo por qué el resultado es distinto al de "},
                    {insert: "la clase", attributes: {link: "https://ejemplo.test"}}, {insert: ". Probé así:\nSumar las dos columnas"}, {insert: "\n", attributes: {list: "ordered"}},
                    {insert: "Dividir por el total de estudiantes"}, {insert: "\n", attributes: {list: "ordered"}}]
            }
            ListView {
                id: list
                anchors.fill: parent
                model: posts ? 200 : 5000
                delegate: posts ? post : course
                Component { id: course; Course {} }
                Component { id: post; Post {} }
                NumberAnimation on contentY { from: 0; to: posts ? 15000 : 60000; duration: 3000; onFinished: Qt.quit() }
            }
        })");
    // Returns when onFinished calls Qt.quit(), which the engine passes on to the application.
    return program.exec();
}
