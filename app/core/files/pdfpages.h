#pragma once

#include <QBuffer>
#include <QPainter>
#include <QPdfWriter>
#include <QTextCursor>
#include <QTextDocument>

/// Sizes are points.
struct PdfLetters {
    qreal size = 10;
    bool bold = false;
    QColor color = Qt::black;
    qreal advance = 100; ///< from one to the next, in percent of the typeface's own
};

/// A text that flows over as many pages as it needs.
class PdfText {
public:
    struct Paragraph {
        PdfLetters letters;
        qreal above = 0;
        qreal below = 0;
        qreal left = 0;
        qreal right = 0;
        qreal hanging = 0; ///< how far the first line begins before the others; a tab leads to them
        bool heading = false; ///< stays on the page of the text that follows
        bool quote = false; ///< has a bar at its side
    };

    PdfText();

    /// Begins a paragraph and gives the place to write it.
    QTextCursor add(const Paragraph &paragraph);

private:
    friend class PdfPages;

    void setRoom(const QSizeF &page, qreal top);
    int pageOf(const QTextBlock &block) const;
    void draw(QPainter &painter, int page) const;

    QTextDocument m_text;
};

/// Writes a PDF file of A4 pages. Places are in points from the corner that the margins leave.
class PdfPages {
public:
    struct Paper {
        QString title;
        QString author = "Tavello";
        QMarginsF margins;
        QPageLayout::Orientation orientation = QPageLayout::Portrait;
    };
    static const QColor grey;
    static const QColor lineGrey;

    explicit PdfPages(const Paper &paper);

    QSizeF room() const;
    void newPage() { m_writer.newPage(); }

    /// For lines, boxes and pictures. Texts get their exact shapes from drawText().
    QPainter &painter() { return m_painter; }
    /// Wraps a text, on so many lines at most if that is given, and gives how high it is.
    qreal drawText(QPointF at, qreal width, const QString &text, const PdfLetters &letters = {},
        Qt::Alignment alignment = Qt::AlignLeft, int lines = 0);
    /// Covers a place with the middle of a picture.
    void drawPicture(const QRectF &place, const QImage &picture);
    /// Sets a text from this height of the page on. Each page ends with the footer and its number.
    void flow(PdfText &text, qreal top, const QString &footer);

    QByteArray finish();

private:
    QByteArray m_pdf;
    QBuffer m_file{&m_pdf};
    QPdfWriter m_writer{&m_file};
    QPainter m_painter;
    QString m_author;
};
