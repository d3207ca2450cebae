#pragma once

#include "task.h"

#include <QImage>
#include <QQuickItem>
#include <stop_token>

/// A PDF file that is open.
struct OpenPdf {
    Q_GADGET
    QML_VALUE_TYPE(openPdf)
    Q_PROPERTY(int count READ count)

public:
    QByteArray file;
    QList<QSizeF> pages; ///< their sizes

    int count() const { return int(pages.size()); }
    /// How high a page is for each pixel of its width.
    Q_INVOKABLE double ratio(int page) const;
    bool operator==(const OpenPdf &other) const { return file.isSharedWith(other.file); }
};

/// Without pages when nobody can read it.
Task<OpenPdf> openPdf(QByteArray file);

/// Shows one page, drawn aside and as sharp as the display.
class PdfPage : public QQuickItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(OpenPdf pages MEMBER m_pages WRITE setPages NOTIFY changed)
    Q_PROPERTY(int number MEMBER m_number WRITE setNumber NOTIFY changed)
    Q_PROPERTY(bool failed MEMBER m_failed NOTIFY changed)

public:
    PdfPage() { setFlag(ItemHasContents); }
    ~PdfPage() override { m_stop.request_stop(); }

    void setPages(const OpenPdf &pages);
    void setNumber(int number);

Q_SIGNALS:
    void changed();

protected:
    void geometryChange(const QRectF &now, const QRectF &before) override;
    void updatePolish() override;
    QSGNode *updatePaintNode(QSGNode *old, UpdatePaintNodeData *) override;

private:
    OpenPdf m_pages;
    int m_number = 0;
    QImage m_sheet;
    bool m_sheetNew = false;
    bool m_failed = false;
    std::stop_source m_stop; ///< of the drawing that is under way
};
