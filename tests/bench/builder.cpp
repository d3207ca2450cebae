/*
 * Measures how long the course builder takes to open a course, show a step's editor, move a step
 * and take a typed letter, for a short and a long course. Each run fills a course on a test
 * server, signs in, loads the screen in a real window and prints one line. A time runs from the
 * action to the next swapped frame, so it covers the work and the drawing together.
 */
#include "coursebuilderscreen.h"
#include "look.h"
#include "testbackend.h"

#include <QElapsedTimer>
#include <QQmlApplicationEngine>
#include <QQuickWindow>

static const QString course = "c0000000-0000-4000-8000-000000000009";

/// Milliseconds until what `act` does is on screen.
template <class Act> static double drawn(QQuickWindow &window, Act act)
{
    QElapsedTimer timer;
    timer.start();
    act();
    bool swapped = false;
    const QObject here; // or the thread that draws would write to what is gone
    QObject::connect(&window, &QQuickWindow::frameSwapped, &here, [&] { swapped = true; });
    // Asks for a frame even if the action changed nothing visible; without it the loop below might
    // never end.
    window.update();
    while (!swapped)
        QCoreApplication::processEvents();
    return double(timer.nsecsElapsed()) / 1e6;
}

// Steps come in chapters of 20, the last one holding the rest: 400 steps make 20 chapters, 4 make
// one. Each step carries 2000 characters of text, so reading the answer has a realistic weight.
static void measure(int steps)
{
    TestBackend server;
    QJsonArray chapters;
    for (int i = 0; i < steps; i += 20) {
        QJsonArray inside;
        for (int j = i; j < std::min(i + 20, steps); ++j) {
            inside.append(QJsonObject{{"id", QUuid::createUuid().toString(QUuid::WithoutBraces)}, {"type", "article"},
                {"title", QString("Paso %1").arg(j)}, {"config", QJsonObject{{"content", QString("Un texto. ").repeated(200)}}}});
        }
        chapters.append(QJsonObject{{"title", "Capítulo"}, {"steps", inside}});
    }
    server.database().run("update courses set chapters = ? where id = ?",
        {QString::fromUtf8(QJsonDocument(chapters).toJson(QJsonDocument::Compact)), course});
    signIn("instructor@demo.test");

    {
        QQmlApplicationEngine engine;
        engine.addImportPath("qrc:/qt/qml");
        engine.loadData(R"(
            import QtQuick
            import Tavello
            import Tavello.Instructor
            Window {
                width: 1280; height: 720; visible: true; color: Theme.backgroundColor
                Loader {
                    objectName: "place"; anchors.fill: parent; active: false
                    sourceComponent: CourseBuilderScreen { courseId: "c0000000-0000-4000-8000-000000000009" }
                }
            })");
        auto &window = *qobject_cast<QQuickWindow *>(engine.rootObjects().value(0));
        // Gets the window's first frame over with, so that its cost doesn't count towards the
        // screen's.
        drawn(window, [] {});
        window.findChild<QObject *>("place")->setProperty("active", true);
        auto *builder = window.findChild<CourseBuilderScreenState *>();
        drawn(window, [] {});
        // From the answer on: what it takes to read it, show it and draw it.
        QElapsedTimer timer;
        timer.start();
        while (!builder->document()->reading().loaded) {
            // Starts again before each pass through the events, so when the loop ends the timer
            // holds only the pass in which the course was loaded, without the wait for the server.
            timer.start();
            QCoreApplication::processEvents();
        }
        const double read = double(timer.nsecsElapsed()) / 1e6;
        const double opened = read + drawn(window, [] {});
        const double editor = drawn(window, [&] { builder->select(builder->document()->content()[2].id); });
        // Takes the entry at row 1 to the end of the outline, past all the others.
        const double moved = drawn(window, [&] { builder->move(1, builder->outline()->rowCount()); });
        const double typed = drawn(window, [&] { builder->setFields(builder->selected(), {{"title", "Otro"}}); });
        std::printf("%d steps: opened %.1f ms, step's editor %.1f ms, moved across %.1f ms, letter typed %.1f ms\n", steps,
            opened, editor, moved, typed);
    }
}

int main(int argc, char *argv[])
{
    QGuiApplication program(argc, argv);
    prepareLook();
    // The first run of 4 also pays for what happens once per process, such as loading the QML
    // types. The second is the one to compare with 400.
    for (const int steps : {4, 4, 400})
        measure(steps);
}
