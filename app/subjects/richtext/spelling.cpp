/*
 * Checks spelling with Hunspell on one worker thread. Questions go through ask(), which reads the
 * language and the person's own words on the calling thread and queues a job with copies of them.
 * The job loads another dictionary when the language has changed, then answers. As the pool has a
 * single thread, jobs run one after another in the order they were queued and the dictionary needs
 * no lock. After a minute without questions it is dropped, and the next question loads it again.
 */
#include "spelling.h"

#include "applocalecontroller.h"
#include "preferences.h"

#include <QFile>
#include <QRegularExpression>
#include <QStandardPaths>
#include <QtConcurrentRun>
#include <hunspell.hxx>

using namespace std::chrono_literals;

// The language is noted even when no dictionary was found, with words left null, so that the
// search isn't repeated for each question.
struct Spelling::Dictionary {
    QString language;
    std::unique_ptr<Hunspell> words;
};

static std::unique_ptr<Hunspell> openDictionary(const QString &language)
{
    for (const QString &name : spellCheckLanguageCandidates(language, QLocale::system().name())) {
        const auto find = [&name](const char *ending) {
            return QStandardPaths::locate(QStandardPaths::GenericDataLocation, "hunspell/" + name + ending);
        };
        const QString rules = find(".aff"), words = find(".dic");
        if (rules.isEmpty() || words.isEmpty())
            continue;
        auto dictionary = std::make_unique<Hunspell>(QFile::encodeName(rules).constData(), QFile::encodeName(words).constData());
        // plain() hands over UTF-8, so a dictionary in another encoding is passed over for the
        // next candidate.
        if (dictionary->get_dict_encoding() == "UTF-8")
            return dictionary;
    }
    return nullptr;
}

/// Dictionaries know the straight apostrophe only.
static std::string plain(QString word)
{
    return word.replace(QChar(0x2019), '\'').toStdString();
}

static QString ownWordsKey(const QString &language)
{
    return "spelling_words_" + language;
}

Spelling::Spelling() : m_dictionary(std::make_shared<Dictionary>())
{
    m_pool.setMaxThreadCount(1);
    m_unused.setSingleShot(true);
    m_unused.setInterval(1min);
    // Dropping is a job of the pool too, so it can't pull the dictionary away from under a running
    // question.
    connect(&m_unused, &QTimer::timeout, this, [this] { m_pool.start([dictionary = m_dictionary] { *dictionary = {}; }); });
    connect(&shared<AppLocaleController>(), &AppLocaleController::changed, this, &Spelling::changed);
}

template <class Ask> auto Spelling::ask(Ask ask)
{
    m_unused.start();
    const QString language = shared<AppLocaleController>().language();
    const QStringList own = preferences().get<QStringList>(ownWordsKey(language));
    return QtConcurrent::run(&m_pool, [=, dictionary = m_dictionary] {
        if (dictionary->language != language) {
            dictionary->language = language;
            dictionary->words = openDictionary(language);
            // Own words go in only on loading. Those that come later are added by
            // addWordToDictionary().
            for (const QString &word : own) {
                if (dictionary->words)
                    dictionary->words->add(plain(word));
            }
        }
        return ask(dictionary->words.get());
    });
}

QFuture<QSet<QString>> Spelling::findMisspelledWords(const QString &text)
{
    return ask([text, ignored = m_ignored](Hunspell *dictionary) {
        QSet<QString> wrong;
        if (!dictionary)
            return wrong;
        for (const WrittenWord &word : wordsOf(text)) {
            // The lower-case form is compared with the ignored words, but the word is returned as
            // written, because the marks look for it in that form.
            if (!dictionary->spell(plain(word.text)) && !ignored.contains(word.text.toLower()))
                wrong.insert(word.text);
        }
        return wrong;
    });
}

QFuture<QStringList> Spelling::suggestSpellings(const QString &word)
{
    return ask([word](Hunspell *dictionary) {
        QStringList suggestions;
        for (const std::string &suggestion : dictionary ? dictionary->suggest(plain(word)) : std::vector<std::string>())
            suggestions.append(QString::fromStdString(suggestion));
        return suggestions.mid(0, 10);
    });
}

void Spelling::addWordToDictionary(const QString &word)
{
    const QString key = ownWordsKey(shared<AppLocaleController>().language());
    // Stored first, so that the word is there again whenever the dictionary is reloaded.
    preferences().set(key, preferences().get<QStringList>(key) + QStringList(word));
    ask([word](Hunspell *dictionary) {
        if (dictionary)
            dictionary->add(plain(word));
    });
    // The job above is already queued, so a check that this signal sets off runs behind it and
    // knows the word.
    Q_EMIT changed();
}

void Spelling::ignoreWord(const QString &word)
{
    m_ignored.insert(word.toLower());
    Q_EMIT changed();
}

QList<WrittenWord> wordsOf(const QString &text)
{
    static const QRegularExpression pattern(
        R"(\S*(?:[\d@_]|://|www\.)\S*|([\p{L}\p{M}]+(?:['’][\p{L}\p{M}]+)*))", QRegularExpression::UseUnicodePropertiesOption);
    QList<WrittenWord> words;
    for (auto found = pattern.globalMatch(text); found.hasNext();) {
        const auto word = found.next();
        if (word.hasCaptured(1))
            words.append({int(word.capturedStart(1)), word.captured(1)});
    }
    return words;
}

QStringList spellCheckLanguageCandidates(const QString &language, const QString &systemLocale)
{
    // The computer's own region goes first: "en" on "en_AU" gives en_AU, en_US, en_GB.
    QStringList names;
    if (systemLocale.startsWith(language))
        names.append(systemLocale);
    if (language == "en")
        return names << "en_US" << "en_GB";
    if (language == "pt")
        return names << "pt_BR" << "pt_PT";
    return names << "es_AR" << "es_ES" << "es_MX" << "es_US" << "es_419";
}

#include "moc_spelling.cpp"
