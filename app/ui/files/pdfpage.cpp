/*
 * Reads the page sizes of a PDF and shows one page as a Quick item, while Decoder does the reading
 * and drawing. A new document, number or size calls polish(), so updatePolish() asks for a drawing
 * in device pixels. Its result lands in m_sheet, and updatePaintNode() makes a texture of it when
 * m_sheetNew says so. m_stop belongs to the latest drawing, so that a newer one can drop it.
 */
#include "pdfpage.h"

#include "decoder.h"
#include "whenfinished.h"

#include <QCoroFuture>
#include <QQuickWindow>
#include <QSGImageNode>

using Platform::Decoder;

constexpr int longestSide = 6000;

double OpenPdf::ratio(int page) const
{
    const QSizeF size = pages.value(page);
    // A number out of range gives an empty size and so 1; a page of 595 by 842 gives about 1.415.
    return size.isEmpty() ? 1 : size.height() / size.width();
}

Task<OpenPdf> openPdf(QByteArray file)
{
    const QList<QSizeF> pages = co_await Decoder::run({}, [file](Decoder &decoder) { return decoder.pdfPages(file); });
    co_return OpenPdf{file, pages};
}

void PdfPage::setPages(const OpenPdf &pages)
{
    m_pages = pages;
    m_sheet = {};
    m_failed = false;
    update();
    polish();
    Q_EMIT changed();
}

void PdfPage::setNumber(int number)
{
    m_number = number;
    polish();
    Q_EMIT changed();
}

void PdfPage::geometryChange(const QRectF &now, const QRectF &before)
{
    QQuickItem::geometryChange(now, before);
    if (now.size() == before.size())
        return;
    polish();
    update();
}

void PdfPage::updatePolish()
{
    // Comes before the early returns, since the former drawing is outdated even when no new one
    // begins.
    m_stop.request_stop();
    if (m_number >= m_pages.count() || !window())
        return;
    QSize size = (this->size() * window()->effectiveDevicePixelRatio()).toSize();
    // 4000 by 8000 becomes 3000 by 6000, and the node stretches it to the item.
    if (std::max(size.width(), size.height()) > longestSide)
        size.scale(longestSide, longestSide, Qt::KeepAspectRatio);
    if (size.isEmpty())
        return;
    m_stop = std::stop_source();
    const auto draw = [file = m_pages.file, number = m_number, size](
                          Decoder &decoder) { return decoder.drawPdfPage(file, number, size); };
    whenFinished(Decoder::run(m_stop.get_token(), draw), this, [this, stop = m_stop.get_token()](const QImage &sheet) {
        // The token is that of this very drawing, so a late result can't replace a newer page.
        if (stop.stop_requested())
            return;
        m_sheet = sheet;
        m_sheetNew = true;
        m_failed = sheet.isNull();
        update();
        Q_EMIT changed();
    });
}

QSGNode *PdfPage::updatePaintNode(QSGNode *old, UpdatePaintNodeData *)
{
    auto *node = static_cast<QSGImageNode *>(old);
    if (m_sheet.isNull()) {
        delete node;
        return nullptr;
    }
    // After a mere resize the old texture is stretched until the new sheet arrives.
    if (!node || m_sheetNew) {
        delete node;
        node = window()->createImageNode();
        node->setOwnsTexture(true);
        node->setFiltering(QSGTexture::Linear);
        node->setTexture(window()->createTextureFromImage(m_sheet));
    }
    m_sheetNew = false;
    node->setRect(boundingRect());
    return node;
}

#include "moc_pdfpage.cpp"
