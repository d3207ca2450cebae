/*
 * Draws waves under the misspelled words of a text document. check() asks Spelling and keeps the
 * answer in m_wrong, updatePolish() turns that into rectangles in m_places, and updatePaintNode()
 * makes triangles of them. Wrong words are kept as strings, not positions, so after an edit the
 * marks can be placed anew before the next check, and a repeated word is marked wherever it
 * stands. lookUp() must come before correct(), addToDictionary() and ignore(), which work on the
 * word it found.
 */
#include "spellingmarks.h"

#include "spelling.h"
#include "whenfinished.h"

#include <QAbstractTextDocumentLayout>
#include <QPainter>
#include <QPainterPath>
#include <QQuickWindow>
#include <QSGGeometryNode>
#include <QSGTextureMaterial>
#include <QTextBlock>
#include <QTextCursor>

using namespace std::chrono_literals;

namespace {

constexpr int Wave = 8; ///< how wide one is
constexpr int Height = 4;

/// All marks as one piece: strips of a texture with a single wave.
struct MarksNode : QSGGeometryNode {
    MarksNode(QQuickWindow *window, const QColor &color)
        : color(color), geometry(QSGGeometry::defaultAttributes_TexturedPoint2D(), 0)
    {
        // The wave is painted in device pixels to stay sharp: at a ratio of 2 the image is 16 by
        // 8.
        const qreal pixels = window->effectiveDevicePixelRatio();
        QImage wave((QSizeF(Wave, Height) * pixels).toSize(), QImage::Format_ARGB32_Premultiplied);
        wave.fill(Qt::transparent);
        QPainter painter(&wave);
        painter.scale(pixels, pixels);
        painter.setRenderHint(QPainter::Antialiasing);
        painter.setPen(QPen(color, 1.3));
        // The line begins and ends at half the height, so that repeated waves join without a step.
        QPainterPath line(QPointF(0, Height / 2.));
        line.cubicTo(Wave / 4., -1, Wave / 4., -1, Wave / 2., Height / 2.);
        line.cubicTo(Wave * 3 / 4., Height + 1, Wave * 3 / 4., Height + 1, Wave, Height / 2.);
        painter.drawPath(line);
        painter.end();
        texture.reset(window->createTextureFromImage(wave));
        material.setTexture(texture.get());
        material.setHorizontalWrapMode(QSGTexture::Repeat);
        material.setFiltering(QSGTexture::Linear);
        geometry.setDrawingMode(QSGGeometry::DrawTriangles);
        // Geometry and material are members, so the node isn't given the flags for owning them,
        // which would delete them a second time.
        setGeometry(&geometry);
        setMaterial(&material);
    }

    const QColor color;
    std::unique_ptr<QSGTexture> texture;
    QSGTextureMaterial material;
    QSGGeometry geometry;
};

}

SpellingMarks::SpellingMarks(QQuickItem *parent) : QQuickItem(parent)
{
    setFlag(ItemHasContents);
    m_pause.setSingleShot(true);
    connect(&m_pause, &QTimer::timeout, this, &SpellingMarks::check);
    connect(this, &SpellingMarks::colorChanged, this, &QQuickItem::update);
}

void SpellingMarks::componentComplete()
{
    // The target is set from QML, so the document can't be reached in the constructor.
    QQuickItem::componentComplete();
    m_text = m_target->textDocument();
    const auto follow = [this] {
        if (!m_wrong.isEmpty())
            polish();
    };
    // Each edit starts the pause over, so the check waits until 700 ms after the last one, while
    // existing marks move along at once.
    connect(m_text, &QTextDocument::contentsChanged, this, [this, follow] {
        if (m_active)
            m_pause.start(700ms);
        follow();
    });
    // Another width, for instance, can wrap the lines anew and move words without an edit.
    connect(m_text->documentLayout(), &QAbstractTextDocumentLayout::documentSizeChanged, this, follow);
    connect(this, &SpellingMarks::activeChanged, this, &SpellingMarks::start);
    start();
}

void SpellingMarks::start()
{
    // Forgetting the checked text makes the next check() ask again even when nothing was edited in
    // between.
    m_checked.clear();
    if (m_active) {
        // This runs at every activation; without the unique connection the slot would be called
        // several times per signal.
        connect(&shared<Spelling>(), &Spelling::changed, this, &SpellingMarks::checkAgain, Qt::UniqueConnection);
        m_pause.start(0ms);
    } else if (!m_wrong.isEmpty()) {
        m_wrong.clear();
        polish();
    }
}

void SpellingMarks::checkAgain()
{
    m_checked.clear();
    check();
}

void SpellingMarks::check()
{
    const QString text = m_text->toPlainText();
    if (!m_active || text == m_checked)
        return;
    // Noted before the answer is there: the same text isn't asked about twice, and an answer to an
    // older text can be told apart and dropped.
    m_checked = text;
    whenFinished(shared<Spelling>().findMisspelledWords(text), this, [this, text](const QSet<QString> &wrong) {
        if (!m_active || text != m_checked || wrong == m_wrong)
            return;
        m_wrong = wrong;
        polish();
    });
}

void SpellingMarks::lookUp(int position)
{
    m_word.clear();
    m_suggestions.clear();
    const QTextBlock line = m_text->findBlock(position);
    for (const WrittenWord &word : wordsOf(line.text())) {
        const int from = line.position() + word.from;
        // Both ends count, so a caret right behind the word finds it too: with from at 24 and five
        // letters, positions 24 to 29 match.
        if (m_word.isEmpty() && from <= position && position <= from + word.text.size() && m_wrong.contains(word.text)) {
            m_word = word.text;
            m_wordAt = from;
        }
    }
    if (m_word.isEmpty())
        return Q_EMIT lookedUp();
    whenFinished(shared<Spelling>().suggestSpellings(m_word), this, [this](const QStringList &suggestions) {
        m_suggestions = suggestions;
        Q_EMIT lookedUp();
    });
}

int SpellingMarks::correct(const QString &word)
{
    QTextCursor cursor(m_text);
    // A cursor has the format of the letter before it. One step into the word gives the format of
    // its first letter rather than of what precedes the word.
    cursor.setPosition(m_wordAt + 1);
    const QTextCharFormat format = cursor.charFormat();
    // The position comes from lookUp(), so the text before and in the word must not have changed
    // since then.
    cursor.setPosition(m_wordAt);
    cursor.setPosition(m_wordAt + int(m_word.size()), QTextCursor::KeepAnchor);
    cursor.insertText(word, format);
    return cursor.position();
}

void SpellingMarks::addToDictionary()
{
    shared<Spelling>().addWordToDictionary(m_word);
}

void SpellingMarks::ignore()
{
    shared<Spelling>().ignoreWord(m_word);
}

void SpellingMarks::updatePolish()
{
    m_places.clear();
    for (QTextBlock line = m_text->begin(); line.isValid() && !m_wrong.isEmpty(); line = line.next()) {
        for (const WrittenWord &word : wordsOf(line.text())) {
            if (!m_wrong.contains(word.text))
                continue;
            // Measured on the row that holds the word's first letter. The places are in the
            // document's coordinates, so this item has to begin where the document does.
            const QTextLine row = line.layout()->lineForTextPosition(word.from);
            const qreal start = row.cursorToX(word.from), end = row.cursorToX(word.from + int(word.text.size()));
            m_places.append(
                {line.layout()->position() + QPointF(start, row.y() + row.ascent() + 1), QSizeF(end - start, Height)});
        }
    }
    // Polishing alone doesn't repaint; this brings updatePaintNode() about.
    update();
}

QSGNode *SpellingMarks::updatePaintNode(QSGNode *old, UpdatePaintNodeData *)
{
    auto *node = static_cast<MarksNode *>(old);
    // The colour is painted into the texture, so another one needs a new node. Without places the
    // node goes as well.
    if (node && (m_places.isEmpty() || node->color != m_color)) {
        delete node;
        node = nullptr;
    }
    if (m_places.isEmpty())
        return nullptr;
    if (!node)
        node = new MarksNode(window(), m_color);
    // Two triangles of three corners for each place: three words take 18.
    node->geometry.allocate(int(6 * m_places.size()));
    QSGGeometry::TexturedPoint2D *corner = node->geometry.vertexDataAsTexturedPoint2D();
    for (const QRectF &place : std::as_const(m_places)) {
        // The texture repeats once per wave, so a word 20 wide gets 2.5 of them.
        const float left = float(place.left()), right = float(place.right()), waves = float(place.width() / Wave);
        const float top = float(place.top()), bottom = float(place.bottom());
        for (const bool lower : {false, true}) { // two triangles
            corner++->set(left, top, 0, 0);
            corner++->set(right, bottom, waves, 1);
            lower ? corner++->set(left, bottom, 0, 1) : corner++->set(right, top, waves, 0);
        }
    }
    // The corners were changed in place, which the scene graph doesn't notice by itself.
    node->markDirty(QSGNode::DirtyGeometry);
    return node;
}

#include "moc_spellingmarks.cpp"
