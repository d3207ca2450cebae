#pragma once

#include "deltadocument.h"
#include "deltahtml.h"
#include "embeds.h"
#include "rows.h"

#include <QQuickTextDocument>
#include <QSyntaxHighlighter>
#include <QTextDocument>
#include <QTextObjectInterface>
#include <QTimer>

/// An embed of a text and where it stands.
struct PlacedEmbed {
    Q_GADGET
    QML_VALUE_TYPE(placedEmbed)
    Q_PROPERTY(int position MEMBER position)
    Q_PROPERTY(QPointF place MEMBER place)
    Q_PROPERTY(QString type READ type)
    Q_PROPERTY(PickedLibraryVideo libraryVideo READ libraryVideo)
    Q_PROPERTY(ExternalVideoLink externalVideo READ externalVideo)
    Q_PROPERTY(EditorImageEmbed image READ image)
    Q_PROPERTY(int slot READ slot)

public:
    QString id;
    int position = 0;
    QPointF place;
    RichTextEmbed embed;

    QString type() const { return embed.type; }
    PickedLibraryVideo libraryVideo() const { return libraryVideoFromEmbed(embed).value_or(PickedLibraryVideo()); }
    ExternalVideoLink externalVideo() const { return externalVideoFromEmbed(embed).value_or(ExternalVideoLink()); }
    EditorImageEmbed image() const;
    int slot() const { return embed.data["slot"].toInt(-1); }
    bool operator==(const PlacedEmbed &) const = default;
};

/// What stands beside a line: its bullet or number, or without a text the bar of a quote.
struct LineMark {
    Q_GADGET
    QML_VALUE_TYPE(lineMark)
    Q_PROPERTY(QString text MEMBER text)
    Q_PROPERTY(QPointF start MEMBER start)
    Q_PROPERTY(qreal height MEMBER height)

public:
    QString id;
    QString text;
    QPointF start; ///< of the line's first letter on the base line; of a quote the top
    qreal height = 0;

    bool operator==(const LineMark &) const = default;
};

/// The text that a link stands under, or would.
struct LinkedText {
    Q_GADGET
    QML_VALUE_TYPE(linkedText)
    Q_PROPERTY(QString text MEMBER text)
    Q_PROPERTY(QString url MEMBER url)

public:
    int from = 0;
    int to = 0;
    QString text;
    QString url; ///< empty when there is no link yet
};

/// Shows a delta document in a text area and edits it there. It draws the attributes and keeps room for embeds without a
/// trace in the document; what lies on top of the text it only places. RichTextArea is what screens use.
class RichText : public QSyntaxHighlighter, public QTextObjectInterface {
    Q_OBJECT
    Q_INTERFACES(QTextObjectInterface)
    QML_ELEMENT
    Q_PROPERTY(QJsonArray delta READ delta WRITE setDelta NOTIFY edited)
    Q_PROPERTY(QString json READ json WRITE setJson NOTIFY edited)
    Q_PROPERTY(QString plainText READ plainText WRITE setPlainText NOTIFY edited)
    Q_PROPERTY(qreal lineHeight MEMBER m_lineHeight)
    Q_PROPERTY(QColor linkColor MEMBER m_linkColor NOTIFY lookChanged)
    Q_PROPERTY(QColor quoteColor MEMBER m_quoteColor NOTIFY lookChanged)
    /// It ends where nobody reads on, until it can be written in.
    Q_PROPERTY(bool readOnly MEMBER m_readOnly WRITE setReadOnly)
    /// Without them such a video is pasted as a link.
    Q_PROPERTY(bool externalVideos MEMBER m_externalVideos NOTIFY lookChanged)
    Q_PROPERTY(int selectionStart MEMBER m_from NOTIFY selectionChanged)
    Q_PROPERTY(int selectionEnd MEMBER m_to NOTIFY selectionChanged)
    Q_PROPERTY(QJsonObject formats MEMBER m_formats NOTIFY formatsChanged)
    Q_PROPERTY(QAbstractItemModel *videos READ videos CONSTANT)
    Q_PROPERTY(QAbstractItemModel *images READ images CONSTANT)
    Q_PROPERTY(QAbstractItemModel *lineMarks READ lineMarks CONSTANT)

public:
    explicit RichText(QObject *parent = nullptr);

    QJsonArray delta() const;
    void setDelta(const QJsonArray &delta);
    QString json() const;
    void setJson(const QString &json) { setDelta(decodeJsonList(json).value_or(QJsonArray())); }
    /// Without embeds and white space at its end.
    QString plainText() const;
    /// What is shown as long as there is no delta.
    void setPlainText(const QString &text);
    void setReadOnly(bool readOnly);

    QAbstractItemModel *videos() { return &m_videos; }
    QAbstractItemModel *images() { return &m_images; }
    QAbstractItemModel *lineMarks() { return &m_lineMarks; }

    Q_INVOKABLE void start(QQuickTextDocument *target);
    /// Becomes another text, with the caret where it was.
    Q_INVOKABLE void takeOver(const QString &json, const QString &plainText);

    Q_INVOKABLE void undo() { step(&QTextDocument::undo); }
    Q_INVOKABLE void redo() { step(&QTextDocument::redo); }

    // These work on the selection. Null takes an attribute away.
    Q_INVOKABLE void formatText(const QString &name, const QJsonValue &value);
    Q_INVOKABLE void toggle(const QString &name)
    {
        formatText(name, m_formats[name] == true ? QJsonValue::Null : QJsonValue(true));
    }
    Q_INVOKABLE void formatLines(const QString &name, const QJsonValue &value);
    Q_INVOKABLE void clearFormats();
    /// Types a text that gets other formats than the letter before it. False when it gets the same.
    Q_INVOKABLE bool type(const QString &text);
    Q_INVOKABLE void startLine();
    Q_INVOKABLE bool endLineKind();
    Q_INVOKABLE void copy() const;
    Q_INVOKABLE void cut();
    Q_INVOKABLE void paste();
    Q_INVOKABLE LinkedText link() const;
    Q_INVOKABLE static bool takesLink(const QString &url) { return isAllowedLinkUrl(url); }
    /// Without an address the selection has no link any more.
    Q_INVOKABLE void setLink(const LinkedText &place, const QString &text, const QString &url);
    Q_INVOKABLE void insertLibraryVideo(const PickedLibraryVideo &video) { insert(makeLibraryVideoEmbed(video)); }
    Q_INVOKABLE void insertExternalVideo(const ExternalVideoLink &link) { insert(makeExternalVideoEmbed(link)); }
    Q_INVOKABLE void insertStoredImage(const QString &fileId, const QString &name)
    {
        insert(makeResourceImageEmbed({fileId, name, {}}));
    }
    Q_INVOKABLE void insertLocalImage(int slot) { insert({"forum_local_image", {{"slot", slot}}}); }

    Q_INVOKABLE void remove(const PlacedEmbed &embed);
    Q_INVOKABLE void setImageWidth(const PlacedEmbed &image, int percent);
    /// How much room an embed takes.
    Q_INVOKABLE void setRoom(const PlacedEmbed &embed, QSizeF size);

    QSizeF intrinsicSize(QTextDocument *, int position, const QTextFormat &format) override;
    void drawObject(QPainter *, const QRectF &, QTextDocument *, int, const QTextFormat &) override {}

Q_SIGNALS:
    /// The person changed something.
    void edited();
    void lookChanged();
    void selectionChanged();
    void formatsChanged();
    /// The selection belongs here now.
    void selected(int from, int to);
    /// An embed has got another size: what comes behind it stands elsewhere.
    void roomChanged();

protected:
    void highlightBlock(const QString &text) override;

private:
    bool isWritten() const; ///< since it was loaded
    void load();
    void beginStep(); ///< what follows is undone by itself
    void place();
    void caretMoved();
    void readFormats();
    void formatTyped();
    void step(void (QTextDocument::*way)(QTextCursor *));
    void insert(const RichTextEmbed &embed);
    void replace(int position, const RichTextEmbed &embed);
    QTextCursor cursor() const;
    QJsonObject typing() const; ///< what the next letter gets
    template <class Change> void change(Change change);

    QJsonArray m_delta; ///< what it began with
    QString m_plainText;
    qreal m_lineHeight = 1.45;
    QColor m_linkColor, m_quoteColor;
    bool m_externalVideos = true;
    bool m_readOnly = false;
    bool m_isCut = false;
    int m_from = 0, m_to = 0;
    QJsonObject m_formats;
    std::optional<QJsonObject> m_typing; ///< when the next letter doesn't get what the one before it has
    std::optional<TextRun> m_typed;
    bool m_modified = false;
    bool m_changing = false; ///< the person isn't typing this
    Rows<PlacedEmbed> m_videos, m_images;
    Rows<LineMark> m_lineMarks;
    QHash<QString, QSizeF> m_rooms;
    QTimer m_moved;
    QTimer m_pause; ///< in the writing
};
