#pragma once

#include <QQmlEngine>
#include <QQuickTextDocument>
#include <QTextCursor>

/// What has just been written into a text area.
class WrittenText : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    /// Takes some of it out again. An undo takes back both at once, or it would bring back what is out.
    Q_INVOKABLE static void takeOut(QQuickTextDocument *area, int from, int to)
    {
        QTextCursor written(area->textDocument());
        written.setPosition(from - area->textDocument()->characterAt(from).isLowSurrogate()); // no half emoji stays
        written.setPosition(to, QTextCursor::KeepAnchor);
        written.joinPreviousEditBlock();
        written.removeSelectedText();
        written.endEditBlock();
    }
    /// To call with each change. After an undo that changes nothing in the end, Qt would draw lines that aren't laid out.
    Q_INVOKABLE static void layOut(QQuickTextDocument *area)
    {
        area->textDocument()->markContentsDirty(0, area->textDocument()->characterCount());
    }
};
