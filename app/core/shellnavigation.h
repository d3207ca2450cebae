#pragma once

#include "shared.h"

#include <QQmlEngine>

/// Lets any screen send the person to a section of the home shell.
class ShellNavigation : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    /// The home shell sets it while it is there.
    Q_PROPERTY(bool available MEMBER m_available NOTIFY availableChanged)

public:
    static ShellNavigation *create(QQmlEngine *, QJSEngine *) { return &shared<ShellNavigation>(); }

    Q_INVOKABLE void requestSection(const QString &key);

Q_SIGNALS:
    void availableChanged();
    void sectionRequested(const QString &key);

private:
    friend ShellNavigation &shared<ShellNavigation>();
    ShellNavigation() = default;

    bool m_available = false;
};
