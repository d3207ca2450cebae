/*
 * Measures an operator's list of users: opening it from the sidebar, searching it, and how evenly
 * the window draws while the list is refreshed. The sections are changed through the shared
 * HomeShell, and the end of a search is read from the state's `busy`. One frame handler serves the
 * last two figures, "still" and "refresh", which differ in whether refreshes run meanwhile.
 */
#include "homeshell.h"
#include "measuredscreen.h"
#include "operatorusers.h"

int main(int argc, char *argv[])
{
    MeasuredScreen screen(argc, argv, "operador@demo.test");
    QQuickWindow &window = screen.window();
    screen.open("HomeShellView.qml");
    HomeShell &home = shared<HomeShell>();
    while (home.section() != "master_dashboard")
        passEvents();
    QTest::qWait(2000);

    // From the press on until the first of them can be read.
    const auto row = [&] { return find(window.contentItem(), "TableRow"); };
    QList<double> firsts;
    for (int i = 0; i < 5; ++i) {
        home.tapSidebar("master_users");
        firsts.append(timeUntil(window, row));
        QTest::qWait(1000);
        home.tapSidebar("master_dashboard");
        QTest::qWait(1000);
    }
    // The first opening is taken out and reported alone, as it includes what is done just once.
    printf("once %f\n", firsts.takeFirst());
    std::ranges::sort(firsts);
    // Four times are left, so this is the third smallest, at index 4 / 2 = 2.
    printf("first %f\n", firsts[firsts.size() / 2]);

    home.tapSidebar("master_users");
    timeUntil(window, row);
    QTest::qWait(1000);
    auto &users = screen.state<OperatorUsersState>();
    double search = 0;
    for (const char *words : {"persona 77", "persona77123@", "herrera", "nadie se llama así", ""}) {
        QElapsedTimer timer;
        timer.start();
        users.ask({{"search", words}});
        // Keeps the slowest of the five searches. It relies on `busy` being set by the time `ask`
        // returns, or the wait would end at once.
        search = std::max(search, timeUntil(window, [&users] { return !users.reading().busy; }));
        QTest::qWait(500);
    }
    printf("search %f\n", search);

    // Everybody who is online has been so for longer at each refresh. Meanwhile the window draws as fast as it can.
    users.ask({{"onlineOnly", true}});
    QTest::qWait(2000);
    double slowest = 0;
    QElapsedTimer frame;
    frame.start();
    const QObject here;
    QObject::connect(&window, &QQuickWindow::frameSwapped, &here, [&] {
        slowest = std::max(slowest, double(frame.nsecsElapsed()) / 1e6);
        frame.start();
        // Asking for the next frame from within the handler keeps the window drawing without a
        // break, so a long gap means that something held it up.
        window.update();
    });
    window.update();
    QTest::qWait(500);
    // Forgets the gaps of the first half second, while drawing gets going.
    slowest = 0;
    QTest::qWait(2000);
    printf("still %f\n", slowest);
    slowest = 0;
    for (int i = 0; i < 5; ++i) {
        users.refresh();
        QTest::qWait(500);
    }
    printf("refresh %f\n", slowest);
}
