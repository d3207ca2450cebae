/*
 * Checks the small things that turn stored or typed values into what a person reads, and back:
 * language, text size, money, dates, names, amounts and log lines. Most checks call one function
 * and compare its text. Those that keep something in the data folder use deleteSharedObjects() to
 * drop what is held in memory, so that the next call has to read the folder again. cleanup()
 * clears both after each test, and after each row of a table.
 */
#include "applocalecontroller.h"
#include "applog.h"
#include "clock.h"
#include "datafolder.h"
#include "dates.h"
#include "fontscalestore.h"
#include "installation.h"
#include "money.h"
#include "names.h"
#include "preferences.h"
#include "shared.h"

#include <QGuiApplication>
#include <QQmlComponent>
#include <QQmlEngine>
#include <QTest>

class TextsTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void cleanup()
    {
        deleteSharedObjects();
        dataFolder().removeRecursively();
    }

    // The first column is the stored preference, the second the language that results. A region is
    // cut off, so "pt-BR" gives "pt", and an unknown or missing language gives Spanish.
    void languages_data()
    {
        QTest::addColumn<QString>("kept");
        QTest::addColumn<QString>("language");
        QTest::newRow("none") << "" << "es";
        QTest::newRow("Portuguese of Brazil") << "pt-BR" << "pt";
        QTest::newRow("Arabic") << "ar" << "ar";
        QTest::newRow("unknown") << "fr" << "es";
    }
    void languages()
    {
        QFETCH(QString, kept);
        preferences().set("pref_locale", kept);
        QTEST(shared<AppLocaleController>().language(), "language");
        QCOMPARE(QGuiApplication::layoutDirection(), kept == "ar" ? Qt::RightToLeft : Qt::LeftToRight);
    }

    void anOpenScreenChangesItsLanguageAndKeepsWhatWasTyped()
    {
        shared<AppLocaleController>();
        QQmlEngine engine;
        engine.addImportPath("qrc:/qt/qml");
        QQmlComponent component(&engine);
        // Both bindings have to follow the language by themselves. The typed text is bound to
        // nothing, so it would be lost if the screen were built anew for the new language.
        component.setData("import QtQuick; import Tavello;"
                          "TextInput {"
                          "    property string code: AppLocaleController.language;"
                          "    property string label: qsTranslate('Outside', 'Reemplazar')"
                          "}",
            {});
        const std::unique_ptr<QObject> screen(component.create());
        QVERIFY2(screen.get(), qPrintable(component.errorString()));
        screen->setProperty("text", "typed");
        const QString spanish = screen->property("label").toString();

        shared<AppLocaleController>().setAppLanguage("en");
        QCOMPARE(screen->property("code").toString(), "en");
        QCOMPARE(screen->property("label").toString(), "Replace");
        QCOMPARE(screen->property("text").toString(), "typed");

        // A language that isn't known falls back to Spanish, and "es" is what gets stored, not the
        // unknown code.
        shared<AppLocaleController>().setAppLanguage("xx");
        QCOMPARE(screen->property("label").toString(), spanish);
        QCOMPARE(preferences().get<QString>("pref_locale"), "es");
    }

    void theNearestTextSizeIsTaken()
    {
        // The kept numbers needn't be those of a step: 0.1 lies below the smallest and 9.0 above
        // the largest, and each takes the end nearest to it.
        for (const auto &[kept, step] :
            {std::pair(0.1, FontScaleStore::Small), {1.0, FontScaleStore::Medium}, {9.0, FontScaleStore::Large}}) {
            preferences().set("pref_font_scale", kept);
            QCOMPARE(shared<FontScaleStore>().step(), step);
            // The next round needs a new store, which takes its step from the number kept then.
            deleteSharedObjects();
        }
        shared<FontScaleStore>().larger();
        // The scale itself is stored, here 1.2, not the number of the step.
        QCOMPARE(preferences().get<double>("pref_font_scale"), 1.2);
    }

    // The space after the currency is a non-breaking one, so that the amount can't be torn from it
    // at the end of a line. Dots part the thousands and a comma the decimals.
    void money_data()
    {
        QTest::addColumn<QString>("currency");
        QTest::addColumn<double>("amount");
        QTest::addColumn<bool>("alwaysDecimals");
        QTest::addColumn<QString>("text");
        QTest::newRow("cents") << "usd" << 1250.5 << false << "US$\u00a01.250,50";
        QTest::newRow("whole") << "ARS" << 1234567.0 << false << "AR$\u00a01.234.567";
        QTest::newRow("whole with decimals") << "EUR" << 20.0 << true << "€\u00a020,00";
        // Rounding comes before the choice of decimals: 19.999 becomes 20.00, which is whole, so
        // it is written without them.
        QTest::newRow("rounded to whole") << "EUR" << 19.999 << false << "€\u00a020";
        // This currency is written without decimals, so 9990.6 is rounded up to 9991.
        QTest::newRow("without cents") << "CLP" << 9990.6 << false << "CLP$\u00a09.991";
        QTest::newRow("unknown currency") << "CHF" << 5.0 << false << "CHF\u00a05";
        QTest::newRow("no currency") << "" << 5.25 << false << "5,25";
    }
    void money()
    {
        QFETCH(QString, currency);
        QFETCH(double, amount);
        QFETCH(bool, alwaysDecimals);
        QTEST(formatMoneyAmount(currency, amount, alwaysDecimals), "text");
    }

    void dates()
    {
        QCOMPARE(formatDateDayMonthYear(parseTimestamp("2024-03-05T23:30:00.123456+00:00")), "05/03/2024");
        // A year below 1000 is written as it is, without a leading zero.
        QCOMPARE(formatDateDayMonthYear(QDateTime(QDate(987, 12, 1), {})), "01/12/987");
        QVERIFY(!parseTimestamp(QJsonValue()).isValid());
        // Holds the time still, so that the fallback for unreadable text and the expected value
        // are the same instant.
        const StoppedClock clock;
        QCOMPARE(parseTimestampOrNow("mañana"), Clock::now());
    }

    void names()
    {
        // The two escapes are invisible characters that steer the direction of text, and they are
        // dropped. The spaces and line break between the words become one space, and those at the
        // ends go.
        QCOMPARE(shownName(QStringLiteral(" Ana\u202e \n anaM\u2069 ")), "Ana anaM");
        QCOMPARE(shownName(QString(10'000, 'a')), QString(160, 'a') + u'…');
    }

    void theInstallationKeepsItsId()
    {
        const QString id = getInstallId();
        // The length of a UUID written with its hyphens.
        QCOMPARE(id.size(), 36);
        // Drops the id held in memory, so that the next call has to find it in the folder.
        deleteSharedObjects();
        QCOMPARE(getInstallId(), id);

        deleteSharedObjects();
        QFile file(dataFolder().filePath("install_id"));
        QVERIFY(file.open(QIODevice::WriteOnly));
        file.write("torn");
        file.close();
        const QString next = getInstallId();
        QVERIFY(next.size() == 36 && next != id);

        deleteSharedObjects();
        dataFolder().removeRecursively();
        // A plain file now has the path of the data folder, so the folder can't be made. The id is
        // then empty, and writing to the log must still return quietly.
        QFile inTheWay(dataFolder().path());
        QVERIFY(inTheWay.open(QIODevice::WriteOnly));
        QCOMPARE(getInstallId(), "");
        writeAppLog("nowhere to write to");
        // The folder of the next test needs this path.
        inTheWay.remove();
    }

    void logsTellNoSecrets()
    {
        // Three forms are covered: a parameter of an address, a JSON value with a space in it, and
        // a bearer token with dots. The harmless id and n around the token have to stay readable.
        const QString text = withoutSecrets("GET https://x.example/f?id=7&token=abc%20d&n=1 refused {\"password\": "
                                            "\"hun ter2\"} Bearer eyJhbGciOi.eyJzdWIi.c2ln");
        QCOMPARE(text, "GET https://x.example/f?id=7&token=***&n=1 refused {\"password\": \"***\"} Bearer ***");
    }

    // The name of a row is the typed text itself. A lone separator before three digits parts
    // thousands, so "1.500" is 1500 while "12.50" is 12.5. With both kinds the last one is the
    // decimal one. What could be meant in more than one way is refused.
    void amountsAreReadAsTheyAreMeant_data()
    {
        QTest::addColumn<double>("amount"); // -1 for none
        const auto add = [](const char *text, double amount) { QTest::newRow(text) << amount; };
        add("36", 36);
        add("12.50", 12.5);
        add("12,5", 12.5);
        add("1.500", 1500);
        add("1500,5", 1500.5);
        add("1.250,50", 1250.5);
        add("1,250.50", 1250.5);
        add("1.000.000", 1000000);
        add(".5", .5);
        for (const char *unclear : {"1,2,3", "1.250.50", "0.500", "1.5000", "12,", "", ".", "-1", "1e3"})
            add(unclear, -1);
    }
    void amountsAreReadAsTheyAreMeant()
    {
        QFETCH(double, amount);
        QCOMPARE(parseAmount(QTest::currentDataTag()).value_or(-1), amount);
        // There is a problem to show exactly when there is no amount.
        QCOMPARE(problemOfAmount(QTest::currentDataTag()).isEmpty(), amount >= 0);
        // Whole numbers are typed alike.
        const bool isWhole = amount >= 0 && amount == std::floor(amount);
        // "1.500" is whole and gives 1500, but "12.50" gives nothing instead of being rounded. The
        // upper limit lies above the largest amount in the table.
        QCOMPARE(parseWhole(QTest::currentDataTag(), 0, 2'000'000), isWhole ? std::optional(int(amount)) : std::nullopt);
    }
    void fieldsGiveBackTheirNumber()
    {
        // Numbers with three decimals, such as 1.125, are the risky ones: their point could be
        // taken for one that parts thousands.
        for (const double value : {0., 1500., 1.5, 1.125, 0.125, 1234.567})
            QCOMPARE(parseNumber(typedNumber(value)), std::optional(value));
    }
};

// The text field and the layout direction need a QGuiApplication, which the guiless variant
// doesn't make.
QTEST_MAIN(TextsTest)
#include "texts_test.moc"
