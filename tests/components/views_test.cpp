/*
 * Builds small pieces of QML in a shown window and checks how loading areas, messages, scrolling,
 * focus, choices, charts and pictures behave there. Each test takes a root item from make(),
 * drives it with properties, keys, clicks or wheel turns, and reads the outcome from properties or
 * from the grabbed window. What needs time is awaited with the QTRY macros, while a plain QCOMPARE
 * demands that the state holds at that very moment. The tests share nothing but the window and
 * engine fields, which are new for each test function and data row.
 */
#include "decoder.h"
#include "networkimage.h"
#include "snackbars.h"
#include "windowtest.h"

#include <QBuffer>
#include <QClipboard>
#include <QSemaphore>
#include <QTcpServer>
#include <QTcpSocket>
#include <QTemporaryDir>

/// What the shared components do in a window.
class ComponentViewsTest : public WindowTest {
    Q_OBJECT

private Q_SLOTS:
    void loadingAreaShowsTheViewOfItsKey()
    {
        QQuickItem *area = make("LoadingStateSwitcher { stateKey: 'loading'; width: 100; height: 50;"
                                "loading: Item { objectName: 'wait' } content: Item { objectName: 'rows' } }");
        // Reads the property again on each call, because the switcher puts another item there when
        // the key changes.
        const auto shown = [area] { return qvariant_cast<QQuickItem *>(area->property("item")); };
        QCOMPARE(shown()->objectName(), "wait");
        QElapsedTimer since;
        since.start();
        area->setProperty("stateKey", "content");
        QTRY_COMPARE(shown()->objectName(), "rows");
        // The first view has to stay for more than 100 ms. The timer starts before the key
        // changes, so it cannot measure too little.
        QVERIFY(since.elapsed() > 100);
        QTRY_COMPARE(shown()->opacity(), 1.0);
        QCOMPARE(shown()->size(), QSizeF(100, 50));
        // The view that was replaced must leave the area in the end, not just turn invisible.
        QTRY_COMPARE(area->childItems().size(), 1);
    }

    void nothingIsCalledEmptyBeforeItIsRead()
    {
        // The first area is told that it is empty without having read anything, the second is busy
        // from the start. Both have to show the skeleton.
        for (const QString how : {"empty: true", "Component.onCompleted: reading.busy = true"}) {
            QQuickItem *area = make("LoadingArea { width: 100; height: 50;" + how +
                "; skeleton: Item { objectName: 'wait' } emptyView: Item { objectName: 'none' } Item { objectName: 'rows' } }");
            QTRY_VERIFY(area->findChild<QQuickItem *>("wait"));
            QVERIFY(!area->findChild<QQuickItem *>("none"));
            // The rows exist from the start and are only hidden; findChild would give null here if
            // they were created later.
            QVERIFY(!area->findChild<QQuickItem *>("rows")->isVisible());
        }
    }

    void theLastOfTwoQuickMessagesIsShown()
    {
        // The text is empty whenever the host is closed, so one property tells both whether a
        // message is seen and which.
        QQuickItem *page = make("Item { property string text: host.opened ? host.shown.text : ''; SnackBarHost { id: host } }");
        snackBars().showNow({.text = "Descargando"});
        // No events are handled between these two calls, so the second message arrives before the
        // first had time to open.
        snackBars().showNow({.text = "Guardado"});
        QTRY_COMPARE(page->property("text").toString(), "Guardado");
        snackBars().showNow({.text = "Descargando"});
        // Waits for the host to close by itself, so that the next message has to open it again.
        QTRY_VERIFY(page->property("text").toString().isEmpty());
        snackBars().showNow({.text = "Guardado de nuevo"});
        QTRY_COMPARE(page->property("text").toString(), "Guardado de nuevo");
    }

    void anErrorBelowTheLastFieldIsSeen()
    {
        QQuickItem *page =
            make("ScrollView { width: 200; height: 100; property alias field: field; Item { width: 10; height: 60 }"
                 "TextField { id: field } }");
        auto *field = page->property("field").value<QQuickItem *>();
        field->forceActiveFocus();
        const qreal before = field->height();
        field->setProperty("errorText", "Ingresá un email.");
        // The field starts at 60 in a view 100 high, so this puts its lower edge at the view's. A
        // field 70 high would need 60 + 70 - 100 = 30. The height is read again on every try, as
        // it may still be growing.
        QTRY_COMPARE(page->property("contentY").toReal(), 60 + field->height() - 100);
        QVERIFY(field->height() > before);
    }

    void wheelStepsAddUp()
    {
        QQuickItem *column = make("ScrollView { width: 200; height: 200; Item { width: 10; height: 1000 } }");
        // The turns come without a pause, so each must add its 100 to where the last one was
        // heading, not to where the content is by then.
        for (int i = 0; i < 3; ++i)
            turnWheel(-120);
        QTRY_COMPARE(column->property("contentY").toReal(), 300.0);
        // Nine more turns would lead to 1200, but 1000 of content in a view of 200 ends at 800.
        for (int i = 0; i < 9; ++i)
            turnWheel(-120);
        QTRY_COMPARE(column->property("contentY").toReal(), 800.0);
    }

    void whatShrinksWhileItScrollsIsSeenFromItsStart()
    {
        QQuickItem *page =
            make("ScrollView { width: 200; height: 200; property alias rows: rows; Item { id: rows; width: 10; height: 400 } }");
        turnWheel(-120);
        page->property("rows").value<QQuickItem *>()->setHeight(100);
        // Right after the turn contentY may still be 0, and the check below would pass too early.
        // The pause lets the scrolling go on past the new end.
        QTest::qWait(50);
        QTRY_COMPARE(page->property("contentY").toReal(), 0.0);
    }

    void wheelGoesOnToThePageAtTheEndOfAList()
    {
        QQuickItem *page = make("ScrollView { width: 200; height: 200; property alias list: inner; Item { width: 10; height: 500"
                                "; ScrollView { id: inner; width: 200; height: 200; Item { width: 10; height: 250 } } } }");
        const auto *list = qvariant_cast<QQuickItem *>(page->property("list"));
        // The inner list can move by 250 - 200 = 50 only. It takes this whole turn of 100, and the
        // rest is not handed to the page.
        turnWheel(-120);
        QTRY_COMPARE(list->property("contentY").toReal(), 50.0);
        QCOMPARE(page->property("contentY").toReal(), 0.0);
        // Now the list is at its end, so the page gets the full 100 of this turn.
        turnWheel(-120);
        QTRY_COMPARE(page->property("contentY").toReal(), 100.0);
    }

    void edgesFadeTowardsMore_data()
    {
        QTest::addColumn<QString>("list");
        QTest::addColumn<QSizeF>("fades"); // at the start and at the end
        // A fade is as long as what is hidden on its side, up to 6. With 500 of content in a view
        // of 100 there are 400 to scroll: at 398 the start has 398 hidden and gets 6, the end has
        // 2 left and gets 2.
        QTest::newRow("at the start") << "contentHeight: 500" << QSizeF(0, 6);
        QTest::newRow("a little down") << "contentHeight: 500; contentY: 3" << QSizeF(3, 6);
        QTest::newRow("nearly at the end") << "contentHeight: 500; contentY: 398" << QSizeF(6, 2);
        QTest::newRow("all of it is seen") << "contentHeight: 50" << QSizeF(0, 0);
    }
    void edgesFadeTowardsMore()
    {
        QFETCH(QString, list);
        QFETCH(QSizeF, fades);
        QQuickItem *fade =
            make("ScrollEdgeFade { width: 100; height: 100; view: v; Flickable { id: v; anchors.fill: parent; " + list + " } }");
        QCOMPARE(QSizeF(fade->property("leadingFade").toReal(), fade->property("trailingFade").toReal()), fades);
        fade->setProperty("trailing", false);
        QCOMPARE(fade->property("trailingFade").toReal(), 0.0);
    }

    void edgesStopFadingWhenAllIsSeen()
    {
        QQuickItem *fade = make("ScrollEdgeFade { width: 100; height: 100; view: v;"
                                "Flickable { id: v; anchors.fill: parent; contentHeight: 300 } }");
        // Lets the fade be drawn first, with 200 of the content still hidden, so that there is
        // something to take away.
        QTest::qWait(100);
        fade->setHeight(400); // Qt crashes when a layer goes while its item is being resized
        QTest::qWait(100);
        QTRY_COMPARE(fade->property("trailingFade").toReal(), 0.0);
    }

    void focusShowsWhileTheKeysAreUsed()
    {
        QQuickItem *button =
            make("Button { id: button; property alias ringed: ring.visible; FocusRing { id: ring; control: button } }");
        // Focus given by code is not use of the keys, so the ring stays hidden although the button
        // has focus.
        button->forceActiveFocus();
        QCOMPARE(button->property("ringed"), false);
        QTest::keyClick(m_window.data(), Qt::Key_Down);
        QCOMPARE(button->property("ringed"), true);
        // The click lands far from the button's corner at 0, 0: using the mouse anywhere in the
        // window hides the ring.
        QTest::mouseClick(m_window.data(), Qt::LeftButton, {}, {300, 200});
        QCOMPARE(button->property("ringed"), false);
    }

    void codeFieldKeepsSixDigits()
    {
        QQuickItem *field = make("SixDigitCodeField { focus: true }");
        field->forceActiveFocus();
        // Spaces, the hyphen and the letter are dropped before the text is cut: 12345678 remains
        // and becomes 123456. Cutting first would leave too few digits.
        QGuiApplication::clipboard()->setText(" 12 34-5678x");
        QTest::keySequence(m_window.data(), QKeySequence::Paste);
        QCOMPARE(field->property("text").toString(), "123456");
        QTest::keyClick(m_window.data(), '9');
        QCOMPARE(field->property("text").toString(), "123456");
        field->setEnabled(false);
        QTest::keyClick(m_window.data(), Qt::Key_Backspace);
        QCOMPARE(field->property("text").toString(), "123456");
    }

    void choiceStaysWithTheSameTextsInAnotherLanguage()
    {
        QQuickItem *choice = make("ComboBox { property int chosen: 3; property var texts: ['uno', 'dos', 'tres', 'cuatro'];"
                                  "model: texts; currentIndex: chosen }");
        // A new model must not reset the index to the first entry: 3 now means "four".
        choice->setProperty("texts", QStringList{"one", "two", "three", "four"});
        QCOMPARE(choice->property("displayText").toString(), "four");
        // The index must also still follow its binding; if the component had assigned it while the
        // model changed, this would have no effect.
        choice->setProperty("chosen", 1);
        QCOMPARE(choice->property("displayText").toString(), "two");
    }

    void choicesAreNamedInTheirList()
    {
        QQuickItem *choice =
            make("ComboBox { textRole: 'text'; model: [{text: 'uno'}, {text: 'dos'}];"
                 "function texts() { return [0, 1].map(at => popup.contentItem.itemAtIndex(at).text).join() } }");
        choice->forceActiveFocus();
        // Opens the list, since itemAtIndex() gives null for entries that have not been created.
        QTest::keyClick(m_window.data(), Qt::Key_Space);
        QVariant texts;
        QMetaObject::invokeMethod(choice, "texts", Q_RETURN_ARG(QVariant, texts));
        QCOMPARE(texts.toString(), "uno,dos");
    }

    void choiceIsFoundByTyping()
    {
        for (const QByteArray keys : {"1990", " 1990\r"}) { // closed, and opened by the space bar
            // The typed digits count together: "199" still fits 1999 and 1991, and only the last
            // one leads to 1990.
            QQuickItem *year = make("ComboBox { model: [2000, 1999, 1991, 1990, 1989]; currentIndex: -1 }");
            year->forceActiveFocus();
            for (char key : keys)
                QTest::keyClick(m_window.data(), key);
            QCOMPARE(year->property("displayText").toString(), "1990");
        }
        // Once the list is open, a space belongs to the typed text instead of choosing. Capitals
        // and accents don't matter, and "sur" finds a word that isn't the first.
        for (const QByteArray keys : {" academia d\r", " sur\r"}) {
            QQuickItem *place = make("ComboBox { model: ['Academia Andes', 'Academia del Súr'] }");
            place->forceActiveFocus();
            for (char key : keys)
                QTest::keyClick(m_window.data(), key);
            QCOMPARE(place->property("displayText").toString(), "Academia del Súr");
        }
    }

    void onlyWhatTheLettersLeadToIsChosen()
    {
        // Each activation appends its text, so choosing Marco on the way to Marta would give
        // "MarcoMarta" and fail.
        const QString people = "ComboBox { property string chosen; property int stored: 0; currentIndex: stored;"
                               "model: ['Ana Acosta', 'Marco', 'Martín Acosta', 'Marta'];"
                               "onActivated: index => { chosen += textAt(index); stored = index } }";
        // Tab and Return both settle the choice. Typing the same letter twice goes on to the next
        // match: "m" leads to Marco, "mm" to Martín Acosta.
        for (const auto &[keys, name] : {std::pair<QByteArray, QString>("Marta\t", "Marta"), {"mm\t", "Martín Acosta"},
                 {"Martin Acosta\r", "Martín Acosta"}, {" Martin Acosta\r", "Martín Acosta"}}) {
            QQuickItem *choice = make(people);
            choice->forceActiveFocus();
            for (char key : keys) {
                // A keyboard sends Shift as a key of its own before a capital, and that must not
                // end the typed text.
                if (std::isupper(key))
                    QTest::keyClick(m_window.data(), Qt::Key_Shift);
                QTest::keyClick(m_window.data(), key);
            }
            QCOMPARE(choice->property("chosen"), name);
            // The shown text goes back only if choosing has left the binding of currentIndex
            // intact.
            choice->setProperty("stored", 0); // such as when it could not be saved
            QCOMPARE(choice->property("displayText"), "Ana Acosta");
        }
    }

    void choosesNothingWhereNothingIsMarked()
    {
        // The space opens the list, then the second key tries to choose while no entry is marked.
        for (const QByteArray keys : {"  ", " \r"}) {
            QQuickItem *choice =
                make("ComboBox { property int times: 0; model: ['uno']; currentIndex: -1; onActivated: ++times }");
            choice->forceActiveFocus();
            for (char key : keys)
                QTest::keyClick(m_window.data(), key);
            QCOMPARE(choice->property("times"), 0);
        }
    }

    void isEmptyOnlyOnceItsRowsAreCounted()
    {
        QQuickItem *area = make("LoadingStateSwitcher { stateKey: 'content'; width: 100; height: 50 }");
        QTest::qWait(700); // until it may change at once
        // The key is empty for a moment only and returns before events are handled, so the content
        // has to stay. Below it remains empty, and then the view does change.
        area->setProperty("stateKey", "empty");
        area->setProperty("stateKey", "content");
        QCOMPARE(area->property("identity").toString(), "content");
        area->setProperty("stateKey", "empty");
        QTRY_COMPARE(area->property("identity").toString(), "empty");
    }

    void chartLinesAreRoundNumbers_data()
    {
        QTest::addColumn<QString>("values");
        QTest::addColumn<QVariantList>("lines");
        QTest::newRow("nothing") << "[]" << QVariantList{0};
        QTest::newRow("all zero") << "[0, 0]" << QVariantList{0};
        // The null is passed over, and whole numbers get steps of at least 1, so there is no line
        // at 0.5.
        QTest::newRow("counts have no halves") << "[1, null]" << QVariantList{0, 1};
        QTest::newRow("parts") << "[0.4, 1.5]" << QVariantList{0, 0.5, 1, 1.5};
        // The last line is the first step at or above the largest value: with steps of 5, 8.1
        // needs 10.
        QTest::newRow("just above") << "[8.1]" << QVariantList{0, 5, 10};
        QTest::newRow("thousands") << "[38000, 5]" << QVariantList{0, 10000, 20000, 30000, 40000};
    }
    void chartLinesAreRoundNumbers()
    {
        QFETCH(QString, values);
        QFETCH(QVariantList, lines);
        const QVariant shown = make("BarChart { values: " + values + " }")->property("lines");
        // A list made in QML arrives as a QJSValue, which has to be unpacked before it can be
        // compared.
        QCOMPARE(shown.value<QJSValue>().toVariant().toList(), lines);
    }

    void picturesComeFromAllowedAddressesOnce()
    {
        QImage red(40, 20, QImage::Format_RGB32);
        red.fill(Qt::red);
        QBuffer png;
        red.save(&png, "PNG");
        int requests = 0;
        QTcpServer server;
        connect(&server, &QTcpServer::newConnection, this, [&] {
            QTcpSocket *socket = server.nextPendingConnection();
            connect(socket, &QTcpSocket::readyRead, this, [&, socket] {
                ++requests;
                socket->readAll();
                socket->write("HTTP/1.1 200 OK\r\nConnection: close\r\nContent-Length: " + QByteArray::number(png.size()) +
                    "\r\n\r\n" + png.data());
                // Closes only after the waiting bytes have been written, so the answer isn't cut
                // short.
                socket->disconnectFromHost();
            });
        });
        QVERIFY(server.listen(QHostAddress::LocalHost));
        // The port is picked by listen(), so the address is known only from here on.
        const QString address = QString("http://127.0.0.1:%1").arg(server.serverPort());
        qputenv("TAVELLO_BACKEND", address.toUtf8());

        const QString source = "NetworkImage { width: 40; height: 40; radius: 20; source: '" + address + "/a.png' }";
        auto *first = qobject_cast<NetworkImage *>(make(source));
        // Asks for the same picture before the first answer can arrive; one request has to serve
        // both.
        auto *second = qobject_cast<NetworkImage *>(make(source));
        QTRY_COMPARE(first->status(), NetworkImage::Ready);
        QTRY_COMPARE(second->status(), NetworkImage::Ready);
        QCOMPARE(requests, 1);
        const QImage seen = m_window->grabWindow();
        QCOMPARE(seen.pixelColor(20, 20), QColor(Qt::red));
        // With a radius of 20 the item is a circle around 20, 20. The corner pixel is about 27
        // away from that, so the window's white shows.
        QCOMPARE(seen.pixelColor(1, 1), QColor(Qt::white));

        for (const int width : {0, 40}) { // what isn't drawn for a while loses its texture
            // Both items lie on the same spot, so both must shrink or the other would still paint
            // it red.
            first->setWidth(width);
            second->setWidth(width);
            QTRY_COMPARE(m_window->grabWindow().pixelColor(20, 20), QColor(width ? Qt::red : Qt::white));
        }

        for (const char *refused : {"http://example.com/a.png", "file:///etc/hostname"}) {
            first->setSource(QUrl(refused));
            QTRY_COMPARE(first->status(), NetworkImage::Failed);
        }
        qunsetenv("TAVELLO_BACKEND");
    }

    void aPageIsLeftWhileItsPicturesAreDrawn()
    {
        QTemporaryDir folder;
        QImage red(80, 80, QImage::Format_RGB32);
        red.fill(Qt::red);
        QVERIFY(red.save(folder.filePath("a.png")));
        const QString source = "NetworkImage { height: 40; localFile: 'file://" + folder.filePath("a.png") + "' }";
        std::unique_ptr<QQuickItem> left(make(source));
        // The width of 80 comes from the file, so it has been read before the decoder is held up
        // below.
        QTRY_COMPARE(left->implicitWidth(), 80);

        QSemaphore held;
        // These jobs wait for the semaphore, to keep the decoder busy while the item asks for its
        // drawing and goes. They use it by reference, so it must outlive them.
        for (int thread = 0; thread < 2; ++thread)
            Platform::Decoder::run({}, [&held](Platform::Decoder &) { return held.tryAcquire(1, 20'000); });
        left->setWidth(40);
        // Polishing normally waits for the next frame, and by then the item would be gone without
        // having asked for anything.
        left->ensurePolished(); // which has it drawn
        left.reset();
        // Only now can the held work go on, after its item was deleted.
        held.release(2);

        // The same picture must still become ready for a new item, whatever became of the
        // abandoned drawing.
        auto *next = qobject_cast<NetworkImage *>(make(source));
        next->setWidth(40);
        QTRY_COMPARE(next->status(), NetworkImage::Ready);
    }
};

QTEST_MAIN(ComponentViewsTest)
#include "views_test.moc"
