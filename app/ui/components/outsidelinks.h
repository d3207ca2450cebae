#pragma once

#include "shared.h"

#include <QQmlEngine>
#include <QUrl>

/// Opens links in the person's other programs, and says so when that isn't possible.
class OutsideLinks : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    Q_INVOKABLE static void open(const QUrl &link);
};
