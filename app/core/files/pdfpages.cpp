/*
 * Lays out texts and draws them, with lines and pictures, into a PDF held in memory. Callers work
 * in points, while texts are measured and drawn in units of a twentieth of a point, so the
 * painter's scale is undone around each text. A PdfText collects paragraphs in one long document;
 * flow() gives it a page size, then draws it slice by slice with a footer under each. The
 * constructor begins the painter, and finish() ends it and must come last, since only then is the
 * file complete.
 */
#include "pdfpages.h"

#include <QAbstractTextDocumentLayout>
#include <QStringEncoder>
#include <QTextBlock>

// Texts are measured in twentieths of a point: fine enough for letters to stand where the typeface wants them.
constexpr int unitsPerPoint = 20;
constexpr qreal units(qreal points)
{
    return points * unitsPerPoint;
}

// Marks of our own on a block's format, from the range that Qt leaves to applications; setRoom()
// and draw() find their blocks by them.
enum { QuoteProperty = QTextFormat::UserProperty, HeadingProperty };

const QColor PdfPages::grey("#757575");
const QColor PdfPages::lineGrey("#E0E0E0");

// The size is in pixels, which here are units: 10 points become 200 pixels, whatever the
// resolution of a screen.
static QFont font(const PdfLetters &letters)
{
    QFont font("Inter");
    font.setPixelSize(qRound(units(letters.size)));
    font.setWeight(letters.bold ? QFont::DemiBold : QFont::Normal);
    // Not AbsoluteSpacing, which Qt multiplies by the file's resolution.
    font.setLetterSpacing(QFont::PercentageSpacing, letters.advance);
    // Inter would put other shapes in place of some signs, such as the colon of a time, and a reader of the file could
    // neither search nor copy them.
    font.setStyleStrategy(QFont::PreferNoShaping);
    return font;
}

static qreal textHeight(const PdfLetters &letters, const QString &text, qreal width)
{
    const QRectF room(0, 0, units(width), units(1000));
    return QFontMetricsF(font(letters)).boundingRect(room, Qt::TextWordWrap, text).height() / unitsPerPoint;
}

PdfText::PdfText()
{
    // A new document already holds one empty block. add() leaves it in front, and setRoom() uses
    // it as the space above the text.
    m_text.setDocumentMargin(0);
    m_text.setDefaultFont(font({}));
    // The same weight as DemiBold in font(), so bold parts of HTML match bold paragraphs.
    m_text.setDefaultStyleSheet("b { font-weight: 600 }");
}

QTextCursor PdfText::add(const Paragraph &paragraph)
{
    QTextCursor cursor(&m_text);
    cursor.movePosition(QTextCursor::End);
    QTextBlockFormat format;
    // Qt puts only the larger of two adjoining margins between blocks. With the earlier one added
    // in, both count: 6 below and 4 above give a top margin of 10, which wins over the 6.
    format.setTopMargin(cursor.blockFormat().bottomMargin() + units(paragraph.above));
    format.setBottomMargin(units(paragraph.below));
    format.setLeftMargin(units(paragraph.left));
    format.setRightMargin(units(paragraph.right));
    format.setLineHeight(140, QTextBlockFormat::ProportionalHeight);
    if (paragraph.hanging > 0) {
        // The first line begins left of the margin and the tab stop brings its text back to it:
        // with left and hanging both 12, a bullet stands at 0 and the text at 12.
        format.setTextIndent(-units(paragraph.hanging));
        format.setTabPositions({QTextOption::Tab(units(paragraph.hanging), QTextOption::LeftTab)});
    }
    if (paragraph.heading)
        format.setProperty(HeadingProperty, true);
    if (paragraph.quote)
        format.setProperty(QuoteProperty, true);
    QTextCharFormat letters;
    letters.setFont(font(paragraph.letters));
    letters.setForeground(paragraph.letters.color);
    cursor.insertBlock(format, letters);
    return cursor;
}

/// The page on which a block begins.
int PdfText::pageOf(const QTextBlock &block) const
{
    m_text.pageCount(); // has everything laid out, which Qt puts off
    const qreal top = m_text.documentLayout()->blockBoundingRect(block).top();
    // The first line decides, not the block's top, because the layout may push that line over the
    // edge. On pages 10000 high, a top of 9900 and a line at 150 give 10050, so page 1, counted
    // from 0.
    return int((top + block.layout()->lineAt(0).y()) / m_text.pageSize().height());
}

void PdfText::setRoom(const QSizeF &page, qreal top)
{
    // The page size comes first, since pageOf() divides by its height.
    m_text.setPageSize(page);
    QTextBlockFormat above;
    above.setLineHeight(top, QTextBlockFormat::FixedHeight);
    QTextCursor(&m_text).mergeBlockFormat(above);

    const auto isHeading = [](const QTextBlock &block) { return block.blockFormat().hasProperty(HeadingProperty); };
    // From top to bottom, because a break moves all that follows, and pageOf() must see later
    // headings where they stand by then. Of several headings in a row only the first gets the
    // break, which takes the others along.
    for (QTextBlock block = m_text.begin(); block.isValid(); block = block.next()) {
        if (!isHeading(block) || isHeading(block.previous()))
            continue;
        QTextBlock text = block.next();
        while (isHeading(text))
            text = text.next();
        if (!text.isValid() || pageOf(block) == pageOf(text))
            continue;
        QTextBlockFormat format;
        format.setPageBreakPolicy(QTextFormat::PageBreak_AlwaysBefore);
        QTextCursor(block).mergeBlockFormat(format);
    }
}

void PdfText::draw(QPainter &painter, int page) const
{
    // Pages lie below each other in one column, so page 2 starts at twice the page height and is
    // moved up by that much.
    const QRectF shown(QPointF(0, page * m_text.pageSize().height()), m_text.pageSize());
    painter.save();
    painter.translate(0, -shown.top());
    painter.setClipRect(shown);
    QAbstractTextDocumentLayout::PaintContext context;
    // Otherwise text without a colour of its own would take the application's, which can be light.
    context.palette.setColor(QPalette::Text, Qt::black);
    context.clip = shown;
    m_text.documentLayout()->draw(&painter, context);
    // Bars are filled for the quotes of all pages; the clip leaves those of this one.
    for (QTextBlock block = m_text.begin(); block.isValid(); block = block.next()) {
        if (!block.blockFormat().hasProperty(QuoteProperty))
            continue;
        const QRectF place = m_text.documentLayout()->blockBoundingRect(block);
        painter.fillRect(QRectF(0, place.top() - units(6), units(2), place.height() + units(12)), PdfPages::grey);
    }
    painter.restore();
}

PdfPages::PdfPages(const Paper &paper) : m_author(paper.author)
{
    m_writer.setResolution(72 * unitsPerPoint);
    m_writer.setPageLayout(QPageLayout(QPageSize(QPageSize::A4), paper.orientation, paper.margins, QPageLayout::Point));
    m_writer.setTitle(paper.title);
    // Room for what finish() writes in its place.
    m_writer.setCreator(QString(20 + 2 * m_author.size(), ' '));
    m_file.open(QIODevice::WriteOnly);
    if (!m_painter.begin(&m_writer))
        throw std::runtime_error("the PDF can't be begun");
    m_painter.scale(unitsPerPoint, unitsPerPoint);
}

QSizeF PdfPages::room() const
{
    return QSizeF(m_writer.width(), m_writer.height()) / unitsPerPoint;
}

qreal PdfPages::drawText(
    QPointF at, qreal width, const QString &text, const PdfLetters &letters, Qt::Alignment alignment, int lines)
{
    const QFont shape = font(letters);
    qreal height = textHeight(letters, text, width);
    // The rectangle gets lower and the painter cuts off what is beyond it, without an ellipsis.
    // Two lines with a spacing of 240 units leave 24 points.
    if (lines > 0)
        height = std::min(height, lines * QFontMetricsF(shape).lineSpacing() / unitsPerPoint);
    m_painter.save();
    m_painter.translate(at);
    m_painter.scale(1.0 / unitsPerPoint, 1.0 / unitsPerPoint);
    m_painter.setFont(shape);
    m_painter.setPen(letters.color);
    m_painter.drawText(QRectF(0, 0, units(width), units(height)), int(Qt::TextWordWrap | alignment), text);
    m_painter.restore();
    return height;
}

void PdfPages::drawPicture(const QRectF &place, const QImage &picture)
{
    // The largest part of the picture with the proportions of the place: for a square place, a
    // picture of 400 by 300 gives 300 by 300, centred from x = 50 to 350.
    QRectF shown(QPointF(), place.size().scaled(picture.size(), Qt::KeepAspectRatio));
    shown.moveCenter(QRectF(picture.rect()).center());
    m_painter.drawImage(place, picture, shown);
}

void PdfPages::flow(PdfText &text, qreal top, const QString &footer)
{
    const PdfLetters letters{.size = 7, .color = grey};
    const QSizeF page = room();
    const qreal width = page.width() - 40; // the number takes the rest
    const qreal height = textHeight(letters, footer, width);
    const qreal rule = page.height() - height - 4.6;
    text.setRoom(QSizeF(page.width(), rule - 10) * unitsPerPoint, units(top));
    // Counted before anything is drawn, as each page names the total. The first page is the
    // current one, so what was drawn above `top` stays.
    const int pages = text.m_text.pageCount();
    for (int page = 0; page < pages; ++page) {
        if (page > 0)
            newPage();
        m_painter.save();
        m_painter.scale(1.0 / unitsPerPoint, 1.0 / unitsPerPoint);
        text.draw(m_painter, page);
        m_painter.restore();
        // Inside the loop `page` is the index, so the width is asked from room() again.
        m_painter.fillRect(QRectF(0, rule, room().width(), 0.6), lineGrey);
        drawText({0, rule + 4.6}, width, footer, letters);
        const QString number = QString("%1 / %2").arg(page + 1).arg(pages);
        // Centred on the footer's height: beside a footer 17 high, a number 8.5 high starts 4.25
        // lower.
        drawText(
            {0, rule + 4.6 + (height - textHeight(letters, number, width)) / 2}, room().width(), number, letters, Qt::AlignRight);
    }
}

QByteArray PdfPages::finish()
{
    m_painter.end();
    // Qt names the program that made a file but no author. The file stays whole as long as its parts don't move.
    const QByteArray author =
        QByteArray(QStringEncoder(QStringEncoder::Utf16BE, QStringEncoder::Flag::WriteBom)(m_author)).toHex();
    const qsizetype start = m_pdf.indexOf("/Creator ("), size = m_pdf.indexOf(')', start) + 1 - start;
    // Padding with spaces keeps the old length, on which the file's table of byte offsets depends.
    // The author takes four hex digits for each UTF-16 unit and four for the byte order mark, so 7
    // letters need 32.
    m_pdf.replace(start, size, ("/Author <" + author + "> /Creator (Tavello)").leftJustified(size));
    return m_pdf;
}
