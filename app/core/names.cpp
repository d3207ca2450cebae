/*
 * Prepares names and texts for showing, searching and sorting. nameComesBefore() and nameSortKey()
 * use the same collator, so both give the same order.
 */
#include "names.h"

#include <QRegularExpression>
#include <QStringList>

QString withoutTurningMarks(QString text)
{
    return text.removeIf([](QChar letter) {
        const char16_t code = letter.unicode();
        return code == 0x61c || code == 0x200e || code == 0x200f || (code >= 0x202a && code <= 0x202e) ||
            (code >= 0x2066 && code <= 0x2069);
    });
}

QString shownName(const QString &text)
{
    constexpr qsizetype longest = 160;
    // The first cut, at 3200 characters, keeps the cleaning cheap for a huge text. The real limit
    // applies afterwards, when marks are gone and runs of spaces have become one.
    const QString name = withoutTurningMarks(text.left(20 * longest)).simplified();
    return name.size() <= longest ? name : name.left(longest).trimmed() + u'…';
}

QString readablePart(const QString &text, int longest)
{
    return text.size() <= longest ? text : text.left(longest) + u'…';
}

QString plainLetters(const QString &text)
{
    // Decomposing splits "Á" into a letter and a mark, so that the next step can drop the mark:
    // "Árbol" becomes "arbol".
    QString letters = text.normalized(QString::NormalizationForm_D).toLower();
    letters.removeIf([](QChar letter) { return letter.isMark(); });
    return letters;
}

QString joined(QStringList texts, const QString &between)
{
    // An empty text left in the list would put two separators side by side.
    texts.removeAll({});
    return texts.join(between);
}

bool isEmailAddress(const QString &text)
{
    // With \z, unlike $, a line break at the end doesn't match.
    static const QRegularExpression form("\\A[^@\\s]+@[^@\\s]+\\.[^@\\s]+\\z");
    return form.match(text).hasMatch();
}

static const QCollator &nameOrder()
{
    static const QCollator order = [] {
        QCollator order{QLocale(QLocale::Spanish)}; // a computer may have none
        order.setNumericMode(true);
        order.setCaseSensitivity(Qt::CaseInsensitive);
        return order;
    }();
    return order;
}

bool nameComesBefore(const QString &one, const QString &other)
{
    return nameOrder().compare(one, other) < 0;
}

QCollatorSortKey nameSortKey(const QString &name)
{
    return nameOrder().sortKey(name);
}
