#pragma once

#include "screenstate.h"

/// How many orders of a pricing plan are still to be paid, for whoever changes it.
class PlanOrdersState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString planId MEMBER m_planId WRITE setPlanId REQUIRED)
    Q_PROPERTY(int open MEMBER m_open NOTIFY changed)

public:
    void setPlanId(const QString &planId);

private:
    QString m_planId;
    int m_open = 0;
    Reading m_reading;
};
