/*
 * Tests how FormRow brings together the row the service holds and what a person is typing. take
 * gets the stored row and the typed values and returns the fields to put into the form; toSave
 * returns the fields to write, or throws a Refusal when someone else changed one of them in the
 * meantime. The form remembers the row from take, so take comes before toSave.
 */
#include "formrow.h"

#include <QJsonDocument>
#include <QTest>

// Lets the table below go without escaped quotes: "'a': 1" becomes {"a": 1}, and an empty text an
// empty object. A value therefore can't contain an apostrophe.
static QJsonObject json(const QString &text)
{
    return QJsonDocument::fromJson('{' + text.toUtf8().replace('\'', '"') + '}').object();
}

class FormRowTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void writesOnlyWhatWasChangedHere_data()
    {
        QTest::addColumn<QString>("before");
        QTest::addColumn<QString>("typed");
        QTest::addColumn<QString>("now");
        QTest::addColumn<QString>("news"); ///< what comes into the form
        QTest::addColumn<QString>("told"); ///< the first time
        QTest::addColumn<QString>("written");

        const auto row = [](const char *name, const char *before, const char *typed, const char *now, const char *news,
                             const char *told,
                             const char *written) { QTest::newRow(name) << before << typed << now << news << told << written; };
        row("nothing", "'a': 1", "'a': 1", "'a': 1", "", "", "");
        row("alone", "'a': 1, 'b': 1", "'a': 2, 'b': 1", "'a': 1, 'b': 1", "", "", "'a': 2");
        // a was changed here and b there, so b comes into the form, a alone is written and nobody
        // is asked.
        row("another field", "'a': 1, 'b': 1", "'a': 2, 'b': 1", "'a': 1, 'b': 3", "'b': 3", "", "'a': 2");
        // Both sides changed a, so the person is told the other value first; saving again then
        // writes their own.
        row("the same", "'a': 'x'", "'a': 'y'", "'a': 'z'", "", "Nombre: z", "'a': 'y'");
        row("the same in the same way", "'a': 1", "'a': 2", "'a': 2", "", "", "");
        row("emptied here", "'a': 'x'", "'a': null", "'a': 'x'", "", "", "'a': null");
        row("emptied there", "'a': 'x'", "'a': 'y'", "'a': null", "", "Nombre: vacío", "'a': 'y'");
        row("a switch", "'a': [], 'b': true", "'a': ['x'], 'b': false", "'a': ['y', 'z'], 'b': true", "", "Nombre: y, z",
            "'a': ['x'], 'b': false");
        row("one more there", "'a': 1", "'a': 2", "'a': 1, 'n:1': 1", "'n:1': 1", "", "'a': 2");
        // n and unit count as one value. Only n was typed and only unit changed there, yet that is
        // a conflict, and both fields are written so that 7 never ends up with the wrong unit.
        row("another unit of it", "'n': 6, 'unit': 'm'", "'n': 7, 'unit': 'm'", "'n': 6, 'unit': 'y'", "", "y",
            "'n': 7, 'unit': 'm'");
        row("a number and its unit", "'n': 6, 'unit': 'm'", "'n': 6, 'unit': 'm'", "'n': 1, 'unit': 'y'", "'n': 1, 'unit': 'y'",
            "", "");
        // A column that vanished from the stored row comes into the form as null.
        row("one less there", "'n:1': 1, 'n:2': 1", "'n:1': 1, 'n:2': 2", "'n:2': 1", "'n:1': null", "", "'n:2': 2");
    }
    void writesOnlyWhatWasChangedHere()
    {
        QFETCH(QString, before);
        QFETCH(QString, typed);
        QFETCH(QString, now);
        QFETCH(QString, told);
        // The asterisk in the label doesn't appear in the message, which says "Nombre: z".
        const FieldNames names{"FormRowTest", {{"a", "Nombre *"}}};

        // The inner list names fields that belong together.
        FormRow form{{{"n", "unit"}}};
        // With nothing typed yet, the whole row is news to the form.
        QCOMPARE(form.take(json(before), {}), json(before));
        QFETCH(QString, news);
        QCOMPARE(form.take(json(now), json(typed)), json(news));
        QJsonObject shown = json(typed);
        // Puts the news into the typed values, as a form would, before they are saved.
        for (const QString &column : json(news).keys())
            shown[column] = json(news).value(column);
        QString said;
        try {
            form.toSave(shown, names);
        } catch (const Refusal &refusal) {
            // The second line of the text tells of the field and the other value; without a
            // refusal said stays empty.
            said = refusal.text().section('\n', 1, 1);
        }
        QCOMPARE(said, told);

        form.take(json(now), shown); // it is saved again, and nothing has changed since
        QFETCH(QString, written);
        QCOMPARE(form.toSave(shown, names), json(written));
        // What was sent is no colleague's, though its answer was lost and something else is typed by now.
        const QJsonObject later{{"a", "later"}};
        form.take(shown, later);
        QVERIFY(form.others().isEmpty());
    }

    void tellsOfEveryChangeAnew()
    {
        const QJsonObject mine{{"a", "mine"}}, theirs{{"a", "theirs"}}, later{{"a", "later"}};
        FormRow form;
        // Takes a stored row and tells whether saving is then refused.
        const auto isTold = [&form](const QJsonObject &now, const QJsonObject &typed) {
            form.take(now, typed);
            try {
                form.toSave(typed, {"FormRowTest", {}});
                return false;
            } catch (const Refusal &) {
                return true;
            }
        };
        form.take({{"a", "before"}}, {});
        QVERIFY(isTold(theirs, mine));
        // The same foreign value is told just once, so the second try goes through.
        QVERIFY(!isTold(theirs, mine));
        form.take(mine, mine); // it is saved
        // theirs was told before, but mine was stored in between, so its return is a new change.
        QVERIFY(isTold(theirs, later));
        form.take(theirs, theirs);
        // mine was once sent from here, but theirs has been taken as the stored row since, so mine
        // now counts as a colleague's.
        QVERIFY(isTold(mine, later)); // a colleague has written what was once written here
    }

    void takesBackWhatArrivedUnseen()
    {
        const QJsonObject before{{"a", "before"}}, mistaken{{"a", "mistaken"}};
        FormRow form;
        form.take(before, {});
        form.toSave(mistaken, {"FormRowTest", {}}); // whose answer gets lost
        // The stored value equals what was sent, so it is no news. The form still holds the
        // earlier value, and the next line shows that this has to be written to undo the sent one.
        QCOMPARE(form.take(mistaken, before), QJsonObject());
        QCOMPARE(form.toSave(before, {"FormRowTest", {}}), before);

        const QJsonObject cleaned{{"a", "clean"}}; // as the service stores what was sent
        form.take(cleaned, cleaned);
        // Once the row was taken as "clean", the sent text is no longer expected; if it turns up
        // now, it comes into the form like any foreign change.
        QCOMPARE(form.take(mistaken, cleaned), mistaken);
    }
};

QTEST_GUILESS_MAIN(FormRowTest)
#include "formrow_test.moc"
