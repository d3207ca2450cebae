#pragma once

#include "names.h"

#include <QQmlEngine>
#include <private/qquicktext_p.h>
#include <private/qquicktextedit_p.h>

/// A Text that lays out no more than anybody reads.
class ReadText : public QQuickText {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString text READ text WRITE setText NOTIFY readTextChanged)

public:
    ReadText() { connect(this, &QQuickText::textChanged, this, &ReadText::readTextChanged); }

    void setText(const QString &text) { QQuickText::setText(readablePart(text)); }

Q_SIGNALS:
    void readTextChanged(); ///< a property can't have its base's signal when that says something
};

/// The same of a TextEdit that nobody writes in.
class ReadTextEdit : public QQuickTextEdit {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString text READ text WRITE setText NOTIFY textChanged)
    Q_PROPERTY(int longest MEMBER m_longest)

public:
    void setText(const QString &text) { QQuickTextEdit::setText(readablePart(text, m_longest)); }

private:
    int m_longest = longestRead;
};
