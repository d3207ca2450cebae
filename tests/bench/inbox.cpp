/*
 * Measures an instructor's table of submissions with two thousand extra students: how fast it
 * opens and how evenly it scrolls. The local backend is filled before the sign-in, and the screen
 * is then opened by keys. Before each opening the same call is made directly and its time is taken
 * off, so that what remains is mostly the program's own work. A counter of frames tells the waits
 * when something new has been drawn.
 */
#include "authclient.h"
#include "backend/localbackend.h"
#include "backendclient.h"
#include "look.h"
#include "shared.h"

#include <QElapsedTimer>
#include <QGuiApplication>
#include <QQmlApplicationEngine>
#include <QQuickItem>
#include <QQuickWindow>
#include <QTest>

// Two thousand more students have handed in the assignment of the instructor's first course.
static const QByteArrayList hugeClass = {
    "create temp table class as with recursive numbers(n) as (select 1 union all select n + 1 from numbers where n < 2000)"
    " select new_id() id, 'Alumno ' || n name, 'alumno' || n || '@demo.test' email from numbers",
    "insert into auth_users (id, email) select id, email from class",
    "insert into profiles (id, email, full_name) select id, email, name from class",
    "insert into course_enrollments (user_id, course_id, status) select id, 'c0000000-0000-4000-8000-000000000005', 'approved' from class",
    "insert into assignment_submissions (assignment_id, user_id, status, submitted_at)"
    " select a.id, class.id, 'submitted', now() from class, assignments a where course_id = 'c0000000-0000-4000-8000-000000000005'",
};

// Used for answers, rows and frames alike; what doesn't come within 20 seconds ends the program
// with a fatal error.
template <class Condition> static void waitFor(Condition holds)
{
    const QDeadlineTimer end(20'000);
    while (!holds()) {
        if (end.hasExpired())
            qFatal("The inbox doesn't answer");
        QCoreApplication::processEvents(QEventLoop::AllEvents, 20);
    }
}

// The task is driven by waitFor() and its time limit; once it is ready, QCoro::waitFor only hands
// over its result.
template <class T> static T wait(Task<T> task)
{
    waitFor([&task] { return task.isReady(); });
    return QCoro::waitFor(std::move(task));
}

/// The part of the table that holds its rows, once they are there.
static QQuickItem *findRows(const QQuickItem *item)
{
    for (QQuickItem *child : item->childItems()) {
        if (!child->isVisible())
            continue;
        // Two thousand rows exceed this height as soon as they take more than 25 pixels each,
        // while smaller scrolling parts don't match. The contentY is what main() moves later.
        if (child->property("contentHeight").toReal() > 50000 && child->property("contentY").isValid())
            return child;
        if (QQuickItem *found = findRows(child))
            return found;
    }
    return nullptr;
}

int main(int argc, char *argv[])
{
    QGuiApplication program(argc, argv);
    LocalBackend server({.needsCaptcha = false});
    // Run in this order, because the statements after the first read the table `class`.
    for (const QByteArray &statement : hugeClass)
        server.database().run(statement);
    qputenv("TAVELLO_BACKEND", server.url().toUtf8());
    wait(backend().auth().signInWithPassword("instructor@demo.test", "Aprender2027", {}));

    prepareLook();
    QQmlApplicationEngine engine;
    engine.addImportPath("qrc:/qt/qml");
    engine.loadData(R"(
        import QtQuick
        import Tavello
        import Tavello.Instructor
        Window {
            width: 1200; height: 800; visible: true; color: Theme.backgroundColor
            InstructorAssignmentsScreen { anchors.fill: parent; focus: true }
        })");
    auto &window = *qobject_cast<QQuickWindow *>(engine.rootObjects().first());
    int frames = 0;
    // The window is the context, so the count is raised in the main thread while events are
    // passed, and needs no lock.
    QObject::connect(&window, &QQuickWindow::frameSwapped, &window, [&frames] { ++frames; });
    window.requestActivate();
    QTest::qWait(2500);

    const QJsonValue courses = wait(backend().call("get_instructor_assignments_overview"));
    // This has to be the assignment that the keys open, or the time taken off would belong to
    // another answer.
    const QJsonObject assignment{{"p_assignment_id", courses[0]["assignments"][0]["assignment_id"]}};
    QTest::keyClick(&window, Qt::Key_Tab);
    QTest::keyClick(&window, Qt::Key_Return);
    QTest::qWait(500);

    QElapsedTimer timer;
    QQuickItem *rows = nullptr;
    QList<double> openings;
    while (openings.size() < 5) {
        // From the second round on the table is open and has to be left first.
        if (rows) {
            QTest::keyClick(&window, Qt::Key_Escape);
            QTest::qWait(500);
        }
        timer.restart();
        wait(backend().call("get_assignment_submissions", assignment));
        const qint64 answer = timer.nsecsElapsed();
        timer.restart();
        QTest::keyClick(&window, Qt::Key_Return);
        // Keeps the item for the scrolling below. It exists before it is drawn, hence the wait for
        // one more frame.
        waitFor([&] { return (rows = findRows(window.contentItem())); });
        const int before = frames;
        waitFor([&] { return frames > before; });
        // With 150 ms to the frame and 110 ms for the bare call, 40 ms are noted.
        openings.append(double(timer.nsecsElapsed() - answer) / 1e6);
    }
    std::ranges::sort(openings);
    printf("open %f\n", openings[2]);

    QTest::qWait(1000);
    QList<qint64> times;
    for (timer.restart(); timer.elapsed() < 3000;) {
        const int before = frames;
        const qint64 start = timer.nsecsElapsed();
        // Each step moves 40 pixels and waits for a frame, so slow frames lower the count instead
        // of lengthening the jumps.
        rows->setProperty("contentY", rows->property("contentY").toReal() + 40);
        waitFor([&] { return frames > before; });
        times.append(timer.nsecsElapsed() - start);
    }
    std::ranges::sort(times);
    printf("frames %f\n", double(times.size()) / 3);
    // Of 180 sorted times this takes number 178 counted from 0, the second longest, so a single
    // outlier doesn't decide it.
    printf("slowest %f\n", double(times[times.size() * 99 / 100]) / 1e6);
    fflush(stdout);
    deleteSharedObjects();
}
