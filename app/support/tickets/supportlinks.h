#pragma once

#include <QQmlEngine>
#include <QUrl>

/// Where else an institution can be reached.
class SupportLinks : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    Q_INVOKABLE static QUrl chat(const QString &number);
    Q_INVOKABLE static QUrl map(const QString &address);
};
