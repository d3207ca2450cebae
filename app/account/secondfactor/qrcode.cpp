/*
 * Turns the drawing that comes with an enrolment into an image address that holds plain shapes.
 * svgFromDataUrl first unwraps the text, be it base64, percent-encoded or bare markup, and
 * qrCodeImage then reads that SVG and writes a new one from fixed lists of elements and
 * attributes. Neither reports an error: the first falls back to the text it has, the second gives
 * an empty string.
 */
#include "qrcode.h"

#include <QUrl>
#include <QXmlStreamReader>

// Invalid UTF-8 shows up as a replacement character, so both that and an empty result count as a
// failed decoding.
static QString decoded(const QByteArray &bytes, const QString &otherwise)
{
    const QString text = QString::fromUtf8(bytes);
    return text.isEmpty() || text.contains(QChar::ReplacementCharacter) ? otherwise : text;
}

QString svgFromDataUrl(const QString &text)
{
    QString svg = text.trimmed();
    if (svg.startsWith("data:")) {
        const qsizetype comma = svg.indexOf(',');
        const QString header = svg.left(comma);
        // Without a comma indexOf gives -1, so this keeps the whole text, and the check for comma
        // > 0 below rules out base64.
        svg = svg.mid(comma + 1);
        if (comma > 0 && header.contains(";base64")) {
            const auto bytes = QByteArray::fromBase64Encoding(svg.toLatin1(), QByteArray::AbortOnBase64DecodingErrors);
            svg = bytes ? decoded(bytes.decoded, svg) : svg;
        } else if (!svg.contains('<') && svg.contains("%3C")) {
            svg = decoded(QByteArray::fromPercentEncoding(svg.toUtf8()), svg);
        }
    }
    // Drops what precedes the root, such as an XML declaration. When there is no root, -1 becomes
    // 0 and the text stays whole.
    return svg.mid(std::max<qsizetype>(0, svg.indexOf("<svg")));
}

QString qrCodeImage(const QString &svg)
{
    static const QStringList shapes{"svg", "g", "rect", "path", "polygon"};
    static const QStringList attributes{
        "xmlns", "viewBox", "width", "height", "x", "y", "d", "points", "fill", "style", "transform", "shape-rendering"};
    QString clean;
    QXmlStreamWriter writer(&clean);
    QXmlStreamReader reader(svg);
    bool drawn = false;
    while (!reader.atEnd()) {
        reader.readNext();
        if (reader.isStartElement()) {
            if (!shapes.contains(reader.name())) {
                // This also consumes the end tag of the skipped element, so the writer gets no end
                // without a start.
                reader.skipCurrentElement();
                continue;
            }
            drawn = drawn || (reader.name() != u"svg" && reader.name() != u"g");
            writer.writeStartElement(reader.name().toString());
            // The reader reports namespace declarations apart from the attributes, so the loop
            // below would not carry this one over.
            if (reader.name() == u"svg")
                writer.writeDefaultNamespace("http://www.w3.org/2000/svg");
            for (const QXmlStreamAttribute &attribute : reader.attributes()) {
                // A fill or style may refer to something else through url(), so such a value is
                // dropped whatever the attribute.
                if (attributes.contains(attribute.name()) && !attribute.value().contains(u"url("))
                    writer.writeAttribute(attribute.name().toString(), attribute.value().toString());
            }
        } else if (reader.isEndElement()) {
            writer.writeEndElement();
        }
    }
    // An error anywhere discards what was written before it, and a drawing of nothing but svg and
    // g elements counts as empty.
    return reader.hasError() || !drawn ? QString()
                                       : "data:image/svg+xml;base64," + QString::fromLatin1(clean.toUtf8().toBase64());
}
