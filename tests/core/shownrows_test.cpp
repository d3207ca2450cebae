/*
 * Checks which rows ShownRows shows, and in which order, as search, filters, sorting and new data
 * act together on the same list. Before each test init() builds a list from four fixed members and
 * one set of ways, which say what is searched, filtered, ticked and put first. The tests change
 * one choice at a time and compare shown(), the visible ids in order. The later ones replace or
 * add rows and check that the choices made before still hold.
 */
#include "shownrows.h"

#include <QAbstractItemModelTester>
#include <QDate>
#include <QSignalSpy>
#include <QTest>

// The properties are the fields that sortBy(), filter() and reveal() are given by name. The id and
// email have none, and email is searched through a member pointer instead.
struct Member {
    Q_GADGET
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString status MEMBER status)
    Q_PROPERTY(int courses MEMBER courses)
    Q_PROPERTY(QDate since MEMBER since)

public:
    QString id;
    QString name;
    QString email;
    QString status;
    int courses = 0;
    QDate since;

    bool operator==(const Member &) const = default;
};

class ShownRowsTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_rows = std::make_unique<ShownRows<Member>>(ways);
        m_rows->set(members);
    }

    // The second column holds the ids that are left, in the order shown.
    void findsWords_data()
    {
        QTest::addColumn<QString>("search");
        QTest::addColumn<QString>("found");
        QTest::newRow("nothing typed yet") << "  " << "1 2 3 4";
        QTest::newRow("without accents") << "gutierrez" << "1";
        QTest::newRow("with accents and capitals") << "IBÁÑEZ" << "3";
        QTest::newRow("words in any order") << "diaz bru" << "2";
        QTest::newRow("in different fields") << "ana ejemplo" << "1";
        QTest::newRow("no word across two fields") << "diazbruno" << "";
    }
    void findsWords()
    {
        QFETCH(QString, search);
        m_rows->setSearch(search);
        QTEST(shown(), "found");
    }

    void sorts_data()
    {
        QTest::addColumn<QString>("key");
        QTest::addColumn<QString>("up");
        QTest::addColumn<QString>("down");
        // Member 4 comes first in both directions because of the first function in ways, whatever
        // its own value is.
        QTest::newRow("names, an institution always above them") << "name" << "4 1 2 3" << "4 3 2 1";
        // Members 1 and 3 both have 12 courses. They stay in the order 1 3 upwards and downwards,
        // so the downward order isn't simply the upward one reversed.
        QTest::newRow("numbers, equal ones as they were read") << "courses" << "4 2 1 3" << "4 1 3 2";
        // Member 2 has no date and stays at the end in both directions, while 3 (March) and 1
        // (May) change places.
        QTest::newRow("dates, missing ones last") << "since" << "4 3 1 2" << "4 1 3 2";
    }
    void sorts()
    {
        QFETCH(QString, key);
        m_rows->sortBy(key);
        QTEST(shown(), "up");
        m_rows->sortBy(key, true);
        QTEST(shown(), "down");
        // An empty key gives back the order in which the rows were set.
        m_rows->sortBy({});
        QCOMPARE(shown(), "1 2 3 4");
    }

    void filtersNarrowEachOther()
    {
        m_rows->filter("status", "active");
        QCOMPARE(shown(), "1 3 4");
        // This isn't a property but a filter from ways. It keeps members with at least 5 courses,
        // so 4 goes, which has none.
        m_rows->filter("least", 5);
        QCOMPARE(shown(), "1 3");
        m_rows->setSearch("lucía");
        QCOMPARE(shown(), "3");
        // An empty value lifts this filter alone. The one for courses still holds, so clearing the
        // search brings back 1 and not 4.
        m_rows->filter("status", "");
        m_rows->setSearch("");
        QCOMPARE(shown(), "1 3");
        m_rows->showAll();
        QVERIFY(!m_rows->isNarrowed());
        QCOMPARE(shown(), "1 2 3 4");
    }

    void bringsWhatWasAddedIntoView()
    {
        QSignalSpy revealed(m_rows.get(), &ShownList::revealed);
        m_rows->filter("status", "active");
        m_rows->setSearch("lucía");
        // The row asked for isn't there yet, so nothing changes until a later set() brings it. The
        // name is found although it is written "Zoe" there.
        m_rows->reveal({{"name", "zoe"}});
        QCOMPARE(shown(), "3");
        QList<Member> next = members;
        next.append({.id = "5", .name = "Zoe", .status = "active"});
        for (int time = 1; time <= 2; ++time) // only once
            m_rows->set(next);
        QCOMPARE(shown(), "1 3 4 5"); // only what hid it is gone
        QCOMPARE(revealed.size(), 1);
        // The signal carries the place among the shown rows: the new member stands fourth, at
        // index 3.
        QCOMPARE(revealed[0][0].toInt(), 3);
    }

    void aReloadKeepsWhatThePersonChose()
    {
        m_rows->sortBy("name");
        m_rows->filter("status", "active");
        m_rows->setTicking(true);
        m_rows->tickShown();
        QCOMPARE(m_rows->ticked().ids, QSet<QString>({"1", "3"})); // an institution can't be ticked
        m_rows->filter("status", {});

        // The new list is 5, 2, 3, 4, with 3 renamed. Sorted by name that is 4, then Álvaro, Bruno
        // and Zoe. Only 3 has new content, hence the one change signal, and the tick of 1 leaves
        // with its row.
        QList<Member> next = members;
        next.removeFirst();
        next[1].name = "Álvaro";
        next.prepend({.id = "5", .name = "Zoe"});
        QAbstractItemModelTester tester(m_rows.get(), QAbstractItemModelTester::FailureReportingMode::QtTest);
        QSignalSpy changes(m_rows.get(), &QAbstractItemModel::dataChanged);
        m_rows->set(next);
        QCOMPARE(shown(), "4 3 2 5");
        QCOMPARE(changes.size(), 1);
        QCOMPARE(m_rows->ticked().ids, QSet<QString>({"3"}));
        m_rows->setSearch("alvaro");
        QCOMPARE(shown(), "3");
        QCOMPARE(m_rows->tickedRows().size(), 1);
    }

    void moreRowsFindTheirPlaces()
    {
        m_rows = std::make_unique<ShownRows<Member>>(ways);
        m_rows->sortBy("name");
        m_rows->setSearch("a");
        // False says that more rows will follow. The last part comes with true and holds member 1,
        // which has to be sorted in above the two that are already there.
        m_rows->add(members.mid(1, 2), false);
        QCOMPARE(shown(), "2 3");
        m_rows->setSearch("gutierrez");
        QVERIFY(m_rows->count() == 0 && !m_rows->isEmpty()); // it may come yet
        m_rows->add(members.mid(0, 1), true);
        QCOMPARE(shown(), "1");
        m_rows->setSearch("a");
        QCOMPARE(shown(), "1 2 3");
    }

private:
    // Reads through the model as a view would, so the result shows the rows that are visible and
    // their order, not what the list holds.
    QString shown() const
    {
        QStringList ids;
        for (int row = 0; row < m_rows->rowCount(); ++row)
            ids.append(m_rows->data(m_rows->index(row), Qt::UserRole).value<Member>().id);
        return ids.join(' ');
    }

    // Two members share a number of courses, one has no date and one has no address, so that ties
    // and gaps occur in the tests above.
    const QList<Member> members{
        {"1", "Ana Gutiérrez", "ana@ejemplo.com", "active", 12, {2026, 5, 1}},
        {"2", "Bruno Díaz", "bruno@ejemplo.com", "inactive", 3, {}},
        {"3", "Lucía Ibáñez", "lu@ejemplo.com", "active", 12, {2026, 3, 1}},
        {"4", "Instituto", "", "active", 0, {2027, 1, 1}},
    };
    const ShownRows<Member>::Ways ways{
        .searched = {&Member::name, &Member::email},
        .filters = {{"least", [](const Member &member, const QVariant &least) { return member.courses >= least.toInt(); }}},
        .tickable = [](const Member &member) { return member.id != "4"; },
        .first = [](const Member &member) { return member.id == "4"; },
    };
    std::unique_ptr<ShownRows<Member>> m_rows;
};

QTEST_GUILESS_MAIN(ShownRowsTest)
#include "shownrows_test.moc"
