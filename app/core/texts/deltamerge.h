#pragma once

#include <QJsonArray>

struct MergedDeltas {
    QJsonArray mine;
    QJsonArray theirs;
};
/// A formatted text that two people have changed, with both changes. The two differ in the paragraphs that both have changed.
MergedDeltas mergeDeltas(const QJsonArray &base, const QJsonArray &mine, const QJsonArray &theirs);

/// What a document says without its formats and embeds.
QString plainTextOf(const QJsonArray &delta);
