/*
 * Counts a plan's open orders whenever its id is set; an empty id starts no reading.
 */
#include "planorders.h"

#include "adminorder.h"

void PlanOrdersState::setPlanId(const QString &planId)
{
    m_planId = planId;
    if (!planId.isEmpty())
        read(m_reading, countOpenOrdersOf(planId), [this](int open) { m_open = open; });
}

#include "moc_planorders.cpp"
