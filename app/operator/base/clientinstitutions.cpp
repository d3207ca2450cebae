#include "clientinstitutions.h"

TableQuery clientInstitutions()
{
    // Those of before may name the plan by its tier alone.
    return backend()
        .from("organizations")
        .anyOf("plan_code.is.null,plan_code.neq.MW_OP")
        .anyOf("plan_code.not.is.null,plan.is.null,plan.neq.operator");
}
