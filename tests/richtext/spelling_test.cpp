/*
 * Runs the spelling checker against real dictionaries, in Spanish and then in English, and checks
 * which words it reports, suggests and remembers. Deleting the shared objects plays the end of the
 * program, so what is known afterwards must have been stored.
 */
#include "applocalecontroller.h"
#include "datafolder.h"
#include "spelling.h"

#include <QTest>

class SpellingTest : public QObject {
    Q_OBJECT

    static QSet<QString> wrongIn(const QString &text)
    {
        const auto wrong = shared<Spelling>().findMisspelledWords(text);
        // Asked for its result earlier, it would run here and now, ahead of what was added before.
        return QTest::qWaitFor([&] { return wrong.isFinished(); }) ? wrong.result() : QSet<QString>{"no answer"};
    }

private Q_SLOTS:
    void cleanup()
    {
        deleteSharedObjects();
        dataFolder().removeRecursively();
    }

    void wrongWordsAreFoundInTheProgramsLanguage()
    {
        QCOMPARE(wrongIn("La cassa es linda, y la cassa es grande."), QSet<QString>{"cassa"});
        QVERIFY(shared<Spelling>().suggestSpellings("cassa").result().contains("casa"));
        // Addresses, links and words with digits are not checked.
        QCOMPARE(wrongIn("Escribí a ana@ejemplo.test, mirá https://ejemplo.test/xyzzy o el aula B12."), QSet<QString>());
        shared<AppLocaleController>().setAppLanguage("en");
        // The typographic apostrophe belongs to the word.
        QCOMPARE(wrongIn("It isn’t a perro"), QSet<QString>{"perro"});
    }

    void addedWordsOutliveTheProgram()
    {
        QCOMPARE(wrongIn("Tavello y Xyzzy"), QSet<QString>({"Tavello", "Xyzzy"}));
        shared<Spelling>().addWordToDictionary("Tavello");
        // Ignoring disregards capitals, but lasts only until the objects are deleted.
        shared<Spelling>().ignoreWord("XYZZY");
        QCOMPARE(wrongIn("Tavello y Xyzzy"), QSet<QString>());
        deleteSharedObjects();
        QCOMPARE(wrongIn("Tavello y Xyzzy"), QSet<QString>{"Xyzzy"});
    }

    void theSystemsOwnDictionaryComesFirst()
    {
        // The system's locale leads only if its language is the one asked for.
        QCOMPARE(spellCheckLanguageCandidates("en", "en_AU"), QStringList({"en_AU", "en_US", "en_GB"}));
        QCOMPARE(spellCheckLanguageCandidates("en", "es_AR"), QStringList({"en_US", "en_GB"}));
    }
};

QTEST_GUILESS_MAIN(SpellingTest)
#include "spelling_test.moc"
