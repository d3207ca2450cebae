/*
 * Measures how long a review of a large course draft takes to open and to react, as drawn on a
 * real window. The test backend's database first gets two outlines of one course that differ in a
 * few steps, then a QML window with the review screen is loaded. Three times come out of it:
 * opening the draft, switching to the other version and selecting another step. Each goes through
 * `drawn`, which runs an action and waits for the next swapped frame.
 */
#include "draftreviewscreen.h"
#include "look.h"
#include "testbackend.h"

#include <QElapsedTimer>
#include <QQmlApplicationEngine>
#include <QQuickWindow>

static const QString course = "c0000000-0000-4000-8000-000000000007";

/// Milliseconds until what `act` does is on screen.
template <class Act> static double drawn(QQuickWindow &window, Act act)
{
    // The clock starts before `act`, so work that `act` does synchronously counts as well.
    QElapsedTimer timer;
    timer.start();
    act();
    bool swapped = false;
    const QObject here; // or the thread that draws would write to what is gone
    QObject::connect(&window, &QQuickWindow::frameSwapped, &here, [&] { swapped = true; });
    // Asks for a frame even if `act` changed nothing that is visible. Without it the loop below
    // might wait for a swap that doesn't come.
    window.update();
    while (!swapped)
        QCoreApplication::processEvents();
    return double(timer.nsecsElapsed()) / 1e6;
}

/// `left` is the place of one step in a hundred that this version does without.
static QString chapters(int left)
{
    QJsonArray chapters;
    for (int i = 0; i < 400; i += 20) {
        QJsonArray steps;
        for (int j = i; j < i + 20; ++j) {
            // With `left` 10 the steps 10, 110, 210 and 310 are missing, so 396 of 400 remain, in
            // 20 chapters.
            if (j % 100 != left)
                steps.append(QJsonObject{{"id", QString("a0000000-0000-4000-8000-%1").arg(j, 12, 10, QChar('0'))},
                    {"type", "article"}, {"title", QString("Paso %1").arg(j)}, {"status", "published"},
                    {"config", QJsonObject{{"content", QString("Un texto. ").repeated(200)}}}});
        }
        chapters.append(QJsonObject{{"title", "Capítulo"}, {"steps", steps}});
    }
    return QString::fromUtf8(QJsonDocument(chapters).toJson(QJsonDocument::Compact));
}

int main(int argc, char *argv[])
{
    QGuiApplication program(argc, argv);
    prepareLook();
    TestBackend server;
    // The course lacks step 10 of each hundred and its draft step 60, so each side has four steps
    // that the other doesn't.
    server.database().run("update courses set chapters = ? where id = ?", {chapters(10), course});
    server.database().run("update course_drafts set chapters = ? where course_id = ?", {chapters(60), course});
    const QString draft = server.database().value("select id from course_drafts where course_id = ?", {course}).toString();
    signIn("coordinacion@demo.test");

    QQmlApplicationEngine engine;
    engine.addImportPath("qrc:/qt/qml");
    engine.loadData(R"(
        import QtQuick
        import Tavello
        import Tavello.Review
        Window {
            width: 1280; height: 720; visible: true; color: Theme.backgroundColor
            DraftReviewScreen { objectName: "screen"; anchors.fill: parent }
        })");
    auto &window = *qobject_cast<QQuickWindow *>(engine.rootObjects().value(0));
    auto *screen = window.findChild<QObject *>("screen");
    auto *review = window.findChild<DraftReviewScreenState *>();
    // The window's first frame is drawn here, outside the measured times.
    drawn(window, [] {});
    screen->setProperty("draftId", draft);
    QElapsedTimer timer;
    timer.start();
    while (!review->reading().loaded) {
        // Starting again at each pass leaves out the wait for the server: what counts is the last
        // pass, the one in which `loaded` became true.
        timer.start();
        QCoreApplication::processEvents();
    }
    const double read = double(timer.nsecsElapsed()) / 1e6;
    const double opened = read + drawn(window, [] {});
    const double version = drawn(window, [&] { review->showProposed(false); });
    const auto *outline = static_cast<Rows<OutlineRow> *>(review->outline());
    // Needs an outline of at least six rows.
    const double step = drawn(window, [&] { review->select(outline->all().at(5).id); });
    std::printf("Review of 400 steps: opened %.1f ms (aim: 100), other version %.1f ms, another step %.1f ms (aim: 50)\n", opened,
        version, step);
}
