#pragma once

#include <QObject>
#include <QSet>

/// Says when the signed-in student has completed a step outside the player, by handing something in.
class CompletedSteps : public QObject {
    Q_OBJECT

Q_SIGNALS:
    void changed(const QString &courseId);
};

// The assignment steps that the student hands in later, as this computer remembers them. They hold up no others.
QSet<QString> loadDeferredSteps();
void deferAssignment(const QString &stepId);
