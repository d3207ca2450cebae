#include "legalpdf.h"

#include "clock.h"
#include "config.h"
#include "dates.h"
#include "legaltext.h"
#include "outside.h"
#include "replacefile.h"

#include <QAbstractTextDocumentLayout>
#include <QBuffer>
#include <QCryptographicHash>
#include <QPainter>
#include <QPdfWriter>
#include <QRegularExpression>
#include <QTextBlock>
#include <QTextDocument>

namespace {

// Everything is measured in twentieths of a point: fine enough for letters to stand where the typeface wants them.
constexpr int unitsPerPoint = 20;
constexpr qreal points(qreal size)
{
    return size * unitsPerPoint;
}

const QColor grey("#757575");
const QColor lineGrey("#E0E0E0");
const QMarginsF pageMargins(48, 44, 48, 44);

QFont inter(qreal size, QFont::Weight weight = QFont::Normal)
{
    QFont font("Inter");
    font.setPixelSize(qRound(points(size)));
    font.setWeight(weight);
    // Inter would put other shapes in place of some signs, such as the colon of a time, and a reader of the file could
    // neither search nor copy them.
    font.setStyleStrategy(QFont::PreferNoShaping);
    return font;
}

const QFont &smallPrint()
{
    static const QFont font = inter(7);
    return font;
}

qreal textHeight(const QFont &font, const QString &text, qreal width)
{
    return QFontMetricsF(font).boundingRect(QRectF(0, 0, width, points(1000)), Qt::TextWordWrap, text).height();
}

/// Sets one legal document on pages. Its text flows through the room that header and footer leave.
class LegalPages {
public:
    explicit LegalPages(const LegalDocument &document);

    QByteArray write();

private:
    enum { QuoteProperty = QTextFormat::UserProperty, HeadingProperty };

    QTextCursor addBlock(const QFont &font, qreal above, qreal below, qreal left = 0, qreal right = 0);
    void addText(const LegalBlock &block);
    void addProof();
    void keepHeadingsWithTheirText();
    qreal headerHeight() const;
    int pageOf(const QTextBlock &block) const;
    void drawHeader(QPainter &painter) const;
    void drawText(QPainter &painter, int page) const;
    void drawFooter(QPainter &painter, int page) const;

    const LegalDocument &m_document;
    const bool m_spanish = m_document.language == "es";
    const QString m_fingerprint;
    QString m_languageLine;
    QString m_footer;
    qreal m_width = 0;
    qreal m_footerHeight = 0;
    QTextDocument m_text;
    QByteArray m_pdf;
    QBuffer m_file{&m_pdf};
    QPdfWriter m_writer{&m_file};
};

LegalPages::LegalPages(const LegalDocument &document)
    : m_document(document),
      m_fingerprint(QCryptographicHash::hash(document.content.toUtf8(), QCryptographicHash::Sha256).toHex())
{
    m_writer.setResolution(72 * unitsPerPoint);
    m_writer.setPageSize(QPageSize(QPageSize::A4));
    m_writer.setPageMargins(pageMargins, QPageLayout::Point);
    m_writer.setTitle(document.title);
    m_writer.setCreator("Tavello");
    m_width = m_writer.width();

    m_languageLine = (m_spanish ? "Versión %1 · Español" : "Version %1 · English");
    m_languageLine = m_languageLine.arg(document.version);
    m_footer = QString(
        m_spanish ? "%1 · v%2 · huella %3 · copia emitida el %4" : "%1 · v%2 · fingerprint %3 · copy issued on %4")
                   .arg(document.title, document.version, m_fingerprint.left(16), formatLocalDateTime(Clock::now()));
    m_footerHeight = points(4.6) + textHeight(smallPrint(), m_footer, m_width - points(40));

    m_text.setDocumentMargin(0);
    m_text.setDefaultFont(inter(10));
    m_text.setDefaultStyleSheet("b { font-weight: 600 }");
    m_text.setPageSize(QSizeF(m_width, m_writer.height() - m_footerHeight - points(10)));
    QTextBlockFormat roomForHeader;
    roomForHeader.setLineHeight(headerHeight() + points(6), QTextBlockFormat::FixedHeight);
    QTextCursor(&m_text).setBlockFormat(roomForHeader);
    for (const LegalBlock &block : parseLegalText(document.content))
        addText(block);
    addProof();
    keepHeadingsWithTheirText();
}

QTextCursor LegalPages::addBlock(const QFont &font, qreal above, qreal below, qreal left, qreal right)
{
    QTextCursor cursor(&m_text);
    cursor.movePosition(QTextCursor::End);
    QTextBlockFormat format;
    format.setTopMargin(cursor.blockFormat().bottomMargin() + points(above));
    format.setBottomMargin(points(below));
    format.setLeftMargin(points(left));
    format.setRightMargin(points(right));
    format.setLineHeight(140, QTextBlockFormat::ProportionalHeight);
    QTextCharFormat letters;
    letters.setFont(font);
    cursor.insertBlock(format, letters);
    return cursor;
}

void LegalPages::addText(const LegalBlock &block)
{
    const auto mark = [](QTextCursor cursor, int property) {
        QTextBlockFormat format;
        format.setProperty(property, true);
        cursor.mergeBlockFormat(format);
    };
    switch (block.kind) {
    case LegalBlock::Title:
    case LegalBlock::Heading: {
        const bool title = block.kind == LegalBlock::Title;
        QTextCursor cursor = addBlock(inter(title ? 11.5 : 10.5, QFont::DemiBold), title ? 12 : 8, title ? 6 : 4);
        cursor.insertText(LegalText::plain(block.text));
        mark(cursor, HeadingProperty);
        break;
    }
    case LegalBlock::Quote: {
        QTextCursor cursor = addBlock(inter(10), 12, 12, 12, 10);
        cursor.insertHtml(block.text);
        mark(cursor, QuoteProperty);
        break;
    }
    case LegalBlock::List:
        for (int i = 0; i < block.items.size(); ++i) {
            QTextCursor cursor = addBlock(inter(10), 0, 4, 28);
            QTextBlockFormat format;
            format.setTextIndent(-points(18));
            format.setTabPositions({QTextOption::Tab(points(18), QTextOption::LeftTab)});
            cursor.mergeBlockFormat(format);
            cursor.insertText(LegalText::itemMark(i) + '\t');
            cursor.insertHtml(block.items[i]);
        }
        break;
    case LegalBlock::Paragraph:
        addBlock(inter(10), 0, 6).insertHtml(block.text);
    }
}

void LegalPages::addProof()
{
    const QString fingerprint =
        m_spanish ? "Huella completa del texto (SHA-256): " : "Full text fingerprint (SHA-256): ";
    addBlock(smallPrint(), 16, 2).insertText(fingerprint + m_fingerprint);
    addBlock(smallPrint(), 0, 0)
        .insertText("Tavello — An Zorvek Company · " + config().makerName + " · " + config().contactAddress);
    QTextCharFormat format;
    format.setForeground(grey);
    QTextCursor cursor(m_text.lastBlock().previous());
    cursor.movePosition(QTextCursor::End, QTextCursor::KeepAnchor);
    cursor.mergeCharFormat(format);
}

/// The page on which a block begins.
int LegalPages::pageOf(const QTextBlock &block) const
{
    m_text.pageCount(); // has everything laid out, which Qt puts off
    const qreal top = m_text.documentLayout()->blockBoundingRect(block).top();
    return int((top + block.layout()->lineAt(0).y()) / m_text.pageSize().height());
}

void LegalPages::keepHeadingsWithTheirText()
{
    const auto isHeading = [](const QTextBlock &block) { return block.blockFormat().hasProperty(HeadingProperty); };
    for (QTextBlock block = m_text.begin(); block.isValid(); block = block.next()) {
        if (!isHeading(block) || isHeading(block.previous()))
            continue;
        QTextBlock text = block.next();
        while (isHeading(text))
            text = text.next();
        if (pageOf(block) == pageOf(text))
            continue;
        QTextBlockFormat format;
        format.setPageBreakPolicy(QTextFormat::PageBreak_AlwaysBefore);
        QTextCursor(block).mergeBlockFormat(format);
    }
}

qreal LegalPages::headerHeight() const
{
    const qreal brand = QFontMetricsF(inter(13, QFont::DemiBold)).horizontalAdvance("Tavello");
    return textHeight(inter(16, QFont::DemiBold), m_document.title, m_width - brand - points(16)) + points(4) +
        textHeight(inter(9), m_languageLine, m_width) + points(8 + 0.6 + 6);
}

void LegalPages::drawHeader(QPainter &painter) const
{
    const QFont brand = inter(13, QFont::DemiBold);
    const qreal brandWidth = QFontMetricsF(brand).horizontalAdvance("Tavello");
    const QRectF room(0, 0, m_width, headerHeight());
    painter.setPen(Qt::black);
    painter.setFont(inter(16, QFont::DemiBold));
    painter.drawText(room.adjusted(0, 0, -brandWidth - points(16), 0), Qt::TextWordWrap, m_document.title);
    painter.setFont(brand);
    painter.drawText(room, Qt::AlignRight, "Tavello");
    painter.setPen(grey);
    painter.setFont(inter(9));
    const qreal rule = room.height() - points(6.6);
    painter.drawText(room.adjusted(0, 0, 0, -points(14.6)), Qt::AlignBottom, m_languageLine);
    painter.fillRect(QRectF(0, rule, m_width, points(0.6)), lineGrey);
}

void LegalPages::drawText(QPainter &painter, int page) const
{
    const QRectF shown(QPointF(0, page * m_text.pageSize().height()), m_text.pageSize());
    painter.save();
    painter.translate(0, -shown.top());
    painter.setClipRect(shown);
    QAbstractTextDocumentLayout::PaintContext context;
    context.palette.setColor(QPalette::Text, Qt::black);
    context.clip = shown;
    m_text.documentLayout()->draw(&painter, context);
    for (QTextBlock block = m_text.begin(); block.isValid(); block = block.next()) {
        if (!block.blockFormat().hasProperty(QuoteProperty))
            continue;
        const QRectF place = m_text.documentLayout()->blockBoundingRect(block);
        painter.fillRect(QRectF(0, place.top() - points(6), points(2), place.height() + points(12)), grey);
    }
    painter.restore();
}

void LegalPages::drawFooter(QPainter &painter, int page) const
{
    const QRectF room(0, m_writer.height() - m_footerHeight, m_width, m_footerHeight);
    painter.fillRect(QRectF(0, room.top(), m_width, points(0.6)), lineGrey);
    painter.setPen(grey);
    painter.setFont(smallPrint());
    painter.drawText(room.adjusted(0, points(4.6), -points(40), 0), Qt::TextWordWrap, m_footer);
    painter.drawText(room.adjusted(0, points(4.6), 0, 0), Qt::AlignRight | Qt::AlignVCenter,
        QString("%1 / %2").arg(page + 1).arg(m_text.pageCount()));
}

QByteArray LegalPages::write()
{
    m_file.open(QIODevice::WriteOnly);
    QPainter painter;
    if (!painter.begin(&m_writer))
        throw std::runtime_error("the PDF can't be begun");
    for (int page = 0; page < m_text.pageCount(); ++page) {
        if (page == 0)
            drawHeader(painter);
        else
            m_writer.newPage();
        drawText(painter, page);
        drawFooter(painter, page);
    }
    painter.end();
    // Qt names the program that made a file but no author. The two names take the same room, so the file stays whole.
    const char maker[] = "/Creator ", author[] = "/Author  ";
    m_pdf.replace(m_pdf.lastIndexOf(maker), sizeof maker - 1, author);
    return m_pdf;
}

}

QByteArray buildLegalDocumentPdf(const LegalDocument &document)
{
    return LegalPages(document).write();
}

QString legalDocumentFileName(const LegalDocument &document)
{
    static const QRegularExpression noNameCharacters("[^\\p{L}\\p{Nd}]+"), forbidden("[\\\\/:*?\"<>|]");
    QString title = document.title;
    title.replace(noNameCharacters, "_");
    if (title.startsWith('_'))
        title.remove(0, 1);
    if (title.endsWith('_'))
        title.chop(1);
    const QString name = "Tavello_" + (title.isEmpty() ? document.type : title) + "_v" + document.version + ".pdf";
    return QString(name).replace(forbidden, "_");
}

Task<bool> saveLegalDocumentPdf(LegalDocument document)
{
    const QString path = co_await outside().pickSavePath(
        document.language == "es" ? "Guardar copia" : "Save copy", legalDocumentFileName(document));
    if (path.isEmpty())
        co_return false;
    if (const QString error = replaceFile(path, buildLegalDocumentPdf(document)); !error.isEmpty())
        throw std::runtime_error(error.toStdString());
    co_return true;
}
