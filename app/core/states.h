#pragma once

#include <QQmlEngine>

/// How something stands: its word, its icon, and what that means to whoever looks at it.
struct State {
    Q_GADGET
    QML_VALUE_TYPE(shownState)
    Q_PROPERTY(QString text MEMBER text)
    Q_PROPERTY(Tone tone MEMBER tone)
    Q_PROPERTY(QString iconName MEMBER iconName)

public:
    enum Tone {
        Over, ///< grey: nothing happens with it
        Moving, ///< blue: it is with somebody else
        Waiting, ///< amber: it waits for somebody, or ends soon
        Done, ///< green
        Failed, ///< red: refused, overdue, taken away
    };
    Q_ENUM(Tone)

    QString text;
    Tone tone = Over;
    QString iconName;
};

/// By what it is and the code that the backend has for it: `stateOf("order", "paid")`. An unknown code is like none, or its own word.
State stateOf(const QString &kind, const QString &code);

/// The same in QML, where a Badge takes both: `Badge { kind: "order"; code: row.status }`.
class States : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    Q_INVOKABLE static State of(const QString &kind, const QString &code) { return stateOf(kind, code); }
    /// Each kind with its codes.
    Q_INVOKABLE static QVariantList all();
    Q_INVOKABLE static QString text(const QString &kind, const QString &code) { return stateOf(kind, code).text; }
};
