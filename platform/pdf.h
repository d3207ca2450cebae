#pragma once

#include <QImage>
#include <QObject>
#include <memory>

namespace Platform {

/// A PDF file that is shown.
class PdfDocument {
public:
    virtual ~PdfDocument() = default;

    virtual int pageCount() const = 0;
    virtual QSizeF pageSize(int page) const = 0;
    /// Draws a page. It takes a while, and may be called on any thread.
    virtual QImage draw(int page, const QSize &size) = 0;
};

class Pdf {
public:
    virtual ~Pdf() = default;

    /// Null when nobody can read it, as without its password.
    virtual std::unique_ptr<PdfDocument> open(const QByteArray &content) = 0;
};

/// Opens PDF files. It stands in a library of its own, which takes a moment to load.
std::shared_ptr<PdfDocument> openPdf(const QByteArray &content);

}

Q_DECLARE_INTERFACE(Platform::Pdf, "tavello.Pdf")
