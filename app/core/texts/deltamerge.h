#pragma once

#include <QJsonArray>
#include <optional>

/// A formatted text that two people have changed in different paragraphs, with both changes. Nothing when it was the same one.
std::optional<QJsonArray> mergeDeltas(const QJsonArray &base, const QJsonArray &mine, const QJsonArray &theirs);

/// What a document says without its formats and embeds.
QString plainTextOf(const QJsonArray &delta);
