#include "pdfpage.h"

#include <QPainter>
#include <QPointer>
#include <QQuickWindow>
#include <QThreadPool>

constexpr int longestSide = 6000;

double PdfPages::ratio(int page) const
{
    const QSizeF size = document ? document->pageSize(page) : QSizeF();
    return size.isEmpty() ? 1 : size.height() / size.width();
}

void PdfPage::setPages(const PdfPages &pages)
{
    m_pages = pages;
    m_sheet = {};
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
    QQuickPaintedItem::geometryChange(now, before);
    if (now.size() != before.size())
        polish();
}

/// One at a time: the pages of a file can't be drawn side by side.
static QThreadPool &drawing()
{
    static QThreadPool pool;
    pool.setMaxThreadCount(1);
    return pool;
}

void PdfPage::updatePolish()
{
    m_stop.request_stop();
    if (!m_pages.document || !window())
        return;
    QSize size = (this->size() * window()->effectiveDevicePixelRatio()).toSize();
    if (std::max(size.width(), size.height()) > longestSide)
        size.scale(longestSide, longestSide, Qt::KeepAspectRatio);
    if (size.isEmpty())
        return;
    m_stop = std::stop_source();
    drawing().start([page = QPointer(this), document = m_pages.document, number = m_number, size, stop = m_stop.get_token()] {
        if (stop.stop_requested())
            return;
        const QImage sheet = document->draw(number, size);
        QMetaObject::invokeMethod(qApp, [page, sheet, stop] {
            if (stop.stop_requested() || !page)
                return;
            page->m_sheet = sheet;
            page->update();
        });
    });
}

void PdfPage::paint(QPainter *painter)
{
    painter->setRenderHint(QPainter::SmoothPixmapTransform);
    painter->fillRect(boundingRect(), Qt::white);
    if (!m_sheet.isNull())
        painter->drawImage(boundingRect(), m_sheet);
}

#include "moc_pdfpage.cpp"
