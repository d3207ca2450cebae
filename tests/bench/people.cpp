/*
 * Measures the screen of an institution's people with a very large list: the time to the first
 * rows, the memory, the longest standstill of the window, and how fast searches, filters and
 * scrolling are drawn. The waits pass the events themselves and note the longest step in
 * `longestStep`, so a figure taken from it depends on when that was last set to 0.
 */
#include "measuredscreen.h"
#include "userbasescreen.h"

static double longestStep = 0; ///< for which the window stood still

template <class Condition> static void waitFor(Condition holds)
{
    const QDeadlineTimer end(300'000); // 50,000 people come a thousand at a time
    while (!holds()) {
        if (end.hasExpired())
            qFatal("The institution's people don't come");
        QElapsedTimer step;
        // While one call runs, the window can't react to anything else. The deletions below aren't
        // counted.
        step.start();
        QCoreApplication::processEvents();
        longestStep = std::max(longestStep, double(step.nsecsElapsed()) / 1e6);
        QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
    }
}

template <class T> static T wait(Task<T> task)
{
    waitFor([&task] { return task.isReady(); });
    return QCoro::waitFor(std::move(task));
}

/// Until what was done has been drawn, in milliseconds.
template <class Act> static double timeOf(QQuickWindow &window, Act act)
{
    QElapsedTimer timer;
    timer.start();
    act();
    bool drawn = false;
    const QObject here;
    QObject::connect(&window, &QQuickWindow::frameSwapped, &here, [&] { drawn = true; });
    // Asks for a frame even if the act changed nothing visible; without one the wait could run
    // into its limit.
    window.update();
    waitFor([&drawn] { return drawn; });
    return double(timer.nsecsElapsed()) / 1e6;
}

/// Scrolls by a row at each frame.
static void scroll(QQuickWindow &window, QQuickItem &view)
{
    QList<double> frames;
    QElapsedTimer timer;
    // Each call moves the view by 56 pixels and waits for a frame, so the count tells how many
    // such steps fit into three seconds.
    for (timer.start(); timer.elapsed() < 3000;)
        frames.append(timeOf(window, [&view] { view.setProperty("contentY", view.property("contentY").toReal() + 56); }));
    std::ranges::sort(frames);
    printf("frames %f\n", double(frames.size()) / 3);
    printf("frame %f\n", frames[frames.size() * 99 / 100]);
}

int main(int argc, char *argv[])
{
    MeasuredScreen screen(argc, argv, "administracion@demo.test");
    QQuickWindow &window = screen.window();
    screen.waitForInstitution();

    QList<double> firsts;
    const double before = memory();
    UserBaseScreenState *base = nullptr;
    for (int i = 0; i < 3; ++i) {
        screen.clear();
        QTest::qWait(500);
        // Set back in each round, so the pause printed below is that of the last round alone.
        longestStep = 0;
        const AnswerTimer answer("/list_org_users");
        // The result isn't needed: timeOf() is here to wait for a frame after the first people
        // have come, and then the answer's timer is read.
        timeOf(window, [&] {
            screen.open("UserBaseScreen.qml");
            base = &screen.state<UserBaseScreenState>();
            waitFor([&] { return base->people()->total() > 0; });
        });
        firsts.append(answer.elapsed());
        waitFor([&] { return base->people()->isComplete(); });
        // Taken once, with the whole list loaded for the first time; later rounds would include
        // what earlier ones left behind.
        if (i == 0)
            printf("memory %f\n", memory() - before);
    }
    std::ranges::sort(firsts);
    printf("first %f\n", firsts[1]);
    printf("pause %f\n", longestStep);
    longestStep = 0;
    base->load();
    waitFor([&] { return !base->reading().busy; });
    // The longest standstill during the reload, not its duration.
    printf("reload %f\n", longestStep);

    printf("letter %f\n", timeOf(window, [&] { base->people()->setSearch("a"); }));
    printf("word %f\n", timeOf(window, [&] { base->people()->setSearch("persona 77"); }));
    base->people()->showAll();
    double filter = 0;
    for (const auto &[key, value] : std::initializer_list<std::pair<const char *, QVariant>>{
             {"product", "c0000000-0000-4000-8000-000000000003"}, {"status", "inactive"}, {"status", "active"}, {"daysLeft", 90}})
        filter = std::max(filter, timeOf(window, [&] { base->people()->filter(key, value); }));
    printf("filter %f\n", filter);
    base->people()->showAll();
    QTest::qWait(500);
    scroll(window, screen.scrolledByTable());
}
