#include "deltamerge.h"

#include <QJsonObject>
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

namespace {
/// The paragraphs from one to another became others.
struct Change {
    Change(const Paragraphs &base, const Paragraphs &now)
    {
        from = std::ranges::mismatch(base, now).in1 - base.begin();
        to = base.size();
        qsizetype end = now.size();
        for (; to > from && end > from && base[to - 1] == now[end - 1]; --end)
            --to;
        others = now.mid(from, end - from);
    }

    qsizetype from, to;
    Paragraphs others;
};
}

std::optional<QJsonArray> mergeDeltas(const QJsonArray &base, const QJsonArray &mine, const QJsonArray &theirs)
{
    const Paragraphs before = paragraphsOf(base);
    Change first(before, paragraphsOf(theirs)), second(before, paragraphsOf(mine));
    if (std::pair(second.from, second.to) < std::pair(first.from, first.to))
        std::swap(first, second);
    if (first.to > second.from)
        return {};
    // What both have added in one place may be the same paragraph, which one of them has further written.
    if (first.from == second.to && plainTextOf(first.others.value(0)).left(1) == plainTextOf(second.others.value(0)).left(1))
        return {};
    return joined(before.mid(0, first.from) + first.others + before.mid(first.to, second.from - first.to) + second.others +
        before.mid(second.to));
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
