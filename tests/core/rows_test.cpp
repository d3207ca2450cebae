/*
 * Checks that Rows ends up equal to the list it is given, and that it gets there through row
 * changes that a view can follow. The tests call set() twice or more and compare all() with the
 * last list. QAbstractItemModelTester watches the model's signals on the way, signal spies count
 * the steps, and persistent indexes show whether a chosen row is still the same one after the
 * others have moved.
 */
#include "rows.h"

#include <QAbstractItemModelTester>
#include <QElapsedTimer>
#include <QSignalSpy>
#include <QTest>
#include <ctime>
#include <random>

// The id says which row it is, and value stands for content that may change while the row stays
// the same.
struct Item {
    Q_GADGET

public:
    QString id;
    int value = 0;

    bool operator==(const Item &) const = default;
};

class RowsTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // Each letter is the id of one row. Ids may repeat: going from "aab" to "ba", one "a" has to
    // leave and the other has to end up below "b".
    void becomesWhatItIsGiven_data()
    {
        QTest::addColumn<QString>("before");
        QTest::addColumn<QString>("after");
        QTest::newRow("filled") << "" << "abc";
        QTest::newRow("emptied") << "abc" << "";
        QTest::newRow("one leaves the middle") << "abcd" << "abd";
        QTest::newRow("two runs leave") << "abcdef" << "ad";
        QTest::newRow("new ones between") << "ad" << "xabcdy";
        QTest::newRow("turned round") << "abcd" << "dcba";
        QTest::newRow("all at once") << "abcdef" << "fxbya";
        QTest::newRow("one comes a second time") << "ab" << "aba";
        QTest::newRow("one of two leaves") << "aab" << "ba";
    }
    void becomesWhatItIsGiven()
    {
        QFETCH(QString, before);
        QFETCH(QString, after);
        Rows<Item> rows;
        QAbstractItemModelTester tester(&rows, QAbstractItemModelTester::FailureReportingMode::QtTest);
        rows.set(items(before, 1));
        // The new value makes the rows that stay change their content too. The third set() keeps
        // that value, so going back from "abd" to "abcd" only puts "c" in between.
        rows.set(items(after, 2));
        QCOMPARE(rows.all(), items(after, 2));
        rows.set(items(before, 2)); // now some stay as they are
        QCOMPARE(rows.all(), items(before, 2));
    }

    void aChangedRowDisturbsNoOther()
    {
        Rows<Item> rows;
        rows.set(items("abc", 1));
        QSignalSpy changes(&rows, &QAbstractItemModel::dataChanged);
        QSignalSpy removals(&rows, &QAbstractItemModel::rowsRemoved);
        QList<Item> next = rows.all();
        next[1].value = 9;
        rows.set(next);
        QCOMPARE(changes.size(), 1);
        QCOMPARE(changes[0][0].toModelIndex().row(), 1);
        QVERIFY(removals.isEmpty());
    }

    // Moving 7 to 2 gives "abhcdefgij", and moving 0 to 9 gives "bcdefghija". The second is the
    // harder one: pulling up rows one after the other from the top would take nine moves instead
    // of one.
    void movingOneRowIsOneStep_data()
    {
        QTest::addColumn<int>("from");
        QTest::addColumn<int>("to");
        QTest::newRow("up") << 7 << 2;
        QTest::newRow("down") << 0 << 9;
    }
    void movingOneRowIsOneStep()
    {
        QFETCH(int, from);
        QFETCH(int, to);
        Rows<Item> rows;
        rows.set(items("abcdefghij", 1));
        QSignalSpy moves(&rows, &QAbstractItemModel::rowsMoved);
        QList<Item> next = rows.all();
        next.move(from, to);
        rows.set(next);
        QCOMPARE(moves.size(), 1);
    }

    void thousandsOfRowsChangeAtOnce()
    {
        Rows<Item> rows;
        QAbstractItemModelTester tester(&rows, QAbstractItemModelTester::FailureReportingMode::QtTest);
        QList<Item> next;
        for (int i = 0; i < 50'000; ++i)
            next.append({QString::number(i), i});
        rows.set(next);
        // Persistent indexes follow their rows through moves, as a selection in a view does. Row 4
        // has value 4 and is removed below, while 40,000 ends in 0 and stays.
        const QPersistentModelIndex chosen(rows.index(40'000)), leaving(rows.index(4));
        const auto shown = [&rows](const QModelIndex &index) { return rows.data(index, Qt::UserRole).value<Item>().id; };

        // The fixed seed gives the same order in every run.
        std::shuffle(next.begin(), next.end(), std::mt19937(1));
        const std::clock_t start = std::clock(); // of this program alone, however busy the machine is
        rows.set(next);
        QVERIFY2(std::clock() - start < CLOCKS_PER_SEC, "an order takes seconds");
        QCOMPARE(rows.all(), next);
        QCOMPARE(shown(chosen), "40000");

        next.removeIf([](const Item &item) { return item.value % 10 == 4; });
        // One row in ten has left, so 45,000 remain, and these bring them to 46,000. The last goes
        // in at 999 * 7 = 6993, so they are spread over the start of the list.
        for (int i = 0; i < 1000; ++i)
            next.insert(i * 7, {"new" + QString::number(i), 0});
        rows.set(next);
        QCOMPARE(rows.rowCount(), 46'000);
        QCOMPARE(shown(chosen), "40000");
        QVERIFY(!leaving.isValid());
    }

private:
    static QList<Item> items(const QString &ids, int value)
    {
        QList<Item> items;
        for (const QChar id : ids)
            items.append({id, value});
        return items;
    }
};

QTEST_GUILESS_MAIN(RowsTest)
#include "rows_test.moc"
