/*
 * Measures the store as a student meets it: the time to the first product cards, the same after
 * the screen was cleared, the time from a key press to search results, and the memory before and
 * after a long scroll. The catalogue is read before the first opening, so that "first" holds the
 * screen's work and not the wait for the server.
 */
#include "measuredscreen.h"
#include "storecatalogue.h"

int main(int argc, char *argv[])
{
    MeasuredScreen screen(argc, argv, "estudiante@demo.test");
    QQuickWindow &window = screen.window();
    QTest::qWait(1000);
    printf("memory_before %f\n", memory());

    const auto timeToCards = [&] {
        QElapsedTimer timer;
        timer.start();
        screen.open("StoreScreen.qml");
        // The clock above started before `open`, so creating the screen is included. The result of
        // timeUntil isn't used.
        timeUntil(window, [&] { return find(window.contentItem(), "StoreProductCard") != nullptr; });
        return double(timer.nsecsElapsed()) / 1e6;
    };
    // Who presses "Store" has pointed at it before.
    shared<StoreCatalogue>().expect();
    while (!shared<StoreCatalogue>().reading().loaded)
        passEvents();
    printf("first %f\n", timeToCards());
    QTest::qWait(2000);
    screen.clear();
    QTest::qWait(500);
    printf("again %f\n", timeToCards());
    QTest::qWait(1000);

    QQuickItem *field = find(window.contentItem(), "SearchField");
    field->forceActiveFocus();
    bool drawn = false; // already while the key is pressed
    // Connected before the key is pressed, so a frame drawn during the press isn't missed.
    QObject::connect(&window, &QQuickWindow::frameSwapped, &window, [&drawn] { drawn = true; }, Qt::SingleShotConnection);
    QElapsedTimer typing;
    typing.start();
    QTest::keyClick(&window, Qt::Key_A);
    const auto results = [&] {
        const QQuickItem *wall = find(window.contentItem(), "ProductWall");
        return wall && wall->property("count").toInt() > 0;
    };
    // Both are needed: a frame since the press and a wall that has products.
    while (!drawn || !results())
        passEvents();
    printf("search %f\n", double(typing.nsecsElapsed()) / 1e6);

    // 300 posters pass by, at the speed of a quick reader.
    QTest::qWait(2000);
    printf("memory_open %f\n", memory());
    QQuickItem *wall = find(window.contentItem(), "ProductWall");
    // Turns 300 posters into a distance: with 5 columns of cells 320 high, 60 rows or 19,200. The
    // 300.0 keeps the division from dropping a partial row.
    scroll(window, *wall, 300.0 / wall->property("columns").toInt() * wall->property("cellHeight").toDouble(), 20'000);
    QTest::qWait(2000);
    printf("memory_after %f\n", memory());
}
