#include "deltamerge.h"

#include <QJsonObject>
#include <QStringList>
#include <algorithm>
#include <numeric>

/// Each with the end of its line.
using Paragraphs = QList<QJsonArray>;

static Paragraphs paragraphsOf(const QJsonArray &delta)
{
    Paragraphs paragraphs(1);
    for (const QJsonValue &operation : delta) {
        const QStringList lines = operation["insert"].toString().split('\n');
        if (!operation["insert"].isString())
            paragraphs.last().append(operation);
        for (int i = 0; i < lines.size(); ++i) {
            QJsonObject part = operation.toObject();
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
    for (const QJsonArray &paragraph : paragraphs) {
        for (const QJsonValue &operation : paragraph) {
            QJsonObject last = delta.isEmpty() ? QJsonObject() : delta.last().toObject();
            if (last.value("insert").isString() && operation["insert"].isString() &&
                last.value("attributes") == operation["attributes"]) {
                last["insert"] = last.value("insert").toString() + operation["insert"].toString();
                delta[delta.size() - 1] = last;
            } else {
                delta.append(operation);
            }
        }
    }
    return delta;
}

/// How many letters two texts have in common at their ends.
static int commonLetters(const QString &one, const QString &other)
{
    const int most = int(std::min(one.size(), other.size()));
    int begin = 0, end = 0;
    while (begin < most && one[begin] == other[begin])
        ++begin;
    while (end < most - begin && one[one.size() - 1 - end] == other[other.size() - 1 - end])
        ++end;
    return begin + end;
}

/// For each paragraph its place by now, as it was or rewritten; -1 when it is gone.
static QList<qsizetype> placesOf(const Paragraphs &base, const Paragraphs &now)
{
    QList<qsizetype> places(base.size(), -1);
    const qsizetype first = std::ranges::mismatch(base, now).in1 - base.begin();
    std::iota(places.begin(), places.begin() + first, 0);
    qsizetype rows = base.size() - first, columns = now.size() - first;
    while (rows > 0 && columns > 0 && base[first + rows - 1] == now[first + columns - 1])
        places[first + --rows] = first + --columns;
    constexpr qsizetype most = 1'000'000; // nobody rewrites a thousand paragraphs at once
    if (rows * columns > most) {
        std::iota(places.begin() + first, places.begin() + first + std::min(rows, columns), first);
        return places;
    }

    // What lies between keeps its order, and each goes with the one that has most of it.
    QStringList before, after;
    std::ranges::transform(base.mid(first, rows), std::back_inserter(before), plainTextOf);
    std::ranges::transform(now.mid(first, columns), std::back_inserter(after), plainTextOf);
    QList<QList<int>> best(rows + 1, QList<int>(columns + 1));
    const auto together = [&](qsizetype row, qsizetype column) {
        const int same = base[first + row] == now[first + column] ? 2 : 1;
        return same + commonLetters(before[row], after[column]) + best[row + 1][column + 1];
    };
    for (qsizetype row = rows - 1; row >= 0; --row) {
        for (qsizetype column = columns - 1; column >= 0; --column)
            best[row][column] = std::max({together(row, column), best[row + 1][column], best[row][column + 1]});
    }
    for (qsizetype row = 0, column = 0; row < rows && column < columns;) {
        if (best[row][column] == together(row, column))
            places[first + row++] = first + column++;
        else
            ++(best[row][column] == best[row + 1][column] ? row : column);
    }
    return places;
}

namespace {
/// One side's text, read along the paragraphs that both had.
struct Side {
    Side(const Paragraphs &base, const QJsonArray &delta) : now(paragraphsOf(delta)), places(placesOf(base, now)) {}

    Paragraphs addedBefore(qsizetype at)
    {
        const qsizetype from = next;
        next = at == places.size() ? now.size() : std::max(next, places[at]);
        return now.mid(from, next - from);
    }
    Paragraphs madeOf(qsizetype at) { return places[at] < 0 ? Paragraphs() : now.mid(next++, 1); }

    Paragraphs now;
    QList<qsizetype> places;
    qsizetype next = 0;
};
}

/// Whether one may be the other, further written.
static bool isBegunAlike(const QJsonArray &one, const QJsonArray &other)
{
    const QString text = plainTextOf(one), otherText = plainTextOf(other);
    return !text.isEmpty() && !otherText.isEmpty() && (text.startsWith(otherText) || otherText.startsWith(text));
}

MergedDeltas mergeDeltas(const QJsonArray &base, const QJsonArray &mine, const QJsonArray &theirs)
{
    const Paragraphs before = paragraphsOf(base);
    Side here(before, mine), there(before, theirs);
    Paragraphs left, right;
    const auto take = [&](const Paragraphs &was, const Paragraphs &my, const Paragraphs &their) {
        const bool areBoth = my != was && their != was && my != their;
        const bool areNew = areBoth && was.isEmpty() && !isBegunAlike(my[0], their[0]);
        const Paragraphs merged = areNew ? their + my : my == was ? their : my;
        left += merged;
        right += areBoth && !areNew ? their : merged;
    };
    for (qsizetype at = 0; at < before.size(); ++at) {
        take({}, here.addedBefore(at), there.addedBefore(at));
        take({before[at]}, here.madeOf(at), there.madeOf(at));
    }
    take({}, here.addedBefore(before.size()), there.addedBefore(before.size()));
    return {joined(left), joined(right)};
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
