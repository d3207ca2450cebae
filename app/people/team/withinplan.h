#pragma once

#include "plandialogs.h"
#include "reading.h"
#include "task.h"

/// Waits for a change. When the plan is in its way a dialog says so, and what was typed stays.
template <class T> Task<T> withinPlan(Task<T> change)
{
    try {
        co_return co_await change;
    } catch (const std::exception &error) {
        if (handlePlanLimitError(error))
            throw Refusal([] { return QCoreApplication::translate("WithinPlan", "Llegaste al límite de tu plan."); });
        throw;
    }
}
