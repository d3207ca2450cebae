#pragma once

#include <QJsonArray>
#include <QJsonObject>
#include <QTextCursor>
#include <functional>

// A delta document in a QTextDocument. Runs and lines carry their attributes whole, in a property of their format, so
// that those this program doesn't know come back too. How runs look is not in the document.

/// An embed is one character with these, and the object type ImageObject.
enum DeltaProperty { Attributes = QTextFormat::UserProperty, EmbedInsert, EmbedId };
constexpr const char *EmbedImage = "embed:";

/// Some text of one line with one format, or an embed.
struct TextRun {
    int from;
    int to;
    QTextCharFormat format;
};

bool isEmbed(const QTextFormat &format);
QJsonObject attributesOf(const QTextFormat &format);
QTextCharFormat runFormat(const QJsonObject &attributes);

/// The runs that lie between two positions, cut there.
QList<TextRun> runsIn(const QTextDocument &document, int from, int to);

/// As much of a delta as is laid out within a moment.
QJsonArray beginningOf(const QJsonArray &delta, qsizetype letters);

/// Puts a delta in place of all there is.
void setDelta(QTextDocument &document, QJsonArray delta);
/// Inserts a delta. What stood behind the cursor stays a line of its kind.
void insertDelta(QTextCursor at, const QJsonArray &delta);
QJsonArray readDelta(const QTextDocument &document);
QJsonArray readDelta(const QTextDocument &document, int from, int to);

/// What all the text and all the lines of a selection have.
QJsonObject commonAttributes(const QTextDocument &document, int from, int to);
/// With an attribute more, or with null one less.
QJsonObject withAttribute(QJsonObject attributes, const QString &name, const QJsonValue &value);

/// Makes the lines of a selection a heading, a list or a quote, or with null plain ones again.
void setLineKind(const QTextDocument &document, int from, int to, const QString &name, const QJsonValue &value);
/// Gives the text of a selection other attributes, made from those that it has.
void changeText(const QTextDocument &document, int from, int to, const std::function<QJsonObject(QJsonObject)> &change);
