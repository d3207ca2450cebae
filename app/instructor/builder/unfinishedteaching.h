#pragma once

#include <QQmlEngine>

/// Goes on with what the last run of the program could not finish for somebody who teaches.
class UnfinishedTeaching : public QObject {
    Q_OBJECT
    QML_ELEMENT

public:
    UnfinishedTeaching();
};
