/*
 * Checks what a list on a screen shows while its answers are late, out of order, broken or split
 * into pages. Fruits starts the reads and actions of ScreenState, but the answers are QPromise
 * objects in the hands of the test, so the test decides when each one arrives. A typical test
 * starts a read, looks at the busy and loaded flags of its Reading, gives an answer and looks
 * again. The promises must stay alive until then, because a QPromise that is destroyed unfinished
 * cancels its future.
 */
#include "rows.h"
#include "screenstate.h"
#include "shownrows.h"
#include "testbackend.h"

#include <QCoroFuture>
#include <QPromise>

struct Fruit {
    Q_GADGET

public:
    QString id;
    bool operator==(const Fruit &) const = default;
};

/// Pages that the test gives.
struct GivenPages {
    // Pages are taken from the front, so their order here is the order of reading, whichever is
    // finished first. ended() has to be asked before next(), as takeFirst() needs a list that
    // isn't empty.
    QList<QFuture<QJsonArray>> answers;

    bool ended() const { return answers.isEmpty(); }
    Task<QJsonArray> next() { co_return co_await answers.takeFirst(); }
};

/// A list whose answers the test gives, in any order.
class Fruits : public ScreenState {
    Q_OBJECT

public:
    Reading reading;
    Action saving;
    Rows<Fruit> rows;
    ShownRows<Fruit> many{{.searched = {&Fruit::id}}};
    int saves = 0;

    void readMany(const QList<QFuture<QJsonArray>> &pages)
    {
        readPages(reading, many, GivenPages{pages}, [](const QJsonObject &row) { return Fruit{row["id"].toString()}; });
    }

    // Starts a read and hands its open question to the caller, who answers it with give(). Calling
    // it again before that leaves two reads under way on the same Reading.
    QPromise<QStringList> reload()
    {
        QPromise<QStringList> answer;
        answer.start();
        read(reading, parse(answer.future()), [this](const QList<Fruit> &fruits) { rows.set(fruits); });
        return answer;
    }
    // Here the work of the action is itself a read, so saving stays busy until that read ends or
    // is overtaken. The fruits are dropped, and rows keeps what it had.
    void readAgain(const QFuture<QStringList> &answer)
    {
        act(saving, [this, answer] { return read(reading, parse(answer), [](const QList<Fruit> &) {}); });
    }
    // A Refusal from send() brings its own text for the person. Any other exception is turned into
    // the general text by the last function.
    void save(const QFuture<QStringList> &answer)
    {
        act(saving, [this, answer] { return send(answer); }, [](const std::exception &) { return QString("No se guardó."); });
    }

private:
    // It is static and takes the future by value, so the coroutine can go on after the screen is
    // gone. One empty name throws away the whole answer, including names already appended.
    static Task<QList<Fruit>> parse(QFuture<QStringList> answer)
    {
        QList<Fruit> fruits;
        for (const QString &name : co_await answer) {
            if (name.isEmpty())
                throw std::runtime_error("No text in name");
            fruits.append({name});
        }
        co_return fruits;
    }
    Task<> send(QFuture<QStringList> answer)
    {
        // Counted before the first wait, so saves tells how many sends have begun, not how many
        // succeeded.
        ++saves;
        if ((co_await answer).isEmpty())
            throw Refusal([] { return QString("Elegí una."); });
    }
};

static void give(QPromise<QStringList> &question, const QStringList &answer)
{
    question.addResult(answer);
    question.finish();
    // The waiting coroutine goes on through the event loop. Without this the callers' checks right
    // after give() would still see the state from before the answer.
    QCoreApplication::processEvents();
}

class ReadingTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void keepsWhatWasThereWhenItFails()
    {
        Fruits fruits;
        auto first = fruits.reload();
        QVERIFY(fruits.reading.busy && !fruits.reading.loaded);
        give(first, {""}); // a row that can't be read
        QVERIFY(!fruits.reading.busy && !fruits.reading.loaded);
        QVERIFY(!fruits.reading.failure().isEmpty());

        auto second = fruits.reload();
        QVERIFY(!fruits.reading.failure().isEmpty()); // until there is an answer
        give(second, {"pera"});
        QVERIFY(fruits.reading.loaded && fruits.reading.failure().isEmpty());

        // parse() has already appended "uva" when the empty name throws. The list must still show
        // "pera" and stay loaded, now with a failure beside it.
        auto third = fruits.reload();
        give(third, {"uva", ""});
        QVERIFY(fruits.reading.loaded && !fruits.reading.failure().isEmpty());
        QCOMPARE(fruits.rows.all().value(0).id, "pera");
    }

    // The answers come in the wrong order: "nueva" belongs to the later read and is shown first,
    // then "vieja" arrives and must be ignored. forget() makes a pending answer count for nothing
    // as well, and clears loaded.
    void showsTheNewest()
    {
        Fruits fruits;
        auto old = fruits.reload();
        auto newest = fruits.reload();
        give(newest, {"nueva"});
        give(old, {"vieja"});
        QCOMPARE(fruits.rows.all().value(0).id, "nueva");

        auto dropped = fruits.reload();
        fruits.reading.forget();
        give(dropped, {"de otra persona"});
        QCOMPARE(fruits.rows.all().value(0).id, "nueva");
        QVERIFY(!fruits.reading.loaded);
    }

    void aLongListStandsThereBeforeAllIsRead()
    {
        Fruits fruits;
        // Unlike the function of the same name above, this one doesn't run the event loop, so the
        // checks after it have to wait with QTRY. A call with "uva" and 1 makes the single row
        // "uva0".
        const auto give = [](QPromise<QJsonArray> &page, const QString &name, int count) {
            QJsonArray rows;
            for (int i = 0; i < count; ++i)
                rows.append(QJsonObject{{"id", name + QString::number(i)}});
            page.addResult(rows);
            page.finish();
        };
        std::array<QPromise<QJsonArray>, 4> pages;
        for (auto &page : pages)
            page.start();
        fruits.readMany({pages[0].future(), pages[1].future()});
        // None of the 1200 rows "pera0" to "pera1199" matches the search. The list is nevertheless
        // not called empty while a page is still to come.
        fruits.many.setSearch("uva");
        give(pages[0], "pera", 1200);
        QTRY_COMPARE(fruits.many.total(), 1200);
        QVERIFY(fruits.reading.loaded && fruits.reading.busy);
        QVERIFY(!fruits.many.isEmpty()); // there may be one yet
        give(pages[1], "uva", 1);
        QTRY_VERIFY(!fruits.reading.busy);
        QVERIFY(fruits.many.isComplete());
        QCOMPARE(fruits.many.count(), 1);

        // A second read of a loaded list replaces the rows only when its last page is there. After
        // "kiwi0" alone the search still finds the old "uva0", so the count stays 1. After "mora0"
        // the total is 2.
        fruits.readMany({pages[2].future(), pages[3].future()});
        give(pages[2], "kiwi", 1);
        // A fixed wait, because nothing is expected to change: QTRY_COMPARE would pass at once,
        // before a wrong replacement had time to happen.
        QTest::qWait(10);
        QCOMPARE(fruits.many.count(), 1);
        give(pages[3], "mora", 1);
        QTRY_VERIFY(!fruits.reading.busy);
        QCOMPARE(fruits.many.total(), 2);
    }

    // The screen is destroyed while its read is waiting, and the answer comes afterwards. Nothing
    // is compared: the test is that the late answer doesn't touch the destroyed object.
    void endsWithItsScreen()
    {
        auto fruits = std::make_unique<Fruits>();
        auto question = fruits->reload();
        fruits.reset();
        give(question, {"tarde"});
    }

    void actsOnceHoweverOftenItIsPressed()
    {
        Fruits fruits;
        QPromise<QStringList> answer;
        answer.start();
        fruits.save(answer.future());
        // The first save is still waiting for its answer, so this second press must not reach
        // send().
        fruits.save(answer.future());
        QCOMPARE(fruits.saves, 1);
        give(answer, {});
        QCOMPARE(fruits.saving.failure(), "Elegí una.");

        QPromise<QStringList> broken;
        broken.start();
        fruits.save(broken.future());
        // A new press clears the failure of the one before while it is still running.
        QVERIFY(fruits.saving.busy && fruits.saving.failure().isEmpty());
        broken.setException(std::make_exception_ptr(std::runtime_error("down")));
        broken.finish();
        QCoreApplication::processEvents();
        QCOMPARE(fruits.saving.failure(), "No se guardó.");
        QVERIFY(!fruits.saving.busy);
    }

    void anActionEndsWhenItsReadingIsOvertaken()
    {
        Fruits fruits;
        QPromise<QStringList> old;
        old.start();
        fruits.readAgain(old.future());
        // The promise is kept though it is never answered: if it were destroyed here, its future
        // would be cancelled and the reading might no longer be busy below.
        auto newest = fruits.reload();
        give(old, {"vieja"});
        QVERIFY(!fruits.saving.busy && fruits.reading.busy);
    }
};

QTEST_GUILESS_MAIN(ReadingTest)
#include "reading_test.moc"
