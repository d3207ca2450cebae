#pragma once

#include <QPointer>
#include <QQmlEngine>
#include <QQuickItem>

/// The fields that a person fills in, wherever they stand within an item.
class FormFields : public QObject {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QQuickItem *within MEMBER m_within)
    Q_PROPERTY(QQuickItem *focused MEMBER m_focused WRITE follow)
    Q_PROPERTY(bool typed READ typed NOTIFY typedChanged)

public:
    /// Something stands in them that a person typed or chose from a list. What is `disposable` doesn't count, such as a search.
    bool typed() const { return m_typed; }

    Q_INVOKABLE void start();
    Q_INVOKABLE QQuickItem *first(QQuickItem *within) const;
    /// Those that must be filled in, and the boxes and choices that are `mandatory`.
    Q_INVOKABLE QObjectList mandatory() const;
    /// Those that must be filled in say so when they are empty, and the keyboard goes to the first. False when there is one.
    Q_INVOKABLE bool complete();
    /// Brings the keyboard to the first that says what is wrong with it.
    Q_INVOKABLE bool goToFirstWrong();

Q_SIGNALS:
    void typedChanged();

private Q_SLOTS:
    void readText();
    void noteTyping();
    void noteChoice();
    void update();

private:
    struct Text {
        QPointer<QQuickItem> field;
        QString before;
        QString now;
        bool typed = false;
    };

    void follow(QQuickItem *focused);
    Text &textOfSender();

    QQuickItem *m_within = nullptr;
    QPointer<QQuickItem> m_focused;
    QList<Text> m_texts; ///< of the fields that had the keyboard
    bool m_typed = false;
};
