#include "deltamerge.h"

#include <QJsonObject>
#include <QSet>
#include <QStringList>
#include <algorithm>

/// Each with the end of its line.
using Paragraphs = QList<QJsonArray>;

static Paragraphs paragraphsOf(const QJsonArray &delta)
{
    Paragraphs paragraphs(1);
    for (const QJsonValue &operation : delta) {
        const QStringList lines = operation["insert"].toString().split('\n');
        if (!operation["insert"].isString())
            paragraphs.last().append(operation);
        QJsonObject part = operation.toObject();
        for (int i = 0; i < lines.size(); ++i) {
            if (i > 0) {
                part["insert"] = "\n";
                paragraphs.last().append(part);
                paragraphs.append(QJsonArray());
            }
            part["insert"] = lines[i];
            if (!lines[i].isEmpty())
                paragraphs.last().append(part);
        }
    }
    if (paragraphs.last().isEmpty())
        paragraphs.removeLast();
    return paragraphs;
}

static QJsonArray joined(const Paragraphs &paragraphs)
{
    QJsonArray delta;
    QJsonObject run;
    QString text; // a long one in JSON would be copied with each paragraph
    const auto endRun = [&] {
        if (!text.isEmpty()) {
            run["insert"] = std::exchange(text, {});
            delta.append(run);
        }
    };
    for (const QJsonArray &paragraph : paragraphs) {
        for (const QJsonValue &operation : paragraph) {
            const bool isText = operation["insert"].isString();
            if (!isText || operation["attributes"] != run.value("attributes"))
                endRun();
            if (isText)
                text += operation["insert"].toString();
            else
                delta.append(operation);
            run = operation.toObject();
        }
    }
    endRun();
    return delta;
}

/// How many letters two texts have in common at their ends.
static int commonLetters(const QString &one, const QString &other)
{
    const qsizetype begin = std::ranges::mismatch(one, other).in1 - one.begin();
    const qsizetype end = std::mismatch(one.rbegin(), one.rend(), other.rbegin(), other.rend()).first - one.rbegin();
    return int(std::min({begin + end, one.size(), other.size()}));
}

/// In turn what was added before a paragraph and what became of it, and at last what was added behind them all.
static QList<Paragraphs> changesOf(const Paragraphs &base, const Paragraphs &now)
{
    QList<Paragraphs> changes(2 * base.size() + 1);
    qsizetype row = 0, column = 0, rows = base.size(), columns = now.size();
    const auto goOn = [&] { changes[2 * row++ + 1] = {now[column++]}; };
    while (row < rows && column < columns && base[row] == now[column])
        goOn();
    while (row < rows && column < columns && base[rows - 1] == now[columns - 1])
        changes[2 * --rows + 1] = {now[--columns]};
    if ((rows - row) * (columns - column) > 1'000'000) // nobody rewrites a thousand paragraphs at once
        rows = row;

    // What lies between keeps its order, and each goes with the one that has most of it.
    QStringList before, after;
    std::ranges::transform(base, std::back_inserter(before), plainTextOf);
    std::ranges::transform(now, std::back_inserter(after), plainTextOf);
    QList<QList<int>> best(rows + 1, QList<int>(columns + 1));
    const auto together = [&](qsizetype one, qsizetype other) {
        const int common = 1 + commonLetters(before[one], after[other]);
        const bool isSame = before[one] == after[other] && base[one] == now[other];
        return (isSame ? 3 * common : common) + best[one + 1][other + 1];
    };
    for (qsizetype one = rows - 1; one >= row; --one) {
        for (qsizetype other = columns - 1; other >= column; --other)
            best[one][other] = std::max({together(one, other), best[one + 1][other], best[one][other + 1]});
    }
    while (column < columns) {
        if (row < rows && best[row][column] == together(row, column))
            goOn();
        else if (row < rows && best[row][column] == best[row + 1][column])
            ++row;
        else
            changes[2 * row] += now[column++];
    }
    return changes;
}

/// Whether one may be the other, further written.
static bool isBegunAlike(const QJsonArray &one, const QJsonArray &other)
{
    const QString text = plainTextOf(one), otherText = plainTextOf(other);
    return !text.isEmpty() && !otherText.isEmpty() && (text.startsWith(otherText) || otherText.startsWith(text));
}

static QSet<QString> wordsOf(const Paragraphs &paragraphs)
{
    const QStringList words = plainTextOf(joined(paragraphs)).simplified().split(' ');
    return {words.begin(), words.end()};
}

namespace {
struct Versions {
    Paragraphs mine, theirs;
};
}

/// Whether each still has all words that both had.
static bool areWhole(const Versions &merged, const Versions &before)
{
    if (merged.mine == merged.theirs)
        return true;
    const QSet<QString> words = wordsOf(before.mine) & wordsOf(before.theirs);
    return wordsOf(merged.mine).contains(words) && wordsOf(merged.theirs).contains(words);
}

MergedDeltas mergeDeltas(const QJsonArray &base, const QJsonArray &mine, const QJsonArray &theirs)
{
    const Paragraphs before = paragraphsOf(base);
    const QList<Paragraphs> here = changesOf(before, paragraphsOf(mine)), there = changesOf(before, paragraphsOf(theirs));
    Versions text, merged, apart; // the last two since a paragraph that nobody has changed
    const auto settle = [&] {
        // Who joins two paragraphs removes one: where the other is asked about, that one goes with it.
        const Versions &settled = areWhole(merged, apart) ? merged : apart;
        text.mine += settled.mine;
        text.theirs += settled.theirs;
        merged = apart = {};
    };
    for (qsizetype at = 0; at < here.size(); ++at) {
        const Paragraphs was = before.mid(at / 2, at % 2), my = here[at], their = there[at];
        const bool areBoth = my != was && their != was && my != their;
        const bool areNew = areBoth && was.isEmpty() && !isBegunAlike(my[0], their[0]);
        const Paragraphs one = areNew ? their + my : my == was ? their : my;
        merged.mine += one;
        merged.theirs += areBoth && !areNew ? their : one;
        apart.mine += my;
        apart.theirs += their;
        if (my == was && their == was && !plainTextOf(joined(was)).isEmpty())
            settle();
    }
    settle();
    return {joined(text.mine), joined(text.theirs)};
}

QString plainTextOf(const QJsonArray &delta)
{
    QString text;
    for (const QJsonValue &operation : delta)
        text += operation["insert"].toString();
    while (!text.isEmpty() && text.back().isSpace())
        text.chop(1);
    return text;
}
