#pragma once

#include <QJsonArray>
#include <QJsonValue>

// Formatted texts as HTML, for the program's web pages. Only what the editor can write gets through: no other element,
// link or frame, whatever a document holds.

QString convertDeltaToHtml(const QJsonArray &document);

/// Gives each row the HTML of its `text_delta` as `html`, in place of both.
QJsonArray replaceTextDeltasWithHtml(const QJsonArray &rows);

/// The library videos that a document shows, each once.
QStringList collectDeltaVideoIds(const QJsonArray &document);
/// The stored pictures that it shows, each once.
QStringList collectDeltaImageFileIds(const QJsonArray &document);

QString escapeHtml(const QString &text);
bool isAllowedLinkUrl(const QString &link);

/// What a line with these attributes is: "bullet", "ordered", "h1" to "h3", "blockquote", or nothing.
QString lineKind(const QJsonObject &attributes);
