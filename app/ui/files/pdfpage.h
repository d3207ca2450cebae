#pragma once

#include "pdf.h"

#include <QQuickPaintedItem>
#include <stop_token>

/// A PDF file that is open.
struct PdfPages {
    Q_GADGET
    QML_VALUE_TYPE(pdfPages)
    Q_PROPERTY(int count READ count)

public:
    std::shared_ptr<Platform::PdfDocument> document; ///< null when there is none

    int count() const { return document ? document->pageCount() : 0; }
    /// How high a page is for each pixel of its width.
    Q_INVOKABLE double ratio(int page) const;
    bool operator==(const PdfPages &) const = default;
};

/// Shows one page, drawn aside and as sharp as the display.
class PdfPage : public QQuickPaintedItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(PdfPages pages MEMBER m_pages WRITE setPages NOTIFY changed)
    Q_PROPERTY(int number MEMBER m_number WRITE setNumber NOTIFY changed)

public:
    ~PdfPage() override { m_stop.request_stop(); }

    void setPages(const PdfPages &pages);
    void setNumber(int number);
    void paint(QPainter *painter) override;

Q_SIGNALS:
    void changed();

protected:
    void geometryChange(const QRectF &now, const QRectF &before) override;
    void updatePolish() override;

private:
    PdfPages m_pages;
    int m_number = 0;
    QImage m_sheet;
    std::stop_source m_stop; ///< of the drawing that is under way
};
