/*
 * Measures the orders screen: the median of three openings from the answer to the first rows, the
 * slowest of several filters once the orders have come, and the scrolling of the table.
 */
#include "measuredscreen.h"
#include "ordersscreen.h"

/// From their first answer on.
static double timeToFirstRows(MeasuredScreen &screen)
{
    // This part stands in the query of the address, so the request is picked by what it asks for.
    const AnswerTimer answer("status=eq.payment_reported");
    screen.open("OrdersScreen.qml");
    timeUntil(screen.window(), [&] { return screen.state<OrdersScreenState>().orders()->count() > 0; });
    return answer.elapsed();
}

int main(int argc, char *argv[])
{
    MeasuredScreen screen(argc, argv, "administracion@demo.test");
    screen.waitForInstitution();

    QList<double> firsts;
    for (int i = 0; i < 3; ++i) {
        screen.clear();
        QTest::qWait(500);
        firsts.append(timeToFirstRows(screen));
        // The filters below work on the complete list, and the next round begins with no load
        // under way.
        while (!screen.state<OrdersScreenState>().orders()->isComplete())
            passEvents();
    }
    std::ranges::sort(firsts);
    printf("first %f\n", firsts[1]);

    ShownList &orders = *screen.state<OrdersScreenState>().orders();
    printf("count %d\n", orders.total());
    double filter = 0;
    for (const char *status : {"payment_reported", "paid", "refunded", ""}) {
        QTest::qWait(300);
        filter = std::max(filter, screen.timeOf([&] { orders.filter("status", status); }));
    }
    printf("filter %f\n", filter);
    screen.scrollTable();
}
