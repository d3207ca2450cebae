/*
 * Edits rich text in a real window, by key events, clipboard and direct calls, and compares the
 * document that results. A document is a list of inserts with attributes, in which the format of a
 * line sits on the line break that ends it. show() builds a QML item and gives it the focus,
 * open() does so for an area with a document and keeps its RichText in m_text, and press() then
 * types into whatever has the focus. The engine and the window last for the whole run, while the
 * item is replaced from test to test.
 */
#include "finditem.h"
#include "richtext.h"
#include "shared.h"
#include "storedfile.h"

#include <QClipboard>
#include <QGuiApplication>
#include <QJSValue>
#include <QJsonDocument>
#include <QMimeData>
#include <QQmlComponent>
#include <QQuickWindow>
#include <QSignalSpy>
#include <QTest>

/// Documents here stand with ' for ".
static QJsonArray document(QByteArray json)
{
    // Each single quote is replaced, so no text in these documents can contain an apostrophe. JSON
    // that doesn't parse gives an empty array instead of an error.
    return QJsonDocument::fromJson(json.replace('\'', '"')).array();
}

class EditorTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void initTestCase()
    {
        m_engine.addImportPath("qrc:/qt/qml");
        m_window.resize(400, 300);
        m_window.show();
        // The window has to be exposed before the tests start, as they rely on focus, key events
        // and drawing.
        QVERIFY(QTest::qWaitForWindowExposed(&m_window));
    }
    void cleanup() { m_area.reset(); }
    void cleanupTestCase() { deleteSharedObjects(); }

    void documentsComeBack_data()
    {
        QTest::addColumn<QByteArray>("json");
        QTest::newRow("nothing") << QByteArray("[{'insert':'\\n'}]");
        QTest::newRow("spaces and empty lines") << QByteArray("[{'insert':'a  b\\t \\n\\n\\nc\\n\\n'}]");
        QTest::newRow("formats") << QByteArray(
            "[{'insert':'Uno'},{'insert':'\\n','attributes':{'header':1}},{'insert':'a','attributes':{'bold':true,'link':'https://a.test'}},"
            "{'insert':'b','attributes':{'bold':true}},{'insert':'\\n','attributes':{'list':'ordered'}}]");
        // Attributes and embeds that the editor has no use for must come back untouched, or
        // opening and saving a document would lose them.
        QTest::newRow("what this version doesn't know") << QByteArray(
            "[{'insert':'a','attributes':{'font':'Lora','color':'#ff0000','link':'javascript:a()'}},"
            "{'insert':'\\n','attributes':{'list':'checked','line-height':1.5}},{'insert':{'map':{'zoom':3}},'attributes':{'alt':'x'}},{'insert':'\\n'}]");
        // The two images are equal, yet they must stay two inserts. Equal neighbours are joined
        // only when they are text.
        QTest::newRow("embeds side by side") << QByteArray(
            "[{'insert':'a'},{'insert':{'forum_local_image':{'slot':0,'width':40}}},{'insert':{'forum_local_image':{'slot':0,'width':40}}},"
            "{'insert':{'tvlo_video':{'video_id':'v'}}},{'insert':'b\\n'}]");
    }
    void documentsComeBack()
    {
        QFETCH(QByteArray, json);
        // The spy is attached when open() has returned, so it sees only what happens after
        // loading. Layout and drawing must not count as an edit.
        QSignalSpy edited(open(document(json)), &RichText::edited);
        QCOMPARE(m_text->delta(), document(json));
        QTest::qWait(20); // by now it has been laid out and drawn
        QCOMPARE(edited.size(), 0);
    }

    void keys_data()
    {
        // The caret counts characters, and an embed takes up one: behind a lone picture it is 1.
        // The keys are written in the notation that press() reads.
        QTest::addColumn<QByteArray>("before");
        QTest::addColumn<int>("caret");
        QTest::addColumn<QByteArray>("keys");
        QTest::addColumn<QByteArray>("after");
        const auto row = [](const char *name, const char *before, int caret, const char *keys, const char *after) {
            QTest::newRow(name) << QByteArray(before) << caret << QByteArray(keys) << QByteArray(after);
        };
        // The caret is at 2 behind "ab", at 0 before it and at 1 inside. Return behind the heading
        // starts a plain line, before it leaves an empty plain line above, and inside it makes two
        // headings. Backspace at the start takes the format away first.
        const char *heading = "[{'insert':'ab'},{'insert':'\\n','attributes':{'header':1}}]";
        row("behind a heading", heading, 2, "\nc",
            "[{'insert':'ab'},{'insert':'\\n','attributes':{'header':1}},{'insert':'c\\n'}]");
        row("before a heading", heading, 0, "\n", "[{'insert':'\\nab'},{'insert':'\\n','attributes':{'header':1}}]");
        row("a heading in two", heading, 1, "\n",
            "[{'insert':'a'},{'insert':'\\n','attributes':{'header':1}},{'insert':'b'},{'insert':'\\n','attributes':{'header':1}}]");
        row("a heading no more", heading, 0, "\b", "[{'insert':'ab\\n'}]");
        // Return carries the list on, unlike a heading. A second Return in the still empty item
        // ends the list instead of adding another item.
        const char *list = "[{'insert':'a'},{'insert':'\\n','attributes':{'list':'bullet'}}]";
        row("the next item", list, 1, "\nb",
            "[{'insert':'a'},{'insert':'\\n','attributes':{'list':'bullet'}},{'insert':'b'},{'insert':'\\n','attributes':{'list':'bullet'}}]");
        row("the list's end", list, 1, "\n\nb",
            "[{'insert':'a'},{'insert':'\\n','attributes':{'list':'bullet'}},{'insert':'b\\n'}]");
        row("an item no more", list, 0, "\b", "[{'insert':'a\\n'}]");

        // \x02 is Ctrl+B, which switches bold on and off again without a selection. The literals
        // are split because b, c and d are hexadecimal digits and would otherwise be read as part
        // of the escape.
        row("bold from here on", "[{'insert':'a\\n'}]", 1,
            "\x02"
            "bc\x02"
            "d",
            "[{'insert':'a'},{'insert':'bc','attributes':{'bold':true}},{'insert':'d\\n'}]");
        row("bold taken back", "[{'insert':'a\\n'}]", 1,
            "\x02"
            "b\x1a",
            "[{'insert':'a\\n'}]");
        // \xcd is Í in Latin-1, typed through a dead key. Bold was switched on before any letter
        // existed, and the composition in between must not lose it.
        row("bold from a dead key on", "[{'insert':'a b\\n'}]", 2,
            "\x02"
            "\xcdn",
            "[{'insert':'a '},{'insert':'Ín','attributes':{'bold':true}},{'insert':'b\\n'}]");
        // A letter typed behind a link takes over its bold but not its address, while one typed
        // inside belongs to the link.
        const char *link = "[{'insert':'ab','attributes':{'link':'https://a.test','bold':true}},{'insert':'\\n'}]";
        row("behind a link", link, 2, "c",
            "[{'insert':'ab','attributes':{'link':'https://a.test','bold':true}},{'insert':'c','attributes':{'bold':true}},{'insert':'\\n'}]");
        row("a dead key behind a link", link, 2, "\xe1",
            "[{'insert':'ab','attributes':{'link':'https://a.test','bold':true}},{'insert':'á','attributes':{'bold':true}},{'insert':'\\n'}]");
        row("in a link", link, 1, "c", "[{'insert':'acb','attributes':{'link':'https://a.test','bold':true}},{'insert':'\\n'}]");
        const char *picture = "[{'insert':{'forum_local_image':{'slot':0}}},{'insert':'\\n'}]";
        row("behind a picture", picture, 1, "a", "[{'insert':{'forum_local_image':{'slot':0}}},{'insert':'a\\n'}]");
        row("a picture back again", picture, 1, "\b\x1a", picture);
        // Selects everything, copies, deletes and pastes twice, so one picture becomes two.
        row("a picture copied", picture, 0, "\x01\x03\b\x16\x16",
            "[{'insert':{'forum_local_image':{'slot':0}}},{'insert':{'forum_local_image':{'slot':0}}},{'insert':'\\n'}]");
    }
    void keys()
    {
        QFETCH(QByteArray, before);
        QFETCH(int, caret);
        QFETCH(QByteArray, keys);
        open(document(before));
        m_area->setProperty("cursorPosition", caret);
        press(keys);
        QFETCH(QByteArray, after);
        QCOMPARE(m_text->delta(), document(after));
    }

    void formatsAreRemovedFromWhatComesNext()
    {
        open(document("[{'insert':'a','attributes':{'bold':true}},{'insert':'\\n'}]"));
        m_area->setProperty("cursorPosition", 1);
        // \x09 arrives as Ctrl+I, not as the Tab key. With nothing selected, clearing the formats
        // concerns only what is typed next: "b" is plain, and the "a" before it stays bold.
        press("\x09"); // italic as well
        m_text->clearFormats();
        press("b");
        QCOMPARE(m_text->delta(), document("[{'insert':'a','attributes':{'bold':true}},{'insert':'b\\n'}]"));
    }

    void pastes_data()
    {
        QTest::addColumn<QString>("html");
        QTest::addColumn<QByteArray>("after");
        // The HTML replaces the "b" of "abc", so each result has "a" before it and "c" behind.
        // Here only what stands between the fragment marks counts, not the line breaks around
        // them.
        QTest::newRow("a word")
            << "<html><body>\n<!--StartFragment--><span style='font-weight:400'>uno &amp; dos</span><!--EndFragment-->\n</body></html>"
            << QByteArray("[{'insert':'auno & dosc\n'}]");
        // Covers several rules at once: the style sheet's text is dropped, bold inside a heading
        // isn't kept, font-weight:normal outweighs the b element, and blanks behind a br vanish.
        // The last item closes its own line, so "c" ends up in a plain one.
        QTest::newRow("a page")
            << "<style>p { color: red }</style><h2><b>T&iacute;tulo</b></h2>\n<p>Una <b style='font-weight:normal'>cosa</b> "
               "<strong>y<i> otra</i></strong>,<br> <a href=\"https://a.test/?a=1&amp;b\">ac&#225;</a></p><ol><li><p>x</p></li><li>y</li></ol>"
            << QByteArray(
                   "[{'insert':'aTítulo'},{'insert':'\n','attributes':{'header':2}},{'insert':'Una cosa '},"
                   "{'insert':'y','attributes':{'bold':true}},{'insert':' otra','attributes':{'bold':true,'italic':true}},{'insert':',\n'},"
                   "{'insert':'acá','attributes':{'link':'https://a.test/?a=1&b'}},{'insert':'\nx'},"
                   "{'insert':'\n','attributes':{'list':'ordered'}},{'insert':'y'},{'insert':'\n','attributes':{'list':'ordered'}},{'insert':'c\n'}]");
        // These lists are plain paragraphs whose marker stands in a span to be ignored. The marker
        // decides the kind, "·" for bullets and "1." for numbers, and is itself left out of the
        // text.
        QTest::newRow("a word processor's lists")
            << "<p style='mso-list:l0 level1 lfo1'><![if !supportLists]><span style='mso-list:Ignore'>·<span>&nbsp; </span></span><![endif]>x</p>"
               "<p style='mso-list:l1 level1 lfo2'><span style='mso-list:Ignore'>1.<span>&nbsp; </span></span>y</p><p>z</p>"
            << QByteArray("[{'insert':'ax'},{'insert':'\n','attributes':{'list':'bullet'}},{'insert':'y'},"
                          "{'insert':'\n','attributes':{'list':'ordered'}},{'insert':'zc\n'}]");
        QTest::newRow("code") << "<pre>if\n  a</pre>" << QByteArray("[{'insert':'aif\n  ac\n'}]");
        // Script and iframe go together with their contents, whereas the link with a javascript
        // address loses only the address and keeps its text.
        QTest::newRow("what isn't for the editor")
            << "<script>a()</script><a href='javascript:a()' onclick='a()'>x</a><iframe src='https://a.test'>y</iframe><img src='file:///dev/zero'>"
            << QByteArray("[{'insert':'axc\n'}]");
        // There is nothing to insert, so the selected "b" must not be deleted either.
        QTest::newRow("a picture alone") << "<img src='https://a.test/a.png'>" << QByteArray("[{'insert':'abc\n'}]");
        // 100,000 nested lists of 8 characters each, none of them closed, and a tag cut off in its
        // attribute. The paste has to cope with that depth and still give a single bullet with
        // "x".
        QTest::newRow("no end") << QString("<ul><li>").repeated(100'000) +
                "x<b title='" << QByteArray("[{'insert':'ax'},{'insert':'\n','attributes':{'list':'bullet'}},{'insert':'c\n'}]");
    }
    void pastes()
    {
        QFETCH(QString, html);
        open(document("[{'insert':'abc\n'}]"));
        QMetaObject::invokeMethod(m_area.data(), "select", Q_ARG(int, 1), Q_ARG(int, 2));
        auto *data = new QMimeData;
        data->setHtml(html);
        // The clipboard takes ownership of the data, so it isn't deleted here.
        QGuiApplication::clipboard()->setMimeData(data);
        press("\x16");
        QFETCH(QByteArray, after);
        QCOMPARE(m_text->delta(), document(after));
    }

    void aVideoIsPastedAsALinkWhereNoneCanStand()
    {
        open(document("[{'insert':{'external_video':{'provider':'a','video_id':'1','embed_url':'https://a.test/e/1',"
                      "'original_url':'a.test/1'}}},{'insert':'\n'}]"));
        m_text->setProperty("externalVideos", false);
        // Copies the whole document and pastes it over itself. With external videos switched off,
        // the video turns into a link whose text and address are its embed_url, not the
        // original_url.
        press("\x01\x03\x16");
        QCOMPARE(m_text->delta(),
            document("[{'insert':'https://a.test/e/1','attributes':{'link':'https://a.test/e/1'}},{'insert':'\n'}]"));
    }

    void undoReachesOverEmbeds()
    {
        // The argument is appended behind the slot: "" gives a picture without a width,
        // ",'width':40" one with it.
        const auto pictureOfWidth = [](const char *width) {
            return document(
                QByteArray("[{'insert':'a'},{'insert':{'forum_local_image':{'slot':0") + width + "}}},{'insert':'b\\n'}]");
        };
        open(pictureOfWidth(""));
        // Asks the model again on each call, because an embed fetched before the resize would
        // still describe the old picture.
        const auto picture = [this] { return m_text->images()->index(0, 0).data(Qt::UserRole).value<PlacedEmbed>(); };
        m_text->setImageWidth(picture(), 40);
        QTRY_COMPARE(picture().image().width, 40);
        m_text->remove(picture());
        QCOMPARE(m_text->delta(), document("[{'insert':'ab\\n'}]"));
        // Resizing and removing are two steps for undo: the first undo brings the picture back
        // with width 40, the second takes the width away, and redo sets it again.
        press("\x1a");
        QCOMPARE(m_text->delta(), pictureOfWidth(",'width':40"));
        press("\x1a");
        QCOMPARE(m_text->delta(), pictureOfWidth(""));
        m_text->redo();
        QCOMPARE(m_text->delta(), pictureOfWidth(",'width':40"));
    }

    void aVideoIsChangedInItsPlace()
    {
        const auto with = [](const char *video) {
            return document(QByteArray("[{'insert':'a'},{'insert':{'tvlo_video':{'video_id':'") + video +
                "','title':'','duration_seconds':0}}},{'insert':'b'},{'insert':'\\n','attributes':{'blockquote':true}}]");
        };
        open(with("1"));
        // The video takes up one character, so 1 to 2 selects it alone. The new video has to stand
        // in the same place, with the quote of its line intact.
        QMetaObject::invokeMethod(m_area.data(), "select", Q_ARG(int, 1), Q_ARG(int, 2));
        m_text->insertLibraryVideo({.videoId = "2"});
        QCOMPARE(m_text->delta(), with("2"));
        press("c");
        QCOMPARE(m_text->plainText(), "acb");
    }

    void undoGoesBackToAPause()
    {
        open({});
        press("Uno. ");
        // Typing after this pause starts a new step for undo, so Ctrl+Z right behind "Dos." leaves
        // "Uno." standing. A shorter wait could join the two into one step.
        QTest::qWait(1100);
        press("Dos.\x1a");
        QCOMPARE(m_text->plainText(), "Uno.");
    }

    void linksChange()
    {
        open(document("[{'insert':'a '},{'insert':'bc','attributes':{'bold':true}},{'insert':'\\n'}]"));
        // Positions 2 to 4 of "a bc" are "bc". The new text takes their place and keeps their
        // bold.
        QMetaObject::invokeMethod(m_area.data(), "select", Q_ARG(int, 2), Q_ARG(int, 4));
        m_text->setLink(m_text->link(), "d", "https://a.test");
        QCOMPARE(m_text->delta(),
            document("[{'insert':'a '},{'insert':'d','attributes':{'bold':true,'link':'https://a.test'}},{'insert':'\\n'}]"));

        const QJsonArray linked = document("[{'insert':'abc','attributes':{'link':'https://a.test'}},{'insert':'\\n'}]");
        open(linked);
        // An empty address removes the link and leaves the text.
        const auto removeLink = [this] { m_text->setLink(m_text->link(), m_text->link().text, ""); };
        // With just a caret inside, link() covers the whole link, so all of "abc" loses it. With
        // "bc" selected further down, only that part does and "a" stays linked.
        m_area->setProperty("cursorPosition", 1);
        QCOMPARE(m_text->link().text, "abc");
        removeLink();
        QCOMPARE(m_text->delta(), document("[{'insert':'abc\\n'}]"));
        open(linked);
        QMetaObject::invokeMethod(m_area.data(), "select", Q_ARG(int, 1), Q_ARG(int, 3));
        removeLink();
        QCOMPARE(m_text->delta(), document("[{'insert':'a','attributes':{'link':'https://a.test'}},{'insert':'bc\\n'}]"));
    }

    void aPictureStandsAboveTheQuoteInItsLine()
    {
        open(document(
            "[{'insert':{'forum_local_image':{'slot':0}}},{'insert':'a'},{'insert':'\\n','attributes':{'blockquote':true}}]"));
        const auto first = [](QAbstractItemModel *rows) { return rows->index(0, 0).data(Qt::UserRole); };
        // The mark of the quote must start below the picture, while the picture itself stays at
        // the left edge, not indented like quoted text. The marks are known only after layout,
        // hence the retry.
        QTRY_VERIFY(first(m_text->lineMarks()).value<LineMark>().start.y() > 100);
        QCOMPARE(first(m_text->images()).value<PlacedEmbed>().place.x(), 0);
    }

    void theCaretFollowsWhatAPictureMoves()
    {
        open(document("[{'insert':{'forum_local_image':{'slot':0}}},{'insert':'\\na\\n'}]"));
        QTest::keyClick(&m_window, Qt::Key_End, Qt::ControlModifier);
        // Giving the picture a height of 500 pushes the second line down. The caret is looked at
        // right away, without a retry, so it has to move together with the text.
        m_text->setRoom(m_text->images()->index(0, 0).data(Qt::UserRole).value<PlacedEmbed>(), {300, 500});
        QVERIFY(findItemOf("Caret", m_area.data())->y() > 500);
    }

    void aTextToReadStaysSelectedUnderItsMenu()
    {
        show("RichTextArea { width: 400; readOnly: true; plainText: 'Hola a todos' }", {});
        QMetaObject::invokeMethod(m_area.data(), "select", Q_ARG(int, 0), Q_ARG(int, 4));
        QMetaObject::invokeMethod(m_area.data(), "openMenu", Q_ARG(int, 2), Q_ARG(QPointF, QPointF()));
        // The menu takes the focus, which otherwise ends the selection of a read-only text. While
        // the menu is open the selection has to stay, as the menu acts on it.
        QTRY_VERIFY(!m_area->hasActiveFocus());
        QCOMPARE(m_area->property("selectedText"), "Hola");
        // Setting the same text and an empty delta again must not rebuild the document, since that
        // would drop the selection.
        m_area->setProperty("plainText", "Hola a todos"); // its row was read anew
        m_area->setProperty("delta", QJsonArray());
        QCOMPARE(m_area->property("selectedText"), "Hola");
        QTest::keyClick(&m_window, Qt::Key_Escape);
        QTRY_VERIFY(!m_area->property("menuOpen").toBool());
        // The focus goes away and returns before any events are handled, and the short wait gives
        // a late clearing the chance to show. Only when the focus stays away is the selection
        // cleared.
        QQuickItem other(m_window.contentItem());
        other.forceActiveFocus();
        m_area->forceActiveFocus();
        QTest::qWait(20);
        QCOMPARE(m_area->property("selectedText"), "Hola");
        other.forceActiveFocus();
        QTRY_VERIFY(m_area->property("selectedText").toString().isEmpty());
    }

    void aTextWithoutEndIsWholeForWhoeverWritesInIt()
    {
        // 2000 lines of 100 characters make 200,000. To be read, the area may hold less than two
        // thirds of that, about 133,333; once it can be written in, the document must be complete,
        // or an edit would save a shortened one.
        const QString endless = QString(99, 'a').append('\n').repeated(2000);
        const QJsonArray delta{QJsonObject{{"insert", endless}}};
        show("RichTextArea { width: 400; readOnly: true }", {{"delta", delta}});
        QVERIFY(m_area->property("text").toString().size() < endless.size() * 2 / 3);
        m_area->setProperty("readOnly", false);
        QCOMPARE(m_area->property("delta").toJsonArray(), delta);
    }

    void onlyChangesAreSavedAndNoneIsLost()
    {
        // The settings have a text but no delta, so the field has to start from the plain text.
        show("RichTextField { deltaKey: 'delta'; textKey: 'text'; settings: ({text: 'Hola', duration_minutes: 5}) }", {});
        const auto field = m_area.data();
        QSignalSpy saved(field, SIGNAL(edited(QVariant)));
        // Takes the value off the spy, so that size() counts only what was saved since the last
        // look.
        const auto last = [&saved] { return saved.takeLast().value(0).value<QJSValue>().toVariant().toMap(); };
        QTest::keyClick(&m_window, Qt::Key_End);
        // Moving the caret isn't a change, so nothing may be saved even after a while.
        QTest::qWait(300);
        QCOMPARE(saved.size(), 0);

        // The six keys lead to one save, as saving waits for a moment. The plain text is trimmed,
        // the delta keeps the blank at the end, and the setting the field doesn't edit is passed
        // on as it was.
        press(", Ana ");
        QTRY_COMPARE(saved.size(), 1);
        QCOMPARE(
            last(), QVariantMap({{"delta", R"([{"insert":"Hola, Ana \n"}])"}, {"text", "Hola, Ana"}, {"duration_minutes", 5}}));
        press("\x1a");
        QTRY_COMPARE(saved.size(), 1);
        QCOMPARE(last()["text"], "Hola");

        press("!");
        // The signal is emitted directly and the result checked without handling events, so a
        // change still waiting must be saved on the spot. The same goes for destroying the field
        // below.
        Q_EMIT m_window.closing(nullptr);
        QCOMPARE(saved.size(), 1);
        QCOMPARE(last()["text"], "Hola!");
        press("!");
        m_area.reset();
        QCOMPARE(saved.size(), 1);
        QCOMPARE(last()["text"], "Hola!!");
    }

    void aPictureStandsWhereTheSelectionBegan()
    {
        show("RichTextField { images: true; deltaKey: 'delta'; textKey: 'text'; settings: ({text: 'Hola'}) }", {});
        const QPointer<QObject> field = m_area.data();
        QSignalSpy saved(field, SIGNAL(edited(QVariant)));
        // The whole text is selected, but the picture must not replace it: it goes in front, and
        // "Hola" stays behind it.
        QTest::keyClick(&m_window, Qt::Key_A, Qt::ControlModifier);
        StoredFile picture;
        picture.id = "1";
        QVERIFY(QMetaObject::invokeMethod(field, "insertImage", Q_ARG(StoredFile, picture)));
        QTRY_COMPARE(saved.size(), 1);
        const QVariantMap settings = saved[0][0].value<QJSValue>().toVariant().toMap();
        QCOMPARE(settings["text"], "\nHola");
        QVERIFY(settings["delta"].toString().startsWith(R"([{"insert":{"tvlo_image")"));
    }

private:
    /// Letters are typed; \n is Return, \b Backspace, and the other control characters are Ctrl with their letter.
    void press(const QByteArray &keys)
    {
        // A control character is turned back into its letter: \x1a is 26, and 26 + 97 - 1 is 122,
        // "z", so it means undo. Return and Backspace are tested first because as numbers they
        // would also count as Ctrl+J and Ctrl+H.
        for (const char key : keys) {
            if (key < 0)
                accent(QChar::fromLatin1(key));
            else if (key == '\n')
                QTest::keyClick(&m_window, Qt::Key_Return);
            else if (key == '\b')
                QTest::keyClick(&m_window, Qt::Key_Backspace);
            else if (key < ' ')
                QTest::keyClick(&m_window, char(key + 'a' - 1), Qt::ControlModifier);
            else
                QTest::keyClick(&m_window, key);
        }
    }

    /// A letter that a dead key began.
    void accent(QChar letter)
    {
        // The first event only shows the accent as a composition; the second commits the finished
        // letter and so ends it. Both go to the object with the focus, as they would from an input
        // method.
        QInputMethodEvent begin("´", {}), end;
        end.setCommitString(letter);
        for (QInputMethodEvent *event : {&begin, &end})
            QGuiApplication::sendEvent(QGuiApplication::focusObject(), event);
    }

    void show(const QByteArray &qml, const QVariantMap &properties)
    {
        QQmlComponent component(&m_engine);
        component.setData("import Tavello; " + qml, {});
        // A mistake in the QML ends the whole run with its message, as no test could go on without
        // the item.
        if (!component.isReady())
            qFatal("%s", qPrintable(component.errorString()));
        // The new item is created first and reset() then deletes the one before. The parent item
        // set next only places it in the window; it is still owned by m_area.
        m_area.reset(qobject_cast<QQuickItem *>(component.createWithInitialProperties(properties)));
        m_area->setParentItem(m_window.contentItem());
        m_area->forceActiveFocus();
    }

    RichText *open(const QJsonArray &delta)
    {
        show("RichTextArea { width: 400; focus: true }", {{"delta", delta}});
        // Every later call to open() or show() replaces the area, so a RichText fetched earlier
        // must not be used after that.
        m_text = m_area->property("content").value<RichText *>();
        return m_text;
    }

    // Members are destroyed from the last to the first, so a remaining item goes before the window
    // and the engine it was made with.
    QQmlEngine m_engine;
    QQuickWindow m_window;
    QScopedPointer<QQuickItem> m_area;
    // Set only by open(). Tests that call show() directly don't update it and have to work through
    // m_area instead.
    RichText *m_text = nullptr;
};

QTEST_MAIN(EditorTest)
#include "editor_test.moc"
