/*
 * Puts small classes through their rules directly, without making a window. Qt Test runs the
 * private slots one after another and feeds a slot from its _data table where it has one. Time is
 * handed in as a number or set on an animation, except in the snack bar test, which lets real time
 * pass. Objects got through shared() outlive a slot, so they are deleted after each run.
 */
#include "appearancecontroller.h"
#include "daypalettefade.h"
#include "imagezoom.h"
#include "legaltext.h"
#include "modaltint.h"
#include "sharing.h"
#include "snackbars.h"
#include "stateswitch.h"

#include <QTest>
#include <QUrlQuery>

/// What the shared components decide and time.
class ComponentsTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // Runs after each test function and data row, failed ones too. Without it, a tint left by one
    // test could still stand in the next.
    void cleanup() { deleteSharedObjects(); }

    void loadingAreaSwitchesInTime_data()
    {
        // Keys with the time at which each is given, and what is shown with the time since when.
        QTest::addColumn<QString>("given");
        QTest::addColumn<QString>("shown");
        // Loading stays up for a while once shown: content given at 100 is taken at 650, the first
        // step at which no wait is left.
        QTest::newRow("fast answer waits") << "0 loading, 100 content"
                                           << "0 loading, 650 content";
        QTest::newRow("slow answer") << "0 loading, 900 content"
                                     << "0 loading, 900 content";
        // a is taken at once at 900; b waits until 1650, 750 ms counted from the switch to a and
        // not from its own arrival.
        QTest::newRow("later states stay for the fade and the pause") << "0 loading, 900 a, 1000 b"
                                                                      << "0 loading, 900 a, 1650 b";
        QTest::newRow("only the newest key is shown") << "0 loading, 900 a, 1000 b, 1100 c"
                                                      << "0 loading, 900 a, 1650 c";
        QTest::newRow("an error doesn't wait for the loading state") << "0 loading, 100 error"
                                                                     << "0 loading, 100 error";
        QTest::newRow("loading again keeps the content") << "0 loading, 700 content, 2000 loading, 9000 empty"
                                                         << "0 loading, 700 content, 9000 empty";
        // Loading isn't shown over a, yet as the newest key it replaces b, which therefore doesn't
        // come at 1650.
        QTest::newRow("loading again takes back a switch") << "0 loading, 700 a, 800 b, 900 loading"
                                                           << "0 loading, 700 a";
        QTest::newRow("loading after an error shows") << "0 loading, 700 load_error, 2000 loading"
                                                      << "0 loading, 700 load_error, 2000 loading";
    }

    void loadingAreaSwitchesInTime()
    {
        QFETCH(QString, given);
        QFETCH(QString, shown);
        const auto changes = [](const QString &text) {
            QMap<int, QString> changes;
            for (const QString &part : text.split(", "))
                changes.insert(part.section(' ', 0, 0).toInt(), part.section(' ', 1));
            return changes;
        };
        const QMap<int, QString> keys = changes(given);
        QMap<int, QString> seen{{0, keys[0]}};
        StateSwitch area;
        area.start(keys[0], StateSwitch::Time(0));
        QString key = keys[0];
        // Plays ten seconds without waiting. Times in the table must be multiples of 50, or
        // value() would pass over their keys.
        for (int now = 0; now < 10000; now += 50) {
            key = keys.value(now, key);
            // For a key already shown the wait must differ from 0, or seen would gain an entry at
            // each step.
            if (area.waitFor(key, StateSwitch::Time(now)) == StateSwitch::Time(0)) {
                area.apply(key, StateSwitch::Time(now));
                seen.insert(now, key);
            }
        }
        QCOMPARE(seen, changes(shown));
    }

    void zoomStaysBetweenOneAndEight()
    {
        ImageZoom zoom;
        zoom.setProperty("viewport", QSizeF(800, 600));
        zoom.zoom(1 / 1.4);
        QCOMPARE(zoom.factor(), 1.0);
        // Six steps give about 7.53, still within the limit; a seventh would give 10.54 and is
        // held at 8.
        for (int i = 0; i < 6; ++i)
            zoom.zoom(1.4);
        QCOMPARE(zoom.factor(), std::pow(1.4, 6));
        zoom.zoom(1.4);
        zoom.zoom(1.4);
        QCOMPARE(zoom.factor(), 8.0);

        zoom.reset();
        zoom.zoom(1.4);
        zoom.pan({40, 20});
        // Back at factor 1 the offset must be zero again, whatever was panned before.
        zoom.zoom(1 / 1.4);
        QCOMPARE(zoom.offset(), QPointF());
    }

    void zoomKeepsThePointUnderThePointer()
    {
        ImageZoom zoom;
        zoom.setProperty("viewport", QSizeF(800, 600));
        zoom.toggle({200, 100});
        QCOMPARE(zoom.factor(), 2.5);
        // A point p is drawn at offset + p * factor, so keeping (200, 100) in place at 2.5 takes
        // an offset of (-300, -150).
        QCOMPARE(zoom.offset() + QPointF(200, 100) * 2.5, QPointF(200, 100));
        zoom.pan({10000, -10000});
        QCOMPARE(zoom.offset(), QPointF(0, 600 - 600 * 2.5));
        zoom.toggle({200, 100});
        QCOMPARE(zoom.factor(), 1.0);

        // 1.005 still counts as not zoomed: toggling multiplies it by 2.5 instead of going back to
        // 1.
        zoom.zoomAround({0, 0}, 1.005);
        zoom.toggle({0, 0});
        QCOMPARE(zoom.factor(), 1.005 * 2.5);
    }

    void barriersMakeOneColour_data()
    {
        QTest::addColumn<QList<QColor>>("barriers");
        QTest::addColumn<QColor>("tint");
        const auto grey = [](float value, float alpha) { return QColor::fromRgbF(value, value, value, alpha); };
        QTest::newRow("none") << QList<QColor>{} << QColor(0, 0, 0, 0);
        // Opacities combine as 1 - 0.12 * 0.8 = 0.904.
        QTest::newRow("black on black") << QList{grey(0, 0.88f), grey(0, 0.2f)} << grey(0, 0.904f);
        // The list runs from the bottom up. White on top gives 0.5 of light in a total opacity of
        // 0.75, hence grey 0.667; the other order would give 0.333.
        QTest::newRow("white on black") << QList{grey(0, 0.5f), grey(1, 0.5f)} << grey(0.5f / 0.75f, 0.75f);
    }

    void barriersMakeOneColour()
    {
        QFETCH(QList<QColor>, barriers);
        QFETCH(QColor, tint);
        QCOMPARE(compositeTint(barriers).rgba(), tint.rgba());
    }

    void titleBarDimsWhileADialogDoes()
    {
        auto &tint = shared<ModalTint>();
        auto &appearance = shared<AppearanceController>();
        QObject clear, below;
        auto above = std::make_unique<QObject>();
        tint.opened(&clear, Qt::transparent);
        QCOMPARE(appearance.property("modalRouteOpen").toBool(), false);
        tint.opened(&below, QColor(0, 0, 0, 100));
        tint.opened(above.get(), QColor(0, 0, 0, 100));
        // Destroyed without closed(), it must stop counting all the same: two such barriers would
        // give an alpha of about 161, not 100.
        above.reset();
        QCOMPARE(appearance.property("modalBarrierTint").value<QColor>().alpha(), 100);
        // With the last dimming barrier closed no dialog counts as open, but the tint keeps its
        // last value.
        tint.closed(&below);
        QCOMPARE(appearance.property("modalRouteOpen").toBool(), false);
        QCOMPARE(appearance.property("modalBarrierTint").value<QColor>().alpha(), 100);
    }

    void legalTextHasItsBlocks()
    {
        const QString text = "# Términos\n\n## 1. Uso\r\n\r\nUn **texto** con <b> y\notro.\n \n\n> Nota **clave**\n\n- "
                             "uno\nsuelto\n- **dos**\n\n **a** ** b\n\n**c*d**";
        // A block without a kind is a plain paragraph. "suelto" has no list mark and appears in no
        // item, a literal <b> is escaped, and ** without a partner stays as text.
        const QList<LegalBlock> expected{
            {.kind = LegalBlock::Title, .text = "Términos"},
            {.kind = LegalBlock::Heading, .text = "1. Uso"},
            {.text = "Un <b>texto</b> con &lt;b&gt; y<br>otro."},
            {.kind = LegalBlock::Quote, .text = "Nota <b>clave</b>"},
            {.kind = LegalBlock::List, .items = {"uno", "<b>dos</b>"}},
            {.text = "<b>a</b> ** b"},
            {.text = "**c*d**"},
        };
        QCOMPARE(parseLegalText(text), expected);
        QCOMPARE(LegalText::itemMark(0) + LegalText::itemMark(25) + LegalText::itemMark(26), "a)z)a)");
    }

    void snackBarsWaitOnlyForWhatMatters()
    {
        using namespace std::chrono_literals;
        SnackBars &bars = snackBars();
        bool opened = false;
        // A plain message gives way as soon as another one waits, while an error or a message with
        // an action keeps its turn.
        bars.show({.text = "Curso retirado"});
        bars.show({.text = "one", .look = SnackBar::Error, .duration = 20ms});
        bars.show({.text = "two", .action = [&] { opened = true; }});
        bars.show({.text = "three", .look = SnackBar::Error});
        QCOMPARE(bars.current().text, "one");
        QTRY_COMPARE(bars.current().text, "two");
        bars.runAction();
        QVERIFY(opened);
        QCOMPARE(bars.current().text, "three");
        bars.show({.text = "four"});
        // Takes the place of "three" at once. "four" follows from the queue, and "three" doesn't
        // come back.
        bars.showNow({.text = "urgent", .duration = 20ms});
        QCOMPARE(bars.current().text, "urgent");
        QTRY_COMPARE(bars.current().text, "four");
        bars.close();
        QVERIFY(!bars.showing());
    }

    void skyFadesOnFromWhatIsSeen()
    {
        const auto at = [](int hour) { return dayPaletteAt(QDateTime(QDate(2027, 3, 1), QTime(hour, 0))); };
        DayPaletteFade fade;
        fade.setTarget(at(12));
        QVERIFY(dayPalettesEqual(fade.shown(), at(12)));
        fade.setTarget(at(18));
        // Moves the animation by hand: 2000 of 4000 ms is half way, hence the blend of 0.5.
        fade.animation().setCurrentTime(2000);
        const DayPalette halfWay = fade.shown();
        QVERIFY(dayPalettesEqual(halfWay, blendDayPalettes(at(12), at(18), 0.5)));
        // A new target in mid-fade starts from the colours on view, so nothing jumps.
        fade.setTarget(at(23));
        QCOMPARE(fade.shown().top, halfWay.top);
        fade.animation().setCurrentTime(4000);
        QVERIFY(dayPalettesEqual(fade.shown(), at(23)));
    }

    void shareAddressesKeepEveryCharacter()
    {
        // A bare & would end the value in the query and a bare % would start an escape, so both
        // must be encoded.
        const QString name = "Química & \"más\" 100%+";
        const QUrl mail = buildShareEmailUrl("https://tavello.example/s/course/1?a=b&c", name);
        const QUrlQuery query(mail);
        QCOMPARE(query.queryItemValue("subject", QUrl::FullyDecoded), name);
        QCOMPARE(query.queryItemValue("body", QUrl::FullyDecoded),
            "Hola, te comparto \"" + name + "\" en Tavello.\n\nhttps://tavello.example/s/course/1?a=b&c");
        QVERIFY(mail.toEncoded().contains("%20"));
        QVERIFY(QUrlQuery(buildWhatsAppShareUrl("https://l", name))
                .queryItemValue("text", QUrl::FullyDecoded)
                .endsWith("en Tavello: https://l"));
    }
};

QTEST_MAIN(ComponentsTest)
#include "components_test.moc"
