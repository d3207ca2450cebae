#include "rows.h"
#include "screenstate.h"
#include "testbackend.h"

#include <QCoroFuture>
#include <QPromise>

struct Fruit {
    QString id;
    bool operator==(const Fruit &) const = default;
};

/// A list whose answers the test gives, in any order.
class Fruits : public ScreenState {
    Q_OBJECT

public:
    Reading reading;
    Action saving;
    Rows<Fruit> rows;
    int saves = 0;

    QPromise<QStringList> reload()
    {
        QPromise<QStringList> answer;
        answer.start();
        read(reading, parse(answer.future()), [this](const QList<Fruit> &fruits) { rows.set(fruits); });
        return answer;
    }
    void readAgain(const QFuture<QStringList> &answer)
    {
        act(saving, [this, answer] { return read(reading, parse(answer), [](const QList<Fruit> &) {}); });
    }
    void save(const QFuture<QStringList> &answer)
    {
        act(saving, [this, answer] { return send(answer); }, [](const std::exception &) { return QString("No se guardó."); });
    }

private:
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
        ++saves;
        if ((co_await answer).isEmpty())
            throw Refusal([] { return QString("Elegí una."); });
    }
};

static void give(QPromise<QStringList> &question, const QStringList &answer)
{
    question.addResult(answer);
    question.finish();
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

        auto third = fruits.reload();
        give(third, {"uva", ""});
        QVERIFY(fruits.reading.loaded && !fruits.reading.failure().isEmpty());
        QCOMPARE(fruits.rows.all().value(0).id, "pera");
    }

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
        fruits.save(answer.future());
        QCOMPARE(fruits.saves, 1);
        give(answer, {});
        QCOMPARE(fruits.saving.failure(), "Elegí una.");

        QPromise<QStringList> broken;
        broken.start();
        fruits.save(broken.future());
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
        auto newest = fruits.reload();
        give(old, {"vieja"});
        QVERIFY(!fruits.saving.busy && fruits.reading.busy);
    }
};

QTEST_GUILESS_MAIN(ReadingTest)
#include "reading_test.moc"
