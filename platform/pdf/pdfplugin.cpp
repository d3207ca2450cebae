/*
 * Reads PDF content from memory with Qt's PDF module and draws its pages onto white.
 * PdfPlugin::open() loads the content at once and gives the document out only if it turned out
 * readable.
 */
#include "pdfplugin.h"

#include <QBuffer>
#include <QPainter>
#include <QPdfDocument>

namespace {

class OpenPdf : public Platform::PdfDocument {
public:
    explicit OpenPdf(const QByteArray &content)
    {
        m_content.setData(content);
        m_content.open(QBuffer::ReadOnly);
        m_document.load(&m_content);
    }
    ~OpenPdf() override { m_document.close(); }

    bool isReadable() const { return m_document.status() == QPdfDocument::Status::Ready; }
    int pageCount() const override { return m_document.pageCount(); }
    QSizeF pageSize(int page) const override { return m_document.pagePointSize(page); }
    QImage draw(int page, const QSize &size) override
    {
        // Where nothing is printed a page is transparent.
        QImage sheet(size, QImage::Format_RGB32);
        sheet.fill(Qt::white);
        // The painter lives for this statement only, so it has let go of the sheet before the
        // return.
        QPainter(&sheet).drawImage(0, 0, m_document.render(page, size));
        return sheet;
    }

private:
    // Declared before the document, which reads from it, and so destroyed after it.
    QBuffer m_content;
    QPdfDocument m_document;
};

}

std::unique_ptr<Platform::PdfDocument> PdfPlugin::open(const QByteArray &content)
{
    auto document = std::make_unique<OpenPdf>(content);
    return document->isReadable() ? std::move(document) : nullptr;
}
