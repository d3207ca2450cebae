#pragma once

#include <QPointer>
#include <QQuickItem>
#include <QQuickTextDocument>
#include <QSet>
#include <QTextDocument>
#include <QTimer>

/// Lies over a text that is being written and marks its wrong words.
class SpellingMarks : public QQuickItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QQuickTextDocument *target MEMBER m_target REQUIRED)
    Q_PROPERTY(bool active MEMBER m_active NOTIFY activeChanged)
    Q_PROPERTY(QColor color MEMBER m_color NOTIFY colorChanged)
    Q_PROPERTY(QString word MEMBER m_word NOTIFY lookedUp)
    Q_PROPERTY(int wordAt MEMBER m_wordAt NOTIFY lookedUp)
    Q_PROPERTY(QStringList suggestions MEMBER m_suggestions NOTIFY lookedUp)

public:
    explicit SpellingMarks(QQuickItem *parent = nullptr);

    /// Finds the wrong word at a position, if there is one, and how it may be meant. lookedUp() tells that it is done.
    Q_INVOKABLE void lookUp(int position);
    /// Writes something else in place of that word and gives the position behind it.
    Q_INVOKABLE int correct(const QString &word);
    Q_INVOKABLE void addToDictionary();
    Q_INVOKABLE void ignore();

Q_SIGNALS:
    void activeChanged();
    void colorChanged();
    void lookedUp();

protected:
    void componentComplete() override;
    void updatePolish() override;
    QSGNode *updatePaintNode(QSGNode *old, UpdatePaintNodeData *) override;

private:
    void start();
    void check();
    void checkAgain();

    QQuickTextDocument *m_target = nullptr;
    QPointer<QTextDocument> m_text;
    bool m_active = false;
    QColor m_color;
    QTimer m_pause; ///< in the writing
    QString m_checked;
    QSet<QString> m_wrong;
    QList<QRectF> m_places;
    QString m_word;
    int m_wordAt = 0;
    QStringList m_suggestions;
};
