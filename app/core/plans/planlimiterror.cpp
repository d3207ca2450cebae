/*
 * Recognizes a refusal for a full plan among other failures, and takes the limit key from the
 * details of a database error or the body of a function's.
 */
#include "planlimiterror.h"

std::optional<PlanLimitError> asPlanLimitError(const std::exception &failure)
{
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    if (error && error->kind == BackendError::Kind::Database && error->code == "PT402")
        return PlanLimitError{error->details};
    if (error && error->kind == BackendError::Kind::Function && error->code == "quota_exceeded")
        return PlanLimitError{error->body["limitKey"].toString()};
    return {};
}
