/*
 * Checks how typed dates, times, numbers and texts are read, stored or refused, and how keys lead
 * through the calendar. The parsers and the calendar page are called directly, while the other
 * tests build a QML item with make(), send it keys or clipboard text through m_window and read its
 * properties back. Functions ending in _data fill the rows with which Qt Test repeats the function
 * of the same name. The clipboard belongs to the whole program, so a test sets it just before it
 * pastes.
 */
#include "applocalecontroller.h"
#include "calendarpage.h"
#include "typedvalue.h"
#include "windowtest.h"

#include <QClipboard>

/// What can be typed into the fields for dates and times, and how a calendar follows the keys.
class FieldsTest : public WindowTest {
    Q_OBJECT

private Q_SLOTS:
    void datesAndTimesAreReadAsTyped()
    {
        // Gives the year where none is typed: "3 - 4" becomes 3 April 2027. The day comes first,
        // unless the text begins with a year of four digits.
        const QDate today(2027, 9, 1);
        for (const char *text : {"3/4/2027", "03042027", " 3.4.27 ", "3 - 4", "2027-04-03"})
            QCOMPARE(parseTypedDate(text, today), QDate(2027, 4, 3));
        // A day alone, a day that its month lacks, a year of one digit, a month in letters and a
        // fourth part all give an invalid date, not a guess.
        for (const char *text : {"", "3", "31/2/2027", "3/4/2", "3/abr/2027", "3/4/2027/5"})
            QVERIFY2(!parseTypedDate(text, today).isValid(), text);
        // Without a separator the last two digits are the minutes, so "930" is read as 9 and 30.
        for (const char *text : {"9:30", "930", "0930", " 9.30 hs"})
            QCOMPARE(parseTypedTime(text), QTime(9, 30));
        QCOMPARE(parseTypedTime("18"), QTime(18, 0));
        // Minutes need both digits: "9:5" is refused, and is not taken for 9:05 or 9:50.
        for (const char *text : {"", "24:00", "9:5", "9:60", "a las 9"})
            QVERIFY2(!parseTypedTime(text).isValid(), text);
    }

    void calendarFollowsTheKeys_data()
    {
        QTest::addColumn<QString>("language");
        QTest::addColumn<QList<int>>("keys"); // from Wednesday, 31 March 2027
        QTest::addColumn<QDate>("day");
        QTest::newRow("into the next month") << "es" << QList<int>{Qt::Key_Right} << QDate(2027, 4, 1);
        QTest::newRow("a week back") << "es" << QList<int>{Qt::Key_Up} << QDate(2027, 3, 24);
        // April has no 31st, so the day is cut to its last one, the 30th.
        QTest::newRow("a shorter month") << "es" << QList<int>{Qt::Key_PageDown} << QDate(2027, 4, 30);
        // Modifier and key travel in one int, which the test takes apart again before it calls
        // move().
        QTest::newRow("a year") << "es" << QList<int>{(Qt::SHIFT | Qt::Key_PageUp).toCombined()} << QDate(2026, 3, 31);
        QTest::newRow("weeks begin on Mondays") << "es" << QList<int>{Qt::Key_Home} << QDate(2027, 3, 29);
        QTest::newRow("weeks begin on Sundays") << "pt" << QList<int>{Qt::Key_Home} << QDate(2027, 3, 28);
        // The first key leads to 30 April. The second would reach 30 May, which lies past the
        // maximum of 10 May, so it stops there.
        QTest::newRow("the last day") << "es" << QList<int>{Qt::Key_PageDown, Qt::Key_PageDown} << QDate(2027, 5, 10);
    }
    void calendarFollowsTheKeys()
    {
        QFETCH(QString, language);
        QFETCH(QList<int>, keys);
        QFETCH(QDate, day);
        CalendarPage page;
        page.setProperty("date", QDate(2027, 3, 31));
        page.setProperty("maximum", QDate(2027, 5, 10));
        // The page is made in C++ and not by a QML engine, so it has to be told by hand that its
        // properties are set.
        page.componentComplete();
        shared<AppLocaleController>().setAppLanguage(language);
        // Each key must be accepted, also the one that the maximum cuts short.
        for (const int key : keys)
            QVERIFY(page.move(key & ~Qt::SHIFT, key & Qt::SHIFT));
        // The day is looked up among the cells, since these are what the calendar shows, and not
        // read back from the property set above.
        const auto &cells = static_cast<Rows<CalendarCell> *>(page.cells())->all();
        const auto current = std::find_if(cells.begin(), cells.end(), [](const CalendarCell &cell) { return cell.current; });
        QCOMPARE(current->date, day);
    }

    void dateIsTyped()
    {
        // Months count from 0 in JavaScript: these are 31 March and 31 December 2027.
        QQuickItem *field = make("DateField { date: new Date(2027, 2, 31); maximum: new Date(2027, 11, 31);"
                                 "property int edits: 0; onEdited: ++edits }");
        const auto type = [&](const QString &text) {
            field->forceActiveFocus();
            // With everything selected, the first letter replaces the old text; Return then hands
            // in the new one.
            QTest::keySequence(m_window.data(), QKeySequence::SelectAll);
            for (const QChar letter : text)
                QTest::keyClick(m_window.data(), letter.toLatin1());
            QTest::keyClick(m_window.data(), Qt::Key_Return);
        };
        // A day that does not exist, a day past the maximum and a blank: each stays in the field
        // as typed, to be corrected, while the date keeps its last good value.
        for (const char *wrong : {"31/2/2027", "1/1/2028", " "}) {
            type(wrong);
            QCOMPARE(field->property("text").toString(), wrong);
            QVERIFY(!field->property("ownError").toString().isEmpty());
            QVERIFY(!field->property("valid").toBool());
            QCOMPARE(field->property("date").toDate(), QDate(2027, 3, 31));
        }
        // What is accepted is written anew in full, with two digits for day and month and four for
        // the year.
        type("3/4/27");
        QCOMPARE(field->property("text").toString(), "03/04/2027");
        QCOMPARE(field->property("date").toDate(), QDate(2027, 4, 3));
        QVERIFY(field->property("valid").toBool());
    }

    void whatWasRefusedGoesWithTheNextLetter()
    {
        for (const char *kind : {"TextField", "TextArea"}) {
            QQuickItem *field = make(QString("%1 { text: 'ana'; property string said; refusal: said }").arg(kind));
            const auto problemOf = [field](const char *text) {
                field->setProperty("text", text);
                return field->property("problem").toString();
            };
            field->setProperty("said", "No");
            // The text is the one that was refused, so the refusal stands; another text, as in the
            // next line, makes it go.
            QCOMPARE(problemOf("ana"), "No");
            QCOMPARE(problemOf("ana@ejemplo.test"), "");
            field->setProperty("said", ""); // it is tried again
            // Setting "No" over "No" would change nothing and tell the field nothing. Emptied in
            // between, it counts as a new refusal, of the text that stands there now.
            field->setProperty("said", "No");
            QCOMPARE(problemOf("ana@ejemplo.test"), "No");
        }
    }

    /// What is stored by edited() is what stands in the field, also when the window is closed in the middle.
    void whatIsTypedCountsAtOnce_data()
    {
        QTest::addColumn<QString>("field");
        QTest::addColumn<QString>("text");
        QTest::addColumn<QStringList>("stored"); // after each letter
        // The text leaves its last brace open for the test to close. "3" is below the least of 15,
        // so the 60 from before stays stored until "30" is reached.
        QTest::newRow("minutes")
            << "NumberField { least: 15; most: 480; value: parent.stored; onEdited: value => parent.stored = value"
            << "300" << QStringList{"60", "30", "300"};
        // "2," and "2,0" are still 2, and the stored 2 that comes back through the binding must
        // not wipe out what was typed after it.
        QTest::newRow("a decimal")
            << "NumberField { decimals: true; value: parent.stored; onEdited: value => parent.stored = value"
            << "2,05" << QStringList{"2", "2", "2", "2.05"};
        // "18:3" is no time yet: formatTime() gives an empty text for it, and 60 is stored in its
        // place.
        QTest::newRow("an hour") << "TimeField { onEdited: time => parent.stored = Qt.formatTime(time, 'HH:mm') || 60" << "18:30"
                                 << QStringList{"01:00", "18:00", "18:00", "60", "18:30"};
    }
    void whatIsTypedCountsAtOnce()
    {
        QFETCH(QString, field);
        QFETCH(QString, text);
        QFETCH(QStringList, stored);
        const QQuickItem *form = make("Item { property var stored: 60; " + field + "} }");
        QQuickItem *input = form->childItems().at(0);
        input->forceActiveFocus();
        QTest::keySequence(m_window.data(), QKeySequence::SelectAll);
        // Return is never pressed here, so each value has to arrive with its own letter.
        for (int i = 0; i < text.size(); ++i) {
            QTest::keyClick(m_window.data(), text[i].toLatin1());
            QCOMPARE(form->property("stored").toString(), stored[i]);
        }
        QCOMPARE(input->property("text").toString(), text);
    }

    void whatDoesNotFitIsWhatWasJustWritten()
    {
        // Nine letters, so there is room for one more. The keyboard starts at the beginning: "Y"
        // fits, and the next two are dropped instead of pushing out the end of the old text.
        QQuickItem *field = make("TextArea { maximumLength: 10; text: 'Ana, Beto' }");
        const auto text = [field] { return field->property("text").toString(); };
        field->forceActiveFocus();
        for (const char letter : {'Y', ' ', 'o'})
            QTest::keyClick(m_window.data(), letter);
        QCOMPARE(text(), "YAna, Beto");
        QTest::keySequence(m_window.data(), QKeySequence::Undo);
        QCOMPARE(text(), "Ana, Beto");
        // Only the first of these six letters still fits.
        QGuiApplication::clipboard()->setText("Hola! ");
        QTest::keySequence(m_window.data(), QKeySequence::Paste);
        QCOMPARE(text(), "HAna, Beto");
        QTest::keySequence(m_window.data(), QKeySequence::Undo);
        QCOMPARE(text(), "Ana, Beto");
        // This sign takes two UTF-16 units where one is free.
        QGuiApplication::clipboard()->setText("😀");
        QTest::keySequence(m_window.data(), QKeySequence::Paste);
        QCOMPARE(text(), "Ana, Beto"); // and not half of it
        // Text that is set and not typed has nothing before it to protect, so its first ten
        // letters are kept.
        field->setProperty("text", "Ana, Beto y Carla");
        QCOMPARE(text(), "Ana, Beto ");
        // The text is full, so the line break is refused. Undoing after that must leave the text
        // as it was set, and the window must still be drawn.
        QTest::keyClick(m_window.data(), Qt::Key_Return);
        QTest::keySequence(m_window.data(), QKeySequence::Undo);
        m_window->grabWindow(); // which ended the program
        QCOMPARE(text(), "Ana, Beto ");
    }

    void dateIsChosenByKeys()
    {
        QQuickItem *field = make("DateField { date: new Date(2027, 2, 31) }");
        field->forceActiveFocus();
        QTest::keyClick(m_window.data(), Qt::Key_Down);
        // The calendar takes the keyboard a little later; keys sent earlier would still go to the
        // field.
        QTRY_VERIFY(!field->hasActiveFocus());
        QTest::keyClick(m_window.data(), Qt::Key_Right);
        QTest::keyClick(m_window.data(), Qt::Key_Return);
        QCOMPARE(field->property("text").toString(), "01/04/2027");
    }

    void whatAFieldOpensLeavesItInSight()
    {
        m_window->resize(400, 700);
        QQuickItem *field = make("DateField { y: 500 }");
        field->forceActiveFocus();
        QTest::keyClick(m_window.data(), Qt::Key_Down);
        const auto *popup = field->property("popup").value<QObject *>();
        QTRY_VERIFY(popup->property("opened").toBool());
        // Counted from the top of the field: zero or less means that the popup ends above it.
        // Below the field there are less than 200 pixels.
        const double end = popup->property("y").toDouble() + popup->property("height").toDouble();
        QVERIFY2(end <= 0, qPrintable(QString::number(end)));
    }

    void aTypedHourIsWhereTheListOpens()
    {
        QQuickItem *field = make("TimeField {}");
        field->forceActiveFocus();
        QTest::keyClick(m_window.data(), Qt::Key_9);
        QTest::keyClick(m_window.data(), Qt::Key_Down);
        QTRY_COMPARE(m_window->activeFocusItem()->property("text"), "09:00");
    }

    void aPhoneNumberMayBeginWithItsCountry()
    {
        // The line that is typed in is the second child, and gets a name here so that the test can
        // reach it.
        QQuickItem *field = make("PhoneNumberField { property Item line: children[1] }");
        auto *line = field->property("line").value<QQuickItem *>();
        QGuiApplication::clipboard()->setText("+54 9 11 5555-1234");
        QMetaObject::invokeMethod(line, "paste");
        QCOMPARE(field->property("number"), "+5491155551234");
        line->setProperty("text", "");
        line->forceActiveFocus();
        // A QByteArray ends before its closing zero, whereas a loop over the literal itself would
        // type that too.
        for (const char letter : QByteArray("+59899123456"))
            QTest::keyClick(m_window.data(), letter);
        QCOMPARE(field->property("number"), "+59899123456");
    }

    void aPeriodEndsAfterItBegins()
    {
        QQuickItem *period = make("PeriodField { period: 'custom'; from: new Date(2027, 2, 18) }");
        const auto isComplete = [period] {
            bool complete = false;
            QMetaObject::invokeMethod(period, "complete", Q_RETURN_ARG(bool, complete));
            return complete;
        };
        QVERIFY(isComplete()); // until today
        period->setProperty("to", QDate(2027, 3, 1));
        QVERIFY(!isComplete());
        // Beginning and end may be the same day, which makes a period of one day.
        period->setProperty("to", QDate(2027, 3, 18));
        QVERIFY(isComplete());
    }
};

QTEST_MAIN(FieldsTest)
#include "fields_test.moc"
