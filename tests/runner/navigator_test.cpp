/*
 * Checks the stack of screens and the coroutines that wait for an answer from the screen they
 * opened. A value given to pop() goes to whoever opened the screen on top, and replaceAll() ends
 * the open waits with an empty value.
 */
#include "navigator.h"
#include "screenstate.h"

#include <QTest>

class NavigatorTest : public QObject {
    Q_OBJECT

private:
    // The list is held by reference while the coroutine is suspended, so it must outlive the wait.
    static Task<> openAndKeep(QStringList &results)
    {
        results.append((co_await shared<Navigator>().pushAndWait("b.qml")).toString());
    }

private Q_SLOTS:
    void cleanup() { deleteSharedObjects(); }

    void aScreenAnswersWhoOpenedIt()
    {
        auto &navigator = shared<Navigator>();
        QStringList results;
        navigator.replaceAll("a.qml");
        runDetached(openAndKeep(results));
        navigator.push("c.qml");
        navigator.pop("from c");
        // The answer of c must not reach the one waiting for b.
        QCOMPARE(results, QStringList());
        navigator.pop("from b");
        QTRY_COMPARE(results, QStringList("from b"));

        navigator.pop(); // the last one stays
        QCOMPARE(navigator.routes()->rowCount(), 1);
    }

    void replacingEverythingEndsEveryWait()
    {
        auto &navigator = shared<Navigator>();
        QStringList results;
        navigator.replaceAll("a.qml");
        runDetached(openAndKeep(results));
        runDetached(openAndKeep(results));
        navigator.replaceAll("a.qml");
        QTRY_COMPARE(results, QStringList({"", ""}));
        QCOMPARE(navigator.routes()->rowCount(), 1);
    }
};

QTEST_GUILESS_MAIN(NavigatorTest)

#include "navigator_test.moc"
