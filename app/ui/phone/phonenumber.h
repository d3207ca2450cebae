#pragma once

#include "shared.h"

#include <QQmlEngine>

/// The dialling codes that there are to choose from, and the numbers made with them.
class DiallingCodes : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    static DiallingCodes *create(QQmlEngine *, QJSEngine *) { return &shared<DiallingCodes>(); }

    /// As {code, label}. A chosen code that isn't among them stands in front.
    Q_INVOKABLE static QVariantList choices(const QString &chosen);

    /// A stored number as {code, digits}. One without a code is taken for the first country's.
    Q_INVOKABLE static QVariantMap split(const QString &number);

    /// A stored number that is already full, without spaces around it; empty for any other.
    Q_INVOKABLE static QString whole(const QString &number);

    /// The full number, such as "+543624123456"; empty when there can be none like it.
    Q_INVOKABLE static QString compose(const QString &code, const QString &number);
};
