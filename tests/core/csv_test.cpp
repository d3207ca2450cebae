/*
 * Checks the text csvText makes of headings and rows: cells are quoted, quotes inside them
 * doubled, and a value a spreadsheet could run as a formula gets an apostrophe in front.
 */
#include "csv.h"

#include <QTest>

class CsvTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void table()
    {
        const QByteArray text = csvText({"nombre", "email"}, {{"Ana \"Nita\"", ""}, {"Núñez, Luz\n", "a@b.test"}});
        QCOMPARE(text, "nombre,email\n\"Ana \"\"Nita\"\"\",\"\"\n\"Núñez, Luz\n\",\"a@b.test\"\n");
    }

    void noCellRuns_data()
    {
        QTest::addColumn<QString>("value");
        QTest::addColumn<bool>("marked");
        for (const char *formula : {"=1+1", " \t=1+1", "@SUM(A1)", "+cmd|' /C calc'!A0", "-2+3\n+HYPERLINK(A1)"})
            QTest::newRow(formula) << formula << true;
        // A sign alone marks nothing: phone numbers, negative numbers and a lone hyphen must come
        // out unchanged.
        for (const char *value : {"+54 9 (11) 5555-1234", "-12.50", "-", "ana=@", "a+b"})
            QTest::newRow(value) << value << false;
    }
    void noCellRuns()
    {
        QFETCH(QString, value);
        QFETCH(bool, marked);
        // The apostrophe goes before leading blanks too, not just before the equals sign.
        const QString safe = marked ? "'" + value : value;
        QCOMPARE(csvText({"a"}, {{value}}), "a\n\"" + safe.toUtf8() + "\"\n");
        // Many spreadsheets split at semicolons.
        QCOMPARE(csvText({"a"}, {{"Ana;" + value}}), "a\n\"Ana;" + safe.toUtf8() + "\"\n");
    }
};

QTEST_APPLESS_MAIN(CsvTest)
#include "csv_test.moc"
