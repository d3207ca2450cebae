#pragma once

#include <QQmlEngine>

/// One block of a legal document, its text ready for a styled text element.
struct LegalBlock {
    Q_GADGET
    QML_VALUE_TYPE(legalBlock)
    Q_PROPERTY(Kind kind MEMBER kind CONSTANT)
    Q_PROPERTY(QString text MEMBER text CONSTANT)
    Q_PROPERTY(QStringList items MEMBER items CONSTANT)

public:
    enum Kind { Paragraph, Heading, Title, Quote, List };
    Q_ENUM(Kind)

    Kind kind = Paragraph;
    QString text;
    QStringList items; ///< of a list

    bool operator==(const LegalBlock &) const = default;
};

/// Splits a legal document at its blank lines. "# " and "## " begin headings, "> " a quotation, "- " a list.
QList<LegalBlock> parseLegalText(const QString &document);

class LegalText : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    enum Kind {
        Paragraph = LegalBlock::Paragraph,
        Heading = LegalBlock::Heading,
        Title = LegalBlock::Title,
        Quote = LegalBlock::Quote,
        List = LegalBlock::List
    };
    Q_ENUM(Kind)

    Q_INVOKABLE static QList<LegalBlock> blocks(const QString &document) { return parseLegalText(document); }
    /// The text of a block without its markup.
    Q_INVOKABLE static QString plain(const QString &text);
    /// "a)" for the first item of a list, and again after "z)".
    Q_INVOKABLE static QString itemMark(int index);
};
