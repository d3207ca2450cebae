#pragma once

#include <QJsonArray>
#include <QString>

/// A page's or document's HTML as a delta, with what the editor can write: headings, lists, quotes, links, bold, italic and
/// underlined text. Nothing that it names is loaded. Empty when there is no text in it, or far too much.
QJsonArray convertHtmlToDelta(const QString &html);
