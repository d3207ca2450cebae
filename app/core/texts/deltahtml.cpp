/*
 * Turns delta documents into HTML for web pages, and collects the ids of the videos and pictures
 * in them. Text is escaped before it gets its tags, and embeds are written anew from a few fields,
 * so markup in a document comes out as plain text. In a delta the line break carries the format of
 * the whole line, so Converter keeps the inline HTML of a line in m_line until a break or an embed
 * ends it. Its m_list remembers the open list, so that items in a row share one.
 */
#include "deltahtml.h"

#include "embeds.h"
#include "fields.h"

#include <QCoreApplication>

QString escapeHtml(const QString &text)
{
    // toHtmlEscaped leaves the single quote alone. It is replaced afterwards, since the & of its
    // entity would otherwise be escaped again.
    return text.toHtmlEscaped().replace('\'', "&#39;");
}

bool isAllowedLinkUrl(const QString &link)
{
    const QString start = link.trimmed().toLower();
    return start.startsWith("http://") || start.startsWith("https://") || start.startsWith("mailto:");
}

QString lineKind(const QJsonObject &attributes)
{
    const QString list = attributes["list"].toString();
    // Compared as a number, so 2.5 is no heading, and a header that is missing or written as a
    // string counts as 0. A list wins over a heading, and a heading over a quote.
    const double level = attributes["header"].toDouble();
    if (list == "bullet" || list == "ordered")
        return list;
    if (level == 1 || level == 2 || level == 3)
        return QString("h%1").arg(int(level));
    // Only the JSON value true counts; 1 or "true" doesn't.
    return attributes["blockquote"] == true ? "blockquote" : "";
}

namespace {

QString unavailable()
{
    return "<div class=\"unknown-embed\">" + escapeHtml(QCoreApplication::translate("DeltaHtml", "Contenido no disponible.")) +
        "</div>";
}

QString unsupported()
{
    return "<div class=\"unknown-embed\">" +
        escapeHtml(QCoreApplication::translate("DeltaHtml", "Contenido no soportado aún en esta versión.")) + "</div>";
}

// Reads only the stored address. The frame gets the one that parseExternalVideoInput builds from
// the id in it, not the stored text.
QString renderExternalVideo(const QJsonObject &data)
{
    // A frame of any other address could show whatever its author likes.
    const auto link = parseExternalVideoInput(data["embed_url"].toString());
    if (!link)
        return unavailable();
    // Padding in percent is measured by the width, and 9 / 16 is 56.25%: the empty box keeps the
    // shape of a 16:9 video, and the frame fills it.
    return "<div class=\"tvlo-external-video\" style=\"position:relative;width:100%;padding-bottom:56.25%;height:0;"
           "overflow:hidden;border-radius:12px;margin:16px 0;\"><iframe src=\"" +
        escapeHtml(link->embedUrl) +
        "\" style=\"position:absolute;top:0;left:0;width:100%;height:100%;border:0;\" "
        "sandbox=\"allow-scripts allow-same-origin allow-presentation\" allowfullscreen loading=\"lazy\"></iframe></div>";
}

QString renderLibraryVideo(const QJsonObject &data)
{
    const QString id = textOf(data["video_id"]);
    // Holds digits and a colon or nothing, so it goes into the HTML without escaping.
    const QString duration = formatMinutesSeconds(int(data["duration_seconds"].toDouble()));
    const QString thumbnail = data["thumbnail_url"].toString();

    // Escaped once for both places that use it, the attribute and the visible title.
    const QString title = escapeHtml(textOf(data["title"]));
    // QT_TRANSLATE_NOOP marks the texts for Qt's translation tools, which can't find them through
    // the variable here.
    const auto said = [](const char *text) { return escapeHtml(QCoreApplication::translate("DeltaHtml", text)); };

    QString html = "<div class=\"tvlo-video-embed\" data-video-id=\"" + escapeHtml(id) +
        "\" data-manifest-url=\"\" data-title=\"" + title + "\" data-duration=\"" + duration + '"';
    if (!id.isEmpty())
        html += " data-deferred=\"1\"";
    html += "><video class=\"tvlo-video-el\" controls playsinline";
    // A picture from elsewhere is left out, and the video shows without a poster.
    if (isVideoCdnHttpsUrl(thumbnail))
        html += " poster=\"" + escapeHtml(thumbnail) + '"';
    html += "></video><div class=\"tvlo-video-overlay\"><span class=\"tvlo-video-title\">" + title + "</span>";
    if (!duration.isEmpty())
        html += "<span class=\"tvlo-video-duration\">" + duration + "</span>";
    return html + "</div><div class=\"tvlo-video-error\"><span>" +
        said(QT_TRANSLATE_NOOP("DeltaHtml", "Contenido no disponible")) +
        "</span><button class=\"tvlo-video-retry\" onclick=\"retryTvloVideo(this)\">" +
        said(QT_TRANSLATE_NOOP("DeltaHtml", "Reintentar")) +
        "</button></div><div class=\"tvlo-video-defer\" onclick=\"requestTvloVideo(this)\"><div class=\"play-circle\">▶</div><span>" +
        said(QT_TRANSLATE_NOOP("DeltaHtml", "Ver video")) + "</span></div></div>";
}

QString renderStoredImage(const QJsonObject &data)
{
    const QString id = textOf(data["file_id"]);
    if (id.isEmpty())
        return unavailable();
    const std::optional<int> width = readEmbedWidthPercent(data);
    // Ends the class attribute and begins a style, whose closing quote comes from the next
    // statement. A width of 50 gives class="tvlo-img tvlo-img-w" style="width:50%".
    const QString size = width ? QString(" tvlo-img-w\" style=\"width:%1%").arg(*width) : QString();
    return "<div class=\"tvlo-img" + size + "\" data-file-id=\"" + escapeHtml(id) + "\" title=\"" +
        escapeHtml(textOf(data["name"])) + "\"><div class=\"tvlo-img-ph\">" +
        escapeHtml(QCoreApplication::translate("DeltaHtml", "Cargando imagen…")) + "</div></div>";
}

QString renderEmbed(const QJsonObject &insert)
{
    // An embed is an object of one key, its type, with the data as value. An empty object has no
    // first entry to read, so it becomes an undefined value and ends as unsupported.
    const QJsonValue data = insert.isEmpty() ? QJsonValue() : *insert.begin();
    const QString type = insert.keys().value(0);
    if (data.isObject() && type == "tvlo_video")
        return renderLibraryVideo(data.toObject());
    if (data.isObject() && type == "external_video")
        return renderExternalVideo(data.toObject());
    if (data.isObject() && type == "tvlo_image")
        return renderStoredImage(data.toObject());
    return unsupported();
}

QString renderInline(const QString &text, const QJsonObject &attributes)
{
    QString html = escapeHtml(text);
    // Each call puts its tags around all that is there so far, so bold is the innermost and the
    // link the outermost.
    const auto wrap = [&html](const QString &before, const char *after) { html = before + html + QLatin1String(after); };
    if (attributes["bold"] == true)
        wrap("<strong>", "</strong>");
    if (attributes["italic"] == true)
        wrap("<em>", "</em>");
    if (attributes["underline"] == true)
        wrap("<u>", "</u>");
    // The size becomes part of a class name without escaping, which holds only because it must be
    // one of these three words.
    if (const QString size = attributes["size"].toString(); QStringList{"small", "large", "huge"}.contains(size))
        wrap("<span class=\"tvlo-sz-" + size + "\">", "</span>");
    // With an address that isn't allowed, the text stays and only the link is lost.
    if (const QString link = attributes["link"].toString(); isAllowedLinkUrl(link))
        wrap("<a href=\"" + escapeHtml(link) + "\" target=\"_blank\" rel=\"noopener noreferrer\">", "</a>");
    return html;
}

// For "Uno" followed by a break with list "bullet", add first puts Uno into m_line, then endLine
// writes <ul><li>Uno</li>. The list stays open for the next item until another kind of line or
// finish closes it.
class Converter {
public:
    void add(const QJsonValue &insert, const QJsonObject &attributes)
    {
        if (insert.isObject()) {
            // Text before an embed becomes a paragraph of its own, as no break has said what kind
            // of line it is.
            endParagraph();
            m_html += renderEmbed(insert.toObject());
            return;
        }
        // "a\nb" gives two parts: a joins the current line, the break ends it with these
        // attributes, and b begins the next. A text that ends in a break leaves an empty last
        // part, which adds nothing.
        const QStringList lines = insert.toString().split('\n');
        for (int i = 0; i < lines.size(); ++i) {
            if (i > 0)
                endLine(attributes);
            if (!lines[i].isEmpty())
                m_line += renderInline(lines[i], attributes);
        }
    }

    QString finish()
    {
        endParagraph();
        // endParagraph does nothing when no text waits, so a list that ended with its last item is
        // still open here.
        openList({});
        return m_html;
    }

private:
    void openList(const QString &tag)
    {
        // The next item of the same kind goes on in the open list. An empty tag stands for no
        // list.
        if (m_list == tag)
            return;
        if (!m_list.isEmpty())
            m_html += "</" + m_list + '>';
        if (!tag.isEmpty())
            m_html += '<' + tag + '>';
        m_list = tag;
    }

    /// A break ends a line, and says what kind of line it was.
    void endLine(const QJsonObject &attributes)
    {
        const QString kind = lineKind(attributes);
        const QString list = kind == "bullet" ? "ul" : kind == "ordered" ? "ol" : "";
        // An empty line without a format gives no tag and so no HTML, though it still closes a
        // list. An empty item or heading keeps its empty element.
        const QString tag = !list.isEmpty() ? "li" : kind.isEmpty() && !m_line.isEmpty() ? "p" : kind;
        openList(list);
        // The tag is empty only when m_line is empty too, so no text is lost. The exchange clears
        // the line for the next one.
        if (!tag.isEmpty())
            m_html += '<' + tag + '>' + std::exchange(m_line, {}) + "</" + tag + '>';
    }

    void endParagraph()
    {
        if (!m_line.isEmpty())
            endLine({});
    }

    QString m_html;
    QString m_line;
    QString m_list; ///< the open one's tag
};

}

QString convertDeltaToHtml(const QJsonArray &document)
{
    Converter converter;
    // An operation that isn't an object yields an undefined insert and no attributes, and adds
    // nothing.
    for (const QJsonValue &operation : document)
        converter.add(operation["insert"], operation["attributes"].toObject());
    return converter.finish();
}

QJsonArray replaceTextDeltasWithHtml(const QJsonArray &rows)
{
    QJsonArray converted;
    for (const QJsonValue &value : rows) {
        if (!value.isObject()) {
            // Kept as it is, so the result has as many rows as the input, in the same order.
            converted.append(value);
            continue;
        }
        QJsonObject row = value.toObject();
        // Removed before anything else, so HTML that came with the row can't stay when its delta
        // is missing or empty.
        row.remove("html");
        const auto document = decodeJsonList(row.take("text_delta"));
        const QString html = document ? convertDeltaToHtml(*document) : QString();
        // A row without anything to show has no html key at all, rather than an empty one.
        if (!html.trimmed().isEmpty())
            row["html"] = html;
        converted.append(row);
    }
    return converted;
}

static QStringList collectEmbedded(const QJsonArray &document, const QString &type, const QString &id)
{
    QStringList ids;
    // Looking up a key in something that isn't an object gives undefined, so text and other embeds
    // yield empty strings, which are removed below. The ids keep the order of their first
    // appearance.
    for (const QJsonValue &operation : document)
        ids.append(operation["insert"][type][id].toString());
    ids.removeAll({});
    ids.removeDuplicates();
    return ids;
}

QStringList collectDeltaVideoIds(const QJsonArray &document)
{
    return collectEmbedded(document, "tvlo_video", "video_id");
}

QStringList collectDeltaImageFileIds(const QJsonArray &document)
{
    return collectEmbedded(document, "tvlo_image", "file_id");
}
