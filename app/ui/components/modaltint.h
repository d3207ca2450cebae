#pragma once

#include "shared.h"

#include <QColor>
#include <QQmlEngine>

/// The one colour that barriers make together, the lowest first.
QColor compositeTint(const QList<QColor> &barriers);

/// Knows which dialogs dim the window, so that the title bar above them can dim with it.
class ModalTint : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    static ModalTint *create(QQmlEngine *, QJSEngine *) { return &shared<ModalTint>(); }

    Q_INVOKABLE void opened(QObject *dialog, const QColor &barrier);
    Q_INVOKABLE void closed(QObject *dialog);

private:
    friend ModalTint &shared<ModalTint>();
    ModalTint() = default;

    void publish();

    QList<std::pair<QObject *, QColor>> m_dialogs;
};
