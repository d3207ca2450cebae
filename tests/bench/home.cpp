/*
 * Measures how long the student's home takes to be drawn with many courses, once the enrolments it
 * waits for are let go. A local backend is filled by SQL and told to hold that answer, the home is
 * opened and given time for the rest, and then the hold is lifted. Two handlers in the window's
 * drawing thread find the frame in which the home is complete and note its time.
 */
#include "authclient.h"
#include "backend/localbackend.h"
#include "backendclient.h"
#include "httpclient.h"
#include "look.h"
#include "shared.h"
#include "studentlearning.h"

#include <QElapsedTimer>
#include <QGuiApplication>
#include <QQmlApplicationEngine>
#include <QQuickItem>
#include <QQuickWindow>
#include <QTest>

#include <atomic>
#include <memory>

// A student with forty courses of a hundred steps, half of them done.
static const QByteArrayList manyCourses = {
    "create temp table many as with recursive n(i) as (select 1 union all select i + 1 from n where i < 100) select i from n",
    "insert into courses (id, organization_id, name, approval_status, chapters)"
    " select printf('fb000000-0000-4000-8000-%012d', m.i), 'b0000000-0000-4000-8000-000000000001', 'Curso ' || m.i, 'approved',"
    " json_array(json_object('title', 'Todo', 'steps', (select json_group_array(json_object('id',"
    " printf('fc000000-0000-4000-8000-%08d%04d', m.i, s.i), 'type', 'article', 'title', 'Paso ' || s.i)) from many s)))"
    " from many m where m.i <= 40",
    "insert into course_enrollments (user_id, course_id, organization_id, status)"
    " select 'a0000000-0000-4000-8000-000000000001', id, organization_id, 'approved' from courses where id like 'fb%'",
    "insert into step_progress (user_id, step_id, course_id, status, last_accessed_at)"
    " select 'a0000000-0000-4000-8000-000000000001', id, course_id, 'completed', now() from steps where id like 'fc%' and sort_order % 2",
};

// Passes events for at most 20 ms at a time until the condition holds, and ends the program after
// 20 seconds.
template <class Condition> static void waitFor(Condition holds)
{
    const QDeadlineTimer end(20'000);
    while (!holds()) {
        if (end.hasExpired())
            qFatal("The home doesn't answer");
        QCoreApplication::processEvents(QEventLoop::AllEvents, 20);
    }
}

// Passes events until the task is ready, so that the time limit of waitFor() applies and
// QCoro::waitFor only has to take the result.
template <class T> static T wait(Task<T> task)
{
    waitFor([&task] { return task.isReady(); });
    return QCoro::waitFor(std::move(task));
}

static void control(const LocalBackend &server, const QByteArray &method, const QByteArray &body = {})
{
    QNetworkRequest request(QUrl(server.url() + "/control"));
    request.setHeader(QNetworkRequest::ContentTypeHeader, "application/json");
    wait(shared<HttpClient>().send(method, request, body));
}

// Looks for a visible text that begins with "Continuar". A hidden item is passed over with
// everything below it.
static bool isComplete(const QQuickItem *item)
{
    for (const QQuickItem *child : item->childItems()) {
        if (child->isVisible() && (child->property("text").toString().startsWith("Continuar") || isComplete(child)))
            return true;
    }
    return false;
}

int main(int argc, char *argv[])
{
    QGuiApplication program(argc, argv);
    LocalBackend server({.needsCaptcha = false});
    // The order matters: the courses are made from the temporary table, and the enrolments from
    // the courses.
    for (const QByteArray &statement : manyCourses)
        server.database().run(statement);
    qputenv("TAVELLO_BACKEND", server.url().toUtf8());
    wait(backend().auth().signInWithPassword("estudiante@demo.test", "Aprender2027", {}));

    prepareLook();
    auto engine = std::make_unique<QQmlApplicationEngine>();
    engine->addImportPath("qrc:/qt/qml");
    engine->loadData(R"(
        import QtQuick
        import Tavello
        import Tavello.Student
        Window {
            property alias open: home.active
            width: 1200; height: 800; visible: true; color: Theme.backgroundColor
            Loader { id: home; anchors.fill: parent; active: false; sourceComponent: StudentHomeScreen {} }
        })");
    auto &window = *qobject_cast<QQuickWindow *>(engine->rootObjects().first());
    QTest::qWait(1500);

    control(server, "POST", R"({"call": "rest/course_enrollments", "hold": true})");
    window.setProperty("open", true);
    QTest::qWait(2500);
    bool taken = false; // by the thread that draws, while this one waits for it
    std::atomic<qint64> drawn = 0;
    QElapsedTimer timer;
    const QObject here;
    // With a direct connection this runs in the drawing thread while the main thread stands still,
    // so the items don't change while they are read. The count has to exceed the forty courses
    // added above.
    QObject::connect(
        &window, &QQuickWindow::afterSynchronizing, &here,
        [&] { taken = shared<StudentLearning>().courseCount() > 40 && isComplete(window.contentItem()); }, Qt::DirectConnection);
    QObject::connect(
        &window, &QQuickWindow::frameSwapped, &here,
        [&] {
            // The swap after such a synchronisation shows the complete home. Later frames leave
            // the time alone, as `drawn` is no longer 0.
            if (taken && drawn == 0)
                drawn = timer.nsecsElapsed();
        },
        Qt::DirectConnection);
    // Starts before the request, so the way of the DELETE to the server is part of the time.
    timer.start();
    control(server, "DELETE");
    waitFor([&] { return drawn > 0; });
    printf("open %f\n", double(drawn) / 1e6);
    fflush(stdout);
    // Destroyed by hand before the locals that the handlers use: `engine` is declared ahead of
    // them and would otherwise outlive them.
    engine.reset(); // the window draws in a thread of its own
    deleteSharedObjects();
}
