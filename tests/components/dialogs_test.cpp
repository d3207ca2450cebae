#include "screenstate.h"
#include "windowtest.h"

#include <QCoroFuture>
#include <QPromise>

/// Something that takes until the test says how it ends.
class Removal : public ScreenState {
    Q_OBJECT
    Q_PROPERTY(Action action READ action NOTIFY changed)

public:
    const Action &action() const { return m_action; }

    Q_INVOKABLE void start()
    {
        m_end = {};
        m_end.start();
        act(m_action, [this] { return work(m_end.future()); });
    }
    void finish(bool fails)
    {
        m_end.addResult(fails);
        m_end.finish();
    }

private:
    static Task<> work(QFuture<bool> end)
    {
        if (co_await end)
            throw Refusal([] { return QString("No connection"); });
    }

    Action m_action;
    QPromise<bool> m_end;
};

/// What a question does with the keyboard and the action behind it.
class DialogsTest : public WindowTest {
    Q_OBJECT

private Q_SLOTS:
    void questionWaitsForItsAction()
    {
        Removal removal;
        QQuickItem *page = make("Button { property QtObject state; property Dialog dialog;"
                                "onClicked: dialog = Dialogs.ask(this, {title: 'Delete?', acceptText: 'Delete', danger: true,"
                                "progress: Qt.binding(() => state.action)}, () => state.start()) }");
        page->setProperty("state", QVariant::fromValue<QObject *>(&removal));
        const auto dialog = [page] { return qvariant_cast<QObject *>(page->property("dialog")); };
        page->forceActiveFocus();
        QTest::keyClick(m_window.data(), Qt::Key_Return);
        QTRY_VERIFY(dialog()->property("opened").toBool());
        QTest::keyClick(m_window.data(), Qt::Key_Return); // on the harmless button
        QTRY_VERIFY(!dialog());
        QVERIFY(!removal.action().busy);
        QVERIFY(page->hasActiveFocus());

        QTest::keyClick(m_window.data(), Qt::Key_Return);
        for (const bool fails : {true, false}) {
            QTRY_VERIFY(dialog()->property("opened").toBool());
            QMetaObject::invokeMethod(dialog(), "tryAccept");
            QVERIFY(removal.action().busy);
            QTest::qWait(300);
            QVERIFY(dialog());
            removal.finish(fails);
            QTest::qWait(300);
            QCOMPARE(dialog() != nullptr, fails);
        }
    }

    void whatWasTypedIsNotLostByAKey()
    {
        QQuickItem *page = make("Item { property alias form: form; TextField { id: name; parent: form.body; focus: true } Dialog { id: form; unsaved: name.text !== '' } }");
        auto *form = qvariant_cast<QObject *>(page->property("form"));
        const auto press = [this](std::initializer_list<Qt::Key> keys) {
            for (const Qt::Key key : keys) {
                QTest::keyClick(m_window.data(), key);
                QTest::qWait(300);
            }
        };
        QMetaObject::invokeMethod(form, "open");
        QTRY_VERIFY(form->property("opened").toBool());
        press({Qt::Key_A, Qt::Key_Escape, Qt::Key_Escape}); // asks, and takes the question back
        QVERIFY(form->property("opened").toBool());
        press({Qt::Key_Escape, Qt::Key_Tab, Qt::Key_Return});
        QVERIFY(!form->property("visible").toBool());
    }

    void questionLeavesTheKeyboardToTheNextDialog()
    {
        QQuickItem *page = make("Button { property alias next: next; TextField { id: name; parent: next.body } Dialog { id: next }"
                                "onClicked: Dialogs.ask(this, {acceptText: 'On'}, () => next.open()) }");
        page->forceActiveFocus();
        QTest::keyClick(m_window.data(), Qt::Key_Return);
        QTest::qWait(300);
        QTest::keyClick(m_window.data(), Qt::Key_Return);
        auto *next = qvariant_cast<QObject *>(page->property("next"));
        QTRY_VERIFY(next->property("opened").toBool());
        QTest::qWait(300);
        QVERIFY(next->property("activeFocus").toBool());
    }
};

QTEST_MAIN(DialogsTest)
#include "dialogs_test.moc"
