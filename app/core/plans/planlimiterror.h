#pragma once

#include "backenderror.h"

#include <optional>

/// The institution's plan has no room for one more.
struct PlanLimitError {
    QString limitKey; ///< such as max_students; empty when the backend didn't say
};

/// Whether that is why something was refused, by a table, a procedure or an edge function.
std::optional<PlanLimitError> asPlanLimitError(const std::exception &error);
