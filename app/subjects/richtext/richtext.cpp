/*
 * Edits a QTextDocument whose content goes in and out as a delta: load fills the document, delta
 * and json read it back, and before start the values wait in m_delta and m_plainText. Edits go
 * through change, which makes each one undo step and sets m_changing, so that they don't pass for
 * typing. m_typing holds formats for the next typed text that differ from those at the caret,
 * until the caret moves. Changes of content or size start m_moved, after which place works out
 * where embeds, bullets, numbers and quotes stand. Bold, sizes and colours are drawn by
 * highlightBlock over the document, apart from its own formats.
 */
#include "richtext.h"

#include "htmldelta.h"
#include "names.h"

#include <QAbstractTextDocumentLayout>
#include <QClipboard>
#include <QFontMetricsF>
#include <QGuiApplication>
#include <QJsonDocument>
#include <QMimeData>
#include <QScopedValueRollback>
#include <QTextBlock>
#include <QTextDocumentFragment>

using namespace std::chrono_literals;

static const QString clipboardType = "application/x-delta+json";

/// Where a text was copied last. The pictures of a message that isn't sent yet are known there alone.
static QPointer<const RichText> copiedFrom;

EditorImageEmbed PlacedEmbed::image() const
{
    // When the embed can't be read as a stored image, its width is still known and the rest keeps
    // its defaults.
    return storedImageFromEmbed(embed).value_or(EditorImageEmbed{.width = readEmbedWidthPercent(embed.data)});
}

RichText::RichText(QObject *parent) : QSyntaxHighlighter(parent)
{
    // Starting it again while it runs doesn't add a second timeout, so many changes in a row lead
    // to one call of place.
    m_moved.setSingleShot(true);
    connect(&m_moved, &QTimer::timeout, this, &RichText::place);
    m_pause.setSingleShot(true);
    // After a second without changes, what is written next can be undone on its own.
    m_pause.setInterval(1s);
    connect(&m_pause, &QTimer::timeout, this, &RichText::beginStep);
    connect(this, &RichText::lookChanged, this, [this] {
        const QScopedValueRollback quiet(m_changing, true);
        rehighlight();
    });
    connect(this, &RichText::selectionChanged, this, [this] {
        // The selection may be reported before start has set a document.
        if (document())
            caretMoved();
    });
}

void RichText::start(QQuickTextDocument *target)
{
    setDocument(target->textDocument());
    // From here on the layout asks intrinsicSize how much room an embed takes.
    document()->documentLayout()->registerHandler(QTextFormat::ImageObject, this);
    // Or the text area would draw an empty picture as large as the embed.
    document()->addResource(QTextDocument::ImageResource, QUrl(EmbedImage), QImage());
    connect(
        document()->documentLayout(), &QAbstractTextDocumentLayout::documentSizeChanged, &m_moved, qOverload<>(&QTimer::start));
    connect(document(), &QTextDocument::contentsChange, this, [this](int from, int removed, int added) {
        // Where the new text ends, with m_from and m_to still as before the change. If one letter
        // replaces the selection from 5 to 8, this is 8 + 1 - 3 = 6, and the run from 5 to 6 is
        // new.
        const int end = m_to + added - removed;
        // An input method says that its whole line has changed, with the break.
        if (!m_changing && m_typing && end > m_from && (from == m_from || from + added > end))
            m_typed = {m_from, end, runFormat(*m_typing)};
    });
    connect(document(), &QTextDocument::contentsChanged, this, [this] {
        if (!document()->isUndoRedoEnabled()) // it is being loaded
            return;
        // Done here and not in contentsChange, where the document is still in the middle of its
        // change.
        if (m_typed)
            formatTyped();
        m_moved.start();
        m_pause.start();
        const bool modified = document()->isModified();
        // A change that leaves the document unmodified, and found it so, isn't reported.
        if (std::exchange(m_modified, modified) || modified) // or undone again
            Q_EMIT edited();
    });
    load();
}

static bool isBlank(const QJsonArray &delta)
{
    // An embed counts as content, and so does a single space.
    return std::none_of(delta.begin(), delta.end(),
        [](const QJsonValue &operation) { return operation["insert"].isObject() || !operation["insert"].toString().isEmpty(); });
}

bool RichText::isWritten() const
{
    // Loading clears the undo steps, so one that is there comes from a change made since.
    return document() && document()->isUndoAvailable();
}

void RichText::load()
{
    if (!document())
        return;
    const QScopedValueRollback quiet(m_changing, true);
    const QFont font = document()->defaultFont();
    QTextBlockFormat line;
    // Qt adds this distance to the font's own height. With a factor of 1.5, a font of 16 pixels
    // and a height of 19, it is 24 - 19 = 5. The font needs its size in pixels, as pixelSize is -1
    // for one set in points.
    line.setLineHeight(m_lineHeight * font.pixelSize() - QFontMetricsF(font).height(), QTextBlockFormat::LineDistanceHeight);
    // Switching this off and on empties the undo steps, so nobody can undo the loading. It also
    // tells the contentsChanged handler to keep quiet.
    document()->setUndoRedoEnabled(false);
    QTextCursor(document()).setBlockFormat(line);
    // The plain text stands in when the delta has nothing to show.
    const QJsonArray delta = isBlank(m_delta) ? QJsonArray{QJsonObject{{"insert", m_plainText}}} : m_delta;
    // A long text is cut just for reading. An editable one has to be whole, since delta() reads
    // the document back and the rest would be lost.
    const QJsonArray shown = m_readOnly ? beginningOf(delta, 2 * longestRead) : delta;
    m_isCut = shown != delta;
    ::setDelta(*document(), shown);
    document()->setUndoRedoEnabled(true);
    beginStep();
    place(); // at once: in a list, heights that come later make everything jump
    // The old positions may lie behind the end of the new text.
    Q_EMIT selected(0, 0);
}

void RichText::takeOver(const QString &json, const QString &plainText)
{
    const QString before = document() ? document()->toPlainText() : QString();
    // Taken before the loading, which moves the selection to the start.
    const int place = m_to;
    setJson(json);
    setPlainText(plainText);
    if (!document())
        return;
    const QString now = document()->toPlainText();
    // How many letters at the beginning are the same in both texts.
    const int same = int(std::ranges::mismatch(before, now).in1 - before.begin());
    // A caret within that part stays. One behind it moves with the length: in "abc def" at 7, when
    // "abc xy def" comes, 4 letters are the same and it goes to 3 + 7 = 10. It never goes in front
    // of the first difference.
    const int kept = same >= place ? place : std::max(same, int(now.size() - before.size()) + place);
    Q_EMIT selected(kept, kept);
}

QJsonArray RichText::delta() const
{
    return document() ? readDelta(*document()) : m_delta;
}

void RichText::setDelta(const QJsonArray &delta)
{
    // m_delta is what was set last, not what has been written since. After writing, even the same
    // value is loaded again and replaces it.
    if (delta == m_delta && !isWritten())
        return; // what is selected there stays so
    m_delta = delta;
    load();
}

QString RichText::json() const
{
    return QJsonDocument(delta()).toJson(QJsonDocument::Compact);
}

QString RichText::plainText() const
{
    if (!document())
        return m_plainText;
    // Embeds are characters of the document, but no text. Spaces and breaks at the end go too,
    // those at the beginning stay.
    QString text = document()->toPlainText().remove(QChar::ObjectReplacementCharacter);
    while (!text.isEmpty() && text.back().isSpace())
        text.chop(1);
    return text;
}

void RichText::setPlainText(const QString &text)
{
    if (text == m_plainText && !isWritten())
        return;
    m_plainText = text;
    // The delta goes before the plain text, which is then just kept.
    if (isBlank(m_delta))
        load();
}

void RichText::setReadOnly(bool readOnly)
{
    m_readOnly = readOnly;
    // The document has just the beginning, so the whole must be there before anything is written
    // or read back.
    if (m_isCut && !readOnly)
        load();
}

void RichText::beginStep()
{
    // Qt joins typed letters into one undo step as long as the document counts as modified.
    // Without the flag, the next change starts a new step.
    document()->setModified(false);
    m_modified = false;
}

/// Changes the selection, in one step that can be undone.
template <class Change> void RichText::change(Change change)
{
    const QScopedValueRollback quiet(m_changing, true);
    QTextCursor selection = cursor();
    // The document reports the change when the block ends, so quiet must last longer than the
    // block.
    selection.beginEditBlock();
    change(selection);
    selection.endEditBlock();
    readFormats();
}

QTextCursor RichText::cursor() const
{
    QTextCursor cursor(document());
    cursor.setPosition(m_from);
    cursor.setPosition(m_to, QTextCursor::KeepAnchor);
    return cursor;
}

QJsonObject RichText::typing() const
{
    QTextCursor caret(document());
    caret.setPosition(m_from);
    // Without formats chosen for typing, those of the letter before the caret go on, as Qt does
    // it; at the start of a line, those of the letter behind it.
    return m_typing.value_or(attributesOf(caret.charFormat()));
}

void RichText::caretMoved()
{
    // Formats chosen at the old place don't go along to the new one.
    m_typing.reset();
    const QJsonObject attributes = typing();
    int linked = 0;
    // What is typed at the edge of a link or beside an embed is no part of it.
    for (const TextRun &run : runsIn(*document(), std::max(0, m_from - 1), m_from + 1)) {
        // Set to no formats rather than reset, as an unset value would take those of the embed.
        if (isEmbed(run.format))
            m_typing = QJsonObject();
        else if (attributesOf(run.format)["link"] == attributes["link"])
            linked += run.to - run.from;
    }
    // A link goes on only if the characters on both sides of the caret belong to it. At its end,
    // linked is 1, and the link is left out.
    if (attributes.contains("link") && linked < 2)
        m_typing = withAttribute(attributes, "link", QJsonValue::Null);
    readFormats();
}

void RichText::readFormats()
{
    QJsonObject formats = commonAttributes(*document(), m_from, m_to);
    // Without a selection, the formats of what will be typed go over those that stand there.
    if (m_from == m_to) {
        const QJsonObject next = typing();
        for (auto format = next.begin(); format != next.end(); ++format)
            formats[format.key()] = format.value();
    }
    // The exchange gives the old formats, so the signal comes just when something differs.
    if (std::exchange(m_formats, formats) != formats)
        Q_EMIT formatsChanged();
}

/// What an input method writes, such as a letter with its accent, comes without asking.
void RichText::formatTyped()
{
    // Emptied first, as the change below brings contentsChanged again, which would come back here.
    const TextRun run = *std::exchange(m_typed, {});
    const QScopedValueRollback quiet(m_changing, true);
    QTextCursor typed(document());
    typed.setPosition(run.from);
    typed.setPosition(run.to, QTextCursor::KeepAnchor);
    // Writing and formatting are undone together.
    typed.joinPreviousEditBlock();
    typed.setCharFormat(run.format);
    typed.endEditBlock();
    caretMoved();
}

void RichText::step(void (QTextDocument::*way)(QTextCursor *))
{
    const QScopedValueRollback quiet(m_changing, true); // or what comes back would pass for typed
    QTextCursor changed(document());
    (document()->*way)(&changed);
    // Qt puts the cursor where something came back or went, so the person sees what has changed.
    Q_EMIT selected(changed.position(), changed.position());
}

void RichText::formatText(const QString &name, const QJsonValue &value)
{
    const auto format = [&](const QJsonObject &attributes) { return withAttribute(attributes, name, value); };
    if (m_from < m_to)
        return change([&](const QTextCursor &) { changeText(*document(), m_from, m_to, format); });
    // Nothing to change yet: the choice waits for what is typed next, and the document stays as it
    // is.
    m_typing = format(typing());
    readFormats();
}

void RichText::formatLines(const QString &name, const QJsonValue &value)
{
    change([&](const QTextCursor &) { setLineKind(*document(), m_from, m_to, name, value); });
}

void RichText::clearFormats()
{
    const auto plain = [](const QJsonObject &attributes) {
        // A link is content rather than a look, so it stays.
        return attributes.contains("link") ? QJsonObject{{"link", attributes["link"]}} : QJsonObject();
    };
    // The lines below lose their kind in either case, even without a selection.
    if (m_from == m_to)
        m_typing = plain(typing());
    change([&](const QTextCursor &) {
        changeText(*document(), m_from, m_to, plain);
        setLineKind(*document(), m_from, m_to, {}, QJsonValue::Null);
    });
}

bool RichText::type(const QString &text)
{
    // False leaves the writing to the text area, which is enough when no other formats are chosen.
    // Control characters, such as that of a backspace, aren't text to insert either.
    if (!m_typing || text.isEmpty() || !text[0].isPrint())
        return false;
    change([&](QTextCursor &selection) { selection.insertText(text, runFormat(*m_typing)); });
    return true;
}

void RichText::startLine()
{
    change([this](QTextCursor &caret) {
        caret.removeSelectedText();
        // Read after the removal, which may have joined several lines.
        const QString kind = lineKind(attributesOf(caret.blockFormat()));
        const bool first = caret.atBlockStart(), last = caret.atBlockEnd();
        if (first && last && !kind.isEmpty()) // an empty line ends a list
            return setLineKind(*document(), caret.position(), caret.position(), {}, QJsonValue::Null);
        // The new line takes over the kind of the old one, so a list goes on.
        caret.insertBlock(caret.blockFormat(), runFormat(typing()));
        // A heading is a single line: the new one, behind it or in front of it, is none.
        const int added = last ? caret.position() : caret.position() - 1;
        // At the end of the heading "Plan", the caret goes from 4 to 5, and the line there becomes
        // plain. At its beginning, the text moves down with the caret to 1, and the empty line
        // left at 0 becomes plain. A heading split in the middle stays one in both parts.
        if (kind.startsWith('h') && (first || last))
            setLineKind(*document(), added, added, {}, QJsonValue::Null);
    });
}

bool RichText::endLineKind()
{
    const QTextCursor caret = cursor();
    // False means that nothing was done: there is a selection, the caret isn't at the start, or
    // the line is a plain one.
    if (caret.hasSelection() || !caret.atBlockStart() || lineKind(attributesOf(caret.blockFormat())).isEmpty())
        return false;
    formatLines({}, QJsonValue::Null);
    return true;
}

void RichText::copy() const
{
    if (m_from == m_to)
        return;
    auto *data = new QMimeData;
    // For other programs, without the characters that stand for embeds. The delta beside it keeps
    // embeds and formats.
    data->setText(cursor().selection().toPlainText().remove(QChar::ObjectReplacementCharacter));
    data->setData(clipboardType, QJsonDocument(readDelta(*document(), m_from, m_to)).toJson());
    // The clipboard owns the data from here on.
    QGuiApplication::clipboard()->setMimeData(data);
    copiedFrom = this;
}

void RichText::cut()
{
    copy();
    change([](QTextCursor &selection) { selection.removeSelectedText(); });
}

void RichText::paste()
{
    const QMimeData *data = QGuiApplication::clipboard()->mimeData();
    if (!data)
        return;
    QJsonArray delta;
    for (const QJsonValue &operation : QJsonDocument::fromJson(data->data(clipboardType)).array()) {
        // Text gives an empty object here, and so passes on unchanged.
        const QJsonObject embed = operation["insert"].toObject();
        // A text that takes no external videos gets a link in place of one.
        if (const QJsonValue video = embed["external_video"]; !m_externalVideos && video.isObject()) {
            QString link = video["original_url"].toString();
            if (!isAllowedLinkUrl(link))
                link = video["embed_url"].toString();
            delta.append(QJsonObject{{"insert", link}, {"attributes", QJsonObject{{"link", link}}}});
        } else if (copiedFrom == this || !embed.contains("forum_local_image")) {
            delta.append(operation);
        }
    }
    // From the richest to the plainest: the own delta, then HTML, then text. HTML without any text
    // gives an empty delta and so leads on to the plain text.
    if (delta.isEmpty() && data->hasHtml())
        delta = convertHtmlToDelta(data->html());
    const QString text = data->text().remove('\r');
    if (delta.isEmpty() && text.isEmpty()) // a picture, for instance
        return;
    change([&](QTextCursor &selection) {
        selection.removeSelectedText();
        if (delta.isEmpty())
            selection.insertText(text, runFormat(typing()));
        else
            insertDelta(selection, delta);
    });
}

LinkedText RichText::link() const
{
    LinkedText found{.from = m_from, .to = m_to};
    // A word selected with the spaces around it becomes a link without them.
    while (found.from < found.to && document()->characterAt(found.from).isSpace())
        ++found.from;
    while (found.from < found.to && document()->characterAt(found.to - 1).isSpace())
        --found.to;

    // A link may have several formats, and so several runs.
    const QTextBlock line = document()->findBlock(m_from);
    LinkedText link;
    for (const TextRun &run : runsIn(*document(), line.position(), line.position() + line.length())) {
        const QString url = attributesOf(run.format)["link"].toString();
        // Runs with the same address in a row count as one link: its start stays, and its end
        // moves on with each run.
        if (url != link.url)
            link = {.from = run.from, .url = url};
        link.to = run.to;
        // The whole link is meant when the selection lies within it. The edges count, so a caret
        // right behind the link finds it too.
        if (!url.isEmpty() && link.from <= m_from && m_to <= link.to)
            found = link;
    }
    QTextCursor text(document());
    text.setPosition(found.from);
    text.setPosition(found.to, QTextCursor::KeepAnchor);
    found.text = text.selectedText().replace(QChar::ParagraphSeparator, ' ').remove(QChar::ObjectReplacementCharacter);
    return found;
}

void RichText::setLink(const LinkedText &place, const QString &text, const QString &url)
{
    // Without an address, the link is taken away.
    const QJsonValue target = url.isEmpty() ? QJsonValue::Null : QJsonValue(url);
    const auto format = [&](const QJsonObject &attributes) { return withAttribute(attributes, "link", target); };
    // Read before the change, which may replace these runs.
    const QList<TextRun> before = runsIn(*document(), place.from, place.to);
    int end = 0;
    change([&](QTextCursor &selection) {
        // Without a selection the whole link goes, otherwise just the part that is selected.
        if (url.isEmpty())
            return m_from == m_to ? changeText(*document(), place.from, place.to, format)
                                  : changeText(*document(), m_from, m_to, format);
        selection.setPosition(place.from);
        selection.setPosition(place.to, QTextCursor::KeepAnchor);
        // Unchanged text keeps its formats, of which it may have several. New text takes those of
        // the first run, or those for typing where there was none.
        if (text == place.text.trimmed())
            changeText(*document(), place.from, place.to, format);
        else
            selection.insertText(text, runFormat(format(before.isEmpty() ? typing() : attributesOf(before[0].format))));
        end = selection.selectionEnd();
    });
    if (!url.isEmpty())
        Q_EMIT selected(end, end); // writing goes on behind it
}

void RichText::insert(const RichTextEmbed &embed)
{
    // An embed that is selected alone gives its place to the new one, without any new lines.
    if (const int end = m_to; end == m_from + 1 && document()->characterAt(m_from) == QChar::ObjectReplacementCharacter) {
        replace(m_from, embed);
        return Q_EMIT selected(end, end);
    }
    // It gets a line of its own.
    change([&](QTextCursor &selection) {
        selection.removeSelectedText();
        // Asked before the insertions, which move the caret.
        const bool last = selection.atBlockEnd();
        // The text in front of the caret is cut off into a line of its own, whose break carries
        // the kind that the line had.
        if (!selection.atBlockStart())
            insertDelta(selection, {QJsonObject{{"insert", "\n"}, {"attributes", attributesOf(selection.blockFormat())}}});
        insertDelta(selection, {QJsonObject{{"insert", QJsonObject{{embed.type, embed.data}}}}});
        // With nothing behind it, the embed's own line just loses its kind. Otherwise one more
        // break moves the rest of the text below it.
        if (last)
            setLineKind(*document(), selection.position(), selection.position(), {}, QJsonValue::Null);
        else
            insertDelta(selection, {QJsonObject{{"insert", "\n"}}});
    });
}

void RichText::remove(const PlacedEmbed &embed)
{
    // change works on m_from and m_to, so whoever gets this signal must have set them before it
    // returns. Otherwise something else would be removed.
    Q_EMIT selected(embed.position, embed.position + 1);
    change([](QTextCursor &selection) { selection.removeSelectedText(); });
}

void RichText::setImageWidth(const PlacedEmbed &image, int percent)
{
    QJsonObject data = image.embed.data;
    data["width"] = percent;
    replace(image.position, {image.embed.type, data});
}

void RichText::replace(int position, const RichTextEmbed &embed)
{
    Q_EMIT selected(position, position + 1);
    change([&](QTextCursor &selection) {
        QTextCharFormat format = selection.charFormat();
        // Just the content is exchanged. The character keeps its other properties, among them
        // EmbedId, so its room in m_rooms still holds.
        format.setProperty(EmbedInsert, QJsonValue(QJsonObject{{embed.type, embed.data}}));
        selection.setCharFormat(format);
    });
}

void RichText::setRoom(const PlacedEmbed &embed, QSizeF size)
{
    // The same size again would lay everything out for nothing.
    if (std::exchange(m_rooms[embed.id], size) == size)
        return;
    // The signal below names a character as replaced, which could pass for typing over a selected
    // embed.
    const QScopedValueRollback quiet(m_changing, true);
    document()->markContentsDirty(embed.position, 1);
    // The text area must look at its height again, and draw what lies below where that is now.
    QMetaObject::invokeMethod(document(), "imagesLoaded");
    Q_EMIT document()->contentsChange(embed.position, 1, 1);
    Q_EMIT roomChanged();
}

QSizeF RichText::intrinsicSize(QTextDocument *, int position, const QTextFormat &format)
{
    // Until setRoom has told the size, a single pixel holds the place.
    const QSizeF size = m_rooms.value(format.property(EmbedId).toString(), {1, 1});
    // Text never stands beside an embed, whose own line would be as tall.
    const bool alone = document()->findBlock(position).length() == 2;
    // An embed and the break make a length of 2. With more in the line, the embed takes nearly the
    // whole width, so that the text goes to another row.
    return alone ? size : QSizeF(document()->textWidth() - 1, size.height());
}

/// The row of a line that its bullet or number stands at. Embeds lie above what the line is.
static QTextLine firstRowOfText(const QTextBlock &line)
{
    const QTextLayout &rows = *line.layout();
    int row = 0;
    // Goes past the rows that begin with an embed, but not past the last one. For an embed with
    // text below it this gives row 1, for an embed alone row 0.
    while (row + 1 < rows.lineCount() && line.text()[rows.lineAt(row).textStart()] == QChar::ObjectReplacementCharacter)
        ++row;
    return rows.lineAt(row);
}

void RichText::place()
{
    document()->documentLayout()->documentSize(); // has everything laid out
    QList<PlacedEmbed> videos, images;
    QList<LineMark> marks;
    int number = 0;
    bool quoted = false;
    for (QTextBlock line = document()->begin(); line.isValid(); line = line.next()) {
        const QString kind = lineKind(attributesOf(line.blockFormat()));
        const QPointF corner = line.layout()->position();
        const QTextLine first = firstRowOfText(line);
        const QString id = QString::number(line.blockNumber());
        // Any other line between sets it back, so the next ordered list begins with 1 again.
        number = kind == "ordered" ? number + 1 : 0;
        if (kind == "ordered" || kind == "bullet")
            marks.append(
                {id, number ? QString("%1.").arg(number) : "•", corner + QPointF(first.x(), first.y() + first.ascent())});
        else if (kind == "blockquote" && (!quoted || first.lineNumber() > 0))
            marks.append({id, {}, corner + QPointF(0, first.y())});
        // Quoted lines in a row share one mark. A line with an embed above its text starts a new
        // one, which begins below the embed.
        quoted = kind == "blockquote";
        if (quoted)
            marks.last().height = corner.y() + line.layout()->boundingRect().height() - marks.last().start.y();

        for (auto run = line.begin(); !run.atEnd(); ++run) {
            const QTextCharFormat format = run.fragment().charFormat();
            if (!isEmbed(format))
                continue;
            const int position = run.fragment().position();
            const QTextLine row = line.layout()->lineForTextPosition(position - line.position());
            const QString embedId = format.property(EmbedId).toString();
            // An embed stands on the baseline of its row, so its top is that less its height.
            const QPointF at(0, row.y() + row.ascent() - m_rooms.value(embedId).height());
            const QJsonObject insert = format.property(EmbedInsert).toJsonValue().toObject();
            // The insert is an object with the type as its key, as replace writes it.
            const QString type = insert.keys().value(0);
            const bool isImage = type == "tvlo_image" || type == "forum_local_image";
            (isImage ? images : videos).append({embedId, position, corner + at, {type, insert[type].toObject()}});
        }
    }
    m_videos.set(videos);
    m_images.set(images);
    m_lineMarks.set(marks);
}

void RichText::highlightBlock(const QString &)
{
    // Factors of the default font size: at 15 pixels, "h1" gives 21, "small" 13 and "large" 19.
    static const QHash<QString, qreal> sizes{
        {"h1", 1.4}, {"h2", 1.2}, {"h3", 1.07}, {"small", 13 / 15.}, {"large", 19 / 15.}, {"huge", 1.6}};
    const QString kind = lineKind(attributesOf(currentBlock().blockFormat()));
    const bool isHeading = kind.startsWith('h');
    for (auto run = currentBlock().begin(); !run.atEnd(); ++run) {
        const QTextCharFormat format = run.fragment().charFormat();
        const QJsonObject attributes = attributesOf(format);
        // Plain text in a plain line looks right already.
        if (kind.isEmpty() && attributes.isEmpty())
            continue;
        QTextCharFormat look;
        if (isHeading || attributes["bold"] == true)
            look.setFontWeight(QFont::Bold);
        look.setFontItalic(attributes["italic"] == true);
        look.setFontUnderline(attributes["underline"] == true || format.isAnchor());
        // A size given to the text goes before that of its heading, and without either the factor
        // is 1.
        const qreal size = sizes.value(attributes["size"].toString(), sizes.value(kind, 1));
        look.setProperty(QTextFormat::FontPixelSize, qRound(size * document()->defaultFont().pixelSize()));
        // Within a quote, a link still has the colour of links.
        if (format.isAnchor())
            look.setForeground(m_linkColor);
        else if (kind == "blockquote")
            look.setForeground(m_quoteColor);
        // The layout counts from the start of the line, the fragment from that of the document.
        setFormat(run.fragment().position() - currentBlock().position(), run.fragment().length(), look);
    }
}

#include "moc_richtext.cpp"
