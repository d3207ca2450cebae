/*
 * Draws a certificate on one landscape page and makes a file name from its title. The background
 * is either the given picture or a double frame with issuer and heading; the text from "Se
 * certifica que" on is the same for both.
 */
#include "certificatepdf.h"

#include "names.h"
#include "pdfpages.h"

#include <QLocale>
#include <QRegularExpression>

QByteArray buildCertificatePdf(const Certificate &certificate, const QImage &design)
{
    // Certificates are Spanish, whoever saves them.
    static const QHash<QString, QString> phrases{
        {"program", "completó y aprobó el programa"}, {"career", "completó y aprobó la carrera"}};
    const QColor dark("#1A1A1A"), grey("#5F5F5F");

    PdfPages pages(
        {.title = "Certificado · " + certificate.title, .author = certificate.issuerName, .orientation = QPageLayout::Landscape});
    const QSizeF page = pages.room();
    const qreal side = 70, width = page.width() - 2 * side;
    QPainter &painter = pages.painter();
    // Draws a text centred between the side margins and moves y below it by the height drawn and
    // the gap, so the order of the calls is the order on the page.
    const auto line = [&](qreal &y, const QString &text, const PdfLetters &letters, qreal gap, int lines = 0) {
        y += pages.drawText({side, y}, width, text, letters, Qt::AlignHCenter, lines) + gap;
    };

    if (!design.isNull()) {
        pages.drawPicture({{0, 0}, page}, design);
    } else {
        const QRectF frame = QRectF({0, 0}, page).adjusted(28, 28, -28, -28);
        painter.setBrush(Qt::NoBrush);
        painter.setPen(QPen(dark, 1.2));
        painter.drawRect(frame);
        painter.setPen(QPen(grey, 0.5));
        painter.drawRect(frame.adjusted(6, 6, -6, -6));
        qreal y = 90;
        line(y, certificate.issuerName.toUpper(), {14, true, grey, 112}, 18);
        line(y, "Certificado", {40, true, dark}, 0);
    }

    // Starts at a fixed height instead of below the heading, so the text sits in the same place
    // with a picture: at 240 on a page 600 high.
    qreal y = page.height() * 0.4;
    line(y, "Se certifica que", {13, false, grey}, 10);
    line(y, certificate.studentName, {30, true, dark}, 14);
    // A scope that isn't in the table gets the wording for a course.
    line(y, phrases.value(certificate.scope, "completó y aprobó el curso"), {13, false, grey}, 8);
    line(y, certificate.title, {20, true, dark}, 18, 2);
    // The quoted 'de' is literal text, giving "5 de marzo de 2024".
    const QStringList about{certificate.issuerName,
        certificate.issuedAt.isValid() ? QLocale("es").toString(certificate.issuedAt.toLocalTime(), "d 'de' MMMM 'de' yyyy")
                                       : QString()};
    line(y, joined(about), {12, false, grey}, 0);
    // Placed from the lower edge, independent of how far the lines above reached.
    pages.drawText({side, page.height() - 42 - 11}, width, "Código del certificado: " + certificate.code, {9, false, grey},
        Qt::AlignHCenter);
    return pages.finish();
}

QString certificateFileName(const Certificate &certificate)
{
    static const QRegularExpression forbidden("[<>:\"/\\\\|?*\\x00-\\x1F]"), blanks("\\s+");
    // Removing comes before the blanks become underscores, and the cut to 60 comes last. "Redes:
    // nivel 2/3" gives "certificado_Redes_nivel_23.pdf"; a title of forbidden characters alone
    // leaves nothing, and the code takes its place.
    const QString title = QString(certificate.title).remove(forbidden).replace(blanks, "_").left(60);
    return "certificado_" + (title.isEmpty() ? certificate.code : title) + ".pdf";
}
