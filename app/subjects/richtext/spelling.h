#pragma once

#include "shared.h"

#include <QFuture>
#include <QSet>
#include <QThreadPool>
#include <QTimer>

/// Knows how words are written in the program's language, from the computer's dictionaries. It works beside everything
/// else, and without a dictionary every word is right.
class Spelling : public QObject {
    Q_OBJECT

public:
    Spelling();

    /// The wrong ones of a text's words, as they stand there.
    QFuture<QSet<QString>> findMisspelledWords(const QString &text);
    /// At most ten, the likeliest first.
    QFuture<QStringList> suggestSpellings(const QString &word);

    /// The word is right from now on.
    void addWordToDictionary(const QString &word);
    /// The same until the program ends, however it is capitalised.
    void ignoreWord(const QString &word);

Q_SIGNALS:
    /// What was wrong may be right now.
    void changed();

private:
    struct Dictionary;
    template <class Ask> auto ask(Ask ask);

    std::shared_ptr<Dictionary> m_dictionary; ///< the pool's alone
    QSet<QString> m_ignored;
    QThreadPool m_pool;
    QTimer m_unused; ///< a dictionary is large
};

struct WrittenWord {
    int from; ///< in its text
    QString text;
};

/// The words of a text, apart from addresses and whatever has digits in it.
QList<WrittenWord> wordsOf(const QString &text);

/// The dictionaries that serve a language of the program, the best first, such as "es_AR".
QStringList spellCheckLanguageCandidates(const QString &language, const QString &systemLocale);
