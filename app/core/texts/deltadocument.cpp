/*
 * Turns a delta, a JSON array of inserts with attributes, into the contents of a QTextDocument and
 * back, and changes attributes in between. On the way in, insertDelta() stores each attributes
 * object whole in the format of its run or line; on the way out, readDelta() collects these
 * objects and ignores margins and anchors. Edits read the stored object, change it and build the
 * format anew from it, so the format always follows from the attributes. Ranges are document
 * positions whose end is not included, and linesIn() and runsIn() cut them to lines and runs.
 */
#include "deltadocument.h"

#include "deltahtml.h"

#include <QRegularExpression>
#include <QTextBlock>
#include <QTextDocument>

constexpr int Indent = 24;
constexpr int HeadingGap = 12;

bool isEmbed(const QTextFormat &format)
{
    return format.objectType() == QTextFormat::ImageObject;
}

QJsonObject attributesOf(const QTextFormat &format)
{
    return format.property(Attributes).toJsonObject();
}

QTextCharFormat runFormat(const QJsonObject &attributes)
{
    QTextCharFormat format;
    if (!attributes.isEmpty())
        format.setProperty(Attributes, attributes);
    // A link that isn't allowed gets no anchor, but it stays in the attributes and so comes back
    // when the document is read.
    if (const QString link = attributes["link"].toString(); isAllowedLinkUrl(link)) {
        format.setAnchor(true);
        format.setAnchorHref(link.trimmed());
    }
    return format;
}

static QTextCharFormat embedFormat(const QJsonValue &insert, const QJsonObject &attributes)
{
    // Counts on for as long as the program runs. The number never gets into a delta, so it may
    // differ each time the same one is loaded.
    static int last = 0;
    QTextCharFormat format = runFormat(attributes);
    format.setObjectType(QTextFormat::ImageObject);
    format.setProperty(QTextFormat::ImageName, EmbedImage);
    format.setProperty(EmbedInsert, insert);
    format.setProperty(EmbedId, ++last); // or two alike would be one run
    return format;
}

static void formatLine(const QTextBlock &line, const QJsonObject &attributes)
{
    // Begins with an empty format, so that the margins of an earlier kind disappear.
    // setBlockFormat() replaces everything, which is why the line height has to be carried over.
    QTextBlockFormat format;
    if (!attributes.isEmpty())
        format.setProperty(Attributes, attributes);
    format.setLineHeight(line.blockFormat().lineHeight(), line.blockFormat().lineHeightType());
    const QString kind = lineKind(attributes);
    if (kind.startsWith('h'))
        format.setTopMargin(line.previous().isValid() ? HeadingGap : 0);
    else if (!kind.isEmpty())
        format.setLeftMargin(Indent);
    QTextCursor(line).setBlockFormat(format);
}

/// The lines that a selection touches.
static QList<QTextBlock> linesIn(const QTextDocument &document, int from, int to)
{
    // With "ab" at 0 and "cd" at 3, the range 0 to 3 gives the first line only and 0 to 4 gives
    // both. The std::max keeps the line of an empty range, such as 3 to 3.
    QList<QTextBlock> lines;
    // A selection that ends where a line begins doesn't touch that line.
    for (QTextBlock line = document.findBlock(from); line.isValid() && line.position() <= std::max(from, to - 1);
        line = line.next())
        lines.append(line);
    return lines;
}

QList<TextRun> runsIn(const QTextDocument &document, int from, int to)
{
    QList<TextRun> runs;
    for (const QTextBlock &line : linesIn(document, from, to)) {
        for (auto run = line.begin(); !run.atEnd(); ++run) {
            const int start = run.fragment().position();
            // Cut to the range: a run from 4 to 10 in a selection from 6 to 20 becomes 6 to 10.
            // One that lies outside ends up with from not below to and is dropped, so an empty
            // selection has no runs.
            const TextRun part{std::max(from, start), std::min(to, start + run.fragment().length()), run.fragment().charFormat()};
            if (part.from < part.to)
                runs.append(part);
        }
    }
    return runs;
}

QJsonArray beginningOf(const QJsonArray &delta, qsizetype letters)
{
    constexpr int embed = 200, bullet = 30; // take as long as so many
    QJsonArray beginning;
    for (const QJsonValue &operation : delta) {
        const QString text = operation["insert"].toString();
        const qsizetype bullets = operation["attributes"].isObject() ? text.count('\n') : 0;
        // With 100 letters left, "abc\n" with attributes costs 4 + 30 = 34 and leaves 66. An embed
        // has no text, so one that no longer fits leaves just the ellipsis.
        const qsizetype size = operation["insert"].isString() ? text.size() + bullet * bullets : embed;
        if (size > letters) {
            beginning.append(QJsonObject{{"insert", text.left(letters) + u'…'}});
            break;
        }
        letters -= size;
        beginning.append(operation);
    }
    return beginning;
}

void setDelta(QTextDocument &document, QJsonArray delta)
{
    // The document ends with a line that is always there, so the last break only says what kind it is.
    QJsonObject lastLine;
    // For "Title" followed by "\n" with header 1, the last insert becomes empty and header 1 goes
    // to the document's last line. With the break left in, there would be an empty line below the
    // heading. An empty delta has no last operation and passes unchanged.
    if (QJsonObject last = delta.last().toObject(); last.value("insert").toString().endsWith('\n')) {
        lastLine = last.value("attributes").toObject();
        last["insert"] = last.value("insert").toString().chopped(1);
        delta.replace(delta.size() - 1, last);
    }
    QTextCursor all(&document);
    all.beginEditBlock();
    all.select(QTextCursor::Document);
    all.removeSelectedText();
    // The line that remains still has its old kind, and insertDelta() would hand that on to each
    // line it adds.
    formatLine(document.firstBlock(), {});
    insertDelta(all, delta);
    formatLine(document.lastBlock(), lastLine);
    all.endEditBlock();
}

/// A text full of direction marks takes seconds to lay out. Few are of use.
static QString withoutMarks(QString text)
{
    static const QRegularExpression marks("[\\x{61c}\\x{200e}\\x{200f}\\x{202a}-\\x{202e}\\x{2066}-\\x{2069}]");
    // Counted for each insert: 500 marks stay, with 501 all of them go.
    return text.count(marks) > 500 ? text.remove(marks) : text;
}

void insertDelta(QTextCursor at, const QJsonArray &delta)
{
    at.beginEditBlock();
    for (const QJsonValue &operation : delta) {
        const QJsonObject attributes = operation["attributes"].toObject();
        if (operation["insert"].isObject()) {
            at.insertText(QString(QChar::ObjectReplacementCharacter), embedFormat(operation["insert"], attributes));
            continue;
        }
        const QStringList lines = withoutMarks(operation["insert"].toString()).remove('\r').split('\n');
        for (int i = 0; i < lines.size(); ++i) {
            if (i > 0) {
                // A delta tells a line's attributes at its break, after its text. So the break
                // opens a new line with the format of the current one, and only then does the
                // finished line above get the attributes. Text behind the cursor moves down and
                // keeps its kind.
                at.insertBlock(at.blockFormat(), {});
                formatLine(at.block().previous(), attributes);
            }
            at.insertText(lines[i], runFormat(attributes));
        }
    }
    at.endEditBlock();
}

QJsonArray readDelta(const QTextDocument &document)
{
    // characterCount() includes the break of the last line, so the delta of a whole document ends
    // with "\n", as setDelta() expects it.
    return readDelta(document, 0, document.characterCount());
}

QJsonArray readDelta(const QTextDocument &document, int from, int to)
{
    QJsonArray delta;
    QString text;
    QJsonObject shared; // the text's attributes
    const auto add = [&delta](const QJsonValue &insert, const QJsonObject &attributes) {
        QJsonObject operation{{"insert", insert}};
        if (!attributes.isEmpty())
            operation["attributes"] = attributes;
        delta.append(operation);
    };
    const auto endText = [&] {
        if (!text.isEmpty())
            add(std::exchange(text, {}), shared);
    };
    const auto addText = [&](const QString &more, const QJsonObject &attributes) {
        // Text is collected for as long as the attributes stay the same, across lines too: two
        // plain lines come back as one insert, "a\nb\n". What was collected has to be added before
        // shared changes, because endText() uses it.
        if (attributes != shared)
            endText();
        shared = attributes;
        text += more;
    };
    for (const QTextBlock &line : linesIn(document, from, to)) {
        // The length includes the break, so end is the position of the break itself. For the line
        // "ab" at 0, the range 0 to 2 gives "ab" and 0 to 3 gives "ab\n".
        const int start = line.position(), end = start + line.length() - 1;
        for (const TextRun &run : runsIn(document, std::max(from, start), std::min(to, end))) {
            const QJsonObject attributes = attributesOf(run.format);
            if (isEmbed(run.format)) {
                endText();
                add(run.format.property(EmbedInsert).toJsonValue(), attributes);
            } else {
                addText(line.text().mid(run.from - start, run.to - run.from), attributes);
            }
        }
        if (end < to)
            addText("\n", attributesOf(line.blockFormat()));
    }
    endText();
    return delta;
}

QJsonObject commonAttributes(const QTextDocument &document, int from, int to)
{
    // Without a value means that nothing was seen yet, which an empty object couldn't tell from
    // nothing in common. The first attributes are taken whole and later ones only remove: bold and
    // link, then bold alone, leaves bold.
    std::optional<QJsonObject> text, line;
    const auto keepCommon = [](std::optional<QJsonObject> &common, const QJsonObject &attributes) {
        if (!common)
            common = attributes;
        for (const QString &name : common->keys()) {
            if (common->value(name) != attributes[name])
                common->remove(name);
        }
    };
    for (const TextRun &run : runsIn(document, from, to)) {
        if (!isEmbed(run.format))
            keepCommon(text, attributesOf(run.format));
    }
    for (const QTextBlock &block : linesIn(document, from, to))
        keepCommon(line, attributesOf(block.blockFormat()));
    // Attributes of the lines win over those of the text with the same name. `from` has to lie in
    // the document, as linesIn() then gives at least one line and line has a value.
    QJsonObject common = text.value_or(QJsonObject());
    for (auto kind = line->begin(); kind != line->end(); ++kind)
        common[kind.key()] = kind.value();
    return common;
}

QJsonObject withAttribute(QJsonObject attributes, const QString &name, const QJsonValue &value)
{
    if (value.isNull())
        attributes.remove(name);
    else
        attributes[name] = value;
    return attributes;
}

void setLineKind(const QTextDocument &document, int from, int to, const QString &name, const QJsonValue &value)
{
    for (const QTextBlock &line : linesIn(document, from, to)) {
        QJsonObject attributes = attributesOf(line.blockFormat());
        // A line has one kind at most, so all three go before the new one is set. Other attributes
        // stay: header 1 with align center, made a bullet list, keeps its align.
        for (const char *kind : {"header", "list", "blockquote"})
            attributes.remove(QLatin1String(kind));
        formatLine(line, withAttribute(attributes, name, value));
    }
}

void changeText(const QTextDocument &document, int from, int to, const std::function<QJsonObject(QJsonObject)> &change)
{
    for (const TextRun &run : runsIn(document, from, to)) {
        // runFormat() knows nothing of the object type and the insert, so an embed given such a
        // format would be lost.
        if (isEmbed(run.format))
            continue;
        // Made from a block, because a const document can't be given to a cursor directly. Only
        // formats change and no letters, so the positions of the later runs stay right.
        QTextCursor cursor(document.findBlock(run.from));
        cursor.setPosition(run.from);
        cursor.setPosition(run.to, QTextCursor::KeepAnchor);
        cursor.setCharFormat(runFormat(change(attributesOf(run.format))));
    }
}
