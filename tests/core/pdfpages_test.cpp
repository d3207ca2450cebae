/*
 * Draws a landscape page with PdfPages, reads the bytes back with QPdfDocument and checks text
 * heights, document data, page size and the picture's fit.
 */
#include "look.h"
#include "pdfpages.h"

#include <QPdfDocument>
#include <QTest>

class PdfPagesTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void aPictureCoversThePage()
    {
        prepareLook();
        QImage picture(300, 100, QImage::Format_RGB32);
        picture.fill(Qt::red);
        // Scaled to cover a page of 842 by 595, the picture shows about 141 of its 300 columns,
        // roughly 79 to 221. Those lie within the blue from 75 to 225; a stretched picture would
        // bring the red sides into the corners.
        QPainter(&picture).fillRect(75, 0, 150, 100, Qt::blue);

        PdfPages pages({.title = "Diploma", .author = "Ñandú (Sur)", .orientation = QPageLayout::Landscape});
        const QSizeF room = pages.room();
        pages.drawPicture(QRectF(QPointF(), room), picture);
        const qreal oneLine = pages.drawText({70, 200}, room.width() - 140, "Una línea", {30, true});
        // The text would fill more lines, but the last argument limits it to two, hence twice the
        // height.
        const qreal twoLines =
            pages.drawText({70, 240}, room.width() - 140, QString("Muchas líneas ").repeated(30), {30, true}, {}, 2);
        QCOMPARE_GT(twoLines, 1.9 * oneLine);
        QCOMPARE_LT(twoLines, 2.1 * oneLine);

        QByteArray bytes = pages.finish();
        QBuffer file(&bytes);
        file.open(QIODevice::ReadOnly);
        QPdfDocument pdf;
        pdf.load(&file);
        QCOMPARE(pdf.metaData(QPdfDocument::MetaDataField::Author), "Ñandú (Sur)");
        QCOMPARE(pdf.metaData(QPdfDocument::MetaDataField::Creator), "Tavello");
        QCOMPARE(pdf.pagePointSize(0).toSize(), QSize(842, 595));
        const QImage page = pdf.render(0, {842, 595});
        for (const QPoint corner : {QPoint(3, 3), QPoint(838, 591)})
            QCOMPARE_GT(page.pixelColor(corner).blue(), 240);
    }
};

QTEST_MAIN(PdfPagesTest)
#include "pdfpages_test.moc"
