#include "authclient.h"
#include "backend/localbackend.h"
#include "backendclient.h"
#include "look.h"
#include "screenstate.h"
#include "shared.h"

#include <QElapsedTimer>
#include <QGuiApplication>
#include <QPropertyAnimation>
#include <QQmlApplicationEngine>
#include <QQuickItem>
#include <QQuickWindow>
#include <QTest>

static const char *course = "c0000000-0000-4000-8000-000000000001";

/// 125 questions with three replies each.
static void fillForum(LocalBackend &server)
{
    server.database().run(R"(
        create temp table many as with recursive n(i) as (select 1 union all select i + 1 from n where i < 500) select i,
            printf('fa000000-0000-4000-8000-%012d', (i - 1) / 4) topic, 'a0000000-0000-4000-8000-00000000000' || (i % 4 * 2 + 1) author from n)");
    server.database().run(R"(
        insert into forum_topics (id, category_id, author_id, title, created_at) select topic, c.id, author, 'Pregunta', now('-' || (600 - i) || ' minutes')
            from many join forum_categories c on c.is_general and c.forum_id = 'f5000000-0000-4000-8000-000000000001' where i % 4 = 1)");
    server.database().run(R"(
        insert into forum_posts (topic_id, author_id, body, body_delta, created_at) select topic, author,
            'Mensaje ' || i || ': no entiendo por qué el resultado es distinto al de la clase.' || iif(i % 3, '', ' Sumé las dos columnas y dividí por el total, como en el ejemplo, y me da siempre un poco más.'),
            iif(i % 5, null, json('[{"insert": "Probá así", "attributes": {"bold": true}}, {"insert": ":\nSumar las dos columnas"}, {"insert": "\n", "attributes": {"list": "ordered"}}, {"insert": "Dividir por el total"}, {"insert": "\n", "attributes": {"list": "ordered"}}]')),
            now('-' || (600 - i) || ' minutes') from many)");
}

static QQuickItem *findList(QQuickItem *item)
{
    if (item->inherits("QQuickListView") && item->property("count").toInt() > 100)
        return item;
    for (QQuickItem *child : item->childItems()) {
        if (QQuickItem *list = findList(child))
            return list;
    }
    return nullptr;
}

int main(int argc, char *argv[])
{
    QGuiApplication program(argc, argv);
    LocalBackend server;
    fillForum(server);
    qputenv("TAVELLO_BACKEND", server.url().toUtf8());
    bool signedIn = false;
    const auto signIn = [&]() -> Task<> {
        co_await backend().auth().signInWithPassword("estudiante@demo.test", "Aprender2027", "captcha");
        signedIn = true;
    };
    runDetached(signIn());

    prepareLook();
    QQmlApplicationEngine engine;
    engine.addImportPath("qrc:/qt/qml");
    engine.loadData(R"(
        import QtQuick
        import Tavello
        Window {
            property string courseId
            width: 1100; height: 800; visible: true; color: Theme.backgroundColor
            onCourseIdChanged: place.setSource(Navigator.urlOf("CourseForumScreen.qml"), {courseId: courseId})
            Loader { id: place; anchors.fill: parent }
        })");
    auto &window = *qobject_cast<QQuickWindow *>(engine.rootObjects().first());
    while (!signedIn)
        QTest::qWait(100);
    QTest::qWait(1000);

    QList<double> frames; // when they were drawn
    QElapsedTimer timer;
    QObject::connect(&window, &QQuickWindow::frameSwapped, &window, [&] { frames.append(double(timer.nsecsElapsed()) / 1e6); });
    timer.start();
    window.setProperty("courseId", course);
    QQuickItem *list = nullptr;
    while (!list) {
        QCoreApplication::processEvents();
        list = findList(window.contentItem());
    }
    const qsizetype drawn = frames.size();
    while (frames.size() == drawn)
        QCoreApplication::processEvents();
    printf("open %f\n", frames.last());

    QTest::qWait(2000);
    frames.clear();
    QPropertyAnimation scrolling(list, "contentY");
    scrolling.setStartValue(list->property("contentY"));
    scrolling.setEndValue(list->property("contentY").toDouble() - 15000);
    scrolling.setDuration(3000);
    scrolling.start();
    while (scrolling.state() == QPropertyAnimation::Running)
        QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents);
    QList<double> pauses;
    for (qsizetype i = 1; i < frames.size(); ++i)
        pauses.append(frames[i] - frames[i - 1]);
    std::ranges::sort(pauses);
    printf("frames %f\n", double(frames.size()) / 3);
    printf("longest %f\n", pauses[pauses.size() * 99 / 100]);
    deleteSharedObjects();
}
