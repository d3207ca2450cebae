/*
 * Cuts a document into typed blocks by their first characters, with HTML escaped and bold marks
 * turned into tags, and can turn such text back to plain.
 */
#include "legaltext.h"

#include <QRegularExpression>
#include <QTextDocumentFragment>

static QString withBold(const QString &text)
{
    static const QRegularExpression bold(QStringLiteral(R"(\*\*([^*]+)\*\*)"));
    // Escaping comes first, as it would otherwise turn the added tags into visible text; asterisks
    // pass through it unchanged.
    return text.toHtmlEscaped().replace(bold, QStringLiteral("<b>\\1</b>")).replace(u'\n', QLatin1String("<br>"));
}

QList<LegalBlock> parseLegalText(const QString &document)
{
    static const QRegularExpression blankLines(QStringLiteral(R"(\r?\n[ \t]*\r?\n\s*)"));
    QList<LegalBlock> blocks;
    for (const QString &part : document.split(blankLines)) {
        const QString text = part.trimmed();
        if (text.isEmpty())
            continue;
        if (text.startsWith(u"## "))
            blocks.append({.kind = LegalBlock::Heading, .text = text.mid(3).toHtmlEscaped()});
        else if (text.startsWith(u"# "))
            blocks.append({.kind = LegalBlock::Title, .text = text.mid(2).toHtmlEscaped()});
        else if (text.startsWith(u"> "))
            blocks.append({.kind = LegalBlock::Quote, .text = withBold(text.mid(2))});
        else if (text.startsWith(u"- ")) {
            LegalBlock list{.kind = LegalBlock::List};
            // Lines are read singly here, and one without the dash adds nothing to the list.
            // Trimming also takes a carriage return off the end.
            for (const QString &line : text.split(u'\n')) {
                if (line.startsWith(u"- "))
                    list.items.append(withBold(line.mid(2).trimmed()));
            }
            blocks.append(list);
        } else
            blocks.append({.text = withBold(text)});
    }
    return blocks;
}

QString LegalText::plain(const QString &text)
{
    return QTextDocumentFragment::fromHtml(text).toPlainText();
}

QString LegalText::itemMark(int index)
{
    // Index 0 gives a), 25 gives z) and 26 gives a) again.
    return QString(QChar(u'a' + index % 26)) + u')';
}

#include "moc_legaltext.cpp"
