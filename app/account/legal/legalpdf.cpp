/*
 * Lays out a legal document as a PDF and makes up a file name for it. The text is split into
 * blocks, each added to a PdfText with the spacing of its kind, followed by two lines of small
 * print. The head of the first page is drawn directly, and its height decides where the text
 * starts to flow. The document's language, not that of the program, selects the wording.
 */
#include "legalpdf.h"

#include "clock.h"
#include "config.h"
#include "dates.h"
#include "legaltext.h"
#include "pdfpages.h"

#include <QCryptographicHash>
#include <QRegularExpression>

static void addBlock(PdfText &text, const LegalBlock &block)
{
    switch (block.kind) {
    case LegalBlock::Title:
        // Titles and headings go in as plain text, while the other kinds keep their inline markup
        // as HTML.
        text.add({.letters = {11.5, true}, .above = 12, .below = 6, .heading = true}).insertText(LegalText::plain(block.text));
        break;
    case LegalBlock::Heading:
        text.add({.letters = {10.5, true}, .above = 8, .below = 4, .heading = true}).insertText(LegalText::plain(block.text));
        break;
    case LegalBlock::Quote:
        text.add({.above = 12, .below = 12, .left = 12, .right = 10, .quote = true}).insertHtml(block.text);
        break;
    case LegalBlock::List:
        for (int i = 0; i < block.items.size(); ++i) {
            // The cursor is kept because the mark and the item go into the same paragraph, one
            // after the other.
            QTextCursor cursor = text.add({.below = 4, .left = 28, .hanging = 18});
            cursor.insertText(LegalText::itemMark(i) + '\t');
            cursor.insertHtml(block.items[i]);
        }
        break;
    case LegalBlock::Paragraph:
        text.add({.below = 6}).insertHtml(block.text);
    }
}

QByteArray buildLegalDocumentPdf(const LegalDocument &document)
{
    const bool spanish = document.language == "es";
    // Taken from the raw content before it is parsed, so the layout has no influence on it, and
    // neither have title and version. It has 64 hex digits; the small print shows them all, the
    // footer the first 16.
    const QString fingerprint = QCryptographicHash::hash(document.content.toUtf8(), QCryptographicHash::Sha256).toHex();

    PdfText text;
    for (const LegalBlock &block : parseLegalText(document.content))
        addBlock(text, block);
    const PdfLetters smallPrint{.size = 7, .color = PdfPages::grey};
    text.add({.letters = smallPrint, .above = 16, .below = 2})
        .insertText((spanish ? "Huella completa del texto (SHA-256): " : "Full text fingerprint (SHA-256): ") + fingerprint);
    text.add({.letters = smallPrint})
        .insertText("Tavello — An Zorvek Company · " + config().makerName + " · " + config().contactAddress);

    PdfPages pages({.title = document.title, .margins = QMarginsF(48, 44, 48, 44)});
    const qreal width = pages.room().width();
    const qreal brandWidth = 68;
    pages.drawText({0, 0}, width, "Tavello", {13, true}, Qt::AlignRight);
    // The brand stands at the right of the same line, so the title is kept 68 narrower to leave it
    // room. The height drawn moves y down, so a title that wraps pushes the rest along.
    qreal y = pages.drawText({0, 0}, width - brandWidth, document.title, {16, true}) + 4;
    const QString language = QString(spanish ? "Versión %1 · Español" : "Version %1 · English").arg(document.version);
    y += pages.drawText({0, y}, width, language, {.size = 9, .color = PdfPages::grey}) + 8;
    pages.painter().fillRect(QRectF(0, y, width, 0.6), PdfPages::lineGrey);

    const QString footer =
        QString(spanish ? "%1 · v%2 · huella %3 · copia emitida el %4" : "%1 · v%2 · fingerprint %3 · copy issued on %4")
            .arg(document.title, document.version, fingerprint.left(16), formatLocalDateTime(Clock::now()));
    // The rule is 0.6 high, which leaves a gap of 12 below it.
    pages.flow(text, y + 12.6, footer);
    return pages.finish();
}

QString legalDocumentFileName(const LegalDocument &document)
{
    static const QRegularExpression noNameCharacters("[^\\p{L}\\p{Nd}]+"), forbidden("[\\\\/:*?\"<>|]");
    QString title = document.title;
    // A whole run becomes one underscore, so at most one is left at either end, and removing one
    // is enough. "Términos (uso)" becomes "Términos_uso_" and then "Términos_uso".
    title.replace(noNameCharacters, "_");
    if (title.startsWith('_'))
        title.remove(0, 1);
    if (title.endsWith('_'))
        title.chop(1);
    // A title without letters or digits is empty by now, and the type takes its place.
    const QString name = "Tavello_" + (title.isEmpty() ? document.type : title) + "_v" + document.version + ".pdf";
    // Type and version haven't been through the first replacement; a version "1/2" becomes "1_2"
    // here.
    return QString(name).replace(forbidden, "_");
}
