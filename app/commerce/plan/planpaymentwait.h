#pragma once

#include "screenstate.h"

#include <QTimer>

/// Asks again and again whether a plan has been paid, whichever it is.
class PlanPaymentWait : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString institutionId MEMBER m_institutionId REQUIRED)

public:
    PlanPaymentWait();

Q_SIGNALS:
    /// With the code of the plan; empty when none was paid.
    void ended(const QString &active);

private:
    Task<> check();

    QString m_institutionId;
    QTimer m_timer;
    int m_checks = 0;
    bool m_checking = false;
};
