/*
 * Opens a course's forum five times and times each opening from the answer to the drawn list. The
 * first is printed apart from the median of the others, and at the end the list is scrolled
 * backwards.
 */
#include "measuredscreen.h"

static QQuickItem *findList(QQuickItem *item)
{
    // List views of up to 100 entries are passed over.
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
    MeasuredScreen screen(argc, argv, "estudiante@demo.test");
    QTest::qWait(1000);

    QList<double> times;
    QQuickItem *list = nullptr;
    for (int i = 0; i < 5; ++i) {
        screen.clear();
        QTest::qWait(500);
        list = nullptr;
        const AnswerTimer answer("/get_course_forum");
        screen.open("CourseForumScreen.qml", {{"courseId", "c0000000-0000-4000-8000-000000000001"}});
        timeUntil(screen.window(), [&] { return (list = findList(screen.window().contentItem())); });
        times.append(answer.elapsed());
    }
    printf("open %f\n", times.takeFirst());
    std::ranges::sort(times);
    // Four times are left, so this is times[2], the slower of the middle two.
    printf("again %f\n", times[times.size() / 2]);

    QTest::qWait(2000);
    scroll(screen.window(), *list, -15'000, 3000);
}
