#pragma once

#include <QString>

/// Whether a plan is that of the institution that runs the platform.
inline bool isOperatorPlanCode(const QString &planCode)
{
    return planCode == QLatin1String("MW_OP");
}
