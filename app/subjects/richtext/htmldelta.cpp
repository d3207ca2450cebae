/*
 * Walks through HTML once, from front to back, and writes what it finds as delta operations.
 * Reader keeps a stack of open tags, where an element starts as a copy of the one around it, so
 * the top one tells the formats of the next text. Text between tags goes through addText to write,
 * while spaces and the breaks of blocks wait until something follows that needs them. The kind of
 * a line, such as a heading, goes onto the "\n" that ends it. Input or text beyond the limits
 * gives an empty delta instead of a cut one.
 */
#include "htmldelta.h"

#include "deltahtml.h"

#include <QJsonObject>
#include <QRegularExpression>
#include <QTextDocumentFragment>

namespace {

// Tested before anything is parsed, while longestText holds for what has been written so far.
constexpr int longestHtml = 4'000'000;
constexpr int longestText = 500'000;
// At this depth an opening tag is no longer put on the stack, and its text takes the formats of
// the innermost element there. As elements are copies, this bounds the memory too.
constexpr size_t deepest = 200;

struct Element {
    QString name;
    QJsonObject text; ///< attributes of what stands in it
    // Attributes of the break that ends the line. A heading, list or quote replaces them as a
    // whole, so the innermost one counts.
    QJsonObject line;
    bool keepsSpaces = false;
    bool isHidden = false;
    bool isMarker = false; ///< the "·" or "1." of a list that a word processor wrote as paragraphs
};

// Both the start and the end of these end a line that has text. Table cells aren't among them: the
// cells of a row share a line, with a space between.
const QSet<QString> blocks{"address", "article", "aside", "blockquote", "body", "dd", "div", "dl", "dt", "figcaption", "figure",
    "footer", "form", "h1", "h2", "h3", "h4", "h5", "h6", "header", "hr", "html", "li", "main", "nav", "ol", "p", "pre",
    "section", "table", "tbody", "tfoot", "thead", "tr", "ul"};
const QSet<QString> hidden{
    "head", "iframe", "noscript", "object", "script", "select", "style", "svg", "template", "textarea", "title"};
// These have no closing tag, so on the stack they would stay open and pass their style on to what
// follows.
const QSet<QString> empty{"area", "base", "br", "col", "embed", "hr", "img", "input", "link", "meta", "source", "track", "wbr"};

QString namedLetter(const QString &entity)
{
    static QHash<QString, QString> known;
    constexpr int most = 500; // there are no more in use
    // Qt turns a name into its letter once, then the table answers. When the table is full, a new
    // name stays as it was written, so a text with endless invented names doesn't make it grow.
    // The table has no lock: use it from one thread.
    if (!known.contains(entity) && known.size() < most)
        known[entity] = entity == "&nbsp;" ? " " : QTextDocumentFragment::fromHtml(entity).toPlainText();
    return known.value(entity, entity);
}

QString decoded(const QString &text)
{
    static const QRegularExpression entity("&(?:#(\\d{1,7})|#[xX]([0-9a-fA-F]{1,6})|[a-zA-Z0-9]{1,10});");
    QString plain;
    qsizetype from = 0;
    for (auto found = entity.globalMatch(text); found.hasNext();) {
        const auto match = found.next();
        plain += QStringView(text).mid(from, match.capturedStart() - from);
        // "&#x41;" fills the second group and gives 0x41, an "A". A name such as "&amp;" fills
        // neither, and the empty text reads as 0.
        const uint code = match.hasCaptured(1) ? match.captured(1).toUInt() : match.captured(2).toUInt(nullptr, 16);
        // A no-break space becomes a plain one, as it does by name. Numbers beyond Unicode and
        // halves of surrogate pairs add nothing.
        if (code == 0)
            plain += namedLetter(match.captured());
        else if (const QChar letter(code <= 0xffff ? code : 0); code == 0xa0)
            plain += ' ';
        else if (code <= QChar::LastValidCodePoint && !letter.isSurrogate())
            plain += QChar::fromUcs4(code);
        from = match.capturedEnd();
    }
    return plain + text.mid(from);
}

QRegularExpression attribute(const char *name)
{
    // The space in front keeps "data-href" from passing for "href". The groups are for a value in
    // double quotes, in single quotes and in none.
    return QRegularExpression(QString("\\s%1\\s*=\\s*(?:\"([^\"]*)\"|'([^']*)'|([^\\s>]+))").arg(QLatin1String(name)),
        QRegularExpression::CaseInsensitiveOption);
}

QString valueOf(const QRegularExpression &attribute, const QString &tag)
{
    const auto match = attribute.match(tag);
    // At most one group has matched and the others are empty, so joining them gives the value, or
    // nothing without the attribute.
    return decoded(match.captured(1) + match.captured(2) + match.captured(3));
}

class Reader {
public:
    // The element at the bottom belongs to no tag. close() never removes it, so m_open.back() is
    // there at any time.
    explicit Reader(const QString &html) : m_html(html) { m_open.push_back({}); }

    QJsonArray read()
    {
        qsizetype at = 0;
        while (at < m_html.size() && m_length <= longestText) {
            const qsizetype tag = m_html.indexOf('<', at);
            addText(m_html.mid(at, tag < 0 ? -1 : tag - at));
            if (tag < 0)
                break;
            // A comment may contain ">" and quotes, so it ends at "-->" and not where a tag would.
            const bool isComment = QStringView(m_html).mid(tag, 4) == QLatin1String("<!--");
            const qsizetype end = isComment ? m_html.indexOf("-->", tag) : endOfTag(tag);
            // A tag or comment without an end drops the rest.
            if (end < 0)
                break;
            if (!isComment)
                readTag(m_html.mid(tag + 1, end - tag - 1));
            at = end + (isComment ? 3 : 1);
        }
        if (m_length > longestText)
            return {};
        // The last line goes on with what it is pasted into, unless it is of a kind of its own.
        if (!m_kind.isEmpty())
            endLine();
        return m_delta;
    }

private:
    // A ">" within quotes doesn't end the tag: in <a title="a>b"> it is the second one that
    // counts. A quote that stays open gives -1.
    qsizetype endOfTag(qsizetype at) const
    {
        QChar quote;
        for (; at < m_html.size(); ++at) {
            const QChar letter = m_html[at];
            if (!quote.isNull())
                quote = letter == quote ? QChar() : quote;
            else if (letter == '"' || letter == '\'')
                quote = letter;
            else if (letter == '>')
                return at;
        }
        return -1;
    }

    void readTag(const QString &tag)
    {
        static const QRegularExpression start("^/?([a-z][a-z0-9]*)", QRegularExpression::CaseInsensitiveOption);
        // A closing tag gives its name too. What has none, such as a doctype, is passed over.
        const QString name = start.match(tag).captured(1).toLower();
        if (name.isEmpty())
            return;
        // The break is only noted, so "</p></div><div><p>" between two texts gives one break and
        // no empty lines.
        if (blocks.contains(name))
            m_breaks = m_breaks || m_hasText;
        if (name == "br" && !m_open.back().isHidden) {
            // First the break that a block has left, then the one of the tag itself. So a second
            // "br" gives an empty line.
            goOn();
            endLine();
        } else if ((name == "td" || name == "th") && m_hasText) {
            m_space = QJsonObject();
        }
        if (tag.startsWith('/'))
            close(name);
        else if (!empty.contains(name) && m_open.size() < deepest)
            open(name, tag);
    }

    void open(const QString &name, const QString &tag)
    {
        static const QRegularExpression href = attribute("href"), style = attribute("style");
        Element element = m_open.back();
        element.name = name;
        element.isHidden |= hidden.contains(name);
        if (name == "b" || name == "strong" || name == "th")
            element.text["bold"] = true;
        else if (name == "i" || name == "em")
            element.text["italic"] = true;
        else if (name == "u" || name == "ins")
            element.text["underline"] = true;
        else if (const QString link = name == "a" ? valueOf(href, tag).trimmed() : QString(); isAllowedLinkUrl(link))
            element.text["link"] = link;
        else if (name.size() == 2 && name[0] == 'h' && name[1].isDigit())
            element.line = {{"header", std::min(3, name[1].digitValue())}};
        else if (name == "ul" || name == "ol")
            element.line = {{"list", name == "ul" ? "bullet" : "ordered"}};
        else if (name == "blockquote")
            element.line = {{"blockquote", true}};
        element.keepsSpaces |= name == "pre";
        // The style comes after the tag's own meaning and so wins: <b style="font-weight:normal">
        // isn't bold.
        applyStyle(element, valueOf(style, tag).toLower());
        if (element.line.contains("header"))
            element.text.remove("bold"); // it is one already
        m_open.push_back(element);
    }

    static void applyStyle(Element &element, const QString &style)
    {
        for (const QString &rule : style.split(';', Qt::SkipEmptyParts)) {
            const QString name = rule.section(':', 0, 0).trimmed(), value = rule.section(':', 1).trimmed();
            // Switching off matters as well, as the element may have the format from the one
            // around it.
            const auto set = [&element](const char *attribute, bool on) {
                if (on)
                    element.text[QLatin1String(attribute)] = true;
                else
                    element.text.remove(QLatin1String(attribute));
            };
            if (name == "font-weight")
                set("bold", value.startsWith("bold") || value.toInt() >= 600);
            else if (name == "font-style")
                set("italic", value == "italic" || value == "oblique");
            else if (name.startsWith("text-decoration") && value.contains("underline") && !element.text.contains("link"))
                set("underline", true);
            else if (name == "white-space")
                element.keepsSpaces = value.startsWith("pre");
            else if (name == "display" && value == "none")
                element.isHidden = true;
            else if (name == "mso-list" && value == "ignore")
                element.isMarker = true;
            else if (name == "mso-list" && value.startsWith('l'))
                element.line = {{"list", "bullet"}};
        }
    }

    void close(const QString &name)
    {
        // Closes the innermost element of that name with all that is still open inside: in
        // "<b><i>x</b>" both end. A closing tag without an open one changes nothing.
        for (size_t i = m_open.size() - 1; i > 0; --i) {
            if (m_open[i].name == name) {
                m_open.resize(i);
                return;
            }
        }
    }

    void addText(const QString &html)
    {
        const Element &element = m_open.back();
        if (html.isEmpty() || element.isHidden)
            return;
        if (element.isMarker)
            return readMarker(html);
        QString text = decoded(html).remove('\r');
        if (element.keepsSpaces) {
            // Here a line break in the source is one in the text, and spaces stay as they are.
            const QStringList lines = text.split('\n');
            for (int i = 0; i < lines.size(); ++i) {
                if (i > 0) {
                    goOn();
                    endLine();
                }
                if (!lines[i].isEmpty())
                    write(lines[i]);
            }
            return;
        }
        const bool spaceBefore = text[0].isSpace(), spaceBehind = text.back().isSpace();
        text = text.simplified();
        // A space that is already waiting stays, so "a <b> b</b>" gets a single one, without bold.
        // At the start of a line there is none.
        if (spaceBefore && m_hasText && !m_space)
            m_space = element.text;
        if (text.isEmpty())
            return;
        write(text);
        if (spaceBehind)
            m_space = element.text;
    }

    void readMarker(const QString &text)
    {
        static const QRegularExpression number("\\w[.)]");
        // "1." or "a)" makes the list an ordered one, "·" leaves it with bullets. The paragraph
        // around the marker has to change too, as the text behind the marker takes its line from
        // there. The marker itself isn't written.
        for (Element &open : m_open) {
            if (open.line.contains("list") && number.match(text).hasMatch())
                open.line["list"] = "ordered";
        }
    }

    void write(const QString &text)
    {
        goOn();
        // Taken after goOn, which drops the space if it ends the line, so no line begins with one.
        if (const auto space = std::exchange(m_space, {}); space && m_hasText)
            add(" ", *space);
        // The last text written in a line decides what kind the line is.
        m_kind = m_open.back().line;
        m_hasText = true;
        add(text, m_open.back().text);
    }

    /// A block has ended before what comes now.
    void goOn()
    {
        if (std::exchange(m_breaks, false))
            endLine();
    }

    void endLine()
    {
        // Also forgets the kind, the waiting space and the waiting break, so that the next line
        // starts with nothing.
        add("\n", m_kind);
        m_kind = {};
        m_space.reset();
        m_hasText = m_breaks = false;
    }

    void add(const QString &text, const QJsonObject &attributes)
    {
        // Counts breaks and spaces too; read() compares it with longestText.
        m_length += text.size();
        QJsonObject operation{{"insert", text}};
        if (!attributes.isEmpty())
            operation["attributes"] = attributes;
        m_delta.append(operation);
    }

    const QString m_html;
    std::vector<Element> m_open;
    QJsonArray m_delta;
    QJsonObject m_kind; ///< of the line that is being read
    qsizetype m_length = 0;
    bool m_hasText = false; ///< the line
    // An empty object is a space without formats; no value means no space.
    std::optional<QJsonObject> m_space; ///< the attributes of one before the next text
    // A block began or ended behind text; goOn ends the line when more comes.
    bool m_breaks = false;
};

}

QJsonArray convertHtmlToDelta(const QString &html)
{
    if (html.size() > longestHtml)
        return {};
    const QJsonArray delta = Reader(html).read();
    // Nothing but spaces and breaks counts as no text, so that the caller can fall back on
    // something else.
    const bool hasText = std::any_of(delta.begin(), delta.end(),
        [](const QJsonValue &operation) { return !operation["insert"].toString().trimmed().isEmpty(); });
    return hasText ? delta : QJsonArray();
}
