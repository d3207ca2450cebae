#include "rows.h"

#include <QAbstractItemModelTester>
#include <QSignalSpy>
#include <QTest>

struct Item {
    Q_GADGET

public:
    QString id;
    int value = 0;

    bool operator==(const Item &) const = default;
};

class RowsTest : public QObject
{
    Q_OBJECT

private Q_SLOTS:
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
